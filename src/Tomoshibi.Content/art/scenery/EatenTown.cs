/*
 * Paints a huge beast that sucks the lights out of a town. Paint fixes the layers: the beast and
 * its limbs come before the town, which covers their lower parts, while napkin, lifted roof,
 * skewer and streams of light come after it, and protesters on a near roof close the scene. Head,
 * body and napkin share the placement s_beast; the limbs and the rest are given in the coordinates
 * of the canvas. The streams have to meet the mouth, so they convert its position through that
 * same placement.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The night has come for the lights of the town, and it has good manners: it wears a napkin, lifts the roofs like lids, and breaks no
/// tile. Those who live there don't care for manners.
/// </summary>
static class EatenTown
{
    static readonly Perspective s_view = new(11, 14, 400);
    static readonly SKColor s_edge = new(0x0e, 0x08, 0x1e);
    static readonly SKColor s_tile = new(0x50, 0x50, 0x90);
    /// <summary>
    /// In the beast's own coordinates. On the canvas the mouth lies at 12 − 58 · 0.82, or about
    /// −35.6.
    /// </summary>
    static readonly SKPoint s_mouth = new(0, -58);
    // So large that its ears still fit into wide pictures.
    static readonly Placement s_beast = new(0, 12, 0, 0.82f);
    /// <summary>
    /// Reads s_mouth, which has to be declared above it: static fields get their values in the
    /// order of the text, and a later s_mouth would still be (0, 0) here.
    /// </summary>
    static readonly Fur s_fur = LightEaterFur.Of(new(s_mouth.X, s_mouth.Y + 30, 330, new(0xff, 0x94, 0x5c), 90));

    static readonly Face s_afraid = new(Mouth.Oh, 1.2f, -0.6f) { Up = 11, Iris = 0.78f };

    // Windows, lamps and lanterns whose light flies into the beast's mouth.
    static readonly (float X, float Y, float Bend)[] s_meals = [(70, 62, 20), (112, 96, 60), (150, 54, -50), (232, 40, -70), (300, 72, -90), (380, 60, -130), (200, 128, 70), (330, 130, 40), (36, 110, 10), (-196, -40, -40)];

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Sky(canvas, new(0x06, 0x06, 0x1c), new(0x1c, 0x14, 0x48), new(0x60, 0x34, 0x78), new(0xc0, 0x60, 0x70));
        Stars(canvas, 25, 0);
        Stars(canvas, 26, 0);
        // The placement is used twice, here and for the napkin, because the town has to come
        // between the two. Painted together with the beast, the napkin would vanish behind the
        // houses.
        canvas.At(s_beast, Beast);
        LightEaterFur.Limb(canvas, s_fur, "M-200 120 C-300 90 -320 10 -244 14", 58);
        LightEaterFur.Limb(canvas, s_fur, "M276 130 C340 60 320 -60 240 -60", 58);
        Town(canvas);
        canvas.At(s_beast, Napkin);
        LiftedRoof(canvas);
        Skewer(canvas);
        foreach (var (x, y, bend) in s_meals) Stream(canvas, x, y, bend);
        Protest(canvas);
        DarkEdges(canvas, s_edge);
    });

    static void Town(SKCanvas canvas)
    {
        using (var ground = Brush.Box(new(-620, 34, 620, 620), 0)) canvas.Fill(ground, Brush.Across(new(-200, 0, 260, 1), new(0x28, 0x28, 0x60), new(0x60, 0x38, 0x60), new(0xf0, 0x90, 0x58)));
        // The street and the painting of its houses draw from the same sequence, so the order of
        // these calls is part of how the town looks.
        var random = new Random(4);
        // The beast eats the lights from the left, so only houses at the right are still lit.
        foreach (var house in TownHouse.Street(random, s_view, 3.4f, 15, 62, static _ => 0, static left => left > 0 ? 0.85f : 0)) house.Paint(canvas, s_view, random);
        // Modulate multiplies what is already there: at the left red and green fall to 44 percent
        // and blue to 69, while the right keeps nearly all. It comes before the people, who thus
        // keep their full colours.
        using (var dusk = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Across(new(-300, 0, 120, 1), new(0x70, 0x70, 0xb0), new(0xa0, 0xa0, 0xd0), new(0xff, 0xe8, 0xd8)) }) canvas.DrawRect(-620, s_view.Horizon + 8, 1240, 400, dusk);
        // People who run away with their shoes, the cat and the rice.
        for (var i = 0; i < 9; i++) s_view.Put(canvas, (i * 0.618f % 1 - 0.5f) * 4.8f, 0, 48 - i * 2.6f, guest =>
        {
            // Even guests lean 8 degrees to the left and odd ones 8 to the right. The steps of
            // 0.618 above scatter them without a visible order: the first four stand at about
            // −2.4, 0.57, −1.27 and 1.7.
            guest.RotateDegrees(i % 2 * 16 - 8);
            Festival.GuestFacing(guest, 0, 0, 1.9f, i * 5 + 3, s_afraid, PlaceLight.Lanterns, looksRight: i % 2 == 0, areArmsUp: true);
        });
    }

    static void Beast(SKCanvas canvas)
    {
        canvas.Glow(s_mouth.X, s_mouth.Y, 330, Palette.FlameEdge, 0.4f);
        foreach (var side in new[] { -1, 1 })
        {
            // Mirrors the one ear that is described. Without saving and restoring, the −1 would
            // still hold in the second round and both ears would land on the left.
            canvas.Save();
            canvas.Scale(side, 1);
            LightEaterFur.Ear(canvas, "M70 -150 C90 -206 170 -226 240 -190 C232 -144 180 -104 120 -96 Z", "M96 -146 C110 -182 170 -202 220 -182 C206 -150 170 -122 124 -116 Z");
            canvas.Restore();
        }

        // Body first, then the head over it. Both come after the ears, so that the fur hides where
        // these begin.
        s_fur.OnBall(canvas, 0, 90, 220, 170, 54, 24, new(0, -1), 0.2f, 4);
        s_fur.OnBall(canvas, 0, -78, 158, 106, 44, 18, new(0, -0.3f), 0.3f, 7);
        Face(canvas);
    }

    /// <summary>With wide eyes, like somebody before a laid table.</summary>
    static void Face(SKCanvas canvas)
    {
        // Mirrored by multiplying x and not by flipping the canvas, so whatever Look paints inside
        // an eye isn't flipped itself.
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Look(side * 66, -130, 29, new(0xff, 0xd0, 0x40), new(side * -0.12f, 0.24f), slit: 0.7f, glow: 0.7f);
            s_fur.Along(canvas, $"M{side * 34} -156 C{side * 48} -170 {side * 76} -174 {side * 98} -162", new(side * 14, -22), new(side * 34, -14), 6, 17, 11);
        }

        const string Mouth = "M-96 -92 C-60 -78 60 -78 96 -92 C102 -40 62 6 0 8 C-62 6 -102 -40 -96 -92 Z";
        using var mouth = Brush.Path(Mouth);
        // Two strokes and then the filling, which hides their inner halves: 3 units of lip and 3
        // of dark outline stay visible round the mouth.
        canvas.Stroke(mouth, 12, s_fur.Dark.Darker(0.5f));
        canvas.Stroke(mouth, 6, new(0xa0, 0x3c, 0x50));
        // The glow is centred on s_mouth, where the streams arrive, and not on the middle of the
        // path. It is white there and reaches its darkest red 90 units away.
        canvas.Fill(mouth, SKShader.CreateRadialGradient(s_mouth, 90, [SKColors.White, Palette.FlameHeart, Palette.Flame, new(0xd0, 0x48, 0x40), new(0x70, 0x18, 0x38)], [0, 0.2f, 0.45f, 0.75f, 1], SKShaderTileMode.Clamp));
        canvas.Within(mouth, static inside => inside.Body("M-54 20 C-50 -20 50 -20 54 20 Z", new(0xff, 0x98, 0x90), new(0xd0, 0x50, 0x60), 2, 0, 0));
        for (var i = -4; i <= 4; i++)
        {
            // The roots rise towards the corners as the upper lip does, from −80 in the middle to
            // −89.6 at the ends. Only even numbers get long teeth; comparing with 0 also works for
            // negative i, as −3 % 2 is −1.
            var (x, root, length) = (i * 20f, -80 - i * i * 0.6f, i % 2 == 0 ? 30 : 21);
            canvas.Body($"M{x - 10} {root - 4} C{x - 8} {root + length * 0.5f} {x - 3} {root + length * 0.8f} {x} {root + length} C{x + 4} {root + length * 0.7f} {x + 9} {root + length * 0.5f} {x + 10} {root - 4} Z", new(0xff, 0xfa, 0xee), new(0xe8, 0xb0, 0x80), 2, 0, 0);
        }

        canvas.Body("M-20 -104 C-15 -114 15 -114 20 -104 C20 -92 8 -86 0 -84 C-8 -86 -20 -92 -20 -104 Z", new(0x50, 0x38, 0x68), new(0x14, 0x0a, 0x20), 3, 5, 0);
        canvas.Gleam("M-11 -107 C-5 -111 5 -111 11 -107", 4.4f, new(0xe4, 0xd8, 0xff, 0xd0));
    }

    /// <summary>It was the curtain of a bath house.</summary>
    static void Napkin(SKCanvas canvas)
    {
        using var cloth = Brush.Path("M-62 8 C-30 22 30 22 62 8 C74 34 84 56 92 72 Q60 84 31 76 Q0 88 -31 76 Q-60 84 -92 72 C-84 56 -74 34 -62 8 Z");
        canvas.Stroke(cloth, 7, s_edge);
        canvas.Fill(cloth, Brush.Down(cloth.Bounds, new(0xff, 0xf4, 0xe8), new(0xd0, 0xa8, 0xb8)));
        // The stripes run past the hem on purpose of simple lines, and Within cuts them off at the
        // cloth.
        canvas.Within(cloth, static inside => Line(inside, "M-44 0 L-66 90 M-15 0 L-23 90 M15 0 L23 90 M44 0 L66 90 M-100 34 Q0 50 100 34 M-100 60 Q0 74 100 60", 7, new(0xe0, 0x58, 0x60, 0xa0)));
    }

    /// <summary>The beast lifts it with two claws, like a lid.</summary>
    static void LiftedRoof(SKCanvas canvas)
    {
        SKColor wall = new(0xb0, 0x80, 0x78);
        canvas.Glow(214, 30, 120, Palette.Flame, 0.9f);
        Shape(canvas, "M160 92 V40 L172 30 H262 L272 40 V92 Z", wall, wall.Darker(0.4f), 2.6f);
        // The open top, as bright as the windows. The tilted roof ends above it, about 28 units
        // higher at the left and 8 at the right, and the light shows through that gap.
        Shape(canvas, "M160 40 L172 30 H262 L272 40 Z", SKColors.White, Palette.Flame, 2);
        Shape(canvas, "M172 50 H196 V78 H172 Z M204 50 H228 V78 H204 Z M236 50 H260 V78 H236 Z", Palette.FlameHeart, Palette.Flame, 2);
        Line(canvas, "M184 50 V78 M216 50 V78 M248 50 V78 M172 64 H260", 1.4f, s_edge);
        canvas.Save();
        canvas.Place(226, -8, 9);
        Shape(canvas, "M-70 12 C-50 8 -40 -6 -34 -26 H34 C40 -6 50 8 70 12 L64 20 H-64 Z", new(0x70, 0x88, 0xd0), new(0x38, 0x48, 0x90), 2.6f);
        Line(canvas, string.Concat(Enumerable.Range(-5, 11).Select(static i => $"M{i * 6} -24 Q{i * 7} 4 {i * 11.6f} 17 ")), 1.4f, s_edge.WithAlpha(190));
        Rod(canvas, "M-36 -28 H36", 6, new(0x80, 0x98, 0xe0), s_edge);
        Line(canvas, "M-62 20 H62", 2.4f, Palette.Flame);
        canvas.Restore();
        // Comes after the roof, so that the claws lie over its ridge, and after Restore, so that
        // they don't share its tilt.
        canvas.At(232, -52, 0.86f, LightEaterFur.Toes);
    }

    /// <summary>Lanterns on a skewer.</summary>
    static void Skewer(SKCanvas canvas)
    {
        // The places below were worked out from this line: y = 32 − (x + 262) · 124 / 150, which
        // gives −16 for the lantern at −204 and about 14 for the claws at −240. Moving the rod
        // means computing them again.
        Rod(canvas, "M-262 32 L-112 -92", 5, new(0xd0, 0xa0, 0x80), s_edge);
        foreach (var (x, y) in new[] { (-204, -16), (-170, -44), (-136, -72) })
        {
            canvas.Save();
            // The rod leans about 50 degrees from upright, and this turn threads the lantern along
            // it.
            canvas.Place(x, y, 50, 0.86f);
            Wayside.Lantern(canvas, 0, -28, 1);
            canvas.Restore();
        }

        canvas.Save();
        canvas.Place(-240, 14, 40, 0.9f);
        LightEaterFur.Toes(canvas);
        canvas.Restore();
    }

    static void Stream(SKCanvas canvas, float x, float y, float bend)
    {
        // The streams end a little apart, at 6 percent of their starting x. The beast's own x and
        // its scale are left out for to.X, which holds only as long as s_mouth.X and s_beast.X are
        // 0.
        SKPoint from = new(x, y), to = new(s_mouth.X + x * 0.06f, s_beast.Y + s_mouth.Y * s_beast.Size);
        // Only the meal at −196 has a negative x. It starts at the skewer, where a lantern already
        // hangs, so none is added.
        if (x > 0)
        {
            canvas.Save();
            // Tips the top of the lantern towards the mouth, and more so from farther away: 23
            // degrees at 36, 44 at 300.
            canvas.Place(x, y, -20 - x * 0.08f, 0.36f);
            Wayside.Lantern(canvas, 0, -4, 1);
            canvas.Restore();
        }

        foreach (var (width, strength) in new[] { (10f, 70), (3.4f, 200) })
        {
            // A wide faint ribbon under a narrow strong one makes a glowing thread. The wide one
            // grows from 3 to 13 on its way. A negative bend lifts the arc: the meal at 380 first
            // heads for y = −100.
            using var stream = Ribbon.Along(from, new(x * 0.9f, y + bend - 30), new(x * 0.5f + to.X * 0.5f, to.Y + 20 + bend * 0.4f), to, t => width * (0.3f + t));
            canvas.Fill(stream, SKShader.CreateLinearGradient(from, to, [Palette.Flame.WithAlpha((byte)(strength / 2)), Palette.FlameHeart.WithAlpha((byte)strength), SKColors.White.WithAlpha((byte)strength)], SKShaderTileMode.Clamp), SKBlendMode.Screen);
        }
    }

    /// <summary>People who protest on the last roofs.</summary>
    static void Protest(SKCanvas canvas)
    {
        Shape(canvas, "M-620 190 Q0 156 620 190 V620 H-620 Z", s_tile, s_tile.Darker(0.6f), 3);
        Line(canvas, string.Concat(Enumerable.Range(-28, 57).Select(static i => $"M{i * 16} 172 L{i * 22} 300 ")), 2.4f, s_edge.WithAlpha(170));
        Rod(canvas, "M-620 190 Q0 156 620 190", 13, s_tile.Lighter(0.1f), s_edge);
        Line(canvas, "M-620 185 Q0 151 620 185", 2.4f, new(0xff, 0xb8, 0x98));
        // The element type is written out because neither null nor a method name would give the
        // array one.
        foreach (var (x, size, number, thing) in new (float, float, int, Action<SKCanvas>?)[]
                 { (-360, 0.74f, 2, null), (-290, 0.86f, 9, null), (-204, 0.6f, 1, null), (-128, 0.8f, 4, Broom), (118, 0.84f, 6, null), (186, 0.62f, 8, Broom), (262, 0.86f, 7, null), (346, 0.8f, 5, null) })
            canvas.At(x, 176 + MathF.Abs(x) * 0.02f, size, guest =>
            {
                // Whatever is held comes first, so that the guest covers the lower end of it.
                // Those without anything have null.
                thing?.Invoke(guest);
                Festival.Guest(guest, 0, 0, 1, number, dances: true, PlaceLight.Stall, isLitFromRight: x < 0);
            });
    }

    /// <summary>
    /// Drawn in the guest's coordinates, with the feet at 0: the bristles point up, from −156 to
    /// −204.
    /// </summary>
    static void Broom(SKCanvas canvas)
    {
        Rod(canvas, "M12 -50 L14 -160", 4, new(0xc0, 0x90, 0x70), s_edge);
        Shape(canvas, "M9 -156 L-6 -204 L14 -199 L34 -204 L19 -156 Z", new(0xe8, 0xc0, 0x78), new(0xb0, 0x80, 0x50), 2);
    }
}
