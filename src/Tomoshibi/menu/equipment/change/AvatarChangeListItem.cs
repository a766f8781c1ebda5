/*
 * One row of the scrolling list of costume pieces. As rows are reused, CallUpdate refills the
 * cells from AvatarChangeMenuView.Candidates for the row index it is given.
 */
namespace Tomoshibi;

/// <summary>Pieces that could be worn. The first cell of all takes off what is worn.</summary>
public sealed class AvatarChangeListItem : ScrollItem
{
    public const int ItemOneLineMax = 5;

    const float Size = 104;
    const float Pitch = 113;

    public AvatarChangeCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        for (var i = 0; i < _Cells.Length; i++)
        {
            // Counts through all rows: row 2, column 3 is place 13 and shows Items[12], since
            // place 0 takes off.
            var place = index * _Cells.Length + i;
            // Count itself is allowed because of that extra first cell: 7 candidates fill places 0
            // to 7, so the second row shows three cells.
            _Cells[i].Node.Active = place >= 0 && place <= AvatarChangeMenuView.Candidates.Count;
            if (_Cells[i].Node.Active) _Cells[i].Show(place == 0 ? null : AvatarChangeMenuView.Candidates.Items[place - 1], place);
        }
    }

    public static UINode Build()
    {
        var row = new AvatarChangeListItem
        {
            _Cells = [.. Enumerable.Range(0, ItemOneLineMax).Select(static column => AvatarChangeCell.Build(Size).At(Point.Left, column * Pitch + (Pitch - Size) / 2))],
        };
        return new UINode("Row").Add(row).Sized(Pitch * ItemOneLineMax, Pitch + 4).With(row._Cells).UINode;
    }
}
