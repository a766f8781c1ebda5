/*
 * Sews the dress for her figure from the legs up: trousers, shoes, bodice, pale skirt, petals,
 * sash, collar, star and sleeves. Colours and attire come from the tailor, and the gold from the
 * painted half of the class, so both forms of the dress match.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class StarDress
{
    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        // Legs named by the attire win; otherwise they are a lighter trim.
        tailor.Trousers(tailor.Attire.Legs ?? trim.Lighter(0.3f));
        Footwear.Make(tailor, trim.Lighter(0.2f), 130);
        tailor.Garment(new(color, trim) { Folds = 1, FoldsFrom = 0.6f, Details = canvas => canvas.Strew(Sign.Star, trim, 280, 60, 240, 6, 12) },
            Anatomy.Trunk, 14, 5, tailor.Shape.Trunk(712, 500, 6), folds: 0, hasHem: false);

        tailor.Garment(new(trim.Darker(0.12f), color) { Hem = 0.05f, Folds = 12, Sign = tailor.Attire.Sign }, Anatomy.Skirt, 22, 3,
            [new(510, 82, 68, 68), new(462, 120, 100, 104), new(380, 164, 138, 148), new(tailor.Attire.Hem ?? 285, 192, 162, 174)], folds: 0.07f);
        // The petals start higher and wider than the pale skirt, 85 against 82, and at 462 they
        // measure 140 against 120, so they lie over it without touching.
        tailor.Skirt(new(color, trim) { Hem = 0.07f, Folds = 8, Details = canvas => canvas.Strew(Sign.Star, s_gold, 420, 50, 190, 7, 16) }, 32, 3,
            [new(515, 85, 71, 71), new(486, 122, 102, 106), new(462, 140, 118, 124), new(440, 154, 130, 138)], folds: 0.02f, cut: new(8, 146, IsPointed: true, Flare: 0.34f));
        Sash(tailor, trim, 66);

        tailor.Garment(new(color, trim) { Hem = 0.13f, Folds = 0, Details = canvas => canvas.Strew(Sign.Star, s_gold, 240, 34, 46, 8, 7) }, Anatomy.Mantle, 24, 3,
            [new(752, 54, 46, 52), new(730, 104, 68, 76), new(694, 136, 94, 96)], folds: 0, cut: new(8, 15));
        Star(tailor, new(0, 626, 94), 31);
        Sleeves(tailor, color, trim);
    }

    /// <summary>
    /// Ten points, 36 degrees apart, change between the full size and 0.48 of it, so a size of 31
    /// gives inner corners at about 15. The first point stands straight up. The tilt comes before
    /// the move; the other way round it would swing the star about the origin.
    /// </summary>
    static void Star(Tailor tailor, Vector3 place, float size) => tailor.Sculpture.Within(
        Matrix4x4.CreateRotationX(0.12f) * Matrix4x4.CreateTranslation(place), () => tailor.Sculpture.Plate(tailor.Brass(Anatomy.Trunk),
            [.. Enumerable.Range(0, 10).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * (i % 2 == 0 ? size : size * 0.48f))], 16, 0.9f));
}
