namespace Tomoshibi;

/// <summary>Highest unit level of each rarity; the id is the rarity.</summary>
public sealed class MstUnitLevel : MasterTable<MstUnitLevel, MstUnitLevel.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int rarity;
        public int maxLevel;
        public int limitBreak;
    }
}

/// <summary>Curves of the unit level; exp is a running total.</summary>
public sealed class MstUnitLevelExp : MasterTable<MstUnitLevelExp, MstUnitLevelExp.Param>
{
    public sealed class Param : LevelRow<Param>
    {
        public int type;
    }
}

/// <summary>Curves of the bond with a unit, levels 0 to 5; exp is a running total.</summary>
public sealed class MstUnitFriendshipLevelExp : MasterTable<MstUnitFriendshipLevelExp, MstUnitFriendshipLevelExp.Param>
{
    public sealed class Param : LevelRow<Param>
    {
        public int type;
    }
}

/// <summary>What a unit turns into and what that costs; the id is the unit before it.</summary>
public sealed class MstUnitEvolution : MasterTable<MstUnitEvolution, MstUnitEvolution.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mstUnitId;
        public int newUnitId; // 0: no further stage
        public int mstItemId1;
        public int amount1;
        public int mstItemId2;
        public int amount2;
        public int mstItemId3;
        public int amount3;
        public int mstItemId4;
        public int amount4;
        public int mstItemId5;
        public int amount5;
        public int needZec;
        public string description = "";
        public int valid;

        /// <summary>The items that it takes.</summary>
        public IEnumerable<(int Item, int Amount)> Materials => new[]
        {
            (mstItemId1, amount1), (mstItemId2, amount2), (mstItemId3, amount3), (mstItemId4, amount4), (mstItemId5, amount5),
        }.Where(material => material.Item1 != 0);
    }
}
