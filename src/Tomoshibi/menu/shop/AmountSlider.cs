/*
 * Lets the player pick a whole amount from 1 to a maximum. Build binds two listeners to the
 * slider, its own OnValueChanged and the owner's handler; the buttons only write the slider's
 * value and leave text and button states to the listener. The owner sets the range through Init.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>How many of something: a slider that begins at one, with buttons for one more or less and for both ends.</summary>
public sealed class AmountSlider : Component
{
    const float Width = 600;
    const float EndWidth = 76;

    public SliderSA _Slider = null!;
    public Text _Value = null!;
    public ButtonSA _MinButton = null!;
    public ButtonSA _MinusButton = null!;
    public ButtonSA _PlusButton = null!;
    public ButtonSA _MaxButton = null!;

    /// <summary>
    /// The cast drops any fraction, so 2.9 would count as 2.
    /// </summary>
    public int Amount => (int)_Slider.Value;

    /// <summary>Starts at one again. All listeners hear of it, so that what they say is never that of another amount.</summary>
    public void Init(int max)
    {
        (_Slider.Min, _Slider.Max) = (1, max);
        // Set quietly and then announced by hand, so the listeners hear of it once, even if the
        // slider already stood at 1.
        _Slider.SetQuietly(1);
        _Slider.Changed.Invoke(1);
    }

    public void OnValueChanged(float value)
    {
        _Value.Value = $"{Amount}";
        // At either end the two buttons leading further that way go dead. With a maximum of 1 all
        // four do.
        _MinButton.Interactable = _MinusButton.Interactable = value > _Slider.Min;
        _MaxButton.Interactable = _PlusButton.Interactable = value < _Slider.Max;
    }

    /// <summary>
    /// Neither step checks the range itself; OnValueChanged disables the button at its end.
    /// </summary>
    public void OnButtonPlus() => _Slider.Value++;
    public void OnButtonMinus() => _Slider.Value--;
    public void OnButtonMin() => _Slider.Value = _Slider.Min;
    public void OnButtonMax() => _Slider.Value = _Slider.Max;

    /// <param name="changed">The owner's own handler.</param>
    public static AmountSlider Build(Action<float> changed)
    {
        // 600 - 2 * (76 + 64) leaves 320 for the slider. The 140 on each side hold an end button
        // of 76, a gap of 10 and a round button of 48, with 6 to spare.
        var amount = new AmountSlider { _Slider = Theme.Slider(Width - 2 * (EndWidth + 64), 1), _Value = Theme.Label("", Theme.LargeText) };
        amount._Value.Bold = true;
        amount._Slider.Changed.Bind(amount.OnValueChanged);
        amount._Slider.Changed.Bind(changed);
        amount._MinButton = End("最小", amount.OnButtonMin);
        amount._MaxButton = End("最大", amount.OnButtonMax);
        amount._MinusButton = Theme.RoundButton("Minus", amount.OnButtonMinus).Sized(48, 48);
        amount._PlusButton = Theme.RoundButton("Plus", amount.OnButtonPlus).Sized(48, 48);
        return new UINode("Amount").Add(amount).Sized(Width, 90).With(
            amount._Value.Sized(120, 36).At(Point.Top),
            amount._Slider.At(Point.Bottom, 0, 4),
            amount._MinButton.At(Point.BottomLeft), amount._MinusButton.At(Point.BottomLeft, EndWidth + 10),
            amount._PlusButton.At(Point.BottomRight, -EndWidth - 10), amount._MaxButton.At(Point.BottomRight));
    }

    static ButtonSA End(string text, Action pressed)
    {
        var button = Theme.Button(text, pressed, ButtonLook.Night).Sized(EndWidth, 48);
        button.Label!.FontSize = Theme.SmallText;
        return button;
    }
}
