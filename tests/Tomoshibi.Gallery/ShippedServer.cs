namespace Tomoshibi.Gallery;

/// <summary>Lets the gallery have the game's icons and sounds without a server: from the folder that the server has them from.</summary>
static class ShippedServer
{
    public static void Open(Action onOpen)
    {
        var address = new Uri(Path.Combine(Files.Shipped, "server") + "/").AbsoluteUri;
        AssetBundleDB.BaseDownloadingURL = address + "assetbundles/";
        AssetBundleDB.BaseScenarioDownloadingURL = address;
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(_ => onOpen()));
    }
}
