/*
 * Sews the dawn dress onto the modelled figure, from the legs outwards: trousers and shoes,
 * bodice, a white underskirt, the coloured skirt over it, then sash, collar and sleeves. Two local
 * painters, Sunrise and Swags, are handed to the skirts as their details.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class DawnDress
{
    static readonly SKColor s_white = new(0xff, 0xf2, 0xea);

    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        tailor.Trousers(tailor.Attire.Legs ?? s_white);
        Footwear.Make(tailor, trim, 130);
        Bodice(tailor, color, trim);
        // Without a hem in the attire the skirt ends at 190. Heights fall towards the floor, so
        // the underskirt, at hem - 14 = 176, shows 14 below the skirt.
        var hem = tailor.Attire.Hem ?? 190;
        tailor.Garment(new(s_white, trim) { Hem = 0.05f, Folds = 9, Details = Sunrise }, Anatomy.Skirt, 24, 4,
            [new(515, 82, 68, 68), new(462, 122, 104, 106), new(340, 176, 150, 158), new(hem - 14, 206, 176, 184)], folds: 0.05f);
        tailor.Skirt(new(color, trim) { Hem = 0.09f, Edge = 0.05f, Sign = Sign.Petals, Folds = 6, Details = Swags }, 22, 5,
            [new(515, 86, 72, 72), new(462, 138, 118, 122), new(340, 196, 166, 178), new(hem, 228, 192, 206)], (7, 36), 0.05f);
        // What holds the curtain back.
        tailor.Sculpture.OnBothSides(() => tailor.Sculpture.Ball(6, 4, tailor.Brass(Anatomy.Skirt), new(40, 452, 124), new(13, 13, 9)));

        Sash(tailor, trim, 80);
        Collar(tailor, trim, 54);
        Sleeves(tailor, color, s_white);

        void Sunrise(SKCanvas canvas)
        {
            // Half of it is still below the hem's band.
            canvas.ClipRect(new(-20, 0, 200, 346));
            // Sun and disc are centred on 346, where the clip ends, so of the disc just the half
            // from 300 to 346 is seen.
            canvas.Sew(Sign.Sun, trim, 0, 346, 92);
            using var sun = Brush.Circle(0, 346, 46);
            canvas.Fill(sun, trim.Lighter(0.35f));
        }

        void Swags(SKCanvas canvas)
        {
            SKColor rose = new(0xe0, 0x70, 0x66);
            using var swag = Brush.Path("M20 96 Q110 190 200 100 Q300 200 400 100 Q480 180 560 100");
            // The dark stroke goes first; the narrower one on top leaves a rim of (17 - 11) / 2 =
            // 3 on either side.
            canvas.Stroke(swag, 17, rose.Darker(0.25f));
            canvas.Stroke(swag, 11, rose);
        }
    }
}
