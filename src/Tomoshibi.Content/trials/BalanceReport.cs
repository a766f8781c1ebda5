using System.Globalization;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Trials;

/// <summary>Lets a new player's company fight all stages, to see whether the levels that they recommend are true.</summary>
static class BalanceReport
{
    const int Fights = 20;
    const int FirstArenaStage = 8_000_000;

    // Where the company stands next to the recommended level.
    static readonly int[] s_levelOffsets = [-5, 0, 5];

    public static void Write(TextWriter output)
    {
        Log.Minimum = LogLevel.Warning;
        output.WriteLine($"Victories in {Fights} fights, hit points left, and duration: at three levels, without skills, and at the highest difficulty.");
        foreach (var stage in MstStage.instance.list)
        {
            if (stage.id >= FirstArenaStage || MstMap.instance.Search(stage.mapId) is not { mapType: not MapType.Movie }) continue;

            var measured = s_levelOffsets.Select(offset => Measure(stage, Math.Max(1, stage.normalLevel + offset), withSkills: true));
            var plain = Measure(stage, stage.normalLevel, withSkills: false);
            var hardest = Measure(stage, stage.ultraHardLevel, withSkills: true, difficulty: 3);
            output.WriteLine($"{stage.id,7} {string.Join(" | ", measured)} | {plain} | {hardest}  {stage.title}");
        }
    }

    static string Measure(MstStage.Param stage, int level, bool withSkills, int difficulty = 0)
    {
        var (victories, health, seconds) = (0, 0.0, 0.0);
        for (var seed = 0; seed < Fights; seed++)
        {
            using var battle = new TrialBattle(TrialCompany.SetUp(stage, level, difficulty), seed);
            if (!withSkills)
                foreach (var unit in battle.Units)
                    if (unit.entryUnit.isPlayerSide) (unit.skill1Attack, unit.skill2Attack) = (null, null);
            while (battle.Advance()) { }

            if (battle.IsWon) victories++;
            health += battle.Health;
            seconds += battle.Seconds;
        }

        var about = withSkills ? $"Lv {level,2}" : "plain";
        return string.Create(CultureInfo.InvariantCulture,
            $"{about} {100 * victories / Fights,3} % {100 * health / Fights,3:0} % {seconds / Fights,3:0} s");
    }
}
