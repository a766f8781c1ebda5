namespace Tomoshibi;

/// <summary>Lets a fling run until it is slow, and tells when another page is shown.</summary>
public sealed class PageScroll_2 : PageScroll
{
    /// <summary>Units a frame.</summary>
    const float CalmSpeed = 10;

    public Signal<PageScroll_2> _OnChangeCurrentElement = new();

    float _OldPosition;
    int _OldIndex;

    // A finger that lifts may rest for a frame although it flings.
    protected override bool IsCalm =>
        MathF.Abs(List.anchoredPosition - _OldPosition) <= CalmSpeed
        && List.View!.Velocity.Length() * Time.UnscaledDelta <= CalmSpeed;

    protected override bool StopsAtTouch => false;

    protected override void OnFrame()
    {
        base.OnFrame();
        _OldPosition = List.anchoredPosition;
        var index = GetScrollIndex();
        if (index == _OldIndex) return;

        _OldIndex = index;
        _OnChangeCurrentElement.Invoke(this);
    }
}
