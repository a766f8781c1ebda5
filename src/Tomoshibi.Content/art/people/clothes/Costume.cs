using SkiaSharp;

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

    public virtual Sleeve Sleeve => Sleeve.Cloth;

    /// <summary>Round the wrists.</summary>
    public virtual Tone? Cuffs => trim;

    public abstract void PaintTrunk(SKCanvas canvas);

    /// <summary>An arm with its sleeve, or as bare as it is.</summary>
    public virtual void PaintArm(SKCanvas canvas, Arm arm, Tone skin) => arm.Paint(canvas, cloth, trim);

    /// <summary>What lies over the arms: collars, capes, shoulder pieces.</summary>
    public virtual void PaintShoulders(SKCanvas canvas) { }

    /// <summary>Folds that fall from the waist and spread towards the foot.</summary>
    protected void Pleats(SKCanvas canvas, Tone skirt, float spread = 1.7f, int count = 6, float top = 346)
    {
        for (var i = 0; i < count; i++)
        {
            var x = (-84 + 190f * i / (count - 1)) * waist;
            var foot = Body.Middle + (x - Body.Middle) * spread;
            using var fold = Ribbon.Along(new(x, top), new(x, top + 130), new(foot, 560), new(foot, 800), t => 3 + 22 * MathF.Sin(MathF.PI / 2 * Math.Min(t / 0.7f, 1)));
            canvas.Fill(fold, skirt.Shade.WithAlpha(190));
        }
    }

    protected static void Buttons(SKCanvas canvas, params ReadOnlySpan<float> heights)
    {
        foreach (var y in heights) canvas.Ball(Body.Middle, y, 6.6f, Tone.Brass, 3.4f);
    }

    /// <summary>A band round the body between two heights, as one sees it from a little above.</summary>
    protected void Band(SKCanvas canvas, Tone tone, float top, float foot, float wider = 4)
    {
        var (left, right) = (-100 * waist - wider, 124 * waist + wider);
        using var band = Ink.Outline($"M{left} {top} C{left * 0.4f} {top + 17} {right * 0.4f} {top + 15} {right} {top - 8} L{right + 2} {foot - 10} C{right * 0.4f} {foot + 15} {left * 0.4f} {foot + 17} {left - 2} {foot} Z");
        canvas.Form(band, tone, 9);
    }

    protected void Belt(SKCanvas canvas)
    {
        Band(canvas, Tone.Leather, 307, 341);
        canvas.Form("M-46 314 L2 315 L2 359 L-46 357 Z", Tone.Brass, 6, 5);
        canvas.Form("M-34 326 L-10 326 L-10 347 L-34 346 Z", Tone.Leather, 4, 3.4f);
    }
}
