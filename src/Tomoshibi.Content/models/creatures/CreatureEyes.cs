using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Paints the looks of an eye, one for each expression that people have.</summary>
static class CreatureEyes
{
    public static void Paint(SKCanvas canvas, int size, uint color, uint lidColor, bool isAngry)
    {
        var (iris, lid) = (ToColor(color), ToColor(lidColor));
        var (width, height) = (size / (float)FacePainter.Columns, size / (float)FacePainter.Rows);
        foreach (var look in Enum.GetValues<Expression>())
        {
            canvas.Save();
            canvas.Translate((int)look % FacePainter.Columns * width, (int)look / FacePainter.Columns * height);
            canvas.ClipRect(new(0, 0, width, height));
            canvas.Scale(width / 100, height / 100);
            var isShut = look is Expression.Shut or Expression.Laughing or Expression.Hurt;
            canvas.Clear(isShut ? lid : iris);
            if (isShut) Lines(canvas, look);
            else Ball(canvas, iris, look);
            // The lid covers the upper part, and falls towards the nose.
            if (!isShut && (isAngry || look == Expression.Angry))
            {
                using var slanted = Brush.Path("M-5 -5 H105 V26 C70 34 30 34 -5 26 Z");
                canvas.Fill(slanted, lid);
            }

            canvas.Restore();
        }

        static SKColor ToColor(uint color) => new((byte)(color >> 16), (byte)(color >> 8), (byte)color);
    }

    static void Ball(SKCanvas canvas, SKColor iris, Expression look)
    {
        SKRect all = new(0, 0, 100, 100);
        using (var ground = new SKPaint { Shader = Brush.Down(all, Palette.Mix(iris, SKColors.White, 0.85f), iris) }) canvas.DrawRect(all, ground);
        using var edge = Brush.Circle(50, 50, 48);
        canvas.Stroke(edge, 6, iris.Darker(0.7f));
        var pupil = look is Expression.Angry ? 16 : look is Expression.Astonished ? 13 : 23;
        using var black = Brush.Circle(50, 54, pupil);
        canvas.Fill(black, iris.Darker(0.88f));
        using var spot = Brush.Circle(38, 38, 9);
        canvas.Fill(spot, SKColors.White);
    }

    static void Lines(SKCanvas canvas, Expression look)
    {
        using var line = Brush.Path(look switch
        {
            Expression.Hurt => "M26 24 L74 50 L26 76",
            Expression.Laughing => "M16 62 C30 30 70 30 84 62",
            _ => "M16 46 C30 68 70 68 84 46",
        });
        canvas.Stroke(line, 9, new(0x1c, 0x16, 0x30));
    }
}
