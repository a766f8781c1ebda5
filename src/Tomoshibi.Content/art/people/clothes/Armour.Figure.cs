/*
 * Builds an armoured figure's clothes on the tailor's sculpture. Sew goes from trousers and shoes
 * over breastplate, skirt, hip plates and belt to the arms, the cape and the fur; Tasset, Arm and
 * Fur add their pieces to that same sculpture. The attire gives colours, sign and hem, and what it
 * leaves null falls back to the person's cloth or a fixed height.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class Armour
{
    public override void Sew(Tailor tailor)
    {
        var (attire, sculpture) = (tailor.Attire, tailor.Sculpture);
        var cape = attire.Cape ?? tailor.Person.Cloth;
        var gold = Palette.Brass.Lighter(0.2f);
        tailor.Trousers(attire.Legs ?? tailor.Person.Cloth.Darker(0.2f));
        Footwear.Make(tailor, tailor.Person.Trim, 190);

        var steel = tailor.Steel(90, 80, attire.Steel, gold, Anatomy.Torso);
        // The ridge swells these sections by 0.1 at angle 0 and by 0.037 at 13° to either side.
        // Angles over 180 turn negative, 350 into −10, so that both flanks match.
        var chest = tailor.Shape.Trunk(728, 500, 15);
        // A ridge runs down the middle.
        sculpture.Wrap(16, 5, steel, chest, swell: (angle, v) => 0.1f * MathF.Exp(-MathF.Pow((angle > 180 ? angle - 360 : angle) / 13, 2)));

        // Under the plates hangs a cloth.
        tailor.Skirt(new(cape, gold) { Hem = 0.1f, Sign = attire.Sign, Folds = 8 }, 18, 4,
            [new(500, 100, 84, 84), new(420, 118, 98, 102), new(attire.Hem ?? 240, 154, 128, 136)], folds: 0.07f);
        var tasset = tailor.Steel(36, 50, attire.Steel, gold, Anatomy.Skirt);
        // The middles lie at 36, 108, 180, 252 and 324. A plate spans 66 of its 72 degrees, which
        // leaves gaps of 6 at the top, one of them at angle 0, below the ridge.
        for (var plate = 0; plate < 5; plate++) Tasset(sculpture, tasset, 36 + plate * 72, 33);

        tailor.Belt(new(0x70, 0x48, 0x34), 38, new(498, 112, 91, 91));
        sculpture.OnBothSides(() => Arm(tailor, gold));

        Cloak.Cape(tailor, new(cape, gold) { Hem = 0.09f, Edge = 0.07f, HasFlame = true, Sign = attire.Sign }, cape.Lighter(0.08f),
            [new(715, 128, 84, 100), new(600, 162, 110, 142), new(420, 190, 134, 176), new(205, 234, 158, 208)], 94);
        Fur(tailor);
    }

    /// <summary>One of the plates round the hips.</summary>
    static void Tasset(Sculpture sculpture, Look look, float middle, float half)
    {
        // Wider than the skirt at like heights, 108 against 100 near the top, so that the plates
        // lie over the cloth. Change both together.
        Section[] sections = [new(492, 108, 92, 92), new(430, 128, 108, 112), new(362, 146, 124, 130)];
        sculpture.Sheet(Spline.Even(3), Spline.Even(3), (u, v) =>
        {
            // The half width of 33 shrinks to 32 halfway down and to 27.7 at the foot.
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
        shape.Sleeve(steel, 0.2f, 0.86f, 10, 3, 50, 60, 60, 54);
        // The dome starts almost closed, at 4, and overlaps the ring from 0.2 to 0.52, where it is
        // the wider one and hides the ring's upper edge.
        shape.Sleeve(steel, -0.52f, 0.52f, 10, 5, 4, 48, 67, 71, 69);
    }

    /// <summary>Tufts in two rows that lie over one another.</summary>
    static void Fur(Tailor tailor)
    {
        var look = tailor.Felt(new(0xee, 0xe2, 0xd2), Anatomy.Mantle);
        look = look with { Color = look.Color * 1.25f };
        tailor.Sculpture.Wrap(26, 3, look, [new(758, 92, 84, 88), new(750, 134, 112, 122), new(716, 172, 136, 142), new(684, 174, 134, 142)], swell: Tufts, cut: new(13, 26, IsPointed: true, Flare: 0.06f));
        // This row sits higher and overlaps the first one's top. In both rows the cut's numbers
        // follow the 26 or 22 of the wrap, half of it and all of it.
        tailor.Sculpture.Wrap(22, 3, look, [new(800, 70, 68, 78), new(804, 100, 96, 108), new(778, 142, 124, 134), new(744, 146, 126, 136)], swell: Tufts, cut: new(11, 22, IsPointed: true, Flare: 0.06f));

        // The factor v leaves the upper edge as it is and lets the lower one wave by up to 0.03.
        static float Tufts(float angle, float v) => 0.03f * v * MathF.Sin(angle * 0.31f);
    }
}
