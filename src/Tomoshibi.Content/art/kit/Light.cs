using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>How the layers of a picture catch the light at their edges, and the shadow that they throw on each other.</summary>
/// <param name="Roundness">How much broader the light gets where a form is round.</param>
/// <param name="Ways">Where light goes, as far as it reaches over an edge.</param>
sealed record Light(SKColor Color, SKColor Shadow, float Roundness, params SKPoint[] Ways)
{
    /// <summary>In a skill's band: hard light in the person's own colour, from behind them.</summary>
    public static Light Battle(SKColor color) => new(color.Lighter(0.2f), new(0x14, 0x0c, 0x34, 150), 8, new SKPoint(-9, 6));

    /// <summary>At rest: people look towards the light.</summary>
    public static Light Calm(SKColor color) => new(color.Lighter(0.2f), new(0x1c, 0x10, 0x38, 150), 8, new SKPoint(7.5f, 5));

    /// <summary>From what somebody walks towards, whom one sees from behind: it passes them on both sides.</summary>
    public static Light Ahead(SKColor color) => new(color.Lighter(0.15f), new(0x14, 0x0c, 0x34, 110), 7, new(-8, 6), new(8, 6));
}
