namespace Tomoshibi;

/// <summary>Finds ground and ways on a map. Without usable data every point counts as ground, and there are no ways.</summary>
public sealed class MapNavMeshQuery : Component
{
    public MapNavMesh? m_MapNavMesh;

    /// <summary>The ground nearest to a point.</summary>
    public Vector3 GetClosestPoint(Vector3 pos) => pos;

    /// <summary>Fills in the corners of the way from one point to another.</summary>
    public void GetPath(Vector3 startpos, Vector3 endpos, List<Vector3> result) => result.Clear();
}
