/*
 * Builds the open coat in 3D by handing rings of the body, looks and details to a Tailor. Sew
 * works from trousers and shoes outwards to the sleeves, and passes the same rings on wherever two
 * pieces must lie against each other. Heights count upwards here, so the hem has a smaller number
 * than the belt, unlike in the painted view. The protected helpers each add one piece and keep
 * nothing themselves.
 */
using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

partial class Coat
{
    static readonly SKColor s_shirt = new(0xee, 0xe4, 0xd2);

    public override void Sew(Tailor tailor)
    {
        var (color, trim) = (tailor.Person.Cloth, tailor.Person.Trim);
        tailor.Trousers(tailor.Attire.Legs ?? color.Darker(0.3f));
        Footwear.Make(tailor, trim);
        Inside(tailor, tailor.Attire.Under ?? s_shirt, trim);

        // The coat and its lapels both use these rings, so that the lapels follow the chest's
        // curve.
        var chest = tailor.Shape.Trunk(742, 495, 13);
        tailor.Garment(new(color, trim) { Folds = 2, FoldsFrom = 0.4f, Edge = 0.08f, Details = canvas => canvas.Pocket(color, trim, 62, 150, 42) }, Anatomy.Torso, 16, 5, chest, (34, 13), 0);
        var hem = tailor.Attire.Hem ?? 205;
        // The third ring lies halfway between 430 and the hem, so a hem of 230 puts it at 330. The
        // rings must go on downwards, which needs a hem below 430.
        Section[] tails = [new(505, 96, 82, 84), new(430, 120, 102, 108), new((430 + hem) / 2, 156, 130, 140), new(hem, 184, 152, 166)];
        tailor.Skirt(new(color, trim) { Hem = 0.08f, Edge = 0.08f, Sign = tailor.Attire.Sign, Details = canvas => canvas.Pocket(color, trim, 92, 64, 66) }, 18, 5, tails, (13, 24));
        // Takes the same rings, counts and opening as the skirt above, so that the lining stays on
        // its inner side. Change them together.
        tailor.Lining(trim.Darker(0.25f), Anatomy.Skirt, 18, 5, tails, (13, 24));
        tailor.Belt(new(0x7c, 0x4c, 0x34), 34, new(500, 97, 83, 84));
        Lapels(tailor, chest, 40);
        Collar(tailor);
        Sleeves(tailor);
    }

    /// <summary>What the open coat shows: a shirt, and buttons.</summary>
    protected static void Inside(Tailor tailor, SKColor color, SKColor buttons) =>
        tailor.Garment(new(color, buttons)
        {
            Folds = 0,
            Details = canvas =>
            {
                using var shirt = Brush.Path("M-20 -20 H40 L0 128 H-20 Z");
                canvas.Fill(shirt, s_shirt);
                // Buttons belong to a waistcoat. If the colour is that of the shirt, there is
                // none, and they are left out.
                if (color != s_shirt) canvas.Buttons(buttons, 150, 300, 5);
            },
        }, Anatomy.Torso, 12, 5, tailor.Shape.Trunk(745, 400, 7), folds: 0, hasHem: false);

    /// <param name="width">How far they reach over the chest.</param>
    protected static void Lapels(Tailor tailor, Section[] chest, float width) => tailor.Sculpture.OnBothSides(() =>
        tailor.Sculpture.Sheet([0, 0.5f, 1], Spline.Even(5), (u, v) =>
        {
            // The inner edge moves from 36 to 14 on the way down. With a width of 40 the outer
            // edge starts at 56, reaches about 69 at v = 0.34 and meets the inner one at 14.
            var inner = 36 - 22 * v;
            // Broadest at a third of its length, where it runs into a point.
            var broad = v < 0.34f ? 0.5f + v * 1.5f : 1.01f * (1 - v) / 0.66f;
            var point = BodyShape.SectionAt(chest, 738 - 190 * v + (v is > 0.1f and < 0.5f ? 10 * u : 0)).Edge(inner + width * broad * u);
            // Pushes the felt away from the body, by 4 at its edges and 9 in the middle. The point
            // mustn't lie on the vertical axis, where there is no direction to push.
            return new(point + Vector3.Normalize(point with { Y = 0 }) * (4 + 5 * MathF.Sin(u * MathF.PI)), 1 - 0.12f * v);
        }, tailor.Felt(tailor.Person.Trim, Anatomy.Torso), new(0, 640, 0)));

    protected static void Collar(Tailor tailor)
    {
        Section[] collar = [new(780, 92, 84, 92), new(754, 78, 68, 74), new(732, 80, 58, 66)];
        tailor.Sculpture.Wrap(12, 3, tailor.Felt(tailor.Person.Trim, Anatomy.Trunk), collar, (48, 32));
    }

    /// <summary>What sticks in loops below the left lapel: cartridges, pencils.</summary>
    protected static void Loops(Tailor tailor, params ReadOnlySpan<SKColor> sticks)
    {
        for (var i = 0; i < sticks.Length; i++)
        {
            var place = BodyShape.SectionAt(tailor.Shape.Trunk(742, 495, 20), 610).Edge(-38 - i * 11);
            // Fetched outside the lambda below, because a lambda can't capture a span.
            var look = tailor.Plain(sticks[i], Anatomy.Torso);
            tailor.Sculpture.Within(Matrix4x4.CreateTranslation(place), () => tailor.Sculpture.Wrap(5, 2, look, [new(24, 0), new(18, 8), new(-20, 8)]));
        }
    }

    protected static void Sleeves(Tailor tailor)
    {
        var sleeve = tailor.Creased(60, 56, tailor.Person.Cloth, Anatomy.Limb);
        tailor.Sculpture.OnBothSides(() =>
        {
            tailor.Shape.Sleeve(sleeve, -0.3f, 1.84f, 8, 6, 10, 44, 39, 35, 34, 35);
            // The cuff starts at 1.45, before the sleeve ends at 1.84, and reaches a little beyond
            // it to 1.9.
            tailor.Shape.Sleeve(tailor.Felt(tailor.Person.Trim, Anatomy.Limb), 1.45f, 1.9f, 8, 3, 35, 43, 46, 47, 20);
        });
    }
}
