using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The road of the stage page, as the landscapes have it by night and as the lanterns light it.</summary>
static class Road
{
    const int StepsToPlace = 24;

    static readonly SKColor[] s_night = [new(0x8c, 0x98, 0xd6), new(0x58, 0x62, 0xa4), new(0x34, 0x3c, 0x74)];
    static readonly SKColor[] s_lit = [new(0xff, 0xde, 0x9c), new(0xdc, 0xa0, 0x6c), new(0x8c, 0x5c, 0x5c)];

    /// <summary>All of it, by moonlight, on a landscape whose lower edge has its middle at that point.</summary>
    public static void PaintNight(SKCanvas canvas, float middle, float low) => At(canvas, middle, low, () =>
    {
        using var road = Band(-3, 5);
        canvas.Shadow(road, 10, 6, 130);
        canvas.Fill(road, Brush.Down(road.Bounds, s_night));
        Stones(canvas, -3, 5, new(0x2a, 0x32, 0x68, 0x90));
        canvas.Stroke(road, 1.2f, new(0xc4, 0xd0, 0xff, 0x5c));
    });

    /// <summary>The light on the way to a place. Each is there in full before the last one fades.</summary>
    public static Picture Light(int place)
    {
        var area = StageRoad.LightTo(place);
        return new($"RoadLight{place}", area.Width, area.Height, 0, (canvas, _) =>
        {
            const float Softness = 0.34f;
            var (from, to) = (place == 0 ? -3 : place - 1 - Softness, place + Softness);
            At(canvas, -area.Min.X, area.Max.Y, () =>
            {
                using var road = Band(from, to);
                var (start, end) = (PointAt(from).X, PointAt(to).X);
                // Far behind, the lanterns have burnt down.
                var risen = PointAt(place == 0 ? -0.5f : from + Softness).X;
                using var fade = new SKPaint
                {
                    BlendMode = SKBlendMode.DstIn,
                    Shader = SKShader.CreateLinearGradient(
                        new(start, 0), new(end, 0),
                        [SKColors.White.WithAlpha((byte)(place == 0 ? 50 : 0)), SKColors.White, SKColors.White, SKColors.Transparent],
                        [0, (risen - start) / (end - start), (PointAt(place).X - start) / (end - start), 1], SKShaderTileMode.Clamp),
                };
                using var whole = new SKPaint { Color = SKColors.White.WithAlpha(225) };
                canvas.SaveLayer(whole);
                canvas.Stroke(road, 10, Palette.Flame.WithAlpha(80), 9);
                canvas.Fill(road, Brush.Down(road.Bounds, s_lit));
                Stones(canvas, from, to, new(0x9c, 0x5a, 0x3c, 0x80));
                canvas.Stroke(road, 1.6f, Palette.FlameHeart.WithAlpha(150));
                canvas.DrawPaint(fade);
                canvas.Restore();
            });
        });
    }

    static void At(SKCanvas canvas, float middle, float low, Action paint)
    {
        canvas.Save();
        canvas.Translate(middle, low);
        paint();
        canvas.Restore();
    }

    static SKPoint PointAt(float place)
    {
        var (point, _) = StageRoad.At(place);
        return new(point.X, -point.Y);
    }

    static SKPath Band(float from, float to)
    {
        var steps = (int)MathF.Ceiling((to - from) * StepsToPlace);
        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= steps; i++)
        {
            var place = from + (to - from) * i / steps;
            var (_, width) = StageRoad.At(place);
            var (point, before, after) = (PointAt(place), PointAt(MathF.Max(place - 0.05f, -3)), PointAt(MathF.Min(place + 0.05f, 5)));
            var along = new SKPoint(after.X - before.X, after.Y - before.Y);
            var length = MathF.Max(along.Length, 0.01f);
            var (x, y) = (along.Y / length * width / 2, -along.X / length * width / 2);
            upper.Add(new(point.X + x, point.Y + y));
            lower.Add(new(point.X - x, point.Y - y));
        }

        lower.Reverse();
        return Brush.Polygon([.. upper, .. lower]);
    }

    static void Stones(SKCanvas canvas, float from, float to, SKColor color)
    {
        var random = new Random(7);
        for (var place = -3f; place < 5; place += 0.035f)
        {
            var (side, size) = (random.NextSingle() - 0.5f, 0.5f + random.NextSingle());
            if (place < from || place > to) continue;

            var (point, width) = StageRoad.At(place);
            var (x, y, half) = (point.X, -point.Y + side * width * 0.72f, size * width * 0.07f);
            canvas.DrawOval(x, y, half * 1.7f, half * 0.6f, Paint(color));
        }
    }

    static SKPaint Paint(SKColor color) => new() { IsAntialias = true, Color = color };
}
