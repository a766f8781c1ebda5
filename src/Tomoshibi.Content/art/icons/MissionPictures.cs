/*
 * Draws the pictures of the panel missions from the mission tables: sheets, the cells cut from
 * them, event banners and the pictures that explain single missions. A scene is looked up by a
 * mission's name, so SceneOf decides what gets drawn, and a mission whose sheet has no scene is
 * left out. All builds the list, while the scenes themselves run later, when a picture is painted.
 * Has answers for one mission by the same lookups, so the two must change together.
 */
using SkiaSharp;
using static Tomoshibi.Content.Art.Views;

namespace Tomoshibi.Content.Art;

/// <summary>The sheets of the panel missions, whole and cut into their cells, and a picture for what each cell asks.</summary>
static class MissionPictures
{
    /// <summary>
    /// Serves for the rows as well: nine cells of 266 × 176 make a sheet of 798 × 528.
    /// </summary>
    const int Columns = 3;
    const float CellWidth = 266;
    const float CellHeight = 176;

    /// <summary>
    /// By the names of the missions, as the tables have them. First comes what a whole sheet shows, then what explains its cells. Missions
    /// that aren't here share a picture: their notes have the <c>imageId</c> of another.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>> s_scenes = new()
    {
        ["旅立ちの灯を描きあげる"] = FirstMorning.Paint,
        ["「#{COLOR}里の門を出て#{ENDCOLOR}」をクリア"] = Departure.Paint,
        ["仲間を強化する"] = Moved(TrainingYard.Alcoves, 0, 34, 0.81f),
        ["召喚する"] = Whole(SendingFires.Paint),
        ["部隊を編成する"] = Whole(FirstEvening.Paint),
        ["翠環録を5種類集める"] = Whole(DoorPictures.FoundCards),
        ["クエストを3つクリア"] = RoofTown.Paint,
        ["お気に入りを2人にする"] = Before(FirstEvening.Camp, Cast.Momoka),
        ["ひとことを書く"] = NightLibrary.Paint,
        ["団長Lvを3にする"] = StoneStair.Empty,

        ["道連れの灯を描きあげる"] = Whole(FirstEvening.Paint),
        ["クエストを6つクリア"] = StoryPlaces.All["港"].Paint,
        ["遠征に出る"] = Before(Festival.River, Cast.Shifu),
        ["闘技場で戦う"] = Closer(ArenaRing.Paint, 0, -20),
        ["フレンド申請を送る"] = LostLetter.Paint,
        ["仲間を進化させる"] = SleepingKiln.Resting,
        ["翠環録を強化する"] = WritingDesk.Blank,
        ["仲間のLvを10にする"] = Before(FrozenStair.Quiet, Cast.Sota),
        ["アイコンを替える"] = Before(WaterMirror.Paint, Cast.Mio),
        ["団長Lvを5にする"] = Hill.Evening,

        ["峠の灯を描きあげる"] = Ascent.Paint,
        ["クエストを9つクリア"] = EatersWood.Paint,
        ["能力を解放する"] = StarCrater.Found,
        ["闘技場で3回勝つ"] = Before(LastBell.Empty, Cast.Ken, 40),
        ["遠征に3回出る"] = Crossroads.Paint,
        ["修練場をクリア"] = Before(Checkpoint.Shut, Cast.Gen),
        ["翠環録を進化させる"] = SewingBox.Finished,
        ["仲間のLvを20にする"] = Before(StoryPlaces.All["大門"].Paint, Cast.Jin),
        ["貢献度Lvを1にする"] = StoneStair.Climbed,
        ["団長Lvを8にする"] = FirstMorning.Paint,

        ["祭りの絵札をそろえる"] = DrumDance.Paint,
        ["「屋台の列」をクリア"] = Festival.River,
        ["「迷い火の行列」をクリア"] = Before(SendingFires.Unwatched, Cast.LostFlame),
        ["「祭り囃子と大蛙」をクリア"] = Before(DrumDance.Unwatched, Cast.CoinFrog),
        ["線香花火を50本集める"] = Before(LastFirework.Unwatched, Cast.Suzu),

        ["送り火の絵札をそろえる"] = SendingFires.Paint,
    };

