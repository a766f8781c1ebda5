namespace Tomoshibi.Engine;

/// <summary>Runs a number from one value to another for code that does something of its own with it.</summary>
public sealed class TweenValue : Tween<float>
{
    public TweenValue() => To = 1;

    public float Value { get; private set; }

    /// <summary>Told each value on the way, the last one included.</summary>
    public Signal<float> Changed = new();

    protected override float Present
    {
        get => Value;
        set
        {
            Value = value;
            Changed.Invoke(value);
        }
    }

    protected override float Mix(float from, float to, float way) => Maths.LerpUnclamped(from, to, way);
}
