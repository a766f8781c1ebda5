/*
 * Builds the dress as a solid figure: Sew reads the colours and the hem from the tailor, then adds
 * legs, shoes, bodice, two skirts, sash, collar and sleeves through that same tailor. Neighbouring
 * pieces overlap instead of meeting edge to edge. The static helpers keep no state and get what
 * they need as arguments, so richer dresses can call them too.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class Dress
{
    static readonly SKColor s_white = new(0xfa, 0xf6, 0xf2);

    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        tailor.Trousers(tailor.Attire.Legs ?? trim.Lighter(0.55f));
        Footwear.Make(tailor, trim.Lighter(0.2f), 130);

        Bodice(tailor, color, trim);
        var hem = tailor.Attire.Hem ?? 300;
        // A longer skirt is also wider: a hem at 300 gives 222, one at 200 gives 232. Both skirts
        // take their widths from this.
        var wide = 222 + (300 - hem) * 0.1f;
        // The underskirt ends 26 below the hem and is 4 narrower there, so a pale edge shows
        // beneath the dress.
        tailor.Garment(new(trim.Lighter(0.6f), trim) { Folds = 12 }, Anatomy.Skirt, 24, 2,
            [new(hem + 40, wide - 46, (wide - 46) * 0.84f, (wide - 46) * 0.9f), new(hem - 26, wide - 4, (wide - 4) * 0.84f, (wide - 4) * 0.9f)], folds: 0.04f);
        // The rings run downwards, so the hem has to stay below 462. With a hem at 300 the ring
        // between them lies at 381.
        tailor.Skirt(new(color, trim) { Hem = 0.1f, Sign = tailor.Attire.Sign, Folds = 7 }, 22, 5,
            [new(515, 84, 70, 70), new(462, 130, 108, 114), new((462 + hem) / 2, 180, 150, 162), new(hem, wide, wide * 0.84f, wide * 0.9f)], folds: 0.06f);
        Sash(tailor, trim, 70);
        Collar(tailor, trim);
        Sleeves(tailor, color, trim.Lighter(0.25f));
    }

    /// <summary>Laced up in front.</summary>
    protected static void Bodice(Tailor tailor, SKColor color, SKColor lace) =>
        tailor.Garment(new(color, lace) { Folds = 1, FoldsFrom = 0.6f, Details = canvas => canvas.Laces(s_white, lace, 76, 260) },
            Anatomy.Trunk, 14, 5, tailor.Shape.Trunk(712, 500, 6), folds: 0, hasHem: false);

    /// <summary>With a bow behind.</summary>
    protected static void Sash(Tailor tailor, SKColor color, float bow)
    {
        tailor.Belt(color, 34, new(512, 87, 73, 73), hasBuckle: false);
        tailor.Bow(tailor.Felt(color, Anatomy.Trunk), new(0, 512, -84), -1, bow);
    }

    protected static void Collar(Tailor tailor, SKColor trim, float bow = 40)
    {
        tailor.Garment(new(s_white, trim) { Hem = 0.2f, Folds = 0 }, Anatomy.Mantle, 14, 2,
            [new(750, 54, 46, 52), new(728, 96, 62, 70), new(692, 122, 84, 84)], 6, 0.03f);
        tailor.Bow(tailor.Felt(trim, Anatomy.Trunk), new(0, 706, 80), 1, bow);
        // It sits 16 further forward than the bow, or the knot would swallow it.
        tailor.Sculpture.Ball(6, 4, tailor.Brass(Anatomy.Trunk), new(0, 708, 96), new(9, 9, 6));
    }

    /// <summary>Puffed and short, and a band round the wrist.</summary>
    protected static void Sleeves(Tailor tailor, SKColor color, SKColor cuff)
    {
        var sleeve = tailor.Creased(70, 44, color, Anatomy.Limb);
        var edge = tailor.Felt(cuff, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 0.62f, 9, 4, 8, 50, 68, 62, 36);
            // The band starts at 0.56, before the puff ends at 0.62, so no gap opens between them.
            tailor.Shape.Sleeve(edge, 0.56f, 0.76f, 9, 2, 36, 47, 22);
            tailor.Shape.Sleeve(tailor.Felt(color, Anatomy.Limb), 1.6f, 1.98f, 7, 3, 20, 31, 31, 11);
        });
    }
}
