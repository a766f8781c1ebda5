/*
 * Leads from the name that a scene uses for a place to the file of its picture, the painter that
 * draws it and the colour of the light on people there. A single table holds all this, and the
 * pictures are made from its values, so an entry added to the table brings its picture with it. A
 * painter is only stored while the table is built; it is put to use when the picture that wraps it
 * is drawn.
 */
using SkiaSharp;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Art;

/// <summary>The places where scenes play, by the names that the scenes call them.</summary>
static class StoryPlaces
{
    /// <summary>
    /// Width and height serve twice, as the size of a picture and as the rectangle that its place
    /// is painted into, so the two cannot drift apart.
    /// </summary>
    const float Width = 1400;
    const float Height = 720;

    // What shines on people. It lies only along their edges, so it may be as bright as in the place itself.
    static readonly Color s_fire = Color.FromHex("#ffb060");
    static readonly Color s_lanterns = Color.FromHex("#ffd0a0");
    static readonly Color s_moon = Color.FromHex("#c8c0ff");
    static readonly Color s_snow = Color.FromHex("#c0e0ff");
    /// <summary>
    /// Shared by the harbour without any light and the sleeping hill. The same dark harbour with
    /// the sack takes the lanterns' colour, because the light belongs to the entry and not to the
    /// painter.
    /// </summary>
    static readonly Color s_night = Color.FromHex("#6070b0");

    /// <summary>
    /// This has to stay below the colours: static initialisers run from top to bottom, and entries
    /// built earlier would hold colours that are not set yet. Keys go in through the indexer, so a
    /// name written twice keeps its last entry and raises no error. A name counts as a whole: 港 and
    /// 港・灯なし are separate entries, and nothing falls back from the longer to the shorter.
    /// </summary>
    public static IReadOnlyDictionary<string, StoryPlace> All { get; } = new Dictionary<string, StoryPlace>
    {
        ["炉端"] = new("place_hearth", Hearth.Paint, s_fire),
        ["里の門"] = new("place_village", VillageGate.Open, s_lanterns),
        ["里の門・閉"] = new("place_village_shut", VillageGate.Shut, s_lanterns),
        ["里の門・外"] = new("place_village_outside", VillageGate.Outside, s_lanterns),
        ["辻"] = new("place_crossroads", Crossroads.Paint, s_moon),
        ["辻・手紙"] = new("place_crossroads_letter", static canvas => canvas.At(0, -20, 1, LostLetter.Paint), s_moon),
        ["港"] = new("place_harbour", new Harbour(isTowerLit: true, areHousesLit: true).Paint, s_lanterns),
        ["港・灯台なし"] = new("place_harbour_blind", new Harbour(isTowerLit: false, areHousesLit: true).Paint, s_lanterns),
        ["港・灯なし"] = new("place_harbour_dark", new Harbour(isTowerLit: false, areHousesLit: false).Paint, s_night),
        ["港・灯なし・袋"] = new("place_harbour_sack", new Harbour(isTowerLit: false, areHousesLit: false).PaintWithSack, s_lanterns),
        ["森"] = new("place_forest", EatersWood.Paint, s_fire),
        ["森・椀"] = new("place_forest_soup", EatersWood.WithSoup, s_fire),
        ["森・起"] = new("place_forest_awake", EatersWood.PaintAwake, s_fire),
        ["丘"] = new("place_hill", Hill.Evening, s_moon),
        ["丘・金魚なし"] = new("place_hill_later", Hill.Later, s_moon),
        ["丘・寝"] = new("place_hill_asleep", Hill.Asleep, s_night),
        ["窯"] = new("place_kiln", SleepingKiln.Resting, s_fire),
        ["窯・寝"] = new("place_kiln_asleep", SleepingKiln.Asleep, s_fire),
        ["窯・起"] = new("place_kiln_awake", SleepingKiln.Awake, s_fire),
        ["窯・焼"] = new("place_kiln_done", SleepingKiln.Done, s_fire),
        ["石段・下"] = new("place_steps", StoneStair.Empty, s_moon),
        ["石段"] = new("place_stairs", FrozenStair.Quiet, s_snow),
        ["石段・花火"] = new("place_stairs_fireworks", FrozenStair.Fireworks, s_snow),
        ["石段・花火・火薬"] = new("place_stairs_powder", FrozenStair.Sleeper, s_snow),
        ["関所"] = new("place_checkpoint", Checkpoint.Shut, s_snow),
        ["関所・小窓"] = new("place_checkpoint_watched", Checkpoint.Watched, s_snow),
        ["関所・中"] = new("place_guardroom", Guardroom.Barred, s_lanterns),
        ["関所・中・開"] = new("place_guardroom_open", Guardroom.Open, s_lanterns),
        ["水鏡"] = new("place_mirror", WaterMirror.Paint, s_moon),
        ["水鏡・刻み"] = new("place_mirror_notch", MorningFeather.Notched, s_moon),
        ["水鏡・羽根"] = new("place_mirror_feather", MorningFeather.Held, s_moon),
        ["大門"] = new("place_gate", SewnGate.WithTea, s_moon),
        ["大門・灯籠"] = new("place_gate_lantern", SewnGate.WithLantern, s_moon),
        ["大門・光"] = new("place_gate_open", canvas => SewnGate.Paint(canvas, isOpen: true), s_lanterns),
        ["大門・礼"] = new("place_gate_bow", canvas => SewnGate.Paint(canvas, isOpen: true, bow: 34), s_lanterns),
        ["野営地"] = new("place_camp", RainyCamp.United, s_fire),
        ["野営地・天幕"] = new("place_camp_shaken", RainyCamp.Shaken, s_fire),
        ["野営地・足跡"] = new("place_camp_trail", FrogTrail.Paint, s_fire),
        ["野営地・福蛙"] = new("place_camp_visited", RainyCamp.Visited, s_fire),
        ["野営地・福蛙・寝"] = new("place_camp_found", RainyCamp.Found, s_fire),
        ["野営地・国境"] = new("place_camp_divided", RainyCamp.Divided, s_fire),
        ["野営地・国境・お玉"] = new("place_camp_strike", RainyCamp.OnStrike, s_fire),
        ["野営地・国境・蛙なし"] = new("place_camp_deserted", RainyCamp.Deserted, s_fire),
        ["野営地・国境・傘"] = new("place_camp_relieved", RainyCamp.Relieved, s_fire),
        ["野営地・椀"] = new("place_camp_bowls", SupperForEight.Served, s_fire),
        ["野営地・椀・空"] = new("place_camp_bowls_empty", SupperForEight.Eaten, s_fire),
    };

    /// <summary>
    /// Evaluated anew by whoever enumerates it, which makes new pictures under the same file names.
    /// Two entries with the same file would give two pictures of that name.
    /// </summary>
    public static IEnumerable<Picture> Pictures => All.Values.Select(place =>
        new Picture(place.File, Width, Height, 0, (canvas, _) =>
        {
            Scenery.Paint(canvas, new(0, 0, Width, Height), place.Paint);
            // Comes after the place, so that it works on a canvas where the scenery is already
            // finished.
            canvas.Ground();
        }) { Scale = 1 });
}
