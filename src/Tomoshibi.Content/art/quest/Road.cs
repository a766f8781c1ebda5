using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The road of the stage page, as the landscapes have it by night and as the lanterns light it.</summary>
static class Road
{
    const int StepsToPlace = 60;

    static readonly SKColor[] s_night = [new(0x80, 0x7c, 0xb4), new(0x64, 0x60, 0x9c), new(0x48, 0x46, 0x7c)];
    static readonly SKColor[] s_lit = [new(0xe8, 0xb0, 0x74), new(0xc8, 0x88, 0x60), new(0x98, 0x60, 0x58)];

    /// <summary>The whole road by moonlight. The stage page lays <see cref="Light"/> over it, which would also cover whatever stood before the road.</summary>
    public static void Paint(SKCanvas canvas) => At(canvas, Landscapes.Width / 2, Landscapes.Height, () =>
    {
        using var road = Band(-3, 5);
        canvas.Shadow(road, 10, 6, 130);
        canvas.Fill(road, Brush.Down(road.Bounds, s_night));
        Stones(canvas, -3, 5, new(0xa0, 0xa0, 0xd4), new(0x38, 0x38, 0x70));
    });

    /// <summary>The lit road from one place to the next. Each part begins before the last one ends, so that no dark gap is between them.</summary>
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
                canvas.Stroke(road, 44, Palette.Flame.WithAlpha(70), 14);
                canvas.Fill(road, Brush.Down(road.Bounds, s_lit));
                Stones(canvas, from, to, new(0xff, 0xe0, 0xac), new(0x90, 0x54, 0x48));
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

    /// <param name="aside">From the far edge (−1) to the near one (1).</param>
    static SKPoint PointAt(float place, float aside)
    {
        var (point, before, after) = (PointAt(place), PointAt(MathF.Max(place - 0.05f, -3)), PointAt(MathF.Min(place + 0.05f, 5)));
        var (along, half) = (after - before, StageRoad.At(place).Width / 2 * aside);
        var length = MathF.Max(along.Length, 0.01f);
        return new(point.X - along.Y / length * half, point.Y + along.X / length * half);
    }

    static SKPath Band(float from, float to)
    {
        var places = Enumerable.Range(0, (int)MathF.Ceiling((to - from) * StepsToPlace) + 1).Select(i => MathF.Min(from + (float)i / StepsToPlace, to)).ToArray();
        return Brush.Polygon([.. places.Select(static place => PointAt(place, -Worn(place))), .. places.Reverse().Select(static place => PointAt(place, Worn(place + 1.7f)))]);

        // The road's edges are uneven.
        static float Worn(float place) => 1.02f + 0.03f * MathF.Sin(place * 19) + 0.03f * MathF.Sin(place * 67);
    }

    /// <summary>Flagstones, worn round by everybody who ever set out. No two are alike.</summary>
    static void Stones(SKCanvas canvas, float from, float to, SKColor stone, SKColor shade)
    {
        const int Rows = 4;
        var random = new Random(7);
        using var round = SKPathEffect.CreateCorner(9);
        using var paint = new SKPaint { IsAntialias = true, PathEffect = round };
        for (var row = 0; row < Rows; row++)
            for (var place = -3f - row * 0.05f; place < 5;)
            {
                var width = StageRoad.At(MathF.Max(place, -3)).Width;
                var (start, end, tone) = (place, place + width * (0.0018f + random.NextSingle() * 0.0026f) + 0.012f, random.NextSingle());
                place = end;
                // The joints between the rows sway, so that the stones don't look laid in rows.
                SKPoint Corner(float at, int line, float inwards) =>
                    PointAt(Math.Clamp(at, -3, 5), (line * 2f / Rows - 1) * 0.94f + (line is 0 or Rows ? 0 : 0.14f * MathF.Sin(at * 31 + line * 2)) + inwards * (0.05f + random.NextSingle() * 0.07f));
                var space = width * 0.00016f;
                using var slab = Brush.Polygon(
                    Corner(start + space * (1 + random.Next(4)), row, 1), Corner((start + end) / 2, row, 0.4f), Corner(end - space * (1 + random.Next(4)), row, 1),
                    Corner(end - space * (1 + random.Next(4)), row + 1, -1), Corner((start + end) / 2, row + 1, -0.4f), Corner(start + space * (1 + random.Next(4)), row + 1, -1));
                // Only after all of the stone's random numbers are drawn, so that each stone is the same by night and lit.
                if (end < from || start > to) continue;

                paint.Color = shade;
                canvas.Save();
                canvas.Translate(0, width * 0.03f);
                canvas.DrawPath(slab, paint);
                canvas.Restore();
                paint.Color = stone.Darker(tone * 0.2f);
                canvas.DrawPath(slab, paint);
            }
    }
}
