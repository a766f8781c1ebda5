namespace Tomoshibi;

/// <summary>Where a light of the lineup ends up, and when it sets out.</summary>
[Saved]
public sealed class AnimationInfo
{
    public Vector2 pos;
    public float startTime; // seconds
}
