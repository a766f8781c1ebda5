namespace Tomoshibi;

/// <summary>Shows copies of an effect for as long as the clip plays, and moves them by its time.</summary>
public sealed class SkillEffectBehaviour(Director director, SkillEffectAsset settings) : BaseSkillPlayableBehaviour(director)
{
    readonly List<Node> gos = [];
    readonly List<ITLEffect> itles = [];
    readonly EffectMotions _motions = new();
    EffectClock _clock;
    bool fInit;

    protected override void OnPlay(FrameInfo frame)
    {
        fInit = false;
        _clock.Restart(settings.runInStoppedTime);
    }

    protected override void OnProcess(FrameInfo frame)
    {
        if (!resolved) return;

        if (!fInit)
        {
            fInit = true;
            Show(tbulu);
            foreach (var component in itles) component.OnBehaviourPlay(this, frame, tbulu, settings.runInStoppedTime);
        }

        foreach (var component in itles) component.ProcessFrame(this, frame, tbulu);
        _motions.MoveTo(_clock.Advance(this));
    }

    protected override void OnPause(FrameInfo frame)
    {
        // Each gives back what it has changed, whatever becomes of the others.
        foreach (var component in itles) Util.Guard(() => component.OnBehaviourPause(this, frame, tbulu!));
        foreach (var copy in gos) copy.Destroy();
        gos.Clear();
        itles.Clear();
        _motions.Clear();
    }

    void Show(TimelineBaseUnitLineUp tbulu)
    {
        var (template, id) = (settings.effect, settings.id);
        if (!tbulu.playerSide)
        {
            template = settings.enemySideEffect ?? template;
            if (settings.enemySideId.Length > 0) id = settings.enemySideId;
        }

        if (template is null) return;

        gos.AddRange(EffectPlacement.Copy(template, settings.type, id, tbulu));
        foreach (var copy in gos)
        {
            _motions.Add(copy);
            itles.AddRange(copy.GetAllInChildren<ITLEffect>());
        }
    }
}
