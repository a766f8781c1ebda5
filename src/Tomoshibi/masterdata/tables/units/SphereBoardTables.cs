namespace Tomoshibi;

/// <summary>Pages of a unit's sphere board.</summary>
public sealed class MstSphereBoardPanel : MasterTable<MstSphereBoardPanel, MstSphereBoardPanel.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string name = "";
        public int groupId; // the board, named by MstUnit
        public int panelIndex;
        public SpherePanelType panelType;
        public int rootId; // groupId of its cells
        public SphereBoardPanelRequireType requireType;
        public int requireValue;
    }
}

public enum SpherePanelType { None, Normal, Awake }

public enum SphereBoardPanelRequireType { None, FavoriteLevel }

/// <summary>Cells of the sphere boards: what opening one needs and what it adds.</summary>
public sealed class MstSphereBoard : MasterTable<MstSphereBoard, MstSphereBoard.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public SeedColorType boardColor;
        public int groupId;
        public int startNumber;
        public int requireBoardId1, requireBoardId2, requireBoardId3; // cells to open before
        public int requireTypeBoards; // 1: one of them, 2: all
        public int requireItemId1;
        public int requireItemAmount1;
        public int requireItemId2;
        public int requireItemAmount2;
        public int requireItemId3;
        public int requireItemAmount3;
        public int requireElec; // price in zec
        public int requireUnitLevel;
        public int requireUnitFavoriteLevel;
        public int requireSoulpiece; // of the unit's own series
        public int addAttack;
        public int addDamage;
        public int addCriticalChance;
        public int addCriticalDamage;
        public int addDefense;
        public int addResistance;
        public int addCounterChance;
        public int addHp;
        public int addAgility;
        public int addDoubleattackChance;
        public int addSkillLevelA;
        public int addSkillLevelB;
        public int addAccessorySlot; // opens the second memoria slot
    }
}

/// <summary>Colour of a sphere-board cell.</summary>
public enum SeedColorType { None, Red, Blue, Green, Purple, White, AwakeLock }

/// <summary>Rewards of the board ranks; the id is the series.</summary>
public sealed class MstSphereReward : MasterTable<MstSphereReward, MstSphereReward.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public RewardType normalRewardType;
        public int normalRewardId;
        public int normalRewardAmount;
        public RewardType rankupRewardType;
        public int rankupRewardId;
        public int rankupRewardAmount;
        public RewardType awakeRewardType;
        public int awakeRewardId;
        public int awakeRewardAmount;
        public int rankA; // board rank with an extra reward
        public RewardType rankRewardTypeA;
        public int rankRewardIdA;
        public int rankRewardAmountA;
        public int rankB;
        public RewardType rankRewardTypeB;
        public int rankRewardIdB;
        public int rankRewardAmountB;
        public int rankC;
        public RewardType rankRewardTypeC;
        public int rankRewardIdC;
        public int rankRewardAmountC;
        public int rankD;
        public RewardType rankRewardTypeD;
        public int rankRewardIdD;
        public int rankRewardAmountD;
    }
}
