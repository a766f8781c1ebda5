/*
 * Turns each pointer's phases into calls on the nodes beneath it. HandlePointers passes every
 * pointer to Handle, which looks up its PointerEvent, finds the hit, drops hidden nodes, updates
 * hovering and only then acts on the phase. Press chooses Pressed and Dragged; Drag, Release and
 * LetGo work on these until EndPress and EndDrag clear them. A handler may switch the system off
 * in mid-call, which runs LetGoOfAll, so state changes before handlers are told and IsShown is
 * asked again.
 */
namespace Tomoshibi.Engine;

/// <summary>Hovering, presses, clicks and drags.</summary>
public sealed partial class EventSystem
{
    const float DoubleClickSeconds = 0.3f;

    readonly List<PointerEvent> _events = [];
    readonly List<Graphic> _hits = [];
    Vector2 _lastPressPosition;
    /// <summary>
    /// Negative infinity makes the first press count as a single click.
    /// </summary>
    double _lastPressTime = double.NegativeInfinity;
    int _clickCount;

    /// <summary>How far a pointer moves before a press becomes a drag, in canvas units.</summary>
    public float DragThreshold = 10;

    /// <summary>What lies under a place of the screen: the topmost control, or a model where there is none.</summary>
    public Node? HitAt(Vector2 position)
    {
        Canvases.Hit(position, _hits);
        return _hits.Count > 0 ? _hits[0].Node : PointerCamera.HitAt(position);
    }

    void HandlePointers()
    {
        for (var i = 0; i < Input.Pointers.Length && IsShown; i++) Handle(Input.Pointers[i]);
    }

    void Handle(Pointer pointer)
    {
        var e = EventOf(pointer);
        e.Hit = HitAt(pointer.Position);
        DropWhatIsGone(e);
        Hover(e, e.Hit);
        if (!IsShown) return;

        switch (pointer.Phase)
        {
            case PointerPhase.Began:
                Press(e);
                break;
            case PointerPhase.Moved:
                Drag(e);
                break;
            case PointerPhase.Ended:
                // The last stretch of movement still counts, so it can turn the press into a drag
                // and rule out the click.
                Drag(e);
                Release(e);
                break;
            case PointerPhase.Cancelled:
                LetGo(e);
                break;
        }

        if (pointer.Id == Pointer.Mouse && Input.Wheel != Vector2.Zero) Scroll(e);

        // The mouse keeps its event after a release, since it goes on hovering; a lifted finger
        // leaves everything and is forgotten.
        if (!pointer.IsReleased || pointer.Id == Pointer.Mouse) return;

        Hover(e, null);
        _events.Remove(e);
    }

    PointerEvent EventOf(Pointer pointer)
    {
        foreach (var known in _events)
            if (known.Pointer == pointer) return known;

        var e = new PointerEvent(pointer);
        _events.Add(e);
        return e;
    }

    /// <summary>Tells the nodes that the pointer has left, then those that it has come to; parents count as entered too.</summary>
    void Hover(PointerEvent e, Node? hit)
    {
        var entered = e.Entered;
        if (hit is not null && entered.Count > 0 && entered[0] == hit) return;

        for (var i = 0; i < entered.Count;)
        {
            // Removed before it is told, so a handler that hides the system can't cause a second
            // exit. The index stays, as the next node moves into its place.
            var node = entered[i];
            if (hit is not null && hit.IsBelow(node))
            {
                i++;
                continue;
            }

            entered.RemoveAt(i);
            Tell<IPointerExit, PointerEvent>(node, e, static (handler, e) => handler.OnPointerExit(e), hiddenToo: true);
        }

        // Keeps the list innermost first, which the early return relies on. From [icon, button,
        // page] to a label in the button: icon leaves, label goes in at 0, giving [label, button,
        // page].
        var place = 0;
        for (var node = hit; node is not null && IsShown; node = node.Parent)
        {
            if (entered.Contains(node)) continue;

            entered.Insert(place++, node);
            Tell<IPointerEnter, PointerEvent>(node, e, static (handler, e) => handler.OnPointerEnter(e));
        }
    }

