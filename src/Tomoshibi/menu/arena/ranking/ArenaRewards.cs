namespace Tomoshibi;

/// <summary>The rewards of a season, by the final place and by the grade reached.</summary>
public static class ArenaRewards
{
    /// <summary>Everything that the last season has brought the player.</summary>
    public static RewardData[] Of(int lastPlace, int lastPoints) =>
    [
        .. lastPlace > 0 ? MstArenaRankReward.Of(lastPlace)?.Rewards ?? [] : [],
        .. lastPoints > 0 ? MstArenaRankList.Of(lastPoints)?.Rewards ?? [] : [],
    ];
}
