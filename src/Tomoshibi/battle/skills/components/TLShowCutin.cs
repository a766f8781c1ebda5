/*
 * Builds the chosen cut-in when the clip starts, moves it by the effect clock in each frame, and
 * destroys it at the end. Effects inside the cut-in are told of the clip's start and end, but not
 * of its frames. What OnBehaviourPlay collects is let go by OnBehaviourPause, so each start needs
 * its end before the next.
 */
namespace Tomoshibi;

/// <summary>Shows one of the battle's cut-ins, which moves by the time of the clip.</summary>
public sealed class TLShowCutin : Component, ITLEffect
{
    public int CutinTypeId;

    readonly EffectMotions _motions = new();
    readonly List<ITLEffect> _components = [];
    EffectClock _clock;
    Node? _cutin;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
        _clock.Restart(runInStoppedTime);
        if (TimelineBridge.GetCutinList()?.m_CutinPrefabs is not { Length: > 0 } cutins) return;
        if (TimelineBridge.GetCutinRoot() is not { } root) return;

        // An id out of range takes the nearest prefab: of three, 7 gives the last and -1 the
        // first.
        _cutin = Util.Instantiate(cutins[Math.Clamp(CutinTypeId, 0, cutins.Length - 1)], root, reverse: false);
        _cutin.Active = true;
        _motions.Add(_cutin);
        _components.AddRange(_cutin.GetAllInChildren<ITLEffect>());
        foreach (var component in _components) Util.Guard(() => component.OnBehaviourPlay(clip, frame, tbulu, runInStoppedTime));
    }

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        _motions.MoveTo(_clock.Advance(clip));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
        // These components live inside the cut-in, so they must hear of the end before it is
        // destroyed.
        foreach (var component in _components) Util.Guard(() => component.OnBehaviourPause(clip, frame, tbulu));
        _components.Clear();
        _motions.Clear();
        _cutin.Destroy();
        _cutin = null;
    }
}
