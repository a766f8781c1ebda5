using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content.Motions;

/// <summary>The scores of everybody's skills.</summary>
static class SkillScores
{
    public static IEnumerable<(int Series, int Number)> All => [.. CompanySkills.All, .. CompanionSkills.All, .. NightSkills.All];

    /// <summary>What is heard of skills, besides their blows.</summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> Sounds =>
        All.SelectMany(skill => Find(skill.Series, skill.Number)!.Sounds)
            .DistinctBy(part => part.Sound.Name).Select(part => (part.Sound.Name, (Func<Sound>)part.Sound.Make));

    /// <summary>Null for whoever has no skill of that number.</summary>
    public static SkillScore? Find(int series, int number) =>
        CompanySkills.Find(series, number) ?? CompanionSkills.Find(series, number) ?? NightSkills.Find(series, number);
}
