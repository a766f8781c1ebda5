/*
 * Fills one scrolled row from the filtered candidates: with two cards, row 3 shows candidates 6
 * and 7. A card without a candidate is hidden, as after an odd count or for a negative index.
 */
namespace Tomoshibi;

/// <summary>Two candidates side by side.</summary>
public sealed class SupportListItem : ScrollItem
{
    public SupportSelectDetail[] _Items = [];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        if (MenuGameData.Instance is not { SupportList.Items: var candidates }) return;

        for (var i = 0; i < _Items.Length; i++)
        {
            var candidate = index < 0 ? null : candidates.ElementAtOrDefault(index * _Items.Length + i);
            _Items[i].Node.Active = candidate is not null;
            if (candidate is not null) _Items[i].SetItemData(candidate);
        }
    }
}
