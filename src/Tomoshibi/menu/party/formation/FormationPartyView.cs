namespace Tomoshibi;

/// <summary>
/// One of the player's parties as six cards. Opened from the party menu it edits and saves; opened before a quest it also
/// shows what the stage asks for, and sets out.
/// </summary>
public sealed partial class FormationPartyView : SubPageContent
{
    static FormationPartyView? s_instance;

    public SwitchUI[] _PartyTabs = [];
    public Node _ArenaTab = null!;
    public FormationUnit[] _FormationUnit = [];
    public BattlePower _BattlePower = null!;
    public SimpleSoundPlayer _Voice = null!;

    public SupportCharIcon _SupportCharIcon = null!;
    public Text _SupportCharLv = null!;
    public Button _SupportCharaButton = null!;

    /// <summary>Lies over the companion where the stage admits none.</summary>
    public Node _DisableSupportChara = null!;

    // What the stage asks for.
    public Node _LimitRootObject = null!;
    public Text _LimitText = null!;
    public Text _CostAp = null!;

    public Node _SaveButton = null!;
    public Node _StartQuestButton = null!;

    /// <summary>The cards in the order of their positions.</summary>
    List<FormationUnit> _unitList = [];

    // Where the card of each position lies.
    float[] _basePositions = [];

    public static FormationPartyView? Instance => s_instance.OrNull();

    public MstStageLimit.Param? Limit { get; private set; }

    static MenuGameData Cache => MenuGameData.Instance!;
    static MenuFormationData Session => Cache.FormationData;
    static bool IsForQuest => Session.EditMode == PartyEditType.PartySelect;

