namespace Tomoshibi;

/// <summary>Mixes what the clips say about the speed of the battle. Where there is none, it is the normal one.</summary>
public sealed class SkillTimeDilationMixerBehaviour : TrackMixer
{
    // Not 0: the timeline itself must go on.
    const float Stopped = 0.001f;

    protected override void OnProcess(FrameInfo frame)
    {
        var (scale, stopped) = (1f, false);
        foreach (var input in Inputs)
        {
            var clip = (SkillTimeDilationBehaviour)input;
            scale += clip.Weight * (clip.timeScale - 1);
            stopped |= clip.TakeStop();
        }

        SetSpeed(stopped ? Stopped : scale);
    }

    protected override void OnGraphStop() => SetSpeed(1);

    static void SetSpeed(float scale)
    {
        if (!TimelineBridge.GetInGame()) Time.Scale = scale;
        else GameController.instance?.TimelineSlow(scale);
    }
}
