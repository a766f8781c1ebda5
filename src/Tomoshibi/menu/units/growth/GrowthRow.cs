namespace Tomoshibi;

/// <summary>A value of a unit as it is and as it would be. The colour and an arrow tell that it would change.</summary>
public sealed class GrowthRow : Component
{
    static readonly Color s_changed = new(1, 100 / 255f, 0);

    public Text _Before = null!;
    public Text _After = null!;
    public Node _IconUp = null!;

    /// <param name="lead">What both begin with, such as the level before its cap.</param>
    public void Set(int before, int after, string lead = "")
    {
        (_Before.Value, _After.Value) = ($"{lead}{before}", $"{lead}{after}");
        _After.Color = after == before ? Theme.Cream : s_changed;
        _IconUp.Active = after != before;
    }

    /// <summary>While the present value counts up to the other.</summary>
    public void SetBefore(int before) => _Before.Value = $"{before}";

    public static GrowthRow Build(string name, float width)
    {
        const float Number = 78;

        var row = new GrowthRow { _Before = Value(Theme.Cream).At(Point.Right, -Number - 52), _After = Value(s_changed).At(Point.Right, -24) };
        row._After.Bold = true;
        var up = Theme.Picture("IconUp", s_changed).Sized(16, 16).At(Point.Right);
        row._IconUp = up.Node;
        return new UINode(name).Add(row).Sized(width, 30).With(
            Theme.Label(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(),
            row._Before, Theme.Picture("IconNext", Theme.Moonlight).Sized(14, 14).At(Point.Right, -Number - 31), row._After, up);

        static Text Value(Color color) => Theme.Label("", Theme.NormalText, color, Alignment.Right).Sized(Number, 30);
    }
}
