namespace Tomoshibi;

/// <summary>Shows one of the battle's cut-ins, which moves by the time of the clip.</summary>
public sealed class TLShowCutin : Component, ITLEffect
{
    public int CutinTypeId;

    readonly EffectMotions _motions = new();
    readonly List<ITLEffect> itles = [];
    EffectClock _clock;
    Node? go;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
        _clock.Restart(runInStoppedTime);
        if (TimelineBridge.GetCutinList()?.m_CutinPrefabs is not { Length: > 0 } cutins) return;
        if (TimelineBridge.GetCutinRoot() is not { } root) return;

        go = Util.Instantiate(cutins[Math.Clamp(CutinTypeId, 0, cutins.Length - 1)], root, reverse: false);
        _motions.Add(go);
        itles.AddRange(go.GetAllInChildren<ITLEffect>());
        foreach (var component in itles) component.OnBehaviourPlay(clip, frame, tbulu, runInStoppedTime);
    }

    public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) =>
        _motions.MoveTo(_clock.Advance(clip));

    public void OnBehaviourPause(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
        foreach (var component in itles) Util.Guard(() => component.OnBehaviourPause(clip, frame, tbulu));
        itles.Clear();
        _motions.Clear();
        go.Destroy();
        go = null;
    }
}
