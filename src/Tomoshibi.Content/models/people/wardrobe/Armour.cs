/*
 * Dresses a person in plate armour by adding piece after piece to the sculpture that the tailor
 * holds. Sew makes the layers of trunk and hips and leaves hip plates, arms and neck to Tasset,
 * Arm and Scarf, which add to the same sculpture. If the attire names no colour for legs or cape,
 * the person's cloth gives it. Steel is made anew for torso, hips and arms, since a look is tied
 * to the part of the body it follows.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Plates over cloth, and a cape: for those who stand in the way.</summary>
static class Armour
{
    public static void Sew(Tailor tailor)
    {
        var (attire, trim, sculpture) = (tailor.Attire, tailor.Person.Trim, tailor.Sculpture);
        var cape = attire.Cape ?? tailor.Person.Cloth;
        var gold = Palette.Brass.Lighter(0.2f);
        tailor.Trousers(attire.Legs ?? tailor.Person.Cloth.Darker(0.2f));
        Footwear.Make(tailor, trim, 190);

        var steel = tailor.Steel(90, 80, attire.Steel, gold, Anatomy.Torso);
        var chest = tailor.Shape.Trunk(728, 500, 15);
        // A ridge runs down the middle.
        sculpture.Wrap(16, 5, steel, chest, swell: (angle, v) => 0.1f * MathF.Exp(-MathF.Pow((angle > 180 ? angle - 360 : angle) / 13, 2)));

        // Under the plates hangs a cloth.
        tailor.Skirt(new(cape, gold) { Hem = 0.14f, Sign = attire.Sign, Folds = 4 }, 16, 4,
            [new(500, 100, 84, 84), new(420, 118, 98, 102), new(attire.Hem ?? 300, 146, 122, 130)], folds: 0.05f);
        var tasset = tailor.Steel(50, 50, attire.Steel, gold, Anatomy.Skirt);
        // The middles lie at 36, 108, 180, 252 and 324 degrees. With 33 to either side, six
        // degrees stay open between plates at the top, also right in front, from 357 to 3.
        for (var plate = 0; plate < 5; plate++) Tasset(sculpture, tasset, 36 + plate * 72, 33);

        tailor.Belt(new(0x70, 0x48, 0x34), 38, new(498, 112, 91, 91));
        sculpture.OnBothSides(() => Arm(tailor, gold));

        tailor.Garment(new(cape, gold) { Hem = 0.09f, Edge = 0.07f, HasFlame = true, Sign = attire.Sign }, Anatomy.Cape, 16, 7,
            [new(715, 128, 84, 100), new(600, 162, 110, 142), new(420, 186, 130, 176), new(205, 226, 150, 208)], 98);
        Scarf(tailor, attire.Prop == Prop.Scarf ? cape : trim);
    }

    /// <summary>One of the plates round the hips.</summary>
    static void Tasset(Sculpture sculpture, Look look, float middle, float half)
    {
        Section[] sections = [new(492, 108, 92, 92), new(430, 128, 108, 112), new(362, 146, 124, 130)];
        sculpture.Sheet(Spline.Even(3), Spline.Even(3), (u, v) =>
        {
            // The square keeps the narrowing mostly to the lower part: 33 degrees become 27.7 at
            // the edge, and the gaps grow from 6 to about 16.6.
            var narrow = 1 - 0.16f * v * v;
            var point = Section.At(sections, v).Edge(middle + (u * 2 - 1) * half * narrow);
            var bulge = 1 + 0.05f * (1 - MathF.Pow(u * 2 - 1, 2));
            // The lower edge runs into a blunt point.
            return new Vector3(point.X * bulge, point.Y - 16 * v * (1 - MathF.Abs(u * 2 - 1)), point.Z * bulge);
        }, look, new(0, 440, 0));
    }

    static void Arm(Tailor tailor, SKColor gold)
    {
        var (shape, attire) = (tailor.Shape, tailor.Attire);
        shape.Sleeve(tailor.Creased(50, 50, tailor.Person.Cloth.Darker(0.25f), Anatomy.Limb), 0.2f, 1.9f, 8, 4, 37, 35, 32, 30);
        var steel = tailor.Steel(60, 44, attire.Steel, gold, Anatomy.Limb);
        shape.Sleeve(steel, 1.12f, 1.92f, 8, 3, 34, 42, 40, 44);
        // Shoulders: a dome, and a ring that looks out below it.
        shape.Sleeve(steel, 0.2f, 0.86f, 10, 3, 50, 58, 56, 50);
        // The dome starts at 4, nearly closed. It ends at 0.52, past the ring's start at 0.2, and
        // is wider there, so the ring's upper edge stays hidden.
        shape.Sleeve(steel, -0.52f, 0.52f, 10, 5, 4, 46, 62, 66, 64);
    }

    static void Scarf(Tailor tailor, SKColor color)
    {
        var look = tailor.Leather(color, Anatomy.Trunk);
        // The wave repeats every 90 degrees, so four folds go round and meet evenly at 360; v * 60
        // makes them slant.
        tailor.Sculpture.Wrap(14, 4, look, [new(778, 64, 62, 66), new(766, 88, 86, 88), new(738, 98, 92, 94), new(720, 84, 74, 80)],
            swell: (angle, v) => 0.05f * MathF.Cos((angle + v * 60) * MathF.PI / 45));
        if (tailor.Attire.Prop != Prop.Scarf) return;

        var end = tailor.Leather(color.Lighter(0.08f), Follows.Chain(Anatomy.Scarf.Bones));
        // Places move sideways by 36, 48, 60. The second tail is taken from them and ends up on
        // the other side of the bones, at -4, -18 and -24; as it reads way[2], the chain needs at
        // least two bones.
        Vector3[] way = [.. Anatomy.Scarf.Bones.Select((bone, i) => bone.Position + new Vector3(36 + 12 * i, 0, 0)), Anatomy.Scarf.End + new Vector3(72, 0, 0)];
        tailor.Sculpture.Tube(4, 7, end, way, [20, 30, 36, 42], 0.2f, Vector3.UnitZ);
        tailor.Sculpture.Tube(4, 5, end, [way[0] - new Vector3(40, 0, 0), way[1] - new Vector3(66, 10, -6), way[2] - new Vector3(84, -20, -6)], [18, 28, 36], 0.2f, Vector3.UnitZ);
    }
}
