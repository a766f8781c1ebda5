/*
 * Fills and builds one place for an item in the pages where a unit grows. ShowAll hands each place
 * its item and the amount needed, and Set compares that with what the player holds at that moment.
 * The numbers do not follow later changes, so the page must call again once items are spent.
 */
namespace Tomoshibi;

/// <summary>An item that a growth takes, with how many the player has of it. A tap explains it.</summary>
public sealed class GrowthMaterial : Component
{
    public CommonIcon _Icon = null!;
    public Text _ItemNum = null!;
    public Node _Shortage = null!;

    /// <summary>Shows as many as there are places, and hides the others.</summary>
    public static void ShowAll(GrowthMaterial[] places, IReadOnlyList<(int Item, int Amount)> materials) =>
        places.ShowEach(materials, static (place, material) => place.Set(material.Item, material.Amount));

    /// <summary>Shows how many the player has, whatever takes them.</summary>
    public void ShowHeld(int item)
    {
        var held = ItemManager.GetHavingAmount(item);
        _Icon.LoadItemIcon(item);
        // An item the player has none of is shown without colour.
        _Icon.Icon.monochrome = held > 0 ? 0 : 1;
        (_ItemNum.Value, _Shortage.Active) = ($"×{held}", false);
    }

    public void OnButtonItem()
    {
        // The icon keeps the id, so a tap explains the item loaded last. Without a matching item
        // nothing opens.
        if (MstItem.instance.Search(_Icon.MasterID) is { } item) SimpleGuideDialog.OpenTapPosition(item.name, item.text, UINode);
    }

    void Set(int item, int amount)
    {
        var held = ItemManager.GetHavingAmount(item);
        _Icon.LoadItemIcon(item);
        // Having exactly enough is no shortage: 5 of 5 shows a plain 5/5, while 3 of 5 shows the
        // tag and colours the 3.
        _Shortage.Active = held < amount;
        _ItemNum.Value = held < amount ? $"<color=#ff8a70>{held}</color>/{amount}" : $"{held}/{amount}";
    }

    public static GrowthMaterial Build(float size, bool isOnPaper = false)
    {
        var icon = IconTemplate.Common(size).At(Point.Top);
        // Turns off the icon's own amount, which _ItemNum replaces, and its taps, which the tap
        // area takes.
        icon._Icon.RaycastTarget = icon._Amount!.Node.Active = false;
        var shortage = Theme.Tag("不足", Theme.Closing, 52).At(Point.Top, 0, 6);
        var amount = isOnPaper ? Theme.Label("", Theme.ButtonText) : Theme.Caption("", Theme.ButtonText);
        var material = new GrowthMaterial { _Icon = icon, _ItemNum = amount.Sized(size + 20, 28).At(Point.Bottom), _Shortage = shortage.Node };
        material._ItemNum.Bold = true;
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(icon, shortage, material._ItemNum);
        // The extra 30 hold the number below the icon. A size of 92 gives 122, the height of the
        // evolution page's row.
        return Theme.TapArea(material.OnButtonItem, look.UINode).Sized(size, size + 30).With(look).Node.Add(material);
    }
}
