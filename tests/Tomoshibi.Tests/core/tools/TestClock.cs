using System.Globalization;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The player's clock, standing still at a time of the test's choice.</summary>
public sealed class TestClock : TimeProvider
{
    DateTime _now;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <summary>Starts the engine with a clock at that time.</summary>
    public static TestClock Start(string now)
    {
        var clock = new TestClock();
        clock.Set(now);
        Runtime.Start(new() { Clock = clock });
        return clock;
    }

    public override DateTimeOffset GetUtcNow() => new(_now, TimeSpan.Zero);

    public void Set(string time) => _now = DateTime.Parse(time, CultureInfo.InvariantCulture);

    public void Pass(double seconds) => _now = _now.AddSeconds(seconds);
}
