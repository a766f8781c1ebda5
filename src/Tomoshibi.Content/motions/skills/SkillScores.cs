using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// The scores of everybody's skills, by the number of their motions. Each is one idea that belongs to nobody else, and that is understood
/// without sound and effects.
/// </summary>
static class SkillScores
{
    // Night falls round whoever of the company begins, and the lantern at their belt burns up.
    const string Opening = "0 flare .5 / ";
    const int Dusk = 20;

    public static IEnumerable<(int Series, int Number)> All =>
        from who in Cast.All
        from number in new[] { 1, 11, 12 }
        where TextOf(who, number) is not null
        select (who.Series, number);

    /// <summary>What is heard of skills, besides their blows.</summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> Sounds =>
        All.SelectMany(skill => Find(skill.Series, skill.Number)!.Sounds)
            .DistinctBy(part => part.Sound.Name).Select(part => (part.Sound.Name, (Func<Sound>)part.Sound.Make));

    /// <summary>Null for whoever has no skill of that number.</summary>
    public static SkillScore? Find(int series, int number) =>
        Cast.Find(series) is { } who && TextOf(who, number) is { } text ? new(text + "\n" + FrameOf(who, text)) : null;

    static string? TextOf(Character who, int number) => number switch
    {
        1 => who.Attack,
        11 => who.Skill,
        12 => who.GreatSkill,
        _ => null,
    };

    static string FrameOf(Character who, string text)
    {
        // Companions step up at the middle of our side; a caption says what they do.
        if (who.Attack is not null) return "0-40 caption";
        if (who is not Comrade comrade) return "";

        // The night's tint ends where the score's own first one begins.
        var next = new SkillScore(text).All("tint").Select(tint => tint.From).DefaultIfEmpty(int.MaxValue).Min();
        var dusk = next == 0 ? "" : next <= Dusk ? $"0-{next} tint night .35 .35" : $"0-{Dusk} tint night .35 0";
        return (comrade.Figure.Attire.HasLantern ? Opening : "") + dusk;
    }
}
