namespace Tomoshibi.Engine;

/// <summary>The light of a scene: it shines along its node's forward axis.</summary>
public sealed class Light : Component
{
    public Color Color = Color.White;

    public bool CastsShadows;
}
