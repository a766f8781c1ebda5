namespace Tomoshibi;

/// <summary>Lets an effect follow a unit.</summary>
public sealed class UnitRemora : Component
{
    public enum TRACETYPE
    {
        Bone,
        PTag,
    }

    public TRACETYPE m_Type;
    public UnitController? m_Unit;
    public Node? m_Bone;
    public EffectPositionTag? m_PTag;
    public bool m_GroundEffect;

    /// <summary>Where the effect should be.</summary>
    public static Vector3 SumRemoraPos(TRACETYPE ty, UnitController? unit, Node? bone, EffectPositionTag? ptag) => default;
}
