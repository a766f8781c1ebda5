/*
 * Blurs sideways into a half-size texture, then upright into a quarter-size one that also takes
 * the tint, and copies that to the target.
 */
namespace Tomoshibi;

/// <summary>Blurs and tints the picture of its camera. Its owner sets the values in each frame.</summary>
public sealed class ScreenFadeBlur : ImagePass
{
    public float m_SpreadX;
    public float m_SpreadY;
    public Color m_BlurC = Color.Clear;

    Material? m_Material;

    protected override void Apply(RenderTexture source, RenderTexture target)
    {
        m_Material ??= new Material("GX/OutlineBlur");
        var half = RenderTexture.Borrow(source.Width / 2, source.Height / 2);
        var quarter = RenderTexture.Borrow(source.Width / 4, source.Height / 4);

        m_Material.SetVector("_Offset", new(m_SpreadX, 0, 0, 0));
        // The material is kept between frames and may still hold the last tint, which must go on
        // in the second pass only.
        m_Material.SetColor("_OverColor", Color.Clear);
        Graphics.Copy(source, half, m_Material);
        m_Material.SetVector("_Offset", new(0, m_SpreadY, 0, 0));
        m_Material.SetColor("_OverColor", m_BlurC);
        Graphics.Copy(half, quarter, m_Material);
        Graphics.Copy(quarter, target);

        // Both are borrowed anew in each call, so both must go back.
        RenderTexture.GiveBack(half);
        RenderTexture.GiveBack(quarter);
    }
}
