/*
 * Paints the dawn dress for the flat pictures: the skirt from the front, the skirt from behind,
 * and the puffed sleeve. Each method works from the back layer to the front, so the order of calls
 * decides what covers what. Cloth, Trim and Waist come through the base class, and the rose colour
 * ties the three views together.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>A princess's dress: a wide bell, open over gold, with a rising sun at its foot and slashed sleeves.</summary>
sealed partial class DawnDress(Tone cloth, Tone trim, float waist) : Dress(cloth, trim, waist)
{
    static readonly Tone s_rose = new SKColor(0xd8, 0x5c, 0x64);

    protected override void PaintSkirt(SKCanvas canvas)
    {
        // Waist moves just the two top corners: at 0.88 they lie at -82.72 and 103.84, while the
        // foot stays from -262 to 292.
        using var bell = Brush.Path($"M{-94 * Waist} 322 C-176 344 -242 430 -262 800 H292 C272 430 206 344 {118 * Waist} 322 Z");
        canvas.Form(bell, Cloth, 24);
        canvas.Within(bell, _ =>
        {
            // The hem runs from -300 to 340, past both sides of the bell, so that it reaches the
            // edge when cut to the shape.
            canvas.Hem("M-300 604 C-120 650 150 648 340 592", 34, s_rose, Trim.Color);
            canvas.Sew("M-300 604 C-120 650 150 648 340 592", Needlework.Petals, 32, 1.1f, Trim.Lit);
            // The same curve as the hem, 38 higher. If the hem moves, this has to move with it.
            canvas.Sew("M-300 566 C-120 612 150 610 340 554", Needlework.Spark, 40, 1, Trim.Color);
            // A fold widens quickly at first: 5 at the waist, 21 a quarter of the way down, 37 at
            // the foot.
            foreach (var (x, out1, foot) in ((float, float, float)[])[(-70, -160, -214), (-52, -112, -150), (78, 146, 190), (96, 196, 250)])
                canvas.Fold(new(x, 332), new(out1, 380), new(foot, 520), new(foot, 800), static t => 5 + 32 * MathF.Sqrt(t), Cloth, 0.8f);

            using var front = Brush.Path("M-36 324 C-64 440 -96 580 -110 800 H120 C106 580 72 440 30 324 Z");
            canvas.Form(front, s_linen, 18);
            canvas.Within(front, _ =>
            {
                // The sun comes up over the hem.
                for (var i = 0; i < 13; i++)
                {
                    // The angles run from 1.04π to 1.96π. With y pointing down that is the upper
                    // half of the circle, and ray 6, at 1.5π, points straight up.
                    var (sin, cos) = MathF.SinCos(MathF.PI * (1.04f + 0.92f * i / 12));
                    // Even rays reach out to 168 and odd ones to 130, so both ends of the fan are
                    // long. A ray narrows from 13 to a point.
                    using var ray = Ribbon.Along(new(4 + cos * 62, 668 + sin * 62), new(4 + cos * 90, 668 + sin * 90), new(4 + cos * 110, 668 + sin * 110), new(4 + cos * (i % 2 == 0 ? 168 : 130), 668 + sin * (i % 2 == 0 ? 168 : 130)), static t => 13 * (1 - t));
                    canvas.Fill(ray, Trim.Color);
                }

                // The disc ends at 52 and the rays start at 62, which leaves a ring of linen
                // between them.
                canvas.Dot(4, 668, 52, 52, Trim.Color);
                using (var sun = Brush.Circle(4, 668, 42)) canvas.Stroke(sun, 5, Trim.Lit);
                // Drawn after the sun, so that the folds run across it too.
                foreach (var fold in (string[])["M-18 340 C-34 460 -52 600 -58 800", "M2 340 C2 460 2 600 2 800", "M18 340 C38 460 58 600 66 800"]) canvas.Fold(fold, 22, s_linen, 0.7f);
            });
            // These two braids repeat the side curves of the front panel, the right one in
            // reverse, so a new panel shape needs new braids. They lie outside the panel's own
            // Within, or half their width would be cut away.
            canvas.Hem("M-36 324 C-64 440 -96 580 -110 800", 16, Trim, s_rose.Color);
            canvas.Hem("M30 324 C72 440 106 580 120 800", 16, Trim, s_rose.Color);
        });

        // Garlands, held by roses.
        foreach (var (garland, x, y) in ((string, float, float)[])[("M-54 402 C-100 476 -200 480 -270 404", -56, 402), ("M56 402 C110 474 220 470 300 392", 56, 402)])
        {
            // The garland is 16 wide at its ends and 36 in the middle.
            using var swag = Ribbon.Along(garland, static t => 16 + 20 * MathF.Sin(MathF.PI * t));
            canvas.Within(bell, _ =>
            {
                canvas.Form(swag, s_rose, 9, 5);
                canvas.Stitch(garland, Trim.Lit);
            });
            // The rose covers the garland's inner end and is painted outside Within, after it.
            canvas.Ball(x, y, 15, Trim, 5);
        }
    }

    protected override void PaintSkirtBack(SKCanvas canvas)
    {
        // Hem, petals and sparks share this curve.
        const string Foot = "M-270 648 C-120 692 120 692 270 648";
        using var bell = Brush.Path($"M{-104 * Waist} 322 C-186 344 -244 430 -254 664 C-120 708 120 708 254 664 C244 430 186 344 {104 * Waist} 322 Z");
        canvas.Form(bell, Cloth, 24);
        canvas.Within(bell, _ =>
        {
            canvas.Hem(Foot, 34, s_rose, Trim.Color);
            canvas.Sew(Foot, Needlework.Petals, 32, 1.1f, Trim.Lit);
            canvas.Sew(Foot, Needlework.Spark, 40, 1, Trim.Color, 36);
            // The second point follows from the first: -84 * 1.9 = -159.6, so outer folds spread
            // more than inner ones.
            foreach (var (x, foot) in ((float, float)[])[(-84, -204), (-56, -132), (-22, -56), (22, 44), (56, 122), (84, 196)])
                canvas.Fold(new(x, 332), new(x * 1.9f, 380), new(foot, 500), new(foot, 710), static t => 5 + 32 * MathF.Sqrt(t), Cloth, 0.8f);
            // Neighbouring garlands meet at x -88 and 88, y 424, where the two balls below hide
            // the joins.
            foreach (var garland in (string[])["M-300 420 C-240 500 -130 500 -88 424", "M-88 424 C-50 506 50 506 88 424", "M88 424 C130 500 240 500 300 420"])
            {
                using var swag = Ribbon.Along(garland, static t => 16 + 20 * MathF.Sin(MathF.PI * t));
                canvas.Form(swag, s_rose, 9, 5);
                canvas.Stitch(garland, Trim.Lit);
            }
        });
        canvas.Ball(-88, 424, 15, Trim, 5);
        canvas.Ball(88, 424, 15, Trim, 5);
    }

    protected override void PaintPuff(SKCanvas canvas)
    {
        foreach (var slash in (string[])["M-22 -48 C-18 0 -4 40 18 70", "M8 -52 C20 -10 28 30 36 68", "M36 -44 C54 -14 58 20 56 52"])
        {
            // The sine makes the slash 0 wide at both ends and 15 in the middle, like cloth pulled
            // open.
            using var lining = Ribbon.Along(slash, static t => 15 * MathF.Sin(MathF.PI * t));
            canvas.Form(lining, Trim, 4, 4);
        }

        // The band comes last and lies over the slashes.
        canvas.Stroke("M-44 20 C-20 56 24 70 58 44", 9, s_rose.Color);
    }
}
