namespace Tomoshibi;

/// <summary>
/// A row of stars, one for each rank of rarity, in the rarity's metal. The first ones, as many as the grade, stand out.
/// Each array holds an object for every place in the row.
/// </summary>
public sealed class RarityIcon : Component
{
    public Node[] _Copper_S = [];
    public Node[] _Copper_L = [];
    public Node[] _Silver_S = [];
    public Node[] _Silver_L = [];
    public Node[] _Gold_S = [];
    public Node[] _Gold_L = [];
    public Node[] _Rainbow_S = [];
    public Node[] _Rainbow_L = [];

    public void SetIcon(int rarity, int grade)
    {
        foreach (var stars in new[] { _Copper_S, _Copper_L, _Silver_S, _Silver_L, _Gold_S, _Gold_L, _Rainbow_S, _Rainbow_L })
            foreach (var star in stars) star.Active = false;

        var (small, large) = rarity switch
        {
            1 or 2 => (_Copper_S, _Copper_L),
            3 => (_Silver_S, _Silver_L),
            4 or 5 => (_Gold_S, _Gold_L),
            6 => (_Rainbow_S, _Rainbow_L),
            _ => (_Copper_S, _Copper_S),
        };
        for (var place = 0; place < rarity; place++)
        {
            var stars = place < grade ? large : small;
            if (place >= stars.Length) return;

            stars[place].Active = true;
            // The row is as wide as its stars, and so keeps its place whether it is tied to the left, the middle or the right.
            if (stars[place] is UINode star) UINode.SizeDelta = UINode.SizeDelta with { X = star.AnchoredPosition.X + star.Size.X };
        }
    }
}
