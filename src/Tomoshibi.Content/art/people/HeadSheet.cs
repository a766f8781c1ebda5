/*
 * Writes a PNG with one row for each person and one column for each expression. Write picks the
 * people, has Paint draw the heads in parallel and then places them on one bitmap in a single
 * thread.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The heads of people with every expression, to look at while drawing them.</summary>
static class HeadSheet
{
    const int Size = 260;

    /// <param name="series">Of those who are drawn at the moment and want to be seen large; without any it is everybody.</param>
    public static void Write(string path, params int[] series)
    {
        var expressions = Enum.GetValues<Expression>();
        var people = Cast.All.OfType<Human>().Where(human => series.Length == 0 || series.Contains(human.Series)).Select(human => human.Looks).ToArray();
        var size = series.Length > 0 ? 2 * Size : Size;
        // AsOrdered keeps the heads in row order, on which the placing below depends: with eight
        // expressions, head 10 goes to column 2 of row 1. Paint runs on several threads at once
        // and must not change anything shared.
        var heads = people.SelectMany(looks => expressions.Select(expression => (looks, expression)))
            .AsParallel().AsOrdered().Select(head => Paint(head.looks, new Face(Mouth.Calm).Showing(head.expression, head.looks), size)).ToArray();
        using var bitmap = new SKBitmap(size * expressions.Length, size * heads.Length / expressions.Length, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new(0x2c, 0x34, 0x60));
        for (var i = 0; i < heads.Length; i++)
        {
            canvas.DrawImage(heads[i], i % expressions.Length * size, i / expressions.Length * size, SKSamplingOptions.Default);
            heads[i].Dispose();
        }

        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    /// <summary>
    /// The caller disposes the image. Drawing is done in units of 400, so 260 pixels mean a scale
    /// of 0.65.
    /// </summary>
    public static SKImage Paint(Looks looks, Face face, int size = Size)
    {
        var light = Light.Calm(new(0xff, 0xc2, 0x7a));
        var head = new Head(looks, light.Color);
        using var picture = new LayeredPicture(400, 400, size / 400f, light);
        picture.Add(canvas => InPlace(canvas, () => head.PaintBehind(canvas, isBlown: false)), 0.8f);
        picture.Add(canvas => InPlace(canvas, () => head.PaintFace(canvas, face)), 0.35f);
        picture.Add(canvas => InPlace(canvas, () => head.PaintHair(canvas)), 0.8f, 0.25f, seam: canvas => InPlace(canvas, () => head.PaintSeam(canvas)));
        // The brows come last, over the hair, so that the expression stays readable under a
        // fringe.
        InPlace(picture.Canvas, () => head.PaintBrows(picture.Canvas, face));
        return picture.Finish();

        // Every layer needs this same place and tilt, or hair and brows would slip off the face.
        void InPlace(SKCanvas canvas, Action paint) => canvas.At(190, 226, face.Tilt, 0.95f, _ => paint());
    }
}
