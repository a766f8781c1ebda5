namespace Tomoshibi;

/// <summary>The line before a side that melee attacks run up to.</summary>
public sealed class FrontLine : Component
{
    public Node m_Pos1 = null!;
    public Node m_Pos2 = null!;

    /// <summary>Where the way from one point to another crosses the line, seen from above.</summary>
    public Vector3 CalcIntersectionPoint(Vector3 p0, Vector3 p1) =>
        Util.CalcIntersectionPoint(m_Pos1.Position, m_Pos2.Position, p0, p1);
}
