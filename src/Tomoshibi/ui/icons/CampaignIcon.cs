namespace Tomoshibi;

/// <summary>The badge of an offer that ends soon: it counts down, and goes when the offer does.</summary>
public sealed class CampaignIcon : Component
{
    public Text _RemainingTime = null!;

    (int Amount, string Unit) m_Shown;

    /// <summary>Screens call this every frame.</summary>
    /// <param name="endAt">A time of the server; anything else hides the badge.</param>
    public void Set(string? endAt)
    {
        var remaining = TimeManager.TryRead(endAt, out var end) ? end - Time.LocalNow : TimeSpan.Zero;
        Node.Active = remaining.TotalSeconds >= 1;
        if (Node.Active) Show(remaining);
    }

    void Show(TimeSpan remaining)
    {
        var (amount, unit) = remaining switch
        {
            { Days: > 0 } => (remaining.Days, "日"),
            { Hours: > 0 } => (remaining.Hours, "時間"),
            { Minutes: > 0 } => (remaining.Minutes, "分"),
            _ => (0, ""),
        };
        if ((amount, unit) == m_Shown) return;

        m_Shown = (amount, unit);
        _RemainingTime.Value = amount > 0 ? $"あと{amount}{unit}" : "終了間近";
    }
}
