/*
 * Describes the login rewards: the daily sheets, the first days of a new player, and campaigns.
 * The first two keep the reward in the row itself. A campaign takes three steps:
 * MstLoginSpecialBonus gives the period, MstLoginSpecialBonusList its days, and
 * MstLoginSpecialBonusReward what a day brings.
 */
namespace Tomoshibi;

/// <summary>Daily login rewards, in sheets of 15 days.</summary>
public sealed class MstLoginBonus : MasterTable<MstLoginBonus, MstLoginBonus.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public RewardType typeId;
        /// <summary>
        /// Has a meaning only together with typeId, which tells the table it belongs to: the same
        /// number is one thing under Item and another under Unit.
        /// </summary>
        public int targetId;
        public int amount;
        public TreasureBoxType treasureBoxType;
        public int pickup; // above 0: highlighted
        public int pushId;
        public string pushMessage = "";
        public string beforeMessage = "";
        public string message = "";
        public int loopFlag;
        public int charaId; // whose picture is on the sheet: a series
        public bool special;
    }
}

public enum TreasureBoxType { None, Wood, Copper, Silver, Gold, Platinum }

/// <summary>Login rewards of a new player's first days.</summary>
public sealed class MstLoginBeginnerBonus : MasterTable<MstLoginBeginnerBonus, MstLoginBeginnerBonus.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public RewardType typeId;
        public int targetId;
        public int amount;
        public string beforeMessage = "";
        public string message = "";
    }
}

/// <summary>Login campaigns.</summary>
public sealed class MstLoginSpecialBonus : MasterTable<MstLoginSpecialBonus, MstLoginSpecialBonus.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string startAt = "";
        public string endAt = "";
        public string bannerUrl = "";
        public int valid;
        public string description = "";
    }
}

/// <summary>Days of a login campaign.</summary>
public sealed class MstLoginSpecialBonusList : MasterTable<MstLoginSpecialBonusList, MstLoginSpecialBonusList.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        /// <summary>
        /// Id of the MstLoginSpecialBonus row whose day this is.
        /// </summary>
        public int mstLoginSpecialId;
        public int loginBonusNum;
        /// <summary>
        /// Matches groupId in MstLoginSpecialBonusReward, not the id of a reward row.
        /// </summary>
        public int rewardGroupId;
    }
}

/// <summary>Rewards of a campaign day.</summary>
public sealed class MstLoginSpecialBonusReward : MasterTable<MstLoginSpecialBonusReward, MstLoginSpecialBonusReward.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        /// <summary>
        /// Rows that share this number are given together, so a day with three rewards has three
        /// rows.
        /// </summary>
        public int groupId;
        public RewardType typeId;
        public int targetId;
        public int amount;
    }
}
