namespace Tomoshibi;

/// <summary>The player's cards, of which one or several are picked to be fused. They are numbered as they were picked.</summary>
public abstract class MemoriaSelectMaterialListView : MemoriaListPage
{
    /// <summary>Picked on this visit; only the decision makes them the materials.</summary>
    protected List<Memorial> _NowSelectMemoriaList = [];

    public override MemoriaFilterList List => Cache.MemoriaList;

    /// <summary>How many can be picked. A single one gives way to the next.</summary>
    protected virtual int Capacity => MemoriaEnhanceMenuView.MaxMaterials;

    protected static MenuGameData Cache => MenuGameData.Instance!;

    protected static Memorial? Base => Cache.SelectedMemoria;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _NowSelectMemoriaList = [.. Cache.SelectedMaterialMemoriaList];
        UpdateInfo();
        base.BeginPageIn(thisMoniker, prevMoniker);
    }

    public override void OnButtonSelect(Memorial memoria)
    {
        if (_NowSelectMemoriaList.RemoveAll(card => card.id == memoria.id) == 0)
        {
            if (!CanPick(memoria)) return;

            if (Capacity == 1) _NowSelectMemoriaList.Clear();
            _NowSelectMemoriaList.Add(memoria);
        }

        UpdateInfo();
        UpdateMarks();
    }

    public override MemoriaMark MarkOf(Memorial memoria)
    {
        var number = _NowSelectMemoriaList.FindIndex(card => card.id == memoria.id) + 1;
        return new(IsChosen: number > 0, IsMasked: number == 0 && !CanPick(memoria), Number: number,
            Note: memoria.id == Base?.id ? "ベース選択中" : memoria.protect > 0 ? "ロック中" : null);
    }

    /// <summary>A card that was locked meanwhile is put back.</summary>
    public override void Callback_UpdateMemoriaLock()
    {
        _NowSelectMemoriaList = [.. _NowSelectMemoriaList.Select(static card => MemoriaManager.GetMemoria(card.id)).OfType<Memorial>().Where(static card => card.protect < 1)];
        UpdateInfo();
        base.Callback_UpdateMemoriaLock();
    }

    public void OnButton_Decision()
    {
        Cache.SelectedMaterialMemoriaList = [.. _NowSelectMemoriaList];
        OnBackMenu();
    }

    public void OnButton_SelectCancel()
    {
        _NowSelectMemoriaList.Clear();
        UpdateInfo();
        UpdateMarks();
    }

    /// <summary>What is worn comes first, and before it the card that was picked first.</summary>
    protected override IEnumerable<Memorial> Arrange(List<Memorial> sorted) =>
        sorted.OrderBy(card => card.id == _NowSelectMemoriaList.FirstOrDefault()?.id ? 0 : MemoriaManager.IsEquippedMemoria(card) ? 1 : 2);

    protected virtual bool CanPick(Memorial memoria) =>
        memoria.protect < 1 && memoria.id != Base?.id && (Capacity == 1 || _NowSelectMemoriaList.Count < Capacity);

    /// <summary>Other cards are picked now.</summary>
    protected virtual void UpdateInfo()
    {
    }
}
