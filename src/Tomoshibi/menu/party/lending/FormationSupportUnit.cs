/*
 * Builds and fills one card of the lending page: a place for a unit that others can borrow, with
 * its two memoria. Build makes the node tree once and binds the taps to the card; UpdateDisp then
 * fills it from a slot and may be called again after each change. A tap alters nothing here: it
 * hands the card's position to the session in MenuGameData, which changes to a picker.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A place of the units that the player lends to others.</summary>
public sealed class FormationSupportUnit : Component
{
    /// <summary>
    /// Counts from 1, as the page numbers its cards. It goes to the session with each tap, and in
    /// Build it also decides the element and the waiting picture.
    /// </summary>
    public int _PositionID;
    public Node _UnitEmpty = null!;
    public Node _Data = null!;
    public UnitUpperBodyIcon _CharaImage = null!;
    public UnitElementIcon _Air = null!;
    public RarityIcon _Rarity = null!;
    public Text _UnitLevel = null!;
    public MemoriaSelectIcon _MemoriaIcon1 = null!;
    public MemoriaSelectIcon _MemoriaIcon2 = null!;
    public Node? _MemoriaEmpty1;
    public Node? _MemoriaEmpty2;
    public Node? _MemoriaSlotLock;

    /// <summary>
    /// The unit that UpdateDisp showed last, kept for OnHold; null while the place is empty.
    /// </summary>
    Unit? _unit;

    static MenuFormationSupportData Session => MenuGameData.Instance!.FormationSupportData;

    public void OnButtonSupportUnitSelect() => Session.ChangeToUnitSelectMenu(_PositionID);

    public void OnHold() => UnitDetailDialog.Open(_unit, Node, "");

    public void OnMemoria1() => Session.ChangeToMemoriaSelectMenu(_PositionID, 0);

    public void OnMemoria2() => Session.ChangeToMemoriaSelectMenu(_PositionID, 1);

    public void UpdateDisp(TeamSupportUnitSlot slot)
    {
        // The player's own record is the newest.
        var unit = _unit = slot.unit is null ? null : UnitManager.GetUnit(slot.unit.id) ?? slot.unit;
        (_UnitEmpty.Active, _Data.Active) = (unit is null, unit is not null);
        // Returning here leaves the earlier pictures and texts as they were. For an empty place
        // they are out of sight, since _Data has just been switched off.
        if (unit is null || MstUnit.instance.Search(unit.mst_id) is not { } row) return;

        _CharaImage.LoadIcon(row.id);
        _Air.SetIcon(row.battleType);
        _Rarity.SetIcon(row.rarity, row.grade);
        _UnitLevel.Value = $"Lv. {unit.level}";
        // The second memoria place depends on the unit's board: without an added accessory slot it
        // is locked. The first is open for any unit.
        var hasSecond = UnitManager.GetBoardAddAccessorySlot(unit) > 0;
        ShowMemoria(_MemoriaIcon1, _MemoriaEmpty1!, slot.memoria1, isOpen: true);
        ShowMemoria(_MemoriaIcon2, _MemoriaEmpty2!, slot.memoria2, hasSecond);
        _MemoriaSlotLock!.Active = !hasSecond;
    }

    public static FormationSupportUnit Build(int position)
    {
        var card = new FormationSupportUnit
        {
            _PositionID = position,
            _Rarity = IconTemplate.Rarity().At(Point.Bottom, 0, 128),
            _UnitLevel = Theme.Caption("", Theme.ButtonText).Sized(170, 28).At(Point.Bottom, 0, 98),
        };
        card._UnitLevel.Bold = true;
        // Zero means a place for everybody, which gets a tag below; a higher number picks the
        // element's picture, so 2 loads "Element2".
        var element = (int)MenuFormationSupportData.ElementOf(position);
        // The card must exist before its parts, as the handlers are bound to it and the out
        // arguments fill its fields.
        var data = FormationCardTemplate.Whole("Data").With(
            FormationCardTemplate.Person(out card._CharaImage, out card._Air), card._Rarity, card._UnitLevel,
            FormationCardTemplate.Memorias(
                FormationCardTemplate.Memoria(card.OnMemoria1, out card._MemoriaIcon1, out card._MemoriaEmpty1),
                FormationCardTemplate.Memoria(card.OnMemoria2, out card._MemoriaIcon2, out card._MemoriaEmpty2), out card._MemoriaSlotLock));
        var empty = FormationCardTemplate.Empty(Theme.Picture($"CardWaiting{position}").Filling(5, 5, 5, 5), foot: 24);
        (card._Data, card._UnitEmpty) = (data.Node, empty.Node);

        // Lies above both looks, as the player must always see which units the place takes.
        Component sign = element > 0
            ? Theme.Picture($"Element{element}").Sized(40, 40).At(Point.TopLeft, 2, -2)
            : Theme.Tag("誰でも", Color.FromHex("#5a3f92"), 84).At(Point.TopLeft, 8, -8);
        var look = FormationCardTemplate.Whole("Look").With(Theme.Frame("PanelNight").Filling(), empty, data, sign);
        var area = Theme.TapArea(card.OnButtonSupportUnitSelect, look.UINode).Sized(FormationCardTemplate.Width, FormationCardTemplate.Height).With(look);
        area.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(card.OnHold);
        return area.Node.Add(card);
    }

    /// <summary>
    /// A memoria shows its icon. Without one, an open place shows the empty node, and a closed
    /// place shows neither, leaving room for the lock that UpdateDisp switches on.
    /// </summary>
    static void ShowMemoria(MemoriaSelectIcon icon, Node empty, Memorial? memoria, bool isOpen)
    {
        icon.LoadMemoriaIcon(memoria);
        icon.Node.Active = memoria is not null;
        icon.Node.GetInParents<Button>()!.Interactable = isOpen;
        empty.Active = memoria is null && isOpen;
    }
}
