namespace Tomoshibi;

/// <summary>A memoria card with its large picture: all that one wants to know of it.</summary>
public sealed class MemoriaViewEasy : MemoriaCardView
{
    public MemoriaLargeIcon _MemoriaIcon = null!;
    public MemoriaRarityIcon _Rality = null!;
    public Text _Ruby = null!;

    /// <summary>What the card does, and for whom.</summary>
    public Text _Action = null!;

    public Text _Target = null!;

    /// <summary>Somebody wears the card.</summary>
    public Node _Organization = null!;

    public override void Init()
    {
        base.Init();
        _MemoriaIcon.LoadMemoriaIcon(null);
        _Rality.Release();
        (_Ruby.Value, _Target.Value, _Action.Value) = ("", "", "-");
        _Organization.Active = false;
    }

    protected override void ShowCard(Memorial memoria, MstEquipment.Param row)
    {
        _MemoriaIcon.LoadMemoriaIcon(memoria);
        _Rality.SetItemData(row.id);
        (_Ruby.Value, _Target.Value, _Action.Value) = (row.ruby ?? "", row.limitText ?? "", row.disp2 ?? "");
        if (_Description.Alive()) _Description.Value = row.disp1 ?? "";
        _Organization.Active = MemoriaManager.IsEquippedMemoria(memoria);
    }

    // A higher cap counts as much as a higher level.
    protected override bool IsHigher(Memorial after, Memorial before) =>
        base.IsHigher(after, before) || MemoriaManager.GetLevelCap(after) > MemoriaManager.GetLevelCap(before);
}
