using SkiaSharp;
using Tomoshibi.Content.Models;

namespace Tomoshibi.Content.Art;

/// <summary>
/// What somebody wears from the neck to the thighs, in body units. It can be painted on its wearer or on a stand.
/// </summary>
/// <param name="waist">How wide the wearer's waist is: under 1 for girls.</param>
abstract class Costume(Tone cloth, Tone trim, float waist)
{
    protected static readonly Tone s_linen = Tone.Warm(new(0xfa, 0xf4, 0xec));

    public Tone Cloth => cloth;

    public Tone Trim => trim;

    protected float Waist => waist;

    /// <summary>For pictures that are turned round: what is crossed on the chest is crossed the other way, as only the dead wear it like that.</summary>
    public virtual Costume Turned => this;

    /// <summary>It ends at the knee. Most go down to the calves.</summary>
    public virtual bool IsShort => false;

    public virtual Sleeve Sleeve => Sleeve.Cloth;

    /// <summary>Round the wrists.</summary>
    public virtual Tone? Cuffs => trim;

    public abstract void PaintTrunk(SKCanvas canvas);

    /// <summary>An arm with its sleeve, or as bare as it is.</summary>
    public virtual void PaintArm(SKCanvas canvas, Arm arm, Tone skin) => arm.Paint(canvas, cloth, trim);

    /// <summary>What lies over the arms: collars, capes, shoulder pieces.</summary>
    public virtual void PaintShoulders(SKCanvas canvas) { }

    /// <summary>From the neck to the hem, as whoever walks behind them sees it.</summary>
    public abstract void PaintBack(SKCanvas canvas);

    /// <summary>What lies over the arms there: capes, collars, shoulder pieces.</summary>
    public virtual void PaintOverBack(SKCanvas canvas) { }

    /// <summary>Makes it in 3D, in the colours that its wearer has there.</summary>
    public abstract void Sew(Tailor tailor);

    /// <summary>The surfaces of the wearer's body that one doesn't see there. Into wide sleeves one looks up to the arm.</summary>
    public IEnumerable<string> Covers => Sleeve is { IsBare: false, Hang: 0 } ? ["trunk", "legs", "arms"] : ["trunk", "legs"];

    /// <summary>The part of a trunk that a bodice covers.</summary>
    protected static SKPath Above(SKPath trunk, float y)
    {
        using var area = Brush.Box(new(-400, -100, 400, y), 0);
        return trunk.Op(area, SKPathOp.Intersect);
    }

    /// <summary>The back down to the knees or lower, with folds below the waist.</summary>
    /// <param name="sewn">What is sewn on its foot, along a curve.</param>
    protected SKPath Back(SKCanvas canvas, Tone skirt, float hem, float spread, Action<string>? sewn = null)
    {
        var back = Body.Back(waist, hem, spread);
        canvas.Form(back, skirt, 20);
        canvas.Within(back, _ =>
        {
            sewn?.Invoke($"M{-160 - spread} {hem - 16} C-60 {hem + 4} 60 {hem + 4} {160 + spread} {hem - 16}");
            for (var i = -2; i <= 2; i++)
            {
                canvas.Fold(new(i * 36 * waist, 346), new(i * 38 * waist, 420), new(i * (44 + spread * 0.4f), hem - 120), new(i * (48 + spread * 0.5f), hem + 20), Opening, skirt, 0.75f);
            }
        });
        return back;
    }

    /// <summary>A band round the back of the waist.</summary>
    protected void BackBand(SKCanvas canvas, Tone tone, float top, float foot)
    {
        var half = 110 * waist + 4;
        using var band = Brush.Path($"M{-half} {top} C{-half * 0.4f} {top - 13} {half * 0.4f} {top - 13} {half} {top} L{half + 2} {foot} C{half * 0.4f} {foot - 13} {-half * 0.4f} {foot - 13} {-half - 2} {foot} Z");
        canvas.Form(band, tone, 9);
    }

    /// <summary>What ties a dress or a sash: loops, ends and the knot.</summary>
    protected static void BackBow(SKCanvas canvas, float y, float size, Tone tone)
    {
        canvas.Save();
        canvas.Place(0, y, 0, size);
        canvas.Form("M-14 6 L-52 124 L-22 112 L-2 18 Z M2 18 L26 116 L54 126 L14 6 Z", tone, 8);
        canvas.Form("M0 0 C-40 -50 -92 -48 -96 -22 C-102 14 -96 40 -80 40 C-50 40 -24 22 0 6 Z M0 0 C40 -50 92 -48 96 -22 C102 14 96 40 80 40 C50 40 24 22 0 6 Z", tone, 11);
        canvas.Form("M-19 -18 H19 V22 H-19 Z", tone, 7);
        canvas.Restore();
    }

