/*
 * Sews the dress as a modelled figure: legwear, shoes and bodice first, then the flounces, and
 * last the sash, collar, bell-like ball and sleeves. Sew walks the table of flounces by index, and
 * the index also decides colour, sign and hem.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class FlouncedDress
{
    // From the top down; each begins below the edge of the one above.
    static readonly Section[][] s_flounces =
    [
        [new(515, 84, 70, 70), new(478, 124, 104, 110), new(428, 156, 132, 142)],
        [new(452, 132, 112, 120), new(412, 160, 136, 146), new(360, 184, 156, 168)],
        [new(386, 160, 136, 146), new(345, 186, 158, 168), new(292, 208, 176, 190)],
    ];

    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        // Legwear without a colour of its own takes the trim's.
        tailor.Trousers(tailor.Attire.Legs ?? trim);
        Footwear.Make(tailor, trim, 130);
        Bodice(tailor, color, trim);
        // Goes from the lowest flounce up. Neighbours overlap in height, as 452 to 428 between the
        // first two, so no gap opens.
        for (var i = s_flounces.Length - 1; i >= 0; i--)
        {
            var isDark = i % 2 == 0;
            // Flounces 0 and 2 take the cloth's colour and 1 the trim's; only the lowest, 2, bears
            // the sign and the full hem.
            tailor.Garment(new(isDark ? color : trim.Darker(0.06f), isDark ? trim.Lighter(0.25f) : new(0xff, 0xe8, 0xec)) { Hem = 0.13f, Folds = 9, Sign = i == 2 ? tailor.Attire.Sign : null },
                Anatomy.Skirt, 22, 2, s_flounces[i], folds: 0.05f, hasHem: i == s_flounces.Length - 1, cut: new(11, 15, IsPointed: true));
        }

        // Repeats the first flounce's top section and the last one's bottom section, so change
        // them together.
        tailor.HangLantern([new(515, 84, 70, 70), new(462, 136, 114, 120), new(292, 208, 176, 190)]);
        Sash(tailor, trim, 74);
        Collar(tailor, trim);
        tailor.Sculpture.Ball(7, 5, tailor.Brass(Anatomy.Trunk), new(0, 700, 104), new(15, 15, 13));
        Sleeves(tailor, color, trim.Lighter(0.25f));
    }
}
