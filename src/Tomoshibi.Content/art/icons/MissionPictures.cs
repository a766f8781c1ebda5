using SkiaSharp;
using static Tomoshibi.Content.Art.Views;

namespace Tomoshibi.Content.Art;

/// <summary>The sheets of the panel missions, whole and cut into their cells, and a picture for what each cell asks.</summary>
static class MissionPictures
{
    const int Columns = 3;
    const float CellWidth = 266;
    const float CellHeight = 176;

    // By the group of their missions.
    static readonly Dictionary<int, Action<SKCanvas>> s_sheets = new()
    {
        [20001] = FirstMorning.Paint,
        [20002] = Whole(FirstEvening.Paint),
        [20003] = Ascent.Paint,
        [30001] = Festival.Dance,
        [30002] = Festival.Farewell,
    };

    static readonly Dictionary<int, Action<SKCanvas>> s_details = new()
    {
        [101] = Departure.Paint, [102] = Moved(TrainingYard.Alcoves, 0, 34, 0.81f), [103] = Whole(Festival.Farewell),
        [104] = Whole(FirstEvening.Paint), [105] = Whole(DoorPictures.FoundCards), [106] = RoofTown.Paint,
        [107] = Before(FirstEvening.Camp, Cast.Momoka), [108] = NightLibrary.Paint, [109] = StoneStair.Empty,
        [201] = StoryPlaces.All["港"].Paint, [202] = Before(Festival.River, Cast.Shifu), [203] = Closer(ArenaRing.Paint, 0, -20),
        [204] = LostLetter.Paint, [205] = SleepingKiln.Resting, [206] = WritingDesk.Blank,
        [207] = Before(FrozenStair.Quiet, Cast.Sota), [208] = Before(WaterMirror.Paint, Cast.Mio), [209] = Hill.Evening,
        [301] = EatersWood.Paint, [302] = StarCrater.Found, [303] = Before(LastBell.Empty, Cast.Ken, 40),
        [304] = Crossroads.Paint, [305] = Before(Checkpoint.Shut, Cast.Gen), [306] = SewingBox.Finished,
        [307] = Before(StoryPlaces.All["大門"].Paint, Cast.Jin), [308] = StoneStair.Climbed, [309] = FirstMorning.Paint,
        [401] = Festival.River, [402] = Before(Festival.Farewell, Cast.LostFlame), [403] = Before(Festival.Dance, Cast.CoinFrog),
        [404] = Before(LastFirework.Unwatched, Cast.Suzu),
    };

    public static IEnumerable<IconPicture> All =>
    [
        .. from mission in MstMission.instance.list
           where s_sheets.ContainsKey(mission.groupId)
           select mission.missionCategory is MissionCategory.PanelParent or MissionCategory.EventPanelStep ? Sheet(mission) : Cell(mission),
        .. MstEvent.instance.list.Select(static held => new IconPicture(
            new(ResourceNames.EventPanelImage(held.imageId), 380, 124, 0, (canvas, area) => Banner(canvas, area, held.name)), UIIconData.TYPE.RAWIMAGE)),
        .. s_details.Select(static detail => new IconPicture(
            new(ResourceNames.MissionDetailIcon(detail.Key), 392, 292, 0, (canvas, area) => Framed(canvas, area, detail.Value)) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE)),
    ];

    static IconPicture Sheet(MstMission.Param mission) => Picture(mission, Columns * CellWidth, Columns * CellHeight, 0);

    static IconPicture Cell(MstMission.Param mission) => Picture(mission, CellWidth, CellHeight, mission.order - 1);

    static IconPicture Picture(MstMission.Param mission, float width, float height, int cell) => new(
        new(ResourceNames.PanelMissionIcon(mission.id), width, height, 0, (canvas, area) =>
        {
            canvas.ClipRect(area);
            canvas.Translate(-cell % Columns * CellWidth, -cell / Columns * CellHeight);
            Scenery.Paint(canvas, new(0, 0, Columns * CellWidth, Columns * CellHeight), s_sheets[mission.groupId]);
        }) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE);

    static void Banner(SKCanvas canvas, SKRect area, string name)
    {
        Billboard.Paint(canvas, area, Moved(Festival.River, 170, 16, 0.8f), Cast.Momoka, new(0xff, 0x90, 0xc0));
        Writing.Write(canvas, name, 28, area.MidY, 46, Palette.FlameHeart, new(0x5c, 0x24, 0x10), SKTextAlign.Left);
    }
}
