/*
 * Sews the robe as a modelled figure, working from the shoes and inner skirt outwards to the sash,
 * ribbons and sleeves. Sew reads cloth, trim and sign from the tailor and passes the colours on to
 * the helpers, while the water and foam colours are fixed here.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class ShrineRobe
{
    static readonly SKColor s_water = new(0x34, 0x68, 0xb8);

    public override void Sew(Tailor tailor)
    {
        var (color, trim, sign) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Attire.Sign);
        Footwear.Make(tailor, null, 120);
        Chest(tailor);
        tailor.Garment(new(s_water, s_foam) { Hem = 0.035f, Sign = sign, Folds = 9 }, Anatomy.Skirt, 22, 6,
            [new(530, 86, 72, 70), new(430, 106, 90, 92), new(260, 136, 116, 120), new(95, 164, 142, 144)], folds: 0.09f);
        // These sections are wider than the inner skirt's in the same place, 92 against 86 at the
        // top and 212 against 164 at the foot, which keeps the two cloths apart. Lining and outer
        // skirt share the array so that they cannot drift from each other.
        Section[] over = [new(528, 92, 78, 76), new(430, 112, 102, 106), new(260, 158, 134, 150), new(72, 212, 166, 202)];
        tailor.Lining(color.Darker(0.4f), Anatomy.Skirt, 16, 5, over, (44, 40), 0.05f);
        tailor.Skirt(new(color, trim)
        {
            Hem = 0.05f, Edge = 0.045f, Folds = 5,
            Details = canvas => canvas.Strew(Sign.Petals, trim.Lighter(0.15f), 460, 110, 400, 13, 16),
        }, 16, 5, over, (44, 40), 0.05f);

        Cross(tailor, trim);
        // Belt and cord take the same section and height, 84, so the cord runs along the belt.
        Section waist = new(520, 92, 78, 76);
        tailor.Belt(trim.Darker(0.08f), 84, waist, hasBuckle: false);
        tailor.Cord(tailor.Felt(s_foam, Anatomy.Trunk), 84, waist, 4, 5);
        tailor.Bow(tailor.Felt(trim, Anatomy.Skirt), new(0, 528, -92), -1, 74);
        Ribbons(tailor, trim);
        Sleeves(tailor, tailor.Creased(80, 64, color, Anatomy.Limb, canvas => canvas.Strew(Sign.Petals, trim.Lighter(0.15f), 180, 70, 136, 14, 7)));
    }

    /// <summary>From a knot on the sash nearly to the knees.</summary>
    static void Ribbons(Tailor tailor, SKColor color)
    {
        var look = tailor.Felt(color.Lighter(0.1f), Anatomy.Skirt);
        tailor.Sculpture.Ball(6, 4, look, new(0, 522, 108), new(18, 16, 12));
        // Four points go with four thicknesses: the ribbon swells from 8 at the knot to 17 at its
        // low end.
        tailor.Sculpture.OnBothSides(() => tailor.Sculpture.Tube(4, 5, look, [new(5, 516, 110), new(17, 440, 120), new(23, 350, 132), new(28, 262, 146)], [8, 13, 14, 17], 0.25f));
    }
}
