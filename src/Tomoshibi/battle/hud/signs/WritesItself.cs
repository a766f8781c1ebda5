namespace Tomoshibi;

/// <summary>Lets a text appear letter by letter. Whoever sets the text does so before, as a component that was added earlier.</summary>
public sealed class WritesItself : Component
{
    public Text _Text = null!;

    /// <summary>Seconds to the first letter.</summary>
    public float _Delay;

    /// <summary>Seconds from one letter to the next.</summary>
    public float _Interval = 0.05f;

    string _words = "";

    // Not in OnStarted: a frame may be drawn before that, and would show the whole text.
    protected override void OnCreated() => (_words, _Text.Value) = (_Text.Value, "");

    protected override void OnStarted() => StartRoutine(Write());

    IEnumerator Write()
    {
        yield return Wait.RealSeconds(_Delay);
        for (var count = 1; count <= _words.Length; count++)
        {
            _Text.Value = _words[..count];
            yield return Wait.RealSeconds(_Interval);
        }
    }
}
