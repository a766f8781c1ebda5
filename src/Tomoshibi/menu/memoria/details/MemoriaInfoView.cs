namespace Tomoshibi;

/// <summary>A memoria card in small, with a row of stars and what it tells and does. Two of them fit above each other.</summary>
public sealed class MemoriaInfoView : MemoriaCardView
{
    public MemoriaSelectIcon _MemoriaIcon = null!;
    public RarityIcon _Rality = null!;
    public Text _DictionaryID = null!;

    public override void Init()
    {
        base.Init();
        _MemoriaIcon.LoadMemoriaIcon(null);
        (_Rality.Node.Active, _DictionaryID.Value) = (false, "");
    }

    protected override void ShowCard(Memorial memoria, MstEquipment.Param row)
    {
        _MemoriaIcon.LoadMemoriaIcon(memoria);
        _Rality.Node.Active = true;
        _Rality.SetIcon(row.rarity, row.grade);
        _DictionaryID.Value = $"ID:{row.dictionaryId:0000}";
        if (_Description.Alive()) _Description.Value = $"{row.disp1}\n{row.disp2}";
    }
}
