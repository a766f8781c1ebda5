namespace Tomoshibi.Engine;

/// <summary>Where one can walk on a map: flat convex pieces that lie side by side.</summary>
public sealed class NavMesh : EngineObject
{
    /// <exception cref="InvalidDataException">The data is damaged.</exception>
    public static NavMesh Read(ReadOnlyMemory<byte> data) => throw new NotImplementedException();

    /// <summary>The point of the mesh nearest to another, or null when none lies within a box of that half size.</summary>
    public Vector3? Nearest(Vector3 point, float reach = 10) => throw new NotImplementedException();

    /// <summary>
    /// Fills in the way from one point to another: its start, the corners that it turns at, and its end. Where there is no
    /// way, it ends as near as one can come.
    /// </summary>
    public void FindPath(Vector3 from, Vector3 to, List<Vector3> path) => throw new NotImplementedException();
}
