namespace Tomoshibi;

/// <summary>Tells what a unit has got. When many get the same, one has the word and the others the sign alone.</summary>
public sealed class StatePopup : Component
{
    /// <summary>Nobody reads more words at a time: for the rest, the signs over the heads must do. But what harms is always said.</summary>
    const int Most = 3;

    const float SignAlone = 32;

    public string Word = "";
    public bool IsGood;
    public UINode Letters = null!;
    public UINode Sign = null!;

    UnitController? _unit;

    public void Tell(UnitController unit)
    {
        _unit = unit;
        var (words, isSaid, isRepeated) = (0, false, false);
        foreach (var other in Node.Parent!.Children)
        {
            // One that hangs on somebody out of the picture isn't read.
            if (other == Node || other.IsDestroyed || other.LocalScale.X == 0 || other.Get<StatePopup>() is not { } popup) continue;

            if (popup.Letters.Active) words++;
            if (popup.Word != Word) continue;

            isSaid = true;
            isRepeated |= popup._unit == unit;
        }

        if (isRepeated || !isSaid && IsGood && words >= Most) Node.Destroy();
        else if (isSaid) ShowSignAlone();
    }

    void ShowSignAlone()
    {
        Letters.Active = false;
        Sign.AnchoredPosition = Vector2.Zero;
        Sign.LocalScale = new(SignAlone / Sign.Size.X);
        Node.Get<DamagePopup>()!.Room = new(SignAlone, SignAlone + PopupMotion.Rise);
    }
}
