/*
 * Paints a camp at night with six people round a fire. Remember goes from back to front: the
 * clearing, the company, the hearth, the supper at the near side, and the night over it all. Camp
 * reuses the clearing and the hearth without the people, but lays on the night earlier. Each
 * person goes through Sitting, which works in the units of their portrait and mirrors those left
 * of FireX, so that its helpers can take the fire to be at the left. FireX and FireY tie together
 * the glows, the grass, the stones and the sparks.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>
/// The company's first evening round a fire, as whoever sits on the near side remembers it: somebody has burnt his fish, and
/// strangers laugh together for the first time.
/// </summary>
static class FirstEvening
{
    /// <summary>
    /// The foot of the fire. FireX also decides which way people face, so moving it can turn
    /// somebody round.
    /// </summary>
    const float FireX = 0, FireY = 138;

    static readonly SKColor s_glow = new(0xff, 0x92, 0x3c);

    // From tree to tree, over those who stand in the empty place.
    static readonly (string Rope, (float X, float Y)[] Lanterns)[] s_ropes =
    [
        ("M-230 -70 C-170 -20 -90 -20 -20 -100", [(-186, -44), (-136, -34), (-84, -48), (-44, -78)]),
        ("M190 -130 C230 -70 300 -60 380 -120", [(214, -101), (254, -81), (302, -80), (346, -98)]),
    ];

    public static Action<SKCanvas> Paint { get; } = Once(Remember);

    static void Remember(SKCanvas canvas)
    {
        Clearing(canvas);
        // The rectangle has room for the layer of each sitter. Sota's goes farthest out, to -276 -
        // 520 * 0.235 = -398, so whoever moves outwards or grows needs a larger one.
        Still(canvas, new(-400, -140, 400, 240), Company);
        Hearth(canvas);
        Supper(canvas);
        Nightfall(canvas);
    }

    /// <summary>Those who sit farther away are smaller, and the nearer ones hide a little of them.</summary>
    static void Company(SKCanvas canvas)
    {
        // The two at the back are painted first and the two largest, at 0.25, last; another order
        // would put the far ones in front.
        Sitting(canvas, Cast.Gen, -52, -54, 0.205f, Seat.Ground, Expression.Laugh, Pose.Low, lean: 4);
        Sitting(canvas, Cast.Mio, 50, -42, 0.2f, Seat.Blanket, Expression.Smile, lean: 3);
        Sitting(canvas, Cast.Sota, -276, -14, 0.235f, Seat.Log, Expression.Laugh, Pose.Lively);
        Sitting(canvas, Cast.Suzu, 274, -14, 0.235f, Seat.Log, lean: 3);
        Sitting(canvas, Cast.Akari, -132, 0, 0.25f, Seat.Blanket, Expression.Laugh, lean: -3);
        Sitting(canvas, Cast.Ken, 128, 6, 0.25f, Seat.Ground, Expression.Speaking, Pose.Lively, lean: 6);
    }

    /// <summary>The place with nobody in it, for pictures that bring their own people.</summary>
    public static void Camp(SKCanvas canvas)
    {
        Clearing(canvas);
        Camping.Tent(canvas, 262, 58, 0.7f);
        Nightfall(canvas);
        // What burns doesn't get darker with the night.
        foreach (var (rope, lanterns) in s_ropes)
        {
            Line(canvas, rope, 1.4f, new(0x6c, 0x50, 0x60));
            foreach (var (x, y) in lanterns) Wayside.Lantern(canvas, x, y, 0.5f);
        }

        Hearth(canvas);
        Fish(canvas, -68, 178, 14, isBurnt: false);
        Fish(canvas, -38, 186, 7, isBurnt: false);
        Fish(canvas, 66, 178, -14, isBurnt: true);
    }

    /// <summary>
    /// Scenery has to be named here: this method's own name hides the imported one. The light is
    /// centred 88 above the foot of the fire, nearer to the faces.
    /// </summary>
    static void Nightfall(SKCanvas canvas) =>
        Scenery.Nightfall(canvas, new(FireX, 50), new(560, 370), new(0xff, 0xf4, 0xec), new(0xb8, 0xac, 0xdc), new(0x70, 0x70, 0xb4));

    static void Clearing(SKCanvas canvas)
    {
        // The trees and the grass share this generator with its fixed seed. The clearing looks the
        // same at each painting, but another tree would move all the grass.
        var random = new Random(4);
        Sky(canvas, new(0x08, 0x0c, 0x2c), new(0x16, 0x20, 0x58), new(0x48, 0x40, 0x84), new(0xa8, 0x68, 0x80));
        canvas.Save();
        // Just the pale band across the sky is tilted; the stars and the rest come after Restore.
        canvas.RotateDegrees(-34);
        FlatGlow(canvas, 150, -150, 520, 0.2f, new(0x88, 0x90, 0xe0), 0.5f);
        canvas.Restore();
        Stars(canvas, 3, 20);
        Foliage.Firs(canvas, random, 60, 26, 0.5f, new(0x2e, 0x30, 0x6c), -620, 620);
        // The forest opens where the fire is.
        foreach (var side in new[] { -1, 1 })
        {
            // For the left side both ends are negated, so each row starts 90 from the middle and
            // leaves 180 free. The large firs stay farther out: the innermost stands at 190, give
            // or take 14.
            Foliage.Firs(canvas, random, 13, 36, 0.9f, new(0x20, 0x24, 0x58), side * 90, side * 620);
            foreach (var (x, tall) in new[] { (560f, 300f), (400, 270), (270, 250), (480, 330), (190, 190), (334, 310), (640, 350) }) Foliage.Fir(canvas, random, side * (x + random.Next(-14, 15)), 46, tall);
        }

        canvas.Glow(FireX, 30, 300, new(0xff, 0x70, 0x38), 0.42f);
        // The ground follows the trees and the red glow behind them and covers what reaches below
        // its edge. The flat glows come next, because they lie on it.
        Ground(canvas, 24, 4, 2, new(0x4c, 0x38, 0x60), new(0x1c, 0x14, 0x34));
        FlatGlow(canvas, FireX, FireY, 470, 0.38f, new(0xf0, 0x70, 0x2c), 0.95f);
        FlatGlow(canvas, FireX, FireY, 230, 0.34f, s_glow, 0.8f);
        Camping.Tent(canvas, -142, 44, 0.62f);
        Camping.Tent(canvas, -370, 54, 0.84f);
        Camping.Tent(canvas, 430, 48, 0.7f);
        canvas.At(150, 40, 0.56f, static wagon => Camping.Wagon(wagon, 0, 0));
        Grass(canvas, random);
    }

    /// <summary>Each blade is lit on the side of the fire.</summary>
    public static void Grass(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 150; i++)
        {
            // One number sets place, height and thickness together, so that near grass is larger:
            // 0 gives y = 62 and a height of 5, 1 gives y = 282 and 14.
            var depth = random.NextSingle();
            var (x, y, tall) = ((random.NextSingle() - 0.5f) * 1200, 62 + depth * 220, 5 + depth * 9);
            // Falls with the distance from the fire, measured in an ellipse because the ground is
            // seen from the side. A tuft beside the fire is fully lit up to 30 away and dark from
            // 330 on; its three blades share one colour.
            var light = Math.Clamp(1.1f - new Vector2((x - FireX) / 300, (y - FireY) / 130).Length(), 0, 1);
            Line(canvas, $"M{x - 3} {y} q0 {-tall * 0.5f} {-tall * 0.3f} {-tall * 0.8f} M{x} {y} q1 {-tall * 0.6f} {tall * 0.1f} {-tall * 1.2f} M{x + 3} {y} q0 {-tall * 0.5f} {tall * 0.36f} {-tall * 0.9f}", 0.8f + depth * 0.8f, Palette.Mix(new(0x3c, 0x34, 0x60), new(0xe0, 0x90, 0x58), light));
        }
    }

    /// <summary>
    /// Decides how high the ground lies under somebody and what is painted below the waist: crossed
    /// legs, a log with bent legs, or boots under a blanket.
    /// </summary>
    enum Seat { Ground, Log, Blanket }

    /// <summary>Somebody turned to the fire. What faces it is warm, the rest belongs to the night.</summary>
    /// <param name="x">The middle of their head.</param>
    /// <param name="lean">Degrees towards the fire.</param>
    static void Sitting(SKCanvas canvas, Character who, float x, float y, float size, Seat seat, Expression? expression = null, Pose pose = Pose.InStories, float lean = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // A negative width mirrors whoever sits left of the fire. From here on the fire is at the
        // left for everybody, and the portrait itself is turned in Upright to suit.
        canvas.Scale(x < FireX ? -size : size, size);
        // Distance from the head to the ground, in portrait units. For a sitter on a log at y =
        // -14 and size 0.235, 800 puts the shadow at -14 + 188 = 174.
        var ground = seat switch { Seat.Log => 800, Seat.Ground => 744, _ => 716 };
        Line(canvas, $"M-250 {ground} C-60 {ground + 20} 120 {ground + 20} 290 {ground - 4}", 50, new(0x14, 0x08, 0x24, 0xb0), 18);
        if (seat == Seat.Log) Log(canvas);
        SKRect area = new(-520, -338, 520, 830);
        // Body and legs are gathered in a layer of their own and get their burning edge together
        // when it is restored. The blends in between need it too: on the bare picture, the hem
        // would erase the camp behind the person.
        using (var lit = BurningEdge(new(0xff, 0xb8, 0x60), (9, -3))) canvas.SaveLayer(area, lit);
        canvas.Save();
        // Clipped before the lean is applied, so the cut stays level. The hem fades the body out
        // by 702, above the cut at 710.
        canvas.ClipRect(area with { Bottom = 710 });
        // Turns about the hips, 560 below the head. A negative angle moves the head to the left,
        // which is towards the fire.
        canvas.RotateDegrees(-lean, 0, 560);
        Upright(canvas, Portraits.Of(who, pose), expression, isTurned: x < FireX);
        canvas.Restore();
        // Capes lie on the ground.
        using (var hem = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Brush.Down(new(0, 672, 0, 702), SKColors.White, SKColors.Transparent) }) canvas.DrawRect(area, hem);
        // Legs follow after the hem has been faded, since it would wipe out what lies below 702,
        // and the crossed ones reach to about 760.
        var wear = Legwear.Of(who);
        if (seat == Seat.Ground) Crossed(canvas, wear);
        else if (seat == Seat.Log) Bent(canvas, wear);
        Firelight(canvas, area);
        canvas.Restore();
        // After the layer, so Firelight and the burning edge don't touch these; the blanket brings
        // its own warm side. The boots come first, because the cloth hides their tops.
        if (seat == Seat.Blanket)
        {
            Boots(canvas);
            Blanket(canvas, x < FireX ? new(0xc0, 0x54, 0x3c) : new(0x50, 0x84, 0xc0));
        }

        canvas.Restore();
    }

    /// <summary>The fire burns at the left, lower than their faces, and reaches only what is near it.</summary>
    static void Firelight(SKCanvas canvas, SKRect area)
    {
        // Both blends here keep the layer's transparency, so filling the whole rectangle tints the
        // person and leaves the empty space around them empty.
        using var night = new SKPaint
        {
            BlendMode = SKBlendMode.Modulate,
            Shader = SKShader.CreateLinearGradient(new(-260, 330), new(250, -90), [new(0xff, 0xf0, 0xd0), new(0xff, 0xdc, 0xb8), new(0x88, 0x6c, 0xa4)], [0, 0.55f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(area, night);
        // The centre lies outside the body at the lower left, and the orange is gone after 620. At
        // that height it reaches x = 260, so the far shoulder keeps the colour of the night.
        using var fire = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(-360, 420), 620, [new(0xff, 0x98, 0x40, 0x84), new(0xff, 0x80, 0x40, 0x38), new(0xff, 0x80, 0x40, 0)], [0, 0.5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(area, fire);
        // Or their legs would be as bright as the ground.
        using var shade = new SKPaint { BlendMode = SKBlendMode.Modulate, Shader = Brush.Down(new(0, 540, 0, 700), SKColors.White, new(0x90, 0x78, 0xa4)) };
        canvas.DrawRect(area, shade);
    }

    /// <summary>From the middle of their head; they look into the flames, which are at the left and low.</summary>
    static void Upright(SKCanvas canvas, Portrait person, Expression? expression, bool isTurned)
    {
        if (isTurned) person = person.Turned;
        // Without an expression the portrait's own face is used. In both cases the gaze is
        // replaced and the tilt lowered by 3, so a gaze set in an expression has no effect here.
        var face = expression is { } shown ? person.Showing(shown) : person.Face;
        using var image = person.Paint(face with { Gaze = (10, 7), Tilt = face.Tilt - 3 });
        // Dividing by Room brings the image to the common scale, and the offset by Head puts the
        // middle of the head at (0, 0), from which the other measures here are taken.
        canvas.Scale(1 / person.Room);
        // The image ends up at a quarter of its size or so. Mipmaps average its pixels then; plain
        // linear filtering would skip some and leave the lines ragged.
        canvas.DrawImage(image, SKRect.Create(-person.Head.X, -person.Head.Y, Portrait.Width, Portrait.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    static void Log(SKCanvas canvas)
    {
        SKColor bark = new(0x88, 0x58, 0x48);
        // The wider, darker stroke lies below and sticks out by 8 at each side as an outline.
        Line(canvas, "M-240 690 H240", 152, bark.Darker(0.7f));
        Line(canvas, "M-240 690 H240", 136, bark.Darker(0.35f));
        Line(canvas, "M-240 650 H240", 30, new(0xe0, 0x98, 0x68, 0xa0));
        Line(canvas, "M-230 700 H-90 M-20 730 H140 M110 690 H236", 7, bark.Darker(0.6f));
    }

    /// <summary>One shin lies on the other, and a boot looks out beyond each.</summary>
    static void Crossed(SKCanvas canvas, (Tone Legs, Tone Shoes) wear)
    {
        // Both thighs go down before either shin, so that the shins cross in front of them.
        foreach (var side in new[] { 1, -1 }) Limb(new(side * 70, 606), 84, new(side * 262, 664), 60);
        foreach (var side in new[] { 1, -1 })
        {
            // The boot belongs to the leg that starts at the other side: the knee is at 254 and
            // the foot beyond -76, for side = 1. It is painted before the shin, which covers its
            // opening. The leg of side = -1 comes second and lies on top.
            canvas.Form($"M{side * -60} 694 C{side * -110} 676 {side * -178} 680 {side * -206} 704 C{side * -222} 724 {side * -214} 752 {side * -184} 756 C{side * -140} 760 {side * -90} 758 {side * -60} 750 Z", wear.Shoes, 12);
            Limb(new(side * 254, 678), 54, new(side * -76, 718), 36);
            canvas.Fold($"M{side * 200} 640 C{side * 214} 664 {side * 212} 690 {side * 196} 712", 16, wear.Legs);
        }

        void Limb(SKPoint from, float radius, SKPoint to, float end)
        {
            using var limb = Ribbon.Limb(from, radius, to, end);
            canvas.Form(limb, wear.Legs, 14);
        }
    }

    /// <summary>Knees, shins and boots of somebody who sits on something.</summary>
    static void Bent(SKCanvas canvas, (Tone Legs, Tone Shoes) wear)
    {
        foreach (var x in new[] { 96f, -84 })
        {
            canvas.Form($"M{x - 84} 560 C{x - 60} 528 {x + 60} 528 {x + 80} 560 C{x + 92} 610 {x + 62} 650 {x + 54} 690 L{x + 46} 780 H{x - 46} L{x - 56} 690 C{x - 66} 650 {x - 94} 610 {x - 84} 560 Z", wear.Legs, 14);
            canvas.Fold($"M{x - 50} 640 C{x - 20} 660 {x + 20} 660 {x + 50} 636", 14, wear.Legs);
            // The boot follows the leg and hides it from y = 706 down. Its toe reaches 92 to the
            // left and its heel just 56 to the right, so the feet point at the fire.
            Legwear.Boot(canvas, wear.Shoes, $"M{x - 58} 706 H{x + 56} C{x + 50} 750 {x + 52} 780 {x + 56} 800 C{x + 56} 818 {x - 90} 818 {x - 92} 800 C{x - 92} 776 {x - 56} 770 {x - 58} 706 Z",
                $"M{x - 58} 722 H{x + 56}", $"M{x - 54} 772 C{x - 20} 784 {x + 20} 780 {x + 50} 764", $"M{x - 96} 812 H{x + 60}");
        }
    }

    static void Boots(SKCanvas canvas)
    {
        foreach (var x in new[] { -150f, 116 })
        {
            Shape(canvas, $"M{x - 44} 640 H{x + 40} C{x + 70} 700 {x + 62} 744 {x} 744 C{x - 66} 744 {x - 74} 700 {x - 44} 640 Z", new(0xb0, 0x70, 0x50), new(0x4c, 0x2c, 0x38), 7);
            Line(canvas, $"M{x - 48} 728 C{x - 24} 742 {x + 24} 742 {x + 46} 728", 9, new(0x30, 0x1c, 0x2c));
        }
    }

    /// <summary>Over somebody's knees, in the units of their portrait from the middle of the head.</summary>
    public static void Blanket(SKCanvas canvas, SKColor color)
    {
        using var cloth = Brush.Path("M-250 684 C-262 620 -250 528 -196 500 C-150 482 -96 500 -40 510 C20 514 70 478 130 476 C200 478 238 560 240 680 C180 700 120 684 60 694 C-10 704 -60 686 -130 698 C-180 704 -220 700 -250 684 Z");
        // The warm tone sits at the left, because the fire is there once Sitting has mirrored the
        // canvas.
        canvas.Fill(cloth, Brush.Across(cloth.Bounds, Palette.Mix(color, new(0xff, 0xc0, 0x70), 0.5f), color, color.Darker(0.5f)));
        canvas.Save();
        canvas.ClipPath(cloth, antialias: true);
        SKColor wool = new(0xff, 0xe4, 0xb8, 0x90);
        foreach (var (y, width) in new[] { (656, 20f), (624, 6), (566, 20), (534, 6) })
            Line(canvas, $"M-290 {y - 6} C-200 {y + 14} -120 {y - 8} -30 {y + 4} C60 {y + 12} 140 {y - 14} 270 {y}", width, wool);
        // The stripes spread towards the ground, from 0.86 of x at the top to 1.06 at the bottom:
        // the one at 176 goes from 151 to 187.
        foreach (var (x, width) in new[] { (-190, 18f), (-162, 5), (-66, 18), (-38, 5), (60, 18), (88, 5), (176, 18), (204, 5) })
            Line(canvas, $"M{x * 0.86f} 460 C{x * 0.9f} 540 {x * 1.04f} 620 {x * 1.06f} 710", width, wool.WithAlpha(0x50));
        Line(canvas, "M-30 500 C-60 570 -20 630 -44 710 M-206 530 C-226 590 -214 640 -214 710 M104 506 C76 570 96 630 84 710", 14, new(0x20, 0x0c, 0x28, 0x78), 6);
        // The clip has to end before the outline is drawn, or the outer half of that line would be
        // cut away.
        canvas.Restore();
        canvas.Stroke(cloth, 6, color.Darker(0.7f));
    }

    static void Hearth(SKCanvas canvas)
    {
        var random = new Random(9);
        canvas.At(FireX, FireY, 1.16f, static fire => Camping.Fire(fire, 0, 0));
        for (var i = 0; i < 13; i++)
        {
            // Thirteen stones over half a circle, from the right through the front to the left.
            // The sine isn't negative there, so they stay on the near side: the middle one lies at
            // (0, 166). They come after the fire and stand before it.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 12);
            var (x, y, half) = (FireX + cos * 66, FireY + 8 + sin * 20, 7 + random.NextSingle() * 4);
            Shape(canvas, $"M{x - half} {y + 5} C{x - half} {y - 7} {x + half} {y - 8} {x + half} {y + 4} C{x + half * 0.6f} {y + 9} {x - half * 0.6f} {y + 9} {x - half} {y + 5} Z", new(0xe0, 0x9c, 0x78), new(0x4c, 0x3c, 0x5c), 1.2f);
        }

        Sparks(canvas, random);
    }

    /// <summary>On a skewer that stands in the ground and leans over the embers.</summary>
    public static void Fish(SKCanvas canvas, float x, float y, float lean, bool isBurnt)
    {
        // Leans about the foot of the skewer at (x, y). A positive angle tips it to the right, so
        // fish left of the fire need a positive lean and those at the right a negative one.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(lean);
        canvas.Scale(1.12f);
        var (back, belly) = isBurnt ? (new SKColor(0x3c, 0x2c, 0x38), new SKColor(0x14, 0x0c, 0x18)) : (new(0xf4, 0xb8, 0x68), new(0x9c, 0x50, 0x30));
        Line(canvas, "M0 0 V-66", 2.4f, new(0xe8, 0xc0, 0x84));
        Shape(canvas, "M0 -62 C9 -56 10 -40 4 -24 L9 -12 L0 -16 L-9 -12 L-4 -24 C-10 -40 -9 -56 0 -62 Z", back, belly, 1.4f);
        Line(canvas, "M-5 -44 L4 -40 M-5 -36 L4 -32", 1.2f, belly.Darker(0.3f));
        canvas.Restore();
        // Smoke rises straight up whatever the lean, so it is drawn after Restore. Its start suits
        // a lean of -14, which puts the skewer's top about 18 left of x and 72 above y; with
        // another lean it would start beside the fish.
        if (isBurnt) Line(canvas, $"M{x - 14} {y - 66} C{x - 28} {y - 84} {x + 2} {y - 94} {x - 12} {y - 118}", 6, new(0xd8, 0xcc, 0xdc, 0xb0), 2.4f);
    }

    /// <summary>What stands nearest: the pot, and the bowl in one's own hands.</summary>
    static void Supper(SKCanvas canvas)
    {
        Fish(canvas, -62, 178, 14, isBurnt: false);
        Fish(canvas, -32, 186, 7, isBurnt: false);
        Fish(canvas, 36, 186, -7, isBurnt: false);
        Fish(canvas, 68, 178, -14, isBurnt: true);
        canvas.At(-104, 208, 1, static pot =>
        {
            Line(pot, "M-30 36 H40", 12, new(0x14, 0x08, 0x24, 0xa0), 5);
            Shape(pot, "M-42 -14 C-50 16 -34 36 0 36 C34 36 50 16 42 -14 Z", new(0x60, 0x54, 0x74), new(0x1c, 0x16, 0x30));
            Line(pot, "M34 -4 C40 14 30 28 14 32", 4, new(0xff, 0xa0, 0x58), 1.6f);
            Shape(pot, "M-46 -14 a46 11 0 1 1 92 0 a46 11 0 1 1 -92 0 Z", new(0x8c, 0x78, 0x90), new(0x40, 0x34, 0x54));
            Shape(pot, "M-38 -14 a38 7.5 0 1 1 76 0 a38 7.5 0 1 1 -76 0 Z", new(0xf0, 0xb0, 0x60), new(0xc0, 0x68, 0x38), 1);
            Line(pot, "M8 -14 L38 -54", 5, new(0x44, 0x2a, 0x30));
            Line(pot, "M8 -14 L38 -54", 3, new(0xb0, 0x88, 0x78));
        });
        // Steam comes after the pot, as it starts 18 above its middle and would otherwise be
        // partly covered.
        Steam(canvas, -108, 190);
        canvas.At(26, 229, 1, static bowl =>
        {
            Shape(bowl, "M-58 0 C-54 34 -30 50 0 50 C30 50 54 34 58 0 Z", new(0xb8, 0x70, 0x48), new(0x54, 0x2c, 0x30));
            Shape(bowl, "M-60 0 a60 15 0 1 1 120 0 a60 15 0 1 1 -120 0 Z", new(0xe8, 0xa4, 0x6c), new(0x8c, 0x50, 0x3c));
            Shape(bowl, "M-52 1 a52 11 0 1 1 104 0 a52 11 0 1 1 -104 0 Z", new(0xff, 0xd8, 0x90), new(0xd0, 0x80, 0x40), 1);
            // These float on the soup and so come after it; the hands follow later and grip the
            // rim from outside.
            foreach (var (x, y, color) in new[] { (-26f, 1f, new SKColor(0xf0, 0x78, 0x40)), (-6, 5, new(0xf8, 0xf0, 0xd8)), (14, -1, new(0x78, 0xb0, 0x5c)), (30, 3, new(0xf0, 0x78, 0x40)) })
                Shape(bowl, $"M{x - 7} {y} a7 3.4 0 1 1 14 0 a7 3.4 0 1 1 -14 0 Z", color.Lighter(0.2f), color.Darker(0.2f), 0.8f);
            foreach (var side in new[] { -1, 1 })
            {
                bowl.Save();
                // One hand and sleeve serve for both sides: the scale of -1 mirrors them. The
                // sleeve is painted over the end of the hand.
                bowl.Scale(side, 1);
                Shape(bowl, "M40 3 C42 -5 54 -5 64 0 C82 8 96 22 100 60 H60 C66 40 64 24 54 16 C46 12 38 10 40 3 Z", new(0xff, 0xcc, 0xa0), new(0xb8, 0x74, 0x70), 1.8f);
                Line(bowl, "M44 1 L50 2", 4.5f, new(0xff, 0xec, 0xdc));
                Shape(bowl, "M56 34 L104 28 L130 90 H50 Z", new(0x50, 0x60, 0xa4), new(0x24, 0x28, 0x58));
                bowl.Restore();
            }
        });
        Steam(canvas, 30, 218);
    }

    public static void Steam(SKCanvas canvas, float x, float y)
    {
        // Three wisps, 13 apart. The last bend grows by 5 each time, so they rise 53, 58 and 63.
        for (var i = -1; i <= 1; i++)
            Line(canvas, $"M{x + i * 13} {y} c-10 -12 10 -20 0 -34 c-8 -12 6 -16 2 -{24 + i * 5}", 4, new(0xff, 0xec, 0xdc, 0x60), 2.4f);
    }

    /// <summary>They climb between the faces until one can't tell them from the stars.</summary>
    static void Sparks(SKCanvas canvas, Random random)
    {
        for (var i = 0; i < 80; i++)
        {
            // One number from 0 at the fire to 1 at the top, y = -276, sets height, spread, size
            // and colour, so higher sparks are smaller, whiter and farther apart.
            var rise = random.NextSingle();
            // Up to a rise of 0.34 the column stays 16 wide, then it opens to about 231 at the
            // top. Max is needed, because Pow gives NaN for a negative base with the exponent 0.8.
            var spread = 16 + MathF.Pow(Math.Max(rise - 0.34f, 0), 0.8f) * 300;
            var (x, y) = (FireX + (random.NextSingle() - 0.5f) * spread, FireY - 84 - rise * 330);
            var size = 1.9f - rise * 1.1f;
            using var spark = Brush.Circle(x, y, size);
            canvas.Glow(x, y, size * 6, s_glow, 0.7f);
            canvas.Fill(spark, Palette.Mix(new(0xff, 0xd0, 0x70), SKColors.White, rise));
        }
    }
}
