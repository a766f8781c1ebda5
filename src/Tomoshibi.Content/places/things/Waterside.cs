/*
 * Builds islands, plants, boats and buildings for scenes with water, with their lights. Larger
 * pieces build round the origin of a scenery.At frame with the front towards -Z, so their scale
 * applies to the lights' positions too; small ones add to the position they are given. Curved
 * shapes share a local function, such as Along or Hull, that gives a point on the form, and rails,
 * posts or needles are hung on it, so a change there moves them all. Surfaces that must be seen
 * from both sides are drawn twice, the second time with u reversed. The one random sequence starts
 * from a fixed seed.
 */
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Places;

/// <summary>What stands and floats in still water.</summary>
static class Waterside
{
    /// <summary>A small island with level top.</summary>
    public static void Islet(this Scenery scenery, Vector3 middle, float radius)
    {
        // Middle is at the water line: the rock reaches from 0.6 below it to 0.3 above, where the
        // moss takes over at the same 0.9 of the radius.
        scenery.Solids.Turned(14, middle - new Vector3(0, 0.6f, 0), 0.9f, scenery.Of(Mountain.Rock), (0, radius * 1.08f), (0.7f, radius), (1, radius * 0.9f));
        scenery.Solids.Turned(14, middle + new Vector3(0, 0.3f, 0), 0.12f, scenery.Of(Woods.Moss), (0, radius * 0.9f), (1, 0));
        for (var i = 0; i < 4; i++)
        {
            // Shares 0.2 to 0.8 of half a turn put the reeds along the front shore.
            var (sin, cos) = MathF.SinCos((0.2f + i * 0.2f) * MathF.PI);
            // The sway counts from y 0, not from middle.
            scenery.Cards.Wall(middle + new Vector3(-cos * radius - 0.7f, 0, -sin * radius), new(1.4f, 0, 0), new(0, 0.6f, 0), scenery.OfCard(Lakeside.Reeds, sway: place => place.Y * 0.3f));
        }
    }

    /// <summary>A pine that the wind has bent, with its needles in level cushions.</summary>
    public static void Pine(this Scenery scenery, Vector3 foot, float height, float lean)
    {
        scenery.Solids.Patch(6, 6, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // The trunk thins from 1.1 to 0.1 of its measure and never closes: for a height of 5
            // the radius goes from 0.19 to 0.02.
            return Along(v) + new Vector3(-cos, 0, -sin) * height * 0.035f * (1.1f - v);
        }, scenery.Of(Woods.Bark), 2, 3);
        // At is the place along the trunk, aside the shift from it as a share, size the width. The
        // shifts change sides on the way up, so that the cushions do not hide each other.
        foreach (var (at, aside, size) in new[] { (0.5f, 0.5f, 0.62f), (0.62f, -0.55f, 0.7f), (0.78f, 0.42f, 0.74f), (0.9f, -0.3f, 0.7f), (1, 0.06f, 0.8f) })
        {
            // Higher cushions lie a little nearer to the viewer, from -0.1 to -0.15, so
            // overlapping cards do not share a plane.
            var middle = Along(at) + new Vector3(aside * height * 0.34f, 0, -0.05f - at * 0.1f);
            var half = size * height * 0.3f;
            scenery.Cards.Wall(middle - new Vector3(half, height * 0.08f, 0), new(half * 2, 0, 0), new(0, half * 0.9f, 0), scenery.OfCard(Lakeside.PineBough, sway: place => (place.Y - foot.Y) * 0.05f));
        }

