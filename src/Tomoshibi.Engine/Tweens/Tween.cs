namespace Tomoshibi.Engine;

public enum TweenRepeat
{
    Once,
    Loop,

    /// <summary>There and back again.</summary>
    PingPong,
}

/// <summary>
/// Moves something of its node between a start and an end, in either direction. It stands still until it is played; at
/// each end it has exactly the value given for it.
/// </summary>
public abstract class Tween : Component
{
    // After a hitch (a page being built) the rest of the way is still seen.
    internal const float LongestStep = 0.1f;

    static readonly List<Tween> s_playing = [];

    float _wait;
    int _direction = 1;
    bool _isListed;

    /// <summary>Seconds from one end to the other.</summary>
    public float Duration = 0.3f;

    /// <summary>Seconds from the call to the first move.</summary>
    public float Delay;

    /// <summary>2 plays twice as fast.</summary>
    public float Speed = 1;

    public Ease Ease = Ease.OutQuad;

    /// <summary>Takes the place of <see cref="Ease"/>: the part of the way over the part of the time.</summary>
    public Curve? Curve;

    public TweenRepeat Repeat;

    /// <summary>Starts over from the beginning whenever the node is shown.</summary>
    public bool PlaysWhenShown;

    /// <summary>Stands still with the game; otherwise the tween runs in real time, also while a battle is paused.</summary>
    public bool UsesGameTime;

    /// <summary>An end was reached by playing, in either direction.</summary>
    public Signal Finished = new();

    public bool IsPlaying { get; private set; }

    /// <summary>It plays, and goes back to the start.</summary>
    public bool IsPlayingBackward => IsPlaying && _direction < 0;

    bool IsMoving => IsPlaying && IsShown;

    /// <summary>The part of the time between the start (0) and the end (1) that has gone by.</summary>
    public float Progress { get; private set; }

    /// <summary>Plays from where it stands to the end.</summary>
    public void PlayForward() => Play(1);

    /// <summary>Plays from where it stands back to the start.</summary>
    public void PlayBackward() => Play(-1);

    /// <summary>Stays where it is.</summary>
    public void Stop() => IsPlaying = false;

    public void JumpToStart() => JumpTo(0);

    public void JumpToEnd() => JumpTo(1);

    /// <summary>Makes the present value the start, and stands there.</summary>
    public void StartHere()
    {
        TakeStart();
        Progress = 0;
    }

    /// <summary>Makes the present value the end, and stands there.</summary>
    public void EndHere()
    {
        TakeEnd();
        Progress = 1;
    }

    /// <summary>Moves all tweens that play.</summary>
    internal static void AdvanceAll()
    {
        var count = s_playing.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var tween = s_playing[i];
            if (tween.IsMoving) tween.Guard(static self => ((Tween)self).Advance());
            // Asked again: the end of a tween often hides or destroys things.
            tween._isListed = tween.IsMoving;
            if (tween._isListed) s_playing[kept++] = tween;
        }

        s_playing.RemoveRange(kept, count - kept);
    }

    internal static void ResetAll() => s_playing.Clear();

    /// <summary>Shows the value at a part of the way; 0 and 1 mean exactly the start and the end.</summary>
    protected abstract void Show(float way);

    protected abstract void TakeStart();

    protected abstract void TakeEnd();

    protected override void OnShown()
    {
        if (PlaysWhenShown)
        {
            JumpToStart();
            PlayForward();
        }
        else if (IsPlaying)
        {
            List();
        }
    }

    void Play(int direction)
    {
        _direction = direction;
        _wait = Delay;
        IsPlaying = true;
        if (Duration <= 0 && Delay <= 0) JumpTo(direction > 0 ? 1 : 0);
        if (IsShown) List();
    }

    void List()
    {
        if (_isListed) return;

        _isListed = true;
        s_playing.Add(this);
    }

    void JumpTo(float progress)
    {
        Progress = progress;
        Show(progress is 0 or 1 ? progress : Curve?.Evaluate(progress) ?? Easing.At(Ease, progress));
    }

    void Advance()
    {
        var seconds = (UsesGameTime ? Time.Delta : Math.Min(Time.UnscaledDelta, LongestStep)) * Speed;
        if (_wait > 0)
        {
            _wait -= seconds;
            if (_wait > 0) return;

            seconds = -_wait;
        }

        var progress = Duration > 0 ? Progress + _direction * seconds / Duration : _direction;
        if (_direction > 0 ? progress >= 1 : progress <= 0) Arrive(progress);
        else JumpTo(progress);
    }

    void Arrive(float progress)
    {
        switch (Repeat)
        {
            case TweenRepeat.Once:
                IsPlaying = false;
                JumpTo(_direction > 0 ? 1 : 0);
                Finished.Invoke();
                break;
            case TweenRepeat.Loop:
                JumpTo(progress - MathF.Floor(progress));
                break;
            default:
                JumpTo(_direction > 0 ? 1 : 0);
                _direction = -_direction;
                break;
        }
    }
}
