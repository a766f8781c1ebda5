namespace Tomoshibi;

/// <summary>A party as a row of cards, which the player changes and saves: for quests, and for the arena.</summary>
public abstract partial class PartyPage : SubPageContent
{
    public FormationUnit[] _FormationUnit = [];
    public BattlePower _BattlePower = null!;
    public Node _SaveButton = null!;

    /// <summary>For what the party's first unit says when they set out.</summary>
    public SimpleSoundPlayer _Voice = null!;

    /// <summary>The cards that the party fills, in the order of their positions.</summary>
    List<FormationUnit> _unitList = [];

    // Where the card of each position lies.
    float[] _basePositions = [];

    /// <summary>A changed party has to be saved before it can set out.</summary>
    public abstract bool IsEdited { get; set; }

    protected static MenuGameData Cache => MenuGameData.Instance!;
    protected static MenuFormationData Session => Cache.FormationData;

    // Where the pickers lead back to.
    protected abstract MenuUnitSelectData.RootType UnitRoot { get; }
    protected abstract MenuMemoriaSelectData.RootType MemoriaRoot { get; }

    public override void OnRefresh() => IsEdited = Session.IsEdited;

    public override void OnBackMenu() => Session.Leave(BackToOtherMenu);

    public override void OnLeave(Action leave) => Session.Leave(leave);

    public void OnButton_FormationUnitElement(FormationUnit card)
    {
        if (card.IsMove || card.IsSupport || _dragged is not null) return;

        Session.ChangeToUnitSelectMenu(_unitList.Select(static other => other.NowUnit), card.NowUnit, card.PositionID, UnitRoot);
    }

    /// <param name="index">Which of the unit's two cards, from 0.</param>
    public void OnButtonChangeMemoria(FormationUnit card, int index)
    {
        if (card is not { IsMove: false, IsSupport: false, NowUnit: { } unit }) return;

        Session.ChangeToMemoriaSelectMenu(
            _unitList.SelectMany(static other => new[] { other.Memoria1, other.Memoria2 }),
            unit, index == 0 ? card.Memoria1 : card.Memoria2, card.PositionID, index, MemoriaRoot);
    }

    public void OnButtonSave() => Session.Save();

    /// <summary>Whether the unit may go where the party is bound for.</summary>
    /// <param name="support">The borrowed unit, if there is one.</param>
    public virtual bool GetUnitIsMatch(MstUnit.Param unit, MstUnit.Param? support) => true;

    protected abstract void BackToOtherMenu();

    /// <summary>Remembers where the template has put the cards: there lie the party's positions.</summary>
    protected void RememberPlaces() => _basePositions = [.. _FormationUnit.Select(static card => card.UINode.AnchoredPosition.X)];

    protected void ShowCards(UserParty party)
    {
        OrderCards();
        foreach (var card in _unitList)
        {
            var isSupport = card.PositionID == party.support_index;
            var unit = isSupport ? null : Player.SearchUnit(Session.GetUnitID(card.PositionID - 1));
            card.SetUnitData(unit, MemoriaOf(card, unit, 0), MemoriaOf(card, unit, 1), isSupport);
        }
    }

    /// <summary>After the cards have changed.</summary>
    protected void UpdateALL()
    {
        Session.FormationUnitToParty(_unitList);
        foreach (var card in _unitList) card.UpdateDisp();
        _BattlePower.SetBattlePower(_unitList);
    }

    /// <summary>Sets out with all who aren't on an expedition; the player is asked if somebody is.</summary>
    protected static void GoWithPresent(UserParty party, Action<UserParty> go)
    {
        var present = party.Slots.Count(static slot => slot!.unit_id != 0);
        var away = party.Slots.Count(static slot => IsAway(slot!));
        if (away == 0) go(party);
        else if (away == present) ConfirmDialog.Open("エラー", "全員遠征中のため出撃できません。", null);
        else ConfirmDialog.OpenReply("確認", $"遠征中のキャラが{away}名います。\nキャラが不在のまま出撃しますか？", goes =>
        {
            if (goes) go(WithoutAway(party));
        });
    }

    /// <summary>Whether there would be a fight; if not, the player is told why.</summary>
    protected static bool CanFight(UserParty party, bool hasGuest)
    {
        var isEmpty = party.Slots.All(static slot => slot!.unit_id == 0);
        if (!isEmpty && BattleStartManager.CanFight(party, hasGuest)) return true;

        ConfirmDialog.Open("確認", isEmpty ? "部隊に仲間がいません。\n仲間をえらんでください。" : "控えのほかに、戦う仲間がいません。\n仲間をえらんでください。", null);
        return false;
    }

    static bool IsAway(TeamUnitSlot slot) => slot.unit_id != 0 && UnitManager.IsAbsent(slot.unit_id);

    static UserParty WithoutAway(UserParty party)
    {
        var present = party.Copy();
        foreach (var slot in present.Slots)
            if (IsAway(slot!)) (slot!.unit_id, slot.memoria_id1, slot.memoria_id2) = (0, 0, 0);
        return present;
    }

    static Memorial? MemoriaOf(FormationUnit card, Unit? unit, int index) =>
        unit is null ? null : Player.SearchMemoria(Session.GetMemoriaID(card.PositionID - 1, index));

    void OrderCards() => _unitList = [.. _FormationUnit.Where(static card => card.Node.Active).OrderBy(static card => card.PositionID)];
}