        // The square bends the trunk more and more, and the sine adds a wave: with lean 1 it is
        // 0.12 of the height aside at t = 0.25, only 0.14 at 0.5 and 0.47 at the top.
        Vector3 Along(float t) => foot + new Vector3(lean * height * (0.5f * t * t + 0.09f * MathF.Sin(t * 6)), t * height, 0);
    }

    public static void FloatingLantern(this Scenery scenery, float x, float z, float water)
    {
        // The board is 0.08 thick and starts 0.04 under the water, so half of it shows.
        var foot = new Vector3(x, water - 0.04f, z);
        scenery.Solids.Box(foot, new(0.5f, 0.08f, 0.5f), scenery.Of(Timber.Beam));
        scenery.Solids.Box(foot + new Vector3(0, 0.08f, 0), new(0.36f, 0.44f, 0.36f), scenery.Of(Timber.Lantern, sway: _ => 0.5f));
        scenery.Shine(foot + new Vector3(0, 0.34f, 0), 0.5f, 0.6f);
    }

    /// <summary>Lanterns that the water carries along, to the right; more follow.</summary>
    /// <param name="gap">From one to the next, across.</param>
    public static void LanternStream(this Scenery scenery, float near, float far, float gap, float water)
    {
        const float Left = -24, Right = 13;

        // The fixed seed gives the same stream at each build. Draws alternate between the place in
        // depth and the step, so one more draw would shift all that follow.
        var random = new Random(5);
        scenery.Afloat(() =>
        {
            // Steps vary from 0.6 to 1.4 of gap: a gap of 2 gives 1.2 to 2.8 metres. Gap has to be
            // positive, or x never reaches Right.
            for (var x = Left; x < Right; x += gap * (0.6f + 0.8f * random.NextSingle()))
                scenery.FloatingLantern(x, near + (far - near) * random.NextSingle(), water);
        });
    }

    public static void LilyPad(this Scenery scenery, Vector3 middle, float radius, bool hasFlower)
    {
        // Turned with a last radius of 0 closes the pad: a cone only 0.02 high, so it looks flat.
        scenery.Solids.Turned(8, middle, 0.02f, scenery.Of(Woods.Moss, new(0.8f, 1.05f, 0.85f)), (0, radius), (1, 0));
        // The flower widens to 0.17 at four fifths of its height and then closes.
        if (hasFlower) scenery.Solids.Turned(6, middle, 0.24f, scenery.Of(Timber.Chalk, new(1.3f, 0.85f, 1.05f)), (0, 0.04f), (0.8f, 0.17f), (1, 0));
    }

    /// <summary>A frog of stone, with a coin in its mouth. 3 metres high.</summary>
    public static void Frog(this Scenery scenery, Vector3 foot, float size, bool isGolden) => scenery.At(foot, 0, () =>
    {
        // Gold or green is only a tint on the same stone. The pale parts are derived from it and
        // follow along.
        var skin = scenery.Of(Timber.Stone, isGolden ? new(1.35f, 1.02f, 0.45f) : new(0.72f, 1.02f, 0.74f));
        var (pale, dark) = (skin with { Color = skin.Color * 1.2f }, scenery.Of(Timber.Beam, new(0.2f)));
        scenery.Solids.Ball(16, 10, skin, new(0, 1.2f, 0.1f), new(1.5f, 1.15f, 1.35f));
        scenery.Solids.Ball(16, 10, skin, new(0, 2.05f, -0.45f), new(1.22f, 0.72f, 0.95f));
        // The belly is a second ball within the body. Its front is at -1.42, the body's at -1.25,
        // so it shows only there.
        scenery.Solids.Ball(14, 8, pale, new(0, 1.1f, -0.42f), new(1.12f, 0.95f, 1));
        foreach (var side in new[] { -1, 1 })
        {
            // Lid, eye and pupil are balls inside each other, each moved forward so that it looks
            // out of the last: their fronts are at -0.96, -1.06 and -1.11.
            scenery.Solids.Ball(10, 7, skin, new(side * 0.62f, 2.66f, -0.6f), new(0.36f));
            scenery.Solids.Ball(8, 5, pale, new(side * 0.64f, 2.7f, -0.84f), new(0.22f));
            scenery.Solids.Ball(6, 4, dark, new(side * 0.64f, 2.7f, -1), new(0.11f));
            scenery.Solids.Ball(10, 7, skin, new(side * 1.36f, 0.55f, 0.1f), new(0.62f, 0.6f, 1));
            scenery.Solids.Ball(8, 6, skin, new(side * 0.72f, 0.52f, -1.05f), new(0.27f, 0.62f, 0.32f));
            scenery.Solids.Ball(8, 5, skin, new(side * 0.8f, 0.08f, -1.35f), new(0.42f, 0.13f, 0.42f));
        }

        // It holds the coin between its lips.
        scenery.Solids.Patch(12, 1, (u, v) => new Vector3((u * 2 - 1) * 0.98f, 1.86f + 0.2f * MathF.Pow(u * 2 - 1, 2) + v * 0.06f, -0.47f - 0.97f * MathF.Sqrt(1 - 0.66f * MathF.Pow(u * 2 - 1, 2))), dark, 4);
        // The frame's origin is the middle of the coin, at the height of the mouth. With the 0.06
        // the disc lies at -1.46, just before the lips at -1.44.
        scenery.At(new(0, 1.86f, -1.4f), 0, () => scenery.Solids.Patch(14, 1, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // V = 0 is the rim and v = 1 the middle, where the ring shrinks to a point.
            return new Vector3(-cos, -sin, 0) * (0.42f * (1 - v)) - new Vector3(0, 0, 0.06f);
        }, scenery.Of(Timber.Lantern, new(1.05f, 1.15f, 0.9f))));
        scenery.Shine(new(0, 1.6f, -2.9f), 5, glow: 0);
        scenery.Glow(new(0, 1.86f, -1.5f), 0.9f, 0.4f);
    }, size);

    /// <summary>A fishing boat at rest, its sail rolled up and its lantern lit.</summary>
    public static void Boat(this Scenery scenery, Vector3 place, float turn, float size) => scenery.At(place, turn, () =>
    {
        const float Half = 2.1f;
        var (planks, wood) = (scenery.Of(Timber.Planks), scenery.Of(Timber.Beam));
        foreach (var side in new[] { -1, 1 })
        {
            // Outer and inner face.
            foreach (var face in new[] { -1, 1 })
                scenery.Solids.Patch(8, 2, (u, v) => Hull(face == side ? 1 - u : u, v, side), planks, 4);
            // A flat rim, a tenth of the hull's half width. V is reversed on one side so that both
            // strips run towards -Z and face the same way, up.
            scenery.Solids.Patch(8, 1, (u, v) => Hull(u, 1, side) * new Vector3(1, 1, 1 - 0.1f * (side < 0 ? 1 - v : v)) + new Vector3(0, 0.02f, 0), wood, 4);
        }

        // The hull has no bottom of its own: its two sides are 0.9 apart at the lower edge
        // amidships. This floor covers the gap.
        scenery.Solids.Wall(new(-1.5f, 0.3f, -0.55f), new(3, 0, 0), new(0, 0, 1.1f), planks, 3);
        scenery.Solids.Turned(6, new(0.2f, 0.2f, 0), 3.1f, wood, (0, 0.08f), (1, 0.05f));
        scenery.Solids.Patch(6, 5, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            // The rolled sail is a tube 0.15 in radius that climbs 0.35 along its length and
            // crosses the mast at about 2.54.
            return new Vector3(-1.3f + v * 2.8f, 2.35f + v * 0.35f, 0) + new Vector3(0, -sin, -cos) * 0.15f;
        }, scenery.Of(Cloth.Cover), 2);
        scenery.Lantern(new(-1.75f, 1.35f, 0), 2.2f, 0.95f);

        static Vector3 Hull(float u, float v, int side)
        {
            var along = u * 2 - 1;
            // The root brings both sides together at bow and stern. Amidships the half width grows
            // from 0.45 below to 0.9 at the rim. Max keeps rounding from giving a root of less
            // than zero.
            var belly = MathF.Sqrt(Math.Max(1 - along * along, 0)) * (0.45f + 0.45f * v);
            // The rim is longer than the bottom, 2.1 against 1.81 to each end, and rises from 0.65
            // amidships to 1.1 at the tips.
            return new(along * Half * (0.86f + 0.14f * v), -0.3f + v * 0.95f + along * along * 0.45f * v, side * belly);
        }
    }, size);

    /// <summary>Two storeys on an island, all lit, with a bridge that leads there. 6 metres high.</summary>
    public static void Pavilion(this Scenery scenery, Vector3 middle, float scale) => scenery.At(middle, 0, () =>
    {
        // Storeys are stacked by hand: base to 0.7, walls to 2.6, roof at 2.7, upper walls from
        // 3.3 to 4.4. The bridge is not built here; that is what Bridge is for.
        var red = scenery.Of(Mountain.RedWood);
        scenery.Islet(default, 4.6f);
        scenery.Solids.Box(new(0, 0.3f, 0), new(5.4f, 0.4f, 4.6f), scenery.Of(Timber.Stone), 5);
        scenery.Solids.Box(new(0, 0.7f, 0), new(3.7f, 1.9f, 3), scenery.Of(Timber.Beam), 3);
        for (var i = 0; i < 4; i++)
        {
            // Four windows of 0.84 at steps of 0.92 reach from -1.8 to 1.8. They lie 0.04 before
            // the wall, and the posts stand further out under the eaves.
            scenery.Solids.Wall(new(-1.8f + i * 0.92f, 0.78f, -1.54f), new(0.84f, 0, 0), new(0, 1.7f, 0), scenery.Of(Timber.Window));
            scenery.Solids.Turned(6, new(-2.25f + i * 1.5f, 0.7f, -1.95f), 2, red, (0, 0.12f), (1, 0.11f));
        }

        // This roof ends at 3.5, above the foot of the upper storey at 3.3, and its wide upper end
        // lets that storey through.
        scenery.Roof(new(0, 2.7f, 0), new(3.4f, 2.9f), new(1.5f, 1.2f), 0.8f, 0.5f, Lakeside.GreenTiles);
        scenery.Solids.Box(new(0, 3.3f, 0), new(2.5f, 1.1f, 2), scenery.Of(Timber.Beam), 2);
        for (var i = 0; i < 3; i++)
            scenery.Solids.Wall(new(-1.16f + i * 0.8f, 3.45f, -1.04f), new(0.72f, 0, 0), new(0, 0.8f, 0), scenery.Of(Timber.Window));
        // With a ridge of only 0.06 the roof runs to a point at 5.7. The ornament starts at 5.65
        // and so covers the opening.
        scenery.Roof(new(0, 4.4f, 0), new(2.4f, 2.1f), new(0.06f), 1.3f, 0.5f, Lakeside.GreenTiles);
        scenery.Solids.Turned(6, new(0, 5.65f, 0), 0.6f, scenery.Of(Timber.Lantern), (0, 0.1f), (0.4f, 0.13f), (1, 0));
        scenery.Shine(new(-1.2f, 1.5f, -2.6f), 3.4f, 2.2f);
        scenery.Shine(new(1.2f, 1.5f, -2.6f), 3.4f, 2.2f);
        scenery.Glow(new(0, 3.9f, -1.3f), 1.8f, 0.4f);
    }, scale);

    /// <summary>A red bridge that rises in its middle.</summary>
    public static void Bridge(this Scenery scenery, Vector3 from, Vector3 to, float width = 1.9f)
    {
        // Posts counts the spaces, not the posts: 10 metres give 5 spaces and 6 posts on each
        // side. At least two spaces leave room for a lantern between the ends.
        var (wood, red, posts) = (scenery.Of(Timber.Planks, new(1.2f)), scenery.Of(Mountain.RedWood), Math.Max((int)(Vector3.Distance(from, to) / 2), 2));
        // The width is laid along x whatever the direction, so a bridge should lead mainly along
        // z.
        scenery.Solids.Patch(1, 12, (u, v) => Along(v) + new Vector3((u - 0.5f) * width, 0, 0), wood, 1, 6);
        foreach (var side in new[] { -1, 1 })
        {
            var x = side * width / 2;
            // Handrail, lower rail and the edge of the deck. Both faces of each follow Along, one
            // of them backwards.
            foreach (var (height, thick) in new[] { (0.62f, 0.1f), (0.3f, 0.06f), (-0.12f, 0.22f) })
                foreach (var face in new[] { -1, 1 })
                    scenery.Solids.Patch(10, 1, (u, v) => Along(face > 0 ? u : 1 - u) + new Vector3(x + face * 0.05f, height + v * thick, 0), red, 5);
            // The loop includes both ends, so posts stand at from and to. The cast keeps the share
            // a fraction.
            for (var i = 0; i <= posts; i++) scenery.Solids.Box(Along((float)i / posts) + new Vector3(x, -0.2f, 0), new(0.15f, 1.02f, 0.15f), red);
            // Lanterns take odd posts only and never the last: with 5 spaces they hang at 1 and 3.
            for (var i = 1; i < posts; i += 2) scenery.Lantern(Along((float)i / posts) + new Vector3(x, 1.15f, 0), 1.6f, 0.8f);
        }

        // Half a sine wave adds nothing at the ends and 0.09 of the length in the middle: 10
        // metres rise by 0.9.
        Vector3 Along(float t) => Vector3.Lerp(from, to, t) + new Vector3(0, MathF.Sin(t * MathF.PI) * Vector3.Distance(from, to) * 0.09f, 0);
    }

    /// <summary>A gate without doors that stands in the water. 6 metres high.</summary>
    public static void WaterGate(this Scenery scenery, Vector3 foot, float scale) => scenery.At(foot, 0, () =>
    {
        var (red, dark) = (scenery.Of(Mountain.RedWood), scenery.Of(Timber.Beam, new(0.7f)));
        foreach (var side in new[] { -1, 1 })
        {
            // Foot is the water line. The pillars start 0.8 under it, as do the dark sleeves,
            // which are wider and end at 0.4, where the water would wet them.
            scenery.Solids.Turned(10, new(side * 2.7f, -0.8f, 0), 6.1f, red, (0, 0.42f), (0.2f, 0.36f), (1, 0.3f));
            scenery.Solids.Turned(10, new(side * 2.7f, -0.8f, 0), 1.2f, dark, (0, 0.5f), (1, 0.44f));
            foreach (var z in new[] { -1.1f, 1.1f }) scenery.Solids.Turned(6, new(side * 2.7f, -0.8f, z), 2.9f, red, (0, 0.2f), (1, 0.16f));
        }

        scenery.Solids.Box(new(0, 3.9f, 0), new(6.8f, 0.36f, 0.34f), red, 6);
        // The block fills the space between the beam, which ends at 4.26, and the lintel, which
        // starts at 5.15.
        scenery.Solids.Box(new(0, 4.26f, -0.02f), new(0.6f, 0.95f, 0.3f), dark);
        // The dark lintel starts where the red one ends, at 5.49. The third power leaves the
        // middle straight and lifts the tips by 0.4; halfway out it is only 0.05.
        foreach (var (height, half, thick, look) in new[] { (5.15f, 3.9f, 0.34f, red), (5.49f, 4.25f, 0.22f, dark) })
            foreach (var face in new[] { -1, 1 })
                scenery.Solids.Patch(10, 1, (u, v) => new Vector3(face * (1 - u * 2) * half, height + v * thick + 0.4f * MathF.Pow(MathF.Abs(u * 2 - 1), 3), face * 0.32f), look, 5);
        // The lid repeats the curve and half length of the dark lintel at its top, 5.49 + 0.22, so
        // they have to change together.
        scenery.Solids.Patch(10, 1, (u, v) => new Vector3((u * 2 - 1) * 4.25f, 5.71f + 0.4f * MathF.Pow(MathF.Abs(u * 2 - 1), 3), (v - 0.5f) * 0.7f), dark, 5);
        // The rope ends at 3.1 + 0.3 + 0.6 = 4, inside the beam that starts at 3.9.
        scenery.HangingLantern(new(0, 3.1f, -0.1f), 0.6f);
        scenery.Shine(new(0, 2.9f, -1), 5, glow: 0);
    }, scale);
}
