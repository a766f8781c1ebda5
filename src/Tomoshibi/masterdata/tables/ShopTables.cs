namespace Tomoshibi;

/// <summary>Entries of the item, coin, point and event shops.</summary>
public sealed class MstItemshopList : MasterTable<MstItemshopList, MstItemshopList.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public ShopCategory category;
        public ShopGroup group;
        public int valid;
        public int type; // a RewardType
        public int platform;
        public string itemIcon = "";
        public int paymentType; // 1 paid stones, 2 all stones, 3 zec, 4 tickets, 5 paymentMstId, 6 money
        public int mstProductId;
        public int paymentMstId;
        public int paymentAmount;
        public int intervalType;
        public int intervalValue; // how often it can be bought; 0: always
        public int maxOnceTime;
        public int limitType;
        public int limitTime;
        public int sortId;
        public string disp = "";
        public int mstItemId;
        public string startAt = "";
        public string endAt = "";
    }
}

public enum ShopCategory { None, Vel, Coin, Point, Etc, Event }

public enum ShopGroup { None, CoinCopper, CoinSilver, CoinGold, PointSummon, PointSeed, PointEtc }

/// <summary>Goods of a shop entry.</summary>
public sealed class MstItemshopItem : MasterTable<MstItemshopItem, MstItemshopItem.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mstItemshopListId;
        public int type; // a RewardType
        public int mstId;
        public int amount;
    }
}

/// <summary>Products paid with real money.</summary>
public sealed class MstProduct : MasterTable<MstProduct, MstProduct.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int platform; // 1: the only store that is sold in
        public int type; // 0: in the list of stones
        public string productCode = "";
        public string name = "";
        public string description = "";
        public int price;
        public int vel;
        public int freeVel;
        public int rewardId;
    }
}
