namespace Tomoshibi;

/// <summary>
/// Shows one of its pages. A request for another one lets the present page leave first, and then the new one come in, a
/// step in each frame; of several requests the last one counts.
/// </summary>
public sealed class WindowHost : Component
{
    // Seconds by which pages move on in one frame at most: they would jump after a stall.
    const float LongestStep = 1 / 15f;

    readonly Dictionary<string, StaticWindowMoniker> m_StaticWindows = [];
    WindowMoniker? m_Current;
    WindowMoniker? m_Next;
    WindowMoniker? m_PageOut;
    WindowMoniker? m_PageIn;
    bool m_SkipTransition;

    /// <summary>The page that was there before a change, until the new one has arrived.</summary>
    public WinMoniker? CurrentMoniker() => m_Current?.Moniker();

    /// <summary>The page that was asked for, until it has arrived.</summary>
    public WinMoniker? NextMoniker() => m_Next?.Moniker();

    /// <param name="skipTransition">The pages change without moving.</param>
    public void NextWindow(WinMoniker wm, bool skipTransition = false)
    {
        if (SearchStaticWindow(wm) is not { } entry)
        {
            Log.Error($"{this} has no page \"{wm.Address}\".");
            return;
        }

        m_SkipTransition = skipTransition;
        if (m_Current is null) m_Current = entry;
        else if (m_Next is not null || entry != m_Current) m_Next = entry;
    }

    public WindowMoniker? SearchStaticWindow(WinMoniker wm) => m_StaticWindows.GetValueOrDefault(wm.Address);

    public void SendPageMessage(string message) => m_Current?.Control().SendPageMessage(message, m_Current.Moniker());

    public void OnBackMenu() => m_Current?.Control().OnBackMenu();

    /// <summary>While pages change, the one that is seen answers.</summary>
    public void OnLeave(Action leave)
    {
        if ((m_PageOut ?? m_PageIn ?? m_Current) is { } shown) shown.Control().OnLeave(leave);
        else leave();
    }

    public void OnRefresh() => m_Current?.Control().OnRefresh();

    protected override void OnCreated()
    {
        foreach (var entry in Node.GetAllInChildren<StaticWindowMoniker>())
        {
            if (!m_StaticWindows.TryAdd(entry.m_Moniker.Address, entry))
                Log.Error($"Moniker Address Collision : {entry.m_Moniker.Address}");
            entry.Node.Active = false;
        }
    }

    protected override void OnFrame()
    {
        var dt = MathF.Min(Time.Delta, LongestStep);
        if (m_PageOut is null && m_PageIn is null && m_Next is not null) Turn(m_Current!, m_Next);
        if (m_PageOut is not null && !Leave(m_PageOut, dt)) return;
        if (m_PageIn is not null) Arrive(m_PageIn, dt);
    }

    void Turn(WindowMoniker from, WindowMoniker to)
    {
        (m_PageOut, m_PageIn) = (from, to);
        from.Control().BeginPageOut(from.Moniker(), to.Moniker());
    }

    bool Leave(WindowMoniker page, float dt)
    {
        if (!page.Control().PageOut(dt, page.Moniker(), m_SkipTransition)) return false;

        page.Control().EndPageOut(page.Moniker());
        // A page that fails to open would otherwise be built again in each frame.
        m_PageOut = null;
        m_PageIn!.Control().BeginPageIn(m_PageIn.Moniker(), page.Moniker());
        return true;
    }

    void Arrive(WindowMoniker page, float dt)
    {
        var hasArrived = page.Control().PageIn(dt, page.Moniker(), m_SkipTransition);
        if (!hasArrived && (m_Next == page || page.Control().isNeedToPageOut(page.Moniker(), m_Next!.Moniker()))) return;

        page.Control().EndPageIn(page.Moniker());
        // In EndPageIn the page may have asked for another one.
        if (m_Next == page) (m_Current, m_PageIn, m_Next) = (page, null, null);
        else Turn(page, m_Next!);
    }
}
