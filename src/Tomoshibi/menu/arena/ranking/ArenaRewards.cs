namespace Tomoshibi;

/// <summary>The rewards of a season, by the final place and by the grade reached.</summary>
public static class ArenaRewards
{
    /// <summary>The rewards that the columns of a row name; unused ones are left out.</summary>
    public static IEnumerable<RewardData> List(params (RewardType Type, int Id, int Amount)[] columns) =>
        from column in columns
        where column is { Id: not 0, Amount: not 0 }
        select new RewardData { reward_type = column.Type, mst_id = column.Id, amount = column.Amount };

    /// <summary>Everything that the last season has brought the player.</summary>
    public static RewardData[] Of(int lastPlace, int lastPoints) =>
    [
        .. lastPlace > 0 ? MstArenaRankReward.Of(lastPlace)?.Rewards ?? [] : [],
        .. lastPoints > 0 ? MstArenaRankList.Of(lastPoints)?.Rewards ?? [] : [],
    ];
}
