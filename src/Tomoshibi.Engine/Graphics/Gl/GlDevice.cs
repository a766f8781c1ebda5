/*
 * Turns views with their draw lists, full-area copies and pixel reads into OpenGL calls. Draw and
 * Copy pick a framebuffer and an area; then the painter or a single program draws there. Copies of
 * textures and geometries and compiled programs are made at first use and kept on the engine's own
 * objects. When the screen has several samples, cameras share a separate target, which reaches the
 * window only in EndFrame, so that call must close each frame. Deletions queue up from any thread
 * and happen there as well.
 */
using System.Collections.Concurrent;
using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

/// <summary>Draws with OpenGL 3.3. All calls come from the thread that owns the GL context.</summary>
public sealed class GlDevice : IGraphicsDevice
{
    // The eye's depths run from 0 to 1, OpenGL's from -1 to 1.
    static readonly Matrix4x4 s_toGlDepth = Matrix4x4.Identity with { M33 = 2, M43 = -1 };

    readonly ConcurrentQueue<(GlKind Kind, uint Id)> _discarded = new();
    /// <summary>
    /// OpenGL's core profile draws only with a vertex array bound; this empty one serves Copy,
    /// which has no vertex data.
    /// </summary>
    readonly GlHandle _noVertices;
    readonly Material _copy;
    readonly GlPainter _painter;
    GlTarget? _screen;
    /// <summary>
    /// This and the clipping flag mirror the context, and their first values match OpenGL's
    /// defaults: unit 0, clipping off. Calls that change either state without updating the field
    /// would make later changes be skipped wrongly.
    /// </summary>
    int _activeUnit;
    bool _isClipping;

    public GlDevice(Func<string, nint> getFunction)
    {
        Gl = GL.GetApi(getFunction);
        _noVertices = new GlHandle(this, GlKind.VertexArray, Gl.GenVertexArray());
        _copy = new Material("Image/Copy");
        _painter = new GlPainter(this);
        Gl.FrontFace(FrontFaceDirection.CW);
        // Some things are drawn twice in the same place: first their depths, then their colours.
        Gl.DepthFunc(DepthFunction.Lequal);
        // What vertices without a colour get.
        Gl.VertexAttrib4(1, 1f, 1f, 1f, 1f);
    }

    public string Name => Gl.GetStringS(StringName.Renderer);

    internal GL Gl { get; }

    public void Draw(in View view, DrawList list)
    {
        var target = view.Target is null ? null : Find(view.Target).TargetOf(view.Target);
        var isCopied = target is { HasOwnColors: true };
        // A target with its own colours is drawn apart from the texture it belongs to. If the view
        // keeps the colours that are there, they must come over first, or it would draw over
        // something else. This goes before SetTarget, because Transfer changes the bindings and
        // turns the scissor off.
        if (isCopied && view.Clear != ClearMode.Color) Transfer(Framebuffer(view.Target), target!, view.Area, view.Area);
        SetTarget(target is null ? Framebuffer(null) : target, view.Area);
        Clear(view);
        Matrix4x4.Invert(view.ToEye, out var fromEye);
        // Vectors are rows, so the matrices apply from left to right. The last one makes the depth
        // 2z - w: with w = 1, 0 becomes -1, 0.5 becomes 0 and 1 stays 1.
        ShaderGlobals.SetMatrix("_ViewProjection", view.ToEye * view.Projection * s_toGlDepth);
        ShaderGlobals.SetMatrix("_View", view.ToEye);
        // W is 0 without perspective, where all lines of sight are parallel.
        ShaderGlobals.SetVector("_EyePosition", new Vector4(fromEye.Translation, view.Projection.M34));
        ShaderGlobals.SetVector("_PixelSize", new Vector4(1 / view.Area.Width, 1 / view.Area.Height, view.Area.Width, view.Area.Height));
        ShaderGlobals.SetVector("_Time", new Vector4((float)Time.Now, (float)Time.RealNow, 0, 0));
        _painter.Draw(list, view.Replacement);
        // Only now does the texture hold the new picture.
        if (isCopied) Transfer(target!, Framebuffer(view.Target), view.Area, view.Area);
    }

