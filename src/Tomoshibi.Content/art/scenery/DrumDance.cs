/*
 * Paints a festival dance in layers from far to near: sky, houses, ground, stalls, the far half of
 * the ring, the tower with its drummer, the ropes, then the near half. Unwatched is that whole
 * scene, and Paint runs it and adds four onlookers on top. The ring is an ellipse given by three
 * constants, which place the dancers as well as their tracks on the ground. One seeded Random
 * passes through firs, houses and ground in turn, so an additional draw in one of them changes
 * everything random after it.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>Everybody dances round the drum on its tower, and some have begun on the wrong foot.</summary>
static class DrumDance
{
    // The ring of dancers, as one sees it from a little above.
    const float Middle = 104, Wide = 226, Deep = 52;

    static readonly SKColor s_edge = new(0x20, 0x0e, 0x28);
    static readonly SKColor s_wood = new(0xb0, 0x68, 0x48);
    static readonly SKColor s_white = new(0xff, 0xec, 0xd8);
    static readonly SKColor s_red = new(0xd0, 0x40, 0x44);
    static readonly Face s_busy = new(Mouth.Joy, 1) { Up = 4 };

    /// <summary>Without those who only watch, for whoever stands there himself.</summary>
    public static Action<SKCanvas> Unwatched { get; } = Once(static canvas =>
    {
        Sky(canvas, new(0x0a, 0x08, 0x2c), new(0x2c, 0x18, 0x5c), new(0x7c, 0x38, 0x74), new(0xf0, 0x98, 0x68));
        Stars(canvas, 12, -30);
        // The first entry spells out float and SKColor because the type of the array comes from
        // it; the shorter entries are converted to that.
        foreach (var (x, y, radius, color) in new[] { (-216f, -130f, 62f, new SKColor(0x74, 0xc4, 0xff)), (-96, -168, 40, new(0xc8, 0x90, 0xff)), (214, -136, 66, new(0xff, 0x6c, 0x80)), (104, -172, 38, Palette.Flame) })
            Festival.Firework(canvas, x, y, radius, color);
        var random = new Random(6);
        Foliage.Firs(canvas, random, 70, 36, 0.3f, new(0x44, 0x2a, 0x68), -600, 600);
        for (var row = 0; row < 3; row++) HouseRow.Paint(canvas, random, -600, 600, 26 + row * 7, 1.9f - row * 0.24f);
        Ground(canvas, random);
        // Goes from the smallest stall to the largest, and y grows with the size (53 for 0.3, 78
        // for 0.6), so nearer stalls stand lower and cover farther ones.
        foreach (var (x, size, number) in new[] { (-104f, 0.3f, 1), (104, 0.3f, 0), (-184, 0.36f, 2), (184, 0.36f, 3), (-282, 0.46f, 0), (282, 0.46f, 1), (-410, 0.6f, 3), (410, 0.6f, 2) })
            Festival.Stand(canvas, x, 28 + size * 84, size, number);
        canvas.Glow(0, 60, 300, Palette.Flame, 0.45f);
        // From the farthest dancer to the nearest: those behind the tower look at us.
        Ring(canvas, isBehind: true);
        Tower(canvas);
        Ropes(canvas);
        Ring(canvas, isBehind: false);
        DarkEdges(canvas, s_edge, 520);
    });

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Unwatched(canvas);
        // These four come after the dark edges of Unwatched, which therefore don't dim them. Their
        // light falls from the side where the middle of the picture is.
        foreach (var (x, size, number) in new[] { (-268f, 1.3f, 22), (-196, 1.36f, 13), (238, 1.24f, 9), (290, 1.3f, 16) })
            Festival.Guest(canvas, x, 262, size, number, light: PlaceLight.Stall, isLitFromRight: x < 0);
    });

    static void Ground(SKCanvas canvas, Random random)
    {
        Shape(canvas, "M-620 50 H620 V620 H-620 Z", new(0xd8, 0x88, 0x68), new(0x50, 0x28, 0x48), 0);
        FlatGlow(canvas, 0, Middle, 380, 0.34f, new(0xff, 0xc8, 0x78), 0.8f);
        using SKPathBuilder sand = new(), tracks = new();
        for (var i = 0; i < 700; i++)
        {
            // Squaring near crowds the grains towards the far edge: half of them lie within the
            // first 42 of the 170 units, and those are the smaller ones.
            var (near, x) = (random.NextSingle(), (random.NextSingle() - 0.5f) * 1200);
            sand.AddOval(SKRect.Create(x, 52 + near * near * 170, 1.4f + near * 4, 0.5f + near * 1.3f));
        }

        // Where everybody dances, the ground is trodden.
        for (var i = 0; i < 220; i++)
        {
            // Picks a random angle and 0.92 to 1.12 times the radius, which gives a worn band
            // along the ellipse on which Ring places the dancers.
            var ((sin, cos), far) = (MathF.SinCos(random.NextSingle() * MathF.Tau), 0.92f + random.NextSingle() * 0.2f);
            tracks.AddOval(SKRect.Create(cos * Wide * far, Middle + 4 + sin * Deep * far, 7, 2.4f));
        }

        // All grains form one path that is filled once, so the half-clear colour doesn't grow
        // darker where they overlap.
        using (var grains = sand.Detach()) canvas.Fill(grains, new SKColor(0x70, 0x38, 0x48, 0x70));
        using (var steps = tracks.Detach()) canvas.Fill(steps, new SKColor(0x80, 0x40, 0x48, 0x90));
    }

    /// <param name="isBehind">Those on the far side look at us.</param>
    static void Ring(SKCanvas canvas, bool isBehind)
    {
        // Those behind are seen between those in front.
        var dancers = isBehind ? 8 : 9;
        // Paints the far half from the middle outwards and the near half from the outside inwards,
        // as the middle is the farthest point of the one and the nearest of the other.
        foreach (var i in Enumerable.Range(0, dancers).OrderByDescending(i => MathF.Abs(Aside(i)) * (isBehind ? -1 : 1)))
        {
            // Height on a unit circle, negative on the far side. It shifts y and size alike: the
            // middle dancer in front has 1, and so stands at 156 with a size of 0.76. Aside has to
            // stay within −1 and 1, or the root is not a number; a tenth dancer in front would
            // break that.
            var deep = MathF.Sqrt(1 - Aside(i) * Aside(i)) * (isBehind ? -1 : 1);
            var (x, y, size) = (Aside(i) * Wide, Middle + deep * Deep, 0.6f + deep * 0.16f);
            // The light comes from the tower, which hides whoever is behind it.
            if (!isBehind) Festival.Guest(canvas, x, y, size, i * 5 + 9, dances: true, PlaceLight.Stall, isLitFromRight: x < 0);
            else if (MathF.Abs(x) > 60)
                Festival.GuestFacing(canvas, x, y, size, i * 5 + 11, i % 3 == 0 ? s_busy : Festival.Glad, PlaceLight.Lanterns, looksRight: x < 0, areArmsUp: i % 4 != 1);
        }

        // From the left (−1) to the right (1).
        float Aside(int i) => (2 * i + (isBehind ? 2 : 1)) / 9f - 1;
    }

    /// <summary>The stage of the drum, in red and white.</summary>
    static void Tower(SKCanvas canvas)
    {
        var dark = s_wood.Darker(0.55f);
        Shade(canvas, 0, 112, 96, s_edge);
        // The same cross is drawn twice, dark and then narrower in wood, which leaves an outline
        // of 1.5 on both sides.
        Line(canvas, "M-44 106 L44 46 M44 106 L-44 46", 8, dark);
        Line(canvas, "M-44 106 L44 46 M44 106 L-44 46", 5, s_wood);
        foreach (var x in new[] { -56f, 48 }) Shape(canvas, $"M{x} -88 h8 V112 h-8 Z", s_wood.Lighter(0.2f), dark, 1.4f);
        // Stands between the posts and the floor beam, so that the beam and the cloth painted next
        // cover whatever reaches below the stage.
        Drummer(canvas);
        Shape(canvas, "M-66 -18 H66 V-8 H-66 Z", s_wood.Lighter(0.3f), dark, 1.4f);
        // Ten stripes of 12.4 fill the 124 units from −62 to 62, with red on the even ones.
        for (var stripe = 0; stripe < 10; stripe++)
        {
            var cloth = stripe % 2 == 0 ? s_red : s_white;
            Shape(canvas, $"M{-62 + stripe * 12.4f} -8 h12.4 v50 q-6.2 9 -12.4 0 Z", cloth, cloth.Darker(0.35f), 0.9f);
        }

        Line(canvas, "M-62 -6 H62", 3, new(0xff, 0xd8, 0x90));
        foreach (var x in new[] { -48f, -24, 0, 24, 48 }) Wayside.Lantern(canvas, x, 44, 0.42f);
        Roof(canvas);
    }

    /// <summary>One hears her laugh over the drum.</summary>
    static void Drummer(SKCanvas canvas)
    {
        canvas.Glow(0, -48, 90, Palette.Flame, 0.7f);
        canvas.At(0, 6, 0.6f, static drummer => FestivalGuests.DrawFacing(drummer, 6, Festival.Glad, areArmsUp: true, PlaceLight.Lanterns));
        foreach (var side in new[] { -1, 1 }) Rod(canvas, $"M{side * 20} -64 L{side * 32} -82", 2.4f, s_white, s_edge);
        using var body = Brush.Circle(0, -20, 17);
        // Both strokes lie astride the rim at 17, and the skin filled last hides their inner
        // halves. What remains is red up to 20.5 and dark up to 22.
        canvas.Stroke(body, 10, s_edge);
        canvas.Stroke(body, 7, s_red);
        canvas.Fill(body, SKShader.CreateRadialGradient(new(-4, -26), 24, [SKColors.White, s_white, new(0xe0, 0xb0, 0x98)], SKShaderTileMode.Clamp));
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 18);
            using var nail = Brush.Circle(cos * 17.4f, -20 + sin * 17.4f, 1.2f);
            canvas.Fill(nail, new SKColor(0xff, 0xd0, 0x80));
        }

        using var flame = Symbols.Flame(new(-7, -30, 7, -9));
        canvas.Fill(flame, s_red);
    }

    static void Roof(SKCanvas canvas)
    {
        Shape(canvas, "M0 -142 C20 -120 56 -104 88 -98 L78 -86 H-78 L-88 -98 C-56 -104 -20 -120 0 -142 Z", s_red.Lighter(0.14f), s_red.Darker(0.5f), 1.6f);
        // Eleven seams fan out from the tip: the outermost begins 8 from the middle and ends 73
        // from it.
        Line(canvas, string.Concat(Enumerable.Range(-5, 11).Select(static i => $"M{i * 1.6f} {-138 + MathF.Abs(i)} Q{i * 6} -112 {i * 14.6f} -89 ")), 1.1f, s_edge.WithAlpha(150));
        Line(canvas, "M-78 -87 H78", 2.6f, new(0xff, 0xc8, 0x80));
        canvas.Ball(0, -144, 5, Tone.Brass, 2);
    }

    /// <summary>From the roof to all sides.</summary>
    static void Ropes(SKCanvas canvas)
    {
        foreach (var (x, y, count) in new[] { (-330f, -70f, 8), (-300, 6, 7), (330, -70, 8), (300, 6, 7), (-620, -40, 12), (620, -40, 12) })
        {
            // The rope starts at the eave on the side it leads to, which the sign of x decides.
            var (startX, startY) = (MathF.Sign(x) * 80, -94f);
            Line(canvas, $"M{startX} {startY} Q{(startX + x) / 2} {(startY + y) / 2 + 40} {x} {y}", 1.2f, s_edge);
            for (var i = 0; i < count; i++)
            {
                var t = (i + 0.8f) / (count + 0.4f);
                // A curve whose control point hangs 40 below the midpoint sags by 2t(1 − t) · 40,
                // hence the 80 here. It keeps the lanterns on the rope, so change both numbers
                // together.
                Wayside.Lantern(canvas, startX + (x - startX) * t, startY + (y - startY) * t + 80 * t * (1 - t), 0.26f + t * 0.2f);
            }
        }
    }
}
