namespace Tomoshibi;

/// <summary>
/// Switches the input of all screens on and off. Three levels share the switch: a higher one takes it over for its own
/// dialog and gives it back as the lower ones want it.
/// </summary>
public static class EventSystemController
{
    public enum ControlLevel
    {
        Default = 0,
        Network = 1,
        Forced = 2,
    }

    // The levels in use, lowest first, each with the state that it wants.
    static readonly SortedList<ControlLevel, bool> s_levels = new() { [ControlLevel.Default] = true };

    public static bool IsLocked() => !s_levels.Values[^1];

    public static void Lock(ControlLevel level) => s_levels[level] = false;

    public static void Unlock(ControlLevel level) => s_levels[level] = true;

    public static void ReleaseControlLevel(ControlLevel level)
    {
        if (level != ControlLevel.Default && !s_levels.Remove(level))
            Log.Warning($"[EventSystemController] ReleaseControlLevel({level}) ReleaseFailed.");
    }
}
