/*
 * Keeps the outcome of a battle for the result pages. An answer comes in through one of the two
 * Set overloads, which clear the old rewards, note the kind of battle and raise IsSetData. Look at
 * IsSetData before Type, since Type says Quest even before an answer has come.
 */
namespace Tomoshibi;

/// <summary>What a finished battle brought.</summary>
public sealed class StageResultData
{
    public enum ResType
    {
        None,
        Quest,
        Arena,
    }

    public int get_user_exp;
    public int get_gold;
    public User? user_data; // after the battle

    /// <summary>The party's units after the battle.</summary>
    public List<UserUnittoDefaultData> Units { get; } = [];

    public List<RewardData> Rewards { get; } = [];
    public List<RewardData> FirstRewards { get; } = [];
    public List<RewardData> DayFirstRewards { get; } = [];
    public RewardData? LapReward { get; private set; }
    public RewardData? ChapterReward { get; private set; }
    public FriendshipRewardData[]? FriendshipRewards { get; private set; }

    /// <summary>The server has answered.</summary>
    public bool IsSetData { get; private set; }

    public ResType Type { get; private set; } = ResType.Quest;

    public void Set(JsonRpc.QuestFinishRes response)
    {
        Clear();
        Type = ResType.Quest;
        // Comes from Player and not from the response, so Player must already hold the new values
        // when this is called.
        user_data = Player.GetUser();
        (get_user_exp, get_gold) = (response.exp, response.gold);
        // Lists that the response lacks count as empty, so readers needn't test these lists for
        // null.
        Units.AddRange(response.units ?? []);
        Rewards.AddRange(response.rewards ?? []);
        FirstRewards.AddRange(response.first_rewards ?? []);
        DayFirstRewards.AddRange(response.dayfirst_rewards ?? []);
        (LapReward, ChapterReward) = (response.lap_reward, response.chapter_reward);
        FriendshipRewards = response.friendship_rewards;
        // Raised last, when the rest is in place.
        IsSetData = true;
    }

    /// <summary>The arena's result is kept with the rest of the arena.</summary>
    public void Set(JsonRpc.ArenaFinishRes response)
    {
        Clear();
        Type = ResType.Arena;
        IsSetData = true;
    }

    public void Clear()
    {
        Rewards.Clear();
        FirstRewards.Clear();
        DayFirstRewards.Clear();
        (LapReward, ChapterReward, IsSetData) = (null, null, false);
    }
}
