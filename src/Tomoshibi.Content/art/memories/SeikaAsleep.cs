/*
 * Paints a sleeping girl and her star into an image of its own, layer by layer from back to front.
 * Paint hands the layers to a LayeredPicture, tints the whole and returns the result. The head and
 * the body are each split over several layers, because the skirt and the star must come between
 * their parts; s_head and s_body keep those parts in line. Skirt, Feet, Star and Arm are drawn in
 * the coordinates of the whole field.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>星歌 asleep on the ground, curled up round a star as large as a pillow, on a field of 1040 by 860.</summary>
static class SeikaAsleep
{
    public const float Width = 1040, Height = 860;

    const float Scale = 0.7f;

    static readonly SKColor s_light = new(0xe0, 0xf0, 0xff);
    static readonly Tone s_gold = new(new(0xff, 0xec, 0xa0), new(0xf0, 0xb8, 0x58));
    static readonly Tone s_linen = Tone.Warm(new(0xfa, 0xf4, 0xec));

    /// <summary>
    /// Used for every layer of the head, from the hair behind to the brows. A change here moves
    /// them all together, but not the star below the head, nor the hand on it.
    /// </summary>
    static readonly Placement s_head = new(330, 300, -58, 1);
    static readonly Placement s_body = new(492, 372, -68, 0.8f);

    /// <summary>
    /// A copy that differs only in the hanging locks, four on each side, laid out for lying down.
    /// The looks in Cast stay as they are.
    /// </summary>
    static readonly Looks s_looks = Cast.Seika.Looks with
    {
        Style = Hairstyle.TwoTails with
        {
            Hanging = Lock.Parse("104 -86 250 250 -100 84 -90 / 108 -76 270 330 -90 90 -80 / 106 -66 206 330 -60 80 -50 / 104 -60 176 270 -34 60 -30 / -104 -70 -328 -72 40 60 50 / -104 -60 -405 -6 50 66 60 / -100 -52 -441 87 40 66 50 / -94 -44 -415 165 30 56 40"),
        },
    };

    /// <summary>
    /// The cast fails on first use of this class if the costume is of another kind. The layers
    /// below need the separate parts of this dress.
    /// </summary>
    static readonly StarDress s_costume = (StarDress)Cast.Seika.Costume;
    /// <summary>
    /// Fields are set from top to bottom, so this must stay below s_looks, and s_arm below
    /// s_costume.
    /// </summary>
    static readonly Tone s_skin = Tone.Warm(s_looks.Skin);
    static readonly Face s_face = new(Mouth.Smile, 1, -0.3f) { Near = Lid.Bowl, Far = Lid.Bowl, Blush = 1 };
    static readonly Arm s_arm = new(new(new(572, 278), new(606, 424), new(456, 506)), s_costume.Sleeve, 0.8f);

    // Of the skirt, from the belt to the foot.
    static readonly string[] s_pleats = ["M716 366 C830 350 930 460 912 640", "M712 400 C800 400 880 520 856 690", "M704 436 C770 460 820 580 790 740", "M690 470 C720 540 730 640 700 770", "M664 516 C640 560 600 640 610 770", "M560 574 C520 600 510 680 530 740"];

    /// <summary>
    /// The caller owns the returned image. The order of the layers decides what lies on what: feet
    /// and trunk under the skirt, the star over the dress, the face on the star, and the arm over
    /// all of them.
    /// </summary>
    public static SKImage Paint()
    {
        using var picture = new LayeredPicture(Width, Height, Scale, Light.Calm(s_light));
        var painter = new Head(s_looks, s_light);
        picture.Add(canvas => canvas.At(s_head, _ => painter.PaintBehind(canvas, isBlown: false)), 0.8f);
        picture.Add(Feet, 0.9f);
        picture.Add(canvas => canvas.At(s_body, _ =>
        {
            Body.Neck(canvas, s_skin);
            // The neck is painted before this and keeps its length; only the trunk is shortened.
            canvas.Scale(1, 0.8f);
            // Measured after the squash, so 350 here is 280 in the body's own units. What the
            // trunk has below that is cut off, as Skirt draws the skirt for this pose.
            canvas.ClipRect(new(-300, -60, 300, 350));
            s_costume.PaintTrunk(canvas);
        }), 0.9f);
        picture.Add(Skirt);
        picture.Add(canvas => canvas.At(s_body, _ => s_costume.PaintShoulders(canvas)), 0.9f);
        picture.Add(Star);
        picture.Add(canvas => canvas.At(s_head, _ => painter.PaintFace(canvas, s_face)), 0.35f);
        picture.Add(canvas => canvas.At(s_head, _ => painter.PaintHair(canvas)), 0.8f, seam: canvas => canvas.At(s_head, _ => painter.PaintSeam(canvas)));
        // Goes straight onto the picture's canvas rather than into a layer, and after the hair, so
        // that the brows stay visible above it.
        picture.Canvas.At(s_head, _ => painter.PaintBrows(picture.Canvas, s_face));
        picture.Add(Arm, 0.9f);
        // The star is her only light.
        picture.Tint(SKShader.CreateRadialGradient(new(360, 440), 700, [new(0xff, 0xfc, 0xf0), new(0xf4, 0xf0, 0xff), new(0xb8, 0xbc, 0xf0)], [0, 0.45f, 1], SKShaderTileMode.Clamp));
        // Called after the tint, which itself must follow the last layer to fall on everything.
        return picture.Finish();
    }

    static void Arm(SKCanvas canvas)
    {
        s_costume.PaintArm(canvas, s_arm, s_skin);
        canvas.Save();
        canvas.Place(s_arm.Wrist.X, s_arm.Wrist.Y, s_arm.Direction - 6, 0.84f);
        // Flips the hand across its own length after it has been turned along the forearm, so the
        // turn itself is not affected.
        canvas.Scale(1, -1);
        RestingHand.Paint(canvas, s_skin, 0.16f);
        canvas.Restore();
        // Comes last, to cover the place where hand and sleeve meet. A costume without cuffs would
        // throw here.
        s_arm.Cuff(canvas, s_costume.Cuffs!.Value);
    }

    static void Skirt(SKCanvas canvas)
    {
        // The petticoat looks out at the hem.
        canvas.Form("M934 600 C968 620 960 640 946 646 C966 664 946 684 926 682 C940 704 914 722 894 716 C900 742 872 752 854 742 C854 768 824 774 808 760 C802 782 770 784 752 764 L800 600 Z", s_linen, 8);
        // Painted over the petticoat, of which only the scalloped edge beyond the hem remains
        // visible.
        using var skirt = Brush.Path("M708 338 C820 320 916 396 940 500 C950 550 946 590 934 624 C890 700 830 746 750 766 C660 776 560 760 500 720 C450 690 440 640 480 606 C530 570 600 560 656 520 C690 460 700 400 708 338 Z");
        canvas.Form(skirt, s_costume.Trim, 20);
        canvas.Within(skirt, _ =>
        {
            // The pleats run from the belt to the foot and are kept inside the outline of the
            // skirt, as is the seam along the hem.
            foreach (var fold in s_pleats) canvas.Fold(fold, 30, s_costume.Trim);
            canvas.Sew("M960 540 C896 660 800 730 600 778", Needlework.Star, 44, 1.5f, s_costume.Cloth.Color);
        });
        // The petals lie over the folds, and each later one covers the edges of those before it
        // where they overlap.
        s_costume.Petal(canvas, "M712 340 C800 330 880 392 896 500 C838 506 752 470 694 416 Z", "M724 360 C790 372 850 420 880 490");
        s_costume.Petal(canvas, "M660 516 C620 560 560 600 520 690 C590 716 660 680 700 610 C712 570 704 530 690 488 Z", "M670 530 C640 580 590 630 550 684");
        s_costume.Petal(canvas, "M700 400 C790 430 862 520 850 650 C770 646 690 570 668 500 C672 460 686 430 700 400 Z", "M704 424 C770 460 826 550 838 630", "M686 466 C720 520 780 590 820 630");
    }

    /// <summary>She wears no shoes.</summary>
    static void Feet(SKCanvas canvas)
    {
        foreach (var (x, y, turn) in ((float, float, float)[])[(902, 674, 20), (846, 736, 30)])
        {
            canvas.Save();
            canvas.Place(x, y, turn);
            // Five toes from the smallest to the largest, drawn before the foot so that its shape
            // covers their inner halves and only the tips look out.
            foreach (var (toeX, toeY, radius) in ((float, float, float)[])[(92, 24, 8.5f), (100, 12, 9.5f), (105, -1, 10.5f), (107, -16, 11.5f), (102, -35, 16)]) canvas.Ball(toeX, toeY, radius, s_skin);
            // The end at x -40 needs no heel: it lies under the skirt, which is painted later.
            canvas.Form("M-40 -26 C-10 -26 20 -30 50 -46 C78 -58 104 -44 104 -18 C104 14 88 34 62 34 C36 34 10 22 -40 24 Z", s_skin, 10);
            canvas.Stroke("M64 -32 C78 -30 84 -18 80 -4", 2.6f, s_skin.Line.WithAlpha(90));
            canvas.Restore();
        }
    }

    /// <summary>With round tips, as she sleeps on it.</summary>
    static void Star(SKCanvas canvas)
    {
        const float Round = 0.3f;
        canvas.Save();
        canvas.Place(344, 512, 12);
        using var sharp = Brush.Star(0, 0, 206, 104);
        var corners = sharp.Points;
        using var soft = new SKPathBuilder();
        // Goes round the ten corners of the sharp star, tips and notches alike. Each is replaced
        // by a curve that starts and ends 0.3 of the way to its neighbours, with the corner as
        // control point, so the middle 0.4 of each side stays straight.
        for (var i = 0; i < 10; i++)
        {
            // Adding 9 rather than subtracting 1 keeps the index from going negative: corner 0 has
            // corner 9 before it.
            var (before, corner, after) = (corners[(i + 9) % 10], corners[i], corners[(i + 1) % 10]);
            if (i == 0) soft.MoveTo(Near(corner, before));
            else soft.LineTo(Near(corner, before));
            soft.QuadTo(corner, Near(corner, after));
        }

        // Draws the last straight side, from the curve at corner 9 back to the start.
        soft.Close();
        using var star = soft.Detach();
        canvas.Form(star, s_gold, 18);
        canvas.Within(star, _ =>
        {
            canvas.Glow(-10, 10, 190, SKColors.White, 0.9f);
            // Faint rays towards every second corner, from 0.36 to 0.72 of the way, so they touch
            // neither the middle nor the edge.
            for (var i = 0; i < 10; i += 2) canvas.Stroke(Brush.Path($"M{corners[i].X * 0.36f} {corners[i].Y * 0.36f} L{corners[i].X * 0.72f} {corners[i].Y * 0.72f}"), 5, s_gold.Shade.WithAlpha(110));
        });
        // The fingers below are in the coordinates of the field again. If the star moves, they
        // must be moved as well.
        canvas.Restore();
        // Her other hand comes from below.
        foreach (var (y, length) in ((float, float)[])[(0, 34), (19, 40), (38, 38), (56, 30)])
        {
            // The first finger runs from (214, 520) to (250, 514). The others follow below it,
            // with the middle two longest, and are drawn after the star so that they hold its
            // edge.
            using var finger = Ribbon.Limb(new(214 + y * 0.12f, 520 + y), 10.5f, new(216 + length, 514 + y), 8.5f);
            canvas.Form(finger, s_skin, 4, 5);
        }

        // The point 0.3 of the way between the two: from (0, 0) towards (100, 0) it gives (30, 0).
        static SKPoint Near(SKPoint from, SKPoint to) => new(from.X + (to.X - from.X) * Round, from.Y + (to.Y - from.Y) * Round);
    }
}
