namespace Tomoshibi;

/// <summary>Reads what the game needs before it knows any server: assets in bundles of their own beside the program.</summary>
static class ShippedAsset
{
    static readonly Dictionary<string, Bundle> s_begun = [];

    /// <summary>Has the asset decoded while frames go on, so that reading it takes less time.</summary>
    public static void Begin<T>(string name) where T : class
    {
        if (s_begun.ContainsKey(name) || Open(name) is not { } bundle) return;

        s_begun[name] = bundle;
        _ = bundle.Load<T>(name);
    }

    /// <summary>Lets go of what was begun, and is not needed after all.</summary>
    public static void Forget(string name)
    {
        if (s_begun.Remove(name, out var bundle)) bundle.Close();
    }

    /// <summary>Null when the file is missing or damaged; the log says which.</summary>
    public static T? Read<T>(string name) where T : class
    {
        if (!s_begun.Remove(name, out var bundle)) bundle = Open(name);
        var asset = bundle?.Read<T>(name);
        bundle?.Close();
        return asset;
    }

    static Bundle? Open(string name)
    {
        var path = Path.Combine(Files.Shipped, name + ".bundle");
        try
        {
            return Bundle.Open(name, File.ReadAllBytes(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"{path} can't be read: {exception.Message}");
            return null;
        }
    }
}
