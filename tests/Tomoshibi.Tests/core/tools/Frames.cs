using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Lets the game run.</summary>
static class Frames
{
    public const double Length = 0.05;

    public static void Run(double seconds)
    {
        for (var i = 0; i < Math.Round(seconds / Length); i++) Runtime.Step(Length);
    }

    /// <summary>Until something has happened that takes real time, such as loading on other threads.</summary>
    public static void Until(Func<bool> condition)
    {
        for (var end = DateTime.Now.AddSeconds(30); !condition(); Thread.Sleep(1))
        {
            Assert.True(DateTime.Now < end, "It never happens.");
            Runtime.Step(Length);
        }
    }
}
