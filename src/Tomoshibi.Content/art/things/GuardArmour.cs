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
            Shape(canvas, $"M{side * 4} -52 H{side * 27} L{side * 25} -8 L{side * 31} 0 H{side * 5} Z", s_cloth.Lighter(0.1f), s_cloth.Darker(0.4f));
            Shape(canvas, $"M{side * 7} -40 H{side * 26} L{side * 24} -10 H{side * 8} Z", s_steel, s_steel.Darker(0.5f), 1.6f);
        }

        for (var i = 0; i < 4; i++) Plate(canvas, SKRect.Create(-42 + i * 21, -84 + MathF.Abs(i - 1.5f) * 2, 21, 42), 4);
        Shape(canvas, "M-32 -132 C-38 -112 -34 -92 -30 -78 H30 C34 -92 38 -112 32 -132 Z", s_steel, s_steel.Darker(0.5f));
        Line(canvas, "M-33 -116 H33 M-33 -104 H33 M-32 -92 H32", 2.4f, s_cord);
        Shape(canvas, "M-33 -84 H33 V-76 H-33 Z", s_cord, s_cord.Darker(0.4f), 1.4f);
        foreach (var side in new[] { -1, 1 })
        {
            var arm = side < 0 ? left : right;
            if (!IsRaised(arm)) Arm(canvas, side, arm);
            canvas.Save();
            canvas.Translate(side * 40, -134);
            canvas.RotateDegrees(side * -14);
            Plate(canvas, new(-14, 0, 14, 38), 4);
            canvas.Restore();
        }

        canvas.Save();
        canvas.Translate(0, -156);
        canvas.Scale(0.29f);
        Creatures.GuardHelmet(canvas, isInhabited, isWhole);
        canvas.Restore();
        if (IsRaised(left)) Arm(canvas, -1, left);
        if (IsRaised(right)) Arm(canvas, 1, right);
    }

    /// <summary>What somebody has tied round a dent.</summary>
    public static void Bow(SKCanvas canvas) =>
        Shape(canvas, "M0 0 C-6 -10 -15 -9 -14 -1 C-14 7 -6 7 0 0 C6 -10 15 -9 14 -1 C14 7 6 7 0 0 Z M0 0 L-9 13 L-5 14 L0 3 L6 14 L10 12 Z", Bandage.Lighter(0.5f), Bandage.Darker(0.16f), 1.6f);

    static bool IsRaised(ArmourArm arm) => arm.Hand.Y < -130;

    /// <summary>Strips of steel that cords hold together.</summary>
    static void Plate(SKCanvas canvas, SKRect area, int strips)
    {
        using var plate = Brush.Box(area, 2);
        canvas.Stroke(plate, 3, s_steel.Darker(0.8f));
        canvas.Fill(plate, Brush.Down(area, s_steel.Lighter(0.06f), s_steel.Darker(0.45f)));
        for (var i = 1; i < strips; i++) Line(canvas, $"M{area.Left + 1} {area.Top + area.Height * i / strips} H{area.Right - 1}", 2, s_cord);
    }

    static void Arm(SKCanvas canvas, int side, ArmourArm arm)
    {
        using var upper = Ribbon.Limb(new(side * 38, -122), 10, arm.Elbow, 8);
        using var fore = Ribbon.Limb(arm.Elbow, 8.5f, arm.Hand, 6.5f);
        using var glove = Brush.Circle(arm.Hand.X, arm.Hand.Y, 7.6f);
        foreach (var (part, color) in new[] { (upper, s_cloth), (fore, s_steel), (glove, s_cloth.Lighter(0.16f)) })
        {
            canvas.Stroke(part, 3.4f, color.Darker(0.75f));
            canvas.Fill(part, Brush.Across(part.Bounds, color.Lighter(0.12f), color.Darker(0.35f)));
        }
    }
}
