namespace Tomoshibi;

/// <summary>Lets a text appear letter by letter. Whoever sets the text has done so when its node comes up.</summary>
public sealed class WritesItself : Component
{
    public Text _Text = null!;

    /// <summary>Seconds to the first letter.</summary>
    public float _Delay;

    /// <summary>Seconds from one letter to the next.</summary>
    public float _Interval = 0.05f;

    protected override void OnStarted() => StartRoutine(Write(_Text.Value));

    IEnumerator Write(string text)
    {
        _Text.Value = "";
        yield return Wait.RealSeconds(_Delay);
        for (var count = 1; count <= text.Length; count++)
        {
            _Text.Value = text[..count];
            yield return Wait.RealSeconds(_Interval);
        }
    }
}
