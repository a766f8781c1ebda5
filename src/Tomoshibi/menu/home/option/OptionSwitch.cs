/*
 * Turns a tap area into a toggle whose state lives only in the setting behind the getter and
 * setter. Flip stores the opposite of the current value.
 */
namespace Tomoshibi;

/// <summary>Switches a setting on and off.</summary>
public sealed class OptionSwitch : Component
{
    Func<bool> _get = null!;
    Action<bool> _set = null!;
    SwitchUI _look = null!;

    public void Flip()
    {
        _set(!_get());
        // Reads the setting again instead of using the flipped value, so the picture stays true
        // even if the setter does not accept it.
        _look.SetSwitchOn(_get());
        // The second tap of a double tap would take it back.
        TapShield.Raise(Node);
    }

    protected override void OnStarted() => _look.SetSwitchOn(_get());

    public static Component Build(Func<bool> get, Action<bool> set)
    {
        var (on, off) = (Theme.Picture("SwitchOn"), Theme.Picture("SwitchOff"));
        var look = new UINode("Look").Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node }).Sized(88, 40).With(on, off);
        var option = new OptionSwitch { _get = get, _set = set, _look = look };
        var area = Theme.TapArea(option.Flip, look.UINode).Sized(112, 60).At(Point.Right, -14).With(look);
        return area.Node.Add(option);
    }
}
