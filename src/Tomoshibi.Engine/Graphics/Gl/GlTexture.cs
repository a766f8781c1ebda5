/*
 * Keeps one GL texture in step with its source. The constructor only reserves the storage; pixels
 * and sampling settings follow in Bind, when they have changed. Framebuffer and TargetOf build on
 * the same texture when first asked: one for copies and image passes, the other for cameras, with
 * depths and perhaps several samples. Upload and the parameter setters act on the bound texture,
 * so Bind or the constructor must have bound this one.
 */
using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

/// <summary>A texture's copy in graphics memory; for render textures, the only one.</summary>
sealed class GlTexture : IDisposable
{
    readonly GL _gl;
    readonly GlHandle _texture;
    GlHandle? _framebuffer;
    GlTarget? _target;
    (TextureWrap, TextureFilter)? _sampling;

    public GlTexture(GlDevice device, Texture source)
    {
        _gl = device.Gl;
        Device = device;
        _texture = new GlHandle(device, GlKind.Texture, _gl.GenTexture(), source.Width * source.Height * source.BytesPerPixel);
        _gl.BindTexture(TextureTarget.Texture2D, _texture);
        var (layout, format) = Formats(source.Format);
        unsafe
        {
            // Null reserves memory without filling it: the contents are undefined until something
            // is uploaded or drawn.
            _gl.TexImage2D(TextureTarget.Texture2D, 0, layout, (uint)source.Width, (uint)source.Height, 0, format,
                PixelType.UnsignedByte, null);
        }

        if (source.Format == TextureFormat.Alpha) ShowAlphaAsWhite();
    }

    public GlDevice Device { get; }

    /// <summary>Binds the texture to the active unit, with its newest pixels and settings.</summary>
    public void Bind(Texture source)
    {
        _gl.BindTexture(TextureTarget.Texture2D, _texture);
        if (source.ChangedRows.To > 0) Upload(source);
        if (_sampling != (source.Wrap, source.Filter)) SetSampling(source);
    }

    /// <summary>The texture as a target: for image passes, and where finished pictures go.</summary>
    public uint Framebuffer
    {
        get
        {
            if (_framebuffer is not null) return _framebuffer;

            _framebuffer = new GlHandle(Device, GlKind.Framebuffer, _gl.GenFramebuffer());
            // The first call leaves the new framebuffer bound, later ones bind nothing: callers
            // have to bind the result themselves.
            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
            _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0,
                TextureTarget.Texture2D, _texture, 0);
            return _framebuffer;
        }
    }

    /// <summary>Where cameras draw.</summary>
    public GlTarget TargetOf(RenderTexture source)
    {
        var samples = source.HasSmoothEdges ? Graphics.Samples : 1;
        // Graphics.Samples may change between calls: from 4 to 1 the old target goes, and the new
        // one draws straight into the texture. Only samples are compared, so the source has to
        // keep its size.
        if (_target?.Samples == samples) return _target;

        _target?.Dispose();
        return _target = new GlTarget(Device, source.Width, source.Height, samples, _texture);
    }

    public void Dispose()
    {
        _texture.Dispose();
        _framebuffer?.Dispose();
        _target?.Dispose();
    }

    static (InternalFormat Layout, PixelFormat Format) Formats(TextureFormat format) => format == TextureFormat.Color
        ? (InternalFormat.Rgba8, PixelFormat.Rgba)
        : (InternalFormat.R8, PixelFormat.Red);

    void Upload(Texture source)
    {
        var (from, to) = source.ChangedRows;
        var rowLength = source.Width * source.BytesPerPixel;
        // Rows lie without gaps, but by default GL expects each to start at a multiple of 4 bytes,
        // which would skew a one-byte picture 3 pixels wide.
        _gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        // The last row is exclusive: rows 2 to 5 at 3 bytes each are 3 rows, bytes 6 to 14.
        _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, from, (uint)source.Width, (uint)(to - from),
            Formats(source.Format).Format, PixelType.UnsignedByte, source.Pixels[(from * rowLength)..(to * rowLength)]);
        if (source.HasMipmaps) _gl.GenerateMipmap(TextureTarget.Texture2D);
        source.MarkUploaded();
    }

    void SetSampling(Texture source)
    {
        _sampling = (source.Wrap, source.Filter);
        var isSmooth = source.Filter == TextureFilter.Linear;
        var enlarged = isSmooth ? TextureMagFilter.Linear : TextureMagFilter.Nearest;
        var reduced = (isSmooth, source.HasMipmaps) switch
        {
            // To mix two sizes of a picture takes the processor twice as long, and is hardly seen.
            (true, true) => Graphics.IsSoftware ? TextureMinFilter.LinearMipmapNearest : TextureMinFilter.LinearMipmapLinear,
            (true, false) => TextureMinFilter.Linear,
            (false, true) => TextureMinFilter.NearestMipmapNearest,
            (false, false) => TextureMinFilter.Nearest,
        };
        var wrap = source.Wrap == TextureWrap.Repeat ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        Set(TextureParameterName.TextureMagFilter, (int)enlarged);
        // GL's own default reads mipmaps; a texture without them would then count as incomplete
        // and show black.
        Set(TextureParameterName.TextureMinFilter, (int)reduced);
        Set(TextureParameterName.TextureWrapS, (int)wrap);
        Set(TextureParameterName.TextureWrapT, (int)wrap);
    }

    /// <summary>
    /// Red, the one channel stored, is read for the other three as well: a byte of 128 gives about
    /// 0.5 in all four, which is white already multiplied by its alpha.
    /// </summary>
    void ShowAlphaAsWhite()
    {
        Set(TextureParameterName.TextureSwizzleG, (int)GLEnum.Red);
        Set(TextureParameterName.TextureSwizzleB, (int)GLEnum.Red);
        Set(TextureParameterName.TextureSwizzleA, (int)GLEnum.Red);
    }

    void Set(TextureParameterName name, int value) => _gl.TexParameter(TextureTarget.Texture2D, name, value);
}
