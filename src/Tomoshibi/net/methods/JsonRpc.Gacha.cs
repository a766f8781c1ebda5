/*
 * Offers the summon requests, which run along two paths through the shared Send. GachaDraw is one
 * step: its answer already holds the rewards. The other path has two steps: GachaRedraw answers
 * with temporary_rewards and a hash, and GachaRedraw_confirm sends both back beside gacha_id and
 * count. Nothing is kept here between the two, so the caller must hold the latest answer until it
 * confirms.
 */
namespace Tomoshibi;

/// <summary>Summons. The tutorial's summons is proposed by "redraw" as often as the player likes, then taken by "redraw_confirm".</summary>
public partial class JsonRpc
{
    public class GachaRes : SessionResponse
    {
        public GachaGroup[]? gacha_list;
    }

    public JsonRpcPacket Gacha(Action<GachaRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("gacha", onSuccess, onError, retry_type);

    public class GachaDrawRes : SessionResponse
    {
        /// <summary>
        /// The same type as in GachaRes, so a caller can refresh its summon list from the draw
        /// without calling Gacha again.
        /// </summary>
        public GachaGroup[]? gacha_list;
        public GachaReward? reward;
        public RewardData[]? rewards; // what was drawn
    }

    public JsonRpcPacket GachaDraw(
        int gacha_id, int count, TutorialState? tutorial,
        Action<GachaDrawRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("gacha/draw", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("gacha_id", gacha_id);
            body.WriteNumber("count", count);
            body.WriteRecord("tutorial", tutorial);
        });

    public class GachaDetailRes : SessionResponse
    {
        public GachaDetailRare[]? rare;
        public GachaDetailItem[]? item;
    }

    public JsonRpcPacket GachaDetail(
        int gacha_id, Action<GachaDetailRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("gacha/detail", onSuccess, onError, retry_type, body => body.WriteNumber("gacha_id", gacha_id));

    public class GachaRedrawRes : SessionResponse
    {
        public RewardData[]? temporary_rewards;
        /// <summary>
        /// Goes with the temporary_rewards of the same answer. After a second redraw, replace both
        /// together: rewards from one answer and a hash from another are not a pair.
        /// </summary>
        public string? hash;
    }

    public JsonRpcPacket GachaRedraw(
        int gacha_id, int count,
        Action<GachaRedrawRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("gacha/redraw", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("gacha_id", gacha_id);
            body.WriteNumber("count", count);
        });

    public class GachaRedraw_confirmRes : SessionResponse
    {
        public RewardData[]? rewards;
    }

    /// <summary>
    /// Unlike GachaRedraw, this request carries the tutorial state. Its array type allows null
    /// elements, so the array from GachaRedrawRes can be passed as it came.
    /// </summary>
    public JsonRpcPacket GachaRedraw_confirm(
        int gacha_id, int count, TutorialState? tutorial, RewardData?[]? temporary_rewards, string? hash,
        Action<GachaRedraw_confirmRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("gacha/redraw_confirm", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("gacha_id", gacha_id);
            body.WriteNumber("count", count);
            body.WriteRecord("tutorial", tutorial);
            body.WriteList("temporary_rewards", temporary_rewards);
            body.WriteString("hash", hash);
        });
}
