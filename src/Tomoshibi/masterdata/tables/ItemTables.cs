namespace Tomoshibi;

/// <summary>Everything that the player owns by the piece.</summary>
public sealed class MstItem : MasterTable<MstItem, MstItem.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public ItemType type;
        public ItemSubType subType;
        public int presentType;
        public int rarity;
        public string name = "";
        public string text = "";
        public int param, param2, param3, param4; // by kind: points restored, experience, series of a soul piece
        public int sellingPriceId; // id of MstSell; 0: not for sale
        public int dropEffect;
        public int maxPossession;
        public int sortId;
    }
}

public enum ItemType { None, Recovery, GoldMaterial, Event, Other, Shop, Support }

public enum ItemSubType
{
    None = 0, Action, UnitHp, ShortTime, PointAndDamage, Vel, Respect, Gold, GachaTicket, AutoUse,
    EventAction = 10, UnitEvolution, SoulPiece, Quartz, Material, Other, Ap, Seed, Battle, Unit, Weapon,
    Avatar = 21, Expedition, Coin, KeyTicket, License, RandomBox,
}

/// <summary>What selling an item or a card brings.</summary>
public sealed class MstSell : MasterTable<MstSell, MstSell.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int gold; // zec
        public int additionalPerLevel; // for cards: zec for each level
        public int mstItemsId1;
        public int id1Amount;
        public int mstItemsId2;
        public int id2Amount;
        public int mstItemsId3;
        public int id3Amount;
    }
}

/// <summary>How many soul pieces summon a character.</summary>
public sealed class MstSoulpieceSummon : MasterTable<MstSoulpieceSummon, MstSoulpieceSummon.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int soulpieceId;
        public int soulpieceAmount;
        public int summonUnitId;
    }
}
