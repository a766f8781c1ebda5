namespace Tomoshibi.util.LocalNotification;

/// <summary>
/// Shows the notes whose time has come, one after the other, in the top right corner over everything else. They call back
/// a player who does something else: those that fall due in the midst of the game are dropped.
/// </summary>
public sealed class LocalNotificationBanner : Component
{
    const float ShownSeconds = 8;
    const int OnTop = 30000;

    Node? _note;
    double _end;

    /// <summary>Watches for due notes until the game ends.</summary>
    public static void Start() => new Node(nameof(LocalNotificationBanner)) { Persistent = true }.Add<LocalNotificationBanner>();

    protected override void OnFrame()
    {
        if (_note.Alive())
        {
            if (Time.RealNow >= _end) _note.Destroy();
        }
        else if (LocalNotificationManager.TakeDue() is { } setting && !Device.HasFocus)
        {
            _note = Show(setting);
            _end = Time.RealNow + ShownSeconds;
        }
    }

    static Node Show(LocalNotificationSetting setting)
    {
        var paper = Theme.Panel(420, 112).At(Point.TopRight, -20, -20).With(
            Theme.Label(setting.alertAction, Theme.SmallText, Theme.FaintInk, Alignment.Left).Filling(28, 66, 28, 14),
            Theme.Label(setting.alertBody, Theme.SmallText, alignment: Alignment.TopLeft).Filling(28, 12, 28, 46));
        // It comes by itself and must not catch a press that was meant for the game.
        foreach (var graphic in paper.Node.GetAllInChildren<Graphic>()) graphic.RaycastTarget = false;
        return new UINode("LocalNotification")
        {
            Persistent = true,
            Components = { new Canvas { SortingOrder = OnTop } },
            Children = { paper.Node },
        };
    }
}
