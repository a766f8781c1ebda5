/*
 * Builds what the stage page lays over its landscapes: a lit stretch of road for each place,
 * plates and lanterns in a dark and a lit form, and two stamps. Each dark and lit pair shares one
 * painter and one outline, so the page can swap them without anything shifting. The pictures hold
 * delegates, which paint only when they are called.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What stands on the landscapes of the stage page.</summary>
static class StagePictures
{
    public static IEnumerable<Picture> All =>
    [
        .. Enumerable.Range(0, StageRoad.Places.Count).Select(Road.Light),
        new("RoadPlate", 64, 24, 0, (canvas, area) => Plate(canvas, area, lit: false)),
        new("RoadPlateLit", 64, 24, 0, (canvas, area) => Plate(canvas, area, lit: true)),
        new("RoadLantern", 64, 96, 0, (canvas, _) => Lantern(canvas, lit: false)),
        new("RoadLanternLit", 64, 96, 0, (canvas, _) => Lantern(canvas, lit: true)),
        new("Stamp", 132, 132, 0, static (canvas, area) => Scenery.Paint(canvas, area, static seal => Stamp(seal, "踏破", new(0xe0, 0x40, 0x34)))),
        new("StampComplete", 132, 132, 0, static (canvas, area) => Scenery.Paint(canvas, area, static seal => Stamp(seal, "完全", new(0xe8, 0x9c, 0x28)))),
    ];

    static void Plate(SKCanvas canvas, SKRect area, bool lit)
    {
        using var builder = new SKPathBuilder();
        // The inset of 2 leaves room for the outer half of the stroke, which is 1.2 wide.
        builder.AddOval(SKRect.Inflate(area, -2, -2));
        using var plate = builder.Detach();
        if (lit) canvas.Fill(plate, Brush.Down(area, Palette.FlameHeart, Palette.Flame));
        else canvas.Fill(plate, Brush.Down(area, new(0x7c, 0x88, 0xc8), new(0x48, 0x52, 0x94)));
        canvas.Stroke(plate, 2.4f, lit ? new(0x8c, 0x48, 0x24) : new(0x20, 0x26, 0x54));
    }

    /// <summary>Of stone, like those on the thousand steps.</summary>
    static void Lantern(SKCanvas canvas, bool lit)
    {
        var (light, dark) = lit ? (new SKColor(0xb0, 0x9c, 0x98), new SKColor(0x50, 0x46, 0x64)) : (new(0x7c, 0x80, 0xac), new(0x34, 0x38, 0x64));
        // Before the stone, so that the glow surrounds the lantern and doesn't wash over it.
        if (lit) canvas.Glow(32, 42, 34, Palette.Flame, 0.9f);
        // Foot, post, platform, light box, roof and knob, from the bottom up; where they touch,
        // the later part covers the earlier one.
        foreach (var part in new[]
        {
            "M16 94 H48 L45 86 H19 Z", "M25 86 L27 60 H37 L39 86 Z", "M15 60 H49 L46 53 H18 Z", "M19 53 H45 V31 H19 Z",
            "M8 31 C18 26 25 19 28 12 H36 C39 19 46 26 56 31 L52 35 H12 Z", "M29 12 C26 6 38 6 35 12 Z",
        }) Scenery.Shape(canvas, part, light, dark, 1.6f);
        // Set into the light box, which spans 19 to 45, so it has to follow the loop; the bar then
        // divides it.
        Scenery.Shape(canvas, "M24 49 H40 V35 H24 Z", lit ? Palette.FlameHeart : new(0x2a, 0x2e, 0x5c), lit ? Palette.Flame : new(0x1c, 0x20, 0x48), 1.4f);
        Scenery.Line(canvas, "M32 35 V49", 1.4f, dark);
    }

    /// <summary>Sealing wax, put down in a hurry, so it stands a little askew.</summary>
    static void Stamp(SKCanvas canvas, string word, SKColor wax)
    {
        canvas.RotateDegrees(-12);
        // The outline reaches almost 200 from the origin, far more than the picture's 132, which
        // is why All passes the seal through Scenery.Paint.
        canvas.Solid("M-20 -178 C40 -196 70 -160 108 -146 C158 -130 168 -76 174 -24 C190 30 164 78 142 116 C112 164 62 172 12 176 C-44 192 -92 160 -128 128 C-172 96 -172 42 -178 -8 C-186 -64 -150 -104 -118 -136 C-90 -166 -56 -170 -20 -178 Z", wax, 7);
        using (var pressed = Brush.Circle(0, 0, 138))
        {
            // Dark on one side and light on the other, together with the inner shadow, this makes
            // the disc look pressed into the wax.
            canvas.Fill(pressed, Brush.Across(pressed.Bounds, wax.Shaded(0.5f), wax.Shaded(0.16f), wax.Lighter(0.08f)));
            canvas.InnerShadow(pressed, 16, wax.Shaded(0.8f).WithAlpha(170));
            canvas.Stroke(pressed, 5, wax.Lighter(0.4f));
        }

        Writing.Write(canvas, word, 0, 0, 124, Palette.FlameHeart, wax.Shaded(0.82f));
    }
}
