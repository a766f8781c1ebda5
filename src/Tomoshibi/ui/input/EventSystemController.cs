namespace Tomoshibi;

/// <summary>
/// Switches the input of all screens on and off. Three levels share the switch: a higher one takes it over for its own
/// dialog and gives it back in the state that the lower ones want. The component stands beside each scene's event system.
/// </summary>
public sealed class EventSystemController : Component
{
    public enum ControlLevel
    {
        /// <summary>Screens, the input lock, tutorials.</summary>
        Default = 0,

        /// <summary>The question whether to try a request again, and forced disconnections.</summary>
        Network = 1,

        Forced = 2,
    }

    static readonly List<ControlLevel> controlLevels = [ControlLevel.Default];
    static readonly Dictionary<ControlLevel, bool> controlBackupEnable = [];
    static readonly List<Graphic> raycastResults = [];
    static bool inputEnable = true;

    EventSystem? eventSystem;

    /// <summary>The highest level in use; setting it takes the switch over.</summary>
    public static ControlLevel controlLevel
    {
        get => controlLevels[^1];
        set
        {
            if (controlLevels.Contains(value)) return;

            controlBackupEnable[controlLevel] = inputEnable;
            Log.Info($"[EventSystemController] BackupLevel{controlLevel} controlBackupEnable : {inputEnable}.");
            controlLevels.Add(value);
        }
    }

    public bool isInputEnable
    {
        get => inputEnable;
        set
        {
            Log.Info($"EventSystem.enabled: {value}");
            inputEnable = value;
            if (eventSystem.Alive()) eventSystem.Enabled = value;
        }
    }

    /// <summary>Input on, and only the default level in use.</summary>
    public static void Init()
    {
        inputEnable = true;
        controlLevels.RemoveAll(static level => level != ControlLevel.Default);
    }

    public static void Lock(ControlLevel ctrl_lv) => Switch(ctrl_lv, false);

    public static void Unlock(ControlLevel ctrl_lv) => Switch(ctrl_lv, true);

    public static bool IsLocked() => !inputEnable;

    public static void SetInputStatus(bool flg)
    {
        if (Current is { } controller) controller.isInputEnable = flg;
        else inputEnable = flg;
    }

    /// <summary>Gives the switch back, as the level below last wanted it.</summary>
    public static void ReleaseControlLevel(ControlLevel ctrl_lv)
    {
        if (ctrl_lv == ControlLevel.Default) return;

        if (!controlLevels.Remove(ctrl_lv)) Log.Warning($"[EventSystemController] ReleaseControlLevel({ctrl_lv}) ReleaseFailed.");
        if (!controlBackupEnable.TryGetValue(controlLevel, out var enable)) return;

        SetInputStatus(enable);
        Log.Info($"[EventSystemController] ReleaseControlLevel({ctrl_lv}) Recover controlBackupEnable : {enable}.");
    }

    /// <summary>Whether something of the interface lies under a point of the screen.</summary>
    public static bool UIObjectHit(float pos_x, float pos_y)
    {
        Canvases.Hit(new(pos_x, pos_y), raycastResults);
        var isHit = raycastResults.Count > 0;
        // The list is static: graphics left in it would keep their whole scene in memory.
        raycastResults.Clear();
        return isHit;
    }

    static EventSystemController? Current => Node.FindComponent<EventSystemController>();

    protected override void OnStarted()
    {
        eventSystem = Node.Get<EventSystem>();
        if (eventSystem is not null) eventSystem.Enabled = inputEnable;
    }

    static void Switch(ControlLevel level, bool enable)
    {
        if (level < controlLevel)
        {
            // Not now: the level gets what it wants when the higher one has let go.
            controlBackupEnable[level] = enable;
            return;
        }

        controlLevel = level;
        SetInputStatus(enable);
    }
}
