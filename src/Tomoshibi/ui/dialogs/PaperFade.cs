namespace Tomoshibi;

/// <summary>Lets a dialog appear and vanish with the size of its paper, the shade behind it too.</summary>
public sealed class PaperFade : Component
{
    /// <summary>The scale at which papers begin to open and have closed.</summary>
    public const float SmallestPaper = 0.4f;

    public Node Paper = null!;

    /// <summary>From its first moment until it begins to vanish.</summary>
    public bool IsOpen => Paper.Get<TweenScale>() is not { IsPlayingBackward: true };

    protected override void OnCreated() => Follow();

    protected override void OnLateFrame() => Follow();

    void Follow() =>
        Node.Get<CanvasGroup>()!.Alpha = Math.Clamp((Paper.LocalScale.X - SmallestPaper) / (1 - SmallestPaper), 0, 1);
}
