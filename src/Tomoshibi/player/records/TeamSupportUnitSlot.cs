namespace Tomoshibi;

/// <summary>A whole unit as other players see it: lent as a support, or placed in an arena party.</summary>
public sealed class TeamSupportUnitSlot : WireRecord
{
    public int seq;
    public Unit? unit;
    public Memorial? memoria1;
    public Memorial? memoria2;
    public int npcSkillLvA; // of supports that the server plays
    public int npcSkillLvB;
}
