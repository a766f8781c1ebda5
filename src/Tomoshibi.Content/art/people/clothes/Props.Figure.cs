/*
 * Adds the one prop that the attire names to a solid figure, as meshes made through the tailor.
 * Add chooses the method, and each method sets its places in body units or, by a matrix, in units
 * of the thing itself. What hangs at the hip follows the waist bone, while strap and beads follow
 * the trunk.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class Props
{
    static readonly SKColor s_leather = new(0x8c, 0x58, 0x34);

    public static void Add(Tailor tailor)
    {
        // A prop without a case here adds nothing.
        switch (tailor.Attire.Prop)
        {
            case Prop.Satchel: Satchel(tailor); break;
            case Prop.Beads: Beads(tailor); break;
            case Prop.Rockets: Rockets(tailor); break;
        }
    }

    /// <summary>Across the chest to the right hip, far enough back for the hand beside it; a letter looks out.</summary>
    static void Satchel(Tailor tailor)
    {
        var chest = tailor.Shape.Trunk(742, 400, 22);
        tailor.Strap(tailor.Leather(s_leather.Darker(0.1f), Anatomy.Trunk), 26, chest, 9, (-128, 700), (-64, 742), (-30, 705), (12, 620), (52, 530), (84, 460));
        // Applied from left to right: scale, turn, then move. The turn of 1.5 radians, about 86
        // degrees, points the bag's own front away from the hip, so larger z values below lie
        // further out.
        tailor.Sculpture.Within(Matrix4x4.CreateScale(1.6f, 1.65f, 1.3f) * Matrix4x4.CreateRotationY(1.5f) * Matrix4x4.CreateTranslation(158, 396, -18), () =>
        {
            var waist = Follows.Bone("waist");
            tailor.Sculpture.Plate(tailor.Leather(s_leather, waist), [new(-48, 34), new(48, 34), new(52, -34), new(-52, -34)], 40, 0.14f);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(0, 12, 18), () =>
                tailor.Sculpture.Plate(tailor.Leather(s_leather.Lighter(0.15f), waist), [new(-50, 26), new(50, 26), new(44, -18), new(0, -30), new(-44, -18)], 12, 0.15f));
            // The letter reaches 60 to 68 and the raised flap only 38, so its upper part looks
            // out.
            tailor.Sculpture.Plate(tailor.Plain(new(0xff, 0xf6, 0xe4), waist), [new(-34, 60), new(14, 68), new(20, 20), new(-28, 20)], 5, 0.05f);
            tailor.Sculpture.Ball(6, 3, tailor.Brass(waist), new(0, -14, 26), new(9, 9, 5));
        });
    }

    /// <summary>Wooden beads: they lie beside the neck, and hang down to the chest.</summary>
    static void Beads(Tailor tailor)
    {
        const int Count = 10;
        var look = tailor.Plain(new(0x9c, 0x50, 0x34), Anatomy.Trunk, Sphere.Wet);
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            // Max keeps the base from going negative, for which Pow with 1.3 gives NaN. Bead 0
            // hangs in front at height 652 and depth 106; bead 5 lies behind at 744 and -66.
            tailor.Sculpture.Ball(5, 3, look, new(sin * 88, 744 - 92 * MathF.Pow(Math.Max(cos, 0), 1.3f), cos * (cos > 0 ? 106 : 66)), new(i == 0 ? 30 : 25));
        }
    }

    /// <summary>Ready on the belt.</summary>
    static void Rockets(Tailor tailor)
    {
        var waist = Follows.Bone("waist");
        // The first tuple gives the array its type, so the others can write 68 and new(...).
        foreach (var (angle, color) in new[] { (52f, new SKColor(0xc8, 0x3c, 0x3c)), (68, new(0xe8, 0xa4, 0x30)), (84, new(0xc8, 0x3c, 0x3c)) })
        {
            // Pushes the place a tenth outwards from the body's axis and leaves its height alone.
            var place = new Section(455, 118, 100, 104).Edge(angle) * new Vector3(1.1f, 1, 1.1f);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(place), () =>
                tailor.Sculpture.Wrap(6, 3, tailor.Plain(color, waist), [new(52, 0), new(34, 12), new(-30, 12), new(-31, 0)]));
        }
    }
}
