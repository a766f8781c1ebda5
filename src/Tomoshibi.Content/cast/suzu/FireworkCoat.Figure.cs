using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class FireworkCoat
{
    static readonly SKColor s_red = new(0xb4, 0x2c, 0x38);
    static readonly SKColor[] s_papers = [new(0xe8, 0x50, 0x44), new(0x3c, 0xa8, 0x94), new(0xf0, 0xb8, 0x48)];

    public override void Sew(Tailor tailor)
    {
        var (color, trim, sign) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Attire.Sign);
        tailor.Trousers(tailor.Attire.Legs ?? color.Darker(0.3f));
        Footwear.Make(tailor, trim);
        Inside(tailor, s_red, trim);
        tailor.Garment(new(s_red, trim) { Hem = 0.12f, Folds = 6 }, Anatomy.Skirt, 16, 2, [new(500, 92, 80, 80), new(420, 112, 94, 98), new(330, 132, 110, 116)], folds: 0.06f);

        var chest = tailor.Shape.Trunk(742, 495, 13);
        tailor.Garment(new(color, trim) { Folds = 2, FoldsFrom = 0.4f, Edge = 0.06f }, Anatomy.Torso, 16, 5, chest, (36, 22), 0);
        Section[] tails = [new(505, 96, 82, 84), new(430, 124, 104, 114), new(320, 168, 136, 158), new(tailor.Attire.Hem ?? 180, 206, 164, 196)];
        tailor.Skirt(new(color, trim) { Hem = 0.07f, Edge = 0.05f, Sign = sign, Details = canvas => canvas.Strew(sign, trim, 420, 130, 300, 9, 14) }, 16, 5, tails, (24, 42));
        tailor.Lining(s_red.Darker(0.2f), Anatomy.Skirt, 16, 5, tails, (24, 42));
        Sash(tailor, trim);
        Lapels(tailor, chest, 46);
        Collar(tailor);
        Sleeves(tailor);
        Loops(tailor, s_papers);
        Mortar(tailor, trim);
    }

    /// <summary>The bamboo tube that her fireworks fly from, across the back.</summary>
    static void Mortar(Tailor tailor, SKColor brass) => tailor.Sculpture.Within(
        Matrix4x4.CreateRotationZ(-0.7f) * Matrix4x4.CreateTranslation(38, 634, -119), () =>
        {
            // Stiff, whatever her back does.
            var chest = Follows.Bone("chest");
            tailor.Sculpture.Wrap(8, 1, tailor.Felt(new(0xb0, 0x78, 0x44), chest), [new(210, 28), new(-210, 25)]);
            foreach (var place in new[] { 196, 0, -190 })
                tailor.Sculpture.Wrap(8, 3, tailor.Felt(brass, chest), [new(place + 15, 25), new(place + 13, 34), new(place - 13, 34), new(place - 15, 25)]);
        });

    static void Sash(Tailor tailor, SKColor edge)
    {
        Section waist = new(504, 97, 84, 84);
        tailor.Belt(s_red.Lighter(0.1f), 54, waist, hasBuckle: false);
        foreach (var above in new[] { 20, -18 }) tailor.Cord(tailor.Felt(edge, Anatomy.Trunk), 54, waist, above, 4.5f);
    }
}
