namespace Tomoshibi.Engine;

/// <summary>
/// Plays sounds from its node: one clip, once or in a loop, and any number of one-shots over it. Sounds run in real
/// time, whatever the game's time scale, and end when the source is hidden.
/// </summary>
public sealed class AudioSource : Component
{
    // How much of a sound from the side is taken from the other ear.
    const float SideShade = 0.7f;

    readonly List<Voice> _voices = [];
    Voice? _clipVoice;
    [Saved] AudioClip? _clip;
    [Saved] bool _loop;
    [Saved] float _volume = 1;

    /// <summary>What <see cref="Play"/> plays. Another clip ends the one that is playing.</summary>
    public AudioClip? Clip
    {
        get => _clip.OrNull();
        set
        {
            if (value == _clip) return;

            _clipVoice?.Stop();
            _clip = value;
        }
    }

    public bool Loop
    {
        get => _loop;
        set
        {
            _loop = value;
            _clipVoice?.SetLoop(value);
        }
    }

    /// <summary>0 to 1, for everything that plays on the source, also what plays already.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            UpdateGains();
        }
    }

    /// <summary>Heard from the node's place in the world instead of equally from everywhere.</summary>
    public bool IsPositional;

    /// <summary>Up to this distance from the listener the sound is at full volume; from there it falls evenly.</summary>
    public float MinDistance = 1;

    /// <summary>From this distance on nothing is heard.</summary>
    public float MaxDistance = 100;

    /// <summary>Whether anything is still to be heard: the clip or a one-shot.</summary>
    public bool IsPlaying
    {
        get
        {
            foreach (var voice in _voices)
                if (voice.IsPlaying) return true;
            return false;
        }
    }

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        _clipVoice?.Stop();
        _clipVoice = Start(Clip, _loop);
    }

    /// <summary>Plays a clip once, over all that plays already.</summary>
    /// <param name="volume">Of this sound alone, under the source's.</param>
    public void PlayOneShot(AudioClip? clip, float volume = 1) => Start(clip, loop: false, volume);

    /// <summary>Ends the clip and all one-shots.</summary>
    public void Stop()
    {
        foreach (var voice in _voices) voice.Stop();
        _voices.Clear();
        _clipVoice = null;
    }

    protected override void OnLateFrame()
    {
        _voices.RemoveAll(static voice => voice.IsOver);
        if (IsPositional) UpdateGains();
    }

    protected override void OnHidden() => Stop();

    Voice? Start(AudioClip? clip, bool loop, float volume = 1)
    {
        if (!clip.Alive() || !IsShown) return null;

        clip.Decode();
        var (left, right) = Gains();
        var voice = new Voice(clip, loop, volume, left, right);
        _voices.Add(voice);
        Audio.Play(voice);
        return voice;
    }

    void UpdateGains()
    {
        if (_voices.Count == 0) return;

        var (left, right) = Gains();
        foreach (var voice in _voices) voice.SetGain(left, right);
    }

    (float Left, float Right) Gains()
    {
        if (!IsPositional || AudioListener.Current is not { } listener) return (_volume, _volume);

        var way = Node.Position - listener.Node.Position;
        var distance = way.Length();
        var gain = _volume * (1 - Math.Clamp((distance - MinDistance) / Math.Max(MaxDistance - MinDistance, 1e-6f), 0, 1));
        // The nearer a sound comes within MinDistance, the less it has a side: so it doesn't jump from ear to ear as it passes.
        var side = Vector3.Dot(way, listener.Node.Right) / Math.Max(Math.Max(distance, MinDistance), 1e-6f) * SideShade;
        return (gain * Math.Min(1, 1 - side), gain * Math.Min(1, 1 + side));
    }
}
