using System.Diagnostics.CodeAnalysis;

namespace Tomoshibi.Engine;

/// <summary>What the engine can destroy: nodes, components and loaded assets. Each has an id that is stable while it lives.</summary>
public abstract class EngineObject
{
    static int s_lastId;

    public int InstanceId { get; } = Interlocked.Increment(ref s_lastId);

    public virtual string Name { get; set; } = "";

    /// <summary>Set the moment the object is destroyed; ask with <see cref="Liveness.Alive"/>, which also takes null.</summary>
    public bool IsDestroyed { get; private set; }

    public override string ToString() => $"{GetType().Name} \"{Name}\"";

    /// <summary>Sets the field of a property; answers whether it has another value now, and the setter something to do.</summary>
    protected static bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;

        field = value;
        return true;
    }

    internal void MarkDestroyed() => IsDestroyed = true;

    /// <summary>Runs at the end of the frame in which the object was destroyed: frees what it holds.</summary>
    protected internal virtual void Free()
    {
    }
}

/// <summary>Destroyed objects may still be referred to: these ask whether one is there, and end it.</summary>
public static class Liveness
{
    /// <summary>The one test for an object that may be missing or destroyed.</summary>
    public static bool Alive([NotNullWhen(true)] this EngineObject? target) => target is { IsDestroyed: false };

    /// <summary>The object itself, or null once it is destroyed: for static instances.</summary>
    public static T? OrNull<T>(this T? target) where T : EngineObject => target.Alive() ? target : null;

    /// <summary>Ends the object with all below it. It counts as absent at once and leaves at the end of the frame.</summary>
    public static void Destroy(this EngineObject? target, float delay = 0)
    {
        if (!target.Alive()) return;

        if (delay > 0) Graveyard.DestroyLater(target, delay);
        else Graveyard.Destroy(target);
    }
}
