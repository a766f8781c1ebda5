/*
 * Plays stages over and over without a picture and writes one line of averages for each. Write
 * chooses the stages and the company's set-ups, and Measure fights each set-up with the same run
 * of seeds, so that differences between columns come from the set-up and not from other seeds.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Trials;

/// <summary>Lets the first company fight all stages, to see whether the levels that they recommend are true.</summary>
static class BalanceReport
{
    const int Fights = 20;
    const int FirstArenaStage = 8_000_000;

    // Where the company stands next to the recommended level.
    static readonly int[] s_levelOffsets = [-5, 0, 5];

    public static void Write(TextWriter output)
    {
        Log.Minimum = LogLevel.Warning;
        output.WriteLine($"Victories in {Fights} fights, hit points left, and duration: alone; with a lent unit at three levels, when nobody taps a skill, and at the highest difficulty.");
        foreach (var stage in MstStage.instance.list)
        {
            // A map that isn't found fails the pattern just as a film's map does, so both are
            // skipped.
            if (stage.id >= FirstArenaStage || MstMap.instance.Search(stage.mapId) is not { mapType: not MapType.Movie }) continue;

            var level = stage.normalLevel;
            var alone = Measure("alone", () => TrialCompany.SetUp(stage, level));
            // Levels stop at 1: a stage for level 3 is measured at 1, 3 and 8.
            var measured = s_levelOffsets.Select(offset => Math.Max(1, level + offset))
                .Select(other => Measure($"Lv {other,2}", () => TrialCompany.SetUpWithGuest(stage, other)));
            var untapped = Measure("no taps", () => TrialCompany.SetUpWithGuest(stage, level), isTapped: false);
            var hardest = Measure($"Lv {stage.ultraHardLevel}", () => TrialCompany.SetUpWithGuest(stage, stage.ultraHardLevel, difficulty: 3));
            output.WriteLine($"{stage.id,7} {alone} | {string.Join(" | ", measured)} | {untapped} | {hardest}  {stage.title}");
        }
    }

    static string Measure(string about, Func<GameInfo> setUp, bool isTapped = true)
    {
        var (victories, health, seconds) = (0, 0.0, 0.0);
        for (var seed = 0; seed < Fights; seed++)
        {
            // The set-up is built anew for each fight, and the battle is disposed before the next
            // seed starts a runtime of its own.
            using var battle = new TrialBattle(setUp(), seed);
            // The second skills fire by themselves.
            if (!isTapped)
                foreach (var unit in battle.Units)
                    if (unit.entryUnit.isPlayerSide) unit.skill1Attack = null;
            // Advance throws when a fight outlasts its time limit, which ends the whole report.
            while (battle.Advance()) { }

            if (battle.IsWon) victories++;
            health += battle.Health;
            seconds += battle.Seconds;
        }

        // Lost fights count in the health and the duration too. With 20 fights, 13 victories give
        // 65 %, and health adding up to 7.4 gives 37 %.
        return $"{about} {100 * victories / Fights,3} % {100 * health / Fights,3:0} % {seconds / Fights,3:0} s";
    }
}
