namespace Tomoshibi.Engine;

/// <summary>All canvases on screen: brings them up to date once a frame, and tells what lies under a point.</summary>
public static class Canvases
{
    static readonly List<Canvas> s_shown = [];
    static readonly List<Graphic> s_dirty = [];
    static readonly MeshBuilder s_mesh = new();
    static Camera? s_screenCamera;
    static Material? s_defaultMaterial;
    static Material? s_plainMaterial;

    /// <summary>Draws the canvases that have no camera of their own, over the pictures of all others.</summary>
    public static Camera ScreenCamera => s_screenCamera ??= MakeScreenCamera();

    internal static Material DefaultMaterial => s_defaultMaterial ??= new("UI/Default");

    /// <summary>For rectangles of one colour: without a graphics card, reading a white pixel costs more than all the rest.</summary>
    internal static Material PlainMaterial => s_plainMaterial ??= new("UI/Plain");

    /// <summary>Collects the graphics under a point of the screen that taps can hit, the topmost first.</summary>
    public static void Hit(Vector2 screen, List<Graphic> hits)
    {
        hits.Clear();
        SortByOrder();
        for (var i = s_shown.Count - 1; i >= 0; i--) s_shown[i].Picture.Hit(screen, hits);
    }

    /// <summary>Tells all texts that are drawn, and how opaque they are.</summary>
    internal static void Read(Action<Text, float> read)
    {
        SortByOrder();
        foreach (var canvas in s_shown) canvas.Picture.Read(read);
    }

    /// <summary>Layouts first, as they decide sizes; then the meshes of changed graphics; then the batches.</summary>
    internal static void Update()
    {
        for (var i = 0; i < s_shown.Count; i++)
        {
            if (s_shown[i].Root == s_shown[i]) s_shown[i].FillView();
            s_shown[i].Picture.FollowScale(s_shown[i].ScaleFactor);
        }

        Layouts.Rebuild();
        for (var i = 0; i < s_dirty.Count; i++) Rebuild(s_dirty[i]);
        s_dirty.Clear();

        for (var i = 0; i < s_shown.Count; i++)
            if (s_shown[i].Drawer == s_shown[i]) s_shown[i].Picture.Refresh();
    }

    /// <summary>Draws the canvases that have no camera of their own.</summary>
    internal static void DrawOnScreen(bool hasPicture)
    {
        if (!s_shown.Exists(static canvas => canvas.Camera == ScreenCamera)) return;

        ScreenCamera.Clear = hasPicture ? ClearMode.Depth : ClearMode.Color;
        ScreenCamera.Render(s_shown);
    }

    internal static void Add(Canvas canvas)
    {
        s_shown.Add(canvas);
        Camera.Drawables.Add(canvas);
    }

    internal static void Remove(Canvas canvas)
    {
        s_shown.Remove(canvas);
        Camera.Drawables.Remove(canvas);
    }

    internal static void MarkAllChanged()
    {
        foreach (var canvas in s_shown) canvas.MarkChanged();
    }

    internal static void Enqueue(Graphic graphic) => s_dirty.Add(graphic);

    internal static Matrix4x4 Invert(in Matrix4x4 matrix) =>
        Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;

    internal static void Reset()
    {
        s_shown.Clear();
        s_dirty.Clear();
        s_screenCamera = null;
        s_defaultMaterial = null;
        s_plainMaterial = null;
        Text.Reset();
        GlyphAtlas.Reset();
    }

    static void Rebuild(Graphic graphic)
    {
        var parts = graphic.Dirty;
        graphic.Dirty = DirtyParts.None;
        if (!graphic.IsShown) return;

        try
        {
            if ((parts & DirtyParts.Vertices) != 0) FillMesh(graphic);
            if ((parts & DirtyParts.Material) != 0) graphic.UpdateMaterial();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }

        graphic.Canvas?.MarkRedrawn();
    }

    static void FillMesh(Graphic graphic)
    {
        s_mesh.Clear();
        graphic.FillMesh(s_mesh);
        foreach (var component in graphic.Node.Components)
            if (component is IMeshEffect effect && component.IsShown) effect.ChangeMesh(s_mesh);
        graphic.CanvasRenderer.SetMesh(s_mesh);
    }

    // Few canvases that are nearly always in order; equals keep theirs, so no library sort.
    static void SortByOrder()
    {
        for (var i = 1; i < s_shown.Count; i++)
        {
            var canvas = s_shown[i];
            var place = i;
            for (; place > 0 && IsAbove(s_shown[place - 1], canvas); place--) s_shown[place] = s_shown[place - 1];
            s_shown[place] = canvas;
        }
    }

    static bool IsAbove(Canvas left, Canvas right)
    {
        var (leftCamera, rightCamera) = (left.Camera, right.Camera);
        return leftCamera == rightCamera ? left.SortingOrder > right.SortingOrder : leftCamera.Depth > rightCamera.Depth;
    }

    // It sleeps outside the scene, so that no search for cameras finds it.
    static Camera MakeScreenCamera()
    {
        var camera = new Camera
        {
            Depth = Camera.AboveInterface,
            Orthographic = true,
            OrthographicSize = Canvas.DesignHeight / 2,
        };
        Templates.Build(() => new Node("Screen") { Components = { camera } });
        return camera;
    }
}
