namespace Tomoshibi.Engine;

/// <summary>
/// An event of a control. The template's own bindings belong to it and are copied with it; listeners added by code
/// come and go. A listener that throws is logged, the others still hear.
/// </summary>
[Saved]
public sealed class Signal
{
    [Saved] List<Action> _bindings = [];
    readonly ListenerList<Action> _listeners = new();

    /// <summary>Binds a method of a component in the same template.</summary>
    public void Bind(Action method) => _bindings.Add(Binding.Check(method));

    public void Add(Action listener) => _listeners.Add(listener);

    public void Remove(Action listener) => _listeners.Remove(listener);

    /// <summary>Removes the listeners added by code; the template's bindings stay.</summary>
    public void RemoveAll() => _listeners.Clear();

    public void Invoke()
    {
        foreach (var binding in _bindings)
            if (Binding.IsAlive(binding)) Call(binding);
        foreach (var listener in _listeners.Current)
            if (Binding.IsAlive(listener)) Call(listener);
    }

    static void Call(Action listener)
    {
        try
        {
            listener();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}

/// <inheritdoc cref="Signal"/>
[Saved]
public sealed class Signal<T>
{
    [Saved] List<Action<T>> _bindings = [];
    readonly ListenerList<Action<T>> _listeners = new();

    /// <summary>Binds a method of a component in the same template.</summary>
    public void Bind(Action<T> method) => _bindings.Add(Binding.Check(method));

    public void Add(Action<T> listener) => _listeners.Add(listener);

    public void Remove(Action<T> listener) => _listeners.Remove(listener);

    /// <summary>Removes the listeners added by code; the template's bindings stay.</summary>
    public void RemoveAll() => _listeners.Clear();

    public void Invoke(T value)
    {
        foreach (var binding in _bindings)
            if (Binding.IsAlive(binding)) Call(binding, value);
        foreach (var listener in _listeners.Current)
            if (Binding.IsAlive(listener)) Call(listener, value);
    }

    static void Call(Action<T> listener, T value)
    {
        try
        {
            listener(value);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}

static class Binding
{
    /// <summary>Copies can only follow a binding to a component's own method.</summary>
    public static T Check<T>(T method) where T : Delegate => method.Target is Component
        ? method
        : throw new ArgumentException("Bind a method of a component; use Add for other listeners.");

    public static bool IsAlive(Delegate listener) => listener.Target is not EngineObject { IsDestroyed: true };
}

/// <summary>Listeners that may come and go while they are being called: a call sees those that were there at its start.</summary>
sealed class ListenerList<T> where T : Delegate
{
    public T[] Current { get; private set; } = [];

    public void Add(T listener) => Current = [.. Current, listener];

    public void Remove(T listener)
    {
        var index = Array.LastIndexOf(Current, listener);
        if (index >= 0) Current = [.. Current[..index], .. Current[(index + 1)..]];
    }

    public void Clear() => Current = [];
}