    public void Copy(Texture source, RenderTexture? target, Rect area, Material? material)
    {
        // The output of a camera's last pass names the place it is meant for, which replaces both
        // target and area. One that stands for the screen's area at (100, 0) is drawn right there,
        // without a further copy.
        if (target?.StandsFor is { } place) (target, area) = place;
        SetTarget(Framebuffer(target), area);
        material ??= _copy;
        SetState(material.Shader);
        var program = FindProgram(material, material.Shader, isOutline: false);
        program.Use(material);
        program.Place(new DrawItem { Material = material, Texture = source });
        Gl.BindVertexArray(_noVertices);
        // Three vertices without any data: the shader has to place them by their number alone.
        Gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    public void Grab(RenderTexture? source, Rect area, RenderTexture target)
    {
        // Only the corner of the area counts; the size comes from the target, so pixels go over
        // one to one, as joining samples requires. A corner at (100, 50) and a target of 640 by
        // 480 read up to (740, 530).
        var whole = new Rect(0, 0, target.Width, target.Height);
        Transfer(Framebuffer(source), Framebuffer(target), area with { Width = target.Width, Height = target.Height }, whole);
    }

    public byte[] Read(RenderTexture? source)
    {
        if (source is null) return ReadScreen();

        var pixels = new byte[source.Width * source.Height * 4];
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, Framebuffer(source));
        // Rows follow each other without gaps, the bottom one first, with four bytes for each
        // pixel.
        Gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        Gl.ReadPixels(0, 0, (uint)source.Width, (uint)source.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels.AsSpan());
        return pixels;
    }

    public void EndFrame()
    {
        // The window's picture must be complete before its buffers are swapped, so the shared
        // target is copied here, after the last camera.
        if (_screen is not null)
        {
            var whole = new Rect(0, 0, _screen.Width, _screen.Height);
            Transfer(_screen, 0, whole, whole);
        }

        while (_discarded.TryDequeue(out var thing)) GlHandle.Delete(Gl, thing.Kind, thing.Id);
    }

    public void Dispose()
    {
        _noVertices.Dispose();
        // Empties the queue of discarded things, which still needs the GL object; that is why it
        // goes last.
        EndFrame();
        Gl.Dispose();
    }

    /// <summary>Frees a thing at the end of the frame; any thread may call.</summary>
    internal void Discard(GlKind kind, uint id) => _discarded.Enqueue((kind, id));

    /// <summary>Without a texture it binds a white one, which leaves the plain colour.</summary>
    internal void BindTexture(int unit, Texture? texture)
    {
        if (unit != _activeUnit) Gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _activeUnit = unit;
        texture = texture.OrNull() ?? Texture.White;
        Find(texture).Bind(texture);
    }

    GlTexture Find(Texture texture)
    {
        // Ids mean something only in the context that made them, so a copy from another device is
        // replaced.
        if (texture.DeviceCopy is GlTexture copy && copy.Device == this) return copy;

        if (texture is not RenderTexture) texture.MarkChanged();
        texture.DeviceCopy = copy = new GlTexture(this, texture);
        return copy;
    }

    internal GlGeometry Find(Geometry geometry)
    {
        if (geometry.DeviceCopy is GlGeometry copy && copy.Device == this) return copy;

        // A new copy holds no data yet; its first Bind uploads it.
        geometry.DeviceCopy = copy = new GlGeometry(this);
        return copy;
    }

    internal GlProgram FindProgram(Material material, Shader shader, bool isOutline)
    {
        // All that shapes a program's text besides the shader itself is in the key. Global keyword
        // A, material keyword B and an outline give "A B OUTLINE", compiled once and found again
        // afterwards.
        var keywords = (shader.KnownKeywords(ShaderGlobals.Values.KeywordLine), material.Values.KeywordLine, isOutline);
        if (shader.DevicePrograms.TryGetValue(keywords, out var known) && known is GlProgram program && program.Device == this)
            return program;

        try
        {
            program = new GlProgram(this, shader, $"{keywords.Item1} {keywords.Item2} {(isOutline ? "OUTLINE" : "")}");
        }
        catch (InvalidDataException exception)
        {
            Log.Error(exception.Message);
            // The replacement is stored under the same key, so a broken shader is reported once
            // and not at each draw. Should "Missing" fail to build too, the exception reaches the
            // caller.
            program = new GlProgram(this, Shader.Find("Missing"), "");
        }

        shader.DevicePrograms[keywords] = program;
        return program;
    }

