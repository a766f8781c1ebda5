/*
 * Lines up five of the player's units, each in a place with its own drop-down and an invisible
 * button over the figure. SetView clears the stage and builds all places from the drop-downs, both
 * at the start and when the button for lining up is pressed. Figures arrive later through a
 * callback, so a stand can be gone before its figure comes. Tapping two places one after the other
 * swaps figures and drop-down values without a rebuild, and _chosen remembers the first tap in
 * between.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>Shows several units of the player side by side.</summary>
public sealed class TestUnitViewer : Component
{
    public const string SceneName = "test_unitviewer";

    const int Places = 5;

    // From one figure to the next, on the screen.
    const float FigurePitch = 234;

    // The first option stands for nobody.
    public UISA.DropdownSA[] m_UnitDropdowns = [];

    public Node _ModelRoot = null!;
    public Text _Hint = null!;

    /// <summary>Over the figures.</summary>
    public Button[] _Taps = [];
    public UnitModelManager _UnitModelManager = null!;

    /// <summary>
    /// One for each place, also for places without a figure; SetView replaces them all.
    /// </summary>
    readonly ModelRoot?[] _stands = new ModelRoot?[Places];

    // Whoever was tapped first.
    int _chosen = -1;

    public void OnRefreshView()
    {
        Log.Info("OnRefreshView");
        SetView();
    }

    /// <summary>The second place that is tapped trades its figure with the first.</summary>
    public void OnTapPlace(int place)
    {
        if (_chosen >= 0)
        {
            // The drop-downs trade values along with the stands, so that the next SetView builds
            // the same arrangement that is seen now.
            _stands[_chosen]!.Swap(_stands[place]!);
            (m_UnitDropdowns[_chosen].Value, m_UnitDropdowns[place].Value) = (m_UnitDropdowns[place].Value, m_UnitDropdowns[_chosen].Value);
            // The pair is done: -1 makes Choose forget the first tap and show the first hint
            // again.
            place = -1;
        }

        Choose(place);
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        foreach (var (place, tap) in _Taps.Index()) tap.Clicked.Add(() => OnTapPlace(place));
        foreach (var (place, list) in m_UnitDropdowns.Index())
        {
            BattleTestUnitSet.Fill(list, Player.units!.Select(static unit => unit.mst_id.ToString(CultureInfo.InvariantCulture)));
            // Option 0 is nobody, so place 0 starts with option 1, which is the player's first
            // unit.
            list.Value = place + 1;
        }

        SetView();
    }

    void SetView()
    {
        // Goes through a copy, as destroying a child may change the list that is being walked.
        foreach (var old in _ModelRoot.Children.ToArray()) old.Destroy();
        // A first tap from before would otherwise pair up with a place that has been rebuilt
        // since.
        Choose(-1);
        foreach (var (place, list) in m_UnitDropdowns.Index())
        {
            // Centres the row on the root: with five places, x runs from -2 for place 0 to 2 for
            // place 4.
            var stand = new Node("Place") { LocalPosition = new(place - (Places - 1) / 2f, 0, 0), LocalEulerAngles = new(0, 140, 0) };
            _stands[place] = stand.Add(new ModelRoot());
            _ModelRoot.Children.Add(stand);
            // Nobody gives index -1, for which ElementAtOrDefault returns null. The stand is
            // already in place by then, so an empty place can still take part in a swap.
            if (Player.units!.ElementAtOrDefault(list.Value - 1) is not { } unit) continue;

            _UnitModelManager.CreateUnitObject(null, "", AvatarChangeMenuView.GetUnitModelData(unit), stand, figure =>
            {
                // Somebody else may have been chosen meanwhile.
                if (!stand.Alive()) figure.Node.Destroy();
            });
        }
    }

    void Choose(int place)
    {
        _chosen = place;
        _Hint.Value = place < 0 ? "2人を押すと、入れ替わります" : "もう1人を押してください";
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var viewer = new TestUnitViewer { _UnitModelManager = new(), _ModelRoot = new Node("Figures") };
        // The whole division (5 - 1) / 2 gives 2, so the lists stand at -310, -120, 70, 260 and
        // 450.
        viewer.m_UnitDropdowns = [.. Enumerable.Range(0, Places).Select(static place => DropdownTemplate.Build(176).At(Point.Top, (place - (Places - 1) / 2) * 190 + 70, -16))];
        viewer._Taps = [.. Enumerable.Range(0, Places).Select(static place => new UINode("Tap").Add(new ButtonInvisibleCollider())
            .Sized(FigurePitch, 500).At(Point.Center, (place - (Places - 1) / 2) * FigurePitch, -10).Node.Add(new Button { Transition = SelectableTransition.None }))];
        viewer._Hint = Theme.Caption("", Theme.ButtonText).Sized(400, 30).At(Point.Bottom, 0, 88);
        var camera = new Camera { LayerMask = ~LayerSettings.UI_Mask, Background = Theme.Night, FieldOfView = 27 };
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Stage") { Components = { viewer._UnitModelManager }, Children = { viewer._ModelRoot } },
            new Node("Camera") { LocalPosition = new(0, 0.8f, -6.4f), Components = { camera } },
            .. SceneFrame.Around(viewer,
            [
                .. viewer._Taps, .. viewer.m_UnitDropdowns, viewer._Hint, ToolTemplate.WayBack(),
                Theme.Button("並べる", viewer.OnRefreshView).Sized(220, 60).At(Point.Bottom, 0, 20),
            ]),
        ];
    }
}
