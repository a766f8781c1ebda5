namespace Tomoshibi.Server;

/// <summary>How far the player is in the tutorial, and which features are open.</summary>
static class TutorialMethods
{
    [Method("tutorial/progress")]
    static Response Progress(Call call)
    {
        Tutorial.TakeProgress(call);
        return new JsonRpc.TutorialProgressRes();
    }

    [Method("unlock/info")]
    static Response Unlocks(Call call) =>
        new JsonRpc.UnlockInfoRes
        {
            mst_unlock_ids = [.. MstUnlock.instance.list
                .Where(unlock => Deeds.Count(call.Player, unlock.unlockType) >= unlock.threshold).Select(unlock => unlock.id)],
        };
}