    /// <summary>A changed party has to be saved before it can set out, and before another one can.</summary>
    public bool IsEdited
    {
        get => Session.IsEdited;
        set
        {
            Session.IsEdited = value;
            _SaveButton.Active = value || !IsForQuest;
            _SaveButton.Get<Button>()!.Interactable = value;
            _StartQuestButton.Active = IsForQuest && !value;
            foreach (var tab in _PartyTabs) tab.Node.Parent!.Get<Button>()!.Interactable = !IsForQuest || !value;
        }
    }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Whoever comes here by an address has begun nothing yet.
        if (Session.NowTeamData is null) Session.Init(Session.EditMode);
        _basePositions = [.. _FormationUnit.Select(static card => card.UINode.AnchoredPosition.X)];
        _ArenaTab.Active = !IsForQuest;
        _LimitRootObject.Active = IsForQuest;
        if (IsForQuest) ShowStage();
        IsEdited = Session.IsEdited;
        ChangePartyData(Session.NowSelectParty);
    }

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) =>
        PartySelectSaveLoader.SaveSelectParty(Session.EditMode, Session.NowSelectParty);

    public override void OnBackMenu()
    {
        if (!IsEdited) BackToOtherMenu();
        else ConfirmDialog.OpenReply("確認", "変更が保存されていません。\n保存しますか？", saves =>
        {
            if (saves) OnButtonSave();
            else BackToOtherMenu();
        });
    }

    public void OnParty1() => ChangePartyData(PartyType.Quest_1);
    public void OnParty2() => ChangePartyData(PartyType.Quest_2);
    public void OnParty3() => ChangePartyData(PartyType.Quest_3);
    public void OnParty4() => ChangePartyData(PartyType.Quest_4);
    public void OnParty5() => ChangePartyData(PartyType.Quest_5);
    public void OnButtonPartyArena() => ChangePartyData(PartyType.Arena);

    public void OnButton_FormationUnitElement(FormationUnit card)
    {
        if (card.IsMove || card.IsSupport || _dragged is not null) return;

        Session.ChangeToUnitSelectMenu(_unitList.Select(static other => other.NowUnit), card.NowUnit, card.PositionID, MenuUnitSelectData.RootType.FormationParty);
    }

    /// <param name="index">Which of the unit's two cards, from 0.</param>
    public void OnButtonChangeMemoria(FormationUnit card, int index)
    {
        if (card is not { IsMove: false, IsSupport: false, NowUnit: { } unit }) return;

        Session.ChangeToMemoriaSelectMenu(
            _unitList.SelectMany(static other => new[] { other.Memoria1, other.Memoria2 }),
            unit, index == 0 ? card.Memoria1 : card.Memoria2, card.PositionID, index, MenuMemoriaSelectData.RootType.FormationParty);
    }

    public void OnButtonChangeSupportChar() => Session.ChangeToSupportcharSelectMenu(Cache.SupportcharSelectData.SelectedSupportchar);

    public void OnButton_OpenStageInfo() => StageDetailDialog.Open(Cache.SelectStage, null, "");

    public void OnButtonSave()
    {
        if (Session.TmpAllParty is not { Length: >= (int)PartyType.Arena } parties) return;

        if (!Player.offline)
        {
            InputLock.Lock(MenuNetworkManager.Post_TeamEntry(
                parties[0], parties[1], parties[2], parties[3], parties[4], parties[5], _ => TellSaved("編成を保存しました。")));
            return;
        }

        Player.TeamData![Session.NowTeamData!.seq - 1] = Session.NowTeamData.Copy();
        TellSaved("編成を保存しました。(DEBUG)");
    }

    /// <summary>The stage admits the party as a whole, or at least this unit.</summary>
    /// <param name="support">The borrowed unit, if there is one.</param>
    public bool GetUnitIsMatch(MstUnit.Param unit, MstUnit.Param? support) =>
        StageManager.GetIsUnitAbleToEntry(Limit, unit) || StageManager.GetIsPartyAbleToEntry(Limit, UnitIdsOf(Session.NowTeamData), support);

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    static long[] UnitIdsOf(UserParty? party) => [.. (party?.Slots ?? []).Select(static slot => slot?.unit_id ?? 0)];

    void ShowStage()
    {
        _CostAp.Value = $"{Cache.SelectStage.cost}";
        Limit = StageManager.GetStageLimit(Cache.SelectStage.mst_id);
        _LimitText.Value = Limit?.limitDescription ?? "だれでも出撃できます";
    }

    void ChangePartyData(PartyType type)
    {
        Session.ChangeParty(type);
        for (var i = 0; i < _PartyTabs.Length; i++) _PartyTabs[i].SetSwitchOn(i == (int)type - 1);
        OrderCards();
        if (Session.NowTeamData is not { } party) return;

        foreach (var card in _unitList)
        {
            var isSupport = card.PositionID == party.support_index;
            var unit = isSupport ? null : Player.SearchUnit(Session.GetUnitID(card.PositionID - 1));
            card.SetUnitData(unit, MemoriaOf(card, unit, 0), MemoriaOf(card, unit, 1), isSupport);
        }

        var companion = Player.SearchSupportChar(party.support_char_id);
        Cache.SupportcharSelectData.SelectedSupportchar = companion;
        _SupportCharIcon.LoadSupportCharIcon(companion);
        _SupportCharLv.Value = companion is null ? "いません" : $"Lv {companion.level}/{SupportCharManager.GetMaxLevel(companion.mst_id)}";
        var admitsCompanion = !IsForQuest || StageManager.GetIsEnabledSupportChara(Cache.SelectStage.mst_id);
        (_SupportCharaButton.Interactable, _DisableSupportChara.Active) = (admitsCompanion, !admitsCompanion);
        UpdateALL();
    }

    /// <summary>After the cards have changed.</summary>
    void UpdateALL()
    {
        Session.FormationUnitToParty(_unitList);
        foreach (var card in _unitList) card.UpdateDisp();
        _BattlePower.SetBattlePower(_unitList);
    }

    void OrderCards() => _unitList = [.. _FormationUnit.OrderBy(static card => card.PositionID)];

    void TellSaved(string message)
    {
        ConfirmDialog.Open("確認", message, null);
        if (this.Alive()) IsEdited = false;
        else Session.IsEdited = false;
    }

    void BackToOtherMenu()
    {
        IsEdited = false;
        var menu = MainMenuController.Instance!;
        if (!IsForQuest) menu.ChangeMenu_FormationMain();
        else if (MstStage.instance.Search(Cache.SelectStage.mst_id) is { friendCall: not FriendCall.Own }) menu.ChangeMenu_SupportSelect();
        else if (Cache.QuestMode == QuestType.Event) menu.ChangeMenu_QuestEvent();
        else menu.ChangeMenu_StageSelect();
    }

    static Memorial? MemoriaOf(FormationUnit card, Unit? unit, int index) =>
        unit is null ? null : Player.SearchMemoria(Session.GetMemoriaID(card.PositionID - 1, index));
}
