/*
 * Looks up a stage and sends one telemetry event for each pair from its comma-separated categories
 * and names.
 */
namespace Tomoshibi;

/// <summary>Sends the analytics events that the master data lists for a stage.</summary>
public static class QuestFinishTelemetryManager
{
    public static void Call(int stageID)
    {
        if (MstStage.instance.Search(stageID) is not { } stage) return;
        if (string.IsNullOrEmpty(stage.telemetryCategory) || string.IsNullOrEmpty(stage.telemetrySubCategory)) return;

        var categories = stage.telemetryCategory.Split(',');
        var names = stage.telemetrySubCategory.Split(',');
        // Zip would silently drop the surplus of a longer list, so "a,b" against "x" sends
        // nothing.
        if (categories.Length != names.Length) return;

        foreach (var (category, name) in categories.Zip(names)) TelemetryCall.Event(category, name);
    }
}
