/*
 * Adds the one thing that the attire names as its prop, over clothes that are already sewn. Add
 * picks the method, and each method puts its shapes into the tailor's sculpture. Straps and beads
 * follow the trunk, satchel and rockets the waist, and the apron the skirt, so that they move with
 * what they lie on.
 */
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
        // Other props pass through without a shape here; Prop.Scarf, for one, is made by Armour
        // along with its collar.
        switch (tailor.Attire.Prop)
        {
            case Prop.Satchel: Satchel(tailor); break;
            case Prop.Beads: Beads(tailor); break;
            case Prop.Rockets: Rockets(tailor); break;
            case Prop.Apron: Apron(tailor); break;
        }
    }

    /// <summary>Across the chest to the right hip, far enough back for the hand beside it; a letter looks out.</summary>
    static void Satchel(Tailor tailor)
    {
        var chest = tailor.Shape.Trunk(742, 400, 22);
        tailor.Strap(tailor.Leather(s_leather.Darker(0.1f), Anatomy.Trunk), 26, chest, 9, (-128, 700), (-64, 742), (-30, 705), (12, 620), (52, 530), (84, 460));
        // Scaled in its own axes first, then turned, then moved to the hip. The turn of 1.5, about
        // 86 degrees, makes the bag's front look out to the side, so z inside the block means away
        // from the body.
        tailor.Sculpture.Within(Matrix4x4.CreateScale(1.6f, 1.65f, 1.3f) * Matrix4x4.CreateRotationY(1.5f) * Matrix4x4.CreateTranslation(158, 396, -18), () =>
        {
            var waist = Follows.Bone("waist");
            tailor.Sculpture.Plate(tailor.Leather(s_leather, waist), [new(-48, 34), new(48, 34), new(52, -34), new(-52, -34)], 40, 0.14f);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(0, 12, 18), () =>
                tailor.Sculpture.Plate(tailor.Leather(s_leather.Lighter(0.15f), waist), [new(-50, 26), new(50, 26), new(44, -18), new(0, -30), new(-44, -18)], 12, 0.15f));
            // The lower edge at 20 stays inside the bag, whose top is at 34; the corners at 60 and
            // 68 look out above it.
            tailor.Sculpture.Plate(tailor.Plain(new(0xff, 0xf6, 0xe4), waist), [new(-34, 60), new(14, 68), new(20, 20), new(-28, 20)], 5, 0.05f);
            tailor.Sculpture.Ball(6, 3, tailor.Brass(waist), new(0, -14, 26), new(9, 9, 5));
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
            // The bead in front, i = 0, is the biggest and hangs lowest, at 744 - 92 = 652. Those
            // behind stay at 744. Max is needed because a negative cosine to the power 1.3 would
            // give NaN. The depth changes from 106 to 66 where the cosine is zero, so the ring has
            // no jump.
            tailor.Sculpture.Ball(5, 3, look, new(sin * 88, 744 - 92 * MathF.Pow(Math.Max(cos, 0), 1.3f), cos * (cos > 0 ? 106 : 66)), new(i == 0 ? 30 : 25));
        }
    }

    /// <summary>Ready on the belt.</summary>
    static void Rockets(Tailor tailor)
    {
        var waist = Follows.Bone("waist");
        foreach (var (angle, color) in new[] { (52f, new SKColor(0xc8, 0x3c, 0x3c)), (68, new(0xe8, 0xa4, 0x30)), (84, new(0xc8, 0x3c, 0x3c)) })
        {
            // Only x and z grow, by a tenth, so the rocket stands off the hip without changing its
            // height.
            var place = new Section(455, 118, 100, 104).Edge(angle) * new Vector3(1.1f, 1, 1.1f);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(place), () =>
                tailor.Sculpture.Wrap(6, 3, tailor.Plain(color, waist), [new(52, 0), new(34, 12), new(-30, 12), new(-31, 0)]));
        }
    }

    /// <summary>With a pocket and a few sewn blossoms.</summary>
    static void Apron(Tailor tailor)
    {
        SKColor linen = new(0xf6, 0xec, 0xdc), thread = new(0xd0, 0x78, 0x70);
        Section[] sections = [new(505, 100, 90, 70), new(430, 118, 112, 94), new(310, 146, 134, 110), new(190, 166, 152, 124)];
        var look = tailor.Creased(76, 136, linen, Anatomy.Skirt, canvas =>
        {
            canvas.Pocket(linen.Darker(0.04f), linen.Darker(0.1f), 52, 96, 64);
            // Five blossoms in a row, from x = 18 to 154.
            for (var x = 18; x < 170; x += 34) canvas.Sew(Sign.Petals, thread, x, 276, 11);
        });
        tailor.Sculpture.Sheet(Even(6), Even(4), (u, v) =>
        {
            // Covers the front only, 40 degrees to either side at the top and 48 at the hem. The
            // line after it lowers the middle of the hem by 12 while the corners keep their
            // height.
            var point = Section.At(sections, v).Edge((u * 2 - 1) * (40 + 8 * v));
            return new(point with { Y = point.Y - 12 * v * (1 - MathF.Pow(u * 2 - 1, 2)) }, 1.04f - 0.1f * v);
        }, look, new(0, 400, -100));
    }
}
