using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Curls that lie over each other like tiles, each in the light that falls on its place.</summary>
static class Wool
{
    static readonly Vector3 s_light = Vector3.Normalize(new(-0.6f, -0.7f, 0.6f));

    /// <summary>Over a ball that looks at the viewer. Upper curls hide the roots of lower ones.</summary>
    /// <param name="curl">How large a curl is, from its middle.</param>
    public static void Curls(this SKCanvas canvas, float x, float y, float wide, float high, float curl, Tone tone, int seed = 1)
    {
        var random = new Random(seed);
        var count = (int)(MathF.PI * wide * high / (curl * curl * 1.05f));
        var places = Enumerable.Range(0, count).Select(i =>
        {
            var place = Ink.Seed(i, count, seed);
            return (place.X, place.Y, Size: curl * (0.85f + 0.3f * random.NextSingle()));
        }).OrderByDescending(static place => place.Y).ToArray();

        using var paint = new SKPaint { IsAntialias = true, Color = tone.Line };
        foreach (var place in places) canvas.DrawCircle(x + wide * place.X, y + high * place.Y, place.Size + Ink.Line / 2, paint);
        foreach (var place in places)
        {
            var ahead = MathF.Sqrt(Math.Max(0, 1 - place.X * place.X - place.Y * place.Y));
            var light = Vector3.Dot(new(place.X, place.Y, ahead), s_light);
            var color = light > 0.5f ? Palette.Mix(tone.Color, tone.Lit, Ink.Rise(0.5f, 0.9f, light)) : Palette.Mix(tone.Shade, tone.Color, Ink.Rise(-0.5f, 0.5f, light));
            canvas.Save();
            canvas.Place(x + wide * place.X, y + high * place.Y, random.Next(-40, 40), place.Size);
            Curl(canvas, paint, color, Palette.Mix(color, tone.Shade, 0.4f));
            canvas.Restore();
        }
    }

    static void Curl(SKCanvas canvas, SKPaint paint, SKColor color, SKColor shade)
    {
        paint.Color = shade;
        canvas.DrawCircle(0, 0, 1, paint);
        var way = canvas.OnPicture(-0.16f, -0.2f);
        paint.Color = color;
        canvas.DrawCircle(way.X, way.Y, 0.86f, paint);
        canvas.Stroke("M0.5 0.1 C0.44 0.56 -0.36 0.6 -0.46 0.08 C-0.5 -0.32 0.08 -0.42 0.14 -0.04", 0.13f, shade);
    }
}
