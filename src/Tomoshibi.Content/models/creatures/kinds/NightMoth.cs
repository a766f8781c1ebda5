/*
 * Builds a moth whose wings carry a painted picture. Build registers PaintWing with clay.Picture
 * and uses the resulting cell in one look for both wing plates of a side, then adds eyes, feelers,
 * legs, head, belly and three rows of fluff. The strands declared here are handed to clay.Hanging
 * for the parts that swing, and their points follow the shapes in Build, so moving a wing, a
 * feeler or the belly means moving its strand.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>A moth with eyes on its wings.</summary>
static class NightMoth
{
    public static readonly Strand Belly = Strand.Along("belly", "body", new(0, 600, 0), new(0, 440, 0), new(0, 280, 0)) with { Pace = 1.8f, Hold = 0.5f };

    public static readonly Strand[] WingTips =
        Array.ConvertAll(Strand.Pair("R_wing", "R_arm", new(270, 720, -40), new(580, 820, -60)), wing => wing with { Pace = 4.5f, Hold = 1 });

    public static readonly Strand[] Feelers = Array.ConvertAll(
        Strand.Pair("R_feeler", "head", new(36, 900, 50), new(80, 1030, 58), new(240, 1100, 0)), feeler => feeler with { Pace = 3, Hold = 1 });

    public static void Build(Clay clay)
    {
        var sculpture = clay.Sculpture;
        // White, so that the colours come from the picture.
        var wing = clay.Hanging(clay.OfSide(0xffffff, "arm") with { Cell = clay.Picture.Add(100, 100, PaintWing) }, WingTips);
        sculpture.OnBothSides(() =>
        {
            Wing([new(30, 40), new(170, 190), new(400, 330), new(560, 330), new(570, 210), new(480, 40), new(330, -40), new(120, -30)], new(280, 130), 690, -40);
            // The lower wing lies at z -60, 20 behind the upper one, so the two don't share a
            // plane where they overlap.
            Wing([new(20, 20), new(160, 40), new(330, -10), new(400, -130), new(330, -250), new(200, -250), new(90, -130)], new(220, -110), 620, -60);
            clay.Eye(new(62, 830, 92), 58, 0xb8a8f8, 0.45f);
            sculpture.Tube(5, 8, clay.Hanging(clay.Of(0xe8e4f8, bone: "head"), Feelers), [new(36, 900, 50), new(70, 1010, 60), new(150, 1090, 40), new(240, 1100, 0)], [9, 12, 12, 3], 0.4f);
            for (var i = 0; i < 3; i++)
                sculpture.Tube(4, 4, clay.Of(0x4c4870, bone: "body"), [new(40, 620 - i * 40, 60), new(110, 570 - i * 46, 110), new(90, 500 - i * 46, 140)], [9, 7, 4]);
        });
        sculpture.Ball(14, 9, clay.Of(0xf0ecfc, bone: "head"), new(0, 830, 20), new(112, 104, 98));
        // The sine passes through more than five waves between v 0 and 1, which gives the belly
        // its rings.
        sculpture.Wrap(10, 9, clay.Hanging(clay.Of(0xb0a8d8), Belly), [new(700, 80), new(600, 92), new(480, 80), new(400, 66), new(330, 44), new(280, 0)], swell: (_, v) => 0.07f * MathF.Sin(v * 34));
        var fluff = clay.Of(0xf4f0ff, bone: "body");
        foreach (var (from, locks, lift) in new[] { (0.9f, 13, 40f), (1.25f, 14, 46f), (1.6f, 13, 40f) })
            clay.Row(fluff, (around, away) => Hanging(around, away), from, 0.75f, locks, lift);

        void Wing(Vector2[] outline, Vector2 middle, float y, float z) => sculpture.Within(
            Matrix4x4.CreateRotationY(0.18f) * Matrix4x4.CreateTranslation(0, y, z), () => sculpture.Plate(wing, outline, 16, 0.2f, middle));

        // An egg whose axis looks up.
        static (Vector3, Vector3) Hanging(float around, float away)
        {
            // A quarter turn about X makes the egg's Z axis point up: its end (0, 0, 170) lands at
            // (0, 830, 0), level with the middle of the head. The normal gets the same turn but
            // not the shift of 660, as it is a direction.
            var (point, normal) = Clay.Egg(default, new(125, 120, 170), around, away);
            return (new(point.X, point.Z + 660, -point.Y), new(normal.X, normal.Z, -normal.Y));
        }
    }

    static void PaintWing(SKCanvas canvas, SKRect area)
    {
        // The ground is painted 6 beyond the area on each side, so its edge doesn't show at the
        // border of the wing.
        var wide = SKRect.Inflate(area, 6, 6);
        using (var ground = new SKPaint { Shader = Brush.Across(wide, new(0x2c, 0x3c, 0x98), new(0x4c, 0x74, 0xe0), new(0x8c, 0xb4, 0xff)) }) canvas.DrawRect(wide, ground);
        using var vein = new SKPaint { Color = new(0x20, 0x28, 0x70, 0x90), StrokeWidth = 2, IsAntialias = true };
        // Seven veins fan out from the middle of the left edge: number 0 ends at the top, 3 at the
        // middle and 6 at the bottom.
        for (var i = 0; i < 7; i++) canvas.DrawLine(area.Left, area.MidY, area.Right + 4, area.Top + area.Height * i / 6, vein);
        // Largest first, as each disc is painted over the one before it; in another order the
        // large ones would hide the small.
        foreach (var (radius, color) in new[] { (30f, new SKColor(0x1c, 0x20, 0x50)), (24, new(0xd8, 0xf4, 0xff)), (17, new(0x4c, 0xa8, 0xe8)), (9, new(0x14, 0x14, 0x34)) })
        {
            using var ring = Brush.Circle(area.MidX + 6, area.MidY, radius);
            canvas.Fill(ring, color);
        }
    }
}
