/*
 * Draws the icons of the skills, each a sign of light on a dark, brass-edged seal. All goes
 * through the table of signs and has Seal paint the plate in the sign's color, then call the
 * sign's method with that same color. The signs draw around a middle at 0, 0, with y growing
 * downwards, on a plate that reaches 190 to each side. Most build up from a blurred glow through
 * solid shapes to a glint, and since later shapes cover earlier ones, that order matters.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>What skills do, each as a thing of light on a dark seal.</summary>
static class SkillPictures
{
    /// <summary>
    /// The id goes into the icon's name, so a changed id puts the sign on another icon. The color
    /// tints the seal as well as the sign.
    /// </summary>
    static readonly (int Id, SKColor Color, Action<SKCanvas, SKColor> Sign)[] s_signs =
    [
        (1, new(0xff, 0xa0, 0x50), Slash),
        (2, new(0xff, 0xd0, 0x60), Arrow),
        (3, new(0xff, 0x70, 0x50), Burst),
        (4, new(0xa0, 0x80, 0xff), Spell),
        (5, new(0x70, 0xe8, 0xa0), Cure),
        (6, new(0xff, 0x90, 0x40), Rise),
        (7, new(0x70, 0x90, 0xe0), Fall),
        (8, new(0x80, 0xc8, 0xff), Guard),
        (9, new(0xc0, 0x70, 0xe0), Curse),
        (10, new(0x80, 0xf0, 0xd0), Wind),
        (11, new(0xff, 0x80, 0x30), Flame),
        (12, new(0xc8, 0xe0, 0xff), Star),
    ];

    /// <summary>
    /// The sign is wrapped in Seal here because Paint takes a scene that knows only its canvas,
    /// without a color.
    /// </summary>
    public static IEnumerable<IconPicture> All => s_signs.Select(sign => new IconPicture(
        new(ResourceNames.SkillIcon(sign.Id), 96, 96, 0, (canvas, _) => Paint(canvas, new(0, 0, 96, 96), seal => Seal(seal, sign.Sign, sign.Color))),
        UIIconData.TYPE.SKILLICON));

    static void Seal(SKCanvas canvas, Action<SKCanvas, SKColor> sign, SKColor color)
    {
        using var plate = Brush.Box(new(-190, -190, 190, 190), 56);
        // The light sits up and to the left of the middle, and the shade deepens from there to the
        // rim.
        canvas.Fill(plate, SKShader.CreateRadialGradient(new(-30, -30), 300, [color.Shaded(0.4f), color.Shaded(0.74f), color.Shaded(0.92f)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
        canvas.Save();
        canvas.ClipPath(plate, antialias: true);
        canvas.Glow(0, 0, 210, color, 0.7f);
        canvas.InnerShadow(plate, 30, new(0x08, 0x06, 0x20, 0xc0));
        // Glow and inner shadow are kept within the plate, but the brass edge has to be drawn
        // without that clip, or its outer part would be lost.
        canvas.Restore();
        canvas.BrassEdge(plate, 16);
        // Set again for the sign, and not restored: the sign is the last thing drawn on the seal,
        // so a sign may also leave the canvas turned.
        canvas.ClipPath(plate, antialias: true);
        // Gives each sign some air: a point at 150 ends up at 138, well inside the plate's 190.
        canvas.Scale(0.92f);
        sign(canvas, color);
    }

    /// <summary>The cut is seen, the blade isn't.</summary>
    static void Slash(SKCanvas canvas, SKColor color)
    {
        // One large cut and two smaller ones. The second value sets both blur and width of the
        // glow: 14 gives a stroke of 25.2, 9 one of 16.2.
        foreach (var (outline, blur) in new[] { ("M-140 122 C-50 70 70 -50 130 -150 C124 -30 30 100 -140 122 Z", 14f), ("M-96 -40 C-30 -60 30 -110 62 -154 C58 -90 -10 -34 -96 -40 Z", 9), ("M-20 142 C50 120 110 60 136 0 C140 70 70 140 -20 142 Z", 9) })
        {
            using var arc = Brush.Path(outline);
            canvas.Stroke(arc, blur * 1.8f, color.WithAlpha(190), blur);
            canvas.Fill(arc, Brush.Across(arc.Bounds, SKColors.White, new(0xff, 0xf0, 0xc0), color));
            canvas.Stroke(arc, 5, color.Shaded(0.6f));
        }

        canvas.Glint(86, -92, 44);
    }

    static void Arrow(SKCanvas canvas, SKColor color)
    {
        // The arrow is drawn upright and turned as a whole, trail and feathers included. Its tip
        // at 0, -182 comes to about 129, -129, the upper right.
        canvas.RotateDegrees(45);
        Line(canvas, "M-40 150 V-40 M40 150 V-20", 10, color.WithAlpha(150), 3);
        Line(canvas, "M0 150 V-60", 34, color.WithAlpha(160), 12);
        canvas.Wood("M-10 -70 H10 V140 H-10 Z", new(0xe8, 0xa8, 0x68), 6);
        canvas.Solid("M-4 84 L-42 112 V166 L0 136 L42 166 V112 L4 84 Z", new(0xe0, 0x50, 0x50), 6);
        canvas.Metal("M0 -182 L58 -62 L0 -86 L-58 -62 Z", Matter.Silver, 7);
        canvas.Glint(-12, -134, 40);
    }

    static void Burst(SKCanvas canvas, SKColor color)
    {
        canvas.RotateDegrees(9);
        // From the largest star to the smallest, so that each leaves a rim of the one before. Only
        // the outermost, at 158, passes the test against 150 and gets a thick outline.
        foreach (var (outer, inner, tone) in new[] { (158f, 84f, color.Shaded(0.12f)), (124, 62, new SKColor(0xff, 0xb0, 0x48)), (84, 42, new(0xff, 0xf4, 0xb8)) })
        {
            using var star = Brush.Star(0, 0, outer, inner, 9);
            canvas.Solid(star, tone, outer > 150 ? 7 : 0.5f);
        }

        canvas.Glow(0, 0, 90, SKColors.White, 0.9f);
        // The splinters sit about 170 from the middle, just past the tips of the large star at
        // 158.
        foreach (var (x, y) in new[] { (-128f, -110f), (136, -96), (118, 124), (-132, 104) })
        {
            using var splinter = Brush.Star(x, y, 19, 9, 3);
            canvas.Solid(splinter, new(0xff, 0xc8, 0x70), 4);
        }
    }

    static void Spell(SKCanvas canvas, SKColor color)
    {
        using var ring = Brush.Circle(0, 0, 128);
        canvas.Stroke(ring, 6, color.Lighter(0.4f).WithAlpha(170));
        foreach (var (x, y, size) in new[] { (-6f, 6f, 150f), (96, -96, 56), (-98, 100, 40) })
        {
            canvas.Glow(x, y, size, color, 0.9f);
            // The narrow waist, 42 for the star of 150, is what makes four points look like a
            // sparkle.
            using var star = Brush.Star(x, y, size, size * 0.28f, 4);
            canvas.CutStone(star, color.Lighter(0.25f), 8, 0.5f, 6);
        }
    }

    static void Cure(SKCanvas canvas, SKColor color)
    {
        // The leaves come first and keep their own green, so the cross, which has the sign's
        // color, stands out in front of them.
        canvas.Solid("M10 120 C60 150 130 120 150 52 C90 44 30 70 10 120 Z M-10 120 C-60 150 -130 120 -150 52 C-90 44 -30 70 -10 120 Z", new(0x40, 0xa8, 0x60), 6);
        using var cross = Brush.Path("M-42 -136 H42 V-52 H126 V32 H42 V116 H-42 V32 H-126 V-52 H-42 Z");
        canvas.Stroke(cross, 26, color.WithAlpha(160), 12);
        canvas.CutStone(cross, color, 12, 0.6f, 7);
        canvas.Glint(-26, -104, 40);
    }

    static void Rise(SKCanvas canvas, SKColor color)
    {
        Line(canvas, "M-104 120 V20 M104 120 V20 M-130 60 V0 M130 60 V0", 9, color.Lighter(0.4f).WithAlpha(190), 1);
        Line(canvas, "M0 100 V-60", 90, color.WithAlpha(130), 18);
        // Arrow and bars are those of Fall with each y negated. A change to one outline belongs in
        // the other too, or the pair no longer matches.
        canvas.Metal("M0 -152 L116 -30 H56 V40 H-56 V-30 H-116 Z", new(0xff, 0xa4, 0x44), 7);
        // The bars get thinner away from the arrow, 30 and then 22 high, as if it had left them
        // behind.
        canvas.Metal("M-56 62 H56 V92 H-56 Z M-56 112 H56 V134 H-56 Z", new(0xff, 0x84, 0x3c), 6);
        canvas.Glint(-30, -94, 40);
    }

    static void Fall(SKCanvas canvas, SKColor color)
    {
        canvas.Metal("M-56 -134 H56 V-112 H-56 Z M-56 -92 H56 V-62 H-56 Z", color.Shaded(0.1f), 6);
        // Drawn before the cracks, which run from -36 to 104 and so stay within the arrow's -40 to
        // 152.
        canvas.Metal("M0 152 L116 30 H56 V-40 H-56 V30 H-116 Z", color, 7);
        // What falls gets cracks.
        Line(canvas, "M-20 -36 L4 -4 L-16 30 L12 62 L0 104 M4 -4 L34 8 M-16 30 L-50 44", 8, color.Shaded(0.85f));
        Line(canvas, "M-104 -110 V-30 M104 -110 V-30", 9, color.Lighter(0.3f).WithAlpha(150), 1);
    }

    static void Guard(SKCanvas canvas, SKColor color)
    {
        const string Outline = "M0 -152 C42 -122 84 -112 128 -112 C132 8 102 104 0 152 C-102 104 -132 8 -128 -112 C-84 -112 -42 -122 0 -152 Z";
        using var whole = Brush.Path(Outline);
        canvas.Stroke(whole, 26, color.WithAlpha(160), 12);
        canvas.Metal(whole, Matter.Gold, 7);
        // The same outline again at 0.78 leaves the gold showing as a rim: the side at 128 shrinks
        // to about 100, so some 28 of gold remain there.
        canvas.At(0, -2, 0.78f, field =>
        {
            using var inside = Brush.Path(Outline);
            field.CutStone(inside, color.Shaded(0.1f), 10, 0.5f, 6);
        });
        canvas.Glint(-60, -74, 40);
    }

    static void Curse(SKCanvas canvas, SKColor color)
    {
        Line(canvas, "M-130 90 C-170 20 -130 -30 -150 -90 M130 90 C170 20 130 -30 150 -90", 15, color.WithAlpha(150), 5);
        // The bone is one outline, with two notches from 116 up to 88 that part the lower edge
        // into three teeth.
        canvas.Solid("M0 -138 C88 -138 128 -84 122 -16 C120 22 100 42 74 54 V116 H38 V88 H18 V116 H-18 V88 H-38 V116 H-74 V54 C-100 42 -120 22 -122 -16 C-128 -84 -88 -138 0 -138 Z", new(0xec, 0xdc, 0xf8), 7);
        canvas.Solid("M-86 -18 C-84 28 -26 26 -24 -14 C-34 -44 -78 -52 -86 -18 Z M86 -18 C84 28 26 26 24 -14 C34 -44 78 -52 86 -18 Z M0 14 L14 44 H-14 Z", new(0x40, 0x18, 0x58), 4);
        // The lights lie over the dark sockets, which span 24 to 86 on either side, so 54 is close
        // to their middle.
        foreach (var x in (ReadOnlySpan<float>)[-54, 54])
        {
            canvas.Glow(x, -10, 46, color.Lighter(0.2f));
            using var eye = Brush.Circle(x, -8, 11);
            canvas.Fill(eye, SKColors.White);
        }
    }

    static void Wind(SKCanvas canvas, SKColor color)
    {
        // Three closed gusts in a single path, so the gradient below runs across all of them
        // together instead of starting anew in each.
        using var gusts = Brush.Path("M-150 -14 C-60 -36 0 -22 60 -22 C104 -22 104 -92 58 -92 C34 -92 26 -74 28 -58 L-6 -56 C-10 -92 18 -126 62 -124 C150 -120 146 16 60 14 C0 12 -70 -2 -150 -14 Z M-116 40 C-40 26 20 38 84 38 C150 40 148 138 72 136 C38 134 18 112 20 86 H50 C52 100 60 106 74 106 C102 104 100 68 76 68 C10 68 -50 50 -116 40 Z M-112 -78 C-76 -92 -52 -78 -24 -92 C-36 -62 -76 -60 -112 -78 Z");
        canvas.Stroke(gusts, 22, color.WithAlpha(150), 10);
        canvas.Fill(gusts, Brush.Across(gusts.Bounds, color.Lighter(0.2f), SKColors.White, color));
        canvas.Stroke(gusts, 6, color.Shaded(0.7f));
        // The leaf is drawn around its own middle, then shrunk and set down at the lower left, in
        // front of the gusts.
        canvas.At(-84, 100, 0.62f, static leaf =>
        {
            leaf.Solid("M-60 30 C-60 -40 10 -70 70 -50 C60 20 10 60 -60 30 Z", Matter.Leaf, 8);
            Line(leaf, "M-70 40 C-30 10 10 -20 50 -40", 6, Matter.Leaf.Lighter(0.6f));
        });
    }

    static void Flame(SKCanvas canvas, SKColor color)
    {
        // The large fire stands behind, and the two small ones in front of its sides. Their sizes
        // differ, which keeps the blaze from looking mirrored.
        canvas.Fire(0, 152, 304, color);
        canvas.Fire(-104, 140, 96, color);
        canvas.Fire(104, 140, 110, color);
        foreach (var (x, y) in new[] { (-88f, -60f), (92, -84), (-60, -124), (120, -10) }) canvas.Glow(x, y, 20, Palette.FlameHeart);
    }

    static void Star(SKCanvas canvas, SKColor color)
    {
        using var star = Brush.Star(0, 8, 158, 72);
        // The sign's color reaches only this glow and the seal; the stone itself stays gold,
        // whatever the table says.
        canvas.Stroke(star, 26, color.WithAlpha(170), 12);
        canvas.CutStone(star, new(0xff, 0xd0, 0x60), 10, 0.5f, 7);
        canvas.Glint(-30, -52, 46);
    }
}
