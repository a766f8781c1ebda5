namespace Tomoshibi;

/// <summary>Plays a skill outside of battles, on a bare ground, to try it out.</summary>
public sealed class SkillTimelineSetter : Component
{
    public Director? _MainPlayableDirector;

    /// <summary>Stands in for the battle's map.</summary>
    public Node? _Ground;

    /// <summary>As <see cref="TimelineBaseUnitLineUp.mapClosestPoint"/>: the ground is flat.</summary>
    public Vector3 MapClosestPoint(Vector3 point) => point with { Y = 0 };

    /// <summary>As <see cref="TimelineBaseUnitLineUp.mapVisible"/>.</summary>
    public bool MapVisible(bool visible, bool flatBase)
    {
        if (_Ground.Alive()) _Ground.Active = visible;
        return visible;
    }

    protected override void OnStarted() => (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, 60, 1);

    protected override void OnLateFrame()
    {
        if (_MainPlayableDirector.OrNull() is not { IsPlaying: true } director) return;

        director.Time += Math.Min(Time.Delta, (float)(director.Duration - director.Time));
        director.Evaluate();
        if (director.Duration <= director.Time) director.Stop();
    }
}
