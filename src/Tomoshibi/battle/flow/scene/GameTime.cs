namespace Tomoshibi;

/// <summary>The battle's frame times in seconds, at most 0.1 each.</summary>
public static class GameTime
{
    const float Longest = 0.1f;

    public static float deltaTime => Math.Min(Time.Delta, Longest);

    /// <summary>Without the battle's time scale.</summary>
    public static float unscaledDeltaTime => Math.Min(Time.UnscaledDelta, Longest);
}
