namespace Tomoshibi;

/// <summary>A place on a model where effects start, by number.</summary>
public sealed class EffectPositionTag : Component
{
    /// <summary>From the node, in its own space.</summary>
    public Vector3 m_Pos;

    public int m_Id;

    /// <summary>The place in the world.</summary>
    public Vector3 Position => Node.ToWorld(m_Pos);

    /// <summary>The active places of that number on a unit, in hierarchy order.</summary>
    public static IEnumerable<EffectPositionTag> On(UnitControllerBase unit, int id) =>
        unit.model.OrNull()?.GetAllInChildren<EffectPositionTag>().Where(tag => tag.m_Id == id) ?? [];
}
