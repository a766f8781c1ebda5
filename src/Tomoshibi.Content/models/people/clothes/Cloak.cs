/*
 * Models the collar, sleeves and cape of cloaked figures, adding each straight to the tailor that
 * is passed in. The methods don't call one another, so an outfit can take just the parts it wants.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Models;

/// <summary>The parts that cloaks, and whatever is worn with one, are made of.</summary>
static class Cloak
{
    public static void Collar(Tailor tailor, SKColor color) =>
        tailor.Sculpture.Wrap(14, 4, tailor.Felt(color, Anatomy.Trunk), [new(738, 66, 60, 66), new(752, 76, 70, 74), new(772, 74, 68, 74), new(778, 62, 56, 62)]);

    public static void Sleeves(Tailor tailor, SKColor color, SKColor cuff)
    {
        var sleeve = tailor.Creased(60, 56, color, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.86f, 8, 6, 10, 43, 38, 34, 33, 33);
            tailor.Shape.Sleeve(tailor.Felt(cuff, Anatomy.Limb), 1.58f, 1.9f, 8, 3, 34, 41, 42, 42, 20);
        });
    }

    /// <summary>Hangs behind, and is lined.</summary>
    public static void Cape(Tailor tailor, Fabric cloth, SKColor lining, Section[] sections, Opening open)
    {
        // Cloth and lining get the same counts, sections and opening, so that the inside follows
        // the outside. Change them for both, or the two layers part.
        tailor.Garment(cloth, Anatomy.Cape, 16, 5, sections, open);
        tailor.Lining(lining, Anatomy.Cape, 16, 5, sections, open);
    }
}
