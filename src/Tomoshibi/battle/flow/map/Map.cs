namespace Tomoshibi;

/// <summary>A place to fight in. Everybody's position in a battle is that of one of its markers.</summary>
public sealed class Map : Component
{
    public MapNavMeshQuery m_NavQuery = null!;

    /// <summary>How far above the navigation mesh feet stand.</summary>
    public float m_OffsetY;

    /// <summary>Where the party stands when the battle begins.</summary>
    public StageLine m_StartLine = null!;

    public WaveSetup[] m_WaveSetups = [];
    public CameraFunction? m_OpeningCamera;

    /// <summary>Hidden while a skill puts a place of its own around the fight.</summary>
    public Node[] m_SkillDomeDisableObjects = [];

    public bool UseLightProbe;
    public float RunningMaxSpeed = 100;
    public float RunningAcceleration = 120;

    /// <summary>Seconds between two units' entrances.</summary>
    public float EntranceInterval = 0.03f;

    /// <summary>Seconds after the last enemy's entrance.</summary>
    public float EntranceCooldown = 2;

    public float LightProbeBlendLevel = 1;
    public float LightProbeGain = 1;

    /// <summary>Where feet stand nearest to a point.</summary>
    public Vector3 StandAt(Vector3 point) => m_NavQuery.GetClosestPoint(point) + new Vector3(0, m_OffsetY, 0);

    /// <summary>Fills in the corners of the way from one point to another.</summary>
    public void FindWay(Vector3 start, Vector3 end, List<Vector3> way)
    {
        m_NavQuery.GetPath(start, end, way);
        for (var i = 0; i < way.Count; i++) way[i] += new Vector3(0, m_OffsetY, 0);
    }
}
