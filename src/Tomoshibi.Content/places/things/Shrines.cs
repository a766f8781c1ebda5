/*
 * Builds stonework for the wayside, a signpost and a roped tree, most of them with lights of their
 * own. Some methods build round the origin of a scenery.At frame with the front towards -Z;
 * SacredTree and HangingLantern add to the position they are given. In stacked pieces a part
 * starts where the one below ends or a little inside it, so a changed height has to be carried
 * upwards by hand. No state is kept.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What people have put up so that a light burns there.</summary>
static class Shrines
{
    public static void StoneLantern(this Scenery scenery, Vector3 foot, float size, float snow = 0) => scenery.At(foot, 0, () =>
    {
        // Snow blends from 0, plain stone, to 1, about 1.6 times as bright, and touches only the
        // roof.
        var (stone, roof) = (scenery.Of(Timber.Stone), scenery.Of(Timber.Stone, Vector3.Lerp(Vector3.One, new(1.6f, 1.66f, 1.62f), snow)));
        scenery.Solids.Box(default, new(0.72f, 0.14f, 0.72f), stone);
        scenery.Solids.Turned(6, new(0, 0.14f, 0), 0.62f, stone, (0, 0.16f), (0.5f, 0.11f), (1, 0.19f));
        scenery.Solids.Box(new(0, 0.76f, 0), new(0.58f, 0.08f, 0.58f), stone);
        // The posts stand out 0.045 from this lit box at its corners and so frame the light. The
        // Shine is at the box's middle height, but before its front.
        scenery.Solids.Box(new(0, 0.84f, 0), new(0.38f, 0.32f, 0.38f), scenery.Of(Timber.Window));
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 }) scenery.Solids.Box(new(x * 0.2f, 0.84f, z * 0.2f), new(0.07f, 0.32f, 0.07f), stone);
        scenery.Solids.Turned(6, new(0, 1.16f, 0), 0.36f, roof, (0, 0.5f), (0.2f, 0.44f), (0.6f, 0.2f), (0.75f, 0.07f), (1, 0.02f));
        scenery.Shine(new(0, 1, -0.3f), 2.6f, 0.8f);
    }, size);

    /// <summary>With blank boards: letters that nobody reads have left.</summary>
    public static void Signpost(this Scenery scenery, Vector3 foot, float size = 1) => scenery.At(foot, 0, () =>
    {
        scenery.Solids.Turned(6, default, 2.5f, scenery.Of(Timber.Beam), (0, 0.09f), (1, 0.07f));
        // Side is where the board points, 1 for +X. Its frame is shifted the same way, so most of
        // the board is on that side of the post.
        foreach (var (height, side, turn) in new[] { (2.1f, 1, 12f), (1.68f, -1, -14f), (1.28f, 1, -6f) })
            scenery.At(new(side * 0.42f, height, -0.06f), turn, () => Board(side));

        // It points to its side.
        void Board(int side)
        {
            const float Half = 0.65f;
            foreach (var face in new[] { -1, 1 })
                scenery.Solids.Patch(5, 1, (u, v) =>
                {
                    // Face reverses the run of x, so that the two surfaces look away from each
                    // other.
                    var x = face * Half * (1 - 2 * u);
                    // Full height up to x * side = 0.39, then down to a point at 0.65. The five
                    // cuts put an edge exactly at 0.39; a number that misses it changes the
                    // outline.
                    var height = 0.3f * Math.Min((1 - x * side / Half) * 2.5f, 1);
                    return new Vector3(x, 0.14f + (v - 0.5f) * height, face * 0.03f);
                }, scenery.Of(Timber.Chalk, new(1.25f, 1.35f, 1.45f)));
        }
    }, size);

    /// <summary>Six small statues side by side, whom somebody has given caps against the cold.</summary>
    public static void Guardians(this Scenery scenery, Vector3 foot) => scenery.At(foot, 0, () =>
    {
        var (stone, red) = (scenery.Of(Timber.Stone, new(1.1f)), scenery.Of(Mountain.RedWood, new(0.9f, 0.6f, 0.64f)));
        scenery.Solids.Box(default, new(5.2f, 0.5f, 1.3f), scenery.Of(Timber.Stone), 5);
        for (var i = 0; i < 6; i++)
        {
            // Five steps of 0.82 make 4.1, so a start at -2.05 centres the row. The 0.5 is the top
            // of the base.
            var place = new Vector3(i * 0.82f - 2.05f, 0.5f, 0);
            scenery.Solids.Turned(8, place, 0.72f, stone, (0, 0.25f), (0.5f, 0.28f), (1, 0.15f));
            scenery.Solids.Turned(8, place + new Vector3(0, 0.34f, 0), 0.34f, red, (0, 0.33f), (1, 0.17f));
            scenery.Solids.Ball(8, 5, stone, place + new Vector3(0, 0.9f, 0), new(0.25f));
            scenery.Solids.Turned(8, place + new Vector3(0, 0.98f, 0), 0.24f, red, (0, 0.27f), (0.6f, 0.2f), (1, 0));
            scenery.Solids.Turned(5, place + new Vector3(0, 0, -0.48f), 0.16f, scenery.Of(Timber.Lantern), (0, 0.05f), (1, 0.04f));
            scenery.Glow(place + new Vector3(0, 0.2f, -0.5f), 0.4f);
        }

        // Two lights serve the whole row; a statue adds only its small Glow.
        scenery.Shine(new(-1.2f, 0.9f, -1.3f), 2.4f, glow: 0);
        scenery.Shine(new(1.2f, 0.9f, -1.3f), 2.4f, glow: 0);
    });

    /// <summary>An old tree that wears a rope with paper, and lights round its roots.</summary>
    public static void SacredTree(this Scenery scenery, Vector3 foot, float radius)
    {
        // Giant finds its own foot on the land from x and z. Foot.Y has to agree with that, or
        // rope and lights part from the trunk.
        scenery.Giant(foot.X, foot.Z, radius);
        const float Height = 2.7f;
        // The rope needs more than the trunk's own radius at 2.7: for radius 1 the trunk is 0.91
        // to 0.98 there, and the rope's inner edge is at 1.06.
        var girth = radius * 1.26f;
        scenery.Solids.Patch(18, 6, (u, v) =>
        {
            // U goes round the tree, v round the rope itself, which is 0.4 thick.
            var ((sin, cos), (up, out_)) = (MathF.SinCos(u * MathF.Tau), MathF.SinCos(v * MathF.Tau));
            return foot + new Vector3(-cos * (girth + out_ * 0.2f), Height + up * 0.2f, -sin * (girth + out_ * 0.2f));
        }, scenery.Of(Cloth.Cover, new(1.15f)), 9);
        for (var i = 0; i < 7; i++)
        {
            // Shares of half a turn, from 0.12 to 0.88, keep the papers on the front. They hang
            // 0.26 out, clear of the rope's 0.2, and sway from nothing at the top to 0.21 at the
            // lower end.
            var (sin, cos) = MathF.SinCos((0.12f + i * 0.127f) * MathF.PI);
            var top = foot + new Vector3(-cos * (girth + 0.26f), Height - 0.1f, -sin * (girth + 0.26f));
            scenery.Cards.Wall(top - new Vector3(0.24f, 0.85f, 0), new(0.48f, 0, 0), new(0, 0.85f, 0), scenery.OfCard(Distance.Paper, sway: place => (top.Y - place.Y) * 0.25f));
        }

        for (var i = 0; i < 11; i++)
        {
            // Again only the front half, but on an ellipse: radius 1 gives 2.8 across and 2.5
            // towards the field.
            var (sin, cos) = MathF.SinCos((0.06f + i * 0.088f) * MathF.PI);
            scenery.Lantern(foot + new Vector3(-cos * (radius * 2.5f + 0.3f), 0.25f, -sin * (radius * 2.1f + 0.4f)), 0.7f, 0.72f);
        }
    }

    public static void HangingLantern(this Scenery scenery, Vector3 middle, float rope)
    {
        // The box grows upwards from its place, so rope is the length above the lantern, whose
        // paper ends 0.27 above middle.
        scenery.Solids.Box(middle + new Vector3(0, 0.3f, 0), new(0.03f, rope, 0.03f), scenery.Of(Timber.Beam, new(0.5f)));
        scenery.Lantern(middle, 1);
    }
}
