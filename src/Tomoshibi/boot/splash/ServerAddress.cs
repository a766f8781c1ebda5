namespace Tomoshibi;

/// <summary>The server that the game talks to, and what its first answer said about features and versions.</summary>
/// <remarks>
/// Where the servers are is a setting: each line of the text resource "Servers" holds a server's name, its address, and
/// the fingerprint of its certificate if no authority vouches for it. A server that it does not name is played by the
/// stand-in on this machine.
/// </remarks>
public static class ServerAddress
{
    /// <summary>Names the server in the keys of what is kept per server, such as the account.</summary>
    public static string ServerID { get; set; } = "";

    // All end with a slash. No asset address means that no server is chosen yet.
    public static string APIServerAddress { get; set; } = "";
    public static string AssetServerAddress { get; set; } = "";
    public static string ScenarioAssetServerAddress { get; set; } = "";

    public static string AssetDirPostfix { get; private set; } = "";

    /// <summary>The master data comes as an archive instead of inline.</summary>
    public static bool UseMessagePack { get; set; }

    /// <summary>Cleared in builds for testers.</summary>
    public static bool noDebug { get; set; } = true;

    /// <summary>This client is newer than the server allows, and talks to the next one.</summary>
    public static bool inNextServer { get; set; }

    public static bool disableCustomerReviewFlag { get; set; }
    public static bool disableCustomerRewardFlag { get; set; }
    public static bool disableFriendInviteFlag { get; set; }
    public static bool disableSerialFlag { get; set; }
    public static bool disableTutorialShortcut { get; set; }

    public static long MaintenanceID { get; set; }

    /// <summary>Unfinished battles of another id can't be resumed.</summary>
    public static long ContinueID { get; set; }

    public static long CachePurgeID { get; set; }

    public static bool disableCustomerReview => inNextServer || disableCustomerReviewFlag;
    public static bool disableCustomerReward => inNextServer || disableCustomerRewardFlag;
    public static bool disableFriendInvite => inNextServer || disableFriendInviteFlag;
    public static bool disableSerial => inNextServer || disableSerialFlag;

    /// <summary>Forgets the server. What its answers said stays.</summary>
    public static void Init()
    {
        (ServerID, APIServerAddress, AssetServerAddress, ScenarioAssetServerAddress) = ("", "", "", "");
        (AssetDirPostfix, UseMessagePack) = ("", false);
    }

    public static void SetDefaultServer10(string dirPostfix) => Choose("server1", dirPostfix);

    public static void SetDefaultServer11(string dirPostfix) => Choose("server1.1", dirPostfix);

    public static void SetDefaultServer12(string dirPostfix) => Choose("server1.2", dirPostfix);

    public static void SetDefaultServer2(string dirPostfix) => Choose("server2.0", dirPostfix);

    public static void SetDefaultServer31(string dirPostfix) => Choose("server3.1", dirPostfix);

    public static void SetDefaultServer4(string dirPostfix) => Choose("server4.0.2", "");

    public static void SetDefaultServer5(string dirPostfix) => Choose("server5.0", "");

    public static void SetLocalHost(string dirPostfix) => Choose("localhost", "");

    static void Choose(string name, string dirPostfix)
    {
        var (host, certificate) = Find(name) ?? (LocalServer.Current?.Root ?? "", LocalServer.Current?.Certificate);
        Web.TrustedCertificate = certificate;
        ServerID = name;
        APIServerAddress = host + "index.php/";
        AssetServerAddress = ScenarioAssetServerAddress = host;
        (AssetDirPostfix, UseMessagePack) = (dirPostfix, true);
    }

    static (string Address, string? Certificate)? Find(string name)
    {
        foreach (var line in (TextResources.Load("Servers") ?? "").Split('\n'))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words is [var server, var address, ..] && server == name) return (address, words.ElementAtOrDefault(2));
        }

        return null;
    }
}
