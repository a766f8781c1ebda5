namespace Tomoshibi.Engine;

/// <summary>Triangles to draw. They live here; the device copies them when it first needs them and after each change.</summary>
public abstract class Geometry : EngineObject
{
    /// <summary>The device's copy. It frees itself when the geometry is collected.</summary>
    internal IDisposable? DeviceCopy { get; set; }

    /// <summary>Grows with each change.</summary>
    internal int Version { get; private set; }

    /// <summary>Call after changing anything, else the picture stays as it was.</summary>
    public virtual void MarkChanged() => Version++;

    protected internal override void Free()
    {
        DeviceCopy?.Dispose();
        DeviceCopy = null;
    }
}
