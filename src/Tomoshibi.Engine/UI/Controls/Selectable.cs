namespace Tomoshibi.Engine;

/// <summary>
/// A control: it follows pointer and keys through its states and shows them on its graphic. All other controls derive
/// from it.
/// </summary>
public class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, ISelect, IDeselect, IMove
{
    static readonly List<Selectable> s_shown = [];

    [Saved] bool _interactable = true;
    [Saved] Graphic? _targetGraphic;
    [Saved] SelectableTransition _transition = SelectableTransition.Tint;
    [Saved] StateColors _colors = new();
    [Saved] StateSprites _sprites;
    [Saved] StateSprites _alphaSprites;
    bool _groupsAllow = true;
    bool _isHovered;
    bool _isPressed;
    bool _isPointerInside;
    bool _isMarked;

    /// <summary>Which controls the arrow keys lead to from here.</summary>
    public Navigation Navigation = new();

    /// <summary>The control's own switch; see <see cref="IsInteractable"/> for whether it answers.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (!Change(ref _interactable, value)) return;

            if (!value && IsShown) LoseSelection();
            OnPropertiesChanged();
        }
    }

    /// <summary>Switched on, and so are the canvas groups above.</summary>
    public bool IsInteractable => _interactable && _groupsAllow;

    /// <summary>What shows the state; the node's own graphic unless set.</summary>
    public Graphic? TargetGraphic
    {
        get => _targetGraphic;
        set
        {
            if (Change(ref _targetGraphic, value)) OnPropertiesChanged();
        }
    }

    public SelectableTransition Transition
    {
        get => _transition;
        set
        {
            if (Change(ref _transition, value)) OnPropertiesChanged();
        }
    }

    public StateColors Colors
    {
        get => _colors;
        set
        {
            if (Change(ref _colors, value)) OnPropertiesChanged();
        }
    }

    public StateSprites Sprites
    {
        get => _sprites;
        set
        {
            if (Change(ref _sprites, value)) OnPropertiesChanged();
        }
    }

    /// <summary>Like <see cref="Sprites"/>, for the sprite that carries an image's transparency.</summary>
    public StateSprites AlphaSprites
    {
        get => _alphaSprites;
        set
        {
            if (Change(ref _alphaSprites, value)) OnPropertiesChanged();
        }
    }

    public SelectableState State => !IsInteractable ? SelectableState.Disabled
        : _isPressed && _isPointerInside ? SelectableState.Pressed
        : _isHovered || _isMarked ? SelectableState.Highlighted
        : SelectableState.Normal;

    internal static IReadOnlyList<Selectable> Shown => s_shown;

    /// <summary>The first control that keys can reach when nothing is selected.</summary>
    internal static Selectable? First => s_shown.Find(static control => control.CanBeReached);

    /// <summary>Whether the pointer went down on the control and has not come up yet.</summary>
    protected internal bool IsPressed => _isPressed;

    bool CanBeReached =>
        IsShown && IsInteractable && Navigation.Mode != NavigationMode.None && EventSystem.Current is { } events && events.CanTouch(Node);

    public void Select()
    {
        if (EventSystem.Current is { } events) events.Selected = Node;
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        _isPointerInside = true;
        // A finger that slides over a control is on its way elsewhere; only a mouse points at it.
        _isHovered = e.Pointer.Id == Pointer.Mouse;
        Refresh();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        (_isPointerInside, _isHovered) = (false, false);
        Refresh();
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (!IsInteractable) return;

        if (Navigation.Mode != NavigationMode.None) Select();
        _isPressed = true;
        Refresh();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        _isPressed = false;
        Refresh();
    }

    public virtual void OnSelect()
    {
        _isMarked = EventSystem.Current is { IsSteeredByKeys: true };
        Refresh();
    }

    public virtual void OnDeselect()
    {
        _isMarked = false;
        Refresh();
    }

    public virtual void OnMove(Vector2 direction) => FindNext(direction)?.Select();

    /// <summary>The control that an arrow key leads to.</summary>
    public Selectable? FindNext(Vector2 direction) => Navigation.Mode switch
    {
        NavigationMode.None => null,
        NavigationMode.Explicit => Navigation.Toward(direction),
        _ => FindNearest(direction),
    };

    protected override void OnCreated() => _targetGraphic ??= Node.Get<Graphic>();

    protected override void OnShown()
    {
        s_shown.Add(this);
        _groupsAllow = CanvasGroup.IsInteractable(Node);
        Refresh(instant: true);
    }

    protected override void OnHidden()
    {
        s_shown.Remove(this);
        LoseSelection();
        (_isPointerInside, _isHovered, _isPressed, _isMarked) = (false, false, false, false);
        ClearState();
    }

    protected override void OnParentChanged() => OnCanvasGroupChanged();

    /// <summary>A canvas group above was switched.</summary>
    protected internal virtual void OnCanvasGroupChanged()
    {
        var allow = CanvasGroup.IsInteractable(Node);
        if (allow == _groupsAllow) return;

        _groupsAllow = allow;
        OnPropertiesChanged();
    }

    /// <summary>A setting of the control's look changed: the present state is shown again.</summary>
    protected virtual void OnPropertiesChanged() => Refresh(instant: true);

    /// <summary>Takes the look back to that of a control nobody touches, at once.</summary>
    protected virtual void ClearState()
    {
        switch (_transition)
        {
            case SelectableTransition.Tint:
                _targetGraphic.OrNull()?.FadeTint(Color.White, 0);
                break;
            case SelectableTransition.SpriteSwap:
                SwapSprites(SelectableState.Normal);
                break;
            case SelectableTransition.Animation:
                Animate(SelectableState.Normal, instant: true);
                break;
        }
    }

    /// <summary>Shows a state.</summary>
    protected virtual void ShowState(SelectableState state, bool instant)
    {
        if (!Node.ActiveInHierarchy) return;

        switch (_transition)
        {
            case SelectableTransition.Tint:
                _targetGraphic.OrNull()?.FadeTint(_colors.Of(state) * _colors.Multiplier, instant ? 0 : _colors.FadeSeconds);
                break;
            case SelectableTransition.SpriteSwap:
                SwapSprites(state);
                break;
            case SelectableTransition.Animation:
                Animate(state, instant);
                break;
        }
    }

    /// <summary>Shows the present state.</summary>
    protected void Refresh(bool instant = false)
    {
        if (IsShown) ShowState(State, instant);
    }

    void SwapSprites(SelectableState state)
    {
        if (_targetGraphic.OrNull() is not Image image) return;

        image.OverrideSprite = _sprites.Of(state);
        image.OverrideAlphaSprite = _alphaSprites.Of(state);
    }

    void Animate(SelectableState state, bool instant)
    {
        foreach (var component in Node.Components)
            if (component is IStateAnimation { } animation) animation.Play(state, instant);
    }

    void LoseSelection()
    {
        if (EventSystem.Current is { } events && events.Selected == Node) events.Selected = null;
    }

    Selectable? FindNearest(Vector2 direction)
    {
        var rotation = Node.Rotation;
        var way = Vector3.Transform(new(direction, 0), rotation);
        var start = EdgeToward(direction);
        Selectable? nearest = null;
        var best = 0f;
        foreach (var other in s_shown)
        {
            if (other == this) continue;

            var offset = other.Middle - start;
            var ahead = Vector3.Dot(way, offset);
            if (ahead <= 0) continue;

            // Prefers what is near, and lies straight ahead rather than aside.
            var score = ahead / offset.LengthSquared();
            if (score > best && other.CanBeReached) (nearest, best) = (other, score);
        }

        return nearest;
    }

    Vector3 Middle => Node is UINode rectangle ? Node.ToWorld(new(rectangle.Rect.Center, 0)) : Node.Position;

    Vector3 EdgeToward(Vector2 direction) => Node is UINode rectangle
        ? Node.ToWorld(new(rectangle.Rect.Center + direction * rectangle.Rect.Size / 2, 0))
        : Node.Position;
}
