namespace Tomoshibi.Engine;

/// <summary>For components on a camera's node that work on its finished picture.</summary>
public interface ICameraDrawn
{
    void OnCameraDrawn(Camera camera);
}
