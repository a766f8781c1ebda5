using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>How the light of a place falls on those who stand in it.</summary>
/// <param name="Edges">What their edges catch.</param>
/// <param name="Lit">Multiplies the colours on the side that faces the light.</param>
/// <param name="Shaded">Multiplies those on the other side.</param>
sealed record PlaceLight(Light Edges, SKColor Lit, SKColor Shaded)
{
    /// <summary>Hang ahead, on both sides of the way.</summary>
    public static PlaceLight Lanterns { get; } = new(Light.Ahead(new(0xff, 0xb8, 0x70)), SKColors.White, new(0xe4, 0xd0, 0xe4));

    /// <summary>Of a stall or a fire, beside them.</summary>
    public static PlaceLight Stall { get; } = new(new(new(0xff, 0xc4, 0x80), new(0x14, 0x0c, 0x34, 130), 8, new SKPoint(9, 4)), new(0xff, 0xf8, 0xec), new(0xa8, 0x90, 0xc4));

    /// <summary>High over water.</summary>
    public static PlaceLight Moon { get; } = new(new(new(0xd8, 0xe8, 0xff), new(0x08, 0x10, 0x3c, 140), 8, new SKPoint(8, 7)), new(0xd4, 0xd8, 0xff), new(0x70, 0x74, 0xbc));
}
