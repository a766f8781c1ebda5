/*
 * Builds the robe as a sculpted figure, where Robe's painting methods draw it flat. Sew reads the
 * wearer's cloth and trim, has WithoutSleeves lay footwear, chest, skirt, collar, belt and bow
 * from the inside out, and then adds the sleeves. The helpers are static and keep nothing between
 * calls: what they make goes through the tailor they are given, so derived robes can call them
 * with fabrics of their own.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class Robe
{
    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        WithoutSleeves(tailor, new(color, trim) { Hem = 0.11f, Sign = tailor.Attire.Sign, Details = canvas => canvas.Apron() });
        Sleeves(tailor, tailor.Creased(70, 60, color, Anatomy.Limb));
    }

    protected static void WithoutSleeves(Tailor tailor, Fabric skirt, Fabric? chest = null)
    {
        Footwear.Make(tailor);
        Chest(tailor, chest);
        // Sections run from the waist at 530 down to the hem. An attire without a hem of its own
        // ends at 85; one that sets it must stay below 260, or the sections are no longer in
        // falling order.
        tailor.Skirt(skirt, 20, 6, [new(530, 86, 72, 70), new(430, 106, 88, 94), new(260, 136, 114, 124), new(tailor.Attire.Hem ?? 85, 170, 144, 154)], folds: 0.06f);
        Cross(tailor, skirt.Trim);
        tailor.Belt(skirt.Trim.Darker(0.08f), 84, new(520, 92, 78, 76), hasBuckle: false);
        tailor.Bow(tailor.Felt(skirt.Trim, Anatomy.Skirt), new(0, 528, -92), -1, 62);
    }

    /// <param name="cloth">Unless it is plain and of the robe's colour.</param>
    protected static void Chest(Tailor tailor, Fabric? cloth = null) => tailor.Garment(
        cloth ?? new(tailor.Person.Cloth, tailor.Person.Trim) { Folds = 2, FoldsFrom = 0.3f },
        Anatomy.Torso, 14, 5, tailor.Shape.Trunk(742, 490, 7), folds: 0, hasHem: false);

    /// <summary>Wide ones, lined with the trim's colour.</summary>
    protected static void Sleeves(Tailor tailor, Look sleeve)
    {
        var lining = tailor.Felt(tailor.Person.Trim, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.76f, 10, 6, 10, 44, 46, 58, 78);
            // The lining begins at 1.72, before the sleeve ends at 1.76, so the two overlap by
            // 0.04; the mouth then closes it at the same 1.86 where it stops.
            tailor.Shape.Sleeve(lining, 1.72f, 1.86f, 10, 2, 76, 82, 72);
            tailor.Shape.Mouth(lining, 1.86f, 72);
        });
    }

    /// <summary>The bands of the collar: the left side lies over the right.</summary>
    protected static void Cross(Tailor tailor, SKColor color)
    {
        var band = tailor.Felt(color, Anatomy.Trunk);
        var outer = tailor.Shape.Trunk(760, 490, 17);
        tailor.Strap(band, 27, outer, 6, (62, 748), (34, 715), (6, 650), (-22, 585), (-34, 540));
        // The same points with x mirrored, (62, 748) becoming (-62, 748), on sections grown by 3.
        // Without that growth both bands would share one surface where they cross.
        tailor.Strap(band, 27, Array.ConvertAll(outer, section => Tailor.Grown(section, 3)), 6, (-62, 748), (-34, 715), (-6, 650), (22, 585), (34, 540));
    }
}
