/*
 * SetIcon switches every image on or off by comparing its type with the given one, so a later call
 * leaves no earlier sign behind.
 */
namespace Tomoshibi;

/// <summary>The sign of a unit's class.</summary>
public sealed class UnitElementIcon : Component
{
    public Image? _Powerful;
    public Image? _Tricky;
    public Image? _Schemer;
    public Image? _Negative;
    public Image? _Positive;
    public Image? _Ten;

    public void SetIcon(UnitElementType type)
    {
        Show(_Powerful, type == UnitElementType.Powerful);
        Show(_Tricky, type == UnitElementType.Tricky);
        Show(_Schemer, type == UnitElementType.Schemer);
        Show(_Negative, type == UnitElementType.Negative);
        Show(_Positive, type == UnitElementType.Positive);
        Show(_Ten, type == UnitElementType.Ten);
    }

    static void Show(Image? image, bool isShown)
    {
        // An image that isn't there is skipped, so a layout may leave some out.
        if (image.Alive()) image.Node.Active = isShown;
    }
}
