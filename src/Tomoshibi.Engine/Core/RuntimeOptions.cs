namespace Tomoshibi.Engine;

/// <summary>What the engine takes from outside; tests replace what they need to hold still.</summary>
public sealed class RuntimeOptions
{
    /// <summary>The player's clock, for dates and times of day. Frame times come from <see cref="Runtime.Step"/>.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public Random Random { get; init; } = Random.Shared;

    /// <summary>Carries all web requests; null for the system's own.</summary>
    public HttpMessageHandler? Http { get; init; }

    /// <summary>Draws; null for none, as in most tests.</summary>
    public IGraphicsDevice? Graphics { get; init; }

    public int ScreenWidth { get; init; } = 1280;

    public int ScreenHeight { get; init; } = 720;

    /// <summary>Where sound goes; null plays it silently at the pace of the frames.</summary>
    public IAudioOutput? Sound { get; init; }
}
