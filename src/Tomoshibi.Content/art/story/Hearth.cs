/*
 * Paints the kitchen as one picture, from the valley outside to the sparks over the fire. Paint is
 * the way in, and calls the other methods in the order in which things cover each other. The room
 * is laid out in metres and goes through the shared s_view: Front, Flat and Along make boards of
 * it, Put places things that draw themselves. The night, the beam and the fire are given directly
 * in picture units. What is painted between SaveLayer and its Restore is tinted by Firelight, the
 * rest keeps its own colours. Random numbers start from fixed seeds, so boards and sparks fall
 * alike at each painting.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Household;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// お壱's kitchen, where the story begins. All lanterns of the house are dark; one small fire lights them, and the cushion
/// that is laid out for a guest.
/// </summary>
static class Hearth
{
    // In metres: how far away the back wall is, and each side from the middle.
    const float Back = 6.4f, Side = 3.2f;
    /// <summary>
    /// The floor, the side walls and the shelves end at this distance, a little in front of the
    /// viewer's feet.
    /// </summary>
    const float Nearest = 1.6f;
    /// <summary>
    /// One fire in two measures: FireY is its height in the picture, for Fire and Firelight, and
    /// FireAway its distance in metres, from which Seats casts the shadows. If the fire moves, both
    /// must change, and the ash bed in Fireplace with them.
    /// </summary>
    const float FireY = 52, FireAway = 4.1f;

    /// <summary>
    /// Shared by all that is measured in metres, so a change here moves the room but not the beam,
    /// the pot, the persimmons or the fire, which have fixed places in the picture.
    /// </summary>
    static readonly Perspective s_view = new(Eye: 1.5f, Horizon: -92, Focus: 378);

    public static void Paint(SKCanvas canvas)
    {
        Night(canvas);
        // The room gets a layer of its own that starts out transparent. Firelight can then
        // multiply the room alone; without the layer it would also darken the night that shows
        // through the opening.
        canvas.SaveLayer();
        Floor(canvas);
        Wall(canvas);
        Openings(canvas);
        // Put takes metres from the middle, metres above the floor and metres away. The calls run
        // roughly from the back wall to the front, and nothing sorts them, so a new thing has to
        // be inserted where its distance belongs.
        s_view.Put(canvas, 0.98f, 0, Back - 0.1f, Chest);
        s_view.Put(canvas, 0, 0, Back - 0.4f, Washing);
        Shelves(canvas);
        s_view.Put(canvas, 2.3f, 0, Back - 0.7f, Luggage);
        Fireplace(canvas);
        s_view.Put(canvas, 2.1f, 0, 3.9f, Workbench);
        Seats(canvas);
        Beam(canvas);
        s_view.Put(canvas, -1.7f, 0, 2.02f, Firewood);
        canvas.Save();
        canvas.Translate(330, 186);
        canvas.RotateDegrees(-24);
        // The scale comes after the rotation, so it squeezes the umbrella along its own tilted
        // axis and not along the picture's.
        canvas.Scale(1, 0.8f);
        Umbrella(canvas);
        canvas.Restore();
        // This has to be the last step inside the layer, because it tints only what is already
        // there. The Restore after it lays the finished room over the night, which works only if
        // each Save above has had its own Restore.
        Firelight(canvas);
        canvas.Restore();
        foreach (var (x, count) in new[] { (-314, 6), (-298, 8) }) canvas.At(x, -182, 1, line => Persimmons(line, count));
        Fire(canvas);
        DarkEdges(canvas, new(0x10, 0x08, 0x18), 480);
    }

    /// <summary>A board that faces us.</summary>
    static string Front(float left, float top, float right, float low, float away = Back) => s_view.Way((left, top, away), (right, top, away), (right, low, away), (left, low, away)) + "Z";

    /// <summary>A board that lies flat.</summary>
    static string Flat(float left, float far, float right, float near, float up = 0) => s_view.Way((left, up, far), (right, up, far), (right, up, near), (left, up, near)) + "Z";

    /// <summary>A board that stands along a side of the room.</summary>
    static string Along(float x, float top, float low) => s_view.Way((x, top, Back), (x, low, Back), (x, low, Nearest), (x, top, Nearest)) + "Z";

    /// <summary>What is near the fire is warm, and the corners belong to the night.</summary>
    static void Firelight(SKCanvas canvas)
    {
        // These colours are multiplied with the room: the first is nearly white and changes
        // little, while 0x84 in the fifth leaves about half of the red. The gradient is a unit
        // circle stretched to 450 by 310 around a point 20 above FireY, and Clamp carries the
        // darkest colour on into the corners.
        SKColor[] colors = [new(0xff, 0xf8, 0xe0), new(0xff, 0xdc, 0xa8), new(0xf8, 0xb0, 0x7c), new(0xc0, 0x7c, 0x60), new(0x84, 0x54, 0x58), new(0x38, 0x28, 0x48)];
        using var light = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateRadialGradient(
                new(0, 0), 1, colors, [0, 0.16f, 0.36f, 0.6f, 0.84f, 1.06f], SKShaderTileMode.Clamp,
                SKMatrix.CreateScale(450, 310).PostConcat(SKMatrix.CreateTranslation(0, FireY - 20))),
        };
        canvas.DrawRect(-600, -600, 1200, 1200, light);
    }

    /// <summary>The valley, and the bell that has cracked.</summary>
    static void Night(SKCanvas canvas)
    {
        canvas.Save();
        // Only the left part can be seen through the open corner, so the rest is cut off. The clip
        // lasts until the Restore at the end.
        canvas.ClipRect(new(-600, -330, -50, 120));
        Sky(canvas, new(0x08, 0x0c, 0x30), new(0x20, 0x2c, 0x74), new(0xa0, 0x84, 0xb8), new(0xa0, 0x84, 0xb8), new(0xa0, 0x84, 0xb8));
        foreach (var seed in new[] { 14, 16 }) canvas.At(-260, -100, 0.5f, sky => Stars(sky, seed, 0));
        Shape(canvas, "M-600 -112 L-420 -130 L-372 -150 L-340 -134 L-300 -118 L-250 -124 L-196 -142 L-168 -128 L-120 -112 L-40 -104 V0 H-600 Z", new(0x50, 0x58, 0xa0), new(0x88, 0x80, 0xb8), 0);
        var random = new Random(4);
        Shape(canvas, "M-600 -84 C-420 -92 -330 -112 -250 -112 C-216 -112 -210 -94 -170 -90 C-140 -88 -100 -96 -40 -92 V130 H-600 Z", new(0x38, 0x44, 0x84), new(0x24, 0x2c, 0x5c), 0);
        Foliage.Firs(canvas, random, 30, -84, 0.09f, new(0x28, 0x34, 0x70), -420, -40);
        // Five rows from far to near, each lower, larger and more widely spaced, so that near
        // roofs cover far ones. In the first row houses are 25 to 36 apart at size 0.6, in the
        // last 45 to 56 at size 1.16. Firs and houses draw from the same random numbers, so
        // changing the firs moves the houses too.
        for (var row = 0; row < 5; row++)
            for (var x = -440f + row * 8; x < -60; x += 25 + row * 5 + random.Next(12))
                FarTown.House(canvas, random, x, -74 + row * 14 + random.Next(5), 0.6f + row * 0.14f);
        FlatGlow(canvas, -230, -30, 260, 0.3f, Palette.Flame, 0.3f);
        FlatGlow(canvas, -240, -88, 240, 0.1f, new(0xb8, 0xb0, 0xf0), 0.5f);
        canvas.At(-252, -108, 1.1f, BellTower);
        canvas.Restore();
    }

    /// <summary>
    /// Its origin is the middle of the foot, and up is negative. The roof comes last, because it
    /// has to cover the tops of the legs and of the bell.
    /// </summary>
    static void BellTower(SKCanvas canvas)
    {
        SKColor dark = new(0x20, 0x20, 0x48);
        Shape(canvas, "M-17 0 L-13 -32 H-10 L-12 0 Z M17 0 L13 -32 H10 L12 0 Z M-20 0 H20 V4 H-20 Z", dark.Lighter(0.12f), dark, 0.8f);
        Shape(canvas, "M-5 -27 H5 C7 -20 7 -14 8 -9 H-8 C-7 -14 -7 -20 -5 -27 Z M-1 -32 H1 V-27 H-1 Z", new(0x98, 0xac, 0xb8), new(0x34, 0x40, 0x68), 0.8f);
        Line(canvas, "M1 -27 L-2 -22 L2 -18 L-1 -13 L1 -9", 0.8f, dark);
        Shape(canvas, "M-24 -29 C-14 -33 -6 -40 -4 -46 H4 C6 -40 14 -33 24 -29 L21 -26 H-21 Z", new(0x58, 0x5c, 0xa0), new(0x28, 0x2c, 0x60), 0.8f);
    }

    static void Floor(SKCanvas canvas)
    {
        // Outside it goes on as a veranda.
        Shape(canvas, s_view.Way((-4.2f, 0, 7.3f), (-1, 0, 7.3f), (-1, 0, Back), (-Side, 0, Back), (-Side, 0, Nearest), (-4.2f, 0, Nearest)) + "Z", new(0x78, 0x88, 0xc0), new(0x60, 0x68, 0xa8), 1.4f);
        // The veranda's outer end is cut aslant, 0.9 m further away for each metre to the left,
        // and the seams follow it: the one at 0.5 m ends at 6.85 m.
        for (var x = 0.25f; x < 1; x += 0.25f) Line(canvas, s_view.Way((-Side - x, 0, Back + x * 0.9f), (-Side - x, 0, Nearest)), 1, Edge.WithAlpha(150));
        // A dark ground under the boards. They are 0.30 m wide but laid every 0.32 m, and it shows
        // through the gaps.
        Shape(canvas, Flat(-Side, Back, Side, Nearest), Wood.Darker(0.4f), Wood.Darker(0.4f), 0);
        var random = new Random(8);
        var grain = "";
        // The 0.1 keeps a rounding error in the added steps from starting another row beyond the
        // wall.
        for (var x = -Side; x < Side - 0.1f; x += 0.32f)
            for (var far = Back; far > Nearest;)
            {
                // A board is 1.4 to 3.4 m long, and the last one is cut just past Nearest, which
                // ends the loop. With the shortest rolls the joints lie at 6.4, 5.0, 3.6, 2.2 and
                // 1.5.
                var near = MathF.Max(far - 1.4f - random.NextSingle() * 2, Nearest - 0.1f);
                var tone = Wood.Darker(random.NextSingle() * 0.26f);
                Shape(canvas, Flat(x + 0.01f, far, x + 0.31f, near), tone, tone.Lighter(0.08f), 0.9f);
                for (var i = 0; i < 3; i++)
                {
                    var (line, from) = (x + 0.05f + random.NextSingle() * 0.2f, near + (far - near) * random.NextSingle());
                    grain += s_view.Way((line, 0, from), (line + 0.02f, 0, near + (from - near) * 0.3f));
                }

                far = near;
            }

        Line(canvas, grain, 0.9f, Edge.WithAlpha(90));
    }

    static void Wall(SKCanvas canvas)
    {
        var random = new Random(3);
        // Planks start at -1, since the wall to the left of that is left to Openings.
        for (var x = -1f; x < Side; x += 0.3f)
        {
            var tone = Wood.Darker(0.14f + random.NextSingle() * 0.16f);
            Shape(canvas, Front(x, 3.6f, x + 0.3f, 0), tone.Darker(0.3f), tone, 1);
        }

        Shape(canvas, Along(Side, 3.8f, 0), Wood.Darker(0.36f), Wood.Darker(0.26f), 1.6f);
        foreach (var up in new[] { 0, 1.44f }) Shape(canvas, Front(-1, up + 0.14f, Side, up), Wood, Wood.Darker(0.4f), 1);
    }

    /// <summary>The corner towards the valley stands open. The paper has been mended with flowers.</summary>
    static void Openings(SKCanvas canvas)
    {
        // From Left to -1 stands the paper screen. Between the side of the room and Left nothing
        // is painted below the lintel, so the layer stays transparent there and the night is seen.
        const float Left = -2.2f, Lintel = 2.5f, Panel = 0.5f;
        Shape(canvas, Front(-Side, 3.8f, -1, Lintel), Wood.Darker(0.4f), Wood.Darker(0.2f), 1.4f);
        Shape(canvas, Along(-Side, 3.8f, Lintel), Wood.Darker(0.5f), Wood.Darker(0.3f), 1.4f);
        Shape(canvas, Front(Left, Lintel, -1, Panel), Paper, Paper.Darker(0.06f));
        var bars = "";
        for (var x = Left + 0.2f; x < -1; x += 0.2f) bars += s_view.Way((x, Lintel, Back), (x, Panel, Back));
        for (var up = Panel; up < Lintel; up += 0.26f) bars += s_view.Way((Left, up, Back), (-1, up, Back));
        Line(canvas, bars, 1.3f, Wood.Darker(0.5f));
        Shape(canvas, Front(Left, Panel, -1, 0), Wood, Wood.Darker(0.3f), 1.4f);
        foreach (var (x, up) in new[] { (-2f, 2.14f), (-1.3f, 2.1f), (-1.42f, 1.94f) })
        {
            var place = s_view.At(x, up, Back);
            using var flower = Brush.Star(place.X, place.Y, 5.4f, 3.4f);
            canvas.Fill(flower, SKColors.White);
            canvas.Stroke(flower, 0.8f, Paper.Darker(0.3f));
        }

        // The cat's shadow on the wall.
        s_view.Put(canvas, -1.6f, 0, Back, static wall => wall.At(0, 0, 2.5f, static cat => Cat(cat, shadow: new(0x78, 0x3c, 0x3c, 0xc8))));
        // Posts come after the boards and the screen, because they hide the edges where those
        // meet.
        foreach (var (x, away) in new[] { (-1f, Back), (-Side, Back), (Side, Back), (-Side, 3.6f) }) Post(canvas, x, away);
        // Marks on the post for how tall 灯 was each year.
        foreach (var up in new[] { 0.7f, 0.82f, 0.96f, 1.06f, 1.2f, 1.27f }) Line(canvas, s_view.Way((-Side - 0.06f, up, 3.6f), (-Side + 0.06f, up + 0.01f, 3.6f)), 1.6f, Edge);
    }

    static void Post(SKCanvas canvas, float x, float away)
    {
        using var post = Brush.Path(Front(x - 0.14f, 3.8f, x + 0.14f, 0, away));
        // The side towards the middle of the room, where the fire is, gets the light: the right
        // edge for a post on the left, the left edge for one on the right.
        var (lit, dark) = x < 0 ? (post.Bounds.Right, post.Bounds.Left) : (post.Bounds.Left, post.Bounds.Right);
        canvas.Fill(post, Brush.Across(new(lit, -1, dark, 0), Wood.Lighter(0.5f), Wood.Lighter(0.1f), Wood.Darker(0.35f), Wood.Darker(0.5f)));
        var grain = "";
        for (var i = 0; i < 10; i++)
        {
            // Spreads ten streaks without random numbers, over five columns and wrapping within
            // 2.4 m of height. The fifth, with i at 4, has 2.8 % 2.4 = 0.4 and so runs from 2.2 m
            // down to 1.6 m.
            var (line, top) = (x - 0.1f + i % 5 * 0.05f, 2.6f - i * 0.7f % 2.4f);
            grain += s_view.Way((line, top, away), (line + 0.01f, top - 0.6f, away));
        }

        Line(canvas, grain, 1, Edge.WithAlpha(110));
        canvas.Stroke(post, 1.8f, Edge);
    }

    /// <summary>Lanterns that wait for a new skin, from the far corner up to the edge of the picture.</summary>
    static void Shelves(SKCanvas canvas)
    {
        const float Depth = 0.48f;
        var random = new Random(11);
        foreach (var up in new[] { 0.5f, 1.15f, 1.8f, 2.5f })
        {
            Shape(canvas, Flat(Side - Depth, Back, Side, Nearest, up), Wood.Lighter(0.1f), Wood, 1.2f);
            // From far to near, so that each lantern covers the one behind it. A fire of -1 says
            // that the light comes from the left; Beam passes the opposite sign of x for the same
            // reason.
            for (var away = 6.1f; away > 2.6f; away -= 0.42f + random.NextSingle() * 0.2f)
                s_view.Put(canvas, Side - Depth / 2, up, away, shelf => DarkLantern(shelf, random, fire: -1));
            Shape(canvas, Along(Side - Depth, up + 0.03f, up - 0.05f), Wood.Lighter(0.2f), Wood, 1.4f);
        }
    }

    static void Fireplace(SKCanvas canvas)
    {
        const float Far = 4.95f, Near = 3.34f, Frame = 0.16f;
        Shape(canvas, Flat(-1, Far, 1, Near), Wood.Lighter(0.16f), Wood.Lighter(0.06f), 2.4f);
        // The seams at the four corners of the frame, each running diagonally inwards by the
        // frame's width.
        foreach (var side in new[] { -1, 1 })
            Line(canvas, s_view.Way((side, 0, Far), (side * (1 - Frame), 0, Far - Frame)) + s_view.Way((side, 0, Near), (side * (1 - Frame), 0, Near + Frame)), 1.4f, Edge);
        Shape(canvas, Flat(Frame - 1, Far - Frame, 1 - Frame, Near + Frame), new(0x70, 0x58, 0x58), new(0xd8, 0xc8, 0xc0));
        // Waves raked into the ashes.
        var waves = "";
        for (var away = 4.6f; away > 3.55f; away -= 0.13f)
        {
            // The size is that of one metre at this distance, which makes the waves shrink towards
            // the back. Eight of them at 0.196 m reach from -0.78 to about 0.79, just inside the
            // frame. Each t mirrors the curve before it, so a crest is followed by a trough.
            var (x, y, size) = s_view.At(-0.78f, 0, away);
            waves += $"M{x} {y} ";
            for (var i = 0; i < 8; i++) waves += $"q{size * 0.05f} {-size * 0.04f} {size * 0.098f} 0 t{size * 0.098f} 0 ";
        }

        Line(canvas, waves, 1, new(0x88, 0x70, 0x70, 0xc0));
    }

    /// <summary>Who lives here has risen from the table. One bowl has just been filled, before a cushion on which nobody sits.</summary>
    static void Seats(SKCanvas canvas)
    {
        // Places that cast a shadow, written out apart from the things themselves; the last two go
        // with the workbench and the firewood in Paint. Whoever moves a thing must move its entry
        // as well.
        foreach (var (x, away, width) in new[] { (-1.62f, 4.2f, 34f), (1.6f, 4.5f, 34), (0.62f, 5.4f, 20), (0, 2.7f, 80), (2.3f, 3.9f, 40), (-1.7f, 2.1f, 90) })
        {
            // Points 0.8 m straight away from the fire. For (0, 2.7) the difference is (0, -1.4),
            // so the shadow falls from 2.7 to 1.9, towards the viewer. Nothing may stand exactly
            // at the fire, as a vector of length zero has no direction.
            var shadow = Vector2.Normalize(new(x, away - FireAway)) * 0.8f;
            Line(canvas, s_view.Way((x, 0, away), (x + shadow.X, 0, away + shadow.Y)), width, Edge.WithAlpha(130), 7);
        }

        foreach (var (x, away, color) in new[] { (0.62f, 5.55f, new SKColor(0xb0, 0x80, 0xc0)), (-1.62f, 4.2f, new(0x60, 0x80, 0xd8)), (1.6f, 4.5f, new(0x80, 0xa0, 0x80)), (0, 2.62f, new(0xd8, 0x60, 0x50)) })
            s_view.Put(canvas, x, 0, away, cushion => Cushion(cushion, color));
        foreach (var (x, away) in new[] { (-0.92f, 4.1f), (0.92f, 4.3f), (0.5f, 4.87f), (0.46f, 3.28f) }) s_view.Put(canvas, x, 0, away, Bowl);
        // Openings puts this cat's shadow where a line from the fire through the cat meets the
        // back wall: 0.84 * 2.3 / 1.2 is about 1.6 to the left. The two have to move together.
        s_view.Put(canvas, -0.84f, 0, 5.3f, static cat => Cat(cat));
    }

    /// <summary>The beam that carries the rack, the pot and more lanterns.</summary>
    static void Beam(SKCanvas canvas)
    {
        var random = new Random(6);
        // Strings start at -190, behind the beam that is painted later, so their upper ends need
        // no care.
        foreach (var (x, drop, size) in new[] { (-122, 34f, 0.85f), (-160, 8, 1), (246, 26, 1.3f), (326, 8, 1.6f) })
        {
            Line(canvas, $"M{x} -190 V{-176 + drop}", 1.6f, Edge);
            canvas.At(x, -176 + drop, size, lantern => DarkLantern(lantern, random, -MathF.Sign(x), hangs: true));
        }

        Rack(canvas);
        Shape(canvas, "M-600 -218 C-300 -204 -100 -208 40 -204 C240 -198 400 -206 600 -214 V-186 C400 -176 240 -172 40 -177 C-100 -182 -300 -174 -600 -186 Z", Wood.Darker(0.5f), Wood.Darker(0.3f), 2.4f);
        Line(canvas, "M-600 -189 C-300 -177 -100 -185 40 -180 C240 -175 400 -179 600 -189", 2.6f, Wood.Lighter(0.4f));
        Line(canvas, "M-400 -196 C-300 -190 -200 -194 -120 -194 M-60 -192 C40 -186 120 -184 200 -186 M240 -190 C300 -186 380 -190 460 -194 M-20 -198 H90", 1.4f, Edge.WithAlpha(150));
        // Straw windings in three groups, over the two cords of the rack and over the pot. They
        // come after the beam because they go around it.
        foreach (var x in new[] { -84, -80, -76, -4, 0, 4, 76, 80, 84 }) Rod(canvas, $"M{x - 1} -206 L{x + 1} -179", 2.6f, Straw.Darker(0.1f), Edge);
        canvas.At(0, -6, 1, Pot);
    }

    /// <summary>The smoke keeps the fish for the winter.</summary>
    static void Rack(SKCanvas canvas)
    {
        Line(canvas, "M-80 -190 V-140 M80 -190 V-140", 2.4f, Straw.Darker(0.3f));
        // The middle stays free for the pot. Fish come before the slats and rails, which then hide
        // where they are tied.
        foreach (var x in new[] { -72, -54, -36, -18, 18, 36, 54, 72 })
            canvas.At(x, -136, 0.44f, static fish => FirstEvening.Fish(fish, 0, 62, 180, isBurnt: false));
        // The lower end of each slat is shifted towards the middle, the further out the more: at i
        // = 5 it goes from 76 to 69.
        for (var i = -5; i < 6; i++) Shape(canvas, $"M{i * 16 - 4} -147 h8 l{i * -1.4f} 8 h-8 Z", Wood.Lighter(0.2f), Wood, 1);
        Shape(canvas, "M-94 -150 H94 V-144 H-94 Z M-86 -141 H86 V-137 H-86 Z", Wood.Lighter(0.1f), Wood.Darker(0.2f), 1.4f);
    }

    static void Fire(SKCanvas canvas)
    {
        FlatGlow(canvas, 0, FireY, 300, 0.4f, new(0xff, 0x90, 0x40), 0.7f);
        FlatGlow(canvas, 0, FireY, 110, 0.3f, Palette.Flame, 0.8f);
        canvas.Glow(0, 10, 220, new(0xff, 0x78, 0x38), 0.24f);
        canvas.At(0, FireY, 0.6f, static fire => Camping.Fire(fire, 0, 0));
        // In picture units, over the bowl that Seats sets at (0.46, 3.28), so it doesn't follow
        // when that bowl is moved.
        canvas.At(53, 62, 0.6f, static bowl => FirstEvening.Steam(bowl, 0, 0));
        FirstEvening.Steam(canvas, 24, -58);
        var random = new Random(2);
        for (var i = 0; i < 26; i++)
        {
            // They go round the pot.
            var (rise, side) = (random.NextSingle(), random.Next(2) * 2 - 1);
            // No spark comes closer to the middle than 14. At a rise of 0.6 the sine is about 1,
            // which puts it 45 to 89 aside, and near the top the two streams close again. Sparks
            // also shrink as they rise.
            var (x, y) = (side * (14 + 44 * MathF.Sin(rise * 2.6f) * (0.7f + random.NextSingle())), 14 - rise * 180);
            canvas.Glow(x, y, 7 - rise * 3, Palette.Flame, 0.8f);
            using var spark = Brush.Circle(x, y, 1.3f - rise * 0.7f);
            canvas.Fill(spark, Palette.FlameHeart);
        }
    }
}
