namespace Tomoshibi;

/// <summary>Marks the camera that a scene is seen through.</summary>
public sealed class MainScreenCamera : Component
{
    public Camera? m_Camera;

    protected override void OnCreated() => m_Camera = Node.Get<Camera>();
}
