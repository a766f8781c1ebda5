/*
 * Fills one row of the ranking list with up to two players, taken from the open ArenaRankingDialog
 * by the row's index.
 */
namespace Tomoshibi;

/// <summary>Two players of the ranking, side by side.</summary>
public sealed class ArenaRankingListItem : ScrollItem
{
    public ArenaRankingView[] _RankingDataView = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Row 3 takes entries 6 and 7. A negative index, a closed dialog or an index past the end
        // yields no entries, and the row is hidden.
        var entries = index < 0 ? [] : ArenaRankingDialog.Instance?.Entries.Skip(2 * index).Take(2).ToArray() ?? [];
        Node.Active = entries.Length > 0;
        for (var side = 0; side < _RankingDataView.Length; side++)
        {
            // With an odd number of players, the last row has its right side switched off and not
            // filled.
            _RankingDataView[side].Node.Active = side < entries.Length;
            if (side < entries.Length) _RankingDataView[side].SetItemData(entries[side]);
        }
    }

    public static UINode Build()
    {
        var item = new ArenaRankingListItem { _RankingDataView = [ArenaRankingView.Build(), ArenaRankingView.Build()] };
        return new UINode("Pair").Add(item).Sized(2 * ArenaRankingView.Width + 8, ArenaRankingView.Height + 8).With(
            item._RankingDataView[0].At(Point.Left), item._RankingDataView[1].At(Point.Right)).UINode;
    }
}
