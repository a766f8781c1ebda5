namespace Tomoshibi;

/// <summary>The pages about weapons and clothes, with a bag that holds everything. Players have neither.</summary>
public sealed class DressingRoom : Component
{
    public const string SceneName = "test_equipment";

    static readonly (WinMoniker Moniker, string Template)[] s_pages =
    [
        (new("Equipment/List", MonikerIndex.Unit, "装備一覧"), EquipmentListView.Template),
        (new("Equipment/Change", MonikerIndex.Unit, "着せ替え"), AvatarChangeMenuView.Template),
        (new("Equipment/Enhance", MonikerIndex.Unit, "強化"), EquipmentEnhanceView.Template),
    ];

    /// <summary>Holds the page that is shown.</summary>
    public Node _Place = null!;

    public SwitchUI[] _Tabs = [];

    /// <summary>Whom the pages are about.</summary>
    public UISA.DropdownSA _Units = null!;

    TestersBag _bag = null!;
    int _shown;

    /// <summary>Each visit begins anew, as in the game's menu.</summary>
    public void Show(int index)
    {
        foreach (var old in _Place.Children.ToArray()) old.Destroy();
        for (var i = 0; i < _Tabs.Length; i++) _Tabs[i].SetSwitchOn(i == index);
        var page = Templates.Instantiate(s_pages[index].Template, _Place)!.Get<SubPageContent>()!;
        page.BeginPageIn(s_pages[index].Moniker, s_pages[_shown].Moniker);
        _shown = index;
    }

    public void ShowList() => Show(0);

    public void ShowChange() => Show(1);

    public void ShowEnhancement() => Show(2);

    public void OnUnitChosen(int index)
    {
        MenuGameData.Instance!.SelectedUnit.Set(index, Player.units![index]);
        Show(_shown);
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
        _bag = new();
        _Units.Options = [.. Player.units!.Select(static unit => new DropdownOption { Text = MstUnit.instance.Search(unit.mst_id)?.name ?? "" })];
        OnUnitChosen(0);
    }

    protected override void OnDestroyed() => _bag?.Close();

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var room = new DressingRoom { _Units = DropdownTemplate.Build(280).At(Point.TopRight, -24, -12) };
        room._Units.Changed.Bind(room.OnUnitChosen);
        room._Tabs = [.. s_pages.Zip([room.ShowList, room.ShowChange, room.ShowEnhancement], static (page, show) => TabTemplate.OnPlace(page.Moniker.Caption, 120, show))];
        var place = new UINode("Place").Add(new CanvasGroup()).Filling();
        room._Place = place.Node;
        return
        [
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            .. ToolTemplate.Around(room, place, TabTemplate.Row(room._Tabs, 128).At(Point.TopLeft, 232, -20), room._Units),
        ];
    }
}
