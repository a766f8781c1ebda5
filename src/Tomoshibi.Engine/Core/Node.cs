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
    bool _persistent;

    public Node(string name = "Node")
    {
        Name = name;
        Children = new ChildList(this);
        Components = new ComponentList(this);
        if (!Templates.IsBuilding) EnterScene(Scenes.Active);
    }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras choose what they draw by layer.</summary>
    public int Layer { get; set; }

    public ChildList Children { get; }

    public ComponentList Components { get; }

    /// <summary>The node above; a destroyed node keeps its last one, so that OnDestroyed can look up there.</summary>
    public Node? Parent { get; private set; }

    public Node Root => Parent?.Root ?? this;

    /// <summary>The scene that the node lives in; null while its tree is only a template.</summary>
    public Scene? Scene => Parent is null ? _scene : Parent.Scene;

    /// <summary>Keeps the node (with its whole tree) when the scene changes. Counts while the node is at the top.</summary>
    public bool Persistent
    {
        get => _persistent;
        set
        {
            if (Change(ref _persistent, value) && _scene is not null) EnterScene(Scenes.Active);
        }
    }

    /// <summary>Place among the parent's children, or among the scene's roots.</summary>
    public int SiblingIndex
    {
        get => Parent?.Children.IndexOf(this) ?? _scene?.IndexOf(this) ?? 0;
        set
        {
            if (IsDestroyed) return;

            _scene?.Move(this, value);
            if (Parent is null) return;

            Parent.Children.Move(this, value);
            MarkMoved();
            Parent.TellChildrenChanged();
        }
    }

    /// <summary>Moves the node below another, or to the top of the scene (null). Below a destroyed one it goes down with it.</summary>
    /// <param name="keepWorld">Keep the place in the world instead of the place relative to the parent.</param>
    public void SetParent(Node? parent, bool keepWorld = false)
    {
        if (parent == Parent || IsDestroyed) return;
        if (parent is not null && parent.IsBelow(this)) throw new ArgumentException($"{parent} is below {this}.");

        if (parent is { IsDestroyed: true })
        {
            this.Destroy();
            return;
        }

        var (position, rotation) = keepWorld ? (Position, Rotation) : default;
        var previous = Parent;
        Link(parent, Scene ?? (Templates.IsBuilding ? null : Scenes.Active));
        if (keepWorld) (Position, Rotation) = (position, rotation);
        previous?.TellChildrenChanged();
        parent?.TellChildrenChanged();
        FollowParent();
    }

    public bool IsBelow(Node other)
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node == other) return true;
        return false;
    }

    /// <summary>A deep copy, live in the scene: references inside the tree point into the copy.</summary>
    /// <param name="prepare">Sets the copy up before it comes to life: its components then start where they belong.</param>
    public Node Copy(Node? parent = null, Action<Node>? prepare = null) => NodeCopier.Copy(this, parent, prepare);

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        Components.Add(component);
        return component;
    }

    /// <summary>Puts the node at the top of a scene. A sleeping tree comes up before this returns.</summary>
    internal void EnterScene(Scene scene)
    {
        Link(null, scene);
        FollowParent();
    }

    /// <summary>Takes the node out of the list that it stands in.</summary>
    internal void Unlink()
    {
        Parent?.Children.Remove(this);
        _scene?.Remove(this);
        _scene = null;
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

    /// <summary>The node has another place in the tree: what depends on the nodes above is looked up again.</summary>
    private protected virtual void FollowParent()
    {
        RefreshActivity();
        Tell(this, static node => node.GatherTree(), static component => component.TellParentChanged());
    }

    // Only the lists change here. Components are told when all is in place, as they may move things again.
    void Link(Node? parent, Scene? scene)
    {
        Unlink();
        Parent = parent;
        if (parent is null) _scene = _persistent && scene is not null ? Scenes.Survivors : scene;
        parent?.Children.Insert(this);
        _scene?.Insert(this);
        MarkMoved();
    }
}
