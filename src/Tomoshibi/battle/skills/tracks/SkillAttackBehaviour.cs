/*
 * Makes the clip's bullets on the first evaluation that has a unit, flies them by the clip's time,
 * and reports the blow to the owner at most once per play. Without bullet templates it lands at
 * once, otherwise after hitTime, or at the latest in OnPause.
 */
namespace Tomoshibi;

/// <summary>Tells the attacker once that its blow lands, however the clip is played or cut short.</summary>
public sealed class SkillAttackBehaviour(Director director, SkillAttackAsset settings) : BaseSkillPlayableBehaviour(director)
{
    readonly SkillBullets _bullets = new();
    bool _hasBegun;
    bool _hasHit;

    protected override void OnPlay(FrameInfo frame) => (_hasBegun, _hasHit) = (false, false);

    protected override void OnProcess(FrameInfo frame)
    {
        if (!resolved) return;

        // A clip of 2 seconds with a decayTime of 0.5 hits at 1.5.
        var (t, hitTime) = ((float)Time, (float)Duration - settings.decayTime);
        if (!_hasBegun)
        {
            _hasBegun = true;
            _bullets.Make(tbulu, settings.bullet, settings.bullet2, settings.positionTag);
            if (settings is { bullet: null, bullet2: null }) Hit();
        }

        // Templates without targets make no bullets; the blow then waits for OnPause.
        if (t > hitTime && !_bullets.IsEmpty) Hit();
        _bullets.Fly(tbulu, t, hitTime, settings.blast);
    }

    protected override void OnPause(FrameInfo frame)
    {
        if (_hasBegun) Hit();
        _bullets.Remove();
    }

    void Hit()
    {
        if (_hasHit || !resolved) return;

        _hasHit = true;
        tbulu.ownerUnit.OrNull()?.TimeLineAttackFire(settings.playDamageEffect, settings.damageEffectGroupId, settings.skillKnockdown);
    }
}
