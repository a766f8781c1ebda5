/*
 * Builds the pictures for the kinds of quests: one large for the story and a small one for each
 * other kind, which Way makes from a scene borrowed from elsewhere. A picture holds its size and a
 * delegate, so nothing is painted while the list is read. Both painters clip to a rounded box,
 * move and scale the scene within it, darken or cover its lower part, and draw the brass edge
 * last.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Windows onto what the kinds of quests are about.</summary>
static class QuestPictures
{
    public static IEnumerable<Picture> All =>
    [
        new("WayStory", 608, 552, 0, Story),
        Way("WayQuiet", StoryPlaces.All["野営地"].Paint, 0.62f, 40),
        Way("WayEvent", HomePictures.RiverOfLanterns, 0.72f, 20),
        Way("WayExercise", MemoriaPictures.BrokenBell, 0.62f, 40),
        Way("WayArena", MemoriaPictures.Firework, 0.62f, 40),
        Way("WayExpedition", StoryPlaces.All["辻"].Paint, 0.62f, 40),
        Way("WayAdvent", StoryPlaces.All["大門"].Paint, 0.55f, 30),
    ];

    /// <summary>The road lies above, and what leads there burns below.</summary>
    static void Story(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -2, -2), 20);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // This inner Save ends before the flame, whose path is given in the picture's own
        // coordinates and not in those of the scaled scene.
        canvas.Save();
        canvas.Translate(area.MidX, 196);
        canvas.Scale(1.16f);
        MemoriaPictures.StoneLanterns(canvas);
        canvas.Restore();
        using (var flame = SKPath.ParseSvgPathData("M0 434 L608 388 V552 H0 Z"))
        {
            canvas.Shadow(flame, 16, -8);
            canvas.Fill(flame, Brush.Down(new(0, 390, 0, 552), new(0xff, 0xb8, 0x54), new(0xe4, 0x6a, 0x26)));
        }

        // Reaches 3 below the flame's upper edge at the left and 2 at the right, so no gap shows
        // between them.
        using (var edge = SKPath.ParseSvgPathData("M0 430 L608 384 V390 L0 437 Z")) canvas.Fill(edge, Palette.FlameHeart);
        canvas.Restore();
        canvas.BrassEdge(shape, 3.4f);
    }

    static Picture Way(string name, Action<SKCanvas> scene, float size, float down) => new(name, 296, 152, 0, (canvas, area) =>
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -1, -1), 16);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Save();
        canvas.Translate(area.MidX, 40 + down);
        canvas.Scale(size);
        scene(canvas);
        canvas.Restore();
        // Written for a height of 152: the shade starts clear at 70 and is 82 tall.
        using (var shade = new SKPaint { Shader = Brush.Down(new(0, 70, 0, 152), Palette.NightTop.WithAlpha(0), Palette.NightTop.WithAlpha(225)) }) canvas.DrawRect(0, 70, 296, 82, shade);
        // Lifts the clip first, which would otherwise cut into the brass edge.
        canvas.Restore();
        canvas.BrassEdge(shape, 2.4f);
    });
}