    /// <summary>Down to the calves, with the company's flame on it.</summary>
    /// <param name="motif">Sewn above its hem.</param>
    /// <param name="weave">The cloth's pattern.</param>
    protected static void Cape(SKCanvas canvas, Tone cloth, Tone hem, string motif, Action? weave = null)
    {
        const string Seam = "M-206 620 C-160 648 -128 620 -96 636 C-62 652 -30 626 0 640 C32 654 62 626 96 636 C130 620 162 648 206 620";
        using var cape = Brush.Path("M-104 20 C-150 180 -178 400 -194 640 C-160 668 -128 640 -96 656 C-62 672 -30 646 0 660 C32 674 62 646 96 656 C130 640 162 668 194 640 C178 400 150 180 104 20 Z");
        canvas.Form(cape, cloth, 20);
        canvas.Within(cape, _ =>
        {
            weave?.Invoke();
            canvas.Hem(Seam, 26, hem, hem.Lit);
            canvas.Sew(Seam, motif, 31, 1.5f, hem.Color, 32);
            using (var ring = Brush.Circle(0, 300, 66))
            {
                canvas.Stroke(ring, 13, cloth.Line);
                canvas.Stroke(ring, 7, Tone.Brass.Color);
            }

            using (var flame = Symbols.Flame(new(-44, 252, 44, 346))) canvas.Fill(flame, Palette.FlameHeart);
            foreach (var (fold, width) in ((string, float)[])
            [
                ("M-74 60 C-100 240 -122 440 -134 680", 30), ("M-34 60 C-46 260 -66 460 -68 680", 24), ("M-4 380 C-8 460 -14 560 -12 690", 22),
                ("M34 60 C46 260 52 460 42 680", 26), ("M84 60 C106 240 132 440 140 680", 34), ("M60 130 C74 260 86 460 92 680", 20),
            ])
                canvas.Fold(fold, width, cloth);
        });
    }

    /// <summary>Folds that fall from the waist and spread towards the foot.</summary>
    protected void Pleats(SKCanvas canvas, Tone skirt, float spread = 1.7f, int count = 6, float top = 346)
    {
        for (var i = 0; i < count; i++)
        {
            var x = (-84 + 190f * i / (count - 1)) * waist;
            var foot = Body.Middle + (x - Body.Middle) * spread;
            canvas.Fold(new(x, top), new(x, top + 130), new(foot, 560), new(foot, 800), Opening, skirt, 0.75f);
        }
    }

    // A fold that begins at the belt and gets broader down to the hem.
    static float Opening(float t) => 3 + 22 * MathF.Sin(MathF.PI / 2 * Math.Min(t / 0.7f, 1));

    protected static void Buttons(SKCanvas canvas, params ReadOnlySpan<float> heights)
    {
        foreach (var y in heights) canvas.Ball(Body.Middle, y, 6.6f, Tone.Brass, 3.4f);
    }

    /// <summary>A band round the body between two heights, as one sees it from a little above.</summary>
    protected void Band(SKCanvas canvas, Tone tone, float top, float foot, float wider = 4, bool isSteel = false)
    {
        var (left, right) = (-100 * waist - wider, 124 * waist + wider);
        using var band = Brush.Path($"M{left} {top} C{left * 0.4f} {top + 17} {right * 0.4f} {top + 15} {right} {top - 8} L{right + 2} {foot - 10} C{right * 0.4f} {foot + 15} {left * 0.4f} {foot + 17} {left - 2} {foot} Z");
        if (isSteel)
        {
            canvas.Steel(band, tone, 9);
            return;
        }

        canvas.Overhang(band, tone, 9);
        // It is stretched, so it shines where it comes towards the light.
        canvas.Within(band, _ =>
        {
            var (y, high) = (top + (foot - top) * 0.36f, (foot - top) * 0.3f);
            using var sheen = Brush.Path($"M{left * 0.75f} {y + 8} C{left * 0.4f} {y + 17} {right * 0.1f} {y + 18} {right * 0.45f} {y + 11}");
            canvas.Stroke(sheen, high, tone.Lit.WithAlpha(190), high * 0.4f);
        });
    }

    protected void Belt(SKCanvas canvas)
    {
        Band(canvas, Tone.Leather, 307, 341);
        // Worn pale along its edges.
        canvas.Stroke($"M{-101 * waist} 311 C-40 327 60 325 {125 * waist} 303", 2.6f, Tone.Leather.Lit.WithAlpha(190));
        canvas.Stitch($"M{-100 * waist} 334 C-40 350 60 348 {124 * waist} 326", Needlework.LeatherThread, 2);
        canvas.Form("M-46 314 L2 315 L2 359 L-46 357 Z", Tone.Brass, 6, 5);
        canvas.Form("M-34 326 L-10 326 L-10 347 L-34 346 Z", Tone.Leather, 4, 3.4f);
        canvas.Stroke("M-42 318 H-4", 2.4f, SKColors.White.WithAlpha(190));
        foreach (var x in (float[])[24, 42, 60]) canvas.Ball(x * waist, 336 - x * 0.04f, 3, Tone.Leather.Line, 0);
    }
}
