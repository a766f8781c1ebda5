namespace Tomoshibi.Engine;

/// <summary>A point of a <see cref="Curve"/> with the slopes at which the curve comes in and goes out.</summary>
public readonly record struct CurveKey(float Time, float Value, float InSlope = 0, float OutSlope = 0);

/// <summary>A smooth curve through keys in order of time; before the first and after the last it holds their values.</summary>
[Saved]
public sealed class Curve(params CurveKey[] keys)
{
    public Curve()
        : this([])
    {
    }

    [Saved] CurveKey[] _keys = keys;

    public float Duration => _keys.Length == 0 ? 0 : _keys[^1].Time;

    public static Curve Linear(float startTime, float startValue, float endTime, float endValue)
    {
        var slope = (endValue - startValue) / (endTime - startTime);
        return new(new CurveKey(startTime, startValue, slope, slope), new CurveKey(endTime, endValue, slope, slope));
    }

    public float Evaluate(float time)
    {
        if (_keys.Length == 0) return 0;
        if (time <= _keys[0].Time) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;

        var next = 1;
        while (_keys[next].Time <= time) next++;
        return Hermite(_keys[next - 1], _keys[next], time);
    }

    static float Hermite(CurveKey from, CurveKey to, float time)
    {
        var length = to.Time - from.Time;
        // An endless slope marks a step.
        if (float.IsInfinity(from.OutSlope) || float.IsInfinity(to.InSlope)) return from.Value;

        var t = (time - from.Time) / length;
        var t2 = t * t;
        var t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * length * from.OutSlope
            + (3 * t2 - 2 * t3) * to.Value + (t3 - t2) * length * to.InSlope;
    }
}
