/*
 * Lists the pictures of light and lanterns for a summons, each with its name, its size and the
 * method that draws it. The scenes ask for pictures by these names, so a name changed here must be
 * changed there too. Colors gives the ranks, and its index becomes the number in the names of
 * lanterns and sky lights. Most drawing methods hold fixed coordinates that fit the size given in
 * the list, so size and coordinates have to change together.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What shines in the presentation of a summons. White things are coloured where they are used.</summary>
static class SummonsLights
{
    /// <summary>They tell what a summons will bring, the rarest last.</summary>
    public static readonly SKColor[] Colors = [new(0x6c, 0xb4, 0xff), new(0x64, 0xe0, 0xa0), new(0xff, 0xc0, 0x50), new(0xff, 0x74, 0xc8)];

    /// <summary>
    /// Four colours give Lantern0 to Lantern3 and SkyLight0 to SkyLight3. The three skies are the
    /// same objects at each read, while the others are made anew.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        SummonsSkies.Dark, SummonsSkies.Town, SummonsSkies.Fan,
        .. Colors.Select(static (color, index) => new Picture($"Lantern{index}", 300, 440, 0, (canvas, area) => Lantern(canvas, area, color, isLit: true)) { Scale = 1.5f }),
        new("LanternDark", 300, 440, 0, static (canvas, area) => Lantern(canvas, area, new(0x50, 0x58, 0x80), isLit: false)),
        .. Colors.Select(static (color, index) => new Picture($"SkyLight{index}", 64, 88, 0, (canvas, area) => SkyLight(canvas, area, color))),
        new("Ring", 640, 640, 0, Ring) { Scale = 1 },
        new("Beam", 72, 400, 0, Beam) { Scale = 1 },
        new("Halo", 128, 128, 0, static (canvas, area) => canvas.Glow(area.MidX, area.MidY, 62, SKColors.White)) { Scale = 1 },
        new("Twinkle", 48, 48, 0, Twinkle),
        new("Pillar", 360, 480, 0, Pillar) { Scale = 0.5f },
        new("NameBand", 760, 250, 0, NameBand) { Scale = 1.5f },
        new("NameStar", 52, 52, 0, NameStar),
    ];

    /// <summary>Units that grow shine in the same light.</summary>
    public static IEnumerable<Picture> OfGrowth => All.Where(static picture => picture.Name is "Fan" or "Ring" or "Halo" or "Twinkle");

    /// <summary>The company's lantern: black lacquer, ribs of bamboo, the sign of the flame.</summary>
    static void Lantern(SKCanvas canvas, SKRect area, SKColor color, bool isLit)
    {
        var x = area.MidX;
        // The outline is symmetrical about 150, the middle of a picture 300 wide, and reaches from
        // 92 to 324.
        using var paper = Brush.Path("M92 92 H208 C262 130 262 286 208 324 H92 C38 286 38 130 92 92 Z");
        // Drawn before the paper, so that it shines out from behind it.
        if (isLit) canvas.Glow(x, 208, 148, color, 0.5f);
        canvas.Fill(paper, isLit
            ? SKShader.CreateRadialGradient(new(x, 214), 150, [SKColors.White, color.Lighter(0.55f), color, color.Darker(0.35f)], [0, 0.3f, 0.72f, 1], SKShaderTileMode.Clamp)
            : SKShader.CreateRadialGradient(new(x, 190), 160, [color.Darker(0.5f), color.Darker(0.8f)], SKShaderTileMode.Clamp));
        canvas.Save();
        canvas.ClipPath(paper, antialias: true);
        // Thirteen ribs, from 108 to 312. They run from 30 to 270, wider than the paper, and the
        // clip cuts them at its outline. As y is an int, the path text gets no decimal sign that
        // could change with the culture.
        for (var y = 108; y < 320; y += 17)
            Scenery.Line(canvas, $"M30 {y} C100 {y + 9} 200 {y + 9} 270 {y}", 1.6f, color.Darker(0.5f).WithAlpha((byte)(isLit ? 90 : 130)));
        canvas.Restore();
        canvas.Stroke(paper, 2.4f, color.Darker(isLit ? 0.5f : 0.7f));
        Writing.Write(canvas, "灯", x, 208, 88, color.Darker(isLit ? 0.45f : 0.7f), color.Lighter(isLit ? 0.6f : 0).WithAlpha((byte)(isLit ? 120 : 0)));

        Scenery.Line(canvas, "M104 70 C104 6 196 6 196 70", 6, new(0x4c, 0x38, 0x34));
        // The caps cover 70 to 96 and 322 to 348, and so hide the flat ends of the paper at 92 and
        // 324. They must be drawn after it.
        foreach (var y in new[] { 70f, 322 })
        {
            using var cap = Brush.Box(new(84, y, 216, y + 26), 6);
            canvas.Fill(cap, Brush.Down(cap.Bounds, new(0x5c, 0x44, 0x40), new(0x1c, 0x14, 0x1c)));
            canvas.BrassEdge(cap, 2.4f);
        }

        Scenery.Line(canvas, "M150 348 V374", 3, Palette.Brass);
        Scenery.Shape(canvas, "M140 372 H160 L166 428 H134 Z", isLit ? new(0xe0, 0x50, 0x40) : new(0x58, 0x30, 0x38), new(0x6c, 0x1c, 0x28), 1.4f);
    }

    static void SkyLight(SKCanvas canvas, SKRect area, SKColor color)
    {
        using var paper = Brush.Path("M20 18 H44 C56 30 56 56 44 68 H20 C8 56 8 30 20 18 Z");
        canvas.Fill(paper, SKShader.CreateRadialGradient(new(area.MidX, 46), 32, [SKColors.White, color.Lighter(0.5f), color], [0, 0.5f, 1], SKShaderTileMode.Clamp));
        // No clip here, so the ends of the ribs are set by hand to the outline. At the middle, 43,
        // the right curve lies at (44 + 3·56 + 3·56 + 44) / 8 = 53, and the rib ends at 53.5. A
        // new outline needs new ends.
        Scenery.Line(canvas, "M13 32 H51 M10.5 43 H53.5 M13 54 H51", 1, color.Darker(0.4f).WithAlpha(110));
        foreach (var y in new[] { 13f, 67 })
        {
            using var cap = Brush.Box(new(18, y, 46, y + 6), 2);
            canvas.Fill(cap, new SKColor(0x2a, 0x1c, 0x28));
        }
    }

    /// <summary>A seal that lies flat on the ground: two bands with signs between them, and rays to the outside.</summary>
    static void Ring(SKCanvas canvas, SKRect area)
    {
        var (x, y) = (area.MidX, area.MidY);
        foreach (var (radius, width) in new[] { (300f, 7f), (284, 2), (216, 5), (204, 2), (128, 3) })
        {
            using var circle = Brush.Circle(x, y, radius);
            canvas.Stroke(circle, width * 2.6f, SKColors.White.WithAlpha(90), 5);
            canvas.Stroke(circle, width, SKColors.White);
        }

        // Twelve signs, so one every 30 degrees; another sign changes the step by itself. The loop
        // goes by char, so a sign that takes two chars in UTF-16 would be torn apart.
        const string Signs = "剛巧謀陰陽天灯火旅団夜明";
        for (var i = 0; i < Signs.Length; i++)
        {
            canvas.Save();
            // Turning the canvas lets every sign be written at the same spot, with its foot
            // towards the centre. Signs stand about 250 out, between the circles of 216 and 284,
            // and the wedges reach from 144 to 188, between 128 and 204. Without Save and Restore
            // the turns would add up.
            canvas.RotateDegrees(360f * i / Signs.Length, x, y);
            Writing.Write(canvas, Signs[i].ToString(), x, y - 250, 38, SKColors.White, SKColors.Transparent);
            using var wedge = Brush.Star(x, y - 166, 22, 7, 4);
            canvas.Fill(wedge, SKColors.White);
            canvas.Restore();
        }

        canvas.Glow(x, y, 200, SKColors.White, 0.4f);
    }

    static void Beam(SKCanvas canvas, SKRect area)
    {
        // 64 wide at the top and 8 at the foot, with 4 left free at either side for the blur. The
        // light is strongest at 0.12 · 400 = 48 below the top and is gone at both ends, so no hard
        // edge shows there.
        using var beam = Brush.Polygon(new(4, 0), new(68, 0), new(40, 400), new(32, 400));
        using var blur = new SKPaint
        {
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3),
            Shader = SKShader.CreateLinearGradient(
                default, new(0, 400), [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(190), SKColors.White.WithAlpha(90), SKColors.White.WithAlpha(0)],
                [0, 0.12f, 0.5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(beam, blur);
    }

    static void Twinkle(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(area.MidX, area.MidY, 18, SKColors.White, 0.8f);
        using var star = Brush.Star(area.MidX, area.MidY, 22, 3.4f, 4);
        canvas.Fill(star, SKColors.White);
    }

    /// <summary>Light that stands on the ring, and is lost above.</summary>
    static void Pillar(SKCanvas canvas, SKRect area)
    {
        // Spreads from 180 at the foot to 280 at the top, while the light goes the other way, from
        // 220 at the foot to nothing.
        using var column = Brush.Polygon(new(40, 0), new(320, 0), new(270, 470), new(90, 470));
        using var blur = new SKPaint
        {
            IsAntialias = true,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14),
            Shader = Brush.Down(area, SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(70), SKColors.White.WithAlpha(220)),
        };
        canvas.DrawPath(column, blur);
    }

    /// <summary>What a name stands on. It goes on beyond the right edge of the screen.</summary>
    static void NameBand(SKCanvas canvas, SKRect area)
    {
        // The right side lies at 820, outside the picture's 760, so its brass edge is not seen and
        // the band seems to go on. The left side slants from 78 at the top to 6 at the foot.
        using var band = Brush.Polygon(new(78, 6), new(820, 6), new(820, 244), new(6, 244));
        canvas.Shadow(band, 12, 4);
        canvas.Fill(band, SKShader.CreateLinearGradient(
            new(0, 0), new(760, 0), [new(0x10, 0x16, 0x40, 0xf4), new(0x24, 0x2e, 0x6c, 0xe8), new(0x14, 0x1a, 0x44, 0xe0)], SKShaderTileMode.Clamp));
        canvas.BrassEdge(band, 4);
    }

    static void NameStar(SKCanvas canvas, SKRect area)
    {
        using var star = Brush.Star(area.MidX, area.MidY + 1, 24, 11);
        // The dark outline comes first. The fill then covers its inner half, and about 2 of its 4
        // units remain around the star.
        canvas.Stroke(star, 4, Palette.BrassDark.Darker(0.4f));
        canvas.Fill(star, Brush.Down(area, Palette.FlameHeart, Palette.Flame, Palette.FlameEdge.Lighter(0.1f)));
        using var shine = Brush.Star(area.MidX, area.MidY - 1, 11, 5);
        canvas.Fill(shine, SKColors.White.WithAlpha(110));
    }
}
