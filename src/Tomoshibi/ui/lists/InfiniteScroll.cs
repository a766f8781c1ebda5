namespace Tomoshibi;

/// <summary>
/// A list of any length that needs only a few rows: those that scroll out at one end come in again at the other, with new
/// data. It doesn't know where the data end; <see cref="ItemScrollLimited"/> does.
/// </summary>
public class InfiniteScroll : ScrollContent
{
    public delegate void OnItemPositionChange(int index, Node row);

    public int instantateItemCount = 9;

    // The row with index i is always the one at i modulo their number.
    UINode[] itemList = [];
    int currentItemNo;

    /// <summary>A row has come to a new place and must show what belongs there.</summary>
    public event OnItemPositionChange? onUpdateItem;

    /// <summary>Makes the rows anew.</summary>
    public void InitCall()
    {
        BecomeContent();
        foreach (var row in itemList) row.Destroy();
        itemList = itemPrototype.Alive() ? new UINode[Math.Max(0, instantateItemCount)] : [];
        if (itemPrototype.Alive()) itemPrototype.Active = false;
        currentItemNo = 0;

        var setups = Node.Components.OfType<IInfiniteScrollSetup>().ToArray();
        for (var i = 0; i < itemList.Length; i++)
        {
            var row = (UINode)itemPrototype!.Copy(Node);
            row.Name = $"{i}";
            itemList[i] = row;
            Place(row, i);
            row.Active = true;
            foreach (var setup in setups) setup.OnUpdateItem(i, row);
        }

        foreach (var setup in setups) setup.OnPostSetupItems();
    }

    /// <summary>Has all rows filled again, for data that have changed.</summary>
    public void ReFresh()
    {
        for (var i = 0; i < itemList.Length; i++) onUpdateItem?.Invoke(currentItemNo + i, RowOf(currentItemNo + i));
    }

    public void ScrollReset() => JumpTo(0);

    /// <param name="scrolled">How many rows have left the view at its start.</param>
    /// <returns>The index that the first row should show.</returns>
    protected virtual int FirstItem(float scrolled) =>
        // Two rows of play, so that a finger that trembles moves none.
        Math.Clamp(currentItemNo, (int)MathF.Ceiling(scrolled - 2), (int)MathF.Floor(scrolled));

    protected override void OnStarted() => InitCall();

    // After everything that moves the content, so that no gap is ever drawn.
    protected override void OnLateFrame()
    {
        if (itemList.Length == 0 || itemScale <= 0) return;

        var first = FirstItem(-anchoredPosition / itemScale);
        // What flew past within the frame is not filled at all.
        currentItemNo = Math.Clamp(currentItemNo, first - itemList.Length, first + itemList.Length);
        while (currentItemNo < first) Show(currentItemNo++ + itemList.Length);
        while (currentItemNo > first) Show(--currentItemNo);
    }

    void Show(int index)
    {
        var row = RowOf(index);
        Place(row, index);
        onUpdateItem?.Invoke(index, row);
    }

    void Place(UINode row, int index)
    {
        var offset = index * itemScale;
        row.AnchoredPosition = direction == Direction.Horizontal ? new(offset, 0) : new(0, -offset);
    }

    UINode RowOf(int index)
    {
        var place = index % itemList.Length;
        return itemList[place < 0 ? place + itemList.Length : place];
    }
}
