using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

/// <summary>Crossed over the chest, held by a sash with a bow, and with an apron, as who works wears it. Richer robes are made of the same parts.</summary>
partial class Robe
{
    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        WithoutSleeves(tailor, new(color, trim) { Folds = 2, FoldsFrom = 0.3f }, new(color, trim) { Hem = 0.11f, Sign = tailor.Attire.Sign, Details = canvas => canvas.Apron() });
        Sleeves(tailor, tailor.Creased(70, 60, color, Anatomy.Limb));
    }

    public static void WithoutSleeves(Tailor tailor, Fabric chest, Fabric skirt)
    {
        Footwear.Make(tailor);
        tailor.Garment(chest, Anatomy.Torso, 14, 5, tailor.Shape.Trunk(742, 490, 7), folds: 0, hasHem: false);
        tailor.Skirt(skirt, 20, 6, [new(530, 86, 72, 70), new(430, 106, 88, 94), new(260, 136, 114, 124), new(tailor.Attire.Hem ?? 85, 170, 144, 154)], folds: 0.06f);
        Cross(tailor, chest.Trim);
        tailor.Belt(chest.Trim.Darker(0.08f), 84, new(520, 92, 78, 76), hasBuckle: false);
        Bow(tailor, tailor.Felt(chest.Trim, Anatomy.Skirt), new(0, 528, -92), -1, 62);
    }

    /// <summary>Wide ones, lined with the trim's colour.</summary>
    public static void Sleeves(Tailor tailor, Look sleeve)
    {
        var lining = tailor.Felt(tailor.Person.Trim, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.76f, 10, 6, 10, 44, 46, 58, 78);
            tailor.Shape.Sleeve(lining, 1.72f, 1.86f, 10, 2, 76, 82, 72);
            tailor.Shape.Mouth(lining, 1.86f, 72);
        });
    }

    /// <summary>The bands of the collar: the left side lies over the right.</summary>
    public static void Cross(Tailor tailor, SKColor color)
    {
        var band = tailor.Felt(color, Anatomy.Trunk);
        var outer = tailor.Shape.Trunk(760, 490, 17);
        tailor.Strap(band, 27, outer, 6, (62, 748), (34, 715), (6, 650), (-22, 585), (-34, 540));
        tailor.Strap(band, 27, Array.ConvertAll(outer, section => Tailor.Grown(section, 3)), 6, (-62, 748), (-34, 715), (-6, 650), (22, 585), (34, 540));
    }

    /// <summary>Two loops and two ends.</summary>
    public static void Bow(Tailor tailor, Look look, Vector3 knot, int forward, float size) => tailor.Sculpture.Within(
        Matrix4x4.CreateScale(1, 1, forward) * Matrix4x4.CreateTranslation(knot), () =>
        {
            tailor.Sculpture.OnBothSides(() =>
            {
                tailor.Sculpture.Tube(5, 3, look, [new(0, 0, 4), new(size * 0.55f, size * 0.18f, 12), new(size, size * 0.05f, 4)], [size * 0.1f, size * 0.36f, size * 0.24f], 0.4f, Vector3.UnitZ);
                tailor.Sculpture.Tube(3, 2, look, [new(0, 0, 6), new(size * 0.3f, -size * 0.5f, 10), new(size * 0.42f, -size * 1.05f, 8)], [size * 0.08f, size * 0.17f, size * 0.2f], 0.25f, Vector3.UnitZ);
            });
            tailor.Sculpture.Ball(5, 3, look, new(0, 0, 9), new(size * 0.17f, size * 0.18f, 10));
        });
}
