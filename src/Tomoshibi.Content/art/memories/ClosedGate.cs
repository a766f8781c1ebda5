/*
 * Paints a winter gate in the dark, with a snowy morning showing through the gap between Left and
 * Right. Paint layers it from far to near: the scene beyond is drawn wider than the gap, and the
 * leaves, the threshold and the lintel then cover what sticks out. The gloved hand and the breath
 * follow after the night has been laid on. The methods share the measures of the gap and the sill,
 * and both Hand and Push read s_fingers, so changing one of these moves several layers at once.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The last time that the checkpoint was shut, as 厳 remembers it: his hand on the cold wood, the bar that he takes along, and in
/// the last light whoever stays behind.
/// </summary>
static class ClosedGate
{
    /// <summary>The gap between the leaves of the gate.</summary>
    const float Left = -112, Right = 14;

    /// <summary>
    /// Height of the ground in the gap. The left leaf ends 8 below it and the right one 22 below,
    /// and the light on the snow starts here.
    /// </summary>
    const float Sill = 140;

    static readonly SKColor s_edge = new(0x0c, 0x0c, 0x28);
    static readonly SKColor s_wood = new(0x60, 0x50, 0x78);
    static readonly SKColor s_iron = new(0x58, 0x60, 0x90);
    static readonly SKColor s_light = new(0xff, 0xb4, 0x60);
    static readonly Tone s_glove = new SKColor(0x9a, 0x6c, 0x50);
    static readonly Tone s_steel = new SKColor(0x74, 0x7c, 0x98);

    /// <summary>
    /// The palm without fingers, down to the wrist at y = 52. Hand takes it as the base of the
    /// silhouette, and Push lays it over the finger roots.
    /// </summary>
    const string Palm = "M-28 6 C-26 -6 28 -8 32 8 C35 24 30 42 20 52 H-18 C-28 44 -31 24 -28 6 Z";

    /// <summary>
    /// The thumb comes first, then the fingers from the index to the little one. Their roots have
    /// to lie inside the palm, or the union in Hand would fall apart into separate pieces.
    /// </summary>
    static readonly (SKPoint Root, float Radius, SKPoint Tip)[] s_fingers = [(new(-12, 34), 10, new(-50, 12)), (new(-20, 8), 7.6f, new(-32, -30)), (new(-5, 4), 8, new(-10, -42)), (new(11, 4), 7.8f, new(13, -38)), (new(24, 10), 7, new(35, -22))];

    public static Action<SKCanvas> Paint { get; } = Once(static canvas =>
    {
        Beyond(canvas);
        Guard(canvas);
        Leaves(canvas);
        Threshold(canvas);
        Lintel(canvas);
        Bar(canvas);
        // The night goes over what has been painted so far. The hand, the falling snow and the
        // breath come after it, so it can't darken them.
        Winter.Night(canvas, -30, 30, 440, 440);
        Push(canvas);
        Winter.Fall(canvas, 12, 160);
        Breath(canvas);
    });

    /// <summary>A right hand that pushes, from its back, 100 high: with short fingers and a broad palm.</summary>
    public static SKPath Hand()
    {
        // Each turn unites the outline so far with one finger and disposes both paths that went
        // into it; whole holds the old outline, since hand already refers to the new one by then.
        // The last union isn't disposed and belongs to the caller. It reaches from about -49, the
        // middle finger's tip at -42 less its end radius of 6.9, down to 52.
        var hand = Brush.Path(Palm);
        foreach (var (root, radius, tip) in s_fingers)
        {
            using var whole = hand;
            using var finger = Ribbon.Limb(root, radius, tip, radius * 0.86f);
            hand = whole.Op(finger, SKPathOp.Union);
        }

        return hand;
    }

    /// <summary>The last morning, and the things of the night that come over the snow.</summary>
    static void Beyond(SKCanvas canvas)
    {
        Sky(canvas, new(0x18, 0x14, 0x48), new(0x58, 0x38, 0x84), new(0xe0, 0x78, 0x80), new(0xff, 0xd8, 0x90), new(0xff, 0xd8, 0x90));
        canvas.Glow(-52, -40, 240, s_light, 0.8f);
        Line(canvas, "M-52 -600 V10", 22, s_light.WithAlpha(150), 8);
        Line(canvas, "M-52 -600 V10", 6, SKColors.White, 1);
        // The hills and the snow run from -220 to 120, well past the gap from -112 to 14, so their
        // ends disappear behind the leaves.
        Shape(canvas, "M-220 20 L-130 -40 L-96 -22 L-66 -54 L-52 -30 L-38 -60 L0 -16 L40 -44 L120 20 Z", new(0x70, 0x4c, 0x8c), new(0xc8, 0x80, 0x94), 0);
        Shape(canvas, "M-220 10 H120 V200 H-220 Z", new(0xff, 0xdc, 0xb8), new(0xa8, 0x90, 0xd0), 0);
        foreach (var (who, x, y, size) in new[] { (Cast.NightMoth, -2f, -84f, 0.09f), (Cast.HoodedCrow, -82, 2, 0.1f), (Cast.InkGhost, -16, 4, 0.1f), (Cast.ShadowWolf, -96, 40, 0.13f), (Cast.SootMouse, 2, 54, 0.11f) })
            canvas.At(x, y, size, who.Paint);
        Seam(canvas);
        canvas.Glow(-49, 20, 90, s_light, 0.5f);
    }

    /// <summary>One of them sews up the light, from the sky down.</summary>
    static void Seam(SKCanvas canvas)
    {
        // Six crosses, starting at y = -296, -275 and so on to -191. Lintel later covers what is
        // above -246: the first two vanish and the third shows just its lower end, so the seam
        // seems to come down from behind the beam.
        for (var y = -296; y < -170; y += 21) Rod(canvas, $"M-64 {y} L-40 {y + 13} M-40 {y} L-64 {y + 13}", 2.4f, new(0xc8, 0x98, 0xff), s_edge);
        canvas.At(-52, -146, 0.19f, static crow =>
        {
            // Without the night on which it stands elsewhere.
            using var free = Brush.Path("M-260 -260 H260 V84 H52 V108 H-52 V84 H-260 Z");
            crow.ClipPath(free, antialias: true);
            Cast.GateCrow.Paint(crow);
        });
    }

    /// <summary>佐吉 salutes. Nothing on him is broken yet.</summary>
    static void Guard(SKCanvas canvas) => canvas.At(-49, 132, 0.76f, static guard =>
    {
        // The units here start at his feet, at (-49, 132) in the picture: -49 is the middle of the
        // gap, (-112 + 14) / 2, and 132 lies just above the sill.
        Line(guard, "M-30 0 H34", 12, s_edge.WithAlpha(150), 5);
        GuardArmour.Paint(guard, new(new(-64, -132), new(-40, -166)), GuardArmour.Hanging(1), isInhabited: true, isWhole: true);
        Wayside.Lantern(guard, 48, -62, 0.62f);
    });

    static void Leaves(SKCanvas canvas)
    {
        // A fixed seed gives the same wood and frost at each painting. Both leaves and the ferns
        // draw from this generator in turn, so one more draw in Plank changes what comes after it.
        var random = new Random(4);
        // The left planks are 44 wide throughout. At the right the widths shrink, and their sum
        // can't exceed 46 / 0.06 = 766, which is enough to get from 24 past 620. With a factor
        // below about 0.92 the sum would stay short of that and the loop wouldn't end.
        for (var x = Left; x > -620; x -= 44) Plank(canvas, random, x - 44, x, Sill + 8);
        // The right leaf still moves: its planks get narrower away from whoever pushes it.
        for (var (x, wide) = (Right + 10, 46f); x < 620; x += wide, wide *= 0.94f) Plank(canvas, random, x, x + wide, Sill + 22);
        // The thickness of the open leaf, 11 wide and lit from outside. Its slanted foot leads
        // from the left leaf's depth, Sill + 8, to the right one's, Sill + 22.
        Shape(canvas, $"M{Right} -600 H{Right + 11} V{Sill + 22} L{Right} {Sill + 8} Z", new(0xff, 0xe8, 0xb0), new(0xe0, 0x90, 0x60));
        Line(canvas, $"M{Left} -600 V{Sill}", 4, new(0xff, 0xd8, 0x98));
        foreach (var (y, lean) in new[] { (-176f, 0.12f), (104, -0.1f) })
        {
            // The left bands are level. The right ones run towards each other as the leaf recedes:
            // from y = -187 and 110 at the gap to about -116 and 51 at x = 620.
            Band(canvas, Left - 6, -620, y, 0);
            Band(canvas, Right + 14, 620, y * 1.06f, lean);
        }

        foreach (var (from, to) in new[] { (Left, Left - 76), (Right + 12, Right + 96) })
        {
            // Light creeps from the gap onto the wood and fades out at the second x. At the left
            // that one is the smaller, -188 against -112, hence Min and Abs for the rectangle.
            using var warm = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = SKShader.CreateLinearGradient(new(from, 0), new(to, 0), [new(0xff, 0x88, 0x40, 0x50), new(0xff, 0x88, 0x40, 0)], SKShaderTileMode.Clamp) };
            canvas.DrawRect(MathF.Min(from, to), -600, MathF.Abs(to - from), 600 + Sill, warm);
        }

        // Frost comes from the hinges.
        foreach (var side in new[] { -1, 1 })
        {
            // On both sides the frost is thickest 250 from the middle and gone at 110, so the
            // hand's surroundings and the gap stay clear.
            using (var pale = new SKPaint { Shader = Brush.Across(new(side * 250, -1, side * 110, 0), Winter.Ice.WithAlpha(130), Winter.Ice.WithAlpha(0)) }) canvas.DrawRect(side < 0 ? -600 : 110, -600, 490, 600 + Sill, pale);
            // Select is lazy: its draws happen while Winter.Ferns goes through the sequence, from
            // the same generator that it is given. The roots lie 150 to 209 from the middle and go
            // down from y = -270 to 143.
            Winter.Ferns(canvas, random, Enumerable.Range(0, 60).Select(i => (new SKPoint(side * (150 + random.Next(60)), -270 + i * 7), 90 + side * 90f + random.Next(-70, 70), 12f + random.Next(26))), Winter.Snow.WithAlpha(120));
        }
    }

    static void Plank(SKCanvas canvas, Random random, float from, float to, float low)
    {
        var tone = s_wood.Lighter(random.NextSingle() * 0.1f);
        using var plank = Brush.Box(new(from, -620, to, low), 0);
        canvas.Fill(plank, Brush.Down(new(0, -300, 0, 200), tone.Darker(0.5f), tone));
        canvas.Stroke(plank, 3, s_edge);
        for (var i = 0; i < 9; i++)
        {
            // The grain keeps 6 away from both sides. For a plank under 12 wide the range turns
            // round but stays within the wood: at 10 wide, x lies between from + 4 and from + 6.
            var x = from + 6 + random.NextSingle() * (to - from - 12);
            Line(canvas, $"M{x} {random.Next(-300, 120)} q{random.Next(-3, 4)} 20 0 {random.Next(30, 90)}", 1.6f, s_edge.WithAlpha(110));
        }
    }

    /// <summary>
    /// Goes from the gap outwards, to either side. The height y holds at from, and lean is the
    /// change of height for each unit of x, so studs and edges follow the same slope through At.
    /// </summary>
    static void Band(SKCanvas canvas, float from, float to, float y, float lean)
    {
        float At(float x) => y + (x - from) * lean;
        Shape(canvas, $"M{from} {At(from)} L{to} {At(to)} v34 L{from} {At(from) + 34} Z", s_iron.Lighter(0.12f), s_iron.Darker(0.5f), 3);
        for (var i = 0; i < 12; i++)
        {
            // Sign makes the studs walk away from the gap. The left band starts at -118 and has
            // them at -138, -174 and on to -534; 17 is half of the band's height of 34.
            var x = from + MathF.Sign(to - from) * (20 + i * 36);
            using var stud = Brush.Circle(x, At(x) + 17, 7.4f);
            canvas.Fill(stud, Brush.Down(stud.Bounds, Winter.Snow, s_iron.Darker(0.5f)));
            canvas.Stroke(stud, 1.6f, s_edge);
        }
    }

    static void Lintel(SKCanvas canvas)
    {
        Shape(canvas, "M-620 -600 H620 V-246 H-620 Z", s_wood.Darker(0.3f), s_wood.Darker(0.5f), 3);
        // The icicles are rooted one unit above the beam's lower edge, so no gap opens between
        // them.
        Winter.Icicles(canvas, new(11), new(-230, -247), new(230, -247), 62, 13);
    }

    static void Threshold(SKCanvas canvas)
    {
        var random = new Random(8);
        Shape(canvas, $"M-620 {Sill + 8} H620 V620 H-620 Z", new(0x90, 0xa4, 0xd4), new(0x40, 0x4c, 0x88), 0);
        // The patch of light is as wide as the gap at the sill, from -112 to 14, and spreads to
        // -260 and 120 at y = 340. It gets fainter on the way.
        using (var light = Brush.Polygon(new(Left, Sill), new(Right, Sill), new(120, 340), new(-260, 340)))
        {
            canvas.Fill(light, Brush.Down(new(0, Sill, 0, 300), new(0xff, 0xe8, 0xb8), new SKColor(0xff, 0xb0, 0x80, 0x40)));
            // The shadow of whoever stays.
            Line(canvas, "M-50 146 L-72 300", 44, new(0x58, 0x4c, 0x98, 0xb0), 7);
        }

        // Snow heaped against both leaves. It has to come after them, since it buries the lower
        // ends of the planks; the heaps end just outside the gap and leave the way through free.
        Shape(canvas, $"M-620 {Sill - 20} C-300 {Sill - 26} -170 {Sill - 12} {Left - 6} {Sill + 12} C-150 {Sill + 40} -230 {Sill + 70} -620 {Sill + 60} Z M620 {Sill - 20} C300 {Sill - 26} 70 {Sill - 2} {Right + 12} {Sill + 24} C60 {Sill + 44} 230 {Sill + 70} 620 {Sill + 60} Z", new(0xd8, 0xe8, 0xff), new(0x68, 0x84, 0xc8), 0);
        for (var i = 0; i < 60; i++)
        {
            var (x, y) = (random.Next(-330, 330), Sill + 34 + random.Next(160));
            Line(canvas, $"M{x} {y} q{8 + random.Next(14)} {-4 - random.Next(4)} {24 + random.Next(30)} 0", 2.4f, new(0xc8, 0xdc, 0xff, 0x50));
        }
    }

    /// <summary>The frost melts round his hand.</summary>
    static void Push(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(108, 6);
        canvas.Scale(1.56f);
        using var hand = Hand();
        // The warm, blurred rim goes down first, so that forearm and glove hide its inner half and
        // it glows just around them.
        canvas.Stroke(hand, 20, Palette.Flame.WithAlpha(110), 9);
        // The forearm has its own units, turned by -24 degrees about the wrist. It is painted
        // before the glove, which then overlaps its upper end.
        canvas.Save();
        canvas.Translate(2, 48);
        canvas.RotateDegrees(-24);
        canvas.Form("M-22 -4 C-30 40 -40 90 -44 190 H44 C40 90 30 40 22 -4 Z", new SKColor(0x50, 0x48, 0x64), 8, 3);
        // The long plate comes before the short one at the wrist, which covers it where they
        // overlap, between y = 30 and 50.
        foreach (var (plate, rivets) in new[]
        {
            ("M-24 30 C-32 60 -36 90 -38 120 C-14 128 14 128 38 120 C36 90 32 60 24 30 C8 36 -8 36 -24 30 Z", "M-35 108 C-14 116 14 116 35 108"),
            ("M-22 2 C-27 18 -30 30 -31 44 C-10 50 10 50 31 44 C30 30 27 18 22 2 C8 8 -8 8 -22 2 Z", "M-28 33 C-10 39 10 39 28 33"),
        })
        {
            using var steel = Brush.Path(plate);
            canvas.Steel(steel, s_steel, 9, 3);
            canvas.Sew(rivets, "M-2 0 A2 2 0 1 0 2 0 A2 2 0 1 0 -2 0 Z", 11, 1, Tone.Brass.Lit);
        }

        canvas.Stroke("M-30 40 C-10 46 10 46 30 40 M-37 116 C-14 124 14 124 37 116", 3, Tone.Brass.Color);
        canvas.Form("M-21 -8 C-25 2 -26 8 -26 14 C-8 20 8 20 26 14 C26 8 25 2 21 -8 Z", s_glove.Color.Darker(0.14f), 6, 3);
        canvas.Restore();
        // Drawn before fingers and palm, whose fill covers the inner half of the line. What stays
        // visible runs round the whole hand and not across the knuckles.
        canvas.Stroke(hand, 3.4f, s_glove.Line);
        foreach (var (root, radius, tip) in s_fingers)
        {
            // Has to be the same limb as in Hand, with the same 0.86 for the tip, or the fingers
            // wouldn't fit the outline and the light around them.
            using var finger = Ribbon.Limb(root, radius, tip, radius * 0.86f);
            canvas.Form(finger, s_glove, 5, 1.6f);
        }

        canvas.Form(Palm, s_glove, 7, 0);
        // A plate over the knuckles, sewn on.
        using (var plate = Brush.Path("M-26 12 C-24 2 26 0 30 12 C29 20 25 24 20 26 C6 21 -8 21 -18 27 C-23 24 -26 19 -26 12 Z")) canvas.Steel(plate, s_steel, 6, 2);
        canvas.Stitch("M-22 34 C-10 29 8 29 23 33", s_glove.Lit, 1.2f);
        canvas.FillBeyond(hand, new(2.2f, 0.7f), new(0xff, 0xd8, 0x90));
        // Joints, and creases towards the wrist.
        canvas.Stroke("M-30 -8 q4 -3 8 -1 M-12 -16 q5 -3 9 0 M7 -13 q5 -3 9 0 M26 -3 q4 -2 8 1 M-38 17 q1 5 5 7", 1.6f, s_glove.Line.WithAlpha(170));
        foreach (var fold in new[] { "M-14 36 C-12 42 -10 46 -8 52", "M2 34 C2 40 2 46 3 52", "M17 36 C16 42 14 46 12 52" }) canvas.Fold(fold, 4, s_glove);
        canvas.Restore();
    }

    /// <summary>The bar that shut the gate from inside. He takes it along.</summary>
    static void Bar(SKCanvas canvas)
    {
        Line(canvas, "M-178 214 H-130", 14, s_edge.WithAlpha(130), 6);
        canvas.Save();
        canvas.Translate(-158, -6);
        // Nearly upside down, 3 degrees short of it, so that it leans against the leaf.
        canvas.RotateDegrees(177);
        canvas.Scale(0.43f);
        Weapons.GreatSword(canvas, s_light);
        canvas.Restore();
        // Painted last and in the picture's own units, this heap hides the lower end of the bar,
        // so that it stands in the snow.
        Shape(canvas, "M-230 226 C-200 222 -186 204 -164 202 C-140 200 -128 218 -100 224 C-130 236 -190 238 -230 226 Z", new(0xd0, 0xe0, 0xff), new(0x88, 0xa0, 0xdc), 0);
    }

    /// <summary>
    /// Five faint clouds that overlap and add up. They shrink from 90 at y = 236 to 18 at y = 88,
    /// and lie over the hand because they are painted last.
    /// </summary>
    static void Breath(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (30f, 236f, 90f), (26, 186, 60), (44, 146, 42), (38, 112, 30), (50, 88, 18) }) canvas.Glow(x, y, size, SKColors.White, 0.26f);
    }
}
