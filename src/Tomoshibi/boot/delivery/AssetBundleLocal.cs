using System.Text.Json;

namespace Tomoshibi;

/// <summary>The bundles that came with the game: names, and beside them the hashes under which the cache keeps them.</summary>
public sealed class AssetBundleLocal
{
    public const string FileName = "AssetBundleLocal.json";

    public string[] assetBundleNames = [];

    /// <summary>32 hexadecimal digits each.</summary>
    public string[] assetBundleHashes = [];

    /// <summary>The shipped list; null when there is none that can be used.</summary>
    public static AssetBundleLocal? Load()
    {
        try
        {
            return FromJson(File.ReadAllText(Path.Combine(Files.Shipped, FileName)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"{FileName} can't be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>Null when the text is no such list, or its two halves don't fit together.</summary>
    public static AssetBundleLocal? FromJson(string json) =>
        JsonMapper.FromJson<AssetBundleLocal>(json) is { assetBundleNames: { } names, assetBundleHashes: { } hashes } list && names.Length == hashes.Length
            ? list
            : null;

    public string ToJson() => JsonMapper.ToJson(this);
}
