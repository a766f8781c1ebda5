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
sealed class GlHandle : IDisposable
{
    readonly GlDevice _device;
    readonly GlKind _kind;
    readonly uint _id;
    readonly int _size;
    bool _isDisposed;

    /// <param name="size">Bytes of a picture: the collector has to know how much hangs on so small an object, or it comes too late.</param>
    public GlHandle(GlDevice device, GlKind kind, uint id, int size = 0)
    {
        (_device, _kind, _id, _size) = (device, kind, id, size);
        if (size > 0) GC.AddMemoryPressure(size);
    }

    ~GlHandle() => Release();

    public static implicit operator uint(GlHandle handle) => handle._id;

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
        Release();
    }

    void Release()
    {
        _device.Discard(_kind, _id);
        if (_size > 0) GC.RemoveMemoryPressure(_size);
    }
}