    void Press(PointerEvent e)
    {
        IsSteeredByKeys = false;
        CountClicks(e);
        e.PressPosition = e.Position;
        // Set before OnDragPress, so that handler can still turn the threshold off for this press.
        e.UsesDragThreshold = true;
        e.Pressed = FindHearer<IPointerDown>(e.Hit) ?? FindHearer<IPointerClick>(e.Hit);
        e.Dragged = FindHearer<IDrag>(e.Hit);

        if (FindHearer<ISelect>(e.Hit) != Selected) Selected = null;
        Tell<IPointerDown, PointerEvent>(e.Pressed, e, static (handler, e) => handler.OnPointerDown(e));
        Tell<IDragPress, PointerEvent>(e.Dragged, e, static (handler, e) => handler.OnDragPress(e));
    }

    void CountClicks(PointerEvent e)
    {
        // Compared with the previous press, not the first: presses at 0, 0.2 and 0.4 seconds in
        // one place count 1, 2, 3.
        var isNext = Time.RealNow - _lastPressTime < DoubleClickSeconds && IsNear(e.Position, _lastPressPosition);
        e.ClickCount = _clickCount = isNext ? _clickCount + 1 : 1;
        (_lastPressPosition, _lastPressTime) = (e.Position, Time.RealNow);
    }

    /// <summary>
    /// Converts the threshold to pixels: with a canvas 1000 units high on a screen of 2000 pixels,
    /// 10 units are 20 pixels.
    /// </summary>
    bool IsNear(Vector2 left, Vector2 right) =>
        Vector2.Distance(left, right) < DragThreshold * Screen.Height / Canvas.HeightFor(Screen.Size.X / Screen.Size.Y);

    void Drag(PointerEvent e)
    {
        if (e.Dragged is null || e.Delta == Vector2.Zero) return;

        if (!e.IsDragging)
        {
            if (e.UsesDragThreshold && IsNear(e.Position, e.PressPosition)) return;

            e.IsDragging = true;
            Tell<IBeginDrag, PointerEvent>(e.Dragged, e, static (handler, e) => handler.OnBeginDrag(e));
            // The drag takes over from another node's press: a button in a dragged list hears its
            // pointer go up and gets no click.
            if (e.Pressed != e.Dragged) EndPress(e);
        }

        Tell<IDrag, PointerEvent>(e.Dragged, e, static (handler, e) => handler.OnDrag(e));
    }

    void Release(PointerEvent e)
    {
        // Both targets are settled before EndPress and EndDrag clear what they depend on. A click
        // needs the release to find the same hearer as the press, with no drag.
        var clicked = e.IsDragging || e.Pressed is null || FindHearer<IPointerClick>(e.Hit) != e.Pressed ? null : e.Pressed;
        var target = e.IsDragging ? FindHearer<IDrop>(e.Hit) : null;

        EndPress(e);
        Tell<IPointerClick, PointerEvent>(clicked, e, static (handler, e) => handler.OnPointerClick(e));
        Tell<IDrop, PointerEvent>(target, e, static (handler, e) => handler.OnDrop(e));
        EndDrag(e);
    }

    void Scroll(PointerEvent e)
    {
        e.Wheel = Input.Wheel;
        var scrolled = FindHearer<IScroll>(e.Hit);
        if (Tell<IScroll, PointerEvent>(scrolled, e, static (handler, e) => handler.OnScroll(e))) Input.UseWheel();
    }

    /// <summary>Ends press and drag without a click or a drop.</summary>
    void LetGo(PointerEvent e)
    {
        EndPress(e);
        EndDrag(e);
    }

    void LetGoOfAll()
    {
        // Loops over a copy, because handlers may cause the list to change.
        foreach (var e in _events.ToArray())
        {
            LetGo(e);
            Hover(e, null);
        }

        _events.Clear();
    }

    void DropWhatIsGone(PointerEvent e)
    {
        if (e.Pressed is { ActiveInHierarchy: false }) EndPress(e);
        if (e.Dragged is { ActiveInHierarchy: false }) EndDrag(e);
    }

    void EndPress(PointerEvent e)
    {
        var pressed = e.Pressed;
        e.Pressed = null;
        Tell<IPointerUp, PointerEvent>(pressed, e, static (handler, e) => handler.OnPointerUp(e), hiddenToo: true);
    }

    void EndDrag(PointerEvent e)
    {
        // Dragged is set from the press on, so the end is told only if a drag really began.
        var (dragged, wasDragging) = (e.Dragged, e.IsDragging);
        (e.Dragged, e.IsDragging) = (null, false);
        if (wasDragging)
            Tell<IEndDrag, PointerEvent>(dragged, e, static (handler, e) => handler.OnEndDrag(e), hiddenToo: true);
    }
}
