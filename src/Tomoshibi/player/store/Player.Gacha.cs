/*
 * Sends the summon requests through Call. A plain draw is one step, stored by the merged delta; a
 * redraw takes two, where GachaRedraw leaves the store untouched and GachaRedraw_Confirm sends a
 * set of rewards with a hash and merges the answer.
 */
namespace Tomoshibi;

// Summons.
public static partial class Player
{
    public static JsonRpcPacket? Gacha(Action<JsonRpc.GachaRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.Gacha(success, error, Retry));

    public static JsonRpcPacket? GachaDraw(
        int gacha_id, int count, Action<JsonRpc.GachaDrawRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.GachaDraw(gacha_id, count, null, success, error, Retry));

    /// <summary>Proposes a result. Nothing of it is the player's before <see cref="GachaRedraw_Confirm"/>.</summary>
    public static JsonRpcPacket? GachaRedraw(
        int gacha_id, int count, Action<JsonRpc.GachaRedrawRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.GachaRedraw(gacha_id, count, success, error, Retry),
            merge: false,
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_GachaReDraw = true));

    /// <summary>
    /// Merges the delta, unlike GachaRedraw, so only here can the redraw's outcome enter the store.
    /// The tutorial state is read as the request is built; the tutorial is told after onSuccess has
    /// run, and not at all when the call is refused, lost or offline.
    /// </summary>
    public static JsonRpcPacket? GachaRedraw_Confirm(
        int gacha_id, int count, RewardData[] temporary_rewards, string hash,
        Action<JsonRpc.GachaRedraw_confirmRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError,
            (success, error) => Server.GachaRedraw_confirm(
                gacha_id, count, GetTutorialState(), temporary_rewards, hash, success, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_GachaConfirm = true));

    public static JsonRpcPacket? GachaDetail(
        int gacha_id, Action<JsonRpc.GachaDetailRes> onSuccess, JsonRpc.OnErrorCode onError) =>
        Call(onSuccess, onError, (success, error) => Server.GachaDetail(gacha_id, success, error, Retry));
}
