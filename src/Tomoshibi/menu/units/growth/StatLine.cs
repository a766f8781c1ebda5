namespace Tomoshibi;

/// <summary>A value of a unit, with what a cell of its board would add.</summary>
public sealed class StatLine : Component
{
    public Text _Value = null!;
    public Node _Up = null!;

    /// <param name="total">With the gain.</param>
    public void Set(int total, int gain, string suffix = "")
    {
        _Value.Value = $"{total}{suffix}";
        _Value.Color = gain > 0 ? Theme.Flame : Theme.Cream;
        _Up.Active = gain > 0;
    }

    public static StatLine Build(string name, float width)
    {
        var line = new StatLine { _Value = Theme.Label("", Theme.NormalText, Theme.Cream, Alignment.Right).Filling(right: 22) };
        line._Value.Bold = true;
        var up = Theme.Picture("IconUp", Theme.Flame).Sized(15, 15).At(Point.Right);
        line._Up = up.Node;
        return new UINode(name).Add(line).Sized(width, 30).With(Theme.Label(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(), line._Value, up);
    }
}
