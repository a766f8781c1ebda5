using SkiaSharp;
using Tomoshibi.Content.Art;
using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>What people have with them besides lantern and weapon: it tells what they do when nobody fights.</summary>
static class Props
{
    static readonly SKColor s_leather = new(0x8c, 0x58, 0x34);

    public static void Add(Tailor tailor)
    {
        switch (tailor.Attire.Prop)
        {
            case Prop.Satchel: Satchel(tailor); break;
            case Prop.Beads: Beads(tailor); break;
            case Prop.Rockets: Rockets(tailor); break;
            case Prop.Apron: Apron(tailor); break;
        }
    }

    /// <summary>For letters: across the chest to the right hip.</summary>
    static void Satchel(Tailor tailor)
    {
        var chest = tailor.Shape.Trunk(742, 400, 22);
        tailor.Strap(tailor.Leather(s_leather.Darker(0.1f), Anatomy.Trunk), 22, chest, 10, (-128, 700), (-64, 742), (-30, 705), (12, 620), (52, 530), (74, 460));
        tailor.Sculpture.Within(Matrix4x4.CreateScale(1.3f, 1.4f, 1.15f) * Matrix4x4.CreateRotationY(0.95f) * Matrix4x4.CreateTranslation(146, 408, 66), () =>
        {
            var waist = Follows.Bone("waist");
            tailor.Sculpture.Plate(tailor.Leather(s_leather, waist), [new(-48, 34), new(48, 34), new(52, -34), new(-52, -34)], 40, 0.14f);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(0, 12, 18), () =>
                tailor.Sculpture.Plate(tailor.Leather(s_leather.Lighter(0.15f), waist), [new(-50, 26), new(50, 26), new(44, -18), new(0, -30), new(-44, -18)], 12, 0.15f));
            tailor.Sculpture.Ball(6, 3, tailor.Brass(waist), new(0, -14, 26), new(8, 8, 5));
        });
    }

    /// <summary>Wooden beads: they lie beside the neck, and hang down to the chest.</summary>
    static void Beads(Tailor tailor)
    {
        const int Count = 11;
        var look = tailor.Plain(new(0x9c, 0x50, 0x34), Anatomy.Trunk, Sphere.Wet);
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            tailor.Sculpture.Ball(5, 3, look, new(sin * 88, 744 - 92 * MathF.Pow(Math.Max(cos, 0), 1.3f), cos * (cos > 0 ? 106 : 66)), new(i == 0 ? 25 : 20));
        }
    }

    /// <summary>Ready on the belt.</summary>
    static void Rockets(Tailor tailor)
    {
        var waist = Follows.Bone("waist");
        foreach (var (angle, color) in new[] { (52f, new SKColor(0xc8, 0x3c, 0x3c)), (68, new(0xe8, 0xa4, 0x30)), (84, new(0xc8, 0x3c, 0x3c)) })
        {
            var place = new Section(455, 118, 100, 104).Edge(angle) * new Vector3(1.1f, 1, 1.1f);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(place), () =>
                tailor.Sculpture.Wrap(6, 3, tailor.Plain(color, waist), [new(52, 0), new(34, 12), new(-30, 12), new(-31, 0)]));
        }
    }

    static void Apron(Tailor tailor)
    {
        Section[] sections = [new(505, 98, 84, 70), new(430, 112, 102, 94), new(220, 146, 130, 124)];
        tailor.Sculpture.Sheet(Even(6), Even(5), (u, v) =>
        {
            var point = Section.At(sections, v).Edge((u * 2 - 1) * (38 + 6 * v));
            return new(point with { Y = point.Y - 12 * v * (1 - MathF.Pow(u * 2 - 1, 2)) }, 1.04f - 0.16f * v);
        }, tailor.Leather(new(0xf0, 0xe8, 0xdc), Anatomy.Skirt), new(0, 400, -100));
    }
}
