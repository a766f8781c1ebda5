using System.Text.Json;

namespace Tomoshibi;

/// <summary>
/// Small operations that screens all over the game share. Plain copies and new parents are the engine's:
/// <see cref="Node.Copy"/>, <see cref="Node.SetParent"/>.
/// </summary>
public static partial class Util
{
    /// <summary>Keeps a whole value as JSON text among the player's settings, and saves them.</summary>
    public static void SetPlayerPrefsObject<T>(string key, T obj)
    {
        PPlayerPrefs.SetString(key, JsonMapper.ToJson(obj));
        PPlayerPrefs.Save();
    }

    /// <summary>The type's default value when the key is absent or its text is not that of a <typeparamref name="T"/>.</summary>
    public static T? GetPlayerPrefsObject<T>(string key)
    {
        var json = PPlayerPrefs.GetString(key, "");
        if (json.Length == 0) return default;

        try
        {
            return JsonMapper.FromJson<T>(json);
        }
        catch (JsonException exception)
        {
            Log.Warning($"The setting {key} is no {typeof(T).Name}: {exception.Message}");
            return default;
        }
    }

    public static bool IsExistPlayerPrefsObject<T>(string key) => PPlayerPrefs.GetString(key, "").Length > 0;

    public static void Swap<T>(ref T a, ref T b) => (a, b) = (b, a);

    public static void Swap<T>(ref List<T>? list, int index1, int index2)
    {
        if (list is null || list.Count == 0) return;
        (list[index1], list[index2]) = (list[index2], list[index1]);
    }

    /// <summary>Runs a callback: an exception in it is logged, and the caller goes on.</summary>
    public static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>
    /// For services of which there is one, as they come up: the first registers itself and survives scene changes, a
    /// later copy removes its object and answers false.
    /// </summary>
    public static bool RegisterSingleton<T>(T service, ref T? instance) where T : Component
    {
        if (instance.Alive())
        {
            // Until it is gone, a search by name must find the service that stays.
            service.Node.Name += "_destroy";
            service.Node.Destroy();
            return false;
        }

        instance = service;
        service.Node.Persistent = true;
        return true;
    }
}
