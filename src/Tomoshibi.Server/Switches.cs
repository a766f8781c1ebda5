namespace Tomoshibi.Server;

/// <summary>Trouble on demand, to see how the client bears it. Typed into the server's console, or set by tests.</summary>
public sealed class Switches
{
    int _drops;

    /// <summary>Every call is refused with the maintenance error.</summary>
    public bool Maintenance { get; set; }

    /// <summary>The boot check says that there is maintenance.</summary>
    public bool MaintenanceNotice { get; set; }

    /// <summary>The oldest and the newest client that may play.</summary>
    public string ClientVersions { get; set; } = "1.0.0..9.9.9";

    /// <summary>The test menu may hand out goods.</summary>
    public bool DebugGoods { get; set; }

    /// <summary>Content files answer that the server is overloaded.</summary>
    public bool FilesOverloaded { get; set; }

    /// <summary>The next call is answered and kept, but its answer never leaves the server.</summary>
    public void DropNextAnswer() => Interlocked.Increment(ref _drops);

    internal bool TakeDrop()
    {
        if (Volatile.Read(ref _drops) == 0) return false;

        Interlocked.Decrement(ref _drops);
        return true;
    }
}
