namespace Tomoshibi;

/// <summary>Names of the assets in the content bundles.</summary>
public static class ResourceNames
{
    public static string BGM(int id) => $"BGM{id:000000}";

    public static string SE(string name) => name;

    public static string Voice(string name) => name;
}
