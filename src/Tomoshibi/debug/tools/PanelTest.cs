/*
 * Offers a column of buttons, each of which opens one panel or dialog with data from the offline
 * player. Panels go through Show, which clears the place on the right, puts the new panel there
 * and hands it back to be filled. Dialogs open by themselves and leave the place as it is. The
 * sort dialogs and the return dialog answer by method name, through the methods marked Handler.
 * OnStarted must have set up the player before a button is pressed.
 */
namespace Tomoshibi;

/// <summary>Shows the panels that no page has a place for yet, filled with what the tester owns.</summary>
public sealed class PanelTest : Component
{
    public const string SceneName = "test_panels";

    const int Stage = 10105;
    /// <summary>
    /// Height kept free for the tool's bar; the buttons share what remains below it.
    /// </summary>
    const float Top = 76;

    /// <summary>Where the chosen panel stands.</summary>
    public Node _Place = null!;

    /// <summary>
    /// Kept between openings of the picker, so that the unit chosen last is still selected.
    /// </summary>
    readonly MenuUnitSelectData _request = new();

    static SoulPieceFilterList SoulPieces => MenuGameData.Instance!.SoulPieceList;

    static Unit Unit => Player.units![0];

    public void ShowStageInfo() => Show(StageInfoWindow.Build()).Set(Stage, difficulty: 0);

    /// <summary>
    /// Every section of world 1 is passed as one of the player's, with just its id filled in.
    /// </summary>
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
        // An equipment list that is already there stays as it is. This comes first, so that the
        // list exists when PutBest fills the outfit.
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

    public void OpenVoices() => VoiceListDialog.Open(UnitVoiceList.Of(Unit.mst_id, Unit));

    /// <summary>Two of the party, of whom the second is to be replaced.</summary>
    public void OpenUnitPicker()
    {
        _request.SetSymbolData([.. Player.units!.Take(2)], MenuUnitSelectData.SymbolType.Organization);
        // The first opening selects the second unit; later ones keep what the callback below has
        // stored. With fewer than two units the index would throw.
        _request.SelectedUnit ??= Player.units![1];
        SupportSelectListMenu.Open(_request, unit => _request.SelectedUnit = unit);
    }

    public void OpenSeedCount()
    {
        var dialog = SeedCountDetailDialog.Instance!;
        dialog.SetLifeSeedCount(1200, 35, 0);
        dialog.SetJewelCount(1235);
    }

    public void AskForReturn() => ExpeditionForceReturnCheckDialog.Open(Node, nameof(OnForceReturn));

    // The server has no call for it.
    [Handler]
    public void OnForceReturn(int _) => ConfirmDialog.Open("確認", "この機能は未実装です。", null);

    public void ShowSoulPieces()
    {
        // The row is listed before the dialog opens, so it can be seen from the start. A choice in
        // the dialog goes to OnSoulPieceSort, which lists it anew.
        ListSoulPieces();
        SoulPieceSort.OpenSetting(SoulPieces.Index, Node, nameof(OnSoulPieceSort));
    }

    public void ShowFriendSort()
    {
        ListFriendUnits(FriendSort.Type.Login);
        FriendSort.OpenSetting(FriendSort.Type.Login, Node, nameof(OnFriendSort));
    }

    [Handler]
    public void OnFriendSort(int type) => ListFriendUnits((FriendSort.Type)type);

    /// <summary>The sheet of an event with pieces in every state. No server is asked: a piece turns as soon as it is taken.</summary>
    public void ShowEventPanel()
    {
        // Set before the page is made and begun. The flag is static and would outlive this scene,
        // so OnDestroyed clears it.
        EventPanelView.IsDebug = true;
        var page = Templates.Instantiate(MenuPage.Folder + nameof(MenuPage.EventPanel))!.Get<EventPanelView>()!;
        Show(page).BeginPageIn(MenuPage.EventPanel.Main, MenuPage.EventPanel.Main);
        // The page is laid out at the full design size and then scaled down as a whole, which
        // keeps its proportions while the buttons take the left 210 units.
        page.Sized(Canvas.DesignWidth, Canvas.DesignHeight).At(Point.Center).UINode.LocalScale = new(0.82f);
    }

    public void ShowFeatureUnlock()
    {
        Artwork.Open("Quest");
        var door = FeatureUnlockView.Cover(
            DoorTemplate.Small("WayArena", "闘技場", OnFeature, 1, 1), ViewType.ArenaMain, DoorTemplate.Locked("WayArena", "闘技場"));
        var place = Show(new UINode("Feature").Add(new CanvasGroup()).Filling());
        // The view is looked up once, while the button is built, so the door must already contain
        // it by then.
        place.With(door, Theme.Button("開ける", door.Node.GetInChildren<FeatureUnlockView>()!.Debug_OnButton_Unlock).At(Point.Bottom, 0, 60));
    }

    public void OnFeature() => NotificationMessage.Open("開いています");

    public void ShowOptionFile() => Show(OptionFilePanel.Build());

    [Handler]
    public void OnSoulPieceSort(int type)
    {
        // Sorting takes no argument, so the choice has to be stored in the list before the row is
        // made again.
        SoulPieces.Index = (SoulPieceSort.Type)type;
        ListSoulPieces();
    }

    protected override void OnStarted()
    {
        ScreenFade.Instance?.FadeIn();
        // The buttons read Player.units and Player.Items without a null check and rely on this
        // call.
        Player.Debug_OfflineSetup();
    }

    protected override void OnDestroyed() => EventPanelView.IsDebug = false;

    void ListFriendUnits(FriendSort.Type type)
    {
        // Eight icons of 96 and seven gaps of 12 take 768 + 84 = 852 of the 900 units, so a larger
        // Take needs a wider row.
        var row = Show(new UINode("Friends").Add(new HorizontalLayout { Spacing = 12, ChildAlignment = Alignment.Center }).Sized(900, 110));
        foreach (var unit in FriendSort.Sort(Player.units!, type, GameSort.OrderType.DESC).Take(8))
        {
            var icon = UnitIcon.Build(96);
            row.With(new UINode("Friend").Add(new CanvasGroup()).Sized(96, 96).With(icon));
            icon.SetItemData(unit, UnitSort.Type.New, 0);
        }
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
        // The children are copied first, because destroying one changes the collection being
        // walked. The old panel goes before the new one is attached, so one panel stands here at a
        // time.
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
            ("フレンドの並び", test.ShowFriendSort), ("絵札", test.ShowEventPanel), ("機能の解放", test.ShowFeatureUnlock), ("設定ファイル", test.ShowOptionFile),
            ("仲間の成長", test.ShowUnitParam), ("仲間の能力", test.ShowUnitEasy), ("仲間の仕事", test.ShowUnitStatus), ("仲間の技", test.ShowUnitSelect),
            ("仲間の声", test.OpenVoices), ("仲間をえらぶ", test.OpenUnitPicker), ("遠征の帰還", test.AskForReturn),
        ];
        // Top is a float, so the division keeps its fraction. The 17 entries share the height
        // evenly, less 4 units each as a gap; one more entry makes all the buttons lower.
        var pitch = (Canvas.DesignHeight - Top) / panels.Length;
        return
        [
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            .. ToolTemplate.Around(test, [place, .. panels.Select((panel, row) =>
                Theme.Button(panel.Name, panel.Show, ButtonLook.Paper).Sized(190, pitch - 4).At(Point.TopLeft, 16, -Top - row * pitch))]),
        ];
    }
}
