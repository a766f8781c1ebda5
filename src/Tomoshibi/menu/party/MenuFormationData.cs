namespace Tomoshibi;

/// <summary>The parties while the player edits them: copies that a page changes, and that the player saves or drops.</summary>
public sealed partial class MenuFormationData : EditSession
{
    /// <summary>The place behind the others: who stands there comes in when somebody falls.</summary>
    public const int ReservePosition = 5;

    public PartyEditType EditMode;

    /// <summary>Working copies of all parties, by number.</summary>
    public UserParty[]? TmpAllParty;

    public UserParty? NowTeamData;
    public PartyType NowSelectParty;

    /// <summary>The place that a picker is choosing for, and which of its two memoria cards.</summary>
    public TeamUnitSlot? SelectedSlot { get; set; }
    public int SelectedMemoriaIndex;

    /// <summary>Begins anew, with the party that the player last had in view.</summary>
    public void Init(PartyEditType type)
    {
        (EditMode, IsEdited, SelectedSlot, SelectedMemoriaIndex) = (type, false, null, 0);
        NowSelectParty = PartySelectSaveLoader.LoadSelectParty(type);
        InitPartyData();
    }

    public void InitPartyData()
    {
        if (Player.TeamData is not { } stored) return;

        TmpAllParty = [.. stored.Select(static (party, index) => CopyOf(party, index + 1))];
        ChangeParty(NowSelectParty);
    }

    public void ChangeParty(PartyType nowParty)
    {
        NowSelectParty = nowParty;
        if (TmpAllParty is not null) NowTeamData = TmpAllParty.ElementAtOrDefault((int)nowParty - 1);
    }

    /// <summary>Keeps all parties as they are now.</summary>
    public override void Save()
    {
        if (TmpAllParty is not { Length: >= (int)PartyType.Arena } parties) return;

        if (!Player.offline)
        {
            InputLock.Lock(MenuNetworkManager.Post_TeamEntry(
                parties[0], parties[1], parties[2], parties[3], parties[4], parties[5], _ => TellSaved("編成を保存しました。")));
            return;
        }

        Player.TeamData![NowTeamData!.seq - 1] = NowTeamData.Copy();
        TellSaved("編成を保存しました。(DEBUG)");
    }

    /// <summary>Writes the cards of the party page, in the order of their positions, into the party that they show.</summary>
    public void FormationUnitToParty(IReadOnlyList<FormationUnit> unitList)
    {
        if (NowTeamData is null || TmpAllParty is null) return;

        var party = new UserParty { seq = NowTeamData.seq, support_char_id = NowTeamData.support_char_id }.Copy();
        foreach (var (slot, card) in party.Slots.Zip(unitList))
        {
            // Whoever is borrowed takes a place that stays empty in the party itself.
            if (card.IsSupport) party.support_index = card.PositionID;
            else (slot!.unit_id, slot.memoria_id1, slot.memoria_id2) = (card.NowUnit?.id ?? 0, card.Memoria1?.id ?? 0, card.Memoria2?.id ?? 0);
        }

        if (party.seq == (int)PartyType.Arena) party.support_index = 0;
        NowTeamData = TmpAllParty[party.seq - 1] = party;
    }

    public long GetUnitID(int index) => NowTeamData?.Slots.ElementAtOrDefault(index)?.unit_id ?? 0;

    public long GetMemoriaID(int unit_index, int memoria_index) => (NowTeamData?.Slots.ElementAtOrDefault(unit_index), memoria_index) switch
    {
        ({ } slot, 0) => slot.memoria_id1,
        ({ } slot, 1) => slot.memoria_id2,
        _ => 0,
    };

    protected override void Drop() => InitPartyData();

    static UserParty CopyOf(UserParty stored, int number)
    {
        var party = stored.Copy();
        party.seq = number;
        // Nobody is borrowed for the arena; every other party keeps a place for a guest.
        if (number == (int)PartyType.Arena) party.support_index = 0;
        else if (party.support_index == 0) party.support_index = ReservePosition;
        return party;
    }
}

/// <summary>Why the party page is open.</summary>
public enum PartyEditType { FormationEdit, PartySelect, ArenaSelect }
