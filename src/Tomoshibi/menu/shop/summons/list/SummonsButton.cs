namespace Tomoshibi;

/// <summary>Draws. It shows the option of its type, with its price, or nothing.</summary>
public sealed class SummonsButton : Component
{
    public SummonsButtonType _ButtonType;
    public SummonsScrollItem _Panel = null!;
    public Text _SummonCount = null!;
    public Text _SummonPrice = null!;

    /// <summary>Holds the price.</summary>
    public Node _Board = null!;

    // What the price is in.
    public Node? _Stone;
    public Node? _Ticket;
    public Node? _FriendPoint;

    public SummonsButtonType ButtonType => _ButtonType;

    public GachaDetail? GachaDetail { get; private set; }

    public GachaType GachaType { get; private set; }

    /// <summary>Shows no option.</summary>
    public void Reset()
    {
        foreach (var mark in (ReadOnlySpan<Node?>)[_Stone, _Ticket, _FriendPoint])
            if (mark.Alive()) mark.Active = false;
        _SummonPrice.Value = "0";
        Node.Active = false;
    }

    /// <param name="remain">Below 0, no count is shown.</param>
    public static string GetRemainText(int remain) => remain < 0 ? "" : $"(残り{remain}回)";

    public void SetParams(GachaDetail detail, GachaType type)
    {
        Reset();
        (GachaDetail, GachaType) = (detail, type);
        _SummonCount.Value = detail.btn_text + GetRemainText(detail.remain);
        _SummonPrice.Value = $"{detail.use_count}";
        // The first summons is free.
        _Board.Active = type != GachaType.Tutorial;
        var mark = detail.use_type switch
        {
            GachaUseType.Vel or GachaUseType.ChargeVel => _Stone,
            GachaUseType.Ticket => _Ticket,
            GachaUseType.FriendPoint => _FriendPoint,
            _ => null,
        };
        if (mark.Alive()) mark.Active = true;
        if (Node.Get<Button>() is { } button) button.Interactable = detail.is_draw;
        Node.Active = true;
    }

    /// <summary>Bound to the button's tap.</summary>
    public void OnTap() => _Panel.OnButtonSummonsStart(this);
}
