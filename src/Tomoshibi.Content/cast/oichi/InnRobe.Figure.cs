/*
 * Sews the robe for the modelled figure, in the colours of the person who wears it. Sew makes the
 * robe, then the sleeves, then the shawl, its fringe and a button, from the body outwards. Its two
 * local functions paint the cloth, and the wool comes from the static tone that the painted robe
 * uses, too.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class InnRobe
{
    /// <summary>
    /// The same green as the button in PaintShoulders, so that figure and picture agree.
    /// </summary>
    static readonly SKColor s_button = new(0x5c, 0x9c, 0x88);

    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        WithoutSleeves(tailor, new(color, trim) { Hem = 0.09f, Folds = 3, Sign = tailor.Attire.Sign, Details = StripesAndApron }, new(color, trim) { Folds = 0, Details = Stripes });
        Sleeves(tailor, tailor.Creased(70, 60, color, Anatomy.Limb, Stripes));

        // The shawl ends at height 600, and the fringe below it begins at 604, so no gap opens
        // between them.
        tailor.Garment(new(s_wool.Color, s_wool.Color.Lighter(0.3f)) { Folds = 4, Details = canvas => canvas.Strew(Sign.Diamond, s_wool.Color.Darker(0.3f), 260, 6, 150, 8, 26) }, Anatomy.Mantle, 20, 4,
            [new(766, 46, 44, 48), new(732, 116, 84, 90), new(686, 160, 114, 118), new(600, 184, 136, 146)], (4, 14), 0.03f);
        // The fringe.
        tailor.Garment(new(s_wool.Color.Lighter(0.12f), s_wool.Color) { Folds = 0 }, Anatomy.Mantle, 40, 1, [new(604, 182, 134, 144), new(588, 186, 138, 148)], (14, 14), 0, hasHem: false, cut: new(20, 20, IsPointed: true));
        tailor.Sculpture.Ball(6, 4, tailor.Plain(s_button, Anatomy.Trunk, Sphere.Wet), new(0, 716, 92), new(15, 15, 10));

        void StripesAndApron(SKCanvas canvas)
        {
            // Stripes first, as the apron has to cover them.
            Stripes(canvas);
            canvas.Apron();
        }

        void Stripes(SKCanvas canvas)
        {
            // Seventeen stripes, from 12 to 492. x % 60 is 12 at every second one, which makes it
            // 8 wide instead of 4.
            for (var x = 12; x < 520; x += 30)
            {
                using var stripe = Brush.Path($"M{x} -20 V560");
                canvas.Stroke(stripe, x % 60 == 12 ? 8 : 4, trim.WithAlpha(105));
            }
        }
    }
}
