/*
 * Turns ids into asset names by zero-padding them to at least six digits, and passes sound names
 * through unchanged.
 */
namespace Tomoshibi;

/// <summary>Names of the assets in the content bundles.</summary>
public static class ResourceNames
{
    /// <summary>
    /// Id 42 gives BGM000042; longer ids keep all digits.
    /// </summary>
    public static string BGM(int id) => $"BGM{id:000000}";

    public static string SE(string name) => name;

    public static string Voice(string name) => name;

    public static string UnitIcon(int seriesId) => $"UnitIcon{seriesId:000000}";

    public static string SupportCharIcon(int imageId) => $"SupportCharIcon{imageId:000000}";

    public static string ItemIcon(int mstItemId) => $"ItemIcon{mstItemId:000000}";
}
