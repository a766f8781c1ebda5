using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The story so far, to leaf through while the game downloads what it needs.</summary>
static class JourneyPages
{
    public static IEnumerable<Picture> All =>
    [
        Page(1, RoofTown.Paint),
        Page(2, EatenTown.Paint),
        Page(3, Departure.Paint),
        Page(4, FirstMorning.Paint),
    ];

    /// <summary>For screens that name a picture of their own.</summary>
    public static IEnumerable<IconPicture> Common =>
        [new(new(ResourceNames.CommonImage("Journey"), 800, 450, 0, static (canvas, _) => Scenery.Paint(canvas, new(0, 0, 800, 450), RoofTown.Paint)) { Scale = 1 }, UIIconData.TYPE.RAWIMAGE)];

    static Picture Page(int number, Action<SKCanvas> scene) =>
        new($"Journey{number}", 880, 440, 0, (canvas, _) => PaintFramed(canvas, scene)) { Scale = 1.5f };

    static void PaintFramed(SKCanvas canvas, Action<SKCanvas> scene)
    {
        SKRect area = new(6, 6, 874, 434);
        using var frame = Brush.Ticket(area, 22);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        Scenery.Paint(canvas, area, scene);
        canvas.Restore();
        canvas.BrassEdge(frame, 7);
    }
}
