namespace Tomoshibi.Engine;

/// <summary>
/// Something drawn on a canvas. A subclass fills a mesh and names a texture; the canvas asks for them again only after
/// one of the <c>Set…Dirty</c> calls.
/// </summary>
public abstract class Graphic : Component
{
    [Saved] Color _color = Color.White;
    [Saved] Material? _material;

    protected Graphic() => CanvasRenderer = new(this);

    /// <summary>What the canvas keeps of the graphic between rebuilds.</summary>
    public CanvasRenderer CanvasRenderer { get; }

    /// <summary>Whether taps can hit the graphic.</summary>
    [field: Saved]
    public bool RaycastTarget { get; set; } = true;

    /// <summary>Whether the masks above the graphic cut it.</summary>
    [field: Saved]
    public bool Maskable
    {
        get;
        set
        {
            if (Change(ref field, value)) MarkDirty(DirtyParts.Batch);
        }
    } = true;

    /// <summary>The material of graphics that have none of their own.</summary>
    public static Material DefaultMaterial => Canvases.DefaultMaterial;

    public Color Color
    {
        get => _color;
        set
        {
            if (Change(ref _color, value)) SetVerticesDirty();
        }
    }

    public virtual Material Material
    {
        get => _material ?? UsualMaterial;
        set
        {
            if (Change(ref _material, value)) SetMaterialDirty();
        }
    }

    /// <summary>The texture that the mesh's first coordinates point into; none draws plain colour.</summary>
    public virtual Texture? MainTexture => null;

    /// <summary>The nearest canvas above.</summary>
    public Canvas? Canvas => Node.GetInParents<Canvas>();

    /// <summary>Draws the graphic while no material is set.</summary>
    protected virtual Material UsualMaterial => DefaultMaterial;

    internal DirtyParts Dirty { get; set; }

    /// <summary>Sharp at whole pixels only: texts.</summary>
    internal virtual bool SnapsToPixels => false;

    public virtual void SetAllDirty()
    {
        SetLayoutDirty();
        SetVerticesDirty();
        SetMaterialDirty();
    }

    /// <summary>The wished size changed: layouts above place their children again.</summary>
    public virtual void SetLayoutDirty()
    {
        if (IsShown) Layouts.MarkDirty(UINode);
    }

    public virtual void SetVerticesDirty() => MarkDirty(DirtyParts.Vertices);

    public virtual void SetMaterialDirty() => MarkDirty(DirtyParts.Material);

    /// <summary>The node's rectangle with its corners moved to whole pixels of the screen.</summary>
    public Rect GetPixelAdjustedRect() => Canvas is { } canvas ? canvas.AdjustToPixels(UINode) : UINode.Rect;

    /// <summary>Run by the canvas when the vertices are dirty. The plain graphic is one quad over its rectangle.</summary>
    public virtual void FillMesh(MeshBuilder mesh)
    {
        var rect = GetPixelAdjustedRect();
        mesh.Clear();
        mesh.AddQuad(rect.Min, rect.Max, Color, Vector2.Zero, Vector2.One);
    }

    /// <summary>Run by the canvas when the material is dirty: hands material and textures to the renderer.</summary>
    public virtual void UpdateMaterial()
    {
        CanvasRenderer.Material = Material;
        CanvasRenderer.Texture = MainTexture;
        CanvasRenderer.SetAlphaTexture(null);
    }

    protected override void OnShown()
    {
        Canvas?.MarkChanged();
        SetAllDirty();
    }

    protected override void OnHidden() => Layouts.MarkDirty(UINode);

    protected override void OnRectChanged()
    {
        SetLayoutDirty();
        SetVerticesDirty();
    }

    protected override void OnParentChanged() => SetAllDirty();

    internal void MarkDirty(DirtyParts parts)
    {
        if (!IsShown) return;

        if (Dirty == DirtyParts.None) Canvases.Enqueue(this);
        Dirty |= parts;
    }
}

/// <summary>What a canvas has to look up again of a graphic.</summary>
[Flags]
enum DirtyParts
{
    None = 0,
    Vertices = 1,
    Material = 2,

    /// <summary>Only how the canvas puts the graphic into its picture.</summary>
    Batch = 4,
}
