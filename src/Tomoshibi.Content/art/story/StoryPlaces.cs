using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The places where scenes play, by the names that the scenes call them.</summary>
static class StoryPlaces
{
    const float Width = 1400;
    const float Height = 720;

    public static IReadOnlyDictionary<string, (string File, Action<SKCanvas> Paint)> All { get; } = new Dictionary<string, (string, Action<SKCanvas>)>
    {
        ["炉端"] = ("place_hearth", Hearth.Paint),
        ["里の門"] = ("place_village", VillageGate.Open),
        ["里の門・閉"] = ("place_village_shut", VillageGate.Shut),
        ["里の門・外"] = ("place_village_outside", VillageGate.Outside),
        ["辻"] = ("place_crossroads", Crossroads.Paint),
        ["港"] = ("place_harbour", new Harbour(isTowerLit: true, areHousesLit: true).Paint),
        ["港・灯台なし"] = ("place_harbour_blind", new Harbour(isTowerLit: false, areHousesLit: true).Paint),
        ["港・灯なし"] = ("place_harbour_dark", new Harbour(isTowerLit: false, areHousesLit: false).Paint),
        ["森"] = ("place_forest", EatersWood.Paint),
        ["森・起"] = ("place_forest_awake", EatersWood.PaintAwake),
        ["丘"] = ("place_hill", Hill.Evening),
        ["丘・寝"] = ("place_hill_asleep", Hill.Asleep),
        ["窯"] = ("place_kiln", SleepingKiln.Resting),
        ["窯・寝"] = ("place_kiln_asleep", SleepingKiln.Asleep),
        ["窯・起"] = ("place_kiln_awake", SleepingKiln.Awake),
        ["窯・焼"] = ("place_kiln_done", SleepingKiln.Done),
        ["石段・下"] = ("place_steps", StoneStair.Empty),
        ["石段"] = ("place_stairs", FrozenStair.Quiet),
        ["石段・花火"] = ("place_stairs_fireworks", FrozenStair.Fireworks),
        ["関所"] = ("place_checkpoint", Checkpoint.Shut),
        ["関所・小窓"] = ("place_checkpoint_watched", Checkpoint.Watched),
        ["関所・中"] = ("place_guardroom", Guardroom.Barred),
        ["関所・中・開"] = ("place_guardroom_open", Guardroom.Open),
        ["水鏡"] = ("place_mirror", WaterMirror.Paint),
        ["大門"] = ("place_gate", canvas => SewnGate.Paint(canvas, isOpen: false)),
        ["大門・光"] = ("place_gate_open", canvas => SewnGate.Paint(canvas, isOpen: true)),
        ["大門・礼"] = ("place_gate_bow", canvas => SewnGate.Paint(canvas, isOpen: true, bow: 34)),
        ["野営地"] = ("place_camp", RainyCamp.United),
        ["野営地・福蛙"] = ("place_camp_visited", RainyCamp.Visited),
        ["野営地・福蛙・寝"] = ("place_camp_found", RainyCamp.Found),
        ["野営地・国境"] = ("place_camp_divided", RainyCamp.Divided),
    };

    public static IEnumerable<Picture> Pictures => All.Values.Select(place =>
        new Picture(place.File, Width, Height, 0, (canvas, _) =>
        {
            Scenery.Paint(canvas, new(0, 0, Width, Height), place.Paint);
            canvas.Ground();
        }) { Scale = 1 });
}
