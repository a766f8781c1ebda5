/*
 * Lists the pictures for items and products and decides what each one shows. Motif chooses a
 * painter by id, subtype and rarity; Of and CutOut wrap it in a picture that paints only when it
 * is given a canvas. A ground such as Plate or Precious paints the background and then the motif
 * over it, and Framed adds a clip and a brass edge round any ground. The lists are built anew from
 * the master data at each reading, so that data has to be there first.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Everything that the player owns by the piece.</summary>
static partial class ItemPictures
{
    /// <summary>Shown for whatever has no picture of its own.</summary>
    const int Fallback = 999999;

    /// <summary>
    /// Has to agree with the 128 by 128 given in Of and Products: the grounds paint into this area,
    /// not into the one handed to the picture.
    /// </summary>
    static readonly SKRect s_area = new(0, 0, 128, 128);

    static readonly SKColor s_quartz = new(0x50, 0xd8, 0xc4);

    /// <summary>
    /// Items other than soul pieces appear twice: as an icon on a ground and as a small price icon
    /// without one. Type Shop is asked before rarity, so a shop item gets the Sold frame even at
    /// rarity 3.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. from item in MstItem.instance.list
           where item.subType != ItemSubType.SoulPiece
           select Of(item.id, Motif(item) ?? Bundle, item.type == ItemType.Shop ? Sold : item.rarity == 3 ? Precious : Plate),
        Of(Fallback, Bundle, Plate),
        .. from item in MstItem.instance.list
           where item.subType != ItemSubType.SoulPiece
           select new IconPicture(CutOut(ResourceNames.PriceIcon(item.id), Motif(item) ?? Bundle), UIIconData.TYPE.ITEM),
        .. Products,
    ];

    /// <summary>Without their plates, to stand beside sums.</summary>
    public static IEnumerable<Picture> Currencies =>
    [
        CutOut("CurrencyStone", Peach),
        CutOut("CurrencyGold", Tally),
        CutOut("CurrencyTicket", Ticket),
    ];

    /// <summary>
    /// The index is the place in the product list, so reordering it changes the pictures: the
    /// fourth and later get the precious ground, and type 0 hands the index on to Hoard.
    /// </summary>
    static IEnumerable<IconPicture> Products => MstProduct.instance.list.Select((product, index) => new IconPicture(
        new(ResourceNames.ProductIcon(product.id), 128, 128, 0, (canvas, _) => Framed(canvas, product.type == 0 ? s => Hoard(s, index) : FirstBundle, index > 2 ? Precious : Plate)), UIIconData.TYPE.ITEM));

    static IconPicture Of(int id, Action<SKCanvas> motif, Action<SKCanvas, Action<SKCanvas>> ground) =>
        new(new(ResourceNames.ItemIcon(id), 128, 128, 0, (canvas, _) => ground(canvas, motif)), UIIconData.TYPE.ITEM);

    static Picture CutOut(string name, Action<SKCanvas> motif) => new(name, 40, 40, 0, (canvas, area) => Paint(canvas, area, motif));

    static void Plate(SKCanvas canvas, Action<SKCanvas> motif)
    {
        Backdrop.Plate(canvas, s_area, new(0x30, 0x40, 0x88));
        Paint(canvas, s_area, motif);
    }

    static void Precious(SKCanvas canvas, Action<SKCanvas> motif)
    {
        Backdrop.Plate(canvas, s_area, new(0x64, 0x34, 0x98));
        // Between plate and motif, so that the rays stay behind the thing itself.
        Backdrop.Rays(canvas, s_area, Palette.Flame.WithAlpha(200));
        Paint(canvas, s_area, motif);
    }

    static void Sold(SKCanvas canvas, Action<SKCanvas> motif) => Framed(canvas, motif, Precious);

    /// <summary>For what has no rarity, and so no frame of its own.</summary>
    static void Framed(SKCanvas canvas, Action<SKCanvas> motif, Action<SKCanvas, Action<SKCanvas>> ground)
    {
        using var shape = Brush.Box(new(4, 4, 124, 124), 16);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        ground(canvas, motif);
        canvas.Restore();
        // Drawn outside the clip to keep its full width. At 6.2 with its rim it reaches 3.1 beyond
        // the box at 4, and so stays within the icon.
        canvas.BrassEdge(shape, 5);
    }

    /// <summary>
    /// The first match wins, so single ids stand before subtypes, and rarities 1 and 2 of
    /// UnitEvolution before the arm that takes the rest. Some ids carry meaning: the last digit
    /// picks the class colour, and for seeds the tens digit, from 1 to 4, picks the kind. The
    /// lantern's sign is the first character of the name, which must not be empty. Null means no
    /// motif, and All then uses Bundle.
    /// </summary>
    public static Action<SKCanvas>? Motif(MstItem.Param item) => item switch
    {
        { id: (int)ItemManager.MstItemID.Cash } => Yen,
        { id: 15 } => PaidPeach,
        // All prizes have one name, but each stall tells about its own.
        { id: 501 } => GoldfishPrize,
        { id: 502 } => BottlePrize,
        { id: 503 } => TargetPrize,
        { id: 504 } => FlossPrize,
        { id: 505 } => ConsolationPrize,
        { id: 5901 } => TravelTrunk,
        { id: 5902 } => FirstBundle,
        { subType: ItemSubType.Vel } => Peach,
        { subType: ItemSubType.Gold } => Tally,
        { subType: ItemSubType.Coin } => canvas => Figurine(canvas, item.rarity switch { 1 => Matter.Copper, 2 => Matter.Silver, _ => Matter.Gold }, item.rarity),
        { subType: ItemSubType.Action } => canvas => Pills(canvas, item.rarity),
        { subType: ItemSubType.Battle } => RiceBall,
        { subType: ItemSubType.GachaTicket } => Ticket,
        { subType: ItemSubType.Material } => NightCrystal,
        { subType: ItemSubType.Quartz } => canvas => Crystals(canvas, s_quartz, item.rarity),
        { subType: ItemSubType.UnitEvolution, rarity: 1 } => canvas => Pearl(canvas, Palette.Classes[item.id % 10]),
        { subType: ItemSubType.UnitEvolution, rarity: 2 } => canvas => Lamp(canvas, Palette.Classes[item.id % 10], item.name[..1]),
        { subType: ItemSubType.UnitEvolution } => Dew,
        { subType: ItemSubType.Seed } => canvas => Seeds(canvas, item.id / 10 % 10 - 1, item.rarity),
        { subType: ItemSubType.KeyTicket } => Key,
        { type: ItemType.Event, param2: 0 } => Sparkler,
        _ => null,
    };
}
