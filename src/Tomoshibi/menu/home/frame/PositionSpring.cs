namespace Tomoshibi;

/// <summary>Pulls a position to its target, fast at first and slower the nearer it comes. It never goes past.</summary>
/// <param name="ku">Speed gained in a second, for each unit of the way that is left.</param>
/// <param name="kd">The highest speed, for each unit of the way that is left.</param>
/// <param name="e">From this near on, a slow spring jumps to its target.</param>
public sealed class PositionSpring(float ku, float kd, float e = 0.5f)
{
    float _speed;

    /// <summary>The target is reached.</summary>
    public bool Snapped { get; private set; }

    /// <summary>Has to be called before each new movement.</summary>
    public void Reset() => (_speed, Snapped) = (0, false);

    /// <returns>The next position.</returns>
    public float Update(float target, float pos, float dt, bool skipTransition)
    {
        var way = target - pos;
        if (skipTransition || (MathF.Abs(way) < e && MathF.Abs(_speed) < 2 * e))
        {
            (_speed, Snapped) = (0, true);
            return target;
        }

        // A longer step would jump past the target.
        var step = MathF.Min(dt, 1 / kd);
        _speed += way * ku * step;
        var limit = way * kd;
        if (_speed < MathF.Min(0, limit) || _speed > MathF.Max(0, limit)) _speed = limit;
        return pos + _speed * step;
    }
}
