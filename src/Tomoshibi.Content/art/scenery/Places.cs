using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Places of the world that stand behind people and on the opening's pages.</summary>
static class Places
{
    public static Action<SKCanvas> Rooftops { get; } = Scenery.Once(RoofTown.Paint);

    public static Action<SKCanvas> Library { get; } = Scenery.Once(NightLibrary.Paint);

    /// <summary>The town whose lights are being eaten.</summary>
    public static Action<SKCanvas> SwallowedTown { get; } = Scenery.Once(EatenTown.Paint);
}
