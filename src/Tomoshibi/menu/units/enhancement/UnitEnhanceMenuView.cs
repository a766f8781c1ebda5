/*
 * Runs the enhancement page. Taps change the item window's list, and its UpdateAll must follow
 * each change, for it hands the added experience to the unit window and redraws both. Once the
 * price is agreed to, OnButtonEnhance posts the chosen ids, and the answer starts
 * EnhancePerformance, which at its end calls Init to read the grown unit and empty the choice.
 */
namespace Tomoshibi;

/// <summary>Feeds quartz to a unit, for gold.</summary>
public sealed partial class UnitEnhanceMenuView : SubPageContent
{
    public FigurePicture _Figure = null!;
    public UnitEnhanceUnitWindow _EnhanceUnitWindow = null!;
    public UnitEnhanceItemWindow _EnhanceItemWindow = null!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Init();
        _Figure.Show(_EnhanceUnitWindow.TargetUnit);
    }

    public override void EndPageOut(WinMoniker thisMoniker) => _Figure.Clear();

    /// <summary>An enhancement that had no answer may have been made. If the unit hasn't grown, the chosen quartz stay.</summary>
    public override void OnRefresh()
    {
        // Reading the unit again now would restart the gauge in the middle of the growth;
        // EndPerformance reads it anyway.
        if (_LvUpInputLock.Active) return;

        var before = _EnhanceUnitWindow.TargetUnit;
        _EnhanceUnitWindow.Init();
        var unit = _EnhanceUnitWindow.TargetUnit;
        if ((unit.id, unit.level, unit.exp) != (before.id, before.level, before.exp)) _EnhanceItemWindow.Init();
        _EnhanceItemWindow.UpdateAll();
    }

    public void OnButtonSelectQuartz(UnitEnhanceItemCell cell)
    {
        _EnhanceItemWindow.Add(cell.Quartz!);
        _EnhanceItemWindow.UpdateAll();
    }

    public void OnButtonRemoveQuartz(UnitEnhanceItemCell cell)
    {
        // Chosen cells show the list in its own order, so a cell's place is the list index.
        _EnhanceItemWindow.RemoveQuartz(Array.IndexOf(_EnhanceItemWindow._UseQuartzs, cell));
        _EnhanceItemWindow.UpdateAll();
    }

    public void OnButtonClearQuartz()
    {
        _EnhanceItemWindow.Init();
        _EnhanceItemWindow.UpdateAll();
    }

    public void OnButtonConfirmEnhance() => UnitMaterialDialog.Open(
        UnitMaterialDialog.Enhance, Node, nameof(OnButtonEnhance), _EnhanceItemWindow.PickedAmounts, _EnhanceItemWindow.GetTotalUseGold());

    /// <summary>The player agrees to the price.</summary>
    [Handler]
    public void OnButtonEnhance(int _)
    {
        var (unit, quartz) = (_EnhanceUnitWindow.TargetUnit, _EnhanceItemWindow.PickedIds);
        InputLock.Lock(MenuNetworkManager.Post_UnitFusion(unit.id, quartz, answer =>
        {
            MainMenuController.Instance?.RefreshHeader();
            // The page's unit still has its old level here, so a higher one in UnitManager means a
            // level-up.
            if (this.Alive()) StartRoutine(EnhancePerformance(quartz.Length, answer.success_type, UnitManager.GetUnit(unit.id)?.level > unit.level));
        }));
    }

    void Init()
    {
        _EnhanceUnitWindow.Init();
        _EnhanceItemWindow.Init();
        _EnhanceItemWindow.UpdateAll();
    }
}
