namespace Tomoshibi;

/// <summary>Hides a node when its animation has come to rest.</summary>
public sealed class DisableOnAnimationEnd : Component
{
    /// <summary>That of the own node unless set.</summary>
    public Tween? targetAnim;

    /// <summary>The own node unless set.</summary>
    public Node? targetObject;

    /// <summary>The own node was hidden.</summary>
    public Signal Disabled = new();

    protected override void OnStarted()
    {
        targetAnim ??= Node.Get<Tween>();
        targetObject ??= Node;
    }

    protected override void OnFrame()
    {
        if (targetAnim.Alive() && !targetAnim.IsPlaying && targetObject.Alive()) targetObject.Active = false;
    }

    protected override void OnHidden() => Disabled.Invoke();
}
