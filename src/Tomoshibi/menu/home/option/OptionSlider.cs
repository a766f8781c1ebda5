/*
 * Ties a slider that counts in tens to a volume setting and to the number beside it. Build binds
 * the slider's changes to Move, which stores the volume; OnCreated places the handle from the
 * stored value.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Sets a volume in steps of ten.</summary>
public sealed class OptionSlider : Component
{
    const int Step = 10;

    Func<int> _get = null!;
    Action<int> _set = null!;
    Text _number = null!;

    public void Move(float value)
    {
        // Position 7 is stored as 70; the cast comes first, so a fraction is dropped before
        // multiplying.
        _set((int)value * Step);
        _number.Value = $"{_get()}";
    }

    protected override void OnCreated()
    {
        Node.Get<SliderSA>()!.SetQuietly((float)_get() / Step);
        _number.Value = $"{_get()}";
    }

    public static Component Build(Func<int> get, Action<int> set)
    {
        var option = new OptionSlider { _get = get, _set = set, _number = Theme.Caption("", Theme.ButtonText, Theme.Moonlight).Sized(50, 30).At(Point.Right, 56) };
        var slider = Theme.Slider(270, 100 / Step).With(option._number);
        slider.Changed.Bind(option.Move);
        return slider.Node.Add(option);
    }
}
