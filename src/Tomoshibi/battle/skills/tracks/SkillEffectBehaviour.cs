/*
 * Copies the effect into the scene on the first evaluation that has a unit, then lets the copies'
 * ITLEffect components and EffectMotions follow the clip on each one. OnPause takes everything
 * down again, and OnPlay readies the next round.
 */
namespace Tomoshibi;

/// <summary>Shows copies of an effect for as long as the clip plays, and moves them by its time.</summary>
public sealed class SkillEffectBehaviour(Director director, SkillEffectAsset settings) : BaseSkillPlayableBehaviour(director)
{
    readonly List<Node> _copies = [];
    readonly List<ITLEffect> _components = [];
    readonly EffectMotions _motions = new();
    EffectClock _clock;
    bool _hasBegun;

    protected override void OnPlay(FrameInfo frame)
    {
        _hasBegun = false;
        _clock.Restart(settings.runInStoppedTime);
    }

    protected override void OnProcess(FrameInfo frame)
    {
        if (!resolved) return;

        if (!_hasBegun) Begin(frame, tbulu);
        foreach (var component in _components) component.ProcessFrame(this, frame, tbulu);
        // Advance adds up stopped time on each call, so a second call in one evaluation would
        // count it twice.
        _motions.MoveTo(_clock.Advance(this));
    }

    protected override void OnPause(FrameInfo frame)
    {
        // Components are only there after Begin, which had a line-up, so tbulu is not null here.
        // They are told before the copies that carry them are destroyed.
        foreach (var component in _components) Util.Guard(() => component.OnBehaviourPause(this, frame, tbulu!));
        foreach (var copy in _copies) copy.Destroy();
        _copies.Clear();
        _components.Clear();
        _motions.Clear();
    }

    void Begin(FrameInfo frame, TimelineBaseUnitLineUp tbulu)
    {
        // Set even if there turns out to be no template, so that Show is not tried again on each
        // evaluation.
        _hasBegun = true;
        Show(tbulu);
        foreach (var component in _components)
            Util.Guard(() => component.OnBehaviourPlay(this, frame, tbulu, settings.runInStoppedTime));
    }

    void Show(TimelineBaseUnitLineUp tbulu)
    {
        var (template, id) = (settings.effect, settings.id);
        if (!tbulu.playerSide)
        {
            // Effect and id fall back separately: an enemy side that sets only an id still shows
            // the common effect.
            template = settings.enemySideEffect ?? template;
            if (settings.enemySideId.Length > 0) id = settings.enemySideId;
        }

        if (template is null) return;

        _copies.AddRange(EffectPlacement.Copy(template, settings.type, id, tbulu));
        foreach (var copy in _copies)
        {
            _motions.Add(copy);
            _components.AddRange(copy.GetAllInChildren<ITLEffect>());
        }
    }
}
