/*
 * Steps a second director for one of the unit's sub units by the clip's time, from OnPlay, which
 * creates it, to OnPause, which destroys it.
 */
namespace Tomoshibi;

/// <summary>Runs a timeline in step with the clip. Its blows still count as the attacker's.</summary>
public sealed class SkillSubTimelineBehaviour(Director director, SkillSubTimelineAsset settings) : BaseSkillPlayableBehaviour(director)
{
    Director? _subDirector;

    protected override void OnPlay(FrameInfo frame)
    {
        if (tbulu?.SubUnit(settings.subUnitCH) is not { } subUnit) return;

        subUnit.EnterTimeline(tbulu);
        _subDirector = new Node("SubTimeline").Add(new Director { Asset = settings.timeline });
        TimelineBaseUnitLineUp.Bind(_subDirector, tbulu.ForSubUnit(subUnit));
        _subDirector.Play();
    }

    protected override void OnProcess(FrameInfo frame)
    {
        if (_subDirector is not { IsPlaying: true }) return;

        _subDirector.Time = (float)Time;
        _subDirector.Evaluate();
        // Stops only after the evaluation, so that the last moment is still applied; later frames
        // then return at the IsPlaying check.
        if (_subDirector.Duration <= _subDirector.Time) _subDirector.Stop();
    }

    protected override void OnPause(FrameInfo frame)
    {
        // Null when OnPlay found no sub unit or an earlier pause has cleaned up, so LeaveTimeline
        // is called only after an EnterTimeline.
        if (_subDirector is null) return;

        _subDirector.Stop();
        _subDirector.Node.Destroy();
        _subDirector = null;
        tbulu!.SubUnit(settings.subUnitCH)?.LeaveTimeline(tbulu);
    }
}
