/*
 * Counts short, nearly still touches that follow each other closely in time and place, reports
 * when the count reaches Taps, then starts over.
 */
namespace Tomoshibi.Engine;

/// <summary>A short touch in one place, or several in a row.</summary>
public sealed class TapGesture() : SingleFingerGesture("OnTap")
{
    const float MaxSeconds = 0.5f;
    const float MaxPause = 0.35f;
    const float MaxWay = 0.4f;

    int _count;
    double _lastTime;
    Vector2 _lastPosition;

    /// <summary>2 for a double tap.</summary>
    public int Taps = 1;

    protected override void OnReleased()
    {
        if (Seconds > MaxSeconds || Way.Length() > MaxWay)
        {
            _count = 0;
            return;
        }

        // The pause runs from the last release to this press: released at 10.0, then at 10.6 after
        // 0.3 seconds, it is 0.3 and counts.
        var isNext = Time.RealNow - Seconds - _lastTime < MaxPause
            && Vector2.Distance(StartPosition, _lastPosition) < MaxWay * 2 * PixelsPerCentimetre;
        _count = isNext ? _count + 1 : 1;
        (_lastTime, _lastPosition) = (Time.RealNow, Position);
        if (_count < Taps) return;

        _count = 0;
        Report();
    }
}
