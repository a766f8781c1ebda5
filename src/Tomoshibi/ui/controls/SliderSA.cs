namespace Tomoshibi.UISA;

/// <summary>The game's slider.</summary>
public class SliderSA : Slider
{
    /// <summary>The value as a share of the highest one; the lowest plays no part.</summary>
    public float value0to1 => Value / Max;
}
