namespace Tomoshibi;

/// <summary>
/// Lets a dialog appear and vanish with the size of its paper, the shade behind it too. While it comes or goes, a
/// <see cref="TapShield"/> lies over it.
/// </summary>
public sealed class PaperFade : Component
{
    /// <summary>The scale at which papers begin to open and have closed.</summary>
    public const float SmallestPaper = 0.4f;

    public Node Paper = null!;

    bool _wasOpen;

    /// <summary>From its first moment until it begins to vanish.</summary>
    public bool IsOpen => Paper.Get<TweenScale>() is not { IsPlayingBackward: true };

    protected override void OnShown() => Follow();

    protected override void OnLateFrame() => Follow();

    // Some dialogs vanish at once.
    protected override void OnHidden() => SetOpen(false);

    void Follow()
    {
        Node.Get<CanvasGroup>()!.Alpha = Math.Clamp((Paper.LocalScale.X - SmallestPaper) / (1 - SmallestPaper), 0, 1);
        SetOpen(IsOpen);
    }

    void SetOpen(bool isOpen)
    {
        if (isOpen == _wasOpen) return;

        _wasOpen = isOpen;
        // Above what belongs to the dialog, such as a page of the web on it.
        TapShield.Raise(Node.Get<Canvas>()!.SortingOrder + 1);
    }
}
