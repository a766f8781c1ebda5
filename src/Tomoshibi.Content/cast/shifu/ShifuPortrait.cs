/*
 * Paints Shifu's portrait in layers. What doesn't depend on the face, from the pack to the
 * lantern, is painted once by PaintBody and kept in _body, and Paint lays it down before it adds
 * antlers, head and tuft for the face that it gets. These three are drawn in the head's own space
 * through InHead, so their coordinates lie around the head and not on the page. The two points of
 * the constructor place only the waving arm, which lets one class serve for several poses.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>シフ shows his lantern: a woolly calf in a poncho, with the company's kettle on the pack that he likes to sleep on.</summary>
/// <param name="elbow">Of the arm that he waves with, as <paramref name="hoof"/>.</param>
sealed class ShifuPortrait(SKPoint elbow, SKPoint hoof) : Portrait(new(0xff, 0xd9, 0xa0), new(430, 402, -5, 1))
{
    /// <summary>
    /// The colours have to stay above s_looks, which reads five of them. Static fields are set in
    /// the order of the text, so one that stood below would still be empty when s_looks is made.
    /// </summary>
    static readonly Tone s_fur = Tone.Warm(new(0xff, 0xf0, 0xd6));
    static readonly Tone s_wool = new(new(0xff, 0xf0, 0xda), new(0xb8, 0x94, 0xac));
    static readonly Tone s_muzzle = Tone.Warm(new(0xff, 0xd4, 0xbc));
    static readonly Tone s_poncho = new SKColor(0x3a, 0x58, 0xa4);
    static readonly Tone s_horn = new SKColor(0xb4, 0x7c, 0x50);
    static readonly Tone s_tuft = new SKColor(0xe0, 0xa0, 0x50);
    static readonly Tone s_hoof = new SKColor(0x7c, 0x50, 0x44);
    static readonly Tone s_pack = new SKColor(0xb4, 0x78, 0x44);
    static readonly SKColor s_brass = new(0xf0, 0xbc, 0x5c);
    static readonly SKColor s_eyes = new(0x4c, 0xa4, 0x6c);

    // Mouths take the colour of their line from the skin.
    static readonly Looks s_looks = new(s_fur.Color, s_tuft.Color, s_eyes, s_poncho.Color, s_brass, Hairstyle.Tousled);

    /// <summary>
    /// Written with its whole name because Lock alone means a lock of hair in this class, as in
    /// Tuft. It guards the making of _body.
    /// </summary>
    readonly System.Threading.Lock _painting = new();
    Layer? _body;

    /// <summary>
    /// The face that Showing starts from. A blush of 1 gives the cheeks an alpha of 110 in HeadOf.
    /// </summary>
    public override Face Face { get; } = new(Mouth.Laughing) { Blush = 1 };

    public override float Tall => 74;

    public override float Room => 1.2f;

    public override Face Showing(Expression expression) => Face.Showing(expression, s_looks);

    protected override void Paint(LayeredPicture picture, Face face)
    {
        // Only the first call paints the body, and others that come meanwhile wait for it.
        // Afterwards _body isn't set again, so it is laid down outside the lock.
        lock (_painting) _body ??= PaintBody();
        picture.Lay(_body);
        // Comes before the head, which then covers the roots: the antlers start at about -130, and
        // the top of the head is at -162. The tuft has to come last, as it falls over the brow.
        picture.Add(canvas => InHead(canvas, () => Antlers(canvas), face), 0.8f);
        picture.Add(canvas => InHead(canvas, () => HeadOf(canvas, face), face), 0.6f);
        picture.Add(canvas => InHead(canvas, () => Tuft(canvas), face), 0.8f, 0.5f);
    }

    /// <summary>
    /// Its result is kept, so nothing that changes with the face may be painted here. The order is
    /// from back to front: the wool hides the tops of the legs, and the poncho hides the shoulders.
    /// </summary>
    Layer PaintBody() => Still(picture =>
    {
        picture.Add(Pack);
        picture.Add(Legs);
        picture.Add(static canvas =>
        {
            canvas.Curls(384, 1076, 78, 84, 25, s_wool, 5);
            canvas.Curls(560, 1076, 78, 84, 25, s_wool, 7);
            canvas.Curls(472, 930, 162, 150, 28, s_wool, 3);
        }, 0.6f);
        // This one can't be static, since it takes the elbow and the hoof of the instance. With
        // the elbow at 248 688 and the hoof at 214 476 he waves, and with 240 890 and 316 1000 the
        // arm hangs down.
        picture.Add(canvas => Arm(canvas, new(340, 730), elbow, hoof));
        picture.Add(static canvas => Arm(canvas, new(606, 730), new(708, 896), new(604, 962)));
        picture.Add(Poncho, 0.9f);
        picture.Add(static canvas => canvas.Curls(452, 604, 106, 42, 24, s_wool), 0.7f);
        picture.Add(canvas => canvas.At(452, 768, 0, 1.3f, Props.Lantern));
    });

    static void Pack(SKCanvas canvas)
    {
        canvas.Form("M560 640 C660 610 726 690 730 800 C734 910 700 984 636 980 L560 960 Z", s_pack, 22);
        canvas.Form("M600 740 C650 724 700 736 722 770 L728 836 C690 850 640 846 600 830 Z", new SKColor(0xc8, 0x8c, 0x54), 12);
        // The same path twice, 9 wide in the dark colour and 5 wide in the light one, leaves an
        // edge of 2 on either side. The kettle's handle and the poncho's strap are made like this
        // too.
        canvas.Stroke("M664 660 C694 740 700 880 668 966", 9, s_pack.Line);
        canvas.Stroke("M664 660 C694 740 700 880 668 966", 5, s_hoof.Color);
        canvas.Form("M590 606 C640 590 700 604 716 634 C730 662 716 690 690 694 L600 690 C574 670 572 622 590 606 Z", new SKColor(0xd8, 0x68, 0x50), 12);
        canvas.Stroke("M690 614 C704 634 704 664 688 682 C676 672 676 644 690 636", 4, new(0x60, 0x20, 0x28, 150));
        canvas.Stroke("M628 600 C616 628 616 664 630 692", 8, s_brass);
        Kettle(canvas);
    }

    static void Kettle(SKCanvas canvas)
    {
        Tone copper = new SKColor(0xd0, 0x80, 0x50);
        canvas.Save();
        // From here on the kettle has its own space, so it can be moved as a whole. Its foot at 76
        // lands near 528 + 76 * 0.9 = 596, just over the top of the red roll.
        canvas.Place(668, 528, 6, 0.9f);
        canvas.Stroke("M-40 4 C-40 -66 40 -66 40 4", 10, copper.Line);
        canvas.Stroke("M-40 4 C-40 -66 40 -66 40 4", 5, copper.Color);
        canvas.Form("M38 30 C62 30 60 4 78 -8 L88 2 C76 18 76 52 42 56 Z", copper, 6, 5);
        canvas.Form("M-46 6 C-62 34 -56 70 -34 76 H34 C56 70 62 34 46 6 Z", copper, 14);
        canvas.Form("M-48 8 C-40 -14 40 -14 48 8 C30 16 -30 16 -48 8 Z", copper, 6, 5);
        canvas.Ball(0, -14, 8, Tone.Brass);
        canvas.Restore();
    }

    static void Legs(SKCanvas canvas)
    {
        foreach (var leg in (string[])["M504 1060 C510 1130 520 1200 518 1290 H620 C622 1200 634 1130 628 1060 Z", "M318 1060 C314 1130 326 1200 328 1290 H428 C428 1200 440 1130 442 1060 Z"])
            canvas.Form(leg, s_fur, 22);
    }

    /// <summary>
    /// Draws one arm with its hoof, for either side. The elbow here is the parameter and not the
    /// one of the constructor, which a static method couldn't reach.
    /// </summary>
    static void Arm(SKCanvas canvas, SKPoint shoulder, SKPoint elbow, SKPoint wrist)
    {
        using var upper = Ribbon.Limb(shoulder, 42, elbow, 35);
        using var fore = Ribbon.Limb(elbow, 35, wrist, 28);
        // Joined to one shape before it is painted, so that no outline crosses the elbow. Both
        // parts are 35 wide there and meet without a step.
        using var arm = upper.Op(fore, SKPathOp.Union);
        canvas.Form(arm, s_fur, 14);
        canvas.Save();
        // Turns the space so that x runs on from the forearm and the wrist is its origin. For the
        // waving arm the way from elbow to wrist is -34 -212, so the toes point up.
        canvas.Place(wrist.X, wrist.Y, (wrist - elbow).Direction());
        // Two toes, and wool over where they begin.
        canvas.Form("M-10 2 C-14 34 10 42 32 36 C52 30 62 16 56 4 Z", s_hoof, 9);
        canvas.Form("M-10 -2 C-14 -36 12 -46 36 -38 C58 -30 66 -12 58 0 Z", s_hoof, 9);
        canvas.Curls(-8, 0, 10, 34, 15, s_wool);
        canvas.Restore();
    }

    static void Poncho(SKCanvas canvas)
    {
        using var cloth = Brush.Path("M350 590 C304 660 268 770 258 852 C296 886 336 878 372 856 C412 900 484 900 524 852 C562 880 616 878 664 838 C652 740 604 640 556 578 C490 610 410 612 350 590 Z");
        canvas.Form(cloth, s_poncho, 22);
        // Seam and folds run as far as the cloth's edge, so they are drawn within its outline. The
        // hem and the strap come afterwards, on top.
        canvas.Within(cloth, _ =>
        {
            canvas.Sew("M268 796 C380 846 540 846 654 780", Needlework.Flame, 40, 1.3f, s_brass);
            foreach (var fold in (string[])["M350 640 C330 720 318 800 316 880", "M420 650 C410 730 404 800 404 890", "M520 640 C544 720 556 800 560 880", "M566 620 C600 700 620 780 626 870"])
                canvas.Fold(fold, 24, s_poncho, 0.7f);
        });
        // Follows the lower edge of the cloth about 20 above it: 372 834 here against 372 856
        // there. The two have to be changed together.
        const string Hem = "M262 832 C298 864 338 858 372 834 C412 880 484 880 524 830 C562 858 616 856 660 818";
        canvas.Stroke(Hem, 14, s_poncho.Line);
        canvas.Stroke(Hem, 9, s_brass);
        canvas.Stroke("M396 640 C406 690 430 712 452 716 C478 712 504 684 516 636", 8, s_pack.Line);
        canvas.Stroke("M396 640 C406 690 430 712 452 716 C478 712 504 684 516 636", 4, s_pack.Color);
    }

    static void Antlers(SKCanvas canvas)
    {
        foreach (var horn in (string[])["M60 -130 C90 -170 90 -200 82 -262", "M76 -176 C60 -196 44 -214 42 -244", "M84 -182 C112 -186 136 -204 146 -226", "M-50 -130 C-74 -160 -100 -180 -96 -248", "M-78 -166 C-104 -166 -130 -178 -146 -202", "M-88 -178 C-70 -198 -58 -214 -56 -238"])
        {
            // From 27 at the root to 16 at the tip, so the ends stay blunt. On each side the long
            // branch comes first and its prongs lie over it.
            using var branch = Ribbon.Along(horn, t => 27 - 11 * t);
            canvas.Form(branch, s_horn, 7);
        }

        // Over the lines where the branches meet.
        foreach (var horn in (string[])["M62 -134 C88 -170 88 -190 84 -216", "M-52 -134 C-74 -160 -96 -178 -96 -206"])
        {
            // Thinner than the first pass, 20 against 27 at the root, and without an outline. It
            // wipes out the lines that the prongs drew across the branch and leaves the outer
            // edges alone.
            using var branch = Ribbon.Along(horn, t => 20 - 6 * t);
            canvas.Fill(branch, s_horn.Color);
        }
    }

    /// <summary>
    /// Ears first, so that the head covers their roots, then cheeks, muzzle, eyes and mouth. The
    /// head is turned a little, so the far cheek and the far eye are smaller than the near ones.
    /// </summary>
    static void HeadOf(SKCanvas canvas, Face face)
    {
        canvas.Form("M92 -70 C130 -116 184 -120 206 -98 C208 -66 172 -30 112 -24 Z", s_fur, 10);
        canvas.Form("M116 -66 C140 -92 172 -98 186 -90 C184 -68 160 -48 122 -42 Z", s_muzzle, 6, 3);
        canvas.Form("M-92 -72 C-118 -108 -164 -106 -184 -78 C-178 -46 -140 -26 -96 -34 Z", s_fur, 8);
        canvas.Form("M-104 -64 C-122 -86 -150 -86 -166 -72 C-158 -54 -132 -44 -104 -48 Z", s_muzzle, 4, 3);
        using var head = Brush.Path("M-106 -60 C-108 -138 -50 -164 8 -162 C78 -160 126 -114 126 -44 C126 -14 136 14 134 46 C130 110 50 150 -20 146 C-80 142 -116 100 -116 50 C-116 10 -105 -20 -106 -60 Z");
        canvas.Form(head, s_fur, 20);
        canvas.Within(head, _ =>
        {
            foreach (var (x, radius) in ((float, float)[])[(-96, 30), (88, 36)])
            {
                // The alpha must fit into a byte, which is why the blush is cut off at 2: that
                // gives 220, while 3 would give 330. The circle is as wide as the gradient and so
                // ends where the colour has faded out.
                using var blush = new SKPaint
                {
                    Shader = SKShader.CreateRadialGradient(new(x, 46), radius, [new(0xff, 0x60, 0x58, (byte)(110 * Math.Min(face.Blush, 2))), new(0xff, 0x60, 0x58, 0)], SKShaderTileMode.Clamp),
                };
                canvas.DrawCircle(x, 46, radius, blush);
            }
        });
        // It stands out before the cheeks.
        canvas.Form("M-116 104 C-114 66 -74 56 -14 56 C46 56 92 66 94 106 C94 150 44 176 -14 176 C-72 176 -118 146 -116 104 Z", s_muzzle, 15, 4);
        canvas.Gleam("M-84 86 C-60 70 -20 68 20 72", 11, SKColors.White.WithAlpha(110), 3);
        canvas.Stroke("M-58 84 L-62 95 M-6 82 L-1 93", 11, s_hoof.Color);
        Eye(canvas, face, face.Far, -60, 26);
        Eye(canvas, face, face.Near, 44, 33);
        canvas.Save();
        // Moves before it scales, so the 44 and -24 are in the head's measure and only the mouth
        // itself grows by 1.34.
        canvas.Translate(44, -24);
        canvas.Scale(1.34f);
        Mouths.Paint(canvas, s_looks, face.Mouth);
        canvas.Restore();
    }

    static void Eye(SKCanvas canvas, Face face, Lid lid, float x, float half)
    {
        canvas.Save();
        canvas.Translate(x, -12);
        // The side makes the first point of the brow the inner one for both eyes. Anger pulls that
        // end down and the other up: with an anger of 1 and no lift they come to -42 and -62,
        // where y grows downwards. A calm face gets no brow at all.
        var side = x < 0 ? -1 : 1;
        if (face.Anger != 0 || face.Up != 0)
            canvas.Stroke($"M{-side * half * 0.7f} {-52 - face.Up + 10 * face.Anger} L{side * half * 0.7f} {-54 - face.Up - 8 * face.Anger}", 7, s_tuft.Shade);
        // A lid that isn't open replaces the whole eye, hence the early return, which needs its
        // own Restore. The curves are drawn for a half width of 27 and stretched to this eye.
        if (lid != Lid.Open)
        {
            canvas.Scale(half / 27, 1);
            canvas.Stroke(lid switch
            {
                Lid.Arch => "M-28 12 C-16 -14 16 -14 28 12",
                Lid.Bowl => "M-28 -2 C-16 16 16 16 28 -2",
                _ => "M20 -16 L-18 2 L20 18",
            }, 7, s_fur.Line);
            canvas.Restore();
            return;
        }

        // Keeps the half height between 22 and 48.4. Even a face with Open at 0 has its eyes half
        // open here, as shutting them is left to the lid.
        var high = 44 * Math.Clamp(face.Open, 0.5f, 1.1f);
        // The handles lie at the full half, but the curve reaches only three quarters of it: 33
        // gives an eye that goes 24.75 to each side.
        using var ball = Brush.Path($"M0 {-high} C{half} {-high} {half} {high} 0 {high} C{-half} {high} {-half} {-high} 0 {-high} Z");
        // Comes before the fill, which covers the inner half of the line and leaves 3.5 outside.
        canvas.Stroke(ball, 7, s_fur.Line);
        canvas.Fill(ball, SKShader.CreateLinearGradient(new(0, -high), new(0, high), [s_eyes.Darker(0.72f), s_eyes.Darker(0.1f), s_eyes.Lighter(0.62f)], [0, 0.5f, 1], SKShaderTileMode.Clamp));
        canvas.Within(ball, _ =>
        {
            canvas.Glow(0, high * 0.8f, half, s_eyes.Lighter(0.8f), 0.7f);
            // Moves the pupil and both highlights with the gaze, while the glow before it stays in
            // place. A look to the left is positive, but x grows to the right, hence the minus.
            canvas.Translate(-face.Gaze.Left, face.Gaze.Down);
            canvas.Dot(0, 0, half * 0.5f, high * 0.5f, s_eyes.Darker(0.88f));
            canvas.Dot(-half * 0.28f, -high * 0.42f, half * 0.3f, half * 0.34f, SKColors.White);
            canvas.Dot(half * 0.3f, high * 0.4f, half * 0.16f, half * 0.16f, SKColors.White);
        });
        canvas.Stroke($"M{-half * 0.7f} {-high * 0.66f} C{-half * 0.4f} {-high * 1.06f} {half * 0.4f} {-high * 1.06f} {half * 0.7f} {-high * 0.66f}", 6, s_fur.Line);
        canvas.Restore();
    }

    static void Tuft(SKCanvas canvas)
    {
        // A ground without an edge, so that no skin shows between the five locks. The middle lock
        // is the last in the list and lies over the others.
        canvas.Form("M-50 -140 C-58 -176 -24 -192 2 -182 C30 -196 64 -176 58 -140 Z", s_tuft, 0);
        foreach (var one in Lock.Parse("42 -158 88 -86 -16 46 -8 / -38 -154 -70 -88 12 42 8 / 20 -166 46 -70 -8 50 -6 / -22 -164 -34 -66 4 48 4 / 0 -168 6 -58 -4 48 0")) Hair.Paint(canvas, one, s_tuft);
    }
}