    // OpenGL can't read pixels that have several samples. In a copy they are joined.
    byte[] ReadScreen()
    {
        var copy = RenderTexture.Borrow(Screen.Width, Screen.Height);
        Grab(null, default, copy);
        var pixels = Read(copy);
        // The pixels are already in an array of their own here; once given back, the texture may
        // be drawn over by the next borrower.
        RenderTexture.GiveBack(copy);
        return pixels;
    }

    uint Framebuffer(RenderTexture? target) => target is null ? ScreenFramebuffer() : Find(target).Framebuffer;

    // The window has one sample for each pixel. Where cameras look more often, they share a target of their own, and the window
    // gets its picture at the end of the frame.
    uint ScreenFramebuffer()
    {
        // Without a shared target the left side is all null and never equal, so with one sample
        // this runs at each call and just leaves null. Otherwise a new window size or sample count
        // replaces the target.
        if ((_screen?.Width, _screen?.Height, _screen?.Samples) != (Screen.Width, Screen.Height, Graphics.ScreenSamples))
        {
            _screen?.Dispose();
            _screen = Graphics.ScreenSamples == 1 ? null : new GlTarget(this, Screen.Width, Screen.Height, Graphics.ScreenSamples, null);
        }

        return _screen is null ? 0 : _screen;
    }

    /// <summary>Copies pixels; where one side has several samples for each, they are joined or spread.</summary>
    void Transfer(uint source, uint target, Rect from, Rect to)
    {
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, source);
        Gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, target);
        // Blits obey the scissor, which SetTarget leaves on for the last area. It stays off
        // afterwards, so SetTarget has to come before the next draw.
        Gl.Disable(EnableCap.ScissorTest);
        Gl.BlitFramebuffer(
            (int)from.X, (int)from.Y, (int)from.Max.X, (int)from.Max.Y, (int)to.X, (int)to.Y, (int)to.Max.X, (int)to.Max.Y,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    void SetTarget(uint framebuffer, Rect area)
    {
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        var (x, y, width, height) = ((int)area.X, (int)area.Y, (uint)area.Width, (uint)area.Height);
        Gl.Viewport(x, y, width, height);
        // Clearing ignores the viewport but obeys the scissor; without it, a camera that fills a
        // corner would wipe the whole target.
        Gl.Enable(EnableCap.ScissorTest);
        Gl.Scissor(x, y, width, height);
    }

    void Clear(in View view)
    {
        if (view.Clear == ClearMode.Nothing) return;

        // Clearing depths obeys the depth mask, which the last shader may have switched off.
        Gl.DepthMask(true);
        var color = view.Background;
        // Colours are stored already multiplied by their alpha, as Blend.Over expects: red 1 with
        // alpha 0.5 becomes (0.5, 0, 0, 0.5).
        Gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        Gl.Clear(view.Clear == ClearMode.Color
            ? ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit
            : ClearBufferMask.DepthBufferBit);
    }

    /// <summary>
    /// Sets each state anew, so nothing depends on the shader drawn before. The cull face and blend
    /// function don't matter while their switch is off.
    /// </summary>
    internal void SetState(Shader shader)
    {
        Switch(EnableCap.DepthTest, shader.TestsDepth);
        Gl.DepthMask(shader.WritesDepth);
        Switch(EnableCap.CullFace, shader.Cull != Cull.None);
        Gl.CullFace(shader.Cull == Cull.Front ? TriangleFace.Front : TriangleFace.Back);
        Switch(EnableCap.Blend, shader.Blend != Blend.None);
        switch (shader.Blend)
        {
            // The source's alpha is already in its colour: 0.5 with alpha 0.5 over 0.8 gives 0.5 +
            // 0.4 = 0.9.
            case Blend.Over: Gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha); break;
            case Blend.Add: Gl.BlendFunc(BlendingFactor.One, BlendingFactor.One); break;
            case Blend.Multiply: Gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.Zero); break;
        }
    }

    /// <summary>Cuts along the four edges that a shader gives, and must be off for those that give none.</summary>
    internal void SetClipping(bool on)
    {
        if (on == _isClipping) return;

        _isClipping = on;
        for (var edge = EnableCap.ClipDistance0; edge <= EnableCap.ClipDistance3; edge++) Switch(edge, on);
    }

    void Switch(EnableCap state, bool on)
    {
        if (on) Gl.Enable(state);
        else Gl.Disable(state);
    }
}
