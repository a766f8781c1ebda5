namespace Tomoshibi;

/// <summary>Finds ground and ways on a map. Without usable data every point counts as ground, and there are no ways.</summary>
public sealed class MapNavMeshQuery : Component
{
    public MapNavMesh? m_MapNavMesh;

    NavMesh? _mesh;

    // Units ask for the same point several times a frame.
    Vector3? m_CachePos;
    Vector3 m_CacheResult;

    /// <summary>The ground nearest to a point; the mesh's origin when there is none within 10 steps.</summary>
    public Vector3 GetClosestPoint(Vector3 pos)
    {
        if (_mesh is null) return pos;
        if (m_CachePos is { } cached && Vector3.DistanceSquared(cached, pos) < 1e-10f) return m_CacheResult;

        m_CachePos = pos;
        return m_CacheResult = Place.ToWorld(_mesh.Nearest(Place.ToLocal(pos)) ?? Vector3.Zero);
    }

    /// <summary>Fills in the corners of the way from one point to another.</summary>
    public void GetPath(Vector3 startpos, Vector3 endpos, List<Vector3> result)
    {
        result.Clear();
        if (_mesh is null) return;

        _mesh.FindPath(Place.ToLocal(startpos), Place.ToLocal(endpos), result);
        for (var i = 0; i < result.Count; i++) result[i] = Place.ToWorld(result[i]);
    }

    Node Place => m_MapNavMesh!.Node;

    protected override void OnCreated()
    {
        if (m_MapNavMesh is not { m_NavMeshData.Length: > 0 } source) return;

        try
        {
            _mesh = NavMesh.Read(source.m_NavMeshData);
        }
        catch (InvalidDataException exception)
        {
            Log.Exception(exception);
        }
    }
}
