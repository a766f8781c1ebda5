namespace Tomoshibi;

/// <summary>The server that the game talks to: its name, its addresses and how it is spoken to.</summary>
public static class ServerAddress
{
    /// <summary>Names the server in the keys of what is kept per server, such as the account.</summary>
    public static string ServerID { get; set; } = "";

    // All end with a slash.
    public static string APIServerAddress { get; set; } = "";
    public static string AssetServerAddress { get; set; } = "";
    public static string ScenarioAssetServerAddress { get; set; } = "";

    /// <summary>The master data comes as an archive instead of inline.</summary>
    public static bool UseMessagePack { get; set; }
}
