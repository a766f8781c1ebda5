/*
 * Lays out a name, a right-aligned value and a bonus in one line, whose numbers Set replaces.
 */
namespace Tomoshibi;

/// <summary>A value of a unit, and beside it what the outfit adds.</summary>
public sealed class BonusLine : Component
{
    /// <summary>
    /// Kept free even when there is no bonus, so that the values of several lines stay aligned.
    /// </summary>
    const float BonusWidth = 84;

    public Text _Base = null!;
    public Text _Add = null!;

    /// <summary>
    /// The two numbers are shown as given and not added up: 120 and 15 give "120" and "(+15)". A
    /// bonus of 0 or less leaves its text blank.
    /// </summary>
    public void Set(int value, int bonus)
    {
        _Base.Value = $"{value}";
        _Add.Value = bonus > 0 ? $"(+{bonus})" : "";
    }

    public static BonusLine Build(string name, float width)
    {
        var line = new BonusLine
        {
            _Base = Theme.Caption("", alignment: Alignment.Right).Filling(right: BonusWidth + 8),
            _Add = Theme.Caption("", Theme.ButtonText, Theme.Flame, Alignment.Left).Sized(BonusWidth, 30).At(Point.Right),
        };
        line._Base.Bold = true;
        return new UINode(name).Add(line).Sized(width, 30).With(Theme.Caption(name, Theme.SmallText, Theme.Moonlight, Alignment.Left).Filling(), line._Base, line._Add);
    }
}
