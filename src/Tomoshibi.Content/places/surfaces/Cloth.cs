/*
 * Paints tent sides, a wagon cover and a wheel into cells of the place's picture. Each field holds
 * only a size and a painter, which runs when it is called with its cell and works from the ground
 * upwards, later strokes covering earlier ones. Both tent sides go through PaintTent, where a flag
 * adds the door, so that they agree in light and seams. The wheel alone has a transparent ground
 * and keeps clear of its edges.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Places;

/// <summary>What travellers bring along.</summary>
static class Cloth
{
    /// <summary>One side of a tent with light inside: its seams lie on the edges.</summary>
    public static readonly Surface LitTent = new(116, 116, (canvas, area) => PaintTent(canvas, area, isOpen: false)) { Shines = true };

    /// <summary>The side with the door. Somebody's luggage stands in it.</summary>
    public static readonly Surface TentDoor = new(116, 116, (canvas, area) => PaintTent(canvas, area, isOpen: true)) { Shines = true };

    /// <summary>Over hoops, as on wagons.</summary>
    public static readonly Surface Cover = new(116, 52, (canvas, area) =>
    {
        canvas.Ground(area, 0xd8c4a4, 0xa88c78);
        canvas.Marks(area, 0xc0a88c, 50, 0.2f, new(3, 26), 90);
        // Four hoops bound three equal fields, at 0, 38.7, 77.3 and 116 of 116. The outer two lie
        // on the edges, so only half their width falls inside.
        for (var i = 0; i <= 3; i++) canvas.Line(area.Left + i * area.Width / 3, area.Top - 5, area.Left + i * area.Width / 3, area.Bottom + 5, 3, new(0x6c5048));
        canvas.Block(area.Left - 6, area.Bottom - 9, 130, 16, Strokes.Rgb(0x943c38));
    });

    public static readonly Surface Wheel = new(52, 52, (canvas, area) =>
    {
        canvas.Clear(SKColors.Transparent);
        // With its stroke of 6 the rim reaches 22 + 3 = 25 from the middle, just inside the 26
        // that the cell has.
        using var rim = Brush.Circle(area.MidX, area.MidY, 22);
        canvas.Stroke(rim, 6, Strokes.Rgb(0x4c3430));
        canvas.Stroke(rim, 2, Strokes.Rgb(0xa07858));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            canvas.Line(area.MidX, area.MidY, area.MidX + cos * 20, area.MidY + sin * 20, 3.4f, Strokes.Rgb(0x6c4c3c));
        }

        canvas.Dot(area.MidX, area.MidY, 6, 6, Strokes.Rgb(0x8c6448));
    });

    static void PaintTent(SKCanvas canvas, SKRect area, bool isOpen)
    {
        // The glow fills the whole clip, so it has to come before everything else.
        using (var light = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(area.MidX, area.Bottom - 34), area.Height * 0.9f,
                [Strokes.Rgb(0xffd890), Strokes.Rgb(0xf4a858), Strokes.Rgb(0xb0643c), Strokes.Rgb(0x6c3c3c)], [0, 0.35f, 0.75f, 1], SKShaderTileMode.Clamp),
        }) canvas.DrawPaint(light);
        canvas.Marks(area, 0xd88c50, 40, 0.3f, new(3, 40), 46);
        canvas.Block(area.Left - 6, area.Bottom - 9, 130, 16, Strokes.Rgb(0x8c3830));
        // Half of each seam lies outside the cell; where two sides meet, the halves make one seam.
        canvas.Line(area.Left, area.Top - 6, area.Left, area.Bottom + 6, 3.4f, new(0x70, 0x38, 0x2c, 200));
        canvas.Line(area.Right, area.Top - 6, area.Right, area.Bottom + 6, 3.4f, new(0x70, 0x38, 0x2c, 200));
        if (!isOpen) return;

        using var door = Brush.Polygon(new(area.MidX, area.Top + 26), new(area.Right - 14, area.Bottom + 6), new(area.Left + 14, area.Bottom + 6));
        canvas.Fill(door, Brush.Down(door.Bounds, Strokes.Rgb(0xffc060), Strokes.Rgb(0xfff4cc)));
        canvas.Stroke(door, 4, Strokes.Rgb(0x9c4c30));
        // The clip keeps the luggage inside the door's outline, and Restore lifts it again for
        // whatever is painted next on this canvas.
        canvas.Save();
        canvas.ClipPath(door);
        canvas.Block(area.MidX - 30, area.Bottom - 22, 24, 30, Strokes.Rgb(0xa05c30));
        canvas.Dot(area.MidX + 14, area.Bottom - 26, 8, 9, Strokes.Rgb(0x8c4c2c));
        canvas.Dot(area.MidX + 14, area.Bottom, 15, 20, Strokes.Rgb(0x8c4c2c));
        canvas.Restore();
    }
}
