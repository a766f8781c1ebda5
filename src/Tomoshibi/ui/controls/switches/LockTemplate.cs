using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The button in the details of a thing that keeps it from being used up.</summary>
public static class LockTemplate
{
    /// <param name="switched">Shows whether the thing is locked.</param>
    public static Button Build(Action pressed, out SwitchUI switched)
    {
        var on = Look("Signboard", Theme.Gold, Theme.Caption("ロック中", Theme.ButtonText));
        var off = Look("ButtonPaper", Theme.Ink, Theme.Label("ロックする", Theme.ButtonText));
        switched = new UINode("Lock").Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }).Filling().With(on, off);
        return Theme.TapArea(pressed, switched.UINode).Sized(170, 56).With(switched);
    }

    static ImageSA Look(string frame, Color sign, Text word) =>
        Theme.Frame(frame).Filling().With(Theme.Picture("IconLock", sign).Sized(24, 24).At(Point.Left, 18), word.Filling(left: 40, top: -2));
}
