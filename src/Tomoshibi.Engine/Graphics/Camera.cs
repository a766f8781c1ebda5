namespace Tomoshibi.Engine;

/// <summary>Draws what it sees of the scene: onto the screen, or into a texture.</summary>
public sealed class Camera : Component
{
    /// <summary>Cameras of this depth and above draw over the canvases that lie on the screen: covers between scenes.</summary>
    public const float AboveInterface = 1000;

    /// <summary>Something is near when a length of 1 there takes more than this share of the picture's height.</summary>
    const float CloseUp = 0.22f;

    static readonly List<Camera> s_cameras = [];
    static readonly DrawList s_list = new();

    [Saved] float _aspect;
    (Shader Shader, string Tag)? _replacement;
    ViewVolume _volume;
    RenderTexture? _output;

    /// <summary>Cameras draw from the lowest depth to the highest, each over the picture of those before.</summary>
    public float Depth;

    /// <summary>One bit for each layer that the camera sees.</summary>
    public int LayerMask = -1;

    /// <summary>The part of the target that the camera fills, as fractions of its size.</summary>
    public Rect Viewport = new(0, 0, 1, 1);

    public ClearMode Clear = ClearMode.Color;

    public Color Background = Color.Black;

    /// <summary>Height of the view in degrees.</summary>
    public float FieldOfView = 60;

    /// <summary>Draws without perspective.</summary>
    public bool Orthographic;

    /// <summary>Half the height of the view without perspective.</summary>
    public float OrthographicSize = 5;

    public float Near = 0.3f;

    public float Far = 1000;

    /// <summary>The texture to draw into; none is the screen.</summary>
    public RenderTexture? Target;

    /// <summary>All that are shown.</summary>
    public static IReadOnlyList<Camera> Shown => s_cameras;

    /// <summary>The first camera tagged "MainCamera".</summary>
    public static Camera? Main => s_cameras.Find(static camera => camera.IsShown && camera.Node.Tag == "MainCamera");

    /// <summary>What cameras see.</summary>
    internal static List<IDrawable> Drawables { get; } = [];

    /// <summary>Width by height of the view: the shape of its pixels unless set.</summary>
    public float Aspect
    {
        get => _aspect > 0 ? _aspect : PixelRect.Width / Math.Max(PixelRect.Height, 1);
        set => _aspect = value;
    }

    /// <summary>The part of the target that the camera fills.</summary>
    public Rect PixelRect
    {
        get
        {
            var size = TargetSize;
            var min = Vector2.Clamp(Viewport.Min, Vector2.Zero, Vector2.One) * size;
            var max = Vector2.Clamp(Viewport.Max, Vector2.Zero, Vector2.One) * size;
            return Rect.FromCorners(Round(min), Round(max));
        }
        set => Viewport = new Rect(value.Min / TargetSize, value.Size / TargetSize);
    }

