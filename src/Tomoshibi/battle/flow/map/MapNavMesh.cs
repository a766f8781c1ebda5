namespace Tomoshibi;

/// <summary>Holds where one can walk on a map.</summary>
public sealed class MapNavMesh : Component
{
    /// <summary>Made by a <see cref="NavMeshBuilder"/>.</summary>
    public byte[] m_NavMeshData = [];
}
