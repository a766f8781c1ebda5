/*
 * Spreads a running list of pieces over rows of three cells. CallUpdate gets the number of a row
 * and works out which piece each cell holds, so a row can be used again for another number.
 */
namespace Tomoshibi;

/// <summary>Pieces that could be worn. The first of all is nothing.</summary>
public sealed class EquipmentRow : ScrollItem
{
    public const int ItemOneLineMax = 3;

    const float Size = 88;
    /// <summary>
    /// Cells start at 6, 106 and 206; the last ends at 294 of 300, which leaves 6 at both sides.
    /// </summary>
    const float Pitch = 100;

    public EquipmentCell[] _Cells = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (Node.GetInParents<AvatarChangeMenuView>() is not { } page) return;

        for (var i = 0; i < _Cells.Length; i++)
        {
            // Place 0 is the empty choice, so piece n stands at place n + 1. With 4 pieces, row 1
            // covers places 3 to 5: the first two cells get the pieces at 2 and 3, and the third
            // is hidden.
            var place = index * _Cells.Length + i;
            _Cells[i].Node.Active = place >= 0 && place <= page.Candidates.Length;
            _Cells[i]._Icon.SetItemData(place > 0 ? page.Candidates.ElementAtOrDefault(place - 1) : null);
        }
    }

    public static UINode Build()
    {
        var row = new EquipmentRow { _Cells = [.. Enumerable.Range(0, ItemOneLineMax).Select(static column => Cell().At(Point.Left, column * Pitch + 6))] };
        return new UINode("Row").Add(row).Sized(Pitch * ItemOneLineMax, Pitch).With(row._Cells).UINode;
    }

    static EquipmentCell Cell()
    {
        var icon = IconTemplate.Icon(Size).Filling();
        icon.RaycastTarget = false;
        var cell = new EquipmentCell { _Icon = icon.Node.Add(new EquipmentIcon { _Icon = icon }) };
        return Theme.TapArea(cell.OnTap, icon.UINode).Sized(Size, Size).With(icon).Node.Add(cell);
    }
}

/// <summary>A piece to try on.</summary>
public sealed class EquipmentCell : Component
{
    public EquipmentIcon _Icon = null!;

    public void OnTap() => Node.GetInParents<AvatarChangeMenuView>()!.TryOn(_Icon.Item?.id ?? 0);
}
