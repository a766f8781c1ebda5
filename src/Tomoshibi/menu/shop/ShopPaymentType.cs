namespace Tomoshibi;

/// <summary>What an offer is paid with.</summary>
public enum ShopPaymentType
{
    None,

    /// <summary>Paid stones only.</summary>
    ChargeVel,

    /// <summary>Stones, free and paid together.</summary>
    AllVel,

    ZecPoint,
    SummonsTicket,

    /// <summary>The item that the offer names.</summary>
    Item,

    /// <summary>Money, through the store.</summary>
    Cash,
}
