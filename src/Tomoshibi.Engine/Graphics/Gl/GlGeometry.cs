/*
 * Holds one geometry's vertices and indices in OpenGL buffers, with a vertex array that remembers
 * where each kind of data lies. Bind selects that array and uploads only when the geometry's
 * version differs from the one last sent. Batches send whole vertices, with all parts of one side
 * by side; meshes send one array after the other. Shape and surface have separate buffers, so a
 * posed mesh can resend its shape alone. Uploads rely on the vertex array that Bind has bound,
 * since it records their layout and index buffer.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Tomoshibi.Engine;

/// <summary>A geometry's copy in graphics memory.</summary>
sealed class GlGeometry : IDisposable
{
    // The places of vertex data in all shaders.
    const uint Position = 0, Color = 1, Uv0 = 2, Uv1 = 3, Normal = 4, Tangent = 5;

    readonly GL _gl;
    readonly GlHandle _layout;
    readonly GlHandle _vertices;
    readonly GlHandle _surface;
    readonly GlHandle _indices;
    /// <summary>
    /// Versions of geometries start at 0, so the first Bind uploads even what was never marked as
    /// changed.
    /// </summary>
    int _version = -1;
    bool _hasSurface;

    public GlGeometry(GlDevice device)
    {
        _gl = device.Gl;
        Device = device;
        _layout = new GlHandle(device, GlKind.VertexArray, _gl.GenVertexArray());
        _vertices = new GlHandle(device, GlKind.Buffer, _gl.GenBuffer());
        _surface = new GlHandle(device, GlKind.Buffer, _gl.GenBuffer());
        _indices = new GlHandle(device, GlKind.Buffer, _gl.GenBuffer());
    }

    public GlDevice Device { get; }

    /// <summary>Makes it the geometry that is drawn, with its newest data.</summary>
    public void Bind(Geometry source)
    {
        _gl.BindVertexArray(_layout);
        if (_version == source.Version) return;

        _version = source.Version;
        switch (source)
        {
            case UIBatch batch: Upload(batch); break;
            case ParticleBatch batch: Upload(batch); break;
            case Mesh mesh: Upload(mesh); break;
            case PosedMesh posed: Upload(posed); break;
        }
    }

    public void Dispose()
    {
        _layout.Dispose();
        _vertices.Dispose();
        _surface.Dispose();
        _indices.Dispose();
    }

    void Upload(UIBatch batch)
    {
        Upload(batch.Vertices);
        // All runs share one index buffer, in turn. Runs of 6 and 12 indices reserve 72 bytes, and
        // the second starts at byte 24. IndexCount must match the length of Indices, or the writes
        // would not fit.
        var count = 0;
        foreach (var run in batch.Runs) count += run.IndexCount;
        Reserve(BufferTargetARB.ElementArrayBuffer, count * sizeof(int), BufferUsageARB.StreamDraw);
        nint offset = 0;
        foreach (var run in batch.Runs) Write(BufferTargetARB.ElementArrayBuffer, ref offset, run.Indices);
    }

    void Upload(ParticleBatch batch)
    {
        Upload(batch.Vertices);
        _gl.BufferData(BufferTargetARB.ElementArrayBuffer, batch.Indices, BufferUsageARB.StreamDraw);
    }

    void Upload(ReadOnlySpan<CanvasVertex> vertices)
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        // Both batch uploads write their indices after this call and count on this binding.
        _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, vertices, BufferUsageARB.StreamDraw);
        // The offsets follow the fields of CanvasVertex: three floats of position end at 12, four
        // bytes of colour at 16, two floats of the first coordinates at 24. Changing that struct
        // means changing them here.
        var size = (uint)Marshal.SizeOf<CanvasVertex>();
        Describe(Position, 3, VertexAttribPointerType.Float, size, 0);
        Describe(Color, 4, VertexAttribPointerType.UnsignedByte, size, 12);
        Describe(Uv0, 2, VertexAttribPointerType.Float, size, 16);
        Describe(Uv1, 2, VertexAttribPointerType.Float, size, 24);
    }

    void Upload(Mesh mesh)
    {
        UploadShape(mesh.Positions, mesh.Normals, mesh.Tangents, BufferUsageARB.StaticDraw);
        UploadSurface(mesh);
    }

    // Bones move the shape in each frame; the rest stays as it is.
    void Upload(PosedMesh posed)
    {
        UploadShape(posed.Positions, posed.Normals, posed.Tangents, BufferUsageARB.StreamDraw);
        // The surface and the indices come from the source mesh and are sent with the first pose
        // only.
        if (!_hasSurface) UploadSurface(posed.Source);
        _hasSurface = true;
    }

    void UploadShape(Vector3[] positions, Vector3[]? normals, Vector4[]? tangents, BufferUsageARB usage)
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        // Reserving anew at each upload lets the driver hand out fresh memory instead of waiting
        // for draws that still read the old. 100 positions and normals without tangents take 2400
        // bytes, with the normals from byte 1200.
        Reserve(BufferTargetARB.ArrayBuffer, Size(positions) + Size(normals) + Size(tangents), usage);
        nint offset = 0;
        Add(Position, 3, positions, ref offset);
        Add(Normal, 3, normals, ref offset);
        Add(Tangent, 4, tangents, ref offset);
    }

    void UploadSurface(Mesh mesh)
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _surface);
        Reserve(BufferTargetARB.ArrayBuffer, Size(mesh.Colors) + Size(mesh.Uv0) + Size(mesh.Uv1), BufferUsageARB.StaticDraw);
        nint offset = 0;
        Add(Color, 4, mesh.Colors, ref offset);
        Add(Uv0, 2, mesh.Uv0, ref offset);
        Add(Uv1, 2, mesh.Uv1, ref offset);

        _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        Reserve(BufferTargetARB.ElementArrayBuffer, mesh.SubMeshes.Sum(Size), BufferUsageARB.StaticDraw);
        offset = 0;
        // Sub-meshes lie one after the other, which is why an item's Start counts over all of
        // them.
        foreach (var triangles in mesh.SubMeshes) Write<int>(BufferTargetARB.ElementArrayBuffer, ref offset, triangles);
    }

    static int Size<T>(T[]? data) where T : unmanaged => (data?.Length ?? 0) * Marshal.SizeOf<T>();

    void Add<T>(uint place, int parts, T[]? data, ref nint offset) where T : unmanaged
    {
        if (data is null)
        {
            // Shaders then get the constant value of that place, such as the white that GlDevice
            // sets for colours. The offset stays, as nothing was reserved either.
            _gl.DisableVertexAttribArray(place);
            return;
        }

        // A stride of 0 means tightly packed. The offset has to be described before Write moves it
        // on.
        Describe(place, parts, VertexAttribPointerType.Float, 0, offset);
        Write<T>(BufferTargetARB.ArrayBuffer, ref offset, data);
    }

    void Describe(uint place, int parts, VertexAttribPointerType type, uint stride, nint offset)
    {
        _gl.EnableVertexAttribArray(place);
        // Bytes are scaled, so that 255 arrives as 1; floats arrive as they are.
        _gl.VertexAttribPointer(place, parts, type, type == VertexAttribPointerType.UnsignedByte, stride, offset);
    }

    unsafe void Reserve(BufferTargetARB target, int size, BufferUsageARB usage) =>
        _gl.BufferData(target, (nuint)size, null, usage);

    void Write<T>(BufferTargetARB target, ref nint offset, ReadOnlySpan<T> data) where T : unmanaged
    {
        _gl.BufferSubData(target, offset, data);
        offset += data.Length * Marshal.SizeOf<T>();
    }
}
