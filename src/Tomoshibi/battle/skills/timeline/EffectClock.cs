namespace Tomoshibi;

/// <summary>
/// The time of an effect: that of its clip, and on demand also the time that goes by while a skill has stopped the battle.
/// </summary>
public struct EffectClock
{
    // Below this share of its speed the battle counts as stopped. SkillTimeDilationMixerBehaviour stops it to a thousandth, not to 0.
    const float Stopped = 0.002f;

    float _stoppedTime;
    bool _runsInStoppedTime;

    /// <summary>Forgets the stopped time of the play before.</summary>
    public void Restart(bool runInStoppedTime) => (_stoppedTime, _runsInStoppedTime) = (0, runInStoppedTime);

    /// <summary>The time at this evaluation; to be asked once in each.</summary>
    public float Advance(ClipBehaviour clip)
    {
        // A pause is no stop: effects stand still behind the battle menu.
        var speed = GameController.BaseTimeScale;
        if (_runsInStoppedTime && Time.Scale > 0 && Time.Scale / speed < Stopped) _stoppedTime += GameTime.unscaledDeltaTime * speed;
        return _stoppedTime + (float)clip.Time;
    }
}
