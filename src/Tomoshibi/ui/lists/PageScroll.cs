namespace Tomoshibi;

/// <summary>
/// Beside an <see cref="InfiniteScroll"/> whose rows are pages: draws the list to the nearest page when no finger holds it.
/// </summary>
public class PageScroll : Component
{
    /// <summary>In each frame the list moves by the way that is left, divided by this.</summary>
    public float _ScrollRate = 10;

    int? _AfterIndex;

    protected InfiniteScroll List => Node.Get<InfiniteScroll>()!;

    /// <summary>Whether the list is calm enough to be drawn to a page.</summary>
    protected virtual bool IsCalm => true;

    /// <summary>A touch takes back the move to a page; otherwise only a drag does.</summary>
    protected virtual bool StopsAtTouch => true;

    /// <summary>The page that is shown.</summary>
    public int GetScrollIndex() => List.NearestItem;

    public void OnMoveNext() => SetAutoScroll(GetScrollIndex() + 1);

    public void OnMovePrev() => SetAutoScroll(GetScrollIndex() - 1);

    /// <summary>Has the list glide to a page.</summary>
    public void SetAutoScroll(int index) => _AfterIndex = List.Reachable(index);

    protected override void OnFrame()
    {
        if (List.View is not { } view) return;

        // A player who drags the list wants another page than the one it glides to.
        if (view.IsDragging) _AfterIndex = null;
        if (IsFingerInput())
        {
            if (StopsAtTouch) _AfterIndex = null;
            return;
        }

        if (_AfterIndex is { } page) MoveTo(page, view);
        else if (IsCalm) MoveTo(GetScrollIndex(), view);
    }

    static bool IsFingerInput()
    {
        foreach (var touch in Input.Touches)
            if (touch.IsDown) return true;
        return false;
    }

    void MoveTo(int page, ScrollView view)
    {
        var list = List;
        var end = -page * list.itemScale;
        var way = end - list.anchoredPosition;
        if (way == 0)
        {
            _AfterIndex = null;
            return;
        }

        view.Stop();
        list.anchoredPosition = MathF.Abs(way) > 1 ? list.anchoredPosition + way / _ScrollRate : end;
    }
}
