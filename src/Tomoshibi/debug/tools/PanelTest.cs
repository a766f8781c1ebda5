namespace Tomoshibi;

/// <summary>Shows the panels that no page has a place for yet, filled with what the tester owns.</summary>
public sealed class PanelTest : Component
{
    public const string SceneName = "test_panels";

    const int Stage = 10105;

    /// <summary>Where the chosen panel stands.</summary>
    public Node _Place = null!;

    static SoulPieceFilterList SoulPieces => MenuGameData.Instance!.SoulPieceList;

    static Unit Unit => Player.units![0];

    public void ShowStageInfo() => Show(StageInfoWindow.Build()).Set(Stage, difficulty: 0);

    public void ShowChapterInfo() => Show(ChapterInfoWindow.Build()).Initialize(
        [.. MstSection.instance.list.Where(static section => section.worldId == 1).Select(static section => new UserSection { mst_section_id = section.id })]);

    public void ShowItemUse()
    {
        var item = Player.Items![0];
        Show(ItemUsePossassion.Build()).SetItemData(item.mst_item_id, 3, item.amount, 0);
    }

    public void ShowSoulPieceResult() => Show(SoulpieceSummonsResultView.Build()).Open(
        [.. Player.units!.Take(2).Select(static unit => new RewardData { reward_type = RewardType.Unit, mst_id = unit.mst_id, amount = 1 })]);

    public void ShowUnitParam() => Show(UnitParamView.Build()).UpdateParam(Unit);

    public void ShowUnitEasy() => Show(UnitViewEasy.Build()).SetUnitData(Unit);

    public void ShowUnitStatus()
    {
        if (Player.equipments is null) Player.Debug_OwnAllEquipment();
        var outfit = TriedOutfit.Of(Unit);
        outfit.PutBest(MstUnit.instance.Search(Unit.mst_id)!);
        Show(UnitStatusView.Build()).SetParams(Unit, outfit);
    }

    public void ShowUnitSelect()
    {
        var panel = Show(UnitSelectDetail.Build());
        panel.SetUnitData(Unit);
        panel.SetIsSupport(false);
    }

    public void OpenSeedCount()
    {
        var dialog = SeedCountDetailDialog.Instance!;
        dialog.SetLifeSeedCount(1200, 35, 0);
        dialog.SetJewelCount(1235);
    }

    public void ShowSoulPieces()
    {
        ListSoulPieces();
        SoulPieceSort.OpenSetting(SoulPieces.Index, Node, nameof(OnSoulPieceSort));
    }

    [Handler]
    public void OnSoulPieceSort(int type)
    {
        SoulPieces.Index = (SoulPieceSort.Type)type;
        ListSoulPieces();
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        Player.Debug_OfflineSetup();
    }

    void ListSoulPieces()
    {
        SoulPieces.Filtering();
        SoulPieces.Sorting();
        var row = Show(new UINode("SoulPieces").Add(new HorizontalLayout { Spacing = 12, ChildAlignment = Alignment.Center }).Sized(900, 110));
        foreach (var piece in SoulPieces.Items.Take(8))
        {
            var icon = IconTemplate.Common(96);
            row.With(icon);
            icon.SetItemData(piece, 0);
        }
    }

    T Show<T>(T panel) where T : Component
    {
        foreach (var old in _Place.Children.ToArray()) old.Destroy();
        _Place.Children.Add(panel.Node);
        return panel;
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        var test = new PanelTest();
        var place = new UINode("Place").Add(new CanvasGroup()).Filling(left: 210);
        test._Place = place.Node;
        (string Name, Action Show)[] panels =
        [
            ("ステージ", test.ShowStageInfo), ("章", test.ShowChapterInfo), ("使う数", test.ShowItemUse), ("種の数", test.OpenSeedCount),
            ("魂魄の欠片", test.ShowSoulPieces), ("欠片の召喚", test.ShowSoulPieceResult),
            ("仲間の成長", test.ShowUnitParam), ("仲間の能力", test.ShowUnitEasy), ("仲間の仕事", test.ShowUnitStatus), ("仲間の技", test.ShowUnitSelect),
        ];
        return
        [
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            .. ToolTemplate.Around(test, [place, .. panels.Select(static (panel, row) =>
                Theme.Button(panel.Name, panel.Show, ButtonLook.Paper).Sized(190, 52).At(Point.TopLeft, 16, -84 - row * 60))]),
        ];
    }
}
