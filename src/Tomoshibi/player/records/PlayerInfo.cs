namespace Tomoshibi;

/// <summary>What the player spent this month, for the purchase limit, and how many payments the server has made for them.</summary>
public sealed class PlayerInfo : WireRecord
{
    public int month_paid_amount;
    public int payments;
}
