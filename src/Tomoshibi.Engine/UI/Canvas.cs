namespace Tomoshibi.Engine;

/// <summary>
/// Draws the graphics below its node. The topmost canvas of a tree fills its camera's view and always has room for a
/// page of 1280 × 720 units: wide screens add to its width, tall ones to its height. One below it can be sorted on its own.
/// </summary>
public sealed class Canvas : Component, IDrawable
{
    public const float DesignWidth = 1280;
    public const float DesignHeight = 720;

    readonly CanvasPicture _picture;
    [Saved] Camera? _camera;
    [Saved] bool _overrideSorting;
    [Saved] int _sortingOrder;

    public Canvas() => _picture = new(this);

    /// <summary>The camera whose view the canvas fills. Canvases without one lie on the screen, over all cameras.</summary>
    public Camera Camera
    {
        get => Root._camera.OrNull() ?? Canvases.ScreenCamera;
        set => _camera = value;
    }

    /// <summary>How far from its camera the canvas stands.</summary>
    public float PlaneDistance = 100;

    /// <summary>Rounds the rectangles of graphics to whole pixels of the screen.</summary>
    public bool PixelPerfect;

    /// <summary>Lets a canvas below another leave its place among its siblings and lie by its own order.</summary>
    public bool OverrideSorting
    {
        get => _overrideSorting;
        set
        {
            if (Change(ref _overrideSorting, value) && IsShown) TakeOver();
        }
    }

    /// <summary>Canvases of a higher order lie on top.</summary>
    public int SortingOrder
    {
        get => Drawer == this ? _sortingOrder : Drawer.SortingOrder;
        set => _sortingOrder = value;
    }

    /// <summary>The topmost canvas of the tree.</summary>
    public Canvas Root => Parent?.Root ?? this;

    /// <summary>Screen pixels for each unit of the canvas.</summary>
    public float ScaleFactor => Camera.PixelRect.Height / HeightFor(Camera.Aspect);

    /// <summary>The number of draws that the canvas takes.</summary>
    public int DrawCount => _picture.DrawCount;

    internal CanvasPicture Picture => _picture;

    internal PixelGrid Pixels => new(Root.UINode.Rect.Min, ScaleFactor);

    /// <summary>The canvas that draws what lies here: this one, or one above when it is not sorted on its own.</summary>
    internal Canvas Drawer => _overrideSorting && IsShown || Parent is not { } parent ? this : parent.Drawer;

    Canvas? Parent => Node.Parent?.GetInParents<Canvas>();

    /// <summary>Where a point of the world appears on the screen, in pixels from the bottom left.</summary>
    public Vector2 WorldToScreen(Vector3 world)
    {
        var point = Camera.WorldToScreen(world);
        return new(point.X, point.Y);
    }

    /// <summary>The point of a node's own space under a point of the screen; null when the node is seen from its edge.</summary>
    public Vector2? ScreenToLocal(UINode node, Vector2 screen) => Meet(node, Camera.ScreenToRay(screen));

    /// <summary>Whether a point of the screen lies on the node's rectangle.</summary>
    public bool Covers(UINode node, Vector2 screen) => ScreenToLocal(node, screen) is { } point && node.Rect.Contains(point);

    /// <summary>Where a line meets a node's plane, in the node's own space. Asked for every graphic in every frame.</summary>
    internal static Vector2? Meet(UINode node, in (Vector3 Origin, Vector3 Direction) line)
    {
        var place = node.WorldMatrix;
        var (right, up) = (new Vector3(place.M11, place.M12, place.M13), new Vector3(place.M21, place.M22, place.M23));
        var normal = Vector3.Cross(right, up);
        var steepness = Vector3.Dot(line.Direction, normal);
        if (MathF.Abs(steepness) <= 1e-6f * normal.Length()) return null;

        var toPlane = Vector3.Dot(place.Translation - line.Origin, normal) / steepness;
        var point = line.Origin + line.Direction * toPlane - place.Translation;
        // How far the point lies along right and up, which aren't at right angles where a node is turned below a stretched one.
        var (alongRight, alongUp) = (Vector3.Dot(point, right), Vector3.Dot(point, up));
        var (rightLength, upLength, lean) = (right.LengthSquared(), up.LengthSquared(), Vector3.Dot(right, up));
        var area = rightLength * upLength - lean * lean;
        return new Vector2(alongRight * upLength - alongUp * lean, alongUp * rightLength - alongRight * lean) / area;
    }

    void IDrawable.Draw(DrawList list, Camera camera)
    {
        if (Drawer == this && camera == Camera) _picture.Draw(list);
    }

    internal void MarkChanged() => Drawer._picture.MarkChanged();

    internal void MarkRedrawn() => Drawer._picture.MarkRedrawn();

    internal Rect AdjustToPixels(UINode node)
    {
        var rect = node.Rect;
        if (!PixelPerfect) return rect;

        var root = Root.UINode;
        var toRoot = node.WorldMatrix * Canvases.Invert(root.WorldMatrix);
        if (!IsOnlyMoved(toRoot)) return rect;

        var (place, pixels) = (new Vector2(toRoot.M41, toRoot.M42), Pixels);
        return Rect.FromCorners(pixels.Round(rect.Min + place) - place, pixels.Round(rect.Max + place) - place);
    }

    internal static bool IsOnlyMoved(in Matrix4x4 matrix) =>
        MathF.Abs(matrix.M11 - 1) < 1e-4f && MathF.Abs(matrix.M22 - 1) < 1e-4f
        && MathF.Abs(matrix.M12) < 1e-4f && MathF.Abs(matrix.M21) < 1e-4f;

    /// <summary>The height in units of a canvas of that shape.</summary>
    internal static float HeightFor(float aspect) => MathF.Max(DesignHeight, DesignWidth / aspect);

    /// <summary>Places the topmost canvas in front of its camera, in the size of the view.</summary>
    internal void FillView()
    {
        var camera = Camera;
        var viewHeight = camera.Orthographic
            ? camera.OrthographicSize * 2
            : MathF.Tan(camera.FieldOfView * MathF.PI / 360) * PlaneDistance * 2;
        UINode.Position = camera.Node.Position + camera.Node.Forward * PlaneDistance;
        UINode.Rotation = camera.Node.Rotation;
        var height = HeightFor(camera.Aspect);
        // A parent's scale must not change the size of the canvas.
        UINode.LocalScale = new Vector3(viewHeight / height) / (UINode.Parent?.WorldScale ?? Vector3.One);
        UINode.Size = new(height * camera.Aspect, height);
    }

    protected override void OnCreated()
    {
        if (Parent is null) FillView();
    }

    protected override void OnShown()
    {
        Canvases.Add(this);
        TakeOver();
    }

    protected override void OnHidden() => Canvases.Remove(this);

    protected override void OnParentChanged() => MarkChanged();

    // The canvas above has drawn these graphics until now. It sees by itself when it gets them back.
    void TakeOver()
    {
        MarkChanged();
        Parent?.MarkChanged();
    }
}

/// <summary>The screen's pixels in the space of the topmost canvas.</summary>
readonly record struct PixelGrid(Vector2 Corner, float Scale)
{
    public Vector2 Round(Vector2 point)
    {
        var pixel = (point - Corner) * Scale;
        return new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) / Scale + Corner;
    }
}
