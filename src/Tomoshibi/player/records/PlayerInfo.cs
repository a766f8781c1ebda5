namespace Tomoshibi;

/// <summary>What the player spent this month, for the purchase limit.</summary>
public sealed class PlayerInfo : WireRecord
{
    public int month_paid_amount;
}
