namespace Tomoshibi.Engine;

/// <summary>A clip on a <see cref="ClipPlayer"/>: where it stands and how much it counts.</summary>
public sealed class ClipState
{
    readonly int[] _joints;
    float _weight;

    internal ClipState(Clip clip, string key, Pose pose)
    {
        (Clip, Key, Wrap) = (clip, key, clip.Wrap);
        _joints = pose.Bind(clip);
    }

    public Clip Clip { get; }

    public string Key { get; }

    public float Length => Clip.Length;

    public bool Enabled { get; set; }

    /// <summary>Seconds. It stays within a clip that loops, and runs on past the end of one that holds.</summary>
    public float Time { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>How much the clip counts beside the others. Setting it ends a fade.</summary>
    public float Weight
    {
        get => _weight;
        set => (_weight, FadeSpeed) = (value, 0);
    }

    /// <summary>How much a fade adds to the weight a second. Code that changes the weight for a moment restores both.</summary>
    public float FadeSpeed { get; set; }

    public ClipWrap Wrap { get; set; }

    internal void Play() => (Enabled, Time, Weight) = (true, 0, 1);

    /// <summary>Ends the clip and rewinds it.</summary>
    internal void Stop() => (Enabled, Time, Weight) = (false, 0, 0);

    /// <summary>Runs the weight to 1. A clip that is on already goes on from where it is.</summary>
    internal void FadeIn(float seconds)
    {
        if (!Enabled) (Enabled, Time, Weight) = (true, 0, 0);
        if (seconds > 0) FadeSpeed = 1 / seconds;
        else Weight = 1;
    }

    /// <summary>Runs the weight to 0, where the clip stops.</summary>
    internal void FadeOut(float seconds)
    {
        if (seconds > 0) FadeSpeed = -1 / seconds;
        else Stop();
    }

    internal void Advance(float delta)
    {
        if (!Enabled) return;

        Time += delta * Speed;
        if (Wrap == ClipWrap.Loop) Time = Clip.WrapTime(Time, Wrap);
        _weight += delta * FadeSpeed;
        if (FadeSpeed > 0 && _weight >= 1) Weight = 1;
        if (FadeSpeed < 0 && _weight <= 0 || Wrap == ClipWrap.Once && Time >= Length) Stop();
    }

    internal void AddTo(Pose pose)
    {
        if (Enabled && _weight > 0) pose.Add(Clip, _joints, Clip.WrapTime(Time, Wrap), _weight);
    }
}
