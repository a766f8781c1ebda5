namespace Tomoshibi;

/// <summary>A page that its host knows from the beginning. Stands on a node of its own, which the host switches off.</summary>
public sealed class StaticWindowMoniker : WindowMoniker
{
    public WinMoniker m_Moniker = null!;
    public WindowControl m_Control = null!;

    public override WinMoniker Moniker() => m_Moniker;

    public override WindowControl Control() => m_Control;
}
