namespace Tomoshibi.Engine;

/// <summary>Something to choose in a drop-down.</summary>
[Saved]
public sealed record DropdownOption
{
    public string Text = "";
    public Sprite? Picture;

    /// <summary>The picture's alpha, when it comes apart.</summary>
    public Sprite? AlphaPicture;

    internal void ShowOn(Image image) => (image.Sprite, image.AlphaSprite, image.Enabled) = (Picture, AlphaPicture, Picture is not null);
}

/// <summary>A row of a drop-down's list; sits beside the toggle that chooses it.</summary>
public sealed class DropdownItem : Component, IPointerEnter, ISelect, ICancel
{
    public Text? Label;
    public Image? Picture;

    public Toggle Toggle => Node.Get<Toggle>() ?? throw new InvalidOperationException($"{this} needs a toggle beside it.");

    public void OnPointerEnter(PointerEvent e)
    {
        // The keys may have scrolled the row under a mouse that rests.
        if (e.Pointer.Delta != Vector2.Zero) Toggle.Select();
    }

    public void OnSelect() => Node.GetInParents<ScrollView>()?.Reveal(UINode);

    public bool OnCancel() => Node.GetInParents<Dropdown>()?.OnCancel() ?? false;

    internal void Fill(DropdownOption option)
    {
        if (Label.Alive()) Label.Value = option.Text;
        if (Picture.Alive()) option.ShowOn(Picture);
    }
}
