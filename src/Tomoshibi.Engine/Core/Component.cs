using System.Collections;

namespace Tomoshibi.Engine;

/// <summary>
/// A piece of behaviour on a node. The engine calls its hooks; a hook that throws is logged and ends that call only.
/// </summary>
public abstract class Component : EngineObject
{
    readonly List<Routine> _routines = [];
    Node? _node;
    bool _isCreated;
    bool _isShown;
    [Saved] bool _enabled = true;

    public Node Node => _node ?? throw new InvalidOperationException($"{GetType().Name} is on no node yet.");

    /// <summary>The node as a rectangle on a canvas; only components of canvas nodes may ask.</summary>
    public UINode UINode => (UINode)Node;

    public override string Name
    {
        get => _node?.Name ?? "";
        set => Node.Name = value;
    }

    /// <summary>The component's own switch: while off it is hidden and gets no frame calls.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (Change(ref _enabled, value) && _isCreated) RefreshActivity();
        }
    }

    /// <summary>Enabled, on an active node, and alive.</summary>
    public bool IsShown => _isShown && !IsDestroyed;

    internal bool IsStarted { get; private set; }

    internal HookKinds Listed { get; set; }

    bool IsAwake => !IsDestroyed && _node is { ActiveInHierarchy: true };

    /// <summary>Starts a routine that ends with this component. Its first part runs inside this call.</summary>
    public Routine StartRoutine(IEnumerator steps)
    {
        var routine = new Routine(this, steps);
        if (!IsAwake)
        {
            Log.Error($"{this} is not active: its routine does not start.");
            routine.Stop();
            return routine;
        }

        _routines.Add(routine);
        routine.Begin();
        return routine;
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines()
    {
        foreach (var routine in _routines.ToArray()) routine.Stop();
    }

    /// <summary>Calls a <see cref="HandlerAttribute">handler</see> of the node's components by name after scaled seconds.</summary>
    public void CallLater(string method, float seconds) => DelayedCalls.Add(this, method, seconds);

    /// <summary>Forgets this component's delayed calls: all, or those of one method.</summary>
    public void CancelCalls(string? method = null) => DelayedCalls.Cancel(this, method);

    /// <summary>The component comes up: once, before anything else.</summary>
    protected virtual void OnCreated()
    {
    }

    protected virtual void OnShown()
    {
    }

    /// <summary>Once, before the first frame call.</summary>
    protected virtual void OnStarted()
    {
    }

    protected virtual void OnFrame()
    {
    }

    protected virtual void OnFixedStep()
    {
    }

    /// <summary>Every frame, between routines and tweens: what moves by itself goes on.</summary>
    private protected virtual void OnAnimate()
    {
    }

    /// <summary>Every frame, after routines, animations and tweens.</summary>
    protected virtual void OnLateFrame()
    {
    }

    protected virtual void OnHidden()
    {
    }

    /// <summary>At the end of the frame in which the component was destroyed, and when the program ends.</summary>
    protected virtual void OnDestroyed()
    {
    }

    protected virtual void OnAppPaused(bool paused)
    {
    }

    protected virtual void OnSceneLoaded(Scene scene)
    {
    }

    /// <summary>The size of the component's canvas rectangle changed.</summary>
    protected virtual void OnRectChanged()
    {
    }

    /// <summary>This node or one above it was moved in the tree.</summary>
    protected virtual void OnParentChanged()
    {
    }

    /// <summary>A child of this node came, left, changed its place or was switched on or off.</summary>
    protected virtual void OnChildrenChanged()
    {
    }

    internal void Attach(Node node)
    {
        if (_node is not null) throw new InvalidOperationException($"{this} is on a node already.");

        _node = node;
    }

    internal void Forget(Routine routine) => _routines.Remove(routine);

    /// <summary>Comes up if that has not happened yet; then is shown or hidden as the switches say.</summary>
    internal void RefreshActivity()
    {
        if (IsAwake && !_isCreated)
        {
            _isCreated = true;
            Guard(static self => self.OnCreated());
        }

        if (!IsAwake) StopAllRoutines();

        // The destroyed are told at the end of the frame.
        var isShown = IsAwake && _enabled;
        if (IsDestroyed || isShown == _isShown) return;

        _isShown = isShown;
        if (isShown) FrameCalls.Add(this);
        Guard(isShown ? static self => self.OnShown() : static self => self.OnHidden());
    }

    internal void Start()
    {
        if (IsStarted || !IsShown) return;

        IsStarted = true;
        Guard(static self => self.OnStarted());
    }

    internal void SayGoodbye()
    {
        if (!_isCreated) return;

        if (_isShown)
        {
            _isShown = false;
            Guard(static self => self.OnHidden());
        }

        Guard(static self => self.OnDestroyed());
    }

    internal void Call(HookKinds hook)
    {
        // OnAnimate comes even before OnStarted, so that a new figure is posed before it is first seen.
        if (!IsStarted && hook != HookKinds.Animate) return;

        switch (hook)
        {
            case HookKinds.Frame: Guard(static self => self.OnFrame()); break;
            case HookKinds.FixedStep: Guard(static self => self.OnFixedStep()); break;
            case HookKinds.Animate: Guard(static self => self.OnAnimate()); break;
            case HookKinds.LateFrame: Guard(static self => self.OnLateFrame()); break;
        }
    }

    internal void TellAppPaused(bool paused) => Tell(self => self.OnAppPaused(paused));

    internal void TellSceneLoaded(Scene scene)
    {
        if (IsShown) Guard(self => self.OnSceneLoaded(scene));
    }

    internal void TellRectChanged() => Tell(static self => self.OnRectChanged());

    internal void TellParentChanged() => Tell(static self => self.OnParentChanged());

    internal void TellChildrenChanged() => Tell(static self => self.OnChildrenChanged());

    void Tell(Action<Component> hook)
    {
        if (_isCreated && !IsDestroyed) Guard(hook);
    }

    /// <summary>Runs code of the game, which may throw: then the rest goes on without it.</summary>
    internal void Guard(Action<Component> hook) => Guard(hook, static (self, hook) => hook(self));

    internal void Guard<T>(T argument, Action<Component, T> hook)
    {
        try
        {
            hook(this, argument);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
