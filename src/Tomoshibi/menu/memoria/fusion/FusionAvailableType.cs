namespace Tomoshibi;

/// <summary>Whether the chosen cards can be fused, and if not, what is in the way.</summary>
public enum FusionAvailableType
{
    OK,
    NOT_SELECT_BASE,
    NOT_SELECT_MATERIAL,
    NOT_ENOUGH_BASE,
    NOT_ENOUGH_MATERIAL,
    TO_MUTCH_MATERIAL,
    SHORTAGE_ELEC,
    NEEDLES_ENHANCEMENT,
    NEEDLES_EVOLUTION,
}
