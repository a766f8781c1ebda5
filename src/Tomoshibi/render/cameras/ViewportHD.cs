namespace Tomoshibi;

/// <summary>Keeps the picture of its camera at 16 by 9, whatever the shape of the window.</summary>
public sealed class ViewportHD : Component
{
    Camera m_Camera = null!;
    int m_Width;
    int m_Height;

    protected override void OnCreated()
    {
        m_Camera = Node.Get<Camera>()!;
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (Screen.Width == m_Width && Screen.Height == m_Height) return;

        (m_Width, m_Height) = (Screen.Width, Screen.Height);
        var width = m_Height * 16 < m_Width * 9 ? m_Height * 16 / 9f : m_Width;
        var height = width * 9 / 16;
        m_Camera.PixelRect = new((m_Width - width) / 2, (m_Height - height) / 2, width, height);
    }
}
