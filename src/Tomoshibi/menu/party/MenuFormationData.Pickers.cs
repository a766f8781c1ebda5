namespace Tomoshibi;

// What the party pages ask the pickers for, and what becomes of the answers.
public sealed partial class MenuFormationData
{
    /// <param name="unitList">Who is in the party already.</param>
    /// <param name="positionID">The place to fill, from 1.</param>
    public void ChangeToUnitSelectMenu(IEnumerable<Unit?> unitList, Unit? selectUnit, int positionID, MenuUnitSelectData.RootType rootType)
    {
        SelectedSlot = NowTeamData?.Slots[positionID - 1];
        var request = MenuGameData.Instance!.UnitSelectData;
        request.UnitSelectRootType = rootType;
        request.SetListData(Player.units ?? [], UnitElementType.None);
        request.SetSymbolData([.. unitList], MenuUnitSelectData.SymbolType.Organization);
        (request.SelectedUnit, request.OnDecideUnit) = (selectUnit, CallBackUnitSelect);
        MainMenuController.Instance?.ChangeMenu_FormationUnitSelect();
    }

    /// <param name="tmpUnit">Null takes the unit out of its place.</param>
    public void CallBackUnitSelect(Unit? tmpUnit)
    {
        // Whoever stands there already keeps their cards.
        if (SelectedSlot is not { } slot || slot.unit_id == (tmpUnit?.id ?? 0) || PartyOf(slot) is not { } party) return;

        IsEdited = true;
        var before = TeamUnitSlot.Copy(slot);
        var other = tmpUnit is null ? null : party.Slots.FirstOrDefault(other => other != slot && other!.unit_id == tmpUnit.id);
        (slot.unit_id, slot.memoria_id1, slot.memoria_id2) = (tmpUnit?.id ?? 0, other?.memoria_id1 ?? 0, other?.memoria_id2 ?? 0);
        if (other is null) return;

        (other.unit_id, other.memoria_id1, other.memoria_id2) = before.unit_id == 0 ? default : (before.unit_id, before.memoria_id1, before.memoria_id2);
    }

    /// <param name="memoriaList">The cards that the party wears already.</param>
    /// <param name="index">Which of the unit's two cards, from 0.</param>
    public void ChangeToMemoriaSelectMenu(
        IEnumerable<Memorial?> memoriaList, Unit selectUnit, Memorial? selectMemoria, int positionID, int index, MenuMemoriaSelectData.RootType rootType)
    {
        (SelectedSlot, SelectedMemoriaIndex) = (NowTeamData?.Slots[positionID - 1], index);
        MenuGameData.Instance!.MemoriaSelectData.Open(rootType, [.. memoriaList], selectUnit, selectMemoria, CallBackMemoriaSelect);
    }

    /// <param name="tmpMemoria">Null empties the place.</param>
    public void CallBackMemoriaSelect(Memorial? tmpMemoria)
    {
        if (SelectedSlot is not { } slot || (SelectedMemoriaIndex == 0 ? slot.memoria_id1 : slot.memoria_id2) == (tmpMemoria?.id ?? 0)) return;

        IsEdited = true;
        EquipMemoria(slot, tmpMemoria, SelectedMemoriaIndex);
    }

    /// <summary>A card that somebody in the party wears already changes places with the one that was here.</summary>
    public void EquipMemoria(TeamUnitSlot select_slot, Memorial? tmpMemoria, int memoria_index)
    {
        if (memoria_index is not (0 or 1) || PartyOf(select_slot) is not { } party) return;

        ref var place = ref memoria_index == 0 ? ref select_slot.memoria_id1 : ref select_slot.memoria_id2;
        var before = place;
        var chosen = tmpMemoria?.id ?? 0;
        if (chosen != 0 && party.Slots.FirstOrDefault(slot => slot!.memoria_id1 == chosen || slot.memoria_id2 == chosen) is { } wearer)
        {
            if (wearer.memoria_id1 == chosen) wearer.memoria_id1 = before;
            else wearer.memoria_id2 = before;
        }

        place = chosen;
    }

    public void ChangeToSupportcharSelectMenu(SupportChar? selectSupportchar)
    {
        var request = MenuGameData.Instance!.SupportcharSelectData;
        request.SupportcharSelectRootType = MenuSupportcharSelectData.RootType.FormationParty;
        request.SetListData(SupportCharSort.Sort(Player.SupportChars ?? [], SupportCharSort.Type.ID, GameSort.OrderType.ASC));
        (request.SelectedSupportchar, request.OnDecideSupportchar) = (selectSupportchar, CallBackSupportcharSelect);
        MainMenuController.Instance?.ChangeMenu_FormationSupportCharacterSelect();
    }

    public void CallBackSupportcharSelect(SupportChar? tmpSupportchar)
    {
        if (NowTeamData is not { } party || party.support_char_id == (tmpSupportchar?.id ?? 0)) return;

        IsEdited = true;
        party.support_char_id = tmpSupportchar?.id ?? 0;
    }

    /// <summary>
    /// The party in view may be another one since the place was chosen: whoever changed places with somebody there would stand in their own
    /// party twice. A place of copies that were dropped has none.
    /// </summary>
    UserParty? PartyOf(TeamUnitSlot place) => TmpAllParty?.FirstOrDefault(party => party.Slots.Contains(place));
}
