/*
 * Shows the payment items of the visible event's offers with the amounts held. Build creates a
 * fixed row of slots, and Refresh assigns the items to them from the first on and hides the rest.
 * The amounts are read only in Refresh, so it has to run again after they change.
 */
namespace Tomoshibi;

/// <summary>What the event's stall takes in payment, and how much of it the player has.</summary>
public sealed class EventShopCurrency : Component
{
    const int Slots = 3;

    public ShopConsumeIcon[] _Icons = [];
    public Text[] _Amounts = [];

    /// <summary>An offer is tied to its event by the item that has the offer's number.</summary>
    public static bool IsOfEvent(MstItemshopList.Param offer, int world) =>
        offer.category == ShopCategory.Event && MstItem.instance.Search(offer.id)?.param2 == world;

    public void Refresh()
    {
        var world = StageManager.GetVisibleEventWorldID(Time.LocalNow);
        // Several offers may take the same item, so Distinct gives it one slot: offers paid with
        // 31, 31 and 32 fill two.
        var items = MstItemshopList.instance.list.Where(offer => IsOfEvent(offer, world)).Select(static offer => offer.paymentMstId).Distinct().ToArray();
        for (var i = 0; i < Slots; i++)
        {
            var isUsed = i < items.Length;
            // The parent is switched, so that the slot's icon goes with its number.
            _Amounts[i].Node.Parent!.Active = isUsed;
            if (!isUsed) continue;

            _Icons[i].SetIcon(ShopPaymentType.Item, items[i]);
            _Amounts[i].Value = $"{ItemManager.GetHavingAmount(items[i])}";
        }

        // Without any offer for the event, the whole purse hides.
        Node.Active = items.Length > 0;
    }

    public static EventShopCurrency Build()
    {
        var currency = new EventShopCurrency
        {
            _Icons = [.. Enumerable.Range(0, Slots).Select(static _ => ShopConsumeIcon.Build(40))],
            _Amounts = [.. Enumerable.Range(0, Slots).Select(static _ => ShopTemplate.Number())],
        };
        return ShopTemplate.Purse(ShopTemplate.ItemPitch, [.. currency._Icons.Zip(currency._Amounts, static (icon, amount) => ((Component)icon, "", amount))]).Node.Add(currency);
    }
}
