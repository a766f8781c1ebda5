namespace Tomoshibi;

/// <summary>What a card would give to the unit that is to wear it.</summary>
public sealed class MemoriaSelectDetail : Component
{
    public UnitIcon _UnitIcon = null!;
    public MemoriaSelectIcon _MemoriaIcon = null!;
    public Text _SkillName = null!;
    public Text _SkillText = null!;

    /// <summary>In the place of the text while no card is chosen.</summary>
    public Node _Hint = null!;

    public Text _ParamHP = null!;
    public Text _ParamATK = null!;
    public Text _ParamDEF = null!;

    public Memorial? Memoria { get; private set; }

    public void SetMemoriaData(Memorial? memoria, Unit? unit)
    {
        Memoria = memoria;
        _UnitIcon.LoadUnitIcon(unit);
        _MemoriaIcon.SetItemData(memoria, MemoriaSort.Type.Level, 0);
        _SkillName.Value = memoria is null ? "-" : MemoriaManager.GetName(memoria.mst_id);
        _SkillText.Value = memoria is null ? "" : MemoriaManager.GetDisp2(memoria) ?? "";
        _Hint.Active = memoria is null;
        _ParamHP.Value = memoria is null ? "-" : $"{MemoriaManager.GetTotalHP(memoria)}";
        _ParamATK.Value = memoria is null ? "-" : $"{MemoriaManager.GetTotalAttack(memoria)}";
        _ParamDEF.Value = memoria is null ? "-" : $"{MemoriaManager.GetBaseDefense(memoria)}";
    }
}
