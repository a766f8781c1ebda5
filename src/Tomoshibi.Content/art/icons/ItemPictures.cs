/*
 * Draws the icons of items, the small signs that stand beside prices and sums, and the pictures of
 * products. Motif chooses a drawing for an item of the master table, and Plate, Framed or CutOut
 * decides what it is painted on. The motifs draw round (0, 0), within about 200 units each way,
 * and know nothing of the picture's size, so one drawing serves at 128 and at 40. The master
 * tables are read as soon as All is asked for, so they must be loaded by then, while the drawing
 * waits until a picture is rendered.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Everything that the player owns by the piece.</summary>
static class ItemPictures
{
    /// <summary>Shown for whatever has no picture of its own.</summary>
    const int Fallback = 999999;

    static readonly SKColor s_copper = new(0xb8, 0x6c, 0x44);
    static readonly SKColor s_silver = new(0xa8, 0xb8, 0xcc);
    static readonly SKColor s_gold = new(0xe0, 0xa0, 0x34);

    // Power, skill, guard, life.
    static readonly SKColor[] s_seeds = [new(0xe0, 0x54, 0x3c), new(0x44, 0xa8, 0xd8), new(0x54, 0xb0, 0x5c), new(0xf0, 0x8c, 0xa8)];

    /// <summary>
    /// An item gets two pictures, a full icon and a small cut-out for prices; soul pieces get
    /// neither here. Shop items have their frame painted into the icon, while the others are left
    /// square to the corners.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. from item in MstItem.instance.list
           where item.subType != ItemSubType.SoulPiece
           select Of(item.id, Motif(item), item.type == ItemType.Shop ? Framed : Plate),
        Of(Fallback, Bundle, Plate),
        .. from item in MstItem.instance.list
           where item.subType != ItemSubType.SoulPiece
           select new IconPicture(CutOut(ResourceNames.PriceIcon(item.id), Motif(item)), UIIconData.TYPE.ITEM),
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
    /// The index is the product's place in the whole list, not among those of type 0, so inserting
    /// or moving any product can change how big the hoards after it look. From the fifth place on
    /// they are drawn alike, as a cart.
    /// </summary>
    static IEnumerable<IconPicture> Products => MstProduct.instance.list.Select((product, index) => new IconPicture(
        new(ResourceNames.ProductIcon(product.id), 128, 128, 0, (canvas, _) => Framed(canvas, product.type == 0 ? s => Hoard(s, index) : Bundle)), UIIconData.TYPE.ITEM));

    static IconPicture Of(int id, Action<SKCanvas> motif, Action<SKCanvas, Action<SKCanvas>> ground) =>
        new(new(ResourceNames.ItemIcon(id), 128, 128, 0, (canvas, _) => ground(canvas, motif)), UIIconData.TYPE.ITEM);

    static Picture CutOut(string name, Action<SKCanvas> motif) => new(name, 40, 40, 0, (canvas, area) => Paint(canvas, area, motif));

    static void Plate(SKCanvas canvas, Action<SKCanvas> motif)
    {
        SKRect area = new(0, 0, 128, 128);
        using (var paint = new SKPaint { Shader = Brush.Down(area, new(0x2c, 0x38, 0x74), new(0x10, 0x16, 0x3a)), IsDither = true }) canvas.DrawRect(area, paint);
        canvas.Glow(64, 60, 66, new(0x9c, 0xb4, 0xff), 0.5f);
        Paint(canvas, area, motif);
    }

    /// <summary>For what has no rarity, and so no frame of its own.</summary>
    static void Framed(SKCanvas canvas, Action<SKCanvas> motif)
    {
        using var shape = Brush.Box(new(4, 4, 124, 124), 16);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        Plate(canvas, motif);
        // The clip is lifted before the edge is stroked, since it would cut away the outer half of
        // the brass line.
        canvas.Restore();
        canvas.BrassEdge(shape, 5);
    }

    /// <summary>
    /// Arms are tried from the top, so narrow ones must stay above wide ones: cash is known by its
    /// id before its sub-type counts, and evolution items of rarity 1 and 2 come before the arm for
    /// the rest. An id's last digit picks the class colour, so one ending in 1 takes Classes[1].
    /// For seeds the tens digit must be 1 to 4: an id ending in 23 gives s_seeds[1]. Another digit
    /// throws, but not until the picture is drawn, as the lookup sits inside the lambda.
    /// </summary>
    static Action<SKCanvas> Motif(MstItem.Param item) => item switch
    {
        { id: (int)ItemManager.MstItemID.Cash } => Yen,
        { subType: ItemSubType.Vel } => Peach,
        { subType: ItemSubType.Gold } => Tally,
        { subType: ItemSubType.Coin } => canvas => Figurine(canvas, item.rarity switch { 1 => s_copper, 2 => s_silver, _ => s_gold }),
        { subType: ItemSubType.Action } => canvas => Pills(canvas, item.rarity),
        { subType: ItemSubType.Battle } => RiceBall,
        { subType: ItemSubType.GachaTicket } => Ticket,
        { subType: ItemSubType.Material } => canvas => Crystals(canvas, new(0x4c, 0x70, 0xe8), 3),
        { subType: ItemSubType.Quartz } => canvas => Crystals(canvas, new(0x78, 0xe0, 0xd0), item.rarity),
        { subType: ItemSubType.UnitEvolution, rarity: 1 } => canvas => Pearl(canvas, Palette.Classes[item.id % 10]),
        { subType: ItemSubType.UnitEvolution, rarity: 2 } => canvas => Lamp(canvas, Palette.Classes[item.id % 10]),
        { subType: ItemSubType.UnitEvolution } => Dew,
        { subType: ItemSubType.Seed } => canvas => Seeds(canvas, s_seeds[item.id / 10 % 10 - 1], item.rarity),
        { subType: ItemSubType.KeyTicket } => Key,
        { type: ItemType.Event, param2: 0 } => Sparkler,
        _ => Bundle,
    };

    /// <summary>
    /// Light falls from the upper left: the gradient's centre and the white spot are both moved
    /// that way, by fractions of the radius, so that balls of 20 and of 104 units are shaded alike.
    /// </summary>
    static void Ball(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var ball = Brush.Circle(x, y, radius);
        canvas.Shadow(ball, radius * 0.14f, radius * 0.1f);
        canvas.Fill(ball, SKShader.CreateRadialGradient(
            new(x - radius * 0.3f, y - radius * 0.35f), radius * 1.4f, [color.Lighter(0.75f), color, color.Darker(0.5f)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
        canvas.Stroke(ball, radius * 0.05f, color.Darker(0.65f));
        using var light = Brush.Circle(x - radius * 0.36f, y - radius * 0.4f, radius * 0.16f);
        canvas.Fill(light, SKColors.White.WithAlpha(220));
    }

    public static void Peach(SKCanvas canvas)
    {
        var color = new SKColor(0xff, 0x84, 0xa4);
        canvas.Glow(0, 10, 180, color, 0.8f);
        Shape(canvas, "M0 -92 C50 -130 130 -90 126 0 C122 80 50 140 0 146 C-50 140 -122 80 -126 0 C-130 -90 -50 -130 0 -92 Z", color.Lighter(0.6f), color.Darker(0.12f), 5);
        Shape(canvas, "M0 -92 C50 -130 130 -90 126 0 L40 20 Z", SKColors.White.WithAlpha(80), SKColors.White.WithAlpha(20), 0);
        Line(canvas, "M0 -92 C-26 -30 -26 60 0 146 M-126 0 L-18 20 L40 20 L126 0 M-18 20 L0 146 M40 20 L0 146", 4, color.Lighter(0.75f).WithAlpha(190));
        Shape(canvas, "M4 -94 C20 -150 80 -160 110 -140 C90 -104 50 -90 4 -94 Z", new(0x9c, 0xe0, 0x80), new(0x38, 0x90, 0x58), 4);
        Line(canvas, "M-50 -62 C-80 -54 -92 -30 -90 -6", 12, SKColors.White.WithAlpha(190), 2);
    }

    static void Tally(SKCanvas canvas)
    {
        // The last entry is the front tally, painted over the two that lean outwards. Turn and
        // shift are undone after each, or they would add up.
        foreach (var (turn, x) in new[] { (-16f, -44f), (12, 50), (-2, 2) })
        {
            canvas.Save();
            canvas.Translate(x, 6);
            canvas.RotateDegrees(turn);
            using var wood = Brush.Box(new(-46, -120, 46, 120), 20);
            canvas.Shadow(wood, 8, 6);
            canvas.Fill(wood, Brush.Across(wood.Bounds, new(0xf0, 0xc8, 0x8c), new(0xc0, 0x88, 0x50), new(0x94, 0x5c, 0x38)));
            canvas.Stroke(wood, 4, new(0x5c, 0x34, 0x24));
            Line(canvas, "M-26 -60 V100 M20 -70 V96", 2, new(0x8c, 0x5c, 0x38, 0x90));
            using var hole = Brush.Circle(0, -92, 10);
            canvas.Fill(hole, new SKColor(0x30, 0x1c, 0x18));
            Writing.Write(canvas, "雲", 0, 0, 66, new(0x9c, 0x28, 0x24), new(0xf0, 0xd0, 0x98));
            canvas.Restore();
        }

        Line(canvas, "M2 -88 C-30 -150 40 -170 60 -130", 8, new(0xd0, 0x3c, 0x38));
    }

    static void Yen(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 170, s_silver, 0.6f);
        Shape(canvas, "M-128 0 A128 128 0 1 1 128 0 A128 128 0 1 1 -128 0 Z", s_silver.Lighter(0.5f), s_silver.Darker(0.3f), 6);
        Line(canvas, "M-106 0 A106 106 0 1 1 106 0 A106 106 0 1 1 -106 0 Z", 5, s_silver.Darker(0.35f));
        Line(canvas, "M-52 -66 L0 2 L52 -66 M0 2 V74 M-46 10 H46 M-46 42 H46", 20, new(0x2c, 0x34, 0x5c));
    }

    public static void Figurine(SKCanvas canvas, SKColor metal)
    {
        canvas.Glow(0, 0, 170, metal, 0.6f);
        Shape(canvas, "M-100 120 H100 L116 156 H-116 Z", new(0x8c, 0x44, 0x38), new(0x48, 0x1c, 0x24), 5);
        // The filter is applied to the whole layer when it is restored, so the portrait turns to
        // metal, but the base, painted before, keeps its own colours.
        using var tone = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(Toned(metal)) };
        canvas.SaveLayer(new(-200, -200, 200, 200), tone);
        canvas.Translate(0, -16);
        // With the shift of 16 the portrait's lower edge comes to 184 × 0.74 - 16 ≈ 120, which is
        // where the base begins. Changing one of these numbers lifts the figure off its base or
        // sinks it.
        canvas.Scale(0.74f);
        Portraits.Draw(canvas, new(-200, -230, 200, 184), 3010100, Crop.Card);
        canvas.Restore();
    }

    // Keeps light and shade, and gives them the colour of a metal.
    static float[] Toned(SKColor color)
    {
        // The weights 0.3, 0.59 and 0.11 add up to 1, so white becomes 1.35 times the metal and is
        // capped: with s_gold, red reaches 224 / 255 × 1.35 ≈ 1.19 and ends at full, green at
        // about 216 and blue at about 70. The metal's own colour appears at a lightness of 1 /
        // 1.35 ≈ 0.74. The last row passes alpha on unchanged.
        var (r, g, b) = (color.Red / 255f * 1.35f, color.Green / 255f * 1.35f, color.Blue / 255f * 1.35f);
        return
        [
            0.3f * r, 0.59f * r, 0.11f * r, 0, 0,
            0.3f * g, 0.59f * g, 0.11f * g, 0, 0,
            0.3f * b, 0.59f * b, 0.11f * b, 0, 0,
            0, 0, 0, 1, 0,
        ];
    }

    public static void Pills(SKCanvas canvas, int size)
    {
        Shape(canvas, "M-140 60 H140 C130 130 80 150 0 150 C-80 150 -130 130 -140 60 Z", new(0xf8, 0xf4, 0xf0), new(0x9c, 0xa0, 0xc0), 5);
        Line(canvas, "M-124 92 C-60 108 60 108 124 92", 6, new(0x4c, 0x64, 0xb8));
        var green = new SKColor(0x6c, 0xa8, 0x50);
        (float X, float Y)[] places = [(0, 30), (-62, 34), (62, 34), (-32, -22), (32, -22), (0, -70)];
        // Takes two pills for each step of size, so with six places the size can be at most 3;
        // more would throw. The places go from the bottom row up, and size 3 fills the pyramid of
        // three, two and one.
        foreach (var (x, y) in places[..(size * 2)]) Ball(canvas, x, y, 38, size == 2 ? new(0x8c, 0x7c, 0x70) : size == 3 ? s_gold : green);
        Line(canvas, "M-20 -120 C-40 -140 0 -156 -16 -180 M24 -116 C6 -136 44 -150 28 -176", 6, SKColors.White.WithAlpha(120), 3);
    }

    public static void RiceBall(SKCanvas canvas)
    {
        Shape(canvas, "M0 -130 C40 -130 60 -100 84 -54 C116 4 146 50 140 86 C134 120 100 126 0 126 C-100 126 -134 120 -140 86 C-146 50 -116 4 -84 -54 C-60 -100 -40 -130 0 -130 Z", SKColors.White, new(0xd8, 0xdc, 0xec), 5);
        var random = new Random(3);
        for (var i = 0; i < 60; i++)
        {
            var (x, y) = ((random.NextSingle() - 0.5f) * 190, -70 + random.NextSingle() * 170);
            // Grains are thrown over a rectangle and kept where the ball is wide enough: within 50
            // units of the middle at the top, y = -70, and within 50 + 170 × 0.42 ≈ 121 at the
            // bottom. Those outside aren't thrown again, so fewer than 60 may show.
            if (Math.Abs(x) < 50 + (y + 70) * 0.42f) Line(canvas, $"M{x} {y} l6 4", 6, new(0xc4, 0xc8, 0xdc, 0x80));
        }

        Shape(canvas, "M-56 30 H56 L64 128 H-64 Z", new(0x38, 0x54, 0x48), new(0x14, 0x24, 0x24), 4);
        Ball(canvas, 0, -34, 20, new(0xd0, 0x38, 0x44));
    }

    public static void Ticket(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 180, Palette.Flame, 0.8f);
        canvas.Save();
        canvas.RotateDegrees(-10);
        using var slip = Brush.Ticket(new(-80, -150, 80, 150), 24);
        canvas.Shadow(slip, 9, 7);
        canvas.Fill(slip, Brush.Down(slip.Bounds, Palette.Paper.Lighter(0.4f), Palette.PaperShade));
        canvas.BrassEdge(slip, 9);
        using var flame = Symbols.Flame(new(-48, -112, 48, 0));
        canvas.Fill(flame, Brush.Down(flame.Bounds, Palette.Flame, Palette.FlameEdge));
        Writing.Write(canvas, "召喚", 0, 62, 60, new(0x9c, 0x28, 0x24), Palette.Paper);
        canvas.Restore();
    }

    public static void Crystals(SKCanvas canvas, SKColor color, int size)
    {
        canvas.Glow(0, 10, 180, color, 0.8f);
        (float X, float Tilt, float Height)[] all = [(0, 0, 230), (-66, -20, 160), (66, 19, 174)];
        // Takes as many entries from the front as the size says, which may be 1 to 3. They are
        // painted in reverse, so that the upright middle one, first in the table, ends in front of
        // its neighbours.
        foreach (var (x, tilt, height) in all[..size].Reverse())
        {
            canvas.Save();
            canvas.Translate(x, 130);
            canvas.RotateDegrees(tilt);
            // Negative, because up is negative here. Crystals grow in height as well as in number:
            // the middle one is 230 × 0.81 ≈ 186 units tall alone and 230 × 0.99 ≈ 228 among
            // three.
            var h = -height * (0.72f + size * 0.09f);
            Shape(canvas, $"M-38 0 L-46 {h * 0.7f} L0 {h} L46 {h * 0.7f} L38 0 Z", color.Lighter(0.55f), color.Darker(0.3f), 5);
            Shape(canvas, $"M-46 {h * 0.7f} L0 {h} L-6 {h * 0.62f} L-8 0 H-38 Z", SKColors.White.WithAlpha(150), color.Lighter(0.3f).WithAlpha(90), 0);
            canvas.Restore();
        }

        Shape(canvas, "M-120 128 C-60 108 60 108 120 128 C90 156 -90 156 -120 128 Z", new(0x70, 0x68, 0x84), new(0x34, 0x30, 0x4c), 4);
    }

    public static void Pearl(SKCanvas canvas, SKColor color)
    {
        canvas.Glow(0, 0, 190, color, 0.9f);
        Ball(canvas, 0, 0, 104, color);
        using var flame = Symbols.Flame(new(-46, -52, 46, 56));
        canvas.Fill(flame, Brush.Down(flame.Bounds, SKColors.White, Palette.FlameHeart.WithAlpha(160)));
    }

    static void Lamp(SKCanvas canvas, SKColor color)
    {
        canvas.Glow(0, 10, 190, color, 0.9f);
        Line(canvas, "M-40 -116 C-40 -176 40 -176 40 -116", 9, Palette.BrassDark);
        Shape(canvas, "M-70 -100 H70 C140 -50 140 70 70 116 H-70 C-140 70 -140 -50 -70 -100 Z", color.Lighter(0.7f), color.Darker(0.08f), 5);
        Line(canvas, "M-104 -56 H104 M-122 -14 H122 M-122 30 H122 M-104 74 H104", 4, color.Darker(0.3f).WithAlpha(150));
        Shape(canvas, "M-66 -124 H66 V-94 H-66 Z M-66 110 H66 V142 H-66 Z", Palette.BrassLight, Palette.BrassDark, 4);
        using var flame = Symbols.Flame(new(-40, -44, 40, 56));
        canvas.Fill(flame, Brush.Down(flame.Bounds, SKColors.White, Palette.FlameHeart));
    }

    public static void Dew(SKCanvas canvas)
    {
        canvas.Glow(0, 20, 190, new(0xff, 0xb8, 0x9c), 0.9f);
        Shape(canvas, "M0 -160 C30 -90 110 -20 106 60 C102 124 54 150 0 150 C-54 150 -102 124 -106 60 C-110 -20 -30 -90 0 -160 Z", new(0x90, 0xa8, 0xf0), new(0xff, 0xc0, 0x80), 5);
        Shape(canvas, "M-88 74 C-50 54 50 54 88 74 C80 124 44 136 0 136 C-44 136 -80 124 -88 74 Z", new(0xff, 0xe8, 0xb0), new(0xff, 0xa8, 0x70), 0);
        using (var sun = Brush.Circle(0, 70, 28)) canvas.Fill(sun, SKColors.White);
        Line(canvas, "M-60 -20 C-80 10 -84 40 -76 70", 13, SKColors.White.WithAlpha(200), 2);
    }

    public static void Seeds(SKCanvas canvas, SKColor color, int size)
    {
        (float X, float Y, float Turn)[] all = [(0, 20, 0), (-66, 44, -32), (66, 44, 30)];
        canvas.Glow(0, 20, 170, color, 0.7f);
        // As with the crystals, the first entry is painted last and stands in front, and the size
        // must be 1 to 3.
        foreach (var (x, y, turn) in all[..size].Reverse())
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            canvas.Scale(size == 1 ? 1.2f : 1);
            Shape(canvas, "M0 -94 C54 -60 70 10 50 60 C36 90 -36 90 -50 60 C-70 10 -54 -60 0 -94 Z", color.Lighter(0.55f), color.Darker(0.3f), 5);
            Line(canvas, "M0 -84 C-14 -30 -14 30 0 78 M-26 -34 C-38 0 -36 34 -26 56", 5, color.Lighter(0.7f).WithAlpha(170));
            Shape(canvas, "M0 -90 C-6 -130 20 -150 50 -150 C50 -118 30 -96 0 -90 Z", new(0xb0, 0xe8, 0x80), new(0x40, 0x98, 0x54), 4);
            canvas.Restore();
        }
    }

    public static void Key(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(38);
        // Two outlines in one path: the second runs against the first, so that the bow keeps its
        // hole when the path is filled by winding.
        using var key = Brush.Path("M0 -160 C50 -160 70 -124 70 -96 C70 -62 46 -38 18 -32 V150 H-18 V120 H-60 V92 H-18 V70 H-46 V44 H-18 V-32 C-46 -38 -70 -62 -70 -96 C-70 -124 -50 -160 0 -160 Z M0 -124 C-20 -124 -34 -112 -34 -96 C-34 -78 -20 -66 0 -66 C20 -66 34 -78 34 -96 C34 -112 20 -124 0 -124 Z");
        canvas.Shadow(key, 9, 7);
        canvas.Fill(key, Brush.Across(key.Bounds, Palette.BrassLight, Palette.Brass, Palette.BrassDark));
        canvas.Stroke(key, 5, Palette.BrassDark.Darker(0.4f));
        canvas.Restore();
        Line(canvas, "M-86 -86 C-130 -60 -140 0 -110 40", 8, new(0xd0, 0x3c, 0x38));
    }

    public static void Sparkler(SKCanvas canvas)
    {
        Line(canvas, "M-150 -150 L16 26", 9, new(0xc0, 0x48, 0x5c));
        Line(canvas, "M-150 -150 L-60 -54", 12, new(0xf0, 0xc8, 0x70));
        canvas.Glow(24, 36, 190, Palette.Flame, 0.9f);
        for (var i = 0; i < 22; i++)
        {
            // Long and short rays take turns round (24, 36). The count must stay even, or two long
            // ones would stand side by side where the circle closes.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 22);
            var reach = i % 2 == 0 ? 128 : 84;
            // A ray starts 22 units out, where the ball of radius 24 painted later hides its end;
            // for i = 0 it goes from (46, 36) to (152, 36). The relative moves after it draw a
            // cross, 18 units wide, with its middle on the ray's tip.
            Line(canvas, $"M{24 + cos * 22} {36 + sin * 22} L{24 + cos * reach} {36 + sin * reach} m-9 -9 l18 18 m0 -18 l-18 18", 4, Palette.FlameHeart);
        }

        Ball(canvas, 24, 36, 24, Palette.FlameEdge);
    }

    /// <summary>Something wrapped in a cloth.</summary>
    static void Bundle(SKCanvas canvas)
    {
        var cloth = new SKColor(0x48, 0x60, 0xb0);
        Shape(canvas, "M0 -60 C90 -70 150 10 140 90 C130 150 60 156 0 156 C-60 156 -130 150 -140 90 C-150 10 -90 -70 0 -60 Z", cloth.Lighter(0.35f), cloth.Darker(0.4f), 5);
        Shape(canvas, "M0 -50 C-40 -110 -110 -140 -130 -110 C-120 -70 -60 -40 0 -50 Z M0 -50 C40 -110 110 -140 130 -110 C120 -70 60 -40 0 -50 Z", cloth.Lighter(0.5f), cloth, 5);
        using (var knot = Brush.Circle(0, -48, 24)) canvas.Fill(knot, Brush.Down(knot.Bounds, cloth.Lighter(0.5f), cloth));
        foreach (var (x, y) in new[] { (-70f, 40f), (60, 20), (0, 90), (-30, -4), (90, 90), (-90, 100) })
        {
            using var dot = Brush.Star(x, y, 15, 7, 5);
            canvas.Fill(dot, Palette.FlameHeart.WithAlpha(210));
        }
    }

    /// <summary>Peaches by the handful, by the pouch, by the basket, by the cart.</summary>
    static void Hoard(SKCanvas canvas, int size)
    {
        // Peaches are painted first and whatever holds them after, so that the pouch or basket
        // hides the lowest of them. The default takes 4 and everything above.
        switch (size)
        {
            case 0:
                Heap(canvas, 66, 0.56f, 2, 1);
                break;
            case 1:
                Heap(canvas, -58, 0.44f, 2, 1);
                Pouch(canvas);
                break;
            case 2:
                Heap(canvas, 60, 0.36f, 5, 4, 2);
                Basket(canvas, 160, 90, 172);
                break;
            case 3:
                Heap(canvas, -30, 0.36f, 5, 4, 2);
                Basket(canvas, 156, 0, 176);
                break;
            default:
                Heap(canvas, 10, 0.34f, 6, 5, 4, 2);
                Basket(canvas, 184, 40, 120);
                foreach (var x in (ReadOnlySpan<float>)[-100, 100]) Wheel(canvas, x, 132);
                break;
        }
    }

    /// <param name="rows">How many lie side by side, the lowest first.</param>
    static void Heap(SKCanvas canvas, float bottom, float scale, params int[] rows)
    {
        // Runs from the top row down to the lowest, so that the lower peaches end in front.
        for (var row = rows.Length - 1; row >= 0; row--)
            for (var i = 0; i < rows[row]; i++)
            {
                canvas.Save();
                // Centres a row of any length. With a scale of 0.56, a bottom of 66 and rows of 2
                // and 1, the lower peaches stand at x = ±47.6, y = 66 and the upper one at x = 0,
                // y = -18.
                canvas.Translate((i - (rows[row] - 1) / 2f) * scale * 170, bottom - row * scale * 150);
                canvas.Scale(scale);
                Peach(canvas);
                canvas.Restore();
            }
    }

    static void Pouch(SKCanvas canvas)
    {
        var cloth = new SKColor(0xa8, 0x40, 0x58);
        Shape(canvas, "M-86 -44 C-60 -26 60 -26 86 -44 C74 -16 70 0 78 14 C150 60 160 160 90 172 H-90 C-160 160 -150 60 -78 14 C-70 0 -74 -16 -86 -44 Z", cloth.Lighter(0.35f), cloth.Darker(0.35f), 5);
        Line(canvas, "M-74 4 C-40 18 40 18 74 4 M20 14 C40 40 30 70 44 88 M28 14 C60 34 64 56 80 70", 9, new(0xf0, 0xc8, 0x70));
    }

    static void Basket(SKCanvas canvas, float side, float top, float bottom)
    {
        Shape(canvas, $"M{-side} {top} H{side} L{side * 0.84f} {bottom} H{side * -0.84f} Z", new(0xc8, 0x94, 0x5c), new(0x6c, 0x40, 0x2c), 5);
        var weave = new SKColor(0x54, 0x30, 0x24, 0xa0);
        for (var y = top + 22; y < bottom - 8; y += 22)
        {
            // Follows the slanting side from 0.96 down to 0.8 of the half width, a steady 0.04
            // inside the outline's 1 to 0.84. A basket from 90 to 172 gets its bands at 112, 134
            // and 156.
            var end = side * float.Lerp(0.96f, 0.8f, (y - top) / (bottom - top));
            Line(canvas, $"M{-end} {y} H{end}", 4, weave);
        }

        foreach (var x in (ReadOnlySpan<float>)[-0.6f, -0.2f, 0.2f, 0.6f]) Line(canvas, $"M{side * x} {top + 2} L{side * x * 0.88f} {bottom - 2}", 4, weave);
    }

    static void Wheel(SKCanvas canvas, float x, float y)
    {
        using var rim = Brush.Circle(x, y, 44);
        canvas.Fill(rim, new SKColor(0x6c, 0x40, 0x2c));
        canvas.Stroke(rim, 10, new(0xc8, 0x94, 0x5c));
        // Four strokes through the hub make eight spokes. The slanting ones reach 28 units each
        // way, and 28 × √2 ≈ 40 makes them as long as the level and upright ones.
        Line(canvas, $"M{x - 40} {y} h80 M{x} {y - 40} v80 M{x - 28} {y - 28} l56 56 M{x + 28} {y - 28} l-56 56", 6, new(0xc8, 0x94, 0x5c));
    }
}
