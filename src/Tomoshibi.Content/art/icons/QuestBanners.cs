/*
 * Draws the banners of the quest worlds, the ribbons for beginners and the two strips that tell of
 * the event. All takes the worlds from their table and makes two pictures of each, open and
 * closed, which Draw paints from one scene. A world without a scene of its own gets the empty
 * stone stair, so a new world has a banner before anyone chooses one for it. GuestOf reads the
 * same table, and so names the figure that Draw shows.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The gates to the worlds of the quests, open and closed.</summary>
static class QuestBanners
{
    const float Width = 712;
    const float Height = 120;

    // Focus: the height in the scene that the banner shows. Guest: who looks into it from the right, if anybody does.
    static readonly Dictionary<int, (Action<SKCanvas> Scene, float Focus, Character? Guest)> s_scenes = new()
    {
        [1] = (Departure.Paint, 40, Cast.Akari),
        [2] = (Checkpoint.Shut, -20, Cast.Gen),
        [11] = (Crossroads.Paint, -60, Cast.Sota),
        [21] = (RainyCamp.United, 46, null),
        [31] = (Festival.River, 30, Cast.Suzu),
        [51] = (SleepingKiln.Resting, 30, Cast.Tsuzuri),
        [52] = (WaterMirror.Paint, 30, Cast.Mio),
        [61] = (Hill.Evening, -20, Cast.Shino),
        [71] = (Guardroom.Barred, -10, Cast.Ken),
        [72] = (FrogPond.Paint, 20, null),
        [80] = (ArenaRing.Paint, 6, null),
        [90] = (TrainingYard.Alcoves, 0, null),
        [999] = (StoryPlaces.All["大門"].Paint, -106, null),
    };

    /// <summary>
    /// The ribbons look the same for each world and differ only in name.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. from world in MstWorld.instance.list
           from isOpen in new[] { true, false }
           select new IconPicture(
               new(ResourceNames.QuestBannerIcon(world.id, isOpen), Width, Height, 0, (canvas, area) => Draw(canvas, area, world, isOpen)) { Scale = 1.5f },
               UIIconData.TYPE.QUESTBANNER),
        .. Enumerable.Range(1, QuestBeginnerBannerView.LastWorld).Select(Beginners),
        Event(ResourceNames.EventBannerImage, "開催中"),
        Event(ResourceNames.EventBannerImageFinished, "交換所だけ、まだ開いています"),
    ];

    /// <summary>Who looks into a world from its banner.</summary>
    public static Character? GuestOf(int world) => s_scenes.GetValueOrDefault(world).Guest;

    /// <summary>A ribbon over the edge of a chapter's card.</summary>
    static IconPicture Beginners(int world) => new(new(ResourceNames.QuestBeginnerBannerIcon(world), 216, 40, 0, static (canvas, area) =>
    {
        // The dark ends go first, since the ribbon covers their middle: from 2 to 214 they stick
        // out by 16 on either side of its 18 to 198, with notches at 12 and 204.
        using var ends = Brush.Polygon(new(2, 8), new(214, 8), new(204, 23), new(214, 38), new(2, 38), new(12, 23));
        canvas.Fill(ends, Brush.Down(area, new(0x8c, 0x34, 0x10), new(0x5c, 0x20, 0x10)));
        using var ribbon = Brush.Box(new(18, 3, 198, 34), 5);
        canvas.Shadow(ribbon, 3, 2);
        canvas.Fill(ribbon, Brush.Down(ribbon.Bounds, Palette.FlameHeart, Palette.Flame));
        canvas.BrassEdge(ribbon, 1.6f);
        Writing.Write(canvas, "旅のはじまり", area.MidX, 18, 20, new(0x5c, 0x24, 0x10), SKColors.Transparent);
    }) { Scale = 2 }, UIIconData.TYPE.RAWIMAGE);

    /// <summary>The strip with which the home page tells of the event.</summary>
    static IconPicture Event(string name, string state) => new(new(ResourceNames.DLImage(name), 400, 44, 0, (canvas, area) =>
    {
        Billboard.Paint(canvas, area, Views.Moved(Festival.River, 276, 98, 0.62f), null, default);
        // With no event world in the table the strip keeps its scene and its state, and the name
        // stays empty.
        Writing.Write(canvas, MstWorld.instance.list.Find(static world => world.worldType == WorldType.SPEvent)?.name ?? "", 16, 22, 20, Palette.FlameHeart, Palette.NightTop, SKTextAlign.Left);
        // Begins at 92 however long the name is. At size 20, three full-width characters from 16
        // end near 76, so the name of the event's world has to stay about that short.
        Writing.Write(canvas, state, 92, 22, 18, SKColors.White, Palette.NightTop, SKTextAlign.Left);
    }), UIIconData.TYPE.RAWIMAGE);

    static void Draw(SKCanvas canvas, SKRect area, MstWorld.Param world, bool isOpen)
    {
        // The focus is a height in the scene that should land on 60, the middle of the banner. At
        // 0.76 a focus of 40 is moved by 60 - 30.4 = 29.6, and 29.6 + 30.4 is 60 again. A greater
        // focus shows more of what lies below.
        var (scene, focus, guest) = s_scenes.GetValueOrDefault(world.id, (StoneStair.Empty, 40, null));
        // So large that it reaches from edge to edge.
        Billboard.Paint(canvas, area, Views.Moved(scene, 444, 60 - focus * 0.76f, 0.76f), guest, Palette.Flame, hasBrass: isOpen);
        if (!isOpen)
        {
            using var night = Brush.Box(area, 14);
            // The night lies over scene and guest but under the words and the lock, which would
            // fade with them if they were drawn earlier.
            canvas.Fill(night, Palette.NightTop.WithAlpha(168));
        }

        // "第一章　消えない種火": the number stands above the name.
        var (ink, name) = (isOpen ? SKColors.White : new SKColor(0xa8, 0xae, 0xd0), world.name.Split('　', 2));
        // Split into two at most, so further wide spaces stay in the name. Without any there is
        // just one part: no number is written, and the name moves up from 78 to 62.
        if (name is [var number, _]) Writing.Write(canvas, number, 30, 40, 20, isOpen ? Palette.Flame : ink, Palette.NightTop, SKTextAlign.Left);
        Writing.Write(canvas, name[^1], 30, name.Length > 1 ? 78 : 62, 34, ink, Palette.NightTop, SKTextAlign.Left);
        if (isOpen) return;

        // From 638 to 674 across and 42 to 78 down, so the lock is centred on the height of 60.
        using var bolt = Symbols.All.First(static symbol => symbol.Name == "Lock").Shape(SKRect.Create(Width - 74, 42, 36, 36));
        canvas.Fill(bolt, ink);
    }
}
