/*
 * Gives tutorial scripts their shared steps: waiting, showing a message of several pages, and
 * darkening the screen around one part. A derived script calls StartMessage, fills the two message
 * lists and runs ShowMessage. To ask for a press it calls Restrict and then runs AwaitPress, which
 * ends once OnClickRestrictButton has received the awaited tag. Restrict makes other buttons
 * ignore clicks, and they stay so until AwaitPress finishes, another Restrict begins or the script
 * is destroyed. Build creates the marks and must fill the node fields before the script is used.
 */
using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>What the scripts of both tutorials do alike: they explain something on a few pages, and leave one thing to press.</summary>
public abstract class TutorialScript : Component
{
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

    protected readonly List<string> _MessageImages = [];
    protected readonly List<string> _MessageTexts = [];

    /// <summary>
    /// Holds only buttons whose ClickIgnore was set here, so that a reset doesn't wake those that
    /// were ignoring clicks for another reason.
    /// </summary>
    readonly List<ButtonSA> _IgnoreList = [];
    string _MessageTitle = "";
    PointedPart? _marked;

    /// <summary>The tag whose button the script waits for; 0 for none.</summary>
    protected int _WaitingButtonId { get; private set; }

    protected bool _ButtonClicked { get; private set; }

    /// <summary>The tag that was pressed last without being waited for.</summary>
    protected int _PressedEarly { get; private set; }

    /// <summary>A tagged button was pressed.</summary>
    public void OnClickRestrictButton(int tagId)
    {
        // A press of another tag is only remembered; marks and waiting stay as they are.
        if (tagId != _WaitingButtonId)
        {
            _PressedEarly = tagId;
            return;
        }

        // Only the marks go now. The other buttons keep ignoring clicks until AwaitPress resumes.
        HideMarks();
        _ButtonClicked = true;
    }

    protected override void OnCreated() => HideMarks();

    protected override void OnLateFrame()
    {
        // Marks are placed anew each late frame, so they follow a part that scrolls or moves.
        if (_marked.Alive()) Mark(_marked.Area);
    }

    protected override void OnDestroyed() => ResetAllButtonIgnore();

    /// <summary>
    /// Finds hidden parts too, unless isShown is true; null if no part has the tag.
    /// </summary>
    protected static T? FindTag<T>(int id, bool isShown = false) where T : PointedPart =>
        Node.FindComponents<T>(includeInactive: !isShown).Find(tag => tag.TagId == id);

    /// <summary>
    /// Falls back to 0 after logging, so a bad argument doesn't stop the script.
    /// </summary>
    protected static int Number(int row, string argument)
    {
        if (int.TryParse(argument, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)) return number;

        Log.Error($"Step {row} of the tutorial needs a number: \"{argument}\"");
        return 0;
    }

    /// <summary>
    /// The action runs when the step is first advanced, not when Do is called, and the step then
    /// gives up one frame.
    /// </summary>
    protected static IEnumerator Do(Action step)
    {
        step();
        yield return null;
    }

    /// <summary>
    /// The condition is tested before the first wait, so if it already holds, take runs without
    /// losing a frame.
    /// </summary>
    protected static IEnumerator Await(Func<bool> hasHappened, Action take)
    {
        while (!hasHappened()) yield return null;
        take();
    }

    // Messages

    protected void StartMessage(string title)
    {
        _MessageTitle = title;
        _MessageImages.Clear();
        _MessageTexts.Clear();
    }

    protected IEnumerator ShowMessage()
    {
        // Presses from before the message no longer count as early.
        _PressedEarly = 0;
        // After an update, a player may resume between StartMessage and this step: then there is nothing to show.
        if (_MessageTexts.Count + _MessageImages.Count == 0) yield break;

        var isOpen = true;
        // The lists are copied, so clearing them later doesn't touch the dialog's pages. If Open
        // returns false, there is no wait.
        isOpen = TutorialMessageDialog.Open(_MessageTitle, [.. _MessageImages], [.. _MessageTexts], () => isOpen = false, isClosable: false);
        while (isOpen) yield return null;
        // Emptied so that running ShowMessage again without new pages ends at the check above.
        StartMessage("");
    }

    // One thing to press

    protected void Expect(int id) => (_WaitingButtonId, _ButtonClicked) = (id, false);

    /// <summary>Everything but a part darkens and doesn't answer, until the part is pressed.</summary>
    protected void Restrict(PointedPart part)
    {
        Expect(part.TagId);
        SetAllButtonIgnore(part);
        Show(part, isRestricted: true);
    }

    protected IEnumerator AwaitPress()
    {
        if (_WaitingButtonId == 0) yield break;

        while (!_ButtonClicked) yield return null;
        // Waiting ends before the buttons wake, and _ButtonClicked is false again for the next
        // part.
        Expect(0);
        ResetAllButtonIgnore();
    }

