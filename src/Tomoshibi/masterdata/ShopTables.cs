/*
 * Declares the row shapes of three master tables: shop entries, the goods of those entries, and
 * products paid with real money. An entry and its goods are separate rows joined by
 * mstItemshopListId, so one entry can bring several goods. The rows are plain data with dates kept
 * as text, so whoever reads them has to apply the period and the limits.
 */
namespace Tomoshibi;

/// <summary>Entries of the item, coin, point and event shops.</summary>
public sealed class MstItemshopList : MasterTable<MstItemshopList, MstItemshopList.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public ShopCategory category;
        public ShopGroup group;
        public int valid;
        public int type;
        public int platform;
        public string itemIcon = "";
        public int paymentType;
        public int mstProductId;
        public int paymentMstId;
        public int paymentAmount;
        public int intervalType;
        public int intervalValue;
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

/// <summary>
/// Values follow the order of the names, from None at 0 to Event at 5. A name put in the middle
/// would shift those after it and change what stored numbers mean.
/// </summary>
public enum ShopCategory { None, Vel, Coin, Point, Etc, Event }

public enum ShopGroup { None, CoinCopper, CoinSilver, CoinGold, PointSummon, PointSeed, PointEtc }

/// <summary>Goods of a shop entry.</summary>
public sealed class MstItemshopItem : MasterTable<MstItemshopItem, MstItemshopItem.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        /// <summary>
        /// Id of the MstItemshopList row that these goods belong to.
        /// </summary>
        public int mstItemshopListId;
        public int type;
        public int mstId;
        public int amount;
    }
}

/// <summary>Products paid with real money.</summary>
public sealed class MstProduct : MasterTable<MstProduct, MstProduct.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int platform;
        public int type;
        public string productCode = "";
        public string name = "";
        public string description = "";
        public int price;
        public int vel;
        public int freeVel;
        public int rewardId;
    }
}
