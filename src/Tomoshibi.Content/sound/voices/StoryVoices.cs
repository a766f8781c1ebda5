using System.Globalization;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Stories;

namespace Tomoshibi.Content.Sounds;

/// <summary>The short word with which people enter a scene: everybody's own, said as their face tells.</summary>
static class StoryVoices
{
    const string Prefix = "VO_Story_";

    // LUFS of the loudest tenth of a second: one reads, and nobody has to be heard over a fight.
    const double Loudness = -19;

    public static string NameOf(Character who, Expression face) => $"{Prefix}{who.Series}_{face.ToString().ToLowerInvariant()}";

    /// <summary>Those that are heard in scenes, and no others.</summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
        SceneScript.All.SelectMany(static scene => scene.Voices).Distinct().Select(name => (name, (Func<Sound>)(() => Say(name))));

    static Sound Say(string name)
    {
        var parts = name[Prefix.Length..].Split('_');
        var who = Cast.Find(int.Parse(parts[0], CultureInfo.InvariantCulture))!;
        var voice = who.Voice ?? throw new InvalidOperationException($"{who.Name} has no voice.");
        var (words, mood) = Choose(voice, Enum.Parse<Expression>(parts[1], ignoreCase: true));
        return voice.Throat.Say(words, mood).ToMoment(Loudness);
    }

    static (string Words, Mood Mood) Choose(Voice voice, Expression face) => face switch
    {
        Expression.Smile => ("fufu", Mood.Glad),
        Expression.Laugh => ("ahaha", Mood.Glad),
        Expression.Surprised => ("ee", Mood.Asking),
        Expression.Shy => ("eeto", Mood.Plain),
        Expression.Angry or Expression.Stopping => (voice.Call, Mood.Shout),
        Expression.Sad => (voice.Call, Mood.Sad),
        Expression.Closed => ("fuu", Mood.Sad),
        Expression.Hurt => ("ita", Mood.Hurt),
        _ => (voice.Call, voice.Mood),
    };
}
