/*
 * Sets up one battle field ringed by spectators: the overrides give light, ground, moon and
 * drifting specks, and Build, handed to the base as the field's builder, puts in the scenery.
 * Build raises the drum's stage, has Row make four tiers on both sides, then adds fires, banners
 * and lanterns. A side of -1 is left and red, 1 is right and blue.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>"Everybody has come to watch." A ring of sand between full stands, and the drum that begins each bout.</summary>
sealed class Arena() : Place(new Field(Approach.Side, Build))
{
    protected override Night Night { get; } = new(
        new(0.075f, 0.08f, 0.22f), new(0.09f, 0.055f, 0.09f), new(0.12f, 0.15f, 0.34f), Vector3.Normalize(new(-0.4f, 0.8f, -0.2f)),
        0x504484, 0x2c2c68, [0x0c0a28, 0x1c1644, 0x30245c, 0x4c3870, 0x6c5080])
    {
        OnPeople = new(0.64f, 0.55f, 0.52f),
    };

    protected override Land Land { get; } = new(Paving.Earth, 5, static (x, z) =>
    {
        // The ring is drawn with a rope of straw.
        var distance = MathF.Sqrt(x * x / 2.3f + (z - 1) * (z - 1));
        // Dividing x² by 2.3 makes the ring an ellipse round (0, 1): at distance 5.6 it reaches
        // 8.5 metres to each side, but only 5.6 in depth.
        var ring = Spline.Smooth(0.26f, 0.12f, MathF.Abs(distance - 5.6f));
        var sand = Vector3.Lerp(new(0.62f, 0.54f, 0.50f), new(0.98f, 0.84f, 0.68f), Spline.Smooth(6.4f, 5, distance));
        return new(Vector3.Lerp(sand * (0.86f + 0.24f * Noise.Rough(x * 0.4f, z * 0.4f)), new(1.25f, 1.08f, 0.80f), ring), 1);
    })
    {
        Height = static (_, _) => 0,
    };

    protected override (Vector3 Place, float Size) Moon => (new(-65, 28, 385), 10);

    protected override (int Count, float Size, Color Color, Vector3 Way) Drift => (90, 0.05f, new(1, 0.78f, 0.45f, 0.4f), new(0.2f, -0.35f, 0));

    static void Build(Scenery arena)
    {
        arena.Solids.Box(new(0, 0, 12.6f), new(7.4f, 1.5f, 3.4f), arena.Of(Timber.Planks), 6);
        arena.Drum(new(0, 1.5f, 12.4f), 1.1f);
        arena.Roof(new(0, 5.05f, 12.6f), new(3.7f, 2), new(2.2f, 0.2f), 1, 0.35f);
        foreach (var x in new[] { -3.1f, 3.1f }) arena.Solids.Box(new(x, 1.5f, 11.2f), new(0.22f, 3.6f, 0.22f), arena.Of(Mountain.RedWood));

        // Stands all round, each row higher than the one before it.
        for (var row = 0; row < 4; row++)
            foreach (var side in new[] { -1, 1 }) Row(arena, side, row);
        foreach (var side in new[] { -1, 1 })
        {
            arena.FireBasket(new(side * 4.9f, 0, 8.6f), 9);
            for (var pole = 0; pole < 3; pole++)
                arena.Banner(new(side * (5.6f + pole * 1.9f), 0, 11.4f - pole * 1.1f), 5.6f, side, side < 0 ? Festival.RedBanner : Festival.BlueBanner);
            arena.LanternRope(new(side * 3.1f, 5, 11), new(side * 12.5f, 4.9f, 10), 6, 0.6f);
        }

        arena.Round(arena.OfCard(Distance.Roofs), 34, 0, 6.5f, 12);
        arena.LightFighters(5, height: 4, size: 1.8f);
    }

    static void Row(Scenery arena, int side, int row)
    {
        // Both halves run the same way round, so their patches face alike. Each stops 0.14 radians
        // short of the far middle, which leaves about 1.75 metres free to either side where the
        // stage stands.
        var (from, to) = (side < 0 ? (MathF.PI, 0.14f) : (-0.14f, -MathF.PI));
        // Whoever is for the red ones sits at the left.
        if (row == 0) arena.Solids.Patch(21, 1, (u, v) => At(u, 0.1f + 0.75f * v, -0.06f), arena.Of(side < 0 ? Festival.RedCurtain : Festival.BlueCurtain), 21);
        // Two rows of squares make a step: v = 0 is the ground, 0.5 the front edge, 1 the back,
        // 1.2 metres further out, just where the next row begins.
        arena.Solids.Patch(21, 2, (u, v) => At(u, v == 0 ? 0 : 0.62f * (row + 1), v > 0.6f ? 1.2f : 0), arena.Of(Timber.Planks), 21);
        arena.Cards.Patch(21, 1, (u, v) => At(u, 0.55f * (row + 1) - 0.1f + v * 1.15f, 0.3f), arena.OfCard(side < 0 ? Festival.RedCrowd : Festival.BlueCrowd, 1.3f, sway: _ => 0.12f), 7);

        Vector3 At(float u, float height, float back)
        {
            var (sin, cos) = MathF.SinCos(-(from + (to - from) * u));
            var distance = 11.6f + row * 1.2f + back;
            // The wide camera stands within them.
            var behind = Math.Max(-cos, 0);
            // Straight behind the viewer behind is 1, so the first row lies at z = -(11.6 + 11) +
            // 0.6 = -22 there, beyond the wide camera at -17.2.
            return new(sin * distance * (1.08f + behind * 0.5f), height, cos * (distance + behind * 11) + 0.6f);
        }
    }
}
