namespace Tomoshibi;

/// <summary>The colours of the band that opens somebody's skills. Comes with their picture.</summary>
public sealed class SkillBandLook : Component
{
    /// <summary>Lies in <see cref="BandShape.Ground"/>.</summary>
    public Texture? Ground;

    /// <summary>At all edges, and at the foot of the letters.</summary>
    public Color Light = Color.FromHex("#b8c8ff");

    public Color Band = Color.FromHex("#5068b0");

    /// <summary>How much room the person leaves for a skill's name.</summary>
    public float NameWidth = 528;

    /// <summary>The picture of what drifts by.</summary>
    public string Drift = "DriftGlint";
}
