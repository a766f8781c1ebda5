namespace Tomoshibi;

/// <summary>While this is shown the music steps back, so that voices can be heard.</summary>
public sealed class QuietMusic : Component
{
    const float Share = 0.2f;

    float _FirstBGMVolume;

    protected override void OnShown()
    {
        if (SoundManager.GetInstance() is not { } sound) return;

        _FirstBGMVolume = sound.BGMVolume;
        sound.BGMVolume *= Share;
    }

    protected override void OnHidden()
    {
        if (SoundManager.GetInstance() is { } sound) sound.BGMVolume = _FirstBGMVolume;
    }
}
