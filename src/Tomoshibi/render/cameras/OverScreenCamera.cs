namespace Tomoshibi;

/// <summary>Keeps the view of a camera square, whatever it draws into.</summary>
public sealed class OverScreenCamera : Component
{
    public Camera m_DstCamera = null!;

    protected override void OnFrame() => m_DstCamera.Aspect = 1;
}
