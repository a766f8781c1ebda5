using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>What ties everybody of the company together: a paper lantern at the left hip.</summary>
static class HipLantern
{
    static readonly Follow s_follow = Follows.Bone("L_lantern");

    /// <summary>The light in the air, with a material of its own.</summary>
    static readonly Look s_glow = new(Sphere.Light, Vector3.One, s_follow) { Material = 1, Outline = 0, IsAir = true };

    /// <summary>Hangs it beside what is worn below the belt, and returns where its flame is.</summary>
    public static Vector3 Hang(Tailor tailor, Section[] skirt)
    {
        var low = BodyShape.SectionAt(skirt, 420).Edge(-72);
        var place = low + Vector3.Normalize(low with { Y = 0 }) * 44 + Vector3.UnitY * 10;
        var hook = BodyShape.SectionAt(skirt, 496).Edge(-72);
        var sculpture = tailor.Sculpture;
        var brass = tailor.Brass(s_follow);
        sculpture.Tube(4, 2, brass, [hook, Vector3.Lerp(hook, place, 0.5f) + new Vector3(-10, 30, 0), place + new Vector3(0, 58, 0)], [4, 4, 4]);
        if (!tailor.Attire.HasLantern) return place;

        sculpture.Within(Matrix4x4.CreateTranslation(place), () =>
        {
            sculpture.Wrap(7, 3, brass, [new(56, 5), new(50, 14), new(38, 24), new(34, 17)]);
            sculpture.Wrap(7, 3, tailor.Paper(s_follow), [new(36, 17), new(20, 28), new(-14, 28), new(-30, 17)]);
            sculpture.Wrap(7, 2, brass, [new(-28, 17), new(-33, 23), new(-42, 15), new(-43, 0)]);
            sculpture.Ball(9, 5, s_glow, default, new(225));
        });
        return place;
    }

    /// <summary>Lit from within, with ribs of bamboo.</summary>
    public static void PaintPaper(SKCanvas canvas, SKRect area)
    {
        using (var ground = new SKPaint { Shader = Brush.Down(area, Palette.FlameEdge, Palette.Flame, Palette.FlameHeart.Darker(0.02f), Palette.Flame, Palette.FlameEdge) })
            canvas.DrawRect(SKRect.Inflate(area, 8, 8), ground);
        using var rib = new SKPaint { Color = Palette.FlameEdge.WithAlpha(150), StrokeWidth = 1.6f, IsAntialias = true };
        for (var i = 1; i < 5; i++) canvas.DrawLine(area.Left - 8, area.Top + area.Height * i / 5, area.Right + 8, area.Top + area.Height * i / 5, rib);
    }
}
