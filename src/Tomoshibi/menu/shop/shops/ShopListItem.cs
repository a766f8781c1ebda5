/*
 * Fills one row of the scrolling list with its share of the ShopView's filtered offers.
 */
namespace Tomoshibi;

/// <summary>A shelf of offers.</summary>
public sealed class ShopListItem : ScrollItem
{
    public EasyShopParam[] _IconList = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (Node.GetInParents<ShopView>() is not { FilterdItemList: var offers }) return;

        for (var i = 0; i < _IconList.Length; i++)
        {
            // With four slots, index 2 takes offers 8 to 11. A negative index, or a place past the
            // end, gives null and hides the slot.
            var offer = index < 0 ? null : offers.ElementAtOrDefault(index * _IconList.Length + i);
            _IconList[i].Node.Active = offer is not null;
            if (offer is not null) _IconList[i].SetData(offer);
        }
    }
}
