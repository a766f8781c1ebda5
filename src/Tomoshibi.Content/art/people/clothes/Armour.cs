/*
 * Paints plate armour over a long skirt in body units, from the front and from behind, on a canvas
 * that the caller supplies. Nothing is kept between calls but the tones and the waist width, so
 * depth comes from order alone: what is painted later covers what came before. The trunk goes
 * first, then the arms, then PaintShoulders lays plates and fur over both; from behind,
 * PaintOverBack follows PaintBack in the same way. Edge, Rivets, Fur and Shoulder are the shared
 * pieces from which these views are put together.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Plates over chest and hips with a crest, round shoulder pieces and a collar of fur against the snow.</summary>
partial class Armour(Tone steel, Tone trim, Tone skirt, float waist) : Costume(steel, trim, waist)
{
    static readonly Tone s_fur = Tone.Warm(new(0xe8, 0xdc, 0xcc));

    public override Sleeve Sleeve => Sleeve.Plate;

    public override Tone? Cuffs => Cloth.Color.Lighter(0.16f);

    protected Tone Skirt => skirt;

    public override void PaintTrunk(SKCanvas canvas)
    {
        using var trunk = Body.Trunk(Waist, 10);
        canvas.Form(trunk, skirt, 20);
        canvas.Within(trunk, _ =>
        {
            canvas.Hem("M-240 600 C-100 628 120 626 300 588", 20, Tone.Brass, skirt.Color);
            // The folds start at 430, behind the foot of the lowest band, so that the bands
            // painted next hide their upper ends. They come after the hem and therefore shade its
            // brass too.
            Pleats(canvas, skirt, 1.5f, 6, 430);
        });
        // Runs from the lowest band up, so that each band overlaps the one below like a roof tile.
        // For i = 2 the band spans 388 to 448, for i = 1 it spans 344 to 402, and the 14 units
        // they share leave no gap. Each band is also 13 wider on either side than the one above
        // it.
        for (var i = 2; i >= 0; i--)
        {
            Band(canvas, Cloth, 300 + i * 44, 356 + i * 46, 4 + i * 13, isSteel: true);
            // Band returns early for steel, without its usual sheen, so the light along the upper
            // edge is drawn here. It has to move with the band: 44 down and 13 outwards for each
            // step.
            canvas.Stroke($"M{-92 * Waist - i * 13} {312 + i * 44} C-40 {328 + i * 44} 60 {326 + i * 44} {110 * Waist + i * 13} {306 + i * 44}", 3.4f, Cloth.Lit.WithAlpha(190));
            Rivets(canvas, $"M{-96 * Waist - i * 13} {338 + i * 45} C-40 {354 + i * 45} 60 {352 + i * 45} {120 * Waist + i * 13} {330 + i * 45}", 36);
        }

        // Points near the waist are multiplied by Waist, while those at the neck and chest stay
        // fixed, so that the armour narrows without shifting the shoulders. The Edge and Rivets
        // lines below repeat the same scaling and must change along with this outline.
        using var plate = Brush.Path($"M-100 34 C-50 60 66 60 128 32 C166 90 148 180 {130 * Waist} 286 C60 312 -50 314 {-106 * Waist} 292 C-128 190 -134 100 -100 34 Z");
        using var chest = Brush.Path($"M-52 2 C-86 10 -118 18 -134 48 C-142 100 -128 160 {-112 * Waist} 226 L{-100 * Waist} 300 H{124 * Waist} L{136 * Waist} 216 C156 150 174 104 164 56 C152 24 104 8 58 0 C30 26 -22 26 -52 2 Z");
        canvas.Form(chest, Cloth, 12);
        canvas.Steel(plate, Cloth, 20);
        canvas.Within(plate, _ =>
        {
            // The ridge in the middle parts light and shade.
            using (var far = Brush.Path("M-6 40 C8 130 6 220 -8 320 H240 V20 Z")) canvas.Fill(far, Cloth.Shade.WithAlpha(90));
            using (var glint = Brush.Path("M-84 74 C-98 130 -96 180 -90 230")) canvas.Stroke(glint, 7, SKColors.White.WithAlpha(170), 1.5f);
            canvas.Stroke("M-6 40 C0 130 -6 220 -8 320 M-140 236 C-60 262 80 262 180 230", 4.6f, Cloth.Line.WithAlpha(200));
            // The dark lines again, moved by about 5 units and thinner. Light beside dark makes
            // them look like bends in the metal.
            canvas.Stroke("M-11 44 C-6 130 -12 220 -14 320 M-140 241 C-60 267 80 267 180 235", 2.4f, Cloth.Lit);
            Crest(canvas);
        });
        // Drawn outside the clip, as the rim lies on the plate's outline and would otherwise lose
        // its outer half.
        Edge(canvas, $"M-98 36 C-50 60 66 60 126 34");
        Edge(canvas, $"M{-104 * Waist} 288 C-50 310 60 308 {128 * Waist} 282");
        Rivets(canvas, $"M{-104 * Waist} 274 C-50 296 60 294 {128 * Waist} 268", 30);
    }

    public override void PaintArm(SKCanvas canvas, Arm arm, Tone skin)
    {
        arm.Paint(canvas, Cloth.Color.Darker(0.28f), Trim);
        arm.Guard(canvas, Cloth);
    }

    public override void PaintShoulders(SKCanvas canvas)
    {
        Shoulder(canvas, 150, 74, 1);
        // A negative width mirrors the piece for the other side. A point at x = 84 in the piece
        // lands at -126 - 0.94 * 84, about -205.
        Shoulder(canvas, -126, 80, -0.94f);
        Fur(canvas);
        canvas.Form("M-62 -24 C-74 10 -56 40 -10 48 C44 48 76 26 74 -22 C50 0 -36 4 -62 -24 Z", Trim, 12);
        canvas.Stroke("M-50 46 C-30 62 10 62 36 46", 6, Tone.Brass.Line);
        canvas.Stroke("M-50 46 C-30 62 10 62 36 46", 3, Tone.Brass.Color);
        // The two brass balls come last and cover the ends of the cord between them.
        canvas.Ball(-50, 44, 13, Tone.Brass);
        canvas.Ball(36, 44, 13, Tone.Brass);
    }

    public override void PaintBack(SKCanvas canvas)
    {
        // Back hands over the path it painted, and this method must dispose of it. The callback
        // receives the curve for the hem, here from (-170, 684) to (170, 684), and runs before the
        // folds are laid on top.
        using var back = Back(canvas, skirt, 700, 10, foot => canvas.Hem(foot, 20, Tone.Brass, skirt.Color));
    }

    public override void PaintOverBack(SKCanvas canvas)
    {
        Cape(canvas, Trim, Tone.Brass, Needlework.Diamond);
        Shoulder(canvas, 146, 66, 1);
        Shoulder(canvas, -146, 66, -1);
        canvas.Save();
        // The fur is centred on x = 8 for the front view. Shifting it by -8 puts it on the middle
        // line of the back.
        canvas.Translate(-8, 0);
        Fur(canvas);
        canvas.Restore();
        canvas.Form("M-66 -34 C-40 -22 40 -22 66 -34 C78 -2 72 22 54 32 C20 44 -20 44 -54 32 C-72 22 -78 -2 -66 -34 Z", Trim, 12);
    }

    /// <summary>
    /// One line stroked three times, each time narrower. The brass of 5 on the dark 9 leaves a rim
    /// of 2 on either side.
    /// </summary>
    protected static void Edge(SKCanvas canvas, string line)
    {
        canvas.Stroke(line, 9, Tone.Brass.Line);
        canvas.Stroke(line, 5, Tone.Brass.Color);
        canvas.Stroke(line, 1.6f, Tone.Brass.Lit);
    }

    // The company's flame between two wings, chased into the steel.
    void Crest(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Place(-8, 150, 0, 1);
        const string Wings = "M-18 10 C-50 14 -74 -6 -84 -40 C-60 -24 -40 -26 -16 -18 M18 10 C50 14 74 -6 84 -40 C60 -24 40 -26 16 -18 M-20 24 C-40 34 -60 28 -72 14 M20 24 C40 34 60 28 72 14";
        canvas.Stroke(Wings, 6, Cloth.Line);
        canvas.Stroke(Wings, 3, Tone.Brass.Color);
        using var flame = Symbols.Flame(new(-22, -40, 22, 34));
        canvas.Form(flame, Tone.Brass, 7, 5);
        canvas.Restore();
    }

    /// <summary>
    /// Both rows need the same line and step, so that each brass dot falls on the dark one beneath
    /// it.
    /// </summary>
    static void Rivets(SKCanvas canvas, string line, float step)
    {
        canvas.Sew(line, "M-4 0 A4 4 0 1 0 4 0 A4 4 0 1 0 -4 0 Z", step, 1.2f, Tone.Brass.Line);
        canvas.Sew(line, "M-4 0 A4 4 0 1 0 4 0 A4 4 0 1 0 -4 0 Z", step, 0.8f, Tone.Brass.Color);
    }

    static void Fur(SKCanvas canvas)
    {
        const int Tufts = 23;
        using var edge = new SKPathBuilder();
        edge.MoveTo(On(0, 0.98f));
        // Each tuft ends in a tip at 1.16, 1.21 or 1.26 of the radius, in turn. The control point
        // at 1.06 pulls the curve back towards the neck first, which cuts the notch between two
        // tips.
        for (var i = 0; i < Tufts; i++) edge.QuadTo(On(i + 0.35f, 1.06f), On(i + 0.8f, 1.16f + 0.05f * (i % 3)));
        edge.LineTo(On(Tufts, 0.98f));
        edge.CubicTo(new(80, -46), new(-64, -46), On(0, 0.98f));
        edge.Close();
        using var fur = edge.Detach();
        canvas.Form(fur, s_fur, 20);
        canvas.Within(fur, _ =>
        {
            // Hairs from the neck outwards, the dark ones first.
            for (var i = 0; i < 190; i++)
            {
                // Multiples of fixed fractions scatter the hairs evenly without a random source,
                // so the fur looks the same at every painting. For i = 1 this gives around = 14.2,
                // far = 0.65 and length = 0.18.
                var (around, far, length) = (Tufts * (i * 0.618f % 1), 0.42f + 0.6f * (i * 0.377f % 1), 0.16f + 0.1f * (i * 0.23f % 1));
                using var hair = Ribbon.Along(On(around, far), On(around + 0.2f, far + length * 0.4f), On(around + 0.5f, far + length * 0.7f), On(around + 0.9f, far + length), static t => 9 * (1 - t));
                canvas.Fill(hair, i < 90 ? s_fur.Shade.WithAlpha(130) : s_fur.Lit.WithAlpha(190));
            }
        });

        // Turns a place along the collar and a distance from its centre into a point on an
        // ellipse. From 0 to Tufts it sweeps from -18 to 198 degrees, starting left of the neck
        // and passing below it to the right.
        static SKPoint On(float around, float far)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (-0.1f + 1.2f * around / Tufts));
            return new(8 - cos * 148 * far, -4 + sin * 88 * far);
        }
    }

    void Shoulder(SKCanvas canvas, float x, float y, float width)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(width, 1);
        // The lower plate comes first, so that the second covers its upper edge and the cap covers
        // that of the second.
        foreach (var lame in (string[])["M-56 64 C-30 104 50 116 84 90 C88 116 76 132 56 138 C10 142 -36 126 -56 92 Z", "M-60 36 C-40 76 40 90 78 60 C84 86 76 106 60 112 C10 118 -40 100 -60 66 Z"])
        {
            using var plate = Brush.Path(lame);
            canvas.Steel(plate, Cloth);
        }

        using var cap = Brush.Path("M-72 20 C-70 -34 -10 -54 34 -40 C74 -26 90 20 84 62 C50 84 -30 72 -72 20 Z");
        canvas.Steel(cap, Cloth, 16);
        canvas.Within(cap, _ =>
        {
            canvas.Stroke("M-60 -10 C-20 30 40 40 90 22", 3.4f, Cloth.Line.WithAlpha(190));
            canvas.Stroke("M-60 -5 C-20 35 40 45 90 27", 2, Cloth.Lit);
            Edge(canvas, $"M-74 10 C-30 62 50 74 86 50");
            Rivets(canvas, "M-70 -4 C-28 44 46 56 86 34", 24);
        });
        using var gleam = Brush.Path("M-40 -14 C-20 -32 10 -36 30 -30");
        canvas.Stroke(gleam, 14, SKColors.White.WithAlpha(90), 5);
        canvas.Stroke(gleam, 5, SKColors.White.WithAlpha(230));
        canvas.Restore();
    }
}
