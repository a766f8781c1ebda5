/*
 * Sews one robe in two cuts. IsMale chooses between them: the short one has trousers, an open
 * skirt and bracers, the long one a closed skirt, wide sleeves and a bow behind. Sew makes trunk
 * and skirt, then Cross, Sash and Sleeves lay the trim over them, Sash reading IsMale again by
 * itself. A change to one cut therefore has to be followed through all of these methods.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Crossed over the chest and held by a sash: to the ground for shrine and library, to the knees for who fights in it.</summary>
static class Robe
{
    public static void Sew(Tailor tailor)
    {
        var (color, trim, sculpture) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Sculpture);
        var isShort = tailor.Attire.IsMale;
        if (isShort) tailor.Trousers(tailor.Attire.Legs ?? trim);
        Footwear.Make(tailor, isShort ? trim : null, isShort ? 150 : 120);

        var chest = tailor.Shape.Trunk(742, 490, 7);
        tailor.Garment(new(color, trim) { Folds = 2, FoldsFrom = 0.3f }, Anatomy.Torso, 14, 5, chest, folds: 0, hasHem: false);
        // The hem becomes the last section of a list that runs downwards, so it has to lie below
        // 430 for the short cut and below 260 for the long one; otherwise the skirt would turn
        // back up.
        var hem = tailor.Attire.Hem ?? (isShort ? 290 : 85);
        Section[] skirt = isShort
            ? [new(505, 98, 78, 78), new(430, 112, 94, 98), new(hem, 146, 122, 132)]
            : [new(530, 86, 72, 70), new(430, 106, 88, 94), new(260, 136, 114, 124), new(hem, 170, 144, 154)];
        tailor.Skirt(new(color, trim) { Hem = isShort ? 0.12f : 0.11f, Sign = tailor.Attire.Sign, Edge = isShort ? 0.08f : 0 }, 20, isShort ? 4 : 7,
            skirt, isShort ? (4, 14) : 0, 0.06f);

        Cross(tailor, trim);
        Sash(tailor, trim);
        Sleeves(tailor, color, trim, isShort);
    }

    /// <summary>The bands of the collar: the left side lies over the right.</summary>
    public static void Cross(Tailor tailor, SKColor color)
    {
        // Both bands cross the middle at the same height, about 636. The second runs over sections
        // grown by 3, and this alone decides which one lies on top.
        var band = tailor.Leather(color, Anatomy.Trunk);
        var outer = tailor.Shape.Trunk(760, 490, 17);
        tailor.Strap(band, 27, outer, 6, (62, 748), (34, 715), (6, 650), (-22, 585), (-34, 540));
        tailor.Strap(band, 27, Array.ConvertAll(outer, section => Tailor.Grown(section, 3)), 6, (-62, 748), (-34, 715), (-6, 650), (22, 585), (34, 540));
    }

    static void Sash(Tailor tailor, SKColor color)
    {
        var waist = tailor.Attire.IsMale ? new Section(510, 100, 80, 80) : new Section(520, 92, 78, 76);
        tailor.Belt(color.Darker(0.08f), tailor.Attire.IsMale ? 50 : 84, waist, hasBuckle: false);
        var look = tailor.Leather(color, Anatomy.Skirt);
        if (tailor.Attire.IsMale)
        {
            // Knotted in front, the ends hang.
            tailor.Sculpture.Ball(6, 4, look, new(0, 508, 92), new(20, 17, 14));
            tailor.Sculpture.OnBothSides(() => tailor.Sculpture.Tube(4, 4, look, [new(6, 505, 96), new(17, 450, 112), new(24, 370, 128)], [9, 15, 17], 0.3f));
            return;
        }

        // Tied at the back: -1 turns the depth of the bow round, so that its loops stand away from
        // the body and not into it.
        Bow(tailor, look, new(0, 528, -92), -1, 62);
    }

    /// <summary>Two loops and two ends.</summary>
    public static void Bow(Tailor tailor, Look look, Vector3 knot, int forward, float size) => tailor.Sculpture.Within(
        Matrix4x4.CreateScale(1, 1, forward) * Matrix4x4.CreateTranslation(knot), () =>
        {
            // Everything is measured by size, apart from the depths. With 62 the loops reach 62 to
            // each side and the ends hang 65 below the knot. As the depth is mirrored before the
            // move, the knot stays where it was given.
            tailor.Sculpture.OnBothSides(() =>
            {
                tailor.Sculpture.Tube(5, 3, look, [new(0, 0, 4), new(size * 0.55f, size * 0.18f, 12), new(size, size * 0.05f, 4)], [size * 0.1f, size * 0.36f, size * 0.24f], 0.4f, Vector3.UnitZ);
                tailor.Sculpture.Tube(3, 2, look, [new(0, 0, 6), new(size * 0.3f, -size * 0.5f, 10), new(size * 0.42f, -size * 1.05f, 8)], [size * 0.08f, size * 0.17f, size * 0.2f], 0.25f, Vector3.UnitZ);
            });
            tailor.Sculpture.Ball(5, 3, look, new(0, 0, 9), new(size * 0.17f, size * 0.18f, 10));
        });

    static void Sleeves(Tailor tailor, SKColor color, SKColor trim, bool isShort)
    {
        var sleeve = tailor.Creased(70, 60, color, Anatomy.Limb);
        var lining = tailor.Leather(trim, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            // The short sleeve ends at 1.24 with its lining and the bracer starts at 1.4, so a
            // piece of the arm shows between them. This is why Wardrobe.Covers doesn't count the
            // arms for this outfit.
            if (isShort)
            {
                tailor.Shape.Sleeve(sleeve, -0.3f, 1.2f, 8, 6, 10, 44, 45, 46, 50);
                tailor.Shape.Sleeve(lining, 1.08f, 1.24f, 8, 2, 50, 53, 44);
                tailor.Shape.Sleeve(tailor.Leather(trim.Darker(0.1f), Anatomy.Limb), 1.4f, 1.95f, 8, 3, 28, 31, 31, 26);
                return;
            }

            tailor.Shape.Sleeve(sleeve, -0.3f, 1.72f, 10, 6, 10, 43, 44, 54, 74);
            // Starts just inside the sleeve, 72 against 74, swells to 80 past its edge and turns
            // in to 66, so the wide opening shows a rim of trim.
            tailor.Shape.Sleeve(lining, 1.68f, 1.86f, 10, 2, 72, 80, 66);
        });
    }
}
