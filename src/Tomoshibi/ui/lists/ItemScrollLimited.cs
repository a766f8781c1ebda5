namespace Tomoshibi;

/// <summary>Tells an <see cref="InfiniteScroll"/> how many items there are, and its rows what to show.</summary>
public class ItemScrollLimited : Component, IInfiniteScrollSetup
{
    public int ItemMax = 30;

    /// <summary>Room after the last item.</summary>
    public int _CorrectionSize;

    Routine? _CoTweenScroll;
    float _start;

    /// <summary>How far the list has moved: a page that is opened again can go on from there.</summary>
    public float Scrolled => List.anchoredPosition;

    InfiniteScroll List => Node.Get<InfiniteScroll>()!;

    /// <summary>What happens at the ends.</summary>
    protected virtual ScrollMovement Movement => ScrollMovement.Elastic;

    /// <summary>How many items the list can scroll by.</summary>
    protected virtual int ScrolledItems => ItemMax;

    public void OnPostSetupItems()
    {
        List.onUpdateItem -= OnUpdateItem;
        List.onUpdateItem += OnUpdateItem;
        if (List.View is { } view) view.Movement = Movement;
        List.SetLength(List.itemScale * ScrolledItems + _CorrectionSize);
        List.anchoredPosition = _start;
    }

    public void OnUpdateItem(int itemCount, Node obj)
    {
        // Rows without data are hidden.
        if (obj.GetInChildren<ScrollItem>(includeInactive: true) is { } row) row.CallUpdate(itemCount);
        else Log.Warning("スクリプト指定エラー:ScrollItem");
    }

    public void InitCall() => List.InitCall();

    public void ReFresh() => List.ReFresh();

    public void ScrollReset() => List.ScrollReset();

    public void SetScroll(int index) => List.JumpTo(index);

    /// <summary>The data have changed.</summary>
    /// <param name="scrolled">Where the list begins.</param>
    public void RefreshAll(int maxItem, float scrolled = 0)
    {
        (ItemMax, _start) = (maxItem, scrolled);
        OnPostSetupItems();
        ReFresh();
    }

    /// <summary>Glides until an item lies at the start of the view.</summary>
    public void SetTweenScroll(int index, float duration)
    {
        StopRoutine(_CoTweenScroll);
        _CoTweenScroll = StartRoutine(Glide(-index * List.itemScale, duration));
    }

    IEnumerator Glide(float end, float duration)
    {
        var steps = Time.TargetFrameRate * duration;
        var step = (end - List.anchoredPosition) / steps;
        for (; steps > 1; steps--)
        {
            List.anchoredPosition += step;
            yield return Wait.FixedStep;
        }

        List.anchoredPosition = end;
    }
}
