/*
 * Paints stalls, niches, crowds, banners, curtains, a drum and what the training ground needs.
 * What exists for both sides comes from one method that takes the colours, so red and blue differ
 * in nothing but these. Those methods build a Surface at once, but the painter inside it runs only
 * when it is called with a cell. Cloth has a greater Softness than the default, and what is lit by
 * lamps is marked as shining.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>Where people come together: stalls, stands, drums.</summary>
static class Festival
{
    /// <summary>
    /// Awnings, banners and curtains raise Softness from 0.25 to 0.6 or 0.7, as light reaches
    /// farther round cloth than round hard things.
    /// </summary>
    public static readonly Surface RedAwning = new(116, 52, (canvas, area) => PaintAwning(canvas, area, 0xc84838)) { Softness = 0.7f };

    public static readonly Surface BlueAwning = new(116, 52, (canvas, area) => PaintAwning(canvas, area, 0x3c5ca8)) { Softness = 0.7f };

    /// <summary>What a stall sells, under its own lamp.</summary>
    public static readonly Surface Wares = new(116, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0xffd48c, 0xc87c44);
        var random = new Random(14);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 11; i++)
            {
                uint[] colors = [0xf4e4c0, 0xd85c44, 0xe8a040, 0x8cb070, 0xf0c0a0];
                // Each row moves 3 to the right, so the wares don't stand in straight columns. The
                // last one of the lowest row is centred on the edge: 6 + 104 + 6 = 116.
                var (x, y) = (area.Left + 6 + i * 10.4f + row * 3, area.Top + 16 + row * 14);
                // The darker dot lies 2.4 lower and is painted first, so only its lower rim shows,
                // as a shadow.
                canvas.Dot(x, y + 2.4f, 5, 5, new(0x60, 0x28, 0x18, 140));
                canvas.Dot(x, y, 4.6f, 5, Strokes.Rgb(colors[random.Next(5)]));
            }

        canvas.Block(area.Left - 6, area.Top - 6, 130, 10, Strokes.Rgb(0x6c3c28));
    }) { Shines = true };

    /// <summary>What the training ground gives to those who come back every day.</summary>
    public static readonly Surface[] Niches = [.. Enumerable.Range(0, 5).Select(static number => new Surface(116, 116, (canvas, area) =>
    {
        // Each of the five surfaces keeps its own number from 0 to 4, so the index in the array
        // decides which niche is drawn.
        canvas.Ground(area, 0x5c3440, 0x7c4840);
        canvas.At(area.MidX, area.Bottom - 5, 0.58f, niche => TrainingYard.Niche(niche, number));
    }) { Shines = true })];

    /// <summary>
    /// Both faces are read when a crowd is painted, not when its field is set.
    /// </summary>
    static readonly Face s_curious = new(Mouth.Smile);
    static readonly Face s_excited = new(Mouth.Laughing) { Near = Lid.Arch, Far = Lid.Arch, Up = 7 };

    /// <summary>People who watch, some with a lantern: one half is for the one side, the other for the other.</summary>
    public static readonly Surface RedCrowd = CrowdIn(0xc85048, 0xa83c40, 0xd87850, 0x8c4454);

    public static readonly Surface BlueCrowd = CrowdIn(0x5078c0, 0x3c5ca8, 0x6898c8, 0x4c4c94);

    /// <summary>What hangs where people are for the one side or the other.</summary>
    public static readonly Surface RedBanner = BannerIn(0xe05040, 0xb03038);

    public static readonly Surface BlueBanner = BannerIn(0x4890f0, 0x3060c0);

    public static readonly Surface RedCurtain = CurtainIn(0xb83c38, 0x802c34);

    public static readonly Surface BlueCurtain = CurtainIn(0x3c70d0, 0x284c98);

    public static readonly Surface DrumSkin = new(116, 116, (canvas, area) =>
    {
        canvas.Ground(area, 0x7c4838, 0x5c3430);
        // Dot takes radii: the skin reaches 53 of the 58 to the edge, and the ground stays visible
        // round it as the drum's wood. The nails sit at 48, inside the skin.
        canvas.Dot(area.MidX, area.MidY, 53, 53, Strokes.Rgb(0xe8d0a8));
        canvas.Marks(SKRect.Inflate(area, -26, -26), 0xd8bc94, 26, 0.15f, new(20, 14), 60);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 26f * MathF.Tau);
            canvas.Dot(area.MidX + cos * 48, area.MidY + sin * 48, 3, 3, Strokes.Rgb(0x3c2428));
        }

        // Three commas that chase each other.
        for (var i = 0; i < 3; i++)
        {
            // Save and Restore keep the turns from adding up. Without them the third comma would
            // be turned by 120 + 240 = 360 degrees and land on the first.
            canvas.Save();
            canvas.RotateDegrees(i * 120, area.MidX, area.MidY);
            canvas.Dot(area.MidX, area.MidY - 17, 10, 10, Strokes.Rgb(0x8c2c30));
            using var tail = new SKPathBuilder();
            tail.MoveTo(area.MidX - 9, area.MidY - 20);
            tail.QuadTo(area.MidX + 22, area.MidY - 42, area.MidX + 31, area.MidY - 4);
            tail.QuadTo(area.MidX + 20, area.MidY - 24, area.MidX + 6, area.MidY - 10);
            tail.Close();
            using var shape = tail.Detach();
            canvas.Fill(shape, Strokes.Rgb(0x8c2c30));
            canvas.Restore();
        }
    });

    public static readonly Surface Target = new(52, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        // The largest ring comes first, as each smaller one covers the middle of the one before.
        foreach (var (radius, color) in new[] { (25f, 0xf0e4ccu), (20f, 0x343040u), (15f, 0xf0e4ccu), (10f, 0x343040u), (5f, 0xc84038u) }) canvas.Dot(area.MidX, area.MidY, radius, radius, Strokes.Rgb(color));
    });

    public static readonly Surface Straw = new(52, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0xd0ac6c, 0xa88450);
        canvas.Marks(area, 0xb89458, 90, 0.35f, new(2, 30), 140);
        canvas.Block(area.Left - 6, area.Top + 12, 66, 4, Strokes.Rgb(0x7c4c34));
        canvas.Block(area.Left - 6, area.Top + 36, 66, 4, Strokes.Rgb(0x7c4c34));
    });

    /// <summary>
    /// Both crowds start from seed 21 and pass four coats, so people stand in the same places with
    /// the same moods and lanterns, and only the coats differ. A crowd with another number of coats
    /// would still keep its places.
    /// </summary>
    static Surface CrowdIn(params uint[] coats) => new(244, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        var random = new Random(21);
        for (var i = 0; i < 11; i++)
        {
            // Eleven columns of about 22, each person moved by -3 to 3, as the upper bound of Next
            // is left out.
            var (x, y) = (area.Left + (i + 0.5f) * area.Width / 11 + random.Next(-3, 4), area.Top + 16 + random.Next(9));
            var (coat, isExcited) = (Strokes.Rgb(coats[random.Next(coats.Length)]), random.Next(3) == 0);
            // What Bench gives is scaled by the same 0.44 as the figure before it is taken off;
            // change both together. One in three is excited.
            canvas.At(x, y + 46 - 0.44f * FestivalGuests.Bench(i * 5), 0.44f, person => FestivalGuests.DrawFacing(person, i * 5, isExcited ? s_excited : s_curious, isExcited, PlaceLight.Lanterns, robe: coat));
            if (random.Next(4) == 0) canvas.Dot(x + 12, y + 13, 4, 5, Strokes.Rgb(0xffd888));
        }
    });

    static Surface BannerIn(uint top, uint foot) => new(52, 116, (canvas, area) =>
    {
        canvas.Ground(area, top, foot);
        // The flame is 38 wide round the middle, which leaves 7 on either side.
        using var flame = Symbols.Flame(SKRect.Create(area.MidX - 19, area.Top + 26, 38, 48));
        canvas.Fill(flame, Palette.FlameHeart);
        foreach (var x in new[] { area.Left, area.Right }) canvas.Line(x, area.Top - 4, x, area.Bottom + 4, 4, Strokes.Rgb(0xf0dcb8));
    }) { Softness = 0.6f };

    /// <summary>It hangs in folds from a rope.</summary>
    static Surface CurtainIn(uint top, uint foot) => new(116, 52, (canvas, area) =>
    {
        canvas.Ground(area, top, foot);
        // Folds lie in the middle of four fields of 29, at 14.5, 43.5, 72.5 and 101.5. That leaves
        // half a gap at each end, so curtains side by side keep the rhythm.
        for (var i = 0; i < 4; i++) canvas.Line(area.Left + (i + 0.5f) * 29, area.Top, area.Left + (i + 0.5f) * 29, area.Bottom + 6, 7, Strokes.Rgb(foot).WithAlpha(130));
        canvas.Block(area.Left - 6, area.Top - 6, 130, 10, Strokes.Rgb(0xf0dcb8));
    }) { Softness = 0.6f };

    /// <summary>
    /// Four pairs of a coloured and a pale stripe, 14.5 each, fill the 116. It starts with colour
    /// and ends pale, so awnings side by side go on without a double stripe.
    /// </summary>
    static void PaintAwning(SKCanvas canvas, SKRect area, uint color)
    {
        canvas.Ground(area, 0xf8ead0, 0xe0c8a8);
        for (var i = 0; i < 4; i++) canvas.Block(area.Left + i * 29, area.Top - 6, 14.5f, 66, Strokes.Rgb(color));
        canvas.Marks(area, 0xc8a088, 30, 0.25f, new(2.4f, 24), 50);
        // The shade comes last, so that it darkens stripes and marks alike towards the foot.
        using var shade = new SKPaint { Shader = Brush.Down(area, new SKColor(0x30, 0x10, 0x20, 0), new SKColor(0x30, 0x10, 0x20, 90)) };
        canvas.DrawPaint(shade);
    }
}