    /// <summary>Takes the world into the eye's space: x right, y up, z away from the eye. Scales of the node don't count.</summary>
    public Matrix4x4 ToEye
    {
        get
        {
            var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.Rotation));
            return Matrix4x4.CreateTranslation(-Node.Position) * turn;
        }
    }

    /// <summary>Takes the eye's space onto the picture: x and y from -1 to 1, depths from 0 to 1.</summary>
    public Matrix4x4 Projection => Orthographic
        ? Matrix4x4.CreateOrthographicLeftHanded(OrthographicSize * 2 * Aspect, OrthographicSize * 2, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(FieldOfView * MathF.PI / 180, Aspect, Near, Far);

    Vector2 TargetSize => Target.Alive() ? new Vector2(Target.Width, Target.Height) : Screen.Size;

    public bool Sees(int layer) => (LayerMask & 1 << layer) != 0;

    /// <summary>Whether a point of the world lies before the camera, and so near that small things there look large.</summary>
    public bool IsNear(Vector3 world)
    {
        var depth = Vector3.Dot(world - Node.Position, Node.Forward);
        var height = 2 * (Orthographic ? OrthographicSize : MathF.Tan(FieldOfView * MathF.PI / 360) * depth);
        return depth > 0 && height * CloseUp < 1;
    }

    /// <summary>Where a point of the world appears: x and y from 0 to 1 over the view, z the distance from the eye's plane.</summary>
    public Vector3 WorldToViewport(Vector3 world)
    {
        var eye = Vector3.Transform(world, ToEye);
        var clip = Vector4.Transform(new Vector4(eye, 1), Projection);
        return new Vector3(0.5f + clip.X / clip.W / 2, 0.5f + clip.Y / clip.W / 2, eye.Z);
    }

    /// <summary>The point of the world at a place of the view and a distance from the eye's plane.</summary>
    public Vector3 ViewportToWorld(Vector3 point)
    {
        var half = OrthographicSize;
        if (!Orthographic) half = MathF.Tan(FieldOfView * MathF.PI / 360) * point.Z;
        var eye = new Vector3((point.X * 2 - 1) * half * Aspect, (point.Y * 2 - 1) * half, point.Z);
        return Node.Position + Vector3.Transform(eye, Node.Rotation);
    }

    /// <summary>The same in pixels of the target, from the bottom left.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var point = WorldToViewport(world);
        var area = PixelRect;
        return new Vector3(area.X + point.X * area.Width, area.Y + point.Y * area.Height, point.Z);
    }

    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(ScreenToViewport(point));

    /// <summary>The line that leaves the eye through a pixel: its start on the near plane, and its direction.</summary>
    public (Vector3 Origin, Vector3 Direction) ScreenToRay(Vector2 pixel)
    {
        var start = ScreenToWorld(new Vector3(pixel, Near));
        return (start, Vector3.Normalize(ScreenToWorld(new Vector3(pixel, Near + 1)) - start));
    }

    /// <summary>
    /// From now on draws only what has a shader with that tag, all of it with this shader and each thing's own values.
    /// </summary>
    public void Replace(Shader shader, string tag) => _replacement = (shader, tag);

    /// <summary>Draws now, also when the camera is switched off.</summary>
    public void Render() => Render(Drawables);

    internal void Render(IReadOnlyList<IDrawable> drawables)
    {
        var area = PixelRect;
        if (Graphics.Device is not { } device || area.Width < 1 || area.Height < 1) return;

        s_list.Clear();
        _volume = new(ToEye * Projection);
        for (var i = 0; i < drawables.Count; i++)
            if (drawables[i].IsShown && Sees(drawables[i].Node.Layer)) Gather(drawables[i]);
        if (_replacement is { } replacement) s_list.KeepOnly(replacement.Tag);
        if (Clear == ClearMode.Sky && Surroundings.Sky.Alive()) Sky.Draw(s_list, Surroundings.Sky, Node.Position, Far);
        s_list.Sort(Node.Position, Node.Forward);

        var view = new View
        {
            ToEye = ToEye,
            Projection = Projection,
            Target = Target.OrNull(),
            Area = area,
            Clear = Clear == ClearMode.Sky ? ClearMode.Color : Clear,
            Background = Background,
            Replacement = _replacement?.Shader,
        };
        if (LastPass() >= 0) DrawThroughPasses(device, view);
        else device.Draw(view, s_list);

        for (var i = 0; i < Node.Components.Count; i++)
            if (Node.Components[i] is ICameraDrawn listener && Node.Components[i].IsShown) listener.OnCameraDrawn(this);
    }

    /// <summary>Whether any of a ball may be in view, for those who are drawing themselves.</summary>
    internal bool Sees(Vector3 center, float radius) => _volume.Meets(center, radius);

    internal static void DrawAll()
    {
        // The destroyed hear of it only at the end of the frame.
        s_cameras.RemoveAll(static camera => !camera.IsShown);
        s_cameras.Sort(static (left, right) => left.Depth != right.Depth
            ? left.Depth.CompareTo(right.Depth)
            : left.InstanceId.CompareTo(right.InstanceId));
        Shadows.Draw();
        var (next, hasPicture) = (0, false);
        for (; next < s_cameras.Count && s_cameras[next].Depth < AboveInterface; next++)
        {
            s_cameras[next].Render();
            hasPicture |= !s_cameras[next].Target.Alive();
        }

        Canvases.DrawOnScreen(hasPicture);
        for (; next < s_cameras.Count; next++) s_cameras[next].Render();
    }

    internal static void Reset()
    {
        s_cameras.Clear();
        Drawables.Clear();
    }

    protected override void OnShown() => s_cameras.Add(this);

    protected override void OnHidden() => s_cameras.Remove(this);

    void Gather(IDrawable drawable)
    {
        try
        {
            drawable.Draw(s_list, this);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    int LastPass()
    {
        var place = Node.Components.Count - 1;
        while (place >= 0 && Node.Components[place] is not ImagePass { IsShown: true, HasEffect: true }) place--;
        return place;
    }

    void DrawThroughPasses(IGraphicsDevice device, View view)
    {
        var (target, area) = (view.Target, view.Area);
        var (width, height) = ((int)area.Width, (int)area.Height);
        var picture = RenderTexture.Borrow(width, height);
        if (view.Clear != ClearMode.Color) device.Grab(target, area, picture);
        view.Target = picture;
        view.Area = new Rect(0, 0, width, height);
        device.Draw(view, s_list);

        var last = LastPass();
        for (var i = 0; i < last; i++)
        {
            if (Node.Components[i] is not ImagePass { IsShown: true, HasEffect: true } pass) continue;

            var changed = RenderTexture.Borrow(width, height);
            pass.Run(picture, changed);
            RenderTexture.GiveBack(picture);
            picture = changed;
        }

        // The last pass draws where the picture is wanted.
        if (_output is null || _output.StandsFor != (target, area)) _output = new(width, height) { StandsFor = (target, area) };
        ((ImagePass)Node.Components[last]).Run(picture, _output);
        RenderTexture.GiveBack(picture);
    }

    Vector3 ScreenToViewport(Vector3 point)
    {
        var area = PixelRect;
        return new Vector3((point.X - area.X) / area.Width, (point.Y - area.Y) / area.Height, point.Z);
    }
}
