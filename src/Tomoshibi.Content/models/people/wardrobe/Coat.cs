/*
 * Layers a shirt, an open coat and its skirt, then lays belt, lapels, collar and sleeves on top.
 * Sew makes the chest sections once and gives them to both the coat and Lapels, so that the lapels
 * keep lying on the coat when its shape changes.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>A long coat over shirt and trousers: for those who run, climb and light fuses.</summary>
static class Coat
{
    static readonly SKColor s_shirt = new(0xee, 0xe4, 0xd2);

    public static void Sew(Tailor tailor)
    {
        var (color, trim, sculpture) = (tailor.Person.Cloth, tailor.Person.Trim, tailor.Sculpture);
        tailor.Trousers(tailor.Attire.Legs ?? color.Darker(0.3f));
        Footwear.Make(tailor, trim);

        sculpture.Wrap(12, 5, tailor.Leather(s_shirt, Anatomy.Torso), tailor.Shape.Trunk(745, 400, 3));
        var chest = tailor.Shape.Trunk(742, 495, 13);
        tailor.Garment(new(color, trim) { Folds = 2, FoldsFrom = 0.4f, Edge = 0.08f }, Anatomy.Torso, 16, 5, chest, (34, 13), 0);
        // The opening goes on from the 13 at which the chest's opening (34, 13) ends, and widens
        // to 19 at the hem.
        tailor.Skirt(new(color, trim) { Hem = 0.09f, Edge = 0.09f, Sign = tailor.Attire.Sign }, 18, 6,
            [new(505, 96, 82, 84), new(430, 116, 98, 104), new(320, 146, 122, 132), new(tailor.Attire.Hem ?? 205, 172, 142, 156)], (13, 19));
        tailor.Belt(new(0x7c, 0x4c, 0x34), 34, new(500, 97, 83, 84));
        Lapels(tailor, chest);
        Collar(tailor);

        var sleeve = tailor.Creased(60, 56, color, Anatomy.Limb);
        sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.84f, 8, 6, 10, 44, 39, 35, 34, 35);
            tailor.Shape.Sleeve(tailor.Leather(trim, Anatomy.Limb), 1.45f, 1.9f, 8, 3, 35, 43, 46, 47, 32);
        });
    }

    static void Lapels(Tailor tailor, Section[] chest) => tailor.Sculpture.OnBothSides(() =>
        tailor.Sculpture.Sheet([0, 0.5f, 1], Spline.Even(4), (u, v) =>
        {
            // From 36 degrees at the top to 14 below, close to the edge of the coat's opening.
            var inner = 36 - 22 * v;
            // Zero at both ends, so the lapel runs into points. The power moves the widest place
            // up: 30 degrees at v = 0.34, a height of about 673.
            var width = 30 * MathF.Sin(MathF.PI * MathF.Pow(v, 0.65f));
            var point = BodyShape.SectionAt(chest, 738 - 190 * v).Edge(inner + width * u);
            // Pushed out level, by 4 at the edges and 9 in the middle, so that it stands off the
            // coat and looks rounded.
            return new(point + Vector3.Normalize(point with { Y = 0 }) * (4 + 5 * MathF.Sin(u * MathF.PI)), 1 - 0.12f * v);
        }, tailor.Leather(tailor.Person.Trim, Anatomy.Torso), new(0, 640, 0)));

    static void Collar(Tailor tailor)
    {
        Section[] collar = [new(776, 82, 76, 84), new(752, 72, 64, 70), new(732, 80, 58, 66)];
        tailor.Sculpture.Wrap(12, 3, tailor.Leather(tailor.Person.Trim, Anatomy.Trunk), collar, (48, 32));
    }
}
