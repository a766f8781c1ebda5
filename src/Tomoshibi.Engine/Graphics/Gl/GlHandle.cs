using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

enum GlKind
{
    Buffer,
    Framebuffer,
    Program,
    Renderbuffer,
    Texture,
    VertexArray,
}

/// <summary>
/// One thing in graphics memory. Disposed or collected, it is freed at the end of the frame, by the drawing thread.
/// </summary>
sealed class GlHandle(GlDevice device, GlKind kind, uint id) : IDisposable
{
    bool _isDisposed;

    ~GlHandle() => device.Discard(kind, id);

    public static implicit operator uint(GlHandle handle) => handle.Id;

    uint Id => id;

    public static void Delete(GL gl, GlKind kind, uint id)
    {
        switch (kind)
        {
            case GlKind.Buffer: gl.DeleteBuffer(id); break;
            case GlKind.Framebuffer: gl.DeleteFramebuffer(id); break;
            case GlKind.Program: gl.DeleteProgram(id); break;
            case GlKind.Renderbuffer: gl.DeleteRenderbuffer(id); break;
            case GlKind.Texture: gl.DeleteTexture(id); break;
            case GlKind.VertexArray: gl.DeleteVertexArray(id); break;
        }
    }

    public void Dispose()
    {
        if (_isDisposed) return;

        _isDisposed = true;
        GC.SuppressFinalize(this);
        device.Discard(kind, id);
    }
}
