/*
 * Shows one item with the amount held, and explains it when tapped. Show loads the item into the
 * icon, and OnButtonItem finds the row again through the icon's MasterID, so no item is kept here.
 */
namespace Tomoshibi;

/// <summary>A material in the list of all. A tap explains it.</summary>
public sealed class UnitBoardMaterialIcon : Component
{
    public CommonIcon _Icon = null!;

    public void Show(MstItem.Param item)
    {
        var amount = ItemManager.GetHavingAmount(item.id);
        _Icon.LoadItemIcon(item.id);
        _Icon._Amount!.Value = $"×{amount}";
        // An item of which none is held turns grey; a single one is enough for colour.
        _Icon.Icon.monochrome = amount > 0 ? 0 : 1;
    }

    public void OnButtonItem()
    {
        if (MstItem.instance.Search(_Icon.MasterID) is { } item) SimpleGuideDialog.OpenTapPosition(item.name, item.text, UINode);
    }

    public static UnitBoardMaterialIcon Build(float size)
    {
        var icon = IconTemplate.Common(size).Filling();
        // The icon lies inside the tap area and must not catch the touch meant for it.
        icon._Icon.RaycastTarget = false;
        var material = new UnitBoardMaterialIcon { _Icon = icon };
        return Theme.TapArea(material.OnButtonItem, icon.UINode).Sized(size, size).With(icon).Node.Add(material);
    }
}
