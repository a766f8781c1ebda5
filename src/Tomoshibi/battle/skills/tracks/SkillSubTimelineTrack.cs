namespace Tomoshibi;

/// <summary>Plays the timelines of the attacker's further bodies.</summary>
public sealed class SkillSubTimelineTrack : TimelineTrack;

public sealed class SkillSubTimelineAsset : ClipAsset
{
    public Timeline? timeline;

    /// <summary>Which of the unit's further bodies.</summary>
    public int subUnitCH;

    public override ClipBehaviour Create(Director director) => new SkillSubTimelineBehaviour(director, this);
}
