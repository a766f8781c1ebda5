namespace Tomoshibi;

/// <summary>
/// One of the player's parties as six cards. Opened from the party menu it edits and saves; opened before a quest it also
/// shows what the stage asks for, and sets out.
/// </summary>
public sealed partial class FormationPartyView : PartyPage
{
    public SwitchUI[] _PartyTabs = [];
    public Node _ArenaTab = null!;

    /// <summary>The row of cards.</summary>
    public UINode _Cards = null!;

    public SupportCharIcon _SupportCharIcon = null!;
    public Text _SupportCharLv = null!;
    public Button _SupportCharaButton = null!;

    /// <summary>Lies over the companion where nobody goes along, and says so.</summary>
    public Node _DisableSupportChara = null!;
    public Text _DisableReason = null!;

    // What the stage asks for.
    public Node _LimitRootObject = null!;
    public Text _LimitText = null!;
    public Text _CostAp = null!;

    public Node _StartQuestButton = null!;

    public MstStageLimit.Param? Limit { get; private set; }

    protected override MenuUnitSelectData.RootType UnitRoot => MenuUnitSelectData.RootType.FormationParty;
    protected override MenuMemoriaSelectData.RootType MemoriaRoot => MenuMemoriaSelectData.RootType.FormationParty;

    static bool IsForQuest => Session.EditMode == PartyEditType.PartySelect;

    /// <summary>Before a quest, a changed party has to be saved before it can set out, or another one can be chosen.</summary>
    public override bool IsEdited
    {
        get => Session.IsEdited;
        set
        {
            Session.IsEdited = value;
            _SaveButton.Active = value || !IsForQuest;
            // The tutorial has the first party saved as it stands.
            _SaveButton.Get<Button>()!.Interactable = value || Player.IsTutorial();
            _StartQuestButton.Active = IsForQuest && !value;
            foreach (var tab in _PartyTabs) tab.Node.Parent!.Get<Button>()!.Interactable = !IsForQuest || !value;
        }
    }

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // Opened by its address, the page has no session yet.
        if (Session.NowTeamData is null) Session.Init(Session.EditMode);
        RememberPlaces();
        _ArenaTab.Active = !IsForQuest;
        _LimitRootObject.Active = IsForQuest;
        if (IsForQuest) ShowStage();
        IsEdited = Session.IsEdited;
        ChangePartyData(Session.NowSelectParty);
    }

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) =>
        PartySelectSaveLoader.SaveSelectParty(Session.EditMode, Session.NowSelectParty);

    public void OnParty1() => ChangePartyData(PartyType.Quest_1);
    public void OnParty2() => ChangePartyData(PartyType.Quest_2);
    public void OnParty3() => ChangePartyData(PartyType.Quest_3);
    public void OnParty4() => ChangePartyData(PartyType.Quest_4);
    public void OnParty5() => ChangePartyData(PartyType.Quest_5);
    public void OnButtonPartyArena() => ChangePartyData(PartyType.Arena);

    public void OnButtonChangeSupportChar() => Session.ChangeToSupportcharSelectMenu(Cache.SupportcharSelectData.SelectedSupportchar);

    public void OnButton_OpenStageInfo() => StageDetailDialog.Open(Cache.SelectStage, null, "");

    public void OnButton_OpenAttribute() => AttributeDialog.Open();

    /// <summary>The stage admits the party as a whole, or at least this unit.</summary>
    /// <param name="support">The borrowed unit, if there is one.</param>
    public override bool GetUnitIsMatch(MstUnit.Param unit, MstUnit.Param? support) =>
        StageManager.GetIsUnitAbleToEntry(Limit, unit) || StageManager.GetIsPartyAbleToEntry(Limit, UnitIdsOf(Session.NowTeamData), support);

    static long[] UnitIdsOf(UserParty? party) => [.. (party?.Slots ?? []).Select(static slot => slot?.unit_id ?? 0)];

    void ShowStage()
    {
        _CostAp.Value = $"{Cache.SelectStage.cost}";
        Limit = StageManager.GetStageLimit(Cache.SelectStage.mst_id);
        _LimitText.Value = Limit?.limitDescription ?? "誰でも出撃できます";
    }

    void ChangePartyData(PartyType type)
    {
        Session.ChangeParty(type);
        for (var i = 0; i < _PartyTabs.Length; i++) _PartyTabs[i].SetSwitchOn(i == (int)type - 1);
        if (Session.NowTeamData is not { } party) return;

        foreach (var card in _FormationUnit) card.Node.Active = type != PartyType.Arena || card.PositionID <= ArenaFormationPartyView.Members;
        // The arena's party fills only the places at the right: moves the row back to the middle.
        var free = type == PartyType.Arena ? _FormationUnit.Length - ArenaFormationPartyView.Members : 0;
        _Cards.AnchoredPosition = _Cards.AnchoredPosition with { X = -free * PartyTemplate.Pitch / 2 };
        ShowCards(party);
        var companion = Player.SearchSupportChar(party.support_char_id);
        Cache.SupportcharSelectData.SelectedSupportchar = companion;
        _SupportCharIcon.LoadSupportCharIcon(companion);
        _SupportCharLv.Value = companion is null ? "-" : $"{companion.level}/{SupportCharManager.GetMaxLevel(companion.mst_id)}";
        var isArena = type == PartyType.Arena;
        var admitsCompanion = !isArena && (!IsForQuest || StageManager.GetIsEnabledSupportChara(Cache.SelectStage.mst_id));
        (_SupportCharaButton.Interactable, _DisableSupportChara.Active) = (admitsCompanion, !admitsCompanion);
        _DisableReason.Value = isArena ? "闘技場には同行しません" : "ここには同行できません";
        UpdateALL();
    }

    protected override void BackToOtherMenu()
    {
        var menu = MainMenuController.Instance!;
        if (!IsForQuest) menu.ChangeMenu_FormationMain();
        else if (MstStage.instance.Search(Cache.SelectStage.mst_id) is { friendCall: not FriendCall.Own }) menu.ChangeMenu_SupportSelect();
        else if (Cache.QuestMode == QuestType.Event) menu.ChangeMenu_QuestEvent();
        else menu.ChangeMenu_StageSelect();
    }
}
