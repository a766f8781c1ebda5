namespace Tomoshibi;

/// <summary>What skills do to the battle's picture. The effect director says each frame what is wanted; nothing is shown yet.</summary>
public sealed class GamePostProcessing : ImagePass
{
    /// <summary>Lays a picture over the screen.</summary>
    public bool m_OverScreen;

    public Color m_OverScreenColor = Color.White;

    public bool m_RadialBlur;

    /// <summary>Its middle, in the world.</summary>
    public Vector3 m_RadialBlurPos;

    public float m_RadialBlurPower;

    public bool m_DistortionEffect;

    protected override void Apply(RenderTexture source, RenderTexture target) => Graphics.Copy(source, target);
}
