namespace Tomoshibi;

/// <summary>Runs a timeline in step with the clip. Its blows still count as the attacker's.</summary>
public sealed class SkillSubTimelineBehaviour(Director director, SkillSubTimelineAsset settings) : BaseSkillPlayableBehaviour(director)
{
    Director? m_PlayableDirector;

    protected override void OnPlay(FrameInfo frame)
    {
        if (tbulu?.SubUnit(settings.subUnitCH) is not { } subUnit) return;

        subUnit.EnterTimeline(tbulu);
        m_PlayableDirector = new Node("SubTimeline").Add(new Director { Asset = settings.timeline });
        TimelineBaseUnitLineUp.Bind(m_PlayableDirector, tbulu.ForSubUnit(subUnit));
        m_PlayableDirector.Play();
    }

    protected override void OnProcess(FrameInfo frame)
    {
        if (m_PlayableDirector is not { IsPlaying: true }) return;

        m_PlayableDirector.Time = (float)Time;
        m_PlayableDirector.Evaluate();
        if (m_PlayableDirector.Duration <= m_PlayableDirector.Time) m_PlayableDirector.Stop();
    }

    protected override void OnPause(FrameInfo frame)
    {
        if (m_PlayableDirector is null) return;

        m_PlayableDirector.Stop();
        m_PlayableDirector.Node.Destroy();
        m_PlayableDirector = null;
        tbulu!.SubUnit(settings.subUnitCH)?.LeaveTimeline(tbulu);
    }
}
