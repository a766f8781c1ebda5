namespace Tomoshibi;

/// <summary>The parts of a screen's list, for the screen to reach them.</summary>
public sealed class ScrollListManager : Component
{
    public ScrollView _ScrollRect = null!;
    public Scrollbar? _ScrollBar;
    public InfiniteScroll _InfiniteScroll = null!;
    public ItemScrollLimited _LimitedController = null!;
}
