namespace Tomoshibi;

/// <summary>A balloon that explains something beside the thing itself. The next touch takes it away.</summary>
public sealed class SimpleGuideDialog : Component
{
    const string PrefabName = "PrefabSimpleGuideDialog";
    const float Width = 400;

    /// <summary>Kept free at the edges of the screen.</summary>
    const float Padding = 16;

    const int Order = DialogTemplate.SortingOrder + 5;

    static SimpleGuideDialog? _Instance;

    public Text _TitleText = null!;
    public Text _DetailText = null!;
    public UINode _ParentWindow = null!;

    UINode _TargetRect = null!;

    /// <summary>The balloon that is shown, or null.</summary>
    public static SimpleGuideDialog? Instance => _Instance.OrNull();

    /// <param name="detail">Empty for none.</param>
    /// <param name="targetRect">What is explained.</param>
    public static void OpenTapPosition(string title, string detail, UINode targetRect)
    {
        Close();
        _Instance = PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Dialog, true)?.Get<SimpleGuideDialog>();
        _Instance?.Show(title, detail, targetRect);
    }

    public static void Close() => Instance?.Node.Destroy();

    /// <summary>Bound to the touch that ends it. The second of a double tap on the thing itself isn't meant for it.</summary>
    public void CloseSelf()
    {
        if (!TapShield.IsRaised) Close();
    }

    protected override void OnShown() => TapShield.Raise(Order + 1);

    protected override void OnHidden() => TapShield.Raise(Order + 1);

    protected override void OnLateFrame()
    {
        // Closes with the target's page, or the balloon would swallow the first tap on the next one.
        if (_TargetRect.ActiveInHierarchy) Place();
        else Close();
    }

    void Show(string title, string detail, UINode target)
    {
        _TargetRect = target;
        _TitleText.Value = title;
        _DetailText.Value = detail;
        _DetailText.Node.Active = detail.Length > 0;
        // Its place depends on its size.
        Layouts.RebuildNow(_ParentWindow);
        Place();
    }

    /// <summary>To the right of the target, as far as the screen has room.</summary>
    void Place()
    {
        if (_TargetRect.GetInParents<Canvas>() is not { } canvas) return;

        var (rect, half) = (_TargetRect.Rect, _ParentWindow.Size / 2);
        var edge = canvas.WorldToScreen(_TargetRect.ToWorld(new(rect.Max.X, rect.Center.Y, 0)));
        if (Node.Get<Canvas>()!.ScreenToLocal(UINode, edge) is not { } point) return;

        var room = UINode.Size / 2 - half - new Vector2(Padding);
        _ParentWindow.AnchoredPosition = Vector2.Clamp(point with { X = point.X + half.X }, -room, room);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var title = Theme.Label("", color: Theme.Gold, alignment: Alignment.Left);
        var detail = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft);
        var window = Theme.Frame("PanelNight").Sized(Width, 0).With(title, detail).UINode;
        window.Add(new VerticalLayout
        {
            Padding = new(24, 20, 24, 20),
            Spacing = 8,
            ControlsWidth = true,
            ControlsHeight = true,
            ExpandsWidth = true,
        });
        window.Add(new ContentFitter { Height = Fit.Preferred });

        var dialog = new SimpleGuideDialog { _TitleText = title, _DetailText = detail, _ParentWindow = window };
        var touch = new SimpleTouchEvent();
        touch._Event_TouchBegan.Bind(dialog.CloseSelf);
        var back = new BackKeyButton { _Priority = Order };
        back._Event.Bind(dialog.CloseSelf);
        // The touch that ends the balloon presses nothing behind it.
        var shield = new UINode("Shield").Add(new ButtonInvisibleCollider()).Filling();
        return new UINode(PrefabName)
        {
            Components = { new Canvas { SortingOrder = Order }, dialog, touch, back },
            Children = { shield, window },
        };
    }
}
