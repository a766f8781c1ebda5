/*
 * Sews the moon cloak for a figure, from the inside out: shoes, dress, skirt, belt and sleeves,
 * then cape, mantle, collar and a crescent at the throat. Cloth and trim come from the person who
 * wears it, and the attire's sign goes on skirt and mantle, while night blue and silver are fixed.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class MoonCloak
{
    static readonly SKColor s_night = new(0x26, 0x34, 0x84);

    public override void Sew(Tailor tailor)
    {
        var (color, trim, sign) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Attire.Sign);
        var dress = trim.Darker(0.06f);
        Footwear.Make(tailor, null, 120);
        tailor.Garment(new(dress, trim) { Folds = 2, FoldsFrom = 0.4f, Details = canvas => canvas.Buttons(s_silver, 80, 230, 6) },
            Anatomy.Torso, 14, 5, tailor.Shape.Trunk(735, 490, 7), folds: 0, hasHem: false);
        tailor.Skirt(new(dress, color) { Hem = 0.1f, Folds = 8, Sign = sign }, 20, 6,
            [new(515, 88, 76, 74), new(430, 110, 94, 96), new(260, 144, 122, 126), new(95, 172, 146, 150)], folds: 0.08f);
        tailor.Belt(color, 24, new(505, 88, 76, 76), hasBuckle: false);
        Cloak.Sleeves(tailor, color.Lighter(0.12f), trim);

        Cloak.Cape(tailor, new(color.Lighter(0.05f), trim)
        {
            Edge = 0.05f,
            Details = canvas =>
            {
                // Clear down to 180, half night at 390 and full from 600 on, where Clamp holds the
                // last colour. The stars come after it, or the dusk would dim them.
                using var dusk = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 180), new(0, 600), [s_night.WithAlpha(0), s_night], SKShaderTileMode.Clamp) };
                canvas.DrawRect(24, 0, 600, 700, dusk);
                canvas.Strew(Sign.Star, s_silver, 420, 90, 590, 8, 30);
            },
        }, trim.Darker(0.45f), [new(705, 118, 84, 92), new(600, 156, 112, 126), new(420, 196, 142, 176), new(130, 236, 166, 214)], 72);
        tailor.Garment(new(color, s_silver) { Hem = 0.06f, Folds = 5, Sign = sign }, Anatomy.Mantle, 28, 4,
            [new(752, 56, 50, 56), new(730, 108, 72, 82), new(690, 150, 104, 112), new(648, 174, 126, 138)], folds: 0.02f, cut: new(14, 30, IsPointed: true));
        Cloak.Collar(tailor, trim);
        Crescent(tailor, new(0, 722, 100), 15);
    }

    /// <summary>
    /// Bends a tube around the middle through 4.6 radians, so it stays open towards positive x. The
    /// widths run from 0 at both tips to 9 at angle 0.
    /// </summary>
    static void Crescent(Tailor tailor, Vector3 middle, float size) => tailor.Sculpture.Tube(4, 6, tailor.Brass(Anatomy.Trunk),
        [.. Spline.Even(6, -2.3f, 2.3f).Select(angle => middle + new Vector3(-MathF.Cos(angle), MathF.Sin(angle), 0) * size)], [0, 4, 7.5f, 9, 7.5f, 4, 0], 0.7f, Vector3.UnitZ);
}
