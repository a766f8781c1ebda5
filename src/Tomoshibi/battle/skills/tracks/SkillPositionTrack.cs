namespace Tomoshibi;

/// <summary>Moves the unit to where it attacks, and back to its place.</summary>
public sealed class SkillPositionTrack : TimelineTrack;

public sealed class SkillPositionAsset : ClipAsset
{
    public UnitSkillMotionTemplate.SKILLTYPE skillType;

    // Seconds of the ways there and back.
    public float approachTime = 0.5f;
    public float escapeTime = 0.25f;

    public override ClipBehaviour Create(Director director) => new SkillPositionBehaviour(director, this);
}
