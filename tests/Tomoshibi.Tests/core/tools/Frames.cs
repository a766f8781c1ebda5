using System.Diagnostics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Lets the game run.</summary>
static class Frames
{
    public const double Length = 0.05;

    // Busy machines take their time.
    static readonly TimeSpan s_longest = TimeSpan.FromMinutes(2);

    public static void Run(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds / Length); i++) Runtime.Step(Length);
    }

    /// <summary>Until something has happened that takes real time, such as loading on other threads.</summary>
    public static void Until(Func<bool> condition)
    {
        for (var clock = Stopwatch.StartNew(); !condition(); Thread.Sleep(1))
        {
            Assert.True(clock.Elapsed < s_longest, "It never happens.");
            Runtime.Step(Length);
        }
    }
}
