/*
 * Holds the reward tables of the arena: grades by points, final places, and a third table keyed by
 * both. Of on the first two scans the loaded rows in list order and returns the first whose range
 * holds the number, both ends included, or null. The row found then gives its rewards through
 * Rewards, which turns its fixed columns into RewardData. Callers must handle the null before they
 * read Rewards.
 */
namespace Tomoshibi;

/// <summary>Arena grades, by arena points.</summary>
public sealed class MstArenaRankList : MasterTable<MstArenaRankList, MstArenaRankList.Param>
{
    /// <summary>The grade that so many points have reached, or null outside all of them.</summary>
    public static Param? Of(int points) => instance.list.Find(row => row.minRange <= points && points <= row.maxRange);

    public sealed class Param : MasterRow<Param>
    {
        public string rank = "";
        public int iconid;
        public int minRange; // arena points
        /// <summary>
        /// Inclusive, like minRange. With rows of 0 to 99 and 100 to 199, 99 falls in the first and
        /// 100 in the second. A gap between rows makes Of return null, and in an overlap the
        /// earlier row in the list wins.
        /// </summary>
        public int maxRange;
        public RewardType exhibitType1;
        public int exhibitId1;
        public int exhibitAmount1;
        public RewardType exhibitType2;
        public int exhibitId2;
        public int exhibitAmount2;
        public RewardType exhibitType3;
        public int exhibitId3;
        public int exhibitAmount3;
        public RewardType exhibitType4;
        public int exhibitId4;
        public int exhibitAmount4;
        public int stayRankId;
        public int stayRange;
        public int downRankId;
        public int downRange;

        /// <summary>
        /// Hands over the four type, id and amount triples in column order, so a fifth set of
        /// columns would have to be added here too.
        /// </summary>
        public IEnumerable<RewardData> Rewards => RewardUtil.FromColumns(
            (exhibitType1, exhibitId1, exhibitAmount1), (exhibitType2, exhibitId2, exhibitAmount2),
            (exhibitType3, exhibitId3, exhibitAmount3), (exhibitType4, exhibitId4, exhibitAmount4));
    }
}

/// <summary>Rewards of the arena ranking, by position.</summary>
public sealed class MstArenaRankReward : MasterTable<MstArenaRankReward, MstArenaRankReward.Param>
{
    /// <summary>What a place in the final ranking brings, or null if it brings nothing.</summary>
    public static Param? Of(int place) => instance.list.Find(row => row.minAreneRank <= place && place <= row.maxAreneRank);

    public sealed class Param : MasterRow<Param>
    {
        public int iconId;
        public int minAreneRank;
        /// <summary>
        /// Inclusive, so a row for a single place has the same number in both columns: 1 and 1
        /// match only place 1.
        /// </summary>
        public int maxAreneRank;
        public RewardType exhibitType1;
        public int exhibitId1;
        public int exhibitAmount1;
        public RewardType exhibitType2;
        public int exhibitId2;
        public int exhibitAmount2;
        public RewardType exhibitType3;
        public int exhibitId3;
        public int exhibitAmount3;
        public RewardType exhibitType4;
        public int exhibitId4;
        public int exhibitAmount4;

        public IEnumerable<RewardData> Rewards => RewardUtil.FromColumns(
            (exhibitType1, exhibitId1, exhibitAmount1), (exhibitType2, exhibitId2, exhibitAmount2),
            (exhibitType3, exhibitId3, exhibitAmount3), (exhibitType4, exhibitId4, exhibitAmount4));
    }
}

/// <summary>A further reward table that no download carries.</summary>
public sealed class MstArenaReward : MasterTable<MstArenaReward, MstArenaReward.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int iconId;
        public int minArenePoint;
        public int maxArenePoint;
        public int minAreneRank;
        public int maxAreneRank;
        /// <summary>
        /// Names a group of rewards, where the two tables above hold their rewards in columns of
        /// the row itself.
        /// </summary>
        public int MstRewardGroupId;
    }
}
