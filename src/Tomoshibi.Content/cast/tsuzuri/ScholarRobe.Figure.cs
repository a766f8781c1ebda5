using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class ScholarRobe
{
    const string Leaf = "M-9 -4 L7 -8 L9 4 L-7 8 Z";

    static readonly SKColor[] s_bookmarks = [new(0xd0, 0x48, 0x48), new(0x40, 0x9c, 0x8c), new(0xe8, 0xb0, 0x50)];

    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        var deep = color.Darker(0.3f);
        Footwear.Make(tailor, null, 120);
        Chest(tailor);
        tailor.Garment(new(deep, trim) { Hem = 0.05f, Folds = 9 }, Anatomy.Skirt, 20, 5,
            [new(530, 84, 70, 68), new(430, 104, 88, 90), new(260, 134, 114, 118), new(92, 158, 136, 140)], folds: 0.08f);
        tailor.Skirt(new(color, trim)
        {
            Hem = 0.035f, Edge = 0.055f, Sign = tailor.Attire.Sign, Folds = 5,
            Details = canvas => canvas.Strew(Leaf, trim.WithAlpha(215), 460, 60, 385, 10, 34),
        }, 18, 6, [new(530, 90, 76, 74), new(430, 114, 98, 102), new(260, 150, 128, 138), new(76, 188, 156, 172)], (8, 26), 0.05f);

        Cross(tailor, trim);
        Section waist = new(516, 92, 78, 76);
        tailor.Belt(deep.Darker(0.15f), 50, waist, hasBuckle: false);
        tailor.Cord(tailor.Felt(trim, Anatomy.Trunk), 50, waist, 0, 5);
        for (var i = 0; i < s_bookmarks.Length; i++)
        {
            var (x, low) = (44 + i * 17, 380 - i % 2 * 44);
            tailor.Sculpture.Tube(4, 3, tailor.Felt(s_bookmarks[i], Anatomy.Skirt),
                [new(x, 506, 90 - i * 8), new(x + 5, 450, 108 - i * 8), new(x + 10, low, 128 - i * 9)], [6, 7.5f, 8.5f], 0.3f);
        }

        Sleeves(tailor, tailor.Creased(80, 64, color, Anatomy.Limb, canvas => canvas.Strew(Leaf, trim.WithAlpha(215), 180, 60, 140, 9, 16)));
    }
}
