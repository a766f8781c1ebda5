/*
 * Shows one battlefield from one of five views, with buttons for map, wave, view and picture
 * quality. The choice lives in a static tuple: a button replaces it and reloads the scene, and
 * `Build` makes the field again from it. `PlaceVisit` sits on the camera's node, places the units
 * once when it starts, and in each frame moves the camera along the shot that belongs to the view.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;

namespace Tomoshibi.Gallery;

/// <summary>A walk through all places where battles are fought: each field, seen by the battle's own cameras, with both sides in it.</summary>
static class PlaceScene
{
    const string Name = "Places";

    static readonly string[] s_views = ["広角", "入場", "接近", "勝利", "背後"];

    /// <summary>
    /// Static, so that it outlasts the reload. The wave and view are indices from 0; the map is a
    /// model number, not an index.
    /// </summary>
    static (int Map, int Wave, int View) s_choice = (1, 0, 0);

    [Scene(Name)]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var scene = MapBundles.Build(s_choice.Map).ToArray();
        var eye = new Node("Eye") { Tag = "MainCamera", Components = { new Camera { Clear = ClearMode.Sky }, new ViewportHD() } };
        Util.InitPostProcess(eye.Get<Camera>(), GameOptionManager.GameQuality);
        // The first node of the built map must carry the `Map`, from which the visit takes its
        // cameras and marks.
        eye.Add(new PlaceVisit { Map = scene[0].Get<Map>()!, Wave = s_choice.Wave, View = s_choice.View });
        var canvas = new UINode("Canvas") { Components = { new Canvas() } };
        var maps = MstMap.instance.list.Select(static map => map.mapModel).Where(static model => model > 0).Distinct().Order().ToArray();
        // Eleven to a row, and further rows go upward: the button with index 12 is at x = 82, y =
        // 636. The wave goes back to 0, as the new map may have fewer waves.
        for (var i = 0; i < maps.Length; i++) Add($"{maps[i]}", 20 + i % 11 * 62, s_choice with { Map = maps[i], Wave = 0 }, y: 676 - i / 11 * 40);
        for (var i = 0; i < scene[0].Get<Map>()!.m_WaveSetups.Length; i++) Add($"波{i + 1}", 724 + i * 54, s_choice with { Wave = i });
        for (var i = 0; i < s_views.Length; i++) Add(s_views[i], 890 + i * 66, s_choice with { View = i });
        for (var i = 0; i < 3; i++)
        {
            // A copy for the handler, as the loop's variable would be 3 by the time of a press.
            var quality = i;
            // Keeps the choice and changes the quality before the reload, so that the new scene
            // starts with it.
            Add($"画質{"低中高"[i]}", 890 + i * 72, s_choice, () => GameOptionManager.GameQuality = quality, y: 636);
        }

        return
        [
            .. scene,
            eye,
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Light") { LocalEulerAngles = new(60, -25, 0), Components = { new Light { CastsShadows = true } } },
            new Node("Events") { Components = { new EventSystem() } },
            canvas,
        ];

        void Add(string label, float x, (int, int, int) choice, Action? more = null, float y = 676)
        {
            var button = Kit.Button(label, x, y, label.Length * 18 + 12, 32);
            button.Get<Button>()!.Clicked.Add(() =>
            {
                s_choice = choice;
                more?.Invoke();
                Scenes.Load(Name);
            });
            canvas.Children.Add(button);
        }
    }
}

/// <summary>Films a field as the battle does, and lets both sides stand in it.</summary>
sealed class PlaceVisit : Component
{
    // Three in front, two behind.
    static readonly (int X, int Z)[] s_cells = [(1, 1), (2, 1), (3, 1), (1, 2), (3, 2)];

    float _time;

    public Map Map = null!;
    public int Wave, View;

    WaveSetup Places => Map.m_WaveSetups[Wave];

    /// <summary>
    /// The numbers follow the order of `s_views`. Null stands for the view from behind, which
    /// `ViewOf` makes itself.
    /// </summary>
    CameraFunction? Shot => View switch
    {
        0 => Places.m_WaveCamera,
        1 => Map.m_OpeningCamera,
        4 => null,
        2 => Places.m_PlayerMeleeCamera,
        _ => Places.m_WinnersCamera,
    };

    protected override void OnStarted()
    {
        // Stands before the return below, so the quality applies without content too.
        PictureQuality.Choose(GameOptionManager.GameQuality);
        // Tests open the scene without any content: then nobody comes.
        if (!AssetBundleController.ExistAsset("unitdbt")) return;

        var people = MstUnit.instance.list.Where(static unit => unit.id < 1_000_000).DistinctBy(static unit => unit.unitSeriesId).ToArray();
        // One foe per model, so that no two in a wave look the same.
        var foes = MstUnit.instance.list.Where(static unit => unit.id > 3_000_000).DistinctBy(static unit => unit.modelId).ToArray();
        for (var i = 0; i < s_cells.Length; i++)
        {
            var (x, z) = s_cells[i];
            // In the victory view the winners stand on their own stage, whose places count from 1,
            // and no foes come.
            Place(people[i], true, View == 3 ? Places.m_WinnersStage!.GetPos(i + 1) : Places.m_PlayerPosition.GetPos(x, z)!);
            // Each wave starts three foes further on: wave 0 takes foes 0 to 4, wave 1 takes 3 to
            // 7.
            if (View != 3) Place(foes[i + Wave * 3], false, Places.m_EnemyPosition.GetPos(x, z)!);
        }
    }

    protected override void OnHidden() => PictureQuality.Reset();

    protected override void OnFrame()
    {
        // Starts from 0 with the scene, so choosing a view again plays its path from the
        // beginning.
        _time += Time.Delta;
        var view = ViewOf(Shot);
        (Node.Position, Node.Rotation) = (view.Anchor, Maths.LookRotation(view.Direction, view.Up, Quaternion.Identity));
        Node.Get<Camera>()!.FieldOfView = view.Fov;
    }

    /// <summary>
    /// Turns a shot into a position, direction and field of view. A fixed camera with both anchor
    /// and focus gives them directly, the field of view coming from the focus; anything else must
    /// be a `CFPathCamera`, or the cast throws.
    /// </summary>
    CameraView ViewOf(CameraFunction? shot)
    {
        // No shot of the battle looks back at the player's side, but skills do.
        if (shot is null)
            return new(Places.m_EnemyCenterStage.Node.Position + new Vector3(0, 1.6f, 4), Places.m_PlayerCenterStage.Node.Position + new Vector3(4, 1.4f, -4), Vector3.UnitY, 50);
        if (shot is CFFixedPointCamera { m_Anchor: { } eye, m_Focus: { } aim }) return new(eye.Node.Position, aim.Node.Position, Vector3.UnitY, aim.m_FOV);

        var path = ((CFPathCamera)shot!).m_CameraPath!;
        // The curve is set before the path is read at the present time.
        path.SetCurve();
        path.SumCameraPath(_time, out var view);
        return view;
    }

    /// <summary>
    /// The mark gives both place and facing. Nothing is left to do once the unit is there, so the
    /// callback is empty.
    /// </summary>
    static void Place(MstUnit.Param unit, bool isPlayer, Node mark) =>
        UnitFactory.instance!.CreateUnit(isPlayer, false, FighterDirector.Entry(unit, isPlayer), mark.Position, mark.Rotation, 0, static _ => { });
}
