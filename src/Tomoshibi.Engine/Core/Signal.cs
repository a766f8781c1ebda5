namespace Tomoshibi.Engine;

/// <summary>An event of a control.</summary>
[Saved]
public sealed class Signal : SignalOf<Action>
{
    public void Invoke() => Tell(static (listener, _) => listener(), 0);
}

/// <summary>An event of a control that comes with a value.</summary>
[Saved]
public sealed class Signal<T> : SignalOf<Action<T>>
{
    public void Invoke(T value) => Tell(static (listener, value) => listener(value), value);
}

/// <summary>
/// Who hears an event. The template's own bindings belong to it and are copied with it; listeners added by code come
/// and go. A listener that throws is logged, the others still hear; those of destroyed components hear nothing more.
/// </summary>
public abstract class SignalOf<TListener> where TListener : Delegate
{
    [Saved] List<TListener> _bindings = [];

    // Replaced at each change, so that listeners may come and go while they are being called.
    TListener[] _listeners = [];

    private protected SignalOf()
    {
    }

    /// <summary>Binds a method of a component in the same template, once.</summary>
    public void Bind(TListener method)
    {
        // Copies can only follow a binding to a component's own method.
        if (method.Target is not Component) throw new ArgumentException("Bind a method of a component; use Add for other listeners.");

        if (!_bindings.Contains(method)) _bindings.Add(method);
    }

    public void Add(TListener listener) => _listeners = [.. _listeners, listener];

    public void Remove(TListener listener)
    {
        var index = Array.LastIndexOf(_listeners, listener);
        if (index >= 0) _listeners = [.. _listeners[..index], .. _listeners[(index + 1)..]];
    }

    /// <summary>Removes the listeners added by code; the template's bindings stay.</summary>
    public void RemoveAll() => _listeners = [];

    private protected void Tell<TValue>(Action<TListener, TValue> call, TValue value)
    {
        // Listeners that a binding removes still hear this call.
        var listeners = _listeners;
        foreach (var binding in _bindings) Tell(binding, call, value);
        foreach (var listener in listeners) Tell(listener, call, value);
    }

    static void Tell<TValue>(TListener listener, Action<TListener, TValue> call, TValue value)
    {
        if (listener.Target is EngineObject { IsDestroyed: true }) return;

        try
        {
            call(listener, value);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
