namespace Tomoshibi;

/// <summary>The top of a character's body: which mesh it is, and how costumes may cut it.</summary>
public sealed class CharacterMeshRoot : Component
{
    /// <summary>Its bones are the skeleton that costumes are bound to.</summary>
    public SkinnedMeshRenderer? m_SkinnedMeshRenderer;

    public MeshPatchworkTable? m_MeshPatchworkTable;

    // Carried with the template; nothing reads what follows.
    public Vector3 m_CollisionOffset;
    public Vector3 m_CollisionScale = Vector3.One;
    public bool m_UseNavMeshObstacle;
    public float m_NavMeshObstacleHeight = 2;
    public float m_NavMeshObstacleRadius = 0.5f;
    public Vector3 m_NavMeshObstacleOffset;
    public Vector3 m_NavMeshObstacleScale = Vector3.One;
    public string[] m_SurfacePriorities = [];
}
