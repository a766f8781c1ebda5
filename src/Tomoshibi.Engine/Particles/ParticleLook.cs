namespace Tomoshibi.Engine;

/// <summary>A number drawn anew for each particle.</summary>
public readonly record struct Between(float Min, float Max)
{
    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Min, float Max) range) => new(range.Min, range.Max);

    /// <param name="t">0 to 1.</param>
    public float At(float t) => Min + (Max - Min) * t;
}

/// <summary>How particles are born, fly and fade. Lengths are metres, times seconds, angles degrees.</summary>
[Saved]
public sealed class ParticleLook
{
    /// <summary>How long new ones are born; a looping system then begins again.</summary>
    public float Duration = 1;

    public bool Loop;

    /// <summary>How many come at once, at the start.</summary>
    public int Burst;

    /// <summary>How many come each second after that.</summary>
    public float Rate;

    public Between Life = 1;

    public Between Size = 1;

    public Between Speed;
}
