/*
 * Sews the armour as a solid figure, from the inside out: trousers and shoes, the laced trunk with
 * its breastplate, the skirt and its plates, the belt, the arms, and last the scarf. Sew drives it
 * all; Plates and Shoulder each shape a single sheet, and s_upperArm names the bone that the
 * shoulder shields follow.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class LacedArmour
{
    /// <summary>
    /// The sign of X picks the side, and a point at X = 0 counts as right.
    /// </summary>
    static readonly Follow s_upperArm = point => [new(point.X < 0 ? "L_arm" : "R_arm", 1)];

    public override void Sew(Tailor tailor)
    {
        var (attire, cloth, sculpture) = (tailor.Attire, tailor.Person.Cloth, tailor.Sculpture);
        tailor.Trousers(cloth);
        Footwear.Make(tailor);

        sculpture.Wrap(16, 5, tailor.Laced(130, 96, 5, Anatomy.Torso, isHalf: true), tailor.Shape.Trunk(728, 490, 14));
        // Over the heart lies one whole plate.
        sculpture.Wrap(14, 3, tailor.Steel(80, 36, attire.Steel, Palette.Brass.Lighter(0.2f), Anatomy.Torso), tailor.Shape.Trunk(730, 634, 21));
        tailor.Skirt(new(cloth.Lighter(0.06f), attire.Steel) { Folds = 8, Hem = 0.05f }, 18, 4,
            [new(500, 98, 82, 82), new(420, 116, 98, 102), new(attire.Hem ?? 150, 156, 128, 138)], folds: 0.09f);
        var plates = tailor.Laced(52, 56, 3, Anatomy.Skirt);
        // The middles stand at 30, 90 and so on to 330. Each plate reaches 27 to either side, so
        // the first runs from 3 to 57, the next from 63, and a gap of 6 lets them part.
        for (var plate = 0; plate < 6; plate++) Plates(sculpture, plates, 30 + plate * 60, 27);
        tailor.Belt(cloth.Lighter(0.1f), 26, new(498, 106, 88, 88), hasBuckle: false);

        var sleeve = tailor.Creased(50, 50, cloth.Lighter(0.12f), Anatomy.Limb);
        var steel = tailor.Steel(60, 44, attire.Steel.Lighter(0.12f), Palette.Brass, Anatomy.Limb);
        var shoulder = tailor.Laced(56, 60, 3, s_upperArm);
        sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.9f, 8, 5, 10, 44, 41, 38, 34, 30);
            // The steel ends at 42, around a sleeve that has narrowed to 30 there.
            tailor.Shape.Sleeve(steel, 1.2f, 1.92f, 8, 3, 36, 41, 39, 42);
            Shoulder(sculpture, shoulder);
        });
        Scarf.Wind(tailor, tailor.Person.Trim);
        Scarf.Fly(tailor, tailor.Person.Trim.Lighter(0.08f));
    }

    /// <summary>Hangs from the belt.</summary>
    static void Plates(Sculpture sculpture, Look look, float middle, float half)
    {
        Section[] sections = [new(490, 110, 93, 93), new(430, 134, 112, 116), new(345, 158, 132, 140)];
        // u from 0 to 1 becomes -1 to 1 around the middle. X and Z grow by 2 % to lift the plate
        // off its sections, while the height stays.
        sculpture.Sheet(Spline.Even(2), Spline.Even(2), (u, v) => Section.At(sections, v).Edge(middle + (u * 2 - 1) * half) * new Vector3(1.02f, 1, 1.02f), look, new(0, 440, 0));
    }

    /// <summary>A broad shield of plates on the outer side of the upper arm.</summary>
    static void Shoulder(Sculpture sculpture, Look look)
    {
        // The direction of the arm turned by a quarter in the XY plane, so it points straight away
        // from the arm.
        var out_ = new Vector3(-Anatomy.Arm.Y, Anatomy.Arm.X, 0);
        sculpture.Sheet(Spline.Even(5), Spline.Even(3), (u, v) =>
        {
            var across = u * 2 - 1;
            var along = BodyShape.OnArm(-0.4f + 1.34f * v);
            // The upper edge bends over the shoulder.
            return along + out_ * (58 + 16 * v - 16 * across * across - 28 * (1 - v) * (1 - v)) + Vector3.UnitZ * (across * (64 + 12 * v));
        }, look, BodyShape.OnArm(0.3f));
    }
}
