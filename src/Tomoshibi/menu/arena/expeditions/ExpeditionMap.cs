namespace Tomoshibi;

/// <summary>A landscape that expeditions lead through, with the way that its visitors take.</summary>
public sealed class ExpeditionMap : Component
{
    /// <summary>Metres a second.</summary>
    public float MoveSpeed = 1;

    /// <summary>The way, from its start to its end.</summary>
    public Vector3[] NodePositions = [];
}
