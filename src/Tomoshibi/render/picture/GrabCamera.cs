namespace Tomoshibi;

/// <summary>
/// Sees only what glows or shimmers, from where the battle's camera is, and makes soft pictures of it for
/// <see cref="GamePostProcessing"/>.
/// </summary>
public sealed class GrabCamera : Component, ICameraDrawn
{
    public Camera m_SrcCamera = null!;
    public Camera m_DstCamera = null!;
    public RenderTexture m_DstTexture1 = null!;
    public RenderTexture m_DstTexture2 = null!;
    public RenderTexture m_DstTexture3 = null!;
    public Material m_Blur1 = null!;
    public Material m_Blur2 = null!;

    /// <summary>Below the battle's camera, with all that it needs.</summary>
    public static GrabCamera Below(Camera battle)
    {
        // A quarter of the screen: the glow is soft, and without a graphics card every pixel counts.
        var (seen, across, glow) = (Picture(), Picture(), Picture());
        var (first, second) = (new Material("GX/Aura"), new Material("GX/Aura"));
        first.SetVector("_Offset", new(1 / 200f, 0, 0, 0));
        second.SetVector("_Offset", new(0, 1 / 112f, 0, 0));
        second.SetFloat("_Inside", 0);
        second.SetTexture("_Figures", seen);
        var eye = new Camera { Depth = battle.Depth - 1, Target = seen, Background = Color.Clear, LayerMask = battle.LayerMask };
        var grab = new GrabCamera
        {
            m_SrcCamera = battle,
            m_DstCamera = eye,
            m_DstTexture1 = seen,
            m_DstTexture2 = across,
            m_DstTexture3 = glow,
            m_Blur1 = first,
            m_Blur2 = second,
        };
        battle.Node.Children.Add(new Node("Grab camera") { Active = false, Components = { eye, grab } });
        return grab;

        static RenderTexture Picture() => new(320, 180) { HasSmoothEdges = false };
    }

    public void OnCameraDrawn(Camera camera)
    {
        Graphics.Copy(m_DstTexture1, m_DstTexture2, m_Blur1);
        Graphics.Copy(m_DstTexture2, m_DstTexture3, m_Blur2);
    }

    // Not in OnStarted: the camera films in the very frame in which it is switched on.
    protected override void OnCreated() => m_DstCamera.Replace(Shader.Find("GX/Outline"), "GxOutline");

    protected override void OnLateFrame()
    {
        (m_DstCamera.Near, m_DstCamera.Far) = (m_SrcCamera.Near, m_SrcCamera.Far);
        (m_DstCamera.FieldOfView, m_DstCamera.Aspect) = (m_SrcCamera.FieldOfView, m_SrcCamera.Aspect);
    }
}
