namespace Tomoshibi;

/// <summary>The places and cameras of one wave.</summary>
public sealed class WaveSetup : Component
{
    public StageGrid m_PlayerPosition = null!;
    public FrontLine m_PlayerFrontLine = null!;

    /// <summary>Where the party's support character stands.</summary>
    public StageCenter m_PlayerCenterStage = null!;

    /// <summary>Where the substitute waits, and where a unit that is swapped out goes.</summary>
    public StagePoint m_PlayerEscapePoint = null!;

    /// <summary>Seconds between the last player's entrance and the first enemy's.</summary>
    public float m_EnemyDelay;

    public StageGrid m_EnemyPosition = null!;
    public FrontLine m_EnemyFrontLine = null!;
    public StageCenter m_EnemyCenterStage = null!;
    public StagePoint m_EnemyEscapePoint = null!;

    /// <summary>Where the enemies come from.</summary>
    public StageLine m_EnemyStartLine = null!;

    public CameraFunction? m_WaveCamera;
    public CameraFunction? m_PlayerMeleeCamera;
    public CameraFunction? m_EnemyMeleeCamera;

    /// <summary>Where the survivors line up after a victory.</summary>
    public StageLine? m_WinnersStage;

    public CameraFunction? m_WinnersCamera;

    /// <summary>Announce the wave, by the number of waves left: the first element is for the last one.</summary>
    public Node?[] roundSignPrefab = [];

    /// <summary>Announces a boss that has no sign of its own.</summary>
    public Node? bossRoundSignPrefab;
}
