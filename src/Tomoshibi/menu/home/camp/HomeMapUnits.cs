namespace Tomoshibi;

/// <summary>Holds the people in the 3D view of the home page.</summary>
public sealed class HomeMapUnits : Component
{
    static HomeMapUnits? s_instance;

    public Node[] _HomeUnits = [];

    /// <summary>Null while there is no such view.</summary>
    public static HomeMapUnits? Instance => s_instance.OrNull();

    public IReadOnlyList<Node> HomeUnits => _HomeUnits;

    protected override void OnCreated() => s_instance = this;

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }
}
