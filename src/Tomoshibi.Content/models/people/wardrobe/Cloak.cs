/*
 * Builds the outfit from the inside out: trousers and shoes, trunk and skirt of the tunic, belt
 * and sleeves, then cape, mantle and collar, all into the tailor's one sculpture. The pieces
 * overlap rather than join, so the heights and widths of neighbours have to be changed together.
 */
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>A tunic with a short mantle and a long cape, as who carries a lantern through the wind wears it.</summary>
static class Cloak
{
    public static void Sew(Tailor tailor)
    {
        var (color, trim, sign) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Attire.Sign);
        tailor.Trousers(tailor.Attire.Legs ?? color.Darker(0.35f));
        Footwear.Make(tailor, trim);

        // Goes without a hem because it ends at 490, below the skirt's start at 505, and the belt
        // at 500 covers the overlap.
        tailor.Garment(new(color, trim) { Folds = 2, FoldsFrom = 0.4f }, Anatomy.Torso, 14, 5, tailor.Shape.Trunk(735, 490, 7), folds: 0, hasHem: false);
        tailor.Skirt(new(color, trim) { Hem = 0.15f, Sign = sign }, 20, 4,
            [new(505, 92, 78, 78), new(440, 118, 100, 104), new(350, 152, 130, 138), new(tailor.Attire.Hem ?? 285, 170, 146, 154)]);
        tailor.Belt(new(0x94, 0x58, 0x34), 36, new(500, 90, 76, 77));

        var sleeve = tailor.Creased(60, 56, color, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.86f, 8, 6, 10, 43, 38, 34, 33, 33);
            tailor.Shape.Sleeve(tailor.Leather(trim, Anatomy.Limb), 1.58f, 1.9f, 8, 3, 34, 41, 42, 42, 30);
        });

        tailor.Garment(new(tailor.Attire.Cape ?? color, trim) { Hem = 0.11f, Edge = 0.07f, Sign = sign, HasFlame = true }, Anatomy.Cape, 16, 6,
            [new(705, 112, 80, 92), new(600, 140, 100, 120), new(420, 175, 130, 172), new(215, 212, 150, 205)], 98);
        // The mantle is 176 wide at 615, where the cape has only about 140, so it hides the upper
        // edge of the cape, which starts at 705.
        tailor.Garment(new(color, trim) { Hem = 0.24f, Edge = 0.1f, Folds = 4 }, Anatomy.Mantle, 18, 4,
            [new(752, 56, 50, 56), new(728, 104, 66, 78), new(685, 146, 96, 104), new(615, 176, 122, 138)], 18, 0.04f);
        tailor.Sculpture.Wrap(14, 4, tailor.Leather(trim, Anatomy.Trunk), [new(738, 66, 60, 66), new(752, 76, 70, 74), new(772, 74, 68, 74), new(778, 62, 56, 62)]);
        tailor.Sculpture.Ball(8, 4, tailor.Brass(Anatomy.Trunk), new(0, 738, 74), new(17, 17, 9));
    }
}
