/*
 * Draws one row of a scrolling list of companions. CallUpdate takes an index into the shared
 * SupportcharSelectData, fills the row from the character found there and marks it if it is the
 * selected one. The row itself keeps no character: its SupportCharIcon does, and OnTap reads it
 * from there.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A companion, with what it can do in a battle.</summary>
public sealed class SupportCharSelectListItem : ScrollItem
{
    const float Width = 920;
    const float Height = 152;

    public SupportCharIcon _Icon = null!;
    public Text _Name = null!;
    public Text _Level = null!;
    public Text _Words = null!;

    /// <summary>Marks the one that goes with the party now.</summary>
    public Node _Selected = null!;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        var request = MenuGameData.Instance?.SupportcharSelectData;
        // A negative index, one past the end, or missing menu data all give null, which hides the
        // row.
        var character = index < 0 ? null : request?.SupportcharList.ElementAtOrDefault(index);
        Node.Active = character is not null;
        if (character is null) return;

        _Icon.LoadSupportCharIcon(character);
        _Name.Value = SupportCharManager.GetSupportCharName(character.mst_id);
        _Level.Value = $"Lv {character.level}/{SupportCharManager.GetMaxLevel(character.mst_id)}";
        _Words.Value = SupportCharManager.GetSupportCharComment(character.mst_id);
        // Compared by id, so the mark also holds when the selected character is another object
        // with the same id. The request can't be null here, since the character came out of it.
        _Selected.Active = request!.SelectedSupportchar?.id == character.id;
    }

    public void OnTap()
    {
        if (_Icon.SupportChar is { } character) Node.GetInParents<SupportCharSelectListMenu>()?.OnButtonSelect(character);
    }

    public static UINode Build()
    {
        var icon = IconTemplate.Icon(112).At(Point.Left, 16);
        var selected = Theme.Frame("Selection").Filling(-6, -6, -6, -6);
        // The selection frame reaches 6 beyond the row on each side and must not catch touches,
        // which belong to the tap area.
        selected.RaycastTarget = false;
        var item = new SupportCharSelectListItem
        {
            _Icon = icon.Node.Add(new SupportCharIcon { _Icon = icon }),
            _Name = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(400, 36).At(Point.TopLeft, 148, -14),
            _Level = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Right).Sized(200, 36).At(Point.TopRight, -24, -14),
            _Words = Theme.Label("", Theme.SmallText, Theme.Cream, Alignment.TopLeft).Sized(740, 72).At(Point.TopLeft, 148, -56),
            _Selected = selected.Node,
        };
        item._Name.Bold = true;
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(
            selected, Theme.Frame("Glass").Filling().With(icon, item._Name, item._Level, item._Words));
        // The tap area is 152 - 16 = 136 high in a row of 152, which leaves a gap of 16 between
        // neighbours.
        var area = Theme.TapArea(item.OnTap, look.UINode).Sized(Width, Height - 16).With(look);
        return new UINode("Companion").Add(item).Sized(Width, Height).With(area).UINode;
    }
}
