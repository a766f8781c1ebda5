namespace Tomoshibi;

/// <summary>Tells what a unit has got. When many get the same, one has the word and the others the sign alone.</summary>
public sealed class StatePopup : Component
{
    /// <summary>Nobody reads more words at a time: for the rest, the signs over the heads must do. But what harms is always said.</summary>
    const int Most = 3;

    const float SignAlone = 32;

    public BuffFuntion Function;
    public string Word = "";
    public bool IsGood;
    public UINode Letters = null!;
    public UINode Sign = null!;

    UnitController? _unit;

    /// <summary>Not while it fades, nor when it hangs on somebody whom the camera doesn't see.</summary>
    bool IsRead =>
        _unit.Alive() && _unit.UnitVisible()
        && Node.Get<PopupMotion>() is { IsFading: false }
        && CameraController.instance?.CurrentCamera()?.WorldToViewport(_unit.Node.Position) is { Z: > 0, X: > 0 and < 1 };

    public void Tell(UnitController unit)
    {
        _unit = unit;
        var (words, isSaid, isRepeated) = (0, false, false);
        foreach (var other in Node.Parent!.Children)
        {
            if (other == Node || other.Get<StatePopup>() is not { IsRead: true } popup) continue;

            if (popup.Letters.Active) words++;
            if (popup.Word != Word) continue;

            isSaid |= popup.Letters.Active;
            isRepeated |= popup._unit == unit;
        }

        if (isSaid ? isRepeated : words >= Most && IsGood && HasSignOverHead(unit)) Node.Destroy();
        else if (isSaid) ShowSignAlone();
    }

    /// <summary>False for buffs that work at once: they leave no sign.</summary>
    bool HasSignOverHead(UnitController unit) => unit.GetCurrentBuff().Exists(buff => buff.buffFuntion == Function);

    void ShowSignAlone()
    {
        Letters.Active = false;
        Sign.AnchoredPosition = Vector2.Zero;
        Sign.LocalScale = new(SignAlone / Sign.Size.X);
        Node.Get<DamagePopup>()!.Room = new(SignAlone, SignAlone + PopupMotion.Rise);
    }
}
