namespace Tomoshibi;

/// <summary>Takes the skill to a place of its own: a dome around the attacker hides the map, and the plates of the units go.</summary>
public sealed class TLShowSkillDome : Component, ITLEffect
{
    /// <summary>The dome, by its row in the effect database.</summary>
    public int m_EffectId;

    /// <summary>Everybody stands on a flat floor at the attacker's height.</summary>
    public bool m_flatBase;

    readonly EffectMotions _motions = new();
    EffectClock _clock;
    Node? _dome;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
        _clock.Restart(runInStoppedTime);
        SetOthersHidden(tbulu, true);
        if (tbulu.unit.OrNull() is not { } unit || EffectDatabase.Find(m_EffectId)?.effectPrefab is not { } dome) return;

        _dome = Util.RootEffectInstantiate(dome, unit.Node, reverse: !tbulu.playerSide);
        _motions.Add(_dome);
        tbulu.mapVisible?.Invoke(false, m_flatBase);
    }

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        _motions.MoveTo(_clock.Advance(clip));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
        _motions.Clear();
        if (_dome is not null)
        {
            _dome.Destroy();
            _dome = null;
            tbulu.mapVisible?.Invoke(true, m_flatBase);
        }

        SetOthersHidden(tbulu, false);
    }

    static void SetOthersHidden(TimelineBaseUnitLineUp tbulu, bool hidden)
    {
        tbulu.unit.OrNull()?.EffectForceOff(hidden);
        if (StageInterfaceController.instance is { } hud) hud.HUDDisable = hidden;
    }
}
