/*
 * Builds the framed pictures for four lists of menu doors by cropping and scaling whole scenes.
 * Every list starts with one large Flame picture and goes on with Window pictures. Both helpers
 * only wrap a closure in a Picture, so nothing is painted until that closure receives a canvas and
 * an area. A scene is painted round its own origin, which the helpers shift and scale into the
 * frame. The lists are built anew at every read, while FoundCards holds one delegate.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>Windows onto what lies behind the doors of the menu. The door that burns is the largest one.</summary>
static class DoorPictures
{
    /// <summary>
    /// Full width of a row: two windows of the default 296 take 592 of it and leave 16 between
    /// them.
    /// </summary>
    const float Wide = 608;

    public static IEnumerable<Picture> Quests =>
    [
        Flame("WayStory", Views.Moved(Departure.Paint, -10, -22), 1.08f),
        Window("WayQuiet", StoryPlaces.All["野営地"].Paint, 0.47f, 56),
        Window("WayEvent", Festival.River, 0.56f, 76),
        Window("WayExercise", TrainingYard.Alcoves, 0.52f, 78),
        Window("WayArena", ArenaRing.Paint, 0.62f, 80),
        Window("WayExpedition", StoryPlaces.All["辻"].Paint, 0.48f, 88),
        Window("WayOut", Signpost, 0.9f, 280, 400, 414),
        Window("WayAdvent", StoryPlaces.All["大門"].Paint, 0.44f, 92),
    ];

    public static IEnumerable<Picture> Formation =>
    [
        Flame("WayParty", FirstEvening.Paint, 0.86f),
        Window("WayLending", Ascent.Paint, 0.9f, 96, Wide, 232),
        Window("WayFriends", LostLetter.Paint, 0.6f, 118, Wide, 232),
    ];

    public static IEnumerable<Picture> Memoria =>
    [
        Flame("WayMemoriaGrowth", Views.Moved(StoryPlaces.All["窯"].Paint, 32, 8), 1.1f),
        Window("WayMemoriaList", MoonBasin.Empty, 0.7f, 36, Wide),
        Window("WayMemoriaStar", StarCrater.Found, 0.7f, 62, Wide),
        Window("WayMemoriaSale", StoryPlaces.All["港"].Paint, 0.5f, 95, Wide),
    ];

    public static IEnumerable<Picture> Dictionary =>
    [
        Flame("WayPeople", canvas => Meet(canvas, NightLibrary.Paint, Cast.Sota, Cast.Shino, Cast.Mio), 1.1f),
        Window("WayCards", FoundCards, 0.8f, 104, Wide, 232),
        Window("WayRecords", Views.Moved(Views.Before(WritingDesk.Half, Cast.Tsuzuri, 130), 80, 0), 0.64f, 121, Wide, 232),
        Window("WayPortraits", canvas => Meet(canvas, RoofTown.Paint, Cast.Hinata, Cast.Momoka, Cast.Akari), 0.86f, 120, Wide, 232),
    ];

    /// <summary>Dark at the top, where the page asks where to go.</summary>
    static void Signpost(SKCanvas canvas)
    {
        Crossroads.Paint(canvas);
        // The shade fades to nothing at −130, just where the rectangle below ends (−400 + 270), so
        // no edge shows across the scene.
        using var shade = new SKPaint { Shader = Brush.Down(new(0, -320, 0, -130), Palette.NightTop.WithAlpha(220), Palette.NightTop.WithAlpha(200), Palette.NightTop.WithAlpha(0)) };
        canvas.DrawRect(-300, -400, 600, 270, shade);
    }

    /// <summary>
    /// Takes at least three people, in the order left, middle, right. A shorter array fails on the
    /// index, and a fourth person would not be painted.
    /// </summary>
    static void Meet(SKCanvas canvas, Action<SKCanvas> place, params Character[] people)
    {
        place(canvas);
        // Whoever stands in the middle stands before the others.
        foreach (var i in new[] { 0, 2, 1 })
        {
            // Places lie 150 apart but the boxes are 270 wide, so neighbours overlap by 120 and
            // the order of painting decides who is covered.
            var x = (i - 1) * 150f;
            Visitor.Draw(canvas, new(x - 135, -150, x + 135, 210), people[i], Crop.UpperBody, Palette.Flame);
        }
    }

    /// <summary>Some of those that one can find, laid out in the library.</summary>
    public static Action<SKCanvas> FoundCards { get; } = Scenery.Once(static canvas =>
    {
        NightLibrary.Paint(canvas);
        Scenery.Still(canvas, new(-360, -130, 360, 150), Cards);
    });

    static void Cards(SKCanvas canvas)
    {
        // The 2 in the sums below is the index of the middle card, so it has to change with the
        // number of scenes.
        Action<SKCanvas>[] scenes = [LostLetter.Paint, PaintedSun.WithPainter, MoonBasin.Empty, FirstMorning.Empty, StarCrater.Found];
        for (var i = 0; i < scenes.Length; i++)
        {
            canvas.Save();
            // Moves before it turns, so that a card tilts about its own middle. Card 0 lies at
            // (−256, 14) and leans −10 degrees; card 2 lies at (0, −6) and stands straight.
            canvas.Translate((i - 2) * 128, -6 + MathF.Abs(i - 2) * 10);
            canvas.RotateDegrees((i - 2) * 5);
            SKRect area = new(-72, -96, 72, 96);
            using var card = Brush.Box(area, 8);
            canvas.Shadow(card, 12, 8);
            canvas.Save();
            canvas.ClipPath(card, antialias: true);
            Scenery.Paint(canvas, area, scenes[i]);
            canvas.Restore();
            canvas.BrassEdge(card, 4);
            canvas.Restore();
        }
    }

    /// <summary>The place lies above, and what leads there burns below.</summary>
    static Picture Flame(string name, Action<SKCanvas> scene, float size) => new(name, Wide, 552, 0, (canvas, area) =>
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -2, -2), 20);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Save();
        canvas.Translate(area.MidX, 196);
        canvas.Scale(size);
        scene(canvas);
        canvas.Restore();
        // These are fixed numbers for an area of 608 by 552 that starts at (0, 0); another size in
        // the constructor call above needs another path.
        using (var flame = Brush.Path("M0 434 L608 388 V552 H0 Z"))
        {
            canvas.Shadow(flame, 16, -8);
            canvas.Fill(flame, Brush.Down(new(0, 390, 0, 552), new(0xff, 0xb8, 0x54), new(0xe4, 0x6a, 0x26)));
        }

        using (var edge = Brush.Path("M0 430 L608 384 V390 L0 437 Z")) canvas.Fill(edge, Palette.FlameHeart);
        canvas.Restore();
        canvas.BrassEdge(shape, 3.4f);
    });

    /// <param name="middle">How far down the middle of the scene lies.</param>
    static Picture Window(string name, Action<SKCanvas> scene, float size, float middle, float width = 296, float height = 152) => new(name, width, height, 0, (canvas, area) =>
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -1, -1), 16);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Save();
        // Puts the scene's origin at the given height. With a size of 0.47 and a middle of 56, a
        // window 152 high shows the scene from about −119 to 204.
        canvas.Translate(area.MidX, middle);
        canvas.Scale(size);
        scene(canvas);
        canvas.Restore();
        // The dark strip is 82 high in every window, as the scale of the scene has been restored
        // by now: it starts at 70 of 152, or at 332 of 414.
        var dusk = height - 82;
        using (var shade = new SKPaint { Shader = Brush.Down(new(0, dusk, 0, height), Palette.NightTop.WithAlpha(0), Palette.NightTop.WithAlpha(225)) }) canvas.DrawRect(0, dusk, width, 82, shade);
        canvas.Restore();
        canvas.BrassEdge(shape, 2.4f);
    });
}
