namespace Tomoshibi;

/// <summary>Destinations of expeditions.</summary>
public sealed class MstExpedition : MasterTable<MstExpedition, MstExpedition.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int groupId; // the destination of which this is a rare variant, else its own id
        public int eventId;
        public ExpeditionType type;
        public int unlockLevel;
        public int sortId;
        public string name = "";
        public string description = "";
        public int mapId; // the scenery
        public int limitId;
        public int reqItemId;
        public int reqItemAmount;
        public int rewardExp;
        public int rewardZec;
        public int rewardId;
        public int rewardCnt;
        public RewardType exhibitType1;
        public int exhibitId1;
        public int exhibitRewardnum1;
        public RewardType exhibitType2;
        public int exhibitId2;
        public int exhibitRewardnum2;
        public RewardType exhibitType3;
        public int exhibitId3;
        public int exhibitRewardnum3;
        public RewardType exhibitType4;
        public int exhibitId4;
        public int exhibitRewardnum4;
        public int unitExpBaseline;

        /// <summary>Can't be chosen: now and then, an expedition to the destination <see cref="groupId"/> becomes this one.</summary>
        public bool IsRare => groupId != id;
    }
}

public enum ExpeditionType { None, Exp, Item }
