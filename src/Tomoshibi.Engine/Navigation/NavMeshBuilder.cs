namespace Tomoshibi.Engine;

/// <summary>Puts together the data of a <see cref="NavMesh"/>.</summary>
public sealed class NavMeshBuilder
{
    /// <summary>Adds a piece to walk on. It is joined to those that it shares two corners with.</summary>
    public void Add(ReadOnlySpan<Vector3> convexPolygon) => throw new NotImplementedException();

    public byte[] ToArray() => throw new NotImplementedException();
}
