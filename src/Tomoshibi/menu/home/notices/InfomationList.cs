/*
 * Opens a dialog with a scrolling list of notices and keeps the touched ones for its rows, which
 * reach it through GetInstance. Closing plays the opening tween backward, and the window is
 * destroyed only when that has ended.
 */
namespace Tomoshibi;

/// <summary>A window of numbered notices that remembers which of them were touched.</summary>
public sealed class InfomationList : ScrollListSuccession
{
    const string PrefabName = "PrefabInfomationList";
    const int Rows = 150;

    static InfomationList? s_instance;

    public TweenScale _TweenScale = null!;
    public ScrollListManager _ScrollParent = null!;

    /// <summary>
    /// Tells the two ends of the tween apart: after opening it is false and the window stays.
    /// </summary>
    bool _IsClose;

    /// <summary>Its rows ask it whether they were touched.</summary>
    public static InfomationList? GetInstance => s_instance.OrNull();

    public static void Open() => PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Dialog, isActive: true);

    /// <summary>
    /// The flag comes first, as CloseFinish reads it. The jump to the end lets the window shrink
    /// from full size even if it was closed while still opening.
    /// </summary>
    public void Button_Close()
    {
        _IsClose = true;
        _TweenScale.JumpToEnd();
        _TweenScale.PlayBackward();
    }

    /// <summary>Bound to the end of the tween, which also comes after opening.</summary>
    public void CloseFinish()
    {
        if (_IsClose) Node.Destroy();
    }

    protected override void OnCreated() => s_instance = this;

    protected override void OnStarted() => _ScrollParent._LimitedController.RefreshAll(Rows);

    protected override void OnDestroyed()
    {
        // Leaves the field alone if another window has registered itself in the meantime.
        if (s_instance == this) s_instance = null;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var window = new InfomationList { _ScrollParent = ListTemplate.Vertical(InfomationItem.Build(), 680, 410).At(Point.Top, 0, -50) };
        DialogTemplate.Title(out var plate).Value = "お知らせ";
        var paper = DialogTemplate.Paper(
            760, 560, window._ScrollParent, plate, Theme.Button("閉じる", window.Button_Close, ButtonLook.Night).At(Point.Bottom, 0, 26).OnBackKey());
        (paper.From, paper.PlaysWhenShown) = (paper.Node.LocalScale, true);
        // One binding serves both directions of the tween; CloseFinish decides whether anything is
        // to be done.
        paper.Finished.Bind(window.CloseFinish);
        window._TweenScale = paper;
        return DialogTemplate.Frame(PrefabName, window, paper);
    }
}
