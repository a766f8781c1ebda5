namespace Tomoshibi.Engine;

/// <summary>A component that cameras see: a canvas, a model. It joins <see cref="Camera.Drawables"/> while it is shown.</summary>
public interface IDrawable
{
    Node Node { get; }

    bool IsShown { get; }

    /// <summary>Adds what this camera should draw; asked only by cameras that see the node's layer.</summary>
    void Draw(DrawList list, Camera camera);
}
