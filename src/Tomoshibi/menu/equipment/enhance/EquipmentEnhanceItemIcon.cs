using System.Globalization;

namespace Tomoshibi;

/// <summary>A piece that can be chosen with others, with its place among them.</summary>
public sealed class EquipmentEnhanceItemIcon : EquipmentIcon
{
    public Text _MaskSelectNum = null!;

    /// <param name="number">-1 for a piece that isn't chosen.</param>
    public void SetMaskSelectNum(int number) => SetMaskSelectString(number == -1 ? "" : number.ToString(CultureInfo.InvariantCulture));

    public void SetMaskSelectString(string text)
    {
        _MaskSelectNum.Value = text;
        // The number stands on a plate of its own.
        _MaskSelectNum.Node.Parent!.Active = text.Length > 0;
    }

    /// <summary>Fills its parent.</summary>
    public static EquipmentIcon Build(float size)
    {
        var number = Theme.Caption("", Theme.LargeText).Filling(top: -2);
        number.Bold = true;
        return EquipmentIconTemplate.Build(size, new EquipmentEnhanceItemIcon { _MaskSelectNum = number })
            .With(Theme.Picture("ButtonRound").Sized(52, 52).At(Point.Center).With(number));
    }
}
