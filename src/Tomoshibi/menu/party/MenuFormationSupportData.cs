namespace Tomoshibi;

/// <summary>The units lent to other players, while the player edits them: one of each element, and one of any.</summary>
public sealed class MenuFormationSupportData : EditSession
{
    public const int SupportSlotMax = 6;

    /// <summary>Working copies of the lent places, in the order of their numbers.</summary>
    public List<TeamSupportUnitSlot> SupportSlots { get; } = [];

    /// <summary>The place that a picker is choosing for, and which of its two memoria cards.</summary>
    public TeamSupportUnitSlot? SelectedSlot { get; set; }
    public int SelectedMemoriaIndex;

    /// <summary>The only element that a place takes; none for the last one, which takes all.</summary>
    public static UnitElementType ElementOf(int seq) => seq < SupportSlotMax ? (UnitElementType)seq : UnitElementType.None;

    /// <summary>Begins anew with what is stored. Whoever doesn't suit their place is left out.</summary>
    public void Init()
    {
        (IsEdited, SelectedSlot) = (false, null);
        SupportSlots.Clear();
        for (var seq = 1; seq <= SupportSlotMax; seq++)
        {
            var stored = Array.Find(Player.SupportUnit ?? [], slot => slot.seq == seq);
            var suits = stored?.unit is { } unit && MstUnit.instance.Search(unit.mst_id) is { } row && (seq == SupportSlotMax || row.battleType == ElementOf(seq));
            SupportSlots.Add(suits ? new() { seq = seq, unit = stored!.unit, memoria1 = stored.memoria1, memoria2 = stored.memoria2 } : new() { seq = seq });
        }
    }

    public override void Save() =>
        InputLock.Lock(MenuNetworkManager.Post_UnitSet_support([.. SupportSlots], _ => TellSaved("サポートを設定しました")));

    public void ChangeToUnitSelectMenu(int seq)
    {
        SelectedSlot = SupportSlots[seq - 1];
        var request = MenuGameData.Instance!.UnitSelectData;
        request.UnitSelectRootType = MenuUnitSelectData.RootType.FormationSupport;
        request.SetListData(Player.units ?? [], ElementOf(seq));
        request.SetSymbolData([.. SupportSlots.Select(static slot => slot.unit)], MenuUnitSelectData.SymbolType.Organization);
        (request.SelectedUnit, request.OnDecideUnit) = (SelectedSlot.unit, CallBackUnitSelect);
        MainMenuController.Instance?.ChangeMenu_FormationUnitSelect();
    }

    /// <param name="tmpUnit">Null takes the unit out of its place.</param>
    public void CallBackUnitSelect(Unit? tmpUnit)
    {
        // Whoever stands there already keeps their cards.
        if (SelectedSlot is not { } slot || slot.unit?.id == tmpUnit?.id) return;

        IsEdited = true;
        var before = (slot.unit, slot.memoria1, slot.memoria2);
        var other = tmpUnit is null ? null : SupportSlots.Find(other => other != slot && other.unit?.id == tmpUnit.id);
        (slot.unit, slot.memoria1, slot.memoria2) = (tmpUnit, other?.memoria1, other?.memoria2);
        // They change places if both suit them.
        if (other is not null) (other.unit, other.memoria1, other.memoria2) = IsOfOneElement(before.unit, tmpUnit!) ? before : default;
    }

    /// <param name="index">Which of the unit's two cards, from 0.</param>
    public void ChangeToMemoriaSelectMenu(int seq, int index)
    {
        (SelectedSlot, SelectedMemoriaIndex) = (SupportSlots[seq - 1], index);
        MenuGameData.Instance!.MemoriaSelectData.Open(
            MenuMemoriaSelectData.RootType.FormationSupport, [.. SupportSlots.SelectMany(static slot => new[] { slot.memoria1, slot.memoria2 })],
            SelectedSlot.unit, index == 0 ? SelectedSlot.memoria1 : SelectedSlot.memoria2, CallBackMemoriaSelect);
    }

    /// <summary>A card that is lent already changes places with the one that was here.</summary>
    /// <param name="tmpMemoria">Null empties the place.</param>
    public void CallBackMemoriaSelect(Memorial? tmpMemoria)
    {
        if (SelectedSlot is not { } slot) return;

        var before = SelectedMemoriaIndex == 0 ? slot.memoria1 : slot.memoria2;
        if (before?.id == tmpMemoria?.id) return;

        IsEdited = true;
        if (tmpMemoria is not null && SupportSlots.Find(other => other.memoria1?.id == tmpMemoria.id || other.memoria2?.id == tmpMemoria.id) is { } wearer)
        {
            if (wearer.memoria1?.id == tmpMemoria.id) wearer.memoria1 = before;
            else wearer.memoria2 = before;
        }

        if (SelectedMemoriaIndex == 0) slot.memoria1 = tmpMemoria;
        else slot.memoria2 = tmpMemoria;
    }

    protected override void Drop() => Init();

    static bool IsOfOneElement(Unit? a, Unit b) =>
        a is not null && MstUnit.instance.Search(a.mst_id)?.battleType == MstUnit.instance.Search(b.mst_id)?.battleType;
}
