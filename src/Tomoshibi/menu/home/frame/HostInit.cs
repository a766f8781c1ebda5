namespace Tomoshibi;

/// <summary>Gives a host its first page, which is there without coming in.</summary>
public sealed class HostInit : Component
{
    public WindowHost m_Host = null!;
    public WindowMoniker? m_InitMoniker;

    protected override void OnStarted()
    {
        if (m_InitMoniker.Alive()) m_Host.NextWindow(m_InitMoniker.Moniker());
    }
}
