namespace Tomoshibi;

/// <summary>Gives a part of a screen the number by which a tutorial's script points at it.</summary>
public abstract class PointedPart : Component
{
    public int TagId;

    /// <summary>A button that stands for the part; it is shown in its place.</summary>
    public Button? RefButton;

    /// <summary>The tutorial hears when the part is pressed.</summary>
    public bool IsButton = true;

    public Button? TargetButton { get; private set; }

    /// <summary>What the player sees of it.</summary>
    public UINode Area => RefButton.Alive() ? RefButton.UINode : UINode;

    /// <summary>The tutorial that points at such parts, while it runs.</summary>
    protected abstract TutorialScript? Script { get; }

    /// <summary>The button of the part, below it, or around it.</summary>
    public Button? FindButton() => RefButton.OrNull() ?? Node.Get<Button>() ?? Node.GetInChildren<Button>() ?? Node.GetInParents<Button>();

    protected override void OnCreated()
    {
        if (!IsButton) return;

        TargetButton = FindButton();
        // The tag is gone when the list's row shows another entry.
        TargetButton?.Clicked.Add(() =>
        {
            if (this.Alive()) Script?.OnClickRestrictButton(TagId);
        });
    }
}
