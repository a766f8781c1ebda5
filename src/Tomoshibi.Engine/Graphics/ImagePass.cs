namespace Tomoshibi.Engine;

/// <summary>
/// Changes the finished picture of the camera on the same node: a blur, a tint. Passes run in component order, each on
/// the picture that the one before it left.
/// </summary>
public abstract class ImagePass : Component
{
    /// <summary>Whether the pass changes anything now; else it is left out, and costs nothing.</summary>
    protected internal virtual bool HasEffect => true;

    /// <summary>Draws the source into the target, with <see cref="Graphics.Copy"/>. A pass must fill the whole target.</summary>
    protected abstract void Apply(RenderTexture source, RenderTexture target);

    internal void Run(RenderTexture source, RenderTexture target)
    {
        try
        {
            Apply(source, target);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Graphics.Copy(source, target);
        }
    }
}
