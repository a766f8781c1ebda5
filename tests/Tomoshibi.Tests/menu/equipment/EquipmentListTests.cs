/*
 * Checks the filter, order, details, locks and sale choice of the equipment list. Page, List and
 * Icons look up the current objects at each use, because views and their contents change during a
 * test. A test acts on the page as a player would, runs frames where the icons must be renewed,
 * and then compares the list, the icons and the player's data.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>The list of all equipment and the details of a piece, in the testers' dressing room.</summary>
public sealed class EquipmentListTests : OpenDressingRoom
{
    static EquipmentListView Page => Node.FindComponent<EquipmentListView>()!;

    static EquipmentFilterList List => MenuGameData.Instance!.EquipmentList;

    // In the order of their places.
    static EquipmentIcon[] Icons =>
    [
        .. Page.Node.GetAllInChildren<EquipmentListItem>()
            .SelectMany(static row => row._IconList).Where(static icon => icon.Item is not null).OrderBy(static icon => icon.Index),
    ];

    [Fact]
    public void KindsAndOrderAreShownAtOnceAndRemembered()
    {
        // Flip switches a kind on or off. With these three off, Head and Cloth remain, as the
        // stored filter shows below.
        Page.Flip(EquipmentFilterType.Weapon);
        Page.Flip(EquipmentFilterType.Accessory);
        Page.Flip(EquipmentFilterType.Material);
        Page.SortTypeCallBack((int)EquipmentSort.Type.Rarity);
        Page.OnButtonOrder();
        Frames.Run(1);

        Assert.All(List.Items, static piece => Assert.Equal(EquipmentFilterType.Cloth, piece.filterType));
        // Head pieces carry the filter type Cloth, so they must still be in the list after the
        // check above.
        Assert.Contains(List.Items, static piece => piece.commonType == EquipmentCommonType.Head);
        // There may be fewer icons than items, so only as many items as there are icons are
        // compared.
        Assert.Equal(List.Items.Take(Icons.Length), Icons.Select(static icon => icon.Item));
        Assert.Equal(List.Items.Max(static piece => piece.rarity), List.Items[0].rarity);

        // A second list reads the settings back under the same name, which shows that they were
        // stored without an extra step.
        var later = new EquipmentFilterList();
        later.LoadUserSetting(nameof(MenuGameData.EquipmentList));
        Assert.Equal((EquipmentSort.Type.Rarity, GameSort.OrderType.DESC, EquipmentFilterType.Head | EquipmentFilterType.Cloth), (later.Index, later.Order, later.Filter));
    }

    [Fact]
    public void TheLastRowHidesWhatLiesBeyondTheEnd()
    {
        Page.Flip(EquipmentFilterType.Weapon);
        Page.Flip(EquipmentFilterType.Cloth | EquipmentFilterType.Head);
        Page.Flip(EquipmentFilterType.Material);
        Frames.Run(1);
        // Icons skips those without an item and would miss an empty one left visible, so here the
        // active nodes themselves are counted. The four pieces must give exactly four.
        var icons = Page.Node.GetAllInChildren<EquipmentIcon>().FindAll(static icon => icon.Node.ActiveInHierarchy);
        Assert.Equal((List.Count, 4), (icons.Count, List.Count));
    }

    [Fact]
    public void APieceIsLockedInItsDetailsOfWhichOnlyOneAreOpen()
    {
        var icon = Icons.First(static icon => icon.Item is { IsWeapon: true, IsProtected: false, filterType: EquipmentFilterType.Weapon });
        Page.OnButtonSelect(icon);
        // The long press on another icon comes while the details are open. It must neither open a
        // second dialog nor change the piece shown.
        Icons.Last().OnLongPressIcon();
        var dialog = Assert.Single(Node.FindComponents<EquipmentDetailDialog>());
        Assert.Equal(icon.Item!.name, dialog._Status._EquipmentName.Value);

        dialog.OnButton_Lock();
        // The lock has to reach both the player's data and the icon in the list behind the dialog.
        Assert.Equal((1, true), (Player.SearchWeapon(icon.Item.id)!.protect, icon._Lock!.Active));

        // A lock of an unknown kind can be taken off all the same.
        icon.Item.protect = 2;
        // Any value but 0 counts as locked, so 2 goes to 0 and not to 1.
        dialog.OnButton_Lock();
        Assert.Equal((0, false), (Player.SearchWeapon(icon.Item.id)!.protect, icon._Lock.Active));
    }

    [Fact]
    public void NothingIsToldOfMaterial()
    {
        // A material opens the dialog too, but with placeholders and without the lock.
        Page.OnButtonSelect(Icons.First(static icon => icon.Item!.filterType == EquipmentFilterType.Material));
        var info = Node.FindComponent<EquipmentDetailDialog>()!._Status;
        Assert.Equal(("-", "Lv. 00/00", false), (info._EquipmentName.Value, info._Level.Value, info._LockRoot.Active));
    }

    [Fact]
    public void LockedAndWornPiecesAreNotForSale()
    {
        Page.OnButton_SaleList();
        Frames.Run(1);
        // A protected piece is not taken into the choice, so the sale button stays off.
        Page.OnButtonSelect(Icons.First(static icon => icon.Item!.IsProtected));
        Assert.False(Page._SaleButton.Interactable);

        var icon = Icons.First(static icon => ShopSaleListItem.CanSell(icon.Item!));
        Page.OnButtonSelect(icon);
        Frames.Run(1);
        // The single check mark also shows that the protected piece tapped before was not marked.
        Assert.Equal([icon], Icons.Where(static icon => icon._CheckMask!.Node.Active));
        Assert.True(Page._SaleButton.Interactable);
    }
}
