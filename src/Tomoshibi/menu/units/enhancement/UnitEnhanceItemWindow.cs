namespace Tomoshibi;

/// <summary>The quartz on the enhancement page: those that the player has, those chosen, and what they give and cost.</summary>
public sealed class UnitEnhanceItemWindow : Component
{
    /// <summary>The most pieces that one enhancement takes.</summary>
    public int _MaxQuartzNum = 10;

    public Text _GetExp_Number = null!;
    public Text _UseGold_Number = null!;
    public Text _HaveGold_Number = null!;
    public Button _ButtonEnhance = null!;

    /// <summary>Why the unit can't be strengthened now.</summary>
    public Text _Reason = null!;

    public Button _ButtonRemove = null!;

    /// <summary>The sizes of quartz, small ones first.</summary>
    public UnitEnhanceItemCell[] _IconQuartzs = [];

    /// <summary>The chosen pieces in the order in which they were tapped.</summary>
    public UnitEnhanceItemCell[] _UseQuartzs = [];

    public UnitEnhanceUnitWindow _EnhanceUnitWindow = null!;

    readonly List<MstItem.Param> _ItemList = [];

    /// <summary>What is sent: the small pieces first, whatever the order of the taps.</summary>
    public int[] PickedIds => [.. _ItemList.OrderBy(static quartz => quartz.param3).Select(static quartz => quartz.id)];

    /// <summary>The chosen pieces by kind.</summary>
    public IEnumerable<(int Item, int Amount)> PickedAmounts => PickedIds.CountBy(static id => id).Select(static kind => (kind.Key, kind.Value));

    /// <summary>Nothing is chosen.</summary>
    public void Init()
    {
        _ItemList.Clear();
        foreach (var item in MstItem.instance.list)
            if (item.subType == ItemSubType.Quartz && item.param3 >= 1 && item.param3 <= _IconQuartzs.Length) _IconQuartzs[item.param3 - 1].Set(item);
    }

    public void Add(MstItem.Param quartz)
    {
        if (_ItemList.Count < _MaxQuartzNum && GetHaveQuartzAmount(quartz) > 0) _ItemList.Add(quartz);
    }

    public void RemoveQuartz(int index)
    {
        if (index >= 0 && index < _ItemList.Count) _ItemList.RemoveAt(index);
    }

    public int GetTotalQuartzExp() => _ItemList.Sum(static quartz => quartz.param);

    public int GetTotalUseGold() => UserManager.GetEnhanceCost(_EnhanceUnitWindow.TargetUnit, _ItemList);

    public bool IsCheckGoldCostOver() => Player.GetUser()!.zec < GetTotalUseGold();

    public void UpdateAll()
    {
        _EnhanceUnitWindow.AddExp = GetTotalQuartzExp();
        _EnhanceUnitWindow.UpdateAll();
        UpdateQuartz();
        UpdateButtons();
        UpdateTexts();
    }

    /// <summary>How many of the size are left to choose.</summary>
    int GetHaveQuartzAmount(MstItem.Param quartz) => ItemManager.GetHavingAmount(quartz.id) - _ItemList.Count(quartz.Equals);

    void UpdateQuartz()
    {
        var canGrow = _EnhanceUnitWindow.WorkUnit.level < MstUnit.instance.Search(_EnhanceUnitWindow.WorkUnit.mst_id)?.levelCap;
        foreach (var cell in _IconQuartzs)
            if (cell.Quartz is { } quartz && GetHaveQuartzAmount(quartz) is var amount) cell.SetAmount(amount, canGrow && amount > 0);
        for (var i = 0; i < _UseQuartzs.Length; i++) _UseQuartzs[i].Set(_ItemList.ElementAtOrDefault(i));
    }

    void UpdateButtons()
    {
        _ButtonRemove.Interactable = _ItemList.Count > 0;
        _Reason.Value = GetReason(_EnhanceUnitWindow.TargetUnit);
        _ButtonEnhance.Interactable = _Reason.Value.Length == 0;
    }

    string GetReason(Unit unit)
    {
        if (unit.level >= UnitManager.GetMaxLevel(UnitManager.GetRarity(unit.mst_id)))
            return UnitManager.IsEvolutionMax(unit.mst_id) ? "最大レベルです" : "最大レベルです。進化すると、また成長できます";

        return _ItemList.Count == 0 ? "水晶をえらんでください" : IsCheckGoldCostOver() ? "雲嶺ポイントが足りません" : "";
    }

    void UpdateTexts()
    {
        _GetExp_Number.Value = $"{GetTotalQuartzExp():N0}";
        _UseGold_Number.Value = $"{GetTotalUseGold():N0}";
        _UseGold_Number.Color = IsCheckGoldCostOver() ? Theme.Missing : Color.White;
        _HaveGold_Number.Value = $"{UserManager.Format_Zec:N0}";
    }
}
