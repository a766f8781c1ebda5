/*
 * Sends the summon requests through Call. A plain draw is one request, while a redraw takes two:
 * GachaRedraw asks for a result with merging switched off, and GachaRedraw_Confirm then sends the
 * chosen rewards and the hash back. Both halves pass a whenDone step that sets a flag for the
 * tutorial.
 */
namespace Tomoshibi;

// Summons.
public static partial class Player
{
    public static JsonRpcPacket? Gacha(JsonRpc.OnGacha onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.GachaRes>(onSuccess.Invoke, onError,
            (success, error) => Server.Gacha(success.Invoke, error, Retry));

    /// <summary>
    /// Passes null as the third argument of Server.GachaDraw and sets no tutorial flag, unlike the
    /// redraw pair.
    /// </summary>
    public static JsonRpcPacket? GachaDraw(int gacha_id, int count, JsonRpc.OnGachaDraw onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.GachaDrawRes>(onSuccess.Invoke, onError,
            (success, error) => Server.GachaDraw(gacha_id, count, null, success.Invoke, error, Retry));

    /// <summary>Proposes a result. Nothing of it is the player's before <see cref="GachaRedraw_Confirm"/>.</summary>
    public static JsonRpcPacket? GachaRedraw(
        int gacha_id, int count, JsonRpc.OnGachaRedraw onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.GachaRedrawRes>(onSuccess.Invoke, onError,
            (success, error) => Server.GachaRedraw(gacha_id, count, success.Invoke, error, Retry),
            merge: false,
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_GachaReDraw = true));

    /// <summary>
    /// GetTutorialState() stands inside the sending lambda, so it is read when Call runs that
    /// lambda and not when this method is entered. Merging is left at Call's default here, in
    /// contrast to GachaRedraw.
    /// </summary>
    public static JsonRpcPacket? GachaRedraw_Confirm(
        int gacha_id, int count, RewardData[] temporary_rewards, string hash, JsonRpc.OnGachaRedraw_confirm onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.GachaRedraw_confirmRes>(onSuccess.Invoke, onError,
            (success, error) => Server.GachaRedraw_confirm(
                gacha_id, count, GetTutorialState(), temporary_rewards, hash, success.Invoke, error, Retry),
            whenDone: () => TellTutorial(tutorial => tutorial.PostFinished_GachaConfirm = true));

    public static JsonRpcPacket? GachaDetail(int gacha_id, JsonRpc.OnGachaDetail onSuccess, JsonRpc.OnErrorCode onError) =>
        Call<JsonRpc.GachaDetailRes>(onSuccess.Invoke, onError,
            (success, error) => Server.GachaDetail(gacha_id, success.Invoke, error, Retry));
}
