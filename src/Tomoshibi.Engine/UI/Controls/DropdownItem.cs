namespace Tomoshibi.Engine;

/// <summary>Something to choose in a drop-down.</summary>
[Saved]
public sealed record DropdownOption
{
    public string Text = "";
    public Sprite? Picture;
}

/// <summary>A row of a drop-down's list; sits beside the toggle that chooses it.</summary>
public sealed class DropdownItem : Component, IPointerEnter, ICancel
{
    public Text? Label;
    public Image? Picture;

    public Toggle Toggle => Node.Get<Toggle>() ?? throw new InvalidOperationException($"{this} needs a toggle beside it.");

    public void OnPointerEnter(PointerEvent e) => Toggle.Select();

    public bool OnCancel() => Node.GetInParents<Dropdown>()?.OnCancel() ?? false;

    internal void Fill(DropdownOption option)
    {
        if (Label.Alive()) Label.Value = option.Text;
        if (!Picture.Alive()) return;

        Picture.Sprite = option.Picture;
        Picture.Enabled = option.Picture is not null;
    }
}
