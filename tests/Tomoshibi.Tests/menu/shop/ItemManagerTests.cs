/*
 * Checks ItemManager's lookups, sale prices and soul pieces on one small set of tables. The
 * constructor installs it before each test case, and the tests only read from it. Master ids and
 * the ids of owned items differ, so the expected numbers also show which of the two a method takes
 * or returns.
 */
namespace Tomoshibi.Tests;

public class ItemManagerTests
{
    const int Ticket = 102;

    /// <summary>
    /// Item 6 is a shop item that points to the ticket through param2. The param of a soul piece
    /// names a unit series: both units belong to 50, and 51 and 52 have none. Each summon needs
    /// five pieces.
    /// </summary>
    public ItemManagerTests() => TestRules.Set(new()
    {
        mst_items =
        [
            new() { id = 5, name = "銀貨", maxPossession = 99, sellingPriceId = 1 },
            new() { id = 6, type = ItemType.Shop, param2 = Ticket },
            new() { id = 20, type = ItemType.Other, subType = ItemSubType.SoulPiece, param = 50, rarity = 5 },
            new() { id = 21, type = ItemType.Other, subType = ItemSubType.SoulPiece, param = 51, rarity = 1 },
            new() { id = 22, type = ItemType.Event, subType = ItemSubType.SoulPiece, param = 52 },
            new() { id = Ticket },
        ],
        mst_sells =
        [
            new() { id = 1, gold = 30, additionalPerLevel = 4, mstItemsId1 = 5, id1Amount = 2 },
            new() { id = 2, gold = 10, mstItemsId1 = 5, id1Amount = 3 },
        ],
        mst_equipments = [new() { id = 1, name = "朝凪", sellingPriceId = 1 }, new() { id = 2, sellingPriceId = 2 }],
        mst_soulpiece_summons =
        [
            new() { id = 1, soulpieceId = 20, soulpieceAmount = 5 },
            new() { id = 2, soulpieceId = 21, soulpieceAmount = 5 },
            new() { id = 3, soulpieceId = 22, soulpieceAmount = 5 },
        ],
        mst_units = [new() { id = 1, unitSeriesId = 50 }, new() { id = 2, unitSeriesId = 50 }],
    }, new()
    {
        items =
        [
            new() { id = 1, mst_item_id = 5, amount = 90 }, new() { id = 2, mst_item_id = Ticket, amount = 3 },
            new() { id = 3, mst_item_id = 20, amount = 9 },
            new() { id = 4, mst_item_id = 21, amount = 4 }, new() { id = 5, mst_item_id = 22, amount = 5 },
        ],
        units = [new() { id = 1, mst_id = 2 }, new() { id = 2, mst_id = 1 }],
    });

    /// <summary>
    /// Writes a price as one line, the gold first and then each item with its amount, such as "30:
    /// 銀貨 2".
    /// </summary>
    static string Text(PriceElement price) =>
        $"{price.gold}: {string.Join(", ", price.Items.Select(item => $"{item.Name} {item.Amount}"))}";

    /// <summary>
    /// 90 are held of at most 99, so nine more just fit and ten do not.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void APresentMayBeTooMuch(int added, bool expected) => Assert.Equal(expected, ItemManager.IsOverMaxPossession(5, added));

    [Fact]
    public void AShopsItemStandsForTheOneBehindIt()
    {
        Assert.Equal((3, 3), (ItemManager.GetGachaTicketAmount(), ItemManager.GetUserItemToMasterID(6).amount));
        // An item that is not held gives an empty entry with the id asked for, not null.
        Assert.Equal((99, 0), (ItemManager.GetUserItemToMasterID(99).mst_item_id, ItemManager.GetUserItemToMasterID(99).amount));
        // GetMstItem takes the id of the owned item: 1 is the entry for master item 5.
        Assert.Equal((5, null), (ItemManager.GetMstItem(1)!.id, ItemManager.GetMstItem(0)));
    }

    [Fact]
    public void ASaleBringsGoldAndOneLineForEachItem()
    {
        Assert.Equal("30: 銀貨 2", Text(ItemManager.GetSalePrice(new UserItem { mst_item_id = 5, amount = 10 }))); // for one piece
        // The level adds to the gold, 30 + 3 * 4 = 42, but not to the items.
        Assert.Equal("42: 銀貨 2", Text(ItemManager.GetSalePrice(new Memorial { mst_id = 1, level = 3 })));
        // Item 6 has no selling price and brings nothing.
        Assert.Equal("0: ", Text(ItemManager.GetSalePrice(new UserItem { mst_item_id = 6 })));
        // Gold adds up, 30 + 10, and the same item from both sales is merged into one line, 2 + 3.
        // Rewards have no level here, so nothing is added for it.
        Assert.Equal("40: 銀貨 5", Text(ItemManager.GetSalePrice(
            [new RewardData { reward_type = RewardType.Memoria, mst_id = 1 }, new() { reward_type = RewardType.Memoria, mst_id = 2 }])));
    }

    [Fact]
    public void SoulPiecesWaitForUnitsThatThePlayerDoesNotHave()
    {
        // Piece 20 is missing because a unit of series 50 is owned.
        Assert.Equal([21, 22], ItemManager.GetNonactiveSoulPiece().Select(piece => piece.mst_item_id));
        // Of the two that wait, only 22 has the five pieces for a summon; 21 has four.
        Assert.Equal([22], ItemManager.GetEnableUnitSummonSoulpiece().Select(piece => piece.mst_item_id));
        // These are ids of owned items. Piece 22 is left out, being of the type Event.
        Assert.Equal([3, 4], ItemManager.GetMySoulPieces().Select(item => item.id));
        Assert.Equal((2, 3),
            (ItemManager.GetUnitBySoulPiece(new() { mst_item_id = 20 })!.id, ItemManager.GetSoulPieceByUnit(new() { mst_id = 1 })!.id));
        // Rarity 5 gives frame 4 and rarity 1 gives frame 1, so the frame is no plain copy. An
        // entry without an item gives 0.
        Assert.Equal((4, 1, 0),
            (ItemManager.GetSoulPieceIconFrameRarity(new Unit { mst_id = 1 }),
                ItemManager.GetSoulPieceIconFrameRarity(new UserItem { mst_item_id = 21 }),
                ItemManager.GetSoulPieceIconFrameRarity(new UserItem())));
    }

    [Fact]
    public void NamesAndIconsOfUnknownItemsAreNeutral()
    {
        // An unknown item has the name null, but a reward without a name gives an empty text.
        Assert.Equal(("銀貨", null, "朝凪", ""), (ItemManager.GetName(5), ItemManager.GetName(99),
            ItemManager.GetName(RewardType.Memoria, 1), ItemManager.GetName(RewardType.Unit, 1)));
        // The item's id is padded to six digits. An unknown item has no icon, but still a rarity
        // of 1.
        Assert.Equal(("ItemIcon000005", null, 1, ""), (ItemManager.GetIconResourceName(5),
            ItemManager.GetIconResourceName(99), ItemManager.GetRarity(99), ItemManager.GetDescription(99)));
    }
}
