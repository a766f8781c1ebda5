/*
 * Draws a suit of armour in layers, from the legs over the skirt and breast to the shoulders and
 * the helmet, which GuardHelmet paints. The caller chooses the pose with two arms, each an elbow
 * and a hand; Hanging gives the one at rest. An arm's height decides its layer: lowered arms go
 * under the shoulder plates, raised ones over the helmet. Sides are −1 and 1, by which the x
 * values are multiplied.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>An arm of an armour: where its elbow and its hand are.</summary>
readonly record struct ArmourArm(SKPoint Elbow, SKPoint Hand);

/// <summary>What the guards of the checkpoint wear from head to foot, 200 high from (0, 0) up, with or without a guard in it.</summary>
static class GuardArmour
{
    public static readonly SKColor Bandage = new(0xf4, 0xea, 0xe0);

    static readonly SKColor s_steel = new(0x78, 0x74, 0x88);
    static readonly SKColor s_cord = new(0xa8, 0x48, 0x3c);
    static readonly SKColor s_cloth = new(0x44, 0x38, 0x50);

    public static ArmourArm Hanging(int side) => new(new(side * 50, -94), new(side * 48, -62));

    public static void Paint(SKCanvas canvas, ArmourArm left, ArmourArm right, bool isInhabited, bool isWhole)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Body($"M{side * 4} -52 H{side * 27} L{side * 25} -10 C{side * 29} -8 {side * 33} -4 {side * 32} 0 H{side * 5} Z", s_cloth.Lighter(0.1f), s_cloth.Darker(0.4f), 1.4f, 3, 0);
            canvas.Body($"M{side * 7} -40 C{side * 12} -44 {side * 20} -44 {side * 26} -40 L{side * 24} -10 C{side * 18} -7 {side * 12} -7 {side * 8} -10 Z", s_steel.Lighter(0.1f), s_steel.Darker(0.45f), 1.2f, 3, 1);
        }

        // Four plates of 21 side by side, from −42 to 42. The offsets 3, 1, 1, 3 let the outer two
        // hang a little lower.
        for (var i = 0; i < 4; i++) Plate(canvas, SKRect.Create(-42 + i * 21, -84 + MathF.Abs(i - 1.5f) * 2, 21, 42), 4);
        canvas.Body("M-32 -132 C-38 -112 -34 -92 -30 -78 H30 C34 -92 38 -112 32 -132 Z", s_steel.Lighter(0.08f), s_steel.Darker(0.5f), 1.6f, 6, 1.2f);
        foreach (var y in new[] { -117, -105, -93 }) Lace(canvas, $"M-33 {y} Q0 {y + 5} 33 {y}");
        // The belt covers the seam where breast and skirt meet.
        canvas.Body("M-33 -85 Q0 -80 33 -85 V-76 Q0 -71 -33 -76 Z", s_cord.Lighter(0.1f), s_cord.Darker(0.4f), 1.2f, 2, 0.8f);
        foreach (var side in new[] { -1, 1 })
        {
            var arm = side < 0 ? left : right;
            if (!IsRaised(arm)) Arm(canvas, side, arm);
            canvas.Save();
            // Moved first and turned afterwards, so each plate tilts about its own shoulder, by 14
            // degrees in opposite directions.
            canvas.Translate(side * 40, -134);
            canvas.RotateDegrees(side * -14);
            Plate(canvas, new(-14, 0, 14, 38), 4);
            canvas.Restore();
        }

        canvas.Save();
        canvas.Translate(0, -156);
        // The helmet has its own larger measure: 290 becomes about 84 here, and its chin at 130
        // comes to rest near −118, over the top of the breast.
        canvas.Scale(0.29f);
        GuardHelmet.Paint(canvas, isInhabited, isWhole);
        canvas.Restore();
        // Last, so that a lifted hand or forearm lies in front of the helmet and isn't hidden by
        // it.
        if (IsRaised(left)) Arm(canvas, -1, left);
        if (IsRaised(right)) Arm(canvas, 1, right);
    }

    /// <summary>What somebody has tied round a dent.</summary>
    public static void Bow(SKCanvas canvas) =>
        Shape(canvas, "M0 0 C-6 -10 -15 -9 -14 -1 C-14 7 -6 7 0 0 C6 -10 15 -9 14 -1 C14 7 6 7 0 0 Z M0 0 L-9 13 L-5 14 L0 3 L6 14 L10 12 Z", Bandage.Lighter(0.5f), Bandage.Darker(0.16f), 1.6f);

    /// <summary>
    /// Up is negative, so this asks whether the hand is higher than 130. A hand at just −130 counts
    /// as lowered, and one at rest is at −62.
    /// </summary>
    static bool IsRaised(ArmourArm arm) => arm.Hand.Y < -130;

    /// <summary>Strips of steel that cords hold together.</summary>
    static void Plate(SKCanvas canvas, SKRect area, int strips)
    {
        using var plate = Brush.Box(area, 2);
        canvas.Body(plate, s_steel.Lighter(0.12f), s_steel.Darker(0.45f), 1.6f, 3, 1);
        // Cords lie only between strips: with 4 strips on a height of 38 they are at 9.5, 19 and
        // 28.5.
        for (var i = 1; i < strips; i++) Lace(canvas, $"M{area.Left + 1} {area.Top + area.Height * i / strips} H{area.Right - 1}");
    }

    static void Lace(SKCanvas canvas, string way)
    {
        // The dark line is wider and has to come first, as an edge for the light one.
        Line(canvas, way, 3, s_cord.Darker(0.65f));
        Line(canvas, way, 1.7f, s_cord.Lighter(0.14f));
    }

    static void Arm(SKCanvas canvas, int side, ArmourArm arm)
    {
        // The shoulder is fixed; only elbow and hand move.
        using var upper = Ribbon.Limb(new(side * 38, -122), 10, arm.Elbow, 8);
        using var fore = Ribbon.Limb(arm.Elbow, 8.5f, arm.Hand, 6.5f);
        using var glove = Brush.Circle(arm.Hand.X, arm.Hand.Y, 7.6f);
        // Forearm over upper arm and glove over forearm, so that each hides the end of the part
        // before it.
        foreach (var (part, color) in new[] { (upper, s_cloth), (fore, s_steel), (glove, s_cloth.Lighter(0.16f)) })
        {
            canvas.Body(part, color.Lighter(0.16f), color.Darker(0.35f), 1.8f, 4, 1);
        }
    }
}
