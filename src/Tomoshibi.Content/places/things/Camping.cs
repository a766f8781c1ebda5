/*
 * Builds a camp from simple shapes: tent, campfire, wagon and barrel. Each method adds its shapes
 * to the scenery it is given and returns nothing. Tent and Wagon build inside scenery.At, so their
 * measures count from their own foot, whereas Campfire and Barrel add the foot themselves. The
 * tent's door and the wagon's wheels are on the side of negative Z.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What a company on its way sets up for the night.</summary>
static class Camping
{
    /// <summary>Eight panels with light inside; the door looks to the field.</summary>
    public static void Tent(this Scenery scenery, Vector3 foot, float scale = 1) => scenery.At(foot, 0, () =>
    {
        const int Panels = 8;

        for (var panel = 0; panel < Panels; panel++)
        {
            // The function below keeps the variable, not its value, and a for loop has one
            // variable for all rounds. The copy ties each panel to its own number.
            var start = panel;
            // The second one looks to the front.
            var look = scenery.Of(panel == 1 ? Cloth.TentDoor : Cloth.LitTent, new(panel is > 0 and < 4 ? 1.05f : 0.85f));
            scenery.Solids.Patch(4, 7, (u, v) =>
            {
                // The half step puts the middle of panel 1 at a quarter turn, which is straight
                // towards negative Z.
                var angle = (start + u + 0.5f) / Panels * MathF.Tau;
                // The sides curve inwards: at half height the radius is about 0.86 instead of
                // 1.15. At v = 1 it is 0, so all panels meet in one point. The sine draws the
                // cloth in by 7% between the seams.
                var radius = 2.3f * (0.94f * MathF.Pow(1 - v, 1.45f) + 0.06f * (1 - v)) * (1 - 0.07f * MathF.Sin(u * MathF.PI));
                return new Vector3(-MathF.Cos(angle) * radius, v * 3.4f, -MathF.Sin(angle) * radius);
            }, look);
        }

        scenery.Solids.Turned(5, new(0, 3.2f, 0), 1, scenery.Of(Timber.Beam), (0, 0.04f), (1, 0.03f));
        // The pennant narrows from 0.4 at the pole to 0.16 at its tip. Its sway is 0 at the pole
        // and grows outwards, so it stays fastened.
        scenery.Cards.Patch(3, 1, (u, v) => new Vector3(u * 0.8f, 4.1f - (1 - v) * 0.4f * (1 - u * 0.6f), 0), scenery.OfCard(Timber.Curtain, sway: place => Math.Max(place.X - foot.X, 0) * 0.5f));
        scenery.Spill(new(0, 0, -2), -Vector3.UnitZ, 1.5f, 3, 4.8f, 0.32f);
        scenery.Shine(new(0, 1, -2.8f), 2.5f, glow: 0);
        scenery.Glow(new(0, 0.9f, -2.3f), 2.2f, 0.4f);
    }, scale);

    public static void Campfire(this Scenery scenery, Vector3 foot)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 9f * MathF.Tau);
            // i * 40 degrees is the same angle as i ninths of a turn, so each stone turns along
            // with its place on the ring.
            scenery.At(foot + new Vector3(sin, 0, cos) * 0.62f, i * 40, () => scenery.Solids.Box(default, new(0.34f, 0.2f, 0.24f), scenery.Of(Timber.Stone)));
        }

        for (var i = 0; i < 3; i++)
            scenery.At(foot + new Vector3(0, 0.08f, 0), i * 60 + 15, () => scenery.Solids.Box(default, new(0.95f, 0.13f, 0.14f), scenery.Of(Timber.Beam)));
        scenery.Flame(foot + new Vector3(0, 0.12f, 0), 0.62f);
        scenery.Flame(foot + new Vector3(-0.24f, 0.1f, -0.1f), 0.36f);
        scenery.Flame(foot + new Vector3(0.22f, 0.1f, -0.14f), 0.32f);
        scenery.Shine(foot + new Vector3(0, 0.75f, 0), 11, 1.9f);
    }

    public static void Wagon(this Scenery scenery, Vector3 foot, float turn) => scenery.At(foot, turn, () =>
    {
        scenery.Solids.Box(new(0, 0.55f, 0), new(3, 0.5f, 1.5f), scenery.Of(Timber.Planks), 2);
        scenery.Solids.Patch(6, 6, (u, v) =>
        {
            // Half an ellipse from one side of the bed over to the other. It starts at 1.05, where
            // the bed ends (0.55 + 0.5).
            var (sin, cos) = MathF.SinCos(v * MathF.PI);
            return new Vector3((u - 0.5f) * 2.8f, 1.05f + sin * 1.15f, -cos * 0.78f);
        }, scenery.Of(Cloth.Cover), 2, 2);
        foreach (var side in new[] { -1, 1 })
            scenery.Solids.Patch(1, 4, (u, v) => new Vector3(side * 1.38f, 1.05f + v * 1.12f, side * (u * 2 - 1) * 0.76f * MathF.Sqrt(1 - v * v)), scenery.Of(Timber.Planks, new(0.35f)));
        // The wheels are flat cards just outside the bed, at -0.84 against its side at -0.75.
        foreach (var x in new[] { -0.95f, 0.95f })
            scenery.Cards.Wall(new(x - 0.55f, 0, -0.84f), new(1.1f, 0, 0), new(0, 1.1f, 0), scenery.OfCard(Cloth.Wheel));
    });

    /// <summary>
    /// Pairs of height share and radius, widest at the middle. The last pair goes to radius 0 at
    /// full height and so closes the lid.
    /// </summary>
    public static void Barrel(this Scenery scenery, Vector3 foot, float size = 1) =>
        scenery.Solids.Turned(9, foot, 0.85f * size, scenery.Of(Timber.Planks), (0, 0.28f * size), (0.5f, 0.36f * size), (1, 0.28f * size), (1, 0));
}
