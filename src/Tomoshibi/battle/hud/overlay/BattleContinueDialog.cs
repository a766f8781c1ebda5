using System.Globalization;

namespace Tomoshibi;

/// <summary>Offers to go on after a defeat. Who has too few stones can buy some.</summary>
public sealed class BattleContinueDialog : Component
{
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
        AllowGivingUp(true);
    }

    public void AllowGivingUp(bool isAllowed)
    {
        if (_ButtonGiveUp.Alive()) _ButtonGiveUp.Node.Active = isAllowed;
    }

    public void Close() => Node.Active = false;
}
