using System.Globalization;

namespace Tomoshibi.Server;

/// <summary>How far the player is in the tutorial.</summary>
static class Tutorial
{
    /// <summary>Keeps the state of the tutorial, which several calls carry along.</summary>
    public static void TakeProgress(Call call)
    {
        if (call.Record<TutorialState>("tutorial") is not { } state) return;

        var user = call.Player.user;
        // A finished tutorial stays finished, whatever a late call says.
        if (user.is_tutorial_end == 0) user.is_tutorial_end = state.is_finish > 0 ? 1 : 0;
        user.tutorial_progress = state.progress;
    }

    /// <summary>
    /// Resumes the tutorial after the first fight, or after the first summons if the player has had it. The step kept last may be wrong:
    /// earlier versions kept some that wait for the end of a fight that is over, and a change of name before the first summons keeps the
    /// step after it.
    /// </summary>
    public static void GoOn(PlayerState player)
    {
        var user = player.user;
        if (user.tutorial_progress == 0 || user.is_tutorial_end != 0) return;

        // The script has two such steps: after the first fight, and after the first summons.
        user.tutorial_progress = MstHomeTutorial.instance.list.Where(static row => row.command == TutorialCommandType.SetProgress)
            .Select(static row => int.Parse(row.arg, CultureInfo.InvariantCulture)).ElementAtOrDefault(player.has_first_summons ? 1 : 0);
    }
}
