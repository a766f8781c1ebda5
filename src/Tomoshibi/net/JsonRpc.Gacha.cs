/*
 * Lists the summons, shows their details and draws from them, either in one step or in two.
 * GachaDraw is the single step and returns the rewards. In the two-step path GachaRedraw returns
 * temporary_rewards with a hash, and GachaRedraw_confirm sends both back with the gacha_id and
 * count. Nothing is stored here between the two calls, so the caller must keep the last proposal
 * until it confirms.
 */
namespace Tomoshibi;

/// <summary>Summons. The tutorial's summons is proposed by "redraw" as often as the player likes, then taken by "redraw_confirm".</summary>
public partial class JsonRpc
{
    public delegate void OnGacha(GachaRes response);

    public class GachaRes : SessionResponse
    {
        public GachaGroup[]? gacha_list;
    }

    public class GachaPacket(string url, bool auth, bool https, OnGacha? onSuccess, OnErrorCallback? onError)
        : MethodPacket<GachaRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket Gacha(OnGacha? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new GachaPacket(DomainName + "gacha", true, false, onSuccess, onError), retry_type);

    public delegate void OnGachaDraw(GachaDrawRes response);

    public class GachaDrawRes : SessionResponse
    {
        /// <summary>
        /// The same element type as in the answer to Gacha, so a caller can refresh its list from
        /// the draw without a second request.
        /// </summary>
        public GachaGroup[]? gacha_list;
        public GachaReward? reward;
        public RewardData[]? rewards; // what was drawn
    }

    public class GachaDrawPacket(string url, bool auth, bool https, OnGachaDraw? onSuccess, OnErrorCallback? onError)
        : MethodPacket<GachaDrawRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    public JsonRpcPacket GachaDraw(
        int gacha_id, int count, TutorialState? tutorial,
        OnGachaDraw? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new GachaDrawPacket(DomainName + "gacha/draw", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("gacha_id", gacha_id);
            body.WriteNumber("count", count);
            // The tutorial state goes to WriteRecord even when it is null; there is no test here
            // as there is for arrays.
            body.WriteRecord("tutorial", tutorial);
        });

    public delegate void OnGachaDetail(GachaDetailRes response);

    public class GachaDetailRes : SessionResponse
    {
        public GachaDetailRare[]? rare;
        public GachaDetailItem[]? item;
    }

    public class GachaDetailPacket(string url, bool auth, bool https, OnGachaDetail? onSuccess, OnErrorCallback? onError)
        : MethodPacket<GachaDetailRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Needs just the id, and answers with two separate arrays, rare and item, which may both be
    /// null.
    /// </summary>
    public JsonRpcPacket GachaDetail(
        int gacha_id, OnGachaDetail? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new GachaDetailPacket(DomainName + "gacha/detail", true, false, onSuccess, onError), retry_type,
            body => body.WriteNumber("gacha_id", gacha_id));

    public delegate void OnGachaRedraw(GachaRedrawRes response);

    public class GachaRedrawRes : SessionResponse
    {
        public RewardData[]? temporary_rewards;
        /// <summary>
        /// Belongs to the temporary_rewards of the same response. After another redraw both must be
        /// replaced together, or the confirm call would pair one proposal with the hash of another.
        /// </summary>
        public string? hash;
    }

    public class GachaRedrawPacket(string url, bool auth, bool https, OnGachaRedraw? onSuccess, OnErrorCallback? onError)
        : MethodPacket<GachaRedrawRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Takes no tutorial state, unlike the draw and the confirm call; that state is sent once the
    /// player has chosen.
    /// </summary>
    public JsonRpcPacket GachaRedraw(
        int gacha_id, int count, OnGachaRedraw? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new GachaRedrawPacket(DomainName + "gacha/redraw", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("gacha_id", gacha_id);
            body.WriteNumber("count", count);
        });

    public delegate void OnGachaRedraw_confirm(GachaRedraw_confirmRes response);

    public class GachaRedraw_confirmRes : SessionResponse
    {
        public RewardData[]? rewards;
    }

    public class GachaRedraw_confirmPacket(string url, bool auth, bool https, OnGachaRedraw_confirm? onSuccess, OnErrorCallback? onError)
        : MethodPacket<GachaRedraw_confirmRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Call it after GachaRedraw, with the rewards and hash from the response that the player
    /// accepted. If the player redraws three times and takes the third, the third pair goes in
    /// here.
    /// </summary>
    public JsonRpcPacket GachaRedraw_confirm(
        int gacha_id, int count, TutorialState? tutorial, RewardData?[]? temporary_rewards, string? hash,
        OnGachaRedraw_confirm? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new GachaRedraw_confirmPacket(DomainName + "gacha/redraw_confirm", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("gacha_id", gacha_id);
            body.WriteNumber("count", count);
            body.WriteRecord("tutorial", tutorial);
            // A null array leaves the key out. The element type is nullable too, so the array may
            // hold null entries, and these are passed on to WriteRecords unfiltered.
            if (temporary_rewards != null) body.WriteRecords("temporary_rewards", temporary_rewards);
            body.WriteString("hash", hash);
        });
}
