namespace Tomoshibi;

/// <summary>What is heard in a scene besides its music: the sound of the place, what happens there, and people's voices.</summary>
public sealed class ScenarioSounds : Component
{
    public AudioSource _Ambience = null!;
    public AudioSource _Events = null!;
    public AudioSource _Voices = null!;

    // Held until the scene is over, so that nothing comes late or breaks off.
    readonly List<AudioDataRef> _held = [];
    int _scene;
    AudioDataRef? _place;
    float _voiceVolume;

    /// <summary>Fetches what scenes will need.</summary>
    public void Prepare(IEnumerable<ScenarioChapter> chapters)
    {
        var scene = _scene;
        foreach (var name in chapters.SelectMany(static chapter => chapter.Steps).Select(static step => step.Sound).Where(static name => name.Length > 0).Distinct())
        {
            SoundManager.LoadAudioData(name, sound =>
            {
                if (sound is null) return;
                if (scene == _scene) _held.Add(sound);
                else sound.Dispose();
            });
        }
    }

    /// <summary>Goes on until the next one; without a sound the place falls silent.</summary>
    public void PlayAmbience(ScenarioStep step)
    {
        EndAmbience();
        _Ambience.Volume = GameOptionManager.FloatVolumeSE * step.Volume;
        if (step.Sound.Length > 0) SoundManager.LoadAudioData(step.Sound, OnAmbience);
    }

    public void PlayEvent(ScenarioStep step)
    {
        var scene = _scene;
        SoundManager.LoadAudioData(step.Sound, sound =>
        {
            if (scene == _scene) SoundManager.PlaySE(_Events, sound, step.Volume);
            sound?.Dispose();
        });
    }

    /// <summary>Whoever spoke before falls silent.</summary>
    public void PlayVoice(ScenarioStep step)
    {
        SoundManager.DelegateUnlink(OnVoice);
        _Voices.Stop();
        _voiceVolume = step.Volume;
        if (step.Sound.Length > 0) SoundManager.LoadAudioData(step.Sound, OnVoice);
    }

    /// <summary>Nothing is heard any more, and nothing held.</summary>
    public void End()
    {
        _scene++;
        SoundManager.DelegateUnlink(OnVoice);
        _Voices.Stop();
        _Events.Stop();
        EndAmbience();
        foreach (var sound in _held) sound.Dispose();
        _held.Clear();
    }

    protected override void OnDestroyed() => End();

    void OnVoice(AudioDataRef? sound)
    {
        SoundManager.PlayVoice(_Voices, sound, _voiceVolume);
        sound?.Dispose();
    }

    void OnAmbience(AudioDataRef? sound)
    {
        (_place, _Ambience.Clip) = (sound, sound?.Data);
        _Ambience.Play();
    }

    void EndAmbience()
    {
        SoundManager.DelegateUnlink(OnAmbience);
        _Ambience.Stop();
        _Ambience.Clip = null;
        _place?.Dispose();
        _place = null;
    }
}