    /// <summary>
    /// Without restriction only the frame and arrow appear, and no button is made to ignore clicks.
    /// </summary>
    protected void Show(PointedPart part, bool isRestricted)
    {
        _marked = part;
        _RestrictCanvas.Active = true;
        _RestrictL.Active = _RestrictR.Active = _RestrictT.Active = _RestrictB.Active = isRestricted;
        Mark(part.Area);
    }

    protected void HideMarks()
    {
        _marked = null;
        _RestrictCanvas.Active = false;
    }

    void SetAllButtonIgnore(PointedPart part)
    {
        // Releases the previous part's restriction first; otherwise a button ignored then and
        // wanted now would be skipped below and stay dead.
        ResetAllButtonIgnore();
        // Hidden buttons are included, as they may appear during the wait.
        foreach (var button in Node.FindComponents<ButtonSA>(includeInactive: true))
        {
            if (button == part.TargetButton || button.ClickIgnore || IsNotice(button)) continue;

            button.ClickIgnore = true;
            _IgnoreList.Add(button);
        }
    }

    // Notices and errors cover the part, too, until they are closed.
    static bool IsNotice(ButtonSA button) => button.Node.GetInParents<Canvas>() is { SortingOrder: >= DialogTemplate.NoticeOrder };

    void ResetAllButtonIgnore()
    {
        // A button may have been destroyed with its screen in the meantime.
        foreach (var button in _IgnoreList)
            if (button.Alive()) button.ClickIgnore = false;
        _IgnoreList.Clear();
    }

    /// <summary>Leaves the area open and points at it, from above unless it lies at the top.</summary>
    void Mark(UINode area)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        area.GetWorldCorners(corners);
        var (low, high) = (_RestrictCanvas.ToLocal(corners[0]), _RestrictCanvas.ToLocal(corners[2]));
        var screen = _RestrictCanvas.Rect;
        // Left and right take the full height, top and bottom only the width between them, so the
        // half-transparent shades don't overlap and darken twice.
        Cover(_RestrictL, screen.Min.X, screen.Min.Y, low.X, screen.Max.Y);
        Cover(_RestrictR, high.X, screen.Min.Y, screen.Max.X, screen.Max.Y);
        Cover(_RestrictB, low.X, screen.Min.Y, high.X, low.Y);
        Cover(_RestrictT, low.X, high.Y, high.X, screen.Max.Y);
        Cover(_RestrictC, low.X, low.Y, high.X, high.Y);

        // With the screen's top at 360, an area reaching above 240 counts as at the top: the arrow
        // then hangs from its lower edge, flipped to point up.
        var isAtTop = high.Y > screen.Max.Y - 120;
        _RestrictArrow.AnchoredPosition = new((low.X + high.X) / 2, isAtTop ? low.Y : high.Y);
        _RestrictArrow.LocalScale = new(1, isAtTop ? -1 : 1, 1);
    }

    static void Cover(UINode panel, float left, float low, float right, float top)
    {
        // From left -640 to right 100 gives a centre of -270 and a width of 740.
        panel.AnchoredPosition = new Vector2(left + right, low + top) / 2;
        // An area beyond the screen's edge would give a negative size, so the panel shrinks to
        // nothing instead.
        panel.SizeDelta = new(MathF.Max(0, right - left), MathF.Max(0, top - low));
    }

    // The template

    protected static Node Build(string name, TutorialScript script)
    {
        (script._RestrictL, script._RestrictR, script._RestrictT, script._RestrictB) = (Shade(), Shade(), Shade(), Shade());
        (script._RestrictC, script._RestrictArrow) = (Frame(), Arrow());
        script._RestrictCanvas = new UINode("Marks")
        {
            Children = { script._RestrictL, script._RestrictR, script._RestrictT, script._RestrictB, script._RestrictC, script._RestrictArrow },
        };
        script._RestrictCanvas.Stretch();
        return new UINode(name)
        {
            Components = { new Canvas { SortingOrder = DialogTemplate.SortingOrder + 8 }, script },
            Children = { script._RestrictCanvas },
        };
    }

    static UINode Shade() => new UINode("Shade").Add(new Image { Color = Theme.Night.WithAlpha(0.66f) }).UINode;

    static UINode Frame()
    {
        // Negative margins let the picture reach 10 units beyond the area on each side, while
        // Cover sizes only the outer node.
        var frame = Theme.Frame("Selection").Filling(-10, -10, -10, -10);
        frame.RaycastTarget = false;
        frame.Node.Add(new TweenAlpha { From = 0.5f, Duration = 0.5f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        return new UINode("Frame") { Children = { frame } };
    }

    /// <summary>
    /// Mark moves and flips the outer node while the tween moves the picture inside, so neither
    /// overwrites the other. The flip also mirrors the bobbing, which then runs 12 to 30 units
    /// below the area.
    /// </summary>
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
