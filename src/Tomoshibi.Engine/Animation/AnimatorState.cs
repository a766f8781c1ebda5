namespace Tomoshibi.Engine;

/// <summary>A clip in an <see cref="Animator"/>, by the name that it is played by.</summary>
[Saved]
public sealed class AnimatorState
{
    public string Name = "";

    public Clip? Clip;

    /// <summary>The state that follows when the clip has ended; without one the clip holds or goes round.</summary>
    public string Next = "";
}
