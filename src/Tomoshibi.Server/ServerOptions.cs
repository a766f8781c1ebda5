namespace Tomoshibi.Server;

/// <summary>What one run of the server needs to know.</summary>
public sealed record ServerOptions
{
    /// <summary>Accounts, sessions and the server's certificate. Made when missing.</summary>
    public required string DataFolder { get; init; }

    /// <summary>What the content program made: the master archive and the bundles.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Of the game's own calls; 0 takes any free one. The content gets the next free one.</summary>
    public int Port { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;
}
