namespace Tomoshibi;

/// <summary>Slows the battle down, or stops it for a moment.</summary>
public sealed class SkillTimeDilationTrack : TimelineTrack
{
    public override TrackMixer CreateMixer(Director director) => new SkillTimeDilationMixerBehaviour();
}

public sealed class SkillTimeDilationAsset : ClipAsset
{
    public float timeScale = 1;

    /// <summary>At the start everything stands still for so many real seconds.</summary>
    public float stopTheWorld;

    public override ClipBehaviour Create(Director director) =>
        new SkillTimeDilationBehaviour { timeScale = timeScale, stopTheWorld = stopTheWorld };
}

public sealed class SkillTimeDilationBehaviour : ClipBehaviour
{
    public float timeScale;
    public float stopTheWorld;

    float _stopLeft;

    protected override void OnPlay(FrameInfo frame) => _stopLeft = stopTheWorld;

    /// <summary>Whether the battle is to stand still for this evaluation.</summary>
    internal bool TakeStop()
    {
        if (Weight <= 0 || _stopLeft <= 0) return false;

        _stopLeft -= GameTime.unscaledDeltaTime;
        return true;
    }
}
