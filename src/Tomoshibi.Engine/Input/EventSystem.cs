namespace Tomoshibi.Engine;

/// <summary>
/// Brings the player's hands to the controls: finds what lies under each pointer, tells the handlers, and keeps the one
/// control that keys act on. Each scene has one; while it is switched off, no control gets any input.
/// </summary>
public sealed partial class EventSystem : Component
{
    static readonly List<EventSystem> s_shown = [];

    Node? _selected;

    /// <summary>The scene's event system, or null while input is off.</summary>
    public static EventSystem? Current => s_shown.Find(static system => system.IsShown);

    /// <summary>The node that keys act on.</summary>
    public Node? Selected
    {
        get => _selected.OrNull();
        set
        {
            var previous = Selected;
            if (previous == value) return;

            _selected = value;
            Tell<IDeselect, object?>(previous, null, static (handler, _) => handler.OnDeselect(), hiddenToo: true);
            if (_selected == value) Tell<ISelect>(value, static handler => handler.OnSelect());
        }
    }

    /// <summary>Whether the selection was last moved by keys: then the selected control is marked for the eye.</summary>
    public bool IsSteeredByKeys { get; private set; }

    /// <summary>Once a frame, after <see cref="Input"/> has settled.</summary>
    internal static void Dispatch()
    {
        // Keys first: a tap elsewhere deselects the field that the text was typed into.
        Current?.HandleKeys();
        Current?.HandlePointers();
    }

    internal static void Reset() => s_shown.Clear();

    protected override void OnShown() => s_shown.Add(this);

    protected override void OnHidden()
    {
        s_shown.Remove(this);
        LetGoOfAll();
        Selected = null;
    }

    /// <summary>
    /// Whether a finger could touch the node's middle. Keys reach nothing else: a dialog keeps them from the page behind it.
    /// </summary>
    internal bool CanTouch(Node node)
    {
        if (node is not UINode rectangle || node.GetInParents<Canvas>() is not { } canvas) return true;

        var middle = canvas.WorldToScreen(node.ToWorld(new(rectangle.Rect.Center, 0)));
        // HitAt also finds what has slid out of the screen.
        return Screen.SafeArea.Contains(middle) && HitAt(middle) is { } hit && hit.IsBelow(node);
    }

    void HandleKeys()
    {
        if (Input.Keystrokes.IsEmpty || Ask<ITyped>(static handler => handler.OnTyped())) return;

        if ((Input.WentDown(Key.Enter) || Input.WentDown(Key.Space)) && Selected is { } selected && CanTouch(selected))
            Tell<ISubmit>(selected, static handler => handler.OnSubmit());
        if (Input.WentDown(Key.Escape) && Ask<ICancel>(static handler => handler.OnCancel())) Input.Use(Key.Escape);

        foreach (var stroke in Input.Keystrokes)
        {
            var direction = DirectionOf(stroke.Key);
            if (direction != Vector2.Zero) Move(direction);
        }
    }

    void Move(Vector2 direction)
    {
        IsSteeredByKeys = true;
        if (Selected is not { } selected || !CanTouch(selected)) Selected = Selectable.First?.Node;
        else Tell<IMove, Vector2>(Selected, direction, static (handler, way) => handler.OnMove(way));
    }

    static Vector2 DirectionOf(Key key) => key switch
    {
        Key.Left => -Vector2.UnitX,
        Key.Right => Vector2.UnitX,
        Key.Up => Vector2.UnitY,
        Key.Down => -Vector2.UnitY,
        _ => Vector2.Zero,
    };

    /// <summary>The nearest node, from this one upwards, with a shown component that hears such events.</summary>
    static Node? FindHearer<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
        {
            foreach (var component in node.Components)
                if (component.IsShown && component is T) return node;
        }

        return null;
    }

    /// <summary>Whether a component of the selected node took what it was told.</summary>
    bool Ask<T>(Func<T, bool> call) where T : class
    {
        var taken = false;
        Tell<T, Func<T, bool>>(Selected, call, (handler, call) => taken |= call(handler));
        return taken;
    }

    static void Tell<T>(Node? node, Action<T> call) where T : class =>
        Tell<T, Action<T>>(node, call, static (handler, call) => call(handler));

    /// <summary>Calls every component of the node that hears such events.</summary>
    /// <param name="hiddenToo">For events that end something: who heard the beginning hears the end.</param>
    static bool Tell<T, TArgument>(Node? node, TArgument argument, Action<T, TArgument> call, bool hiddenToo = false)
        where T : class
    {
        var heard = false;
        for (var i = 0; node.Alive() && i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (component is not T handler || component.IsDestroyed || !component.IsShown && !hiddenToo) continue;

            heard = true;
            try
            {
                call(handler, argument);
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
        }

        return heard;
    }
}
