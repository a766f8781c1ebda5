using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Eyes and brows, which act more than anything else in a face.</summary>
static class Eyes
{
    const float ShutLid = -13;

    static readonly SKColor s_lash = new(0x22, 0x0c, 0x24);

    public static void Paint(SKCanvas canvas, Looks looks, Face face) => ForBoth(canvas, looks, face, (lid, isFar) =>
    {
        if (lid == Lid.Open) Open(canvas, looks, face, isFar);
        else Shut(canvas, looks, lid);
        if (looks.Years > 0) Years(canvas, looks);
    });

    /// <summary>Brows lie over the hair, so they are painted after it.</summary>
    public static void PaintBrows(SKCanvas canvas, Looks looks, Face face) => ForBoth(canvas, looks, face, (lid, _) =>
    {
        var (inner, outer, width) = (13 * face.Anger, -7 * face.Anger, looks.Brows);
        using var brow = Brush.Path($"M-32 {inner + 1} C-14 {0.45f * inner - 8} 12 {outer - 8} 40 {outer + 5} C16 {outer - 1 + 0.2f * width} -8 {0.5f * inner + 0.45f * width} -29 {inner + width + 2} Z");
        canvas.Translate(0, (lid == Lid.Open ? -25 * face.Open : ShutLid) - 17 - face.Up);
        canvas.Fill(brow, Palette.Mix(((Tone)looks.Hair).Line, looks.Hair, 0.12f).WithAlpha(235));
    });

    /// <summary>Each eye has its inner corner at the left; the far one is turned round and narrower.</summary>
    static void ForBoth(SKCanvas canvas, Looks looks, Face face, Action<Lid, bool> paint)
    {
        canvas.Save();
        canvas.Translate(8, 42);
        canvas.Scale(looks.EyeSize);
        paint(face.Near, false);
        canvas.Restore();
        canvas.Save();
        canvas.Translate(-80, 42);
        canvas.Scale(-0.76f * looks.EyeSize, looks.EyeSize);
        paint(face.Far, true);
        canvas.Restore();
    }

    static void Open(SKCanvas canvas, Looks looks, Face face, bool isFar)
    {
        var (a, t) = (face.Anger, -25 * face.Open);
        using var white = Brush.Path($"M-28 {6 + 4 * a} C-22 {0.55f * t + 12 * a} -8 {t + 6 * a} 8 {t} C22 {t - a} 32 {0.5f * t} 33 {-2 - 2 * a} C32 12 22 22 6 24 C-10 25 -24 20 -28 {6 + 4 * a} Z");
        canvas.Fill(white, Brush.Down(new(-28, t, 33, 12), new(0xb8, 0xbc, 0xdc), SKColors.White));
        canvas.Within(white, _ => Iris(canvas, looks, face, isFar));
        // The lid's shadow.
        canvas.FillBeyond(white, new(0, 8), new(0x1c, 0x14, 0x3c, 120));

        var (tip, height, thick) = looks.HasLashes ? (46, -14 - 4 * a, 8f) : (40, -8 - 4 * a, 5.5f);
        using var lash = Brush.Path($"M-33 {9 + 4 * a} C-26 {0.62f * t + 11 * a - 2} -10 {t - thick + 1 + 6 * a} 9 {t - thick} C25 {t - thick} 36 {0.5f * t - thick + 2} 38 {-4 - 3 * a} L{tip} {height} C45 {-4 - 2 * a} 40 4 33 8 C33 0 30 {0.5f * t + 3} 21 {t + 4} C8 {t + 1} -8 {t + 5 + 6 * a} -18 {0.5f * t + 8 + 11 * a} C-24 {0.3f * t + 8 + 9 * a} -28 6 -33 {9 + 4 * a} Z");
        canvas.Fill(lash, s_lash);
        if (looks.HasLashes)
        {
            using var second = Brush.Path($"M28 {0.6f * t - 4} L48 {0.6f * t - 15 - 2 * a} L38 {-3 - 3 * a} Z");
            canvas.Fill(second, s_lash);
        }

        canvas.Stroke("M-13 23 C-2 27 14 26 25 17", 2.6f, s_lash.WithAlpha(200));
        using var crease = Brush.Path($"M-20 {0.7f * t - 8 + 9 * a} C-8 {t - 14 + 3 * a} 14 {t - 17} 32 {0.7f * t - 13}");
        canvas.Stroke(crease, 2, Tone.Warm(looks.Skin).Line.WithAlpha(110));
    }

    static void Iris(SKCanvas canvas, Looks looks, Face face, bool isFar)
    {
        // Both eyes look the same way, and have their lights on the same side.
        var left = isFar ? 1 : -1;
        canvas.Translate(face.Gaze.Left * left, face.Gaze.Down);
        canvas.Scale(face.Iris);
        var area = new SKRect(-18.5f, -24, 18.5f, 24);
        var color = looks.Eyes;
        using var iris = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, area.Top), new(0, area.Bottom),
                [color.Darker(0.72f), color.Darker(0.25f), color.Lighter(0.12f), color.Lighter(0.6f)], [0, 0.4f, 0.65f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawOval(area, iris);
        using var rim = Ellipse(0, 0, 18, 23.5f);
        canvas.Stroke(rim, 2.4f, color.Darker(0.8f));
        using var pupil = looks.HasSlitPupils ? Ellipse(0, 0, 3.4f, 15) : Ellipse(0, 0, 7.5f, 10.5f);
        canvas.Fill(pupil, color.Darker(0.88f));
        using var light = Ellipse(7 * left, -9, 6, 7);
        canvas.Fill(light, SKColors.White);
        using var glint = Ellipse(-7 * left, 11, 3, 3.6f);
        canvas.Fill(glint, SKColors.White.WithAlpha(230));
    }

    static void Shut(SKCanvas canvas, Looks looks, Lid lid)
    {
        switch (lid)
        {
            case Lid.Arch:
                canvas.Stroke("M-27 12 C-16 -8 14 -12 32 8", 6.4f, s_lash);
                if (looks.HasLashes) canvas.Stroke("M31 6 L42 3 M26 1 L37 -6", 3.6f, s_lash);
                break;
            case Lid.Bowl:
                using (var lash = Brush.Path("M-31 2 C-18 17 14 20 36 2 L47 -2 C40 6 38 9 33 12 C14 29 -18 26 -31 2 Z")) canvas.Fill(lash, s_lash);
                break;
            case Lid.Squeezed:
                canvas.Stroke("M30 -14 L-18 6 L30 20", 6.4f, s_lash);
                break;
        }
    }

    static void Years(SKCanvas canvas, Looks looks)
    {
        var line = Tone.Warm(looks.Skin).Line.WithAlpha((byte)(150 * looks.Years));
        canvas.Stroke("M-20 35 C-6 42 14 41 28 32 M44 8 L56 4 M44 15 L55 17", 2.2f, line);
    }

    static SKPath Ellipse(float x, float y, float width, float height)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - width, y - height, x + width, y + height));
        return path.Detach();
    }
}
