using Tomoshibi.UISA;

namespace Tomoshibi;

// A step can leave the player one thing to press: everything else darkens and doesn't answer.
public sealed partial class HomeTutorialController
{
    const string PrefabName = "PrefabHomeTutorialController";

    /// <summary>Covers the screen and holds the marks.</summary>
    public UINode _RestrictCanvas = null!;

    // The darkness left of, right of, above and below what can be pressed.
    public UINode _RestrictL = null!;
    public UINode _RestrictR = null!;
    public UINode _RestrictT = null!;
    public UINode _RestrictB = null!;

    /// <summary>The frame around it.</summary>
    public UINode _RestrictC = null!;

    public UINode _RestrictArrow = null!;

    readonly List<ButtonSA> _IgnoreList = [];
    TutorialTag? _marked;
    int _WaitingButtonId;
    bool _ButtonClicked;

    /// <summary>A tagged button was pressed.</summary>
    public void OnClickRestrictButton(int tagId)
    {
        if (tagId != _WaitingButtonId) return;

        HideMarks();
        _ButtonClicked = true;
    }

    protected override void OnLateFrame()
    {
        if (_marked.Alive()) Mark(_marked.Area);
    }

    static TutorialTag? FindTag(int id, bool isShown = false) =>
        Node.FindComponents<TutorialTag>(includeInactive: !isShown).Find(tag => tag.TagId == id);

    static IEnumerator WaitObjectActive(int id)
    {
        while (FindTag(id, isShown: true) is null) yield return Wait.Seconds(0.5f);
    }

    static void SetInteractable(int id, bool isOn)
    {
        if (FindTag(id)?.FindButton() is { } button) button.Interactable = isOn;
    }

    void RestrictInput(int id)
    {
        if (FindTag(id) is not { Node.Active: true } tag)
        {
            Log.Warning($"The tutorial finds no tag {id}.");
            return;
        }

        Expect(id);
        SetAllButtonIgnore(tag);
        Show(tag, isRestricted: true);
    }

    IEnumerator WaitButton()
    {
        SetLock(false);
        if (_WaitingButtonId == 0) yield break;

        while (!_ButtonClicked) yield return null;
        Expect(0);
        ResetAllButtonIgnore();
    }

    IEnumerator WaitButtonFreeInput(int id)
    {
        Expect(id);
        return WaitButton();
    }

    void Expect(int id) => (_WaitingButtonId, _ButtonClicked) = (id, false);

    void ViewCursor(int id)
    {
        if (FindTag(id) is { } tag) Show(tag, isRestricted: false);
    }

    void SetAllButtonIgnore(TutorialTag tag)
    {
        ResetAllButtonIgnore();
        foreach (var button in Node.FindComponents<ButtonSA>(includeInactive: true))
        {
            if (button == tag.TargetButton) continue;

            button.ClickIgnore = true;
            _IgnoreList.Add(button);
        }
    }

    void ResetAllButtonIgnore()
    {
        foreach (var button in _IgnoreList)
            if (button.Alive()) button.ClickIgnore = false;
        _IgnoreList.Clear();
    }

    void Show(TutorialTag tag, bool isRestricted)
    {
        _marked = tag;
        _RestrictCanvas.Active = true;
        _RestrictL.Active = _RestrictR.Active = _RestrictT.Active = _RestrictB.Active = isRestricted;
        Mark(tag.Area);
    }

    void HideMarks()
    {
        _marked = null;
        _RestrictCanvas.Active = false;
    }

    /// <summary>Leaves the area open and points at it, from above unless it lies at the top.</summary>
    void Mark(UINode area)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        area.GetWorldCorners(corners);
        var (low, high) = (_RestrictCanvas.ToLocal(corners[0]), _RestrictCanvas.ToLocal(corners[2]));
        var screen = _RestrictCanvas.Rect;
        Cover(_RestrictL, screen.Min.X, screen.Min.Y, low.X, screen.Max.Y);
        Cover(_RestrictR, high.X, screen.Min.Y, screen.Max.X, screen.Max.Y);
        Cover(_RestrictB, low.X, screen.Min.Y, high.X, low.Y);
        Cover(_RestrictT, low.X, high.Y, high.X, screen.Max.Y);
        Cover(_RestrictC, low.X, low.Y, high.X, high.Y);

        var isAtTop = high.Y > screen.Max.Y - 120;
        _RestrictArrow.AnchoredPosition = new((low.X + high.X) / 2, isAtTop ? low.Y : high.Y);
        _RestrictArrow.LocalScale = new(1, isAtTop ? -1 : 1, 1);
    }

    static void Cover(UINode panel, float left, float low, float right, float top)
    {
        panel.AnchoredPosition = new Vector2(left + right, low + top) / 2;
        panel.SizeDelta = new(MathF.Max(0, right - left), MathF.Max(0, top - low));
    }

    [Template("Prefabs/Tutorial/" + PrefabName)]
    static Node Build()
    {
        var tutorial = new HomeTutorialController
        {
            _RestrictL = Shade(), _RestrictR = Shade(), _RestrictT = Shade(), _RestrictB = Shade(),
            _RestrictC = Frame(),
            _RestrictArrow = Arrow(),
        };
        tutorial._RestrictCanvas = new UINode("Marks")
        {
            Children =
            {
                tutorial._RestrictL, tutorial._RestrictR, tutorial._RestrictT, tutorial._RestrictB, tutorial._RestrictC, tutorial._RestrictArrow,
            },
        };
        tutorial._RestrictCanvas.Stretch();
        return new UINode(PrefabName)
        {
            Components = { new Canvas { SortingOrder = DialogTemplate.SortingOrder + 8 }, tutorial },
            Children = { tutorial._RestrictCanvas },
        };
    }

    static UINode Shade() => new UINode("Shade").Add(new Image { Color = Theme.Night.WithAlpha(0.66f) }).UINode;

    static UINode Frame()
    {
        var frame = Theme.Frame("Selection").Filling(-10, -10, -10, -10);
        frame.RaycastTarget = false;
        frame.Node.Add(new TweenAlpha { From = 0.5f, Duration = 0.5f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        return new UINode("Frame") { Children = { frame } };
    }

    static UINode Arrow()
    {
        var arrow = Theme.Picture("IconDown", Theme.Flame).Sized(64, 64).At(Point.Bottom);
        arrow.Node.Add(new TweenPosition
        {
            From = new(0, 12, 0), To = new(0, 30, 0), Duration = 0.4f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true,
        });
        return new UINode("Arrow") { Size = Vector2.Zero, Children = { arrow } };
    }
}
