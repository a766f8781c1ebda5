/*
 * Paints a woolly creature with antlers and hoofs, in a poncho. Paint lays down a body that is
 * painted once and kept in _body, and then adds antlers, head and tuft, from back to front. The
 * body's methods never see the face, which is why one layer can serve all expressions; HeadOf and
 * Eye read lids, gaze, blush and mouth anew in each call. The body is drawn in the units of the
 * picture, while what belongs to the head goes through InHead and has its own units round (0, 0).
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>シフ waves with a hoof: poncho, lantern round the neck, and the pack that he likes to sleep on.</summary>
sealed class ShifuAtRest() : AtRest(new(0xff, 0xd9, 0xa0), new(430, 402, -5, 1))
{
    static readonly Tone s_coat = Tone.Warm(new(0xff, 0xf0, 0xd6));
    static readonly Tone s_muzzle = Tone.Warm(new(0xff, 0xd4, 0xbc));
    static readonly Tone s_poncho = new SKColor(0x3a, 0x58, 0xa4);
    static readonly Tone s_horn = new SKColor(0xb4, 0x7c, 0x50);
    static readonly Tone s_tuft = new SKColor(0xe0, 0xa0, 0x50);
    static readonly Tone s_hoof = new SKColor(0x7c, 0x50, 0x44);
    static readonly Tone s_pack = new SKColor(0xb4, 0x78, 0x44);
    static readonly SKColor s_brass = new(0xf0, 0xbc, 0x5c);
    static readonly SKColor s_eyes = new(0x4c, 0xa4, 0x6c);

    // Mouths take the colour of their line from the skin.
    static readonly Looks s_looks = new(s_coat.Color, s_tuft.Color, s_eyes, s_poncho.Color, s_brass, Hairstyle.Tousled);

    /// <summary>
    /// A crescent from x = -10 to 10, three units thick in its middle. It lies round x = 0 because
    /// Body repeats it along two lines.
    /// </summary>
    const string Curl = "M-10 -3 C-8 8 8 8 10 -3 C6 4 -6 4 -10 -3 Z";

    /// <summary>
    /// Guards _body, so that two threads that paint at once don't both run PaintBody. The type's
    /// full name is needed, as Lock alone means the lock of hair that Tuft parses.
    /// </summary>
    readonly System.Threading.Lock _painting = new();
    Layer? _body;

    public override Face Face { get; } = new(Mouth.Laughing) { Blush = 1 };

    public override float Tall => 74;

    public override float Room => 1.2f;

    public override Face Showing(Expression expression) => Face.Showing(expression, s_looks);

    protected override void Paint(LayeredPicture picture, Face face)
    {
        // Later calls find the layer and skip PaintBody. Anything in the body that depended on the
        // face would stay as it was in the first call.
        lock (_painting) _body ??= PaintBody();
        picture.Lay(_body);
        // The antlers start at y = -130, below the top of the head at about -162, so the head has
        // to follow them to hide their roots. The tuft comes after both and lies over the brow.
        picture.Add(canvas => InHead(canvas, () => Antlers(canvas), face), 0.8f);
        picture.Add(canvas => InHead(canvas, () => HeadOf(canvas, face), face), 0.6f);
        picture.Add(canvas => InHead(canvas, () => Tuft(canvas), face), 0.8f, 0.5f);
    }

    /// <summary>
    /// From back to front: the body hides the left side of the pack, the poncho hides the
    /// shoulders, and the lantern hangs before them all.
    /// </summary>
    Layer PaintBody() => Still(picture =>
    {
        picture.Add(Pack);
        picture.Add(Body);
        picture.Add(Poncho, 0.9f);
        picture.Add(canvas => Lean(canvas, 452, 768, 0, 1.3f, Props.Lantern));
    });

    static void Pack(SKCanvas canvas)
    {
        canvas.Form("M560 640 C660 610 726 690 730 800 C734 910 700 984 636 980 L560 960 Z", s_pack, 22);
        canvas.Stroke("M664 660 C694 740 700 880 668 966", 4, s_pack.Line.WithAlpha(150));
        canvas.Form("M590 606 C640 590 700 604 716 634 C730 662 716 690 690 694 L600 690 C574 670 572 622 590 606 Z", new SKColor(0xd8, 0x68, 0x50), 12);
        canvas.Stroke("M690 614 C704 634 704 664 688 682", 4, new(0x60, 0x20, 0x28, 150));
    }

    static void Body(SKCanvas canvas)
    {
        using var belly = Brush.Path("M330 800 C282 880 252 990 262 1096 C266 1160 290 1210 296 1270 H644 C652 1210 680 1160 684 1090 C690 980 660 880 616 800 Z");
        canvas.Form(belly, s_coat, 26);
        canvas.Within(belly, _ =>
        {
            // Where his legs begin, and curls of wool.
            canvas.Fold("M470 1130 C476 1180 478 1230 476 1290", 26, s_coat, 0.8f);
            canvas.Fold("M296 1060 C330 1110 366 1130 410 1134", 20, s_coat, 0.5f);
            canvas.Fold("M652 1050 C624 1106 590 1128 548 1134", 20, s_coat, 0.5f);
            canvas.Sew("M300 940 C380 990 560 990 650 930", Curl, 52, 1.3f, s_coat.Shade);
            canvas.Sew("M290 1010 C380 1064 570 1064 664 1000", Curl, 60, 1.3f, s_coat.Shade);
        });
        // This arm hangs, and the next one rises to the left, from (330, 770) to (186, 640): it is
        // the one that waves. Both start where the poncho will cover them.
        Limb(canvas, new(596, 800), new(628, 930), 46);
        Limb(canvas, new(330, 770), new(186, 640), 46);
    }

    /// <summary>
    /// The arm narrows to 0.84 of its thickness, from 46 to 38.64, but the hoof has one fixed size.
    /// Another thickness needs a look at the hoof too.
    /// </summary>
    static void Limb(SKCanvas canvas, SKPoint from, SKPoint to, float thick)
    {
        using var arm = Ribbon.Limb(from, thick, to, thick * 0.84f);
        canvas.Form(arm, s_coat, 12);
        canvas.Save();
        // From here on, x points along the arm and (0, 0) is its end, so that one drawing of the
        // hoof fits an arm in any direction.
        canvas.Place(to.X, to.Y, (to - from).Direction());
        canvas.Form("M-12 -42 C14 -44 40 -38 50 -26 C56 -10 56 10 50 26 C40 38 14 44 -12 42 C-4 20 -4 -20 -12 -42 Z", s_hoof, 10);
        canvas.Stroke("M22 0 L52 0", 4.4f, s_hoof.Line);
        canvas.Restore();
    }

    static void Poncho(SKCanvas canvas)
    {
        using var cloth = Brush.Path("M350 590 C304 660 268 770 258 852 C296 886 336 878 372 856 C412 900 484 900 524 852 C562 880 616 878 664 838 C652 740 604 640 556 578 C490 610 410 612 350 590 Z");
        canvas.Form(cloth, s_poncho, 22);
        canvas.Within(cloth, _ =>
        {
            foreach (var fold in (string[])["M350 640 C330 720 318 800 316 880", "M420 650 C410 730 404 800 404 890", "M520 640 C544 720 556 800 560 880", "M566 620 C600 700 620 780 626 870"])
                canvas.Fold(fold, 24, s_poncho, 0.7f);
        });
        const string Hem = "M262 832 C298 864 338 858 372 834 C412 880 484 880 524 830 C562 858 616 856 660 818";
        // The same line twice: 10 wide, then 6 wide in brass, which leaves a rim of two units on
        // either side. The line on the wool below does so with 6 and 3.
        canvas.Stroke(Hem, 10, s_poncho.Line);
        canvas.Stroke(Hem, 6, s_brass);
        // Wool that spills over the neck of the poncho. It comes after the cloth, because it
        // covers the cloth's upper edge.
        canvas.Form("M352 548 C330 600 342 640 368 652 L392 634 L406 676 L432 644 L452 694 L476 646 L504 674 L514 632 L538 646 C562 622 566 590 536 544 Z", s_coat, 12);
        canvas.Stroke("M400 650 C410 700 430 716 452 718 C478 716 500 694 512 648", 6, s_pack.Line);
        canvas.Stroke("M400 650 C410 700 430 716 452 718 C478 716 500 694 512 648", 3, s_pack.Color);
    }

    static void Antlers(SKCanvas canvas)
    {
        // Three strings for each antler: a beam, and two tines that start on it.
        foreach (var horn in (string[])["M60 -130 C90 -170 90 -200 82 -262", "M76 -176 C60 -196 44 -214 42 -244", "M84 -182 C112 -186 136 -204 146 -226", "M-50 -130 C-74 -160 -100 -180 -96 -248", "M-78 -166 C-104 -166 -130 -178 -146 -202", "M-88 -178 C-70 -198 -58 -214 -56 -238"])
        {
            using var branch = Ribbon.Along(horn, t => 27 - 11 * t);
            canvas.Form(branch, s_horn, 7);
        }

        // Over the lines where the branches meet.
        foreach (var horn in (string[])["M62 -134 C88 -170 88 -190 84 -216", "M-52 -134 C-74 -160 -96 -178 -96 -206"])
        {
            // Narrower than the beam, 20 against 27 at the start, so that the fill hides the lines
            // across its middle and leaves those at its edges.
            using var branch = Ribbon.Along(horn, t => 20 - 6 * t);
            canvas.Fill(branch, s_horn.Color);
        }
    }

    static void HeadOf(SKCanvas canvas, Face face)
    {
        canvas.Form("M92 -70 C130 -116 184 -120 206 -98 C208 -66 172 -30 112 -24 Z", s_coat, 10);
        canvas.Form("M116 -66 C140 -92 172 -98 186 -90 C184 -68 160 -48 122 -42 Z", s_muzzle, 6, 3);
        canvas.Form("M-92 -72 C-118 -108 -164 -106 -184 -78 C-178 -46 -140 -26 -96 -34 Z", s_coat, 8);
        canvas.Form("M-104 -64 C-122 -86 -150 -86 -166 -72 C-158 -54 -132 -44 -104 -48 Z", s_muzzle, 4, 3);
        using var head = Brush.Path("M-106 -60 C-108 -138 -50 -164 8 -162 C78 -160 124 -114 124 -44 C124 30 108 74 92 108 C70 152 16 174 -28 168 C-76 162 -104 132 -110 88 C-116 44 -104 0 -106 -60 Z");
        canvas.Form(head, s_coat, 20);
        canvas.Within(head, _ =>
        {
            canvas.Form("M-120 96 C-92 50 44 42 88 92 C104 140 40 190 -40 184 C-100 178 -124 140 -120 96 Z", s_muzzle, 14, 0);
            foreach (var (x, radius) in ((float, float)[])[(-100, 24), (76, 30)])
            {
                using var blush = new SKPaint
                {
                    Shader = SKShader.CreateRadialGradient(new(x, 52), radius, [new(0xff, 0x60, 0x58, (byte)(110 * Math.Min(face.Blush, 2))), new(0xff, 0x60, 0x58, 0)], SKShaderTileMode.Clamp),
                };
                canvas.DrawCircle(x, 52, radius, blush);
            }
        });
        canvas.Stroke("M-58 84 V98 M-10 80 V94", 10, s_hoof.Color);
        // The head is turned, so the far eye is the narrower one, 21 against 27, and stands
        // further from the middle.
        Eye(canvas, face, face.Far, -62, 21);
        Eye(canvas, face, face.Near, 40, 27);
        canvas.Save();
        canvas.Translate(44, -24);
        canvas.Scale(1.34f);
        Mouths.Paint(canvas, s_looks, face.Mouth);
        canvas.Restore();
    }

    static void Eye(SKCanvas canvas, Face face, Lid lid, float x, float half)
    {
        canvas.Save();
        canvas.Translate(x, -2);
        var side = x < 0 ? -1 : 1;
        // A calm face has no brows. The end next to the nose is at -side: Anger lowers it by 10
        // and raises the other by 8. For the near eye with Anger 1 and Up 0, the line runs from
        // (-18.9, -42) to (18.9, -62).
        if (face.Anger != 0 || face.Up != 0)
            canvas.Stroke($"M{-side * half * 0.7f} {-52 - face.Up + 10 * face.Anger} L{side * half * 0.7f} {-54 - face.Up - 8 * face.Anger}", 7, s_tuft.Shade);
        if (lid != Lid.Open)
        {
            // The lids are drawn for a half width of 27, so the far eye shrinks them to 21 / 27,
            // about 0.78, in width only.
            canvas.Scale(half / 27, 1);
            canvas.Stroke(lid switch
            {
                Lid.Arch => "M-28 12 C-16 -14 16 -14 28 12",
                Lid.Bowl => "M-28 -2 C-16 16 16 16 28 -2",
                _ => "M20 -16 L-18 2 L20 18",
            }, 7, s_coat.Line);
            canvas.Restore();
            return;
        }

        // Open counts from 0.5 to 1.1, so the ball reaches 18 to 39.6 units up and down. Its sides
        // bulge to three quarters of half, 20.25 for the near eye, since half is only where the
        // curve's control points lie.
        var high = 36 * Math.Clamp(face.Open, 0.5f, 1.1f);
        using var ball = Brush.Path($"M0 {-high} C{half} {-high} {half} {high} 0 {high} C{-half} {high} {-half} {-high} 0 {-high} Z");
        canvas.Stroke(ball, 9, s_coat.Line);
        canvas.Fill(ball, Brush.Down(ball.Bounds, s_eyes.Darker(0.6f), s_eyes.Darker(0.1f), s_eyes.Lighter(0.5f)));
        canvas.Within(ball, _ =>
        {
            // Left is positive towards smaller x, hence the minus. The two lights are drawn after
            // the shift and move with the pupil.
            canvas.Translate(-face.Gaze.Left, face.Gaze.Down);
            using var pupil = Brush.Path($"M0 -20 C13 -20 13 16 0 16 C-13 16 -13 -20 0 -20 Z");
            canvas.Fill(pupil, s_eyes.Darker(0.88f));
            using var light = Brush.Circle(-6, -15, 8.5f);
            canvas.Fill(light, SKColors.White);
            using var spark = Brush.Circle(7, 13, 4.4f);
            canvas.Fill(spark, SKColors.White);
        });
        canvas.Restore();
    }

    static void Tuft(SKCanvas canvas)
    {
        canvas.Form("M-50 -140 C-58 -176 -24 -192 2 -182 C30 -196 64 -176 58 -140 Z", s_tuft, 0);
        foreach (var one in Lock.Parse("42 -158 88 -86 -16 46 -8 / -38 -154 -70 -88 12 42 8 / 20 -166 46 -70 -8 50 -6 / -22 -164 -34 -66 4 48 4 / 0 -168 6 -58 -4 48 0")) Hair.Paint(canvas, one, s_tuft);
    }
}
