/*
 * Paints the eyes, and in a second pass the brows, from a person's lasting features and the face
 * of the moment. Both passes go through ForBoth, which moves the canvas to the middle of an eye,
 * mirrors it for the far one and restores it afterwards. Shapes are therefore drawn once, with the
 * inner corner at the left and y growing downwards. What must not be mirrored, the gaze and the
 * lights, is turned back by a sign called left. An open eye is built up in layers from the lid's
 * paint to the lashes, a shut one from a few strokes.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Eyes and brows, which act more than anything else in a face.</summary>
static class Eyes
{
    /// <summary>
    /// Stands in for the upper lid's height when the eye is shut. An open eye has −25 there at Open
    /// 1, so the brow sinks by 12 as it shuts.
    /// </summary>
    const float ShutLid = -13;
    const float HighestBelowBand = -45;

    public static void Paint(SKCanvas canvas, Looks looks, Face face) => ForBoth(canvas, looks, face, (lid, isFar) =>
    {
        // The lids are chosen apart, so one eye can be squeezed while the other is open.
        if (lid == Lid.Open) Open(canvas, looks, face, isFar);
        else Shut(canvas, looks, lid);
    });

    /// <summary>Brows lie over the hair, so they are painted after it.</summary>
    public static void PaintBrows(SKCanvas canvas, Looks looks, Face face) => ForBoth(canvas, looks, face, (lid, _) =>
    {
        var (shape, eyes) = (looks.Features.Brows, looks.Features.Eyes);
        // Anger above 0 pushes the inner end down and lifts the outer one; below 0 it is the other
        // way round. At 1 they move by 13 and −7, at −1 by −13 and 7.
        var (inner, outer, width, arch) = (13 * face.Anger, -7 * face.Anger, shape.Width, shape.Arch);
        using var brow = Brush.Path($"M-32 {inner + 1} C-14 {0.45f * inner - 8 - arch} 12 {outer - 8 - arch} 40 {outer + 5} C16 {outer - 1 + 0.2f * width - arch} -8 {0.5f * inner + 0.45f * width - arch} -29 {inner + width + 2} Z");
        var y = (lid == Lid.Open ? -25 * face.Open * eyes.Height : ShutLid) - 17 - face.Up - shape.Up;
        // A headband holds them down.
        canvas.Translate(0, looks.Wears.HasFlag(Headgear.Headband) ? Math.Max(y, HighestBelowBand) : y);
        // The scale comes last and so acts on the points first: Slant counts along the lengthened
        // brow. With Length 1.2 and Slant 0.1, the end at 40 goes to 48 and rises by 4.8.
        canvas.Skew(0, -shape.Slant);
        canvas.Scale(shape.Length, 1);
        var dark = ((Tone)looks.Hair).Line;
        // A brow with much of the hair's colour would be lost against it without a dark edge.
        if (shape.Grey > 0) canvas.Stroke(brow, 3.4f, dark);
        canvas.Fill(brow, Palette.Mix(dark, looks.Hair, 0.16f + shape.Grey).WithAlpha(238));
    });

    /// <summary>The middle of an eye, and how wide it looks.</summary>
    public static (float X, float Y, float Width) Place(Features features, bool isFar)
    {
        // At a turn of 40° and usual eyes, the near eye lies at 46 − 38 = 8 and the far one at −34
        // − 46 = −80, 0.67 wide. The limit puts the far eye's outer corner, 33 from its middle, no
        // further out than −103; with Apart at 1.1 it holds the eye at about −80.9 instead of
        // −84.6.
        var (aside, half) = (features.Aside, 46 * features.Eyes.Apart);
        var width = isFar ? 1 - 0.33f * aside : 1;
        // The far one stays within the face, however wide it is.
        var x = isFar ? Math.Max(-34 * aside - half, -103 + 33 * features.Eyes.Width * width) : half - 38 * aside;
        return (x, 42 + features.Eyes.Down, width);
    }

    /// <summary>Each eye has its inner corner at the left; the far one is turned round and narrower.</summary>
    static void ForBoth(SKCanvas canvas, Looks looks, Face face, Action<Lid, bool> paint)
    {
        foreach (var isFar in (bool[])[false, true])
        {
            var (x, y, width) = Place(looks.Features, isFar);
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(isFar ? -width : width, 1);
            paint(isFar ? face.Far : face.Near, isFar);
            canvas.Restore();
        }
    }

    static void Open(SKCanvas canvas, Looks looks, Face face, bool isFar)
    {
        var shape = looks.Features.Eyes;
        // The top of the upper lid, t, is negative because up is minus: −25 at Open 1, −30 at 1.2.
        // Lid, white and lashes all take their curves from t, a, rise and fall, so a change to one
        // of the paths has to be made in the others too.
        var (a, t, low) = (face.Anger, -25 * face.Open * shape.Height, shape.Low);
        // The lid's way from the inner corner to its top and on to the outer one.
        var (rise, fall) = (0.55f + 0.35f * shape.Flat, 0.5f + 0.3f * shape.Flat);
        // The slant acts before the width, so a wider eye doesn't rise more at its outer corner.
        // Width must not be 0, as the matrix is inverted below.
        var slant = SKMatrix.CreateScale(shape.Width, 1).PreConcat(new SKMatrix(1, 0, 0, -shape.Slant, 1, 0, 0, 0, 1));
        var skin = Tone.Warm(looks.Skin);

        canvas.Save();
        canvas.Concat(slant);
        Upper(canvas, shape.Lid ?? Palette.Mix(skin.Shade, new(0xe0, 0x60, 0x50), 0.35f).WithAlpha(120), t, a, rise, fall);
        using var white = Brush.Path($"M-28 {6 + 4 * a} C-23 {rise * t + 12 * a} -9 {t + 6 * a} 8 {t} C22 {t - a} 32 {fall * t} 33 {-2 - 2 * a} C32 {0.5f * low} 22 {low - 2} 6 {low} C-10 {low + 1} -24 {low - 4} -28 {6 + 4 * a} Z");
        canvas.Fill(white, Brush.Down(new(-28, t, 33, 14), new(0xa8, 0xa6, 0xd0), new(0xee, 0xec, 0xf8), SKColors.White));
        canvas.Within(white, _ =>
        {
            canvas.Save();
            // The white clips in its slanted form, but the iris is drawn with the slant undone, so
            // that it stays upright and isn't stretched by the eye's width.
            canvas.Concat(slant.Invert());
            Iris(canvas, looks, face, isFar);
            canvas.Restore();
            canvas.Stroke("M-31 4 C-26 8 -24 14 -20 18", 7, new(0xf0, 0x90, 0x8c, 90));
        });
        // The lid's shadow.
        canvas.FillBeyond(white, new(0, 6 + 3 * shape.Height), new(0x1c, 0x10, 0x3c, 104));
        // The lights come after the lid's shadow, which would dim them otherwise.
        canvas.Within(white, _ =>
        {
            canvas.Concat(slant.Invert());
            Lights(canvas, shape, face, isFar);
        });
        Lashes(canvas, shape, t, a, rise, fall);
        canvas.Stroke($"M-14 {low - 1} C-2 {low + 3} 14 {low + 2} 26 {0.72f * low}", 2.4f, Palette.Mix(shape.Lash, skin.Line, 0.4f).WithAlpha(210));
        canvas.Restore();
    }

    /// <summary>
    /// Its lower edge runs straight from corner to corner, which the white and the lashes painted
    /// later cover.
    /// </summary>
    static void Upper(SKCanvas canvas, SKColor color, float t, float a, float rise, float fall)
    {
        using var lid = Brush.Path($"M-30 {4 + 6 * a} C-24 {rise * t - 8 + 11 * a} -10 {t - 13 + 5 * a} 8 {t - 15} C26 {t - 15} 40 {fall * t - 10} 46 {-12 - 4 * a} L34 {-2 - 2 * a} L-28 8 Z");
        canvas.Fill(lid, Brush.Down(new(0, t - 15, 0, t + 6), color.WithAlpha((byte)(color.Alpha / 3)), color));
        canvas.Stroke($"M-21 {rise * t - 7 + 10 * a} C-9 {t - 13 + 3 * a} 12 {t - 16} 33 {fall * t - 12}", 2, color.Darker(0.45f).WithAlpha(170));
    }

    /// <summary>Thin at the inner corner, thickest beyond the middle, and with a tip that swings out.</summary>
    static void Lashes(SKCanvas canvas, EyeShape shape, float t, float a, float rise, float fall)
    {
        // Longer lashes are thicker up to a length of 1: 4.6 at 0, 6.8 from 1 on. The tip goes on
        // growing, from (38, −4) at 0 to (48, −12) at 1.
        var (length, thick) = (shape.Lashes, 4.6f + 2.2f * Math.Min(shape.Lashes, 1));
        var (tip, height) = (38 + 10 * length, -4 - 8 * length - 4 * a);
        // On the lid's edge, a third of the way from the inner corner.
        var inside = 2 + (0.44f * rise + 0.28f) * t + 8 * a;
        // The way back follows the white's upper edge. The figures in inside are roughly that
        // cubic's weights at a third, 8/27, 12/27, 6/27 and 1/27, applied to its heights; an eye
        // with Open 1, Flat 0 and no anger gives about −11.
        using var lash = Brush.Path(
            $"M-30 {6 + 4 * a} C-26 {rise * t + 11 * a} -12 {t - 0.5f * thick + 6 * a} 9 {t - thick} C24 {t - thick} {33 + 2 * length} {fall * t - thick} {tip} {height} " +
            $"C{tip - 9} {height + 1} 38 {-9 - 2 * a} 32 {-2 - 2 * a} C31 -8 29 {fall * t + 4} 21 {t + 4} C10 {t + 1} -8 {t + 2 + 6 * a} -19 {inside} C-24 {0.4f * inside + 3} -27 3 -30 {6 + 4 * a} Z");
        using var ink = SKShader.CreateLinearGradient(new(-34, 0), new(44, 0), [Palette.Mix(shape.Lash, new(0xb0, 0x4a, 0x40), 0.45f), shape.Lash, shape.Lash], [0, 0.4f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(lash, ink);
        if (length < 1) return;

        using var second = Brush.Path($"M25 {fall * t - 7} C33 {fall * t - 7} {37 + 4 * length} {fall * t - 9} {38 + 7 * length} {fall * t - 8 - 9 * length - 2 * a} C{39 + 7 * length} {fall * t - 4} 40 {0.3f * fall * t - 5} 35 {0.3f * fall * t - 4} Z");
        canvas.Fill(second, shape.Lash);
    }

    static void Iris(SKCanvas canvas, Looks looks, Face face, bool isFar)
    {
        var shape = looks.Features.Eyes;
        var left = isFar ? 1 : -1;
        Look(canvas, shape, face, left);
        var color = looks.Eyes;
        var second = shape.Second ?? color.Lighter(0.5f);
        using var iris = Ellipse(0, 0, 18.5f, 24);
        // Dark under the lid and light at the foot, where the second colour shows.
        using (var depth = SKShader.CreateLinearGradient(new(0, -24), new(0, 24), [color.Darker(0.78f), color.Darker(0.42f), color, second], [0, 0.36f, 0.64f, 1], SKShaderTileMode.Clamp)) canvas.Fill(iris, depth);
        canvas.Within(iris, _ =>
        {
            // Light that came in from above gathers below.
            canvas.Glow(0, 19, 17, second.Lighter(0.3f), 0.75f);
            canvas.Stroke("M-12 6 L-9 15 M-5 10 L-4 20 M5 10 L4 20 M12 6 L9 15", 1.6f, second.Lighter(0.55f).WithAlpha(110));
        });
        using var rim = Ellipse(0, 0, 17.8f, 23.3f);
        canvas.Stroke(rim, 2.6f, color.Darker(0.82f));
        using var pupil = shape.HasSlitPupils ? Ellipse(0, 0, 4.6f, 16) : Ellipse(0, -1, 7.4f, 10.4f);
        canvas.Fill(pupil, color.Darker(0.9f));
    }

    /// <summary>Both eyes look the same way, and have their lights on the same side.</summary>
    static void Look(SKCanvas canvas, EyeShape shape, Face face, int left)
    {
        // Moving before scaling keeps the gaze's distance the same for small irises. A Gaze.Left
        // of −6 gives 7 in the near eye and −5 in the mirrored far one, so both look to the right.
        // Iris and Lights both call this, which keeps the lights on the iris.
        canvas.Translate(1 + face.Gaze.Left * left, face.Gaze.Down);
        canvas.Scale(face.Iris * shape.Iris);
    }

    static void Lights(SKCanvas canvas, EyeShape shape, Face face, bool isFar)
    {
        var left = isFar ? 1 : -1;
        Look(canvas, shape, face, left);
        switch (shape.Light)
        {
            case EyeLight.Stars:
                // Multiplied by left, the large light falls on the viewer's left in both eyes.
                Light(canvas, Brush.Star(6 * left, -8, 11, 4.6f), 255);
                Light(canvas, Brush.Star(-7 * left, 11, 6, 2.6f), 235);
                break;
            case EyeLight.Small:
                Light(canvas, Ellipse(6 * left, -6, 4.2f, 5), 245);
                break;
            default:
                Light(canvas, Ellipse(7 * left, -9, 6.4f, 7.6f), 255);
                Light(canvas, Ellipse(-7.5f * left, 10, 3.2f, 4), 235);
                Light(canvas, Ellipse(8 * left, 6, 1.8f, 2.2f), 200);
                break;
        }
    }

    static void Light(SKCanvas canvas, SKPath shape, byte strength)
    {
        // Takes over the path and disposes it, so pass a new one for each light.
        using (shape) canvas.Fill(shape, SKColors.White.WithAlpha(strength));
    }

    static void Shut(SKCanvas canvas, Looks looks, Lid lid)
    {
        var shape = looks.Features.Eyes;
        canvas.Skew(0, -0.6f * shape.Slant);
        canvas.Scale(shape.Width, 1);
        // The shaded lid goes down before the lashes, which lie on its lower edge.
        if (lid == Lid.Bowl)
        {
            // The lid is round over the eye.
            using var round = Brush.Path("M-30 2 C-24 -18 28 -22 42 -2 C34 16 -14 26 -30 2 Z");
            var shade = Tone.Warm(looks.Skin).Shade;
            canvas.Fill(round, Brush.Down(new(0, -17, 0, 16), shade.WithAlpha(150), shade.WithAlpha(10), shade.WithAlpha(110)));
        }

        switch (lid)
        {
            case Lid.Arch:
                canvas.Stroke("M-27 12 C-16 -8 14 -12 32 8", 6.4f, shape.Lash);
                if (shape.Lashes > 0.5f) canvas.Stroke("M31 6 L42 3 M26 1 L37 -6", 3.6f, shape.Lash);
                break;
            case Lid.Bowl:
                using (var lash = Brush.Path("M-31 2 C-18 17 14 20 36 2 L47 -2 C40 6 38 9 33 12 C14 29 -18 26 -31 2 Z")) canvas.Fill(lash, shape.Lash);
                if (shape.Lashes > 0.5f) canvas.Stroke("M28 14 L36 21 M17 20 L22 28", 3.2f, shape.Lash);
                break;
            case Lid.Squeezed:
                canvas.Stroke("M30 -14 L-18 6 L30 20", 6.4f, shape.Lash);
                break;
        }
    }

    /// <summary>
    /// Width and height are measured from the middle, so 18.5 by 24 makes an oval 37 by 48. The
    /// caller disposes the path.
    /// </summary>
    static SKPath Ellipse(float x, float y, float width, float height)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - width, y - height, x + width, y + height));
        return path.Detach();
    }
}
