namespace Tomoshibi.Gallery;

/// <summary>Lets the gallery have the game's icons and sounds without a server: from the folder that the server has them from.</summary>
static class ShippedServer
{
    public static void Open(Action onOpen)
    {
        ServerAddress.AssetServerAddress = ServerAddress.ScenarioAssetServerAddress =
            new Uri(Path.Combine(Files.Shipped, "server") + "/").AbsoluteUri;
        AssetBundleController.instance.StartRoutine(AssetBundleDB.Init(_ => onOpen()));
    }
}
