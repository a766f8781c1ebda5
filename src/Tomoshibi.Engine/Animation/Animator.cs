namespace Tomoshibi.Engine;

/// <summary>
/// Plays one clip after another on the nodes below it. While it is switched off it can be moved by hand, with
/// <see cref="Advance"/>.
/// </summary>
public sealed class Animator : Component, IStateAnimation
{
    AnimatorState? _state;
    float _time;

    /// <summary>The first one plays whenever the animator is shown.</summary>
    public AnimatorState[] States = [];

    public float Speed = 1;

    /// <summary>Runs on while the game stands still.</summary>
    public bool UsesRealTime;

    /// <summary>The part of the present clip that has gone by; past 1 when one that holds has ended.</summary>
    public float NormalisedTime => Length > 0 ? _time / Length : 1;

    /// <summary>Seconds of the present clip.</summary>
    public float Length => Current?.Clip?.Length ?? 0;

    /// <summary>The name of the present state.</summary>
    public string State => Current?.Name ?? "";

    AnimatorState? Current => _state ?? States.FirstOrDefault();

    /// <summary>Goes to a state. Its pose shows with the next move.</summary>
    public void Play(string name, float normalisedTime = 0)
    {
        if (Find(name) is not { } state)
        {
            Log.Error($"{this} has no state \"{name}\".");
            return;
        }

        _state = state;
        _time = normalisedTime * Length;
    }

    /// <summary>Moves on by seconds, whatever the speed, and shows the pose.</summary>
    public void Advance(float seconds)
    {
        _time += seconds;
        while (Length > 0 && _time >= Length && Find(Current!.Next) is { } next)
        {
            _time -= Length;
            _state = next;
        }

        Current?.Clip?.Sample(Node, _time);
    }

    void IStateAnimation.Play(SelectableState state, bool instant)
    {
        if (Find(state.ToString()) is { } known) Play(known.Name, instant ? 1 : 0);
    }

    // The next time begins with the first state again.
    protected override void OnHidden() => (_state, _time) = (null, 0);

    private protected override void OnAnimate() => Advance((UsesRealTime ? Time.UnscaledDelta : Time.Delta) * Speed);

    AnimatorState? Find(string name) => Array.Find(States, state => state.Name == name);
}
