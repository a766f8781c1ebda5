namespace Tomoshibi;

/// <summary>
/// Throws a picture over the whole scene along its node's forward axis: the shade of leaves, light of lanterns. The picture holds half
/// of the light.
/// </summary>
public sealed class ProjectionTexture : Component
{
    const string Keyword = "GLOBALLIGHTCOOKIE_ON";

    /// <summary>What falls on the ground.</summary>
    public Texture? m_Texture;

    /// <summary>What falls on figures.</summary>
    public Texture? m_TextureForMatCap;

    protected override void OnFrame()
    {
        if (!m_Texture.Alive() || !Matrix4x4.Invert(Node.WorldMatrix, out var toLocal))
        {
            ShaderGlobals.DisableKeyword(Keyword);
            return;
        }

        ShaderGlobals.EnableKeyword(Keyword);
        ShaderGlobals.SetTexture("_GlobalCookieTex", m_Texture);
        ShaderGlobals.SetTexture("_GlobalCookieTexForMatCap", m_TextureForMatCap);
        ShaderGlobals.SetMatrix("_GlobalCookieMat", toLocal);
    }

    protected override void OnHidden() => ShaderGlobals.DisableKeyword(Keyword);
}
