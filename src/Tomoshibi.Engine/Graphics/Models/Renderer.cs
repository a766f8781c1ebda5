namespace Tomoshibi.Engine;

/// <summary>Shows triangles in materials. Switched off, it shows nothing.</summary>
public abstract class Renderer : Component, IDrawable
{
    /// <summary>One for each part of the shape; a part whose material is missing is not drawn.</summary>
    public Material?[] Materials = [];

    public bool CastsShadows = true;

    public bool ReceivesShadows = true;

    /// <summary>Which of the <see cref="Surroundings.Lightmaps"/> lights it; -1 is none.</summary>
    public int LightmapIndex = -1;

    /// <summary>Its area in that picture: scale (x, y) and offset (z, w).</summary>
    public Vector4 LightmapPlace = new(1, 1, 0, 0);

    bool _ownsMaterials;
    Canvas? _canvas;

    // Effects on a canvas are sorted like the canvas.
    private protected int Order => _canvas?.SortingOrder ?? 0;

    /// <summary>The materials for changes that only this renderer shall show: the first call copies them.</summary>
    public Material?[] OwnMaterials()
    {
        if (_ownsMaterials) return Materials;

        _ownsMaterials = true;
        return Materials = Array.ConvertAll(Materials, static material => material.Alive() ? new Material(material) : null);
    }

    void IDrawable.Draw(DrawList list, Camera camera) => Draw(list, camera);

    /// <param name="camera">None for the light, which sees everything.</param>
    internal abstract void Draw(DrawList list, Camera? camera);

    protected override void OnShown()
    {
        _canvas = Node.GetInParents<Canvas>();
        Camera.Drawables.Add(this);
    }

    protected override void OnHidden() => Camera.Drawables.Remove(this);

    protected override void OnParentChanged() => _canvas = Node.GetInParents<Canvas>();

    private protected static Mesh ShapeFor(Camera? camera, Mesh mesh, in Placement place) =>
        mesh.FromNear.Alive() && camera?.IsNear(place.Center) == true ? mesh.FromNear : mesh;

    /// <param name="geometry">The mesh, or its shape in the present pose.</param>
    private protected void Add(DrawList list, Geometry geometry, Mesh mesh, in Placement place)
    {
        var lightmaps = Surroundings.Lightmaps;
        var lightmap = (uint)LightmapIndex < (uint)lightmaps.Length ? lightmaps[LightmapIndex].Color : null;
        var start = 0;
        for (var i = 0; i < mesh.SubMeshes.Count; i++)
        {
            var count = mesh.SubMeshes[i].Length;
            if (i < Materials.Length && Materials[i] is { } material)
            {
                list.Add(new DrawItem
                {
                    Geometry = geometry,
                    Start = start,
                    Count = count,
                    Material = material,
                    World = place.World,
                    Center = place.Center,
                    Radius = place.Radius,
                    IsMirrored = place.IsMirrored,
                    Order = Order,
                    Lightmap = lightmap,
                    LightmapPlace = LightmapPlace,
                    ReceivesShadows = ReceivesShadows,
                });
            }

            start += count;
        }
    }
}