    /// <summary>
    /// Of the missions that share an imageId, one alone belongs in s_scenes: a note of each listed
    /// mission yields a picture here, and theirs would all carry the same name.
    /// </summary>
    public static IEnumerable<IconPicture> All =>
    [
        .. from mission in MstMission.instance.list
           where SceneOf(SheetOf(mission)) is not null
           select IsSheet(mission) ? Sheet(mission) : Cell(mission),
        .. MstEvent.instance.list.Select(static held => new IconPicture(
            new(ResourceNames.EventPanelImage(held.imageId), 380, 124, 0, (canvas, area) => Banner(canvas, area, held.name)), UIIconData.TYPE.RAWIMAGE)),
        .. from note in MstMissionNote.instance.list
           let scene = SceneOf(MstMission.instance.Search(note.mstMissionId))
           where scene is not null
           select new IconPicture(
               new(ResourceNames.MissionDetailIcon(note.imageId), 392, 292, 0, (canvas, area) => Framed(canvas, area, scene)) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE),
    ];

    /// <summary>Whether there is a picture for the sheet that a mission belongs to, and for what explains the mission.</summary>
    public static bool Has(MstMission.Param mission)
    {
        // A cell is cut from its sheet's scene, so without that scene the cell has no picture
        // either.
        if (SceneOf(SheetOf(mission)) is null) return false;

        var notes = MstMissionNote.instance.list;
        // && binds tighter than ||, so a sheet needs no note. A cell does, and its picture may
        // come by way of another mission: if its note has imageId 7, it's enough that some note
        // with 7 belongs to a mission with a scene.
        return IsSheet(mission) || notes.Find(note => note.mstMissionId == mission.id) is { } own
            && notes.Exists(note => note.imageId == own.imageId && SceneOf(MstMission.instance.Search(note.mstMissionId)) is not null);
    }

    /// <summary>
    /// Null covers both a mission that wasn't found and a name without a scene. A mission renamed
    /// in the tables thus loses its picture without an error, until its key above is renamed too.
    /// </summary>
    static Action<SKCanvas>? SceneOf(MstMission.Param? mission) => mission is null ? null : s_scenes.GetValueOrDefault(mission.name);

    static bool IsSheet(MstMission.Param mission) => mission.missionCategory is MissionCategory.PanelParent or MissionCategory.EventPanelStep;

    /// <summary>
    /// Takes the first sheet of the group. A sheet passed in finds itself, unless another of its
    /// group stands earlier in the list.
    /// </summary>
    static MstMission.Param? SheetOf(MstMission.Param cell) => MstMission.instance.list.Find(mission => IsSheet(mission) && mission.groupId == cell.groupId);

    static IconPicture Sheet(MstMission.Param mission) => Picture(mission, Columns * CellWidth, Columns * CellHeight, 0);

    /// <summary>
    /// The order of a mission counts from 1, the cells from 0.
    /// </summary>
    static IconPicture Cell(MstMission.Param mission) => Picture(mission, CellWidth, CellHeight, mission.order - 1);

    static IconPicture Picture(MstMission.Param mission, float width, float height, int cell) => new(
        new(ResourceNames.PanelMissionIcon(mission.id), width, height, 0, (canvas, area) =>
        {
            // The clip comes before the move, while area still means the cell's own place. After
            // Translate the same rectangle would be the sheet's top left cell.
            canvas.ClipRect(area);
            // The minus belongs to cell, and % and / both round towards zero. Order 6 is cell 5:
            // -5 % 3 is -2 and -5 / 3 is -1, so the sheet moves by -532 and -176, which brings its
            // third column and second row into view.
            canvas.Translate(-cell % Columns * CellWidth, -cell / Columns * CellHeight);
            // The ! rests on All, which lets through only missions whose sheet has a scene.
            Scenery.Paint(canvas, new(0, 0, Columns * CellWidth, Columns * CellHeight), SceneOf(SheetOf(mission))!);
        }) { Scale = 1.5f }, UIIconData.TYPE.RAWIMAGE);

    static void Banner(SKCanvas canvas, SKRect area, string name)
    {
        Billboard.Paint(canvas, area, Moved(Festival.River, 170, 16, 0.8f), Cast.Momoka, new(0xff, 0x90, 0xc0));
        Writing.Write(canvas, name, 28, area.MidY, 46, Palette.FlameHeart, new(0x5c, 0x24, 0x10), SKTextAlign.Left);
    }
}
