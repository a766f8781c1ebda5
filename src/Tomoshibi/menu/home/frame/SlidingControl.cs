namespace Tomoshibi;

/// <summary>
/// Moves a page along one line, between its place and one out of sight. It does so even if the page throws, as the player would
/// otherwise be stuck there.
/// </summary>
/// <param name="leaving">The spring that takes the page away.</param>
/// <param name="arriving">The spring that brings it.</param>
public abstract class SlidingControl(PositionSpring leaving, PositionSpring arriving) : WindowControl
{
    public SubPageContent? m_Content;

    /// <summary>Where the page stands while it is away.</summary>
    protected abstract float Away { get; }

    /// <summary>How far from its place the page is now.</summary>
    protected abstract float Offset { get; set; }

    public override bool isNeedToPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => false;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        Offset = Away;
        Show(true);
        arriving.Reset();
        Util.Guard(() => m_Content?.BeginPageIn(thisMoniker, prevMoniker));
    }

    public override bool PageIn(float dt, WinMoniker thisMoniker, bool skipTransition) => Move(arriving, 0, dt, skipTransition);

    public override void EndPageIn(WinMoniker thisMoniker) => Util.Guard(() => m_Content?.EndPageIn(thisMoniker));

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker)
    {
        leaving.Reset();
        Util.Guard(() => m_Content?.BeginPageOut(thisMoniker, nextMoniker));
    }

    public override bool PageOut(float dt, WinMoniker thisMoniker, bool skipTransition) => Move(leaving, Away, dt, skipTransition);

    public override void EndPageOut(WinMoniker thisMoniker)
    {
        Show(false);
        Util.Guard(() => m_Content?.EndPageOut(thisMoniker));
    }

    public override void OnRefresh() => m_Content?.OnRefresh();

    /// <summary>Shows what only a page on the screen needs, or hides it.</summary>
    protected abstract void Show(bool isOn);

    bool Move(PositionSpring spring, float target, float dt, bool skipTransition)
    {
        Offset = spring.Update(target, Offset, dt, skipTransition);
        return spring.Snapped;
    }
}
