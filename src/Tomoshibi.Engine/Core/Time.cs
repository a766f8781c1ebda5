namespace Tomoshibi.Engine;

/// <summary>The times of the frame. They come from <see cref="Runtime.Step"/>, never from the wall clock.</summary>
public static class Time
{
    public const float FixedDelta = 0.02f;

    static double s_fixedRest;

    /// <summary>Game time of this frame: real time, cut at <see cref="MaxDelta"/>, times <see cref="Scale"/>.</summary>
    public static float Delta { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>Game time since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Real time since the start.</summary>
    public static double RealNow { get; private set; }

    public static long FrameCount { get; private set; }

    public static float Scale { get; set; } = 1;

    /// <summary>The longest game time that one frame may take before scaling.</summary>
    public static float MaxDelta { get; set; } = 1 / 3f;

    /// <summary>What every frame takes, however long the machine needs for it: a film misses nothing. 0 goes by the clock.</summary>
    public static double Steady { get; set; }

    /// <summary>Frames a second that the window aims at; 0 follows the display.</summary>
    public static int TargetFrameRate { get; set; } = 20;

    public static bool VerticalSync { get; set; }

    /// <summary>The date and time on the player's clock.</summary>
    public static DateTime LocalNow => Runtime.Options.Clock.GetLocalNow().DateTime;

    internal static void Advance(double seconds)
    {
        FrameCount++;
        UnscaledDelta = (float)seconds;
        Delta = Math.Min(UnscaledDelta, MaxDelta) * Scale;
        RealNow += InWholeTicks(seconds);
        var gameTime = InWholeTicks(Math.Min(seconds, MaxDelta) * Scale);
        Now += gameTime;
        s_fixedRest += gameTime;
    }

    internal static bool TakeFixedStep()
    {
        if (s_fixedRest < FixedDelta) return false;

        s_fixedRest -= FixedDelta;
        return true;
    }

    internal static void Reset()
    {
        (Delta, UnscaledDelta, Now, RealNow, FrameCount, s_fixedRest) = (0, 0, 0, 0, 0, 0);
        (Scale, MaxDelta, Steady, TargetFrameRate, VerticalSync) = (1, 1 / 3f, 0, 20, false);
    }

    // Ticks are about a billionth of a second and add up without rounding: whenever twenty frames of 0.05 seconds begin,
    // they make a full second.
    static double InWholeTicks(double seconds) => Math.Ceiling(seconds * (1 << 30)) / (1 << 30);
}
