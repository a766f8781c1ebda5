namespace Tomoshibi;

/// <summary>Keeps the renderer of its node switched off for as long as it is there.</summary>
public sealed class RenderDisabler : Component
{
    Renderer? m_Renderer;

    protected override void OnCreated()
    {
        if (Node.Get<Renderer>() is not { Enabled: true } renderer) return;

        m_Renderer = renderer;
        renderer.Enabled = false;
    }

    protected override void OnDestroyed()
    {
        if (m_Renderer.Alive()) m_Renderer.Enabled = true;
    }
}
