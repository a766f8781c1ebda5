namespace Tomoshibi;

/// <summary>A place on a model where effects start, by number.</summary>
public sealed class EffectPositionTag : Component
{
    /// <summary>From the node, in its own space.</summary>
    public Vector3 m_Pos;

    public int m_Id;
}
