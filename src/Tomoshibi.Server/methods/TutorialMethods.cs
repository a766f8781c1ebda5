namespace Tomoshibi.Server;

/// <summary>How far the player is in the tutorial, and which features are open.</summary>
static class TutorialMethods
{
    [Method("tutorial/progress")]
    static Response Progress(Call call)
    {
        TakeProgress(call);
        return new JsonRpc.TutorialProgressRes();
    }

    [Method("unlock/info")]
    static Response Unlocks(Call call) =>
        new JsonRpc.UnlockInfoRes
        {
            mst_unlock_ids = [.. MstUnlock.instance.list
                .Where(unlock => Deeds.Count(call.Player, unlock.unlockType) >= unlock.threshold).Select(unlock => unlock.id)],
        };

    /// <summary>Keeps the state of the tutorial, which several calls carry along.</summary>
    public static void TakeProgress(Call call)
    {
        if (call.Record<TutorialState>("tutorial") is not { } state) return;

        var user = call.Player.user;
        // A finished tutorial stays finished, whatever a late call says.
        if (user.is_tutorial_end == 0) user.is_tutorial_end = state.is_finish > 0 ? 1 : 0;
        user.tutorial_progress = state.progress;
    }
}
