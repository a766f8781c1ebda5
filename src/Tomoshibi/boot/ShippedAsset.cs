namespace Tomoshibi;

/// <summary>Reads what the game needs before it knows any server: assets in bundles of their own beside the program.</summary>
static class ShippedAsset
{
    /// <summary>Null when the file is missing or damaged; the log says which.</summary>
    public static T? Read<T>(string name) where T : class
    {
        var path = Path.Combine(Files.Shipped, name + ".bundle");
        try
        {
            return Bundle.ReadOne<T>(name, File.ReadAllBytes(path));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"{path} can't be read: {e.Message}");
            return null;
        }
    }
}
