namespace Tomoshibi.Engine;

/// <summary>A place on a track, in seconds, and what happens there.</summary>
[Saved]
public sealed class TimelineClip
{
    public double Start;

    public double Duration = 1;

    /// <summary>How far into its content the clip begins.</summary>
    public double ClipIn;

    /// <summary>The clip's weight rises over this time, and falls over <see cref="EaseOut"/>.</summary>
    public double EaseIn;

    public double EaseOut;

    public ClipAsset? Asset;

    public double End => Start + Duration;
}
