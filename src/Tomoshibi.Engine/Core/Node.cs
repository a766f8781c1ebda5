namespace Tomoshibi.Engine;

/// <summary>
/// An object in the scene: a place in the tree, a placement in space and the components that give it its behaviour.
/// </summary>
/// <remarks>
/// A node made while a template or scene is being built sleeps until the whole tree stands; any other node is live
/// from its constructor on and belongs to the active scene.
/// </remarks>
public partial class Node : EngineObject
{
    public const int LayerCount = 32;

    Scene? _scene;
    bool _active = true;
    bool _persistent;

    public Node(string name = "Node")
    {
        Name = name;
        Children = new ChildList(this);
        Components = new ComponentList(this);
        if (!Templates.IsBuilding) Scenes.Active.Adopt(this);
    }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras choose what they draw by layer.</summary>
    public int Layer { get; set; }

    public ChildList Children { get; }

    /// <summary>Grows whenever a child comes, leaves, changes its place or is switched on or off, in any tree.</summary>
    internal static int TreeVersion { get; private set; }

    public ComponentList Components { get; }

    /// <summary>The scene that the node lives in; null while its tree is only a template.</summary>
    public Scene? Scene => Parent is null ? _scene : Parent.Scene;

    /// <summary>The node's own switch; it acts only when all parents are active too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;

            _active = value;
            RefreshActivity();
            Parent?.TellChildrenChanged();
        }
    }

    /// <summary>Whether the node takes part in frames: live, and active together with all its parents.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>Keeps the node (with its whole tree) when the scene changes.</summary>
    public bool Persistent
    {
        get => _persistent;
        set
        {
            _persistent = value;
            if (value && Parent is null && _scene is not null) Scenes.Survivors.Adopt(this);
        }
    }

    public Node? Parent { get; private set; }

    public Node Root => Parent?.Root ?? this;

    /// <summary>Place among the parent's children, or among the scene's roots.</summary>
    public int SiblingIndex
    {
        get => Parent?.Children.IndexOf(this) ?? _scene?.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not null) Parent.Children.Move(this, value);
            else _scene?.Move(this, value);
        }
    }

    /// <summary>Moves the node below another, or to the top of the scene (null).</summary>
    /// <param name="keepWorld">Keep the place in the world instead of the place relative to the parent.</param>
    public void SetParent(Node? parent, bool keepWorld = false)
    {
        if (parent == Parent) return;
        if (parent is not null && parent.IsBelow(this)) throw new ArgumentException($"{parent} is below {this}.");

        var (position, rotation) = keepWorld ? (Position, Rotation) : default;
        var scene = Scene;
        LeaveParent();
        Parent = parent;
        if (parent is not null) parent.Children.Insert(this);
        else (scene ?? (Templates.IsBuilding ? null : Scenes.Active))?.Adopt(this);

        MarkMoved();
        if (keepWorld) (Position, Rotation) = (position, rotation);
        OnPlaced();
        RefreshActivity();
        TellParentChanged();
    }

    public bool IsBelow(Node other)
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node == other) return true;
        return false;
    }

    /// <summary>A deep copy, live in the scene: references inside the tree point into the copy.</summary>
    public Node Copy(Node? parent = null) => NodeCopier.Copy(this, parent);

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        Components.Add(component);
        return component;
    }

    /// <summary>A new node with the same settings, without children and components.</summary>
    internal virtual Node MakeTwin()
    {
        var twin = new Node(Name);
        CopySettingsTo(twin);
        return twin;
    }

    private protected void CopySettingsTo(Node twin)
    {
        (twin.Tag, twin.Layer, twin._active, twin._persistent) = (Tag, Layer, _active, _persistent);
        (twin._localPosition, twin._localRotation, twin._localScale) = (_localPosition, _localRotation, _localScale);
    }

    internal void Attach(Scene? scene) => _scene = scene;

    internal void LeaveParent()
    {
        if (Parent is not null) Parent.Children.Take(this);
        else _scene?.Take(this);
    }

    /// <summary>Brings the tree in line with its switches: new components come up, then they are shown or hidden.</summary>
    internal void RefreshActivity()
    {
        var active = _active && !IsDestroyed && (Parent?.ActiveInHierarchy ?? _scene is not null);
        if (active == ActiveInHierarchy) return;

        ActiveInHierarchy = active;
        for (var i = 0; i < Components.Count && ActiveInHierarchy == active; i++) Components[i].RefreshActivity();
        for (var i = 0; i < Children.Count && ActiveInHierarchy == active; i++) Children[i].RefreshActivity();
    }

    internal void TellChildrenChanged()
    {
        TreeVersion++;
        for (var i = 0; i < Components.Count; i++) Components[i].TellChildrenChanged();
    }

    void TellParentChanged()
    {
        for (var i = 0; i < Components.Count; i++) Components[i].TellParentChanged();
        for (var i = 0; i < Children.Count; i++) Children[i].TellParentChanged();
    }

    private protected virtual void OnPlaced()
    {
    }
}
