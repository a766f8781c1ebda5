using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

/// <summary>
/// What cameras draw into: colours and depths. With one sample for each pixel the colours are those of the texture itself;
/// with several, they have a place of their own.
/// </summary>
sealed class GlTarget : IDisposable
{
    readonly GL _gl;
    readonly GlDevice _device;
    readonly GlHandle _framebuffer;
    readonly GlHandle? _colors;
    readonly GlHandle _depths;

    /// <param name="texture">What it is for; the screen has none.</param>
    public GlTarget(GlDevice device, int width, int height, int samples, GlHandle? texture)
    {
        (_device, _gl) = (device, device.Gl);
        (Width, Height, Samples) = (width, height, samples);
        _framebuffer = new GlHandle(device, GlKind.Framebuffer, _gl.GenFramebuffer());
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        if (samples == 1 && texture is not null)
            _gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0,
                TextureTarget.Texture2D, texture, 0);
        else
            _colors = Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8);
        _depths = Attach(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24);
    }

    public static implicit operator uint(GlTarget target) => target._framebuffer;

    public int Width { get; }

    public int Height { get; }

    public int Samples { get; }

    /// <summary>The colours must be copied to where they are wanted.</summary>
    public bool HasOwnColors => _colors is not null;

    public void Dispose()
    {
        _framebuffer.Dispose();
        _colors?.Dispose();
        _depths.Dispose();
    }

    GlHandle Attach(FramebufferAttachment place, InternalFormat format)
    {
        var buffer = new GlHandle(_device, GlKind.Renderbuffer, _gl.GenRenderbuffer(), Width * Height * Samples * 4);
        _gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        _gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples == 1 ? 0u : (uint)Samples, format,
            (uint)Width, (uint)Height);
        _gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }
}
