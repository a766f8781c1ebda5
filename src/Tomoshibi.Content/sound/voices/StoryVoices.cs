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

    static readonly Dictionary<int, (string Words, Mood Mood)> s_calls = new()
    {
        [100100] = ("nee", Mood.Plain),
        [100200] = ("umu", Mood.Plain),
        [100300] = ("yoo", Mood.Glad),
        [100400] = ("ano", Mood.Plain),
        [100500] = ("hai", Mood.Shout),
        [100600] = ("nyaa", Mood.Asking),
        [100700] = ("saa", Mood.Plain),
        [100800] = ("fumu", Mood.Plain),
        [100900] = ("ano ne", Mood.Sad),
        [101000] = ("oi", Mood.Plain),
        [101100] = ("ara", Mood.Asking),
        [101200] = ("rara", Mood.Glad),
        [3000500] = ("guu", Mood.Sad),
        [3001000] = ("aa", Mood.Sad),
        [3001100] = ("oya", Mood.Plain),
        [3010100] = ("ossu", Mood.Glad),
        [3010200] = ("doree", Mood.Plain),
        [3010300] = ("anoo", Mood.Asking),
        [3010400] = ("gou", Mood.Sad),
    };

    /// <summary>Of those who have none in fights.</summary>
    static readonly Dictionary<int, Throat> s_throats = new()
    {
        [3000500] = new(96, 1.2, 0.9),
        [3001000] = new(62, 1.2, 0.5),
        [3001100] = new(118, 1.12, 0.2),
        [3010100] = Voices.ThroatOf(1, isMan: false),
        [3010200] = new(208, 1, 0.6),
        [3010300] = new(196, 1, 0.3),
        [3010400] = new(74, 1.2, 0.6),
    };

    public static string NameOf(int series, Expression face) => $"{Prefix}{series}_{face.ToString().ToLowerInvariant()}";

    /// <summary>Those that are heard in scenes, and no others.</summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> In(JsonRpc.MasterDownloadRes tables)
    {
        var men = Voices.MenOf(tables);
        return SceneScript.All.SelectMany(static scene => scene.Voices).Distinct().Select(name => (name, (Func<Sound>)(() => Say(name, men))));
    }

    static Sound Say(string name, HashSet<int> men)
    {
        var parts = name[Prefix.Length..].Split('_');
        var series = int.Parse(parts[0], CultureInfo.InvariantCulture);
        var throat = s_throats.GetValueOrDefault(series) ?? Voices.ThroatOf(series, men.Contains(series));
        var (words, mood) = Choose(s_calls[series], Enum.Parse<Expression>(parts[1], ignoreCase: true));
        return throat.Say(words, mood).ToMoment(Loudness);
    }

    static (string Words, Mood Mood) Choose((string Words, Mood Mood) call, Expression face) => face switch
    {
        Expression.Smile => ("fufu", Mood.Glad),
        Expression.Laugh => ("ahaha", Mood.Glad),
        Expression.Surprised => ("ee", Mood.Asking),
        Expression.Shy => ("eeto", Mood.Plain),
        Expression.Angry => (call.Words, Mood.Shout),
        Expression.Sad => (call.Words, Mood.Sad),
        Expression.Closed => ("fuu", Mood.Sad),
        Expression.Hurt => ("ita", Mood.Hurt),
        _ => call,
    };
}
