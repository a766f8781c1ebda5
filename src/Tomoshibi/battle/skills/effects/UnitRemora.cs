/*
 * Moves its node in each frame to a position tag, or to a spot just above the ground below a bone.
 */
namespace Tomoshibi;

/// <summary>Lets an effect follow a unit.</summary>
public sealed class UnitRemora : Component
{
    public enum TRACETYPE
    {
        /// <summary>Over the ground, below the bone.</summary>
        Bone,
        PTag,
    }

    const float AboveGround = 0.05f;

    public TRACETYPE m_Type;
    public UnitController? m_Unit;
    public Node? m_Bone;
    public EffectPositionTag? m_PTag;
    public bool m_GroundEffect;

    /// <summary>Where the effect should be.</summary>
    public static Vector3 SumRemoraPos(TRACETYPE ty, UnitController? unit, Node? bone, EffectPositionTag? ptag)
    {
        if (ty == TRACETYPE.PTag && ptag.Alive()) return ptag.Position;
        // When what it follows is gone, the effect goes to the world's origin.
        if (ty != TRACETYPE.Bone || !bone.Alive() || !unit.Alive()) return Vector3.Zero;

        // The height comes from below the unit, not the bone: ground at 1.2 gives 1.25, however
        // high the bone is.
        var ground = Battlefield.instance?.GetMapClosestPoint(unit.Node.Position) ?? unit.Node.Position;
        return bone.Position with { Y = ground.Y + AboveGround };
    }

    protected override void OnFrame() => Node.Position = SumRemoraPos(m_Type, m_Unit, m_Bone, m_PTag);
}
