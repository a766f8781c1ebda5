namespace Tomoshibi;

/// <summary>The frame of a place in the formation, with the unit that stands there.</summary>
public sealed class SkillButtonFrame : Component
{
    /// <summary>Null while nobody stands there.</summary>
    public UnitController? GetUnit() => null;

    /// <summary>The place's number, from 1.</summary>
    public int GetPosID() => 0;

    public int GetPosX() => 0;

    public int GetPosZ() => 0;
}
