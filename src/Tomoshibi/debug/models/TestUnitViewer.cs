using System.Globalization;

namespace Tomoshibi;

/// <summary>Shows several units of the player side by side.</summary>
public sealed class TestUnitViewer : Component
{
    public const string SceneName = "test_unitviewer";

    const int Places = 5;

    // The first option stands for nobody.
    public UISA.DropdownSA[] m_UnitDropdowns = [];

    public Node _ModelRoot = null!;
    public UnitModelManager _UnitModelManager = null!;

    public void OnRefreshView()
    {
        Log.Info("OnRefreshView");
        SetView();
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        foreach (var (place, list) in m_UnitDropdowns.Index())
        {
            BattleTestUnitSet.Fill(list, Player.units!.Select(static unit => unit.mst_id.ToString(CultureInfo.InvariantCulture)));
            list.Value = place + 1;
        }

        SetView();
    }

    void SetView()
    {
        foreach (var stand in _ModelRoot.Children.ToArray()) stand.Destroy();
        foreach (var (place, list) in m_UnitDropdowns.Index())
        {
            if (Player.units!.ElementAtOrDefault(list.Value - 1) is not { } unit) continue;

            var stand = new Node("Place") { LocalPosition = new(place - (Places - 1) / 2f, 0, 0), LocalEulerAngles = new(0, 140, 0) };
            _ModelRoot.Children.Add(stand);
            _UnitModelManager.CreateUnitObject(null, "", AvatarChangeMenuView.GetUnitModelData(unit), stand, figure =>
            {
                // Somebody else may have been chosen meanwhile.
                if (!stand.Alive()) figure.Node.Destroy();
            });
        }
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var viewer = new TestUnitViewer { _UnitModelManager = new(), _ModelRoot = new Node("Figures") };
        viewer.m_UnitDropdowns = [.. Enumerable.Range(0, Places).Select(static place => DropdownTemplate.Build(176).At(Point.Top, (place - (Places - 1) / 2) * 190 + 70, -16))];
        var camera = new Camera { LayerMask = ~LayerSettings.UI_Mask, Background = Theme.Night, FieldOfView = 27 };
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Stage") { Components = { viewer._UnitModelManager }, Children = { viewer._ModelRoot } },
            new Node("Camera") { LocalPosition = new(0, 0.8f, -6.4f), Components = { camera } },
            .. SceneFrame.Around(viewer, [.. viewer.m_UnitDropdowns, ToolTemplate.WayBack(), Theme.Button("並べる", viewer.OnRefreshView).Sized(220, 60).At(Point.Bottom, 0, 20)]),
        ];
    }
}
