/*
 * Paints a cloak over a buttoned dress in four passes: the trunk, the shoulders, the back and what
 * lies over the back. Two passes mix the dress colour from cloth and trim for themselves, so both
 * must keep the same 0.45 or front and back differ. Side builds the two front panels from path
 * strings, and Night darkens the foot of the back cape. Later drawing covers earlier, so the order
 * of calls in a pass is the order of its layers.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A long cloak, open over a buttoned dress, with moons on its hem.</summary>
sealed partial class MoonCloak(Tone cloth, Tone trim, float waist) : Costume(cloth, trim, waist)
{
    /// <summary>
    /// Opaque, as no alpha is given. WithAlpha returns a changed copy, so the sparks can be fainter
    /// without touching this shared colour.
    /// </summary>
    static readonly SKColor s_silver = new(0xe6, 0xd6, 0xff);

    public override void PaintTrunk(SKCanvas canvas)
    {
        Tone dress = Palette.Mix(Cloth.Color, Trim.Color, 0.45f);
        using var trunk = Body.Trunk(Waist, 10);
        canvas.Form(trunk, dress, 20);
        canvas.Within(trunk, _ =>
        {
            canvas.Hem("M-240 592 C-100 620 120 618 300 580", 30, Cloth, s_silver);
            canvas.Sew("M-240 592 C-100 620 120 618 300 580", Needlework.Crescent, 30, 1, s_silver);
            Pleats(canvas, dress, 1.5f, 6, 350);
            canvas.Stroke("M-14 90 V320", 3, dress.Line);
            canvas.Fold("M74 96 C80 170 60 220 40 300", 14, dress, 0.6f);
            canvas.Fold("M-64 96 C-72 170 -56 220 -44 300", 12, dress, 0.6f);
        });
        // The buttons stand 44 apart and end at 278, clear of the belt that starts at 308.
        foreach (var y in (float[])[146, 190, 234, 278]) canvas.Ball(Body.Middle, y, 7, s_silver, 3.4f);
        Band(canvas, Cloth, 308, 336, 0);
        canvas.Ball(Body.Middle, 338, 15, Tone.Brass, 5);
        canvas.Ball(Body.Middle, 338, 8, new SKColor(0xb0, 0x70, 0xf0), 2.4f);
        // The panels come after buttons and belt so that they lie over the dress. The second
        // string repeats the last curve of the outline, from -96 800 up to -70 90; change both
        // together, or the hem leaves the edge.
        Side(canvas, "M-60 0 C-120 10 -146 40 -150 90 C-160 260 -200 520 -236 800 H-96 C-92 560 -76 320 -70 90 Z", "M-96 800 C-92 560 -76 320 -70 90", ["M-112 130 C-128 320 -160 560 -180 790", "M-88 330 C-100 480 -116 640 -128 790"]);
        Side(canvas, "M64 0 C130 8 166 34 174 90 C190 260 228 520 262 800 H128 C122 560 100 320 84 90 Z", "M128 800 C122 560 100 320 84 90", ["M136 130 C152 320 186 560 206 790", "M108 330 C126 480 146 640 160 790"]);
    }

    public override void PaintShoulders(SKCanvas canvas)
    {
        using var cape = Brush.Path("M-58 -2 C-100 10 -146 34 -160 100 L-128 92 L-106 120 L-76 100 L-46 130 L-14 104 L22 132 L54 104 L88 126 L118 98 L150 116 L186 92 C176 34 120 8 64 -4 C30 24 -26 24 -58 -2 Z");
        canvas.Overhang(cape, Cloth, 16);
        canvas.Within(cape, _ =>
        {
            // Follows the lower edge of the cape 10 higher: at x -106 the edge is at 120 and this
            // line at 110. A moved point must move in both paths.
            canvas.Stroke("M-160 90 L-128 82 L-106 110 L-76 90 L-46 120 L-14 94 L22 122 L54 94 L88 116 L118 88 L150 106 L186 82", 4.4f, Trim.Color);
            canvas.Sew("M-136 66 C-100 88 -60 84 -14 78 C50 92 120 86 166 62", Needlework.Crescent, 36, 1, s_silver);
            foreach (var fold in (string[])["M-74 10 C-100 34 -114 66 -122 108", "M-36 26 C-50 52 -58 78 -62 112", "M88 12 C116 36 130 66 138 112", "M46 26 C62 52 70 82 72 116"])
                canvas.Fold(fold, 17, Cloth, 0.75f);
        });
        canvas.Form("M-60 -30 C-70 -6 -60 22 -20 36 C24 40 66 24 72 -26 C58 -22 46 -18 40 -8 C16 10 -18 10 -36 -8 C-40 -18 -48 -26 -60 -30 Z", Trim, 10);
        canvas.Stitch("M-58 -10 C-54 12 -36 22 -14 26 C20 30 54 16 66 -10", s_silver);
        using var moon = Brush.Path("M0 -22 C-26 -18 -26 20 0 24 C22 24 28 4 20 -6 C18 8 0 12 -4 -2 C-6 -12 0 -18 0 -22 Z");
        canvas.Save();
        // The moon's path is drawn round its own origin, and this shift hangs it below the collar.
        canvas.Translate(-10, 46);
        canvas.Form(moon, Tone.Brass, 6, 5);
        canvas.Restore();
    }

    public override void PaintBack(SKCanvas canvas)
    {
        // The variable is not read again; using is there to dispose of what Back returns.
        using var dress = Back(canvas, Palette.Mix(Cloth.Color, Trim.Color, 0.45f), 700, 20);
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        Cape(canvas, Cloth, Trim, Needlework.Crescent, () => Night(canvas, new(-210, 380, 210, 660)));
        // Has no starting point of its own: both paths that use it must first reach -166 92.
        // Sharing it keeps the trim, shifted up by 10, in the shape of the edge.
        const string Points = "L-134 88 L-106 122 L-80 96 L-50 134 L-26 104 L0 140 L26 104 L50 134 L80 96 L106 122 L134 88 L166 92";
        using var cape = Brush.Path($"M-60 0 C-104 10 -146 34 -166 92 {Points} C146 34 104 10 60 0 C30 20 -30 20 -60 0 Z");
        canvas.Overhang(cape, Cloth, 14);
        canvas.Within(cape, _ =>
        {
            canvas.Save();
            canvas.Translate(0, -10);
            canvas.Stroke($"M-166 92 {Points}", 5, Trim.Color);
            canvas.Restore();
            canvas.Sew("M-140 60 C-90 84 90 84 140 60", Needlework.Crescent, 36, 1, s_silver);
        });
    }

    /// <summary>Down to its foot the cloth turns into night.</summary>
    static void Night(SKCanvas canvas, SKRect area)
    {
        using var all = Brush.Box(area, 0);
        // Both stops are the same blue and differ in alpha alone, so the cloth shows through even
        // at the foot.
        canvas.Fill(all, Brush.Down(area, new(0x20, 0x40, 0xa8, 0), new(0x20, 0x40, 0xa8, 170)));
        canvas.Pattern(area, Needlework.Spark, 52, 0.5f, s_silver.WithAlpha(200));
    }

    /// <summary>
    /// The blue runs from y 300 to 680, so halfway, at 490, its alpha is 85; Clamp holds 0 above
    /// and 170 below. The folds come last, over the blue and the hem.
    /// </summary>
    void Side(SKCanvas canvas, string outline, string edge, string[] folds)
    {
        using var side = Brush.Path(outline);
        canvas.Overhang(side, Cloth, 18);
        canvas.Within(side, _ =>
        {
            // Down to its foot it turns into night.
            canvas.Fill(side, SKShader.CreateLinearGradient(new(0, 300), new(0, 680), [new(0x20, 0x40, 0xa8, 0), new(0x20, 0x40, 0xa8, 170)], SKShaderTileMode.Clamp));
            canvas.Pattern(new(-240, 420, 270, 700), Needlework.Spark, 52, 0.5f, s_silver.WithAlpha(200));
            canvas.Hem(edge, 22, Trim, s_silver);
            foreach (var fold in folds) canvas.Fold(fold, 26, Cloth, 0.8f);
        });
    }
}
