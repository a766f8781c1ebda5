namespace Tomoshibi;

/// <summary>Names one page of a host, and what shows it.</summary>
public abstract class WindowMoniker : Component
{
    public abstract WinMoniker Moniker();

    public abstract WindowControl Control();
}
