using SkiaSharp;
using static Tomoshibi.Content.Art.Landscapes;
using static Tomoshibi.Content.Art.MenuPlaces;

namespace Tomoshibi.Content.Art;

/// <summary>The nights that one summons in, painted like all places for tall and wide windows.</summary>
static class SummonsSkies
{
    const float Width = 1600;
    const float Height = 960;

    /// <summary>The place of the page.</summary>
    public static Picture Page { get; } = Place("PlaceSummons", 1, 0, CallingHill.Paint, foot: 0.6f);

    /// <summary>Nothing but the dark, for the first lantern.</summary>
    public static Picture Dark { get; } = new("Dark", Width, Height, 0, (canvas, _) =>
    {
        Sky(canvas, new(0x05, 0x07, 0x18), new(0x0c, 0x10, 0x2c), new(0x14, 0x16, 0x38), new(0x08, 0x0a, 0x20));
        Stars(canvas, 5);
        Clouds(canvas, 12, new(0x50, 0x58, 0xa0));
    }) { Scale = 0.5f };

    /// <summary>The town with its tower, from which the lights rise.</summary>
    public static Picture Town { get; } = new("Town", Width, Height, 0, (canvas, _) =>
    {
        Sky(canvas, new(0x06, 0x0a, 0x22), new(0x10, 0x18, 0x44), new(0x22, 0x2a, 0x62), new(0x48, 0x3c, 0x70));
        Stars(canvas, 8);
        Clouds(canvas, 4, new(0x70, 0x78, 0xc0));
        Ridge(canvas, 786, 22, 8, new(0x2c, 0x2e, 0x60), new(0x0c, 0x0e, 0x28));
        // The lights rise from the top of its pagoda.
        canvas.At(647, 884, 1.7f, static town => LanternTown.Paint(town));
        Band(canvas, 860, Height, 0, 0.7f);
    }) { Scale = 0.75f };

    /// <summary>A fan of light to lay over anything, in any colour.</summary>
    public static Picture Fan { get; } = new("Fan", 1200, 1200, 0, (canvas, area) =>
    {
        Rays(canvas, area.MidX, area.MidY, 600, 30, SKColors.White, 0.75f);
        canvas.Glow(area.MidX, area.MidY, 420, SKColors.White, 0.8f);
    }) { Scale = 0.5f };

    static void Rays(SKCanvas canvas, float x, float y, float radius, int count, SKColor color, float strength)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            BlendMode = SKBlendMode.Screen,
            Shader = SKShader.CreateRadialGradient(
                new(x, y), radius, [color.WithAlpha((byte)(255 * strength)), color.WithAlpha((byte)(130 * strength)), color.WithAlpha(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp),
        };
        for (var i = 0; i < count; i++)
        {
            // Slightly uneven, as real light is.
            var middle = MathF.Tau * (i + 0.3f * MathF.Sin(i * 2.3f)) / count;
            var half = MathF.Tau / count * (0.2f + 0.1f * MathF.Cos(i * 1.7f));
            using var ray = Brush.Polygon(new(x, y), At(middle - half), At(middle + half));
            canvas.DrawPath(ray, paint);
        }

        SKPoint At(float angle) => new(x + MathF.Cos(angle) * radius, y + MathF.Sin(angle) * radius);
    }
}
