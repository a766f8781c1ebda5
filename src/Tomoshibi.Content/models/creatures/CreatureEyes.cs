/*
 * Fills the face picture of a creature with one eye per expression, each in the tile that its
 * FaceTile number points to. Paint sets up a tile and then draws either a closed line or a ball
 * with a lid over it; Clay maps its eyes to the first tile.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Paints the looks of an eye, one for each expression that people have.</summary>
static class CreatureEyes
{
    public static void Paint(SKCanvas canvas, int size, uint color, uint lidColor, Lids lids)
    {
        var (iris, lid) = (ToColor(color), ToColor(lidColor));
        var (width, height) = (size / (float)FacePainter.Columns, size / (float)FacePainter.Rows);
        foreach (var look in Enum.GetValues<FaceTile>())
        {
            canvas.Save();
            // Tiles run row by row: with 4 columns, number 5 would land in column 1 of row 1.
            canvas.Translate((int)look % FacePainter.Columns * width, (int)look / FacePainter.Columns * height);
            canvas.ClipRect(new(0, 0, width, height));
            // From here on a tile measures 100 by 100, whatever the picture's size; the clip keeps
            // lids that reach past the edge out of the neighbours.
            canvas.Scale(width / 100, height / 100);
            var isShut = look is FaceTile.Shut or FaceTile.Laughing or FaceTile.Hurt;
            // Clay maps the eye out to 48 from the middle but the ball ends at 46, so this colour
            // shows as a thin rim.
            canvas.Clear(isShut ? lid : iris.Darker(0.8f));
            if (isShut)
            {
                Lines(canvas, look);
            }
            else
            {
                Ball(canvas, iris, look);
                // Anger and astonishment override the creature's own lids.
                Lid(canvas, lid, look == FaceTile.Angry ? Lids.Angry : look == FaceTile.Astonished ? Lids.Open : lids);
            }

            canvas.Restore();
        }

        static SKColor ToColor(uint color) => new((byte)(color >> 16), (byte)(color >> 8), (byte)color);
    }

    static void Ball(SKCanvas canvas, SKColor iris, FaceTile look)
    {
        using (var ball = Brush.Circle(50, 50, 46))
        using (var light = SKShader.CreateRadialGradient(new(50, 66), 52, [iris.Lighter(0.55f), iris, iris.Darker(0.22f), iris.Darker(0.55f)], [0, 0.45f, 0.78f, 1], SKShaderTileMode.Clamp))
            canvas.Fill(ball, light);
        // Fine rays run to the pupil.
        using (var ray = new SKPaint { IsAntialias = true, StrokeWidth = 1.4f, Color = iris.Darker(0.45f).WithAlpha(90) })
        {
            for (var i = 0; i < 22; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 22);
                canvas.DrawLine(50 + sin * 24, 52 + cos * 24, 50 + sin * (i % 2 == 0 ? 41 : 35), 52 + cos * (i % 2 == 0 ? 41 : 35), ray);
            }
        }

        // Painted over the rays, which start at 24: the wide pupil hides their inner ends, the
        // narrow ones leave a ring of iris free.
        var pupil = look is FaceTile.Angry ? 17 : look is FaceTile.Astonished ? 13 : 25;
        using var black = Brush.Circle(50, 53, pupil);
        canvas.Fill(black, iris.Darker(0.92f));
        using var spot = Brush.Circle(39, 37, 10.5f);
        canvas.Fill(spot, SKColors.White);
        using var second = Brush.Circle(62, 67, 5);
        canvas.Fill(second, SKColors.White.WithAlpha(190));
    }

    /// <summary>The nose is on the right: the other eye is a mirror's picture.</summary>
    static void Lid(SKCanvas canvas, SKColor lid, Lids lids)
    {
        var edge = lids switch
        {
            Lids.Angry => "M-5 10 C30 16 70 32 105 52",
            Lids.Sad => "M-5 46 C30 30 70 16 105 8",
            Lids.Sleepy => "M-5 36 C30 28 70 28 105 36",
            _ => "",
        };
        if (edge.Length == 0) return;

        // Closes the edge above the tile, so that everything over it becomes skin.
        using var skin = Brush.Path(edge + " V-5 H-5 Z");
        canvas.Fill(skin, lid);
        using var rim = Brush.Path(edge);
        canvas.Stroke(rim, 6, lid.Darker(0.65f));
    }

    static void Lines(SKCanvas canvas, FaceTile look)
    {
        // Paint sends only shut looks here, so the last case is Shut: it sags to about 62, while
        // laughing arches up to 38.
        using var line = Brush.Path(look switch
        {
            FaceTile.Hurt => "M26 24 L74 50 L26 76",
            FaceTile.Laughing => "M16 62 C30 30 70 30 84 62",
            _ => "M16 46 C30 68 70 68 84 46",
        });
        canvas.Stroke(line, 9, new(0x1c, 0x16, 0x30));
    }
}
