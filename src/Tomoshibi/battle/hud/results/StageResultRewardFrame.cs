/*
 * Fills the page of won things and plays its closing. Init copies a hidden sample item for each
 * reward of three lists, in the order in which they are to appear, and starts a routine for each
 * copy that reveals it shortly after the one before. It also totals the coins from the same three
 * lists.
 */
using System.Collections;

namespace Tomoshibi;

/// <summary>The page of what was won: first rewards first, one springing up after the other, and the coins.</summary>
public sealed class StageResultRewardFrame : Component
{
    const float FirstPop = 0.1f;
    const int GoldItem = 2;

    public TweenScale _TweenScale = null!;
    public Node _ItemRoot = null!;
    public DropIcon _CoinIcon = null!;
    public Text _PlayerGetCoin = null!;

    /// <summary>Says how many of the coins are the guest's thanks.</summary>
    public Text _GuestThanks = null!;

    /// <summary>
    /// Seconds between two items. With FirstPop before the first, the third one appears after 0.1 +
    /// 2 × 0.08 = 0.26.
    /// </summary>
    public float _ItemPopSpeed = 0.08f;
    public StageResultRewardItem _DummyRewardItem = null!;

    readonly List<StageResultRewardItem> _ResultItems = [];

    /// <param name="guest">Who lent somebody for the battle.</param>
    public void Init(StageResultData result, SupportUser? guest)
    {
        _DummyRewardItem.Node.Active = false;
        ParseReward(result.FirstRewards, isFirst: true);
        ParseReward(result.DayFirstRewards, isFirst: false);
        ParseReward(result.Rewards, isFirst: false);
        for (var i = 0; i < _ResultItems.Count; i++) StartRoutine(PopIcon(_ResultItems[i], i * _ItemPopSpeed + FirstPop));

        _CoinIcon.SetItemData(new() { type = RewardType.Gold, mst_id = GoldItem }, 0);
        Log.Info($"get_gold = {result.get_gold}");
        // Coins can come as Gold or as the item GoldItem, and IsGold takes both: 100 of the one
        // and 50 of the other show as 150.
        _PlayerGetCoin.Value = $"{result.FirstRewards.Concat(result.DayFirstRewards).Concat(result.Rewards).Where(IsGold).Sum(static reward => reward.amount)}";
        _GuestThanks.Value = guest is { friend_point: > 0 } ? $"うち、助っ人からのお礼 {guest.friend_point}" : "";
    }

    public void Close()
    {
        // The page may still be growing when it is closed; the jump lets it shrink from its full
        // size.
        _TweenScale.JumpToEnd();
        _TweenScale.PlayBackward();
    }

    static bool IsGold(RewardData reward) => reward.reward_type == RewardType.Gold || reward is { reward_type: RewardType.Item, mst_id: GoldItem };

    static IEnumerator PopIcon(StageResultRewardItem item, float delay)
    {
        yield return Wait.Seconds(delay);
        item.Spawn();
    }

    void ParseReward(List<RewardData> rewards, bool isFirst)
    {
        foreach (var reward in rewards)
        {
            var item = _DummyRewardItem.Node.Copy(_ItemRoot).Get<StageResultRewardItem>()!;
            // The sample was switched off in Init before it was copied, so the copy has to be
            // switched on.
            item.Node.Active = true;
            item.Init(reward, isFirst);
            _ResultItems.Add(item);
        }
    }
}
