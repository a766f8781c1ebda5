namespace Tomoshibi.Engine;

/// <summary>
/// Moves the nodes below it by clips, several at once. It runs after the routines of a frame; what is written to the nodes
/// later in the frame, up to the drawing, stands.
/// </summary>
public sealed class ClipPlayer : Component
{
    readonly List<ClipState> _states = [];
    Pose? _pose;

    /// <summary>The clip that is there from the start, under its own name.</summary>
    public Clip? Clip;

    /// <summary>Starts <see cref="Clip"/> when the player comes up.</summary>
    public bool PlaysByItself = true;

    /// <summary>In order of adding.</summary>
    public IReadOnlyList<ClipState> States => _states;

    public ClipState? this[string key]
    {
        get
        {
            foreach (var state in _states)
                if (state.Key == key) return state;
            return null;
        }
    }

    /// <summary>Adds a clip. Its state stays as it is when the same clip is there under that key already.</summary>
    public ClipState Add(Clip clip, string key)
    {
        var known = this[key];
        if (known?.Clip == clip) return known;

        var state = new ClipState(clip, key, _pose ??= new Pose(Node));
        if (known is null) _states.Add(state);
        else _states[_states.IndexOf(known)] = state;
        return state;
    }

    /// <summary>Goes over to a clip while all others fade. Calling it again on the way changes nothing.</summary>
    public void CrossFade(string key, float seconds)
    {
        if (Find(key) is not { } next) return;

        next.FadeIn(seconds);
        foreach (var state in _states)
            if (state != next && state.Enabled) state.FadeOut(seconds);
    }

    /// <summary>Starts a clip from its beginning and stops all others.</summary>
    public void PlayNow(string key)
    {
        if (Find(key) is not { } next) return;

        Stop();
        next.Play();
    }

    /// <summary>Whether a clip is on; one that holds its last pose is.</summary>
    public bool IsPlaying(string key) => this[key] is { Enabled: true };

    /// <summary>Rewinds all clips; the nodes keep their pose.</summary>
    public void Stop()
    {
        foreach (var state in _states) state.Stop();
    }

    /// <summary>Poses the nodes at once, by the states as they are. Without any that counts they keep their pose.</summary>
    public void Sample()
    {
        if (_pose is null) return;

        foreach (var state in _states) state.AddTo(_pose);
        _pose.Show();
    }

    protected override void OnCreated()
    {
        if (Clip is null) return;

        Add(Clip, Clip.Name);
        if (PlaysByItself) PlayNow(Clip.Name);
    }

    private protected override void OnAnimate()
    {
        foreach (var state in _states) state.Advance(Time.Delta);
        Sample();
    }

    ClipState? Find(string key)
    {
        var state = this[key];
        if (state is null) Log.Error($"{this} has no clip \"{key}\".");
        return state;
    }
}
