/*
 * Makes an open and a closed picture for each kind of cell, and then the ring, the cursor and the
 * thread. Cells are drawn through Paint in emblem coordinates around 0, 0, while the other three
 * use the pixels of the area they are given. Painting waits until a picture's delegate is called.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The cells of the boards on which units grow, lit and unlit, and the threads of light between them.</summary>
static class BoardPictures
{
    const float CellSize = 80;
    const float SpecialSize = 96;
    static readonly SKColor s_line = new(0x5c, 0x6c, 0xb0);

    // In the order of their colours. Rare cells have eight points.
    static readonly (string Name, string Sign, SKColor Color, bool IsSpecial)[] s_cells =
    [
        ("Red", "Weapon", new(0xe4, 0x4a, 0x3c), false),
        ("Blue", "Cloth", new(0x3c, 0x84, 0xe0), false),
        ("Green", "Heart", new(0x3c, 0xa8, 0x64), false),
        ("Purple", "Arena", new(0x92, 0x5c, 0xd0), false),
        ("White", "Summon", new(0x6c, 0x80, 0xec), true),
        ("AwakeLock", "Lantern", new(0xe0, 0x9a, 0x34), true),
    ];

    public static IEnumerable<Picture> All =>
    [
        .. s_cells.SelectMany(cell => new Picture[]
        {
            new("Board" + cell.Name, SizeOf(cell.IsSpecial), SizeOf(cell.IsSpecial), 0, (canvas, area) => Paint(canvas, area, stone => Cell(stone, cell.Sign, cell.Color, cell.IsSpecial, isOpen: true))),
            new($"Board{cell.Name}Closed", SizeOf(cell.IsSpecial), SizeOf(cell.IsSpecial), 0, (canvas, area) => Paint(canvas, area, stone => Cell(stone, cell.Sign, cell.Color, cell.IsSpecial, isOpen: false))),
        }),
        new("BoardRing", 104, 104, 0, Ring),
        new("BoardCursor", 116, 116, 0, Cursor),
        new("BoardThread", 64, 16, 6, Thread) { VerticalBorder = 0 },
    ];

    static float SizeOf(bool isSpecial) => isSpecial ? SpecialSize : CellSize;

    /// <summary>A stone in its setting. It burns once it is open.</summary>
    static void Cell(SKCanvas canvas, string sign, SKColor color, bool isSpecial, bool isOpen)
    {
        // The setting is larger than the stone in both shapes: 156 at the star's valleys against
        // 128, and 182 against 150 for the plain circle.
        using (var setting = isSpecial ? Brush.Star(0, 0, 194, 156, 8) : Brush.Circle(0, 0, 182)) canvas.Metal(setting, isOpen ? Matter.Gold : s_line.Shaded(0.3f), 7);
        using var stone = Brush.Circle(0, 0, isSpecial ? 128 : 150);
        if (isOpen) canvas.CutStone(stone, color, 10, 0.68f, 7);
        else
        {
            // Closed stones keep a shade of their colour, so the kind can still be told.
            canvas.Fill(stone, Brush.Down(stone.Bounds, color.Shaded(0.62f), color.Shaded(0.86f)));
            canvas.InnerShadow(stone, 18, new(0x08, 0x06, 0x20, 0xb0));
            canvas.Stroke(stone, 6, s_line.Shaded(0.75f));
        }

        // First throws if no symbol has this name, and only when the cell is painted; a sign in
        // the table must match one in Symbols.
        using var mark = Symbols.All.First(symbol => symbol.Name == sign).Shape(new(-88, -88, 88, 88));
        // Under the white fill, so only the outer half of the stroke, 11, shows as an outline.
        if (isOpen) canvas.Stroke(mark, 22, color.Shaded(0.7f));
        canvas.Fill(mark, isOpen ? SKColors.White : Palette.Moonlight.WithAlpha(0xb0));
    }

    static void Ring(SKCanvas canvas, SKRect area)
    {
        // 43 of the 52 that the picture has on each side, which leaves 9 for the soft stroke.
        using var ring = Brush.Circle(area.MidX, area.MidY, 43);
        canvas.Stroke(ring, 7, Palette.Flame.WithAlpha(110), 4);
        canvas.Stroke(ring, 2.2f, Palette.BrassLight);
    }

    /// <summary>Open below, where the cell's label stands.</summary>
    static void Cursor(SKCanvas canvas, SKRect area)
    {
        using var arcs = new SKPathBuilder();
        // Angles run clockwise from the right. The arcs cover 150 to 222, 234 to 306 and 318 to
        // 390 degrees, with gaps of 12 between them, and leave 30 to 150 open at the bottom.
        for (var i = 0; i < 3; i++) arcs.AddArc(SKRect.Create(area.MidX - 50, area.MidY - 50, 100, 100), i * 84 + 150, 72);
        using var path = arcs.Detach();
        canvas.Stroke(path, 9, SKColors.White.WithAlpha(90), 4);
        canvas.Stroke(path, 4.4f, SKColors.White);
    }

    static void Thread(SKCanvas canvas, SKRect area)
    {
        // A bar 2.4 high over the full width of 64, so it has no ends inside the picture; the 64
        // must follow the width given in All.
        using var line = Brush.Polygon(new(0, area.MidY - 1.2f), new(64, area.MidY - 1.2f), new(64, area.MidY + 1.2f), new(0, area.MidY + 1.2f));
        canvas.Stroke(line, 5, SKColors.White.WithAlpha(70), 2);
        canvas.Fill(line, SKColors.White);
    }
}
