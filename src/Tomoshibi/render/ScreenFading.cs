namespace Tomoshibi;

/// <summary>The way of a cover from one opacity to another. It runs in real time, so that a paused game fades as well.</summary>
struct ScreenFading(float from, float to, float duration)
{
    /// <summary>A long frame doesn't swallow the fade.</summary>
    const float MaxStep = 0.033f;

    double _previous = Time.RealNow;
    float _progress;

    public readonly bool IsOver => _progress > 1;

    /// <summary>Once a frame.</summary>
    /// <returns>The opacity.</returns>
    public float Step()
    {
        var seconds = MathF.Min((float)(Time.RealNow - _previous), MaxStep);
        _previous = Time.RealNow;
        _progress = duration > 0 ? _progress + seconds / duration : 2;
        return float.Lerp(from, to, MathF.Min(_progress, 1));
    }
}
