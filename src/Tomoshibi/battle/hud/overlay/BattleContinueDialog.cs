using System.Globalization;

namespace Tomoshibi;

/// <summary>Offers to go on after a defeat. Who has too few stones can buy some.</summary>
public sealed class BattleContinueDialog : Component
{
    const string Offer = "仙桃石を使うと、全員が立ち上がります。\n引き返しても、「強化」で仲間は強くなれます。";
    const string MayBePaid = "仙桃石は、もう使われているかもしれません。\n「続ける」を押しても、二度は減りません。";

    public Text _Text = null!;
    public Text _VelPossassion = null!;
    public Text _VelNeed = null!;
    public Button? _ButtonBuy;
    public Button? _ButtonContinue;
    public Button? _ButtonGiveUp;

    public void Open(int possasion, int need)
    {
        Node.Active = true;
        _VelPossassion.Value = possasion.ToString(CultureInfo.InvariantCulture);
        _VelNeed.Value = need.ToString(CultureInfo.InvariantCulture);
        if (_ButtonContinue.Alive()) _ButtonContinue.Node.Active = possasion >= need;
        if (_ButtonBuy.Alive()) _ButtonBuy.Node.Active = possasion < need;
        SetMayBePaid(false);
    }

    /// <summary>While the answer to a payment is missing, the player can't give up: the stones may be spent already.</summary>
    public void SetMayBePaid(bool mayBe)
    {
        _Text.Value = mayBe ? MayBePaid : Offer;
        if (_ButtonGiveUp.Alive()) _ButtonGiveUp.Node.Active = !mayBe;
    }

    public void Close() => Node.Active = false;
}
