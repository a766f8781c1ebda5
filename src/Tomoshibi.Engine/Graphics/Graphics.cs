namespace Tomoshibi.Engine;

/// <summary>The way to the graphics device, for code that draws by itself. Without a device nothing is drawn.</summary>
public static class Graphics
{
    /// <summary>None in tests and on machines without graphics.</summary>
    public static IGraphicsDevice? Device => Runtime.Options.Graphics;

    /// <summary>Draws a picture over the whole target, through a material if one is given.</summary>
    public static void Copy(Texture source, RenderTexture target, Material? material = null) =>
        Device?.Copy(source, target, new Rect(0, 0, target.Width, target.Height), material);

    internal static void EndFrame()
    {
        RenderTexture.FreeIdle();
        Device?.EndFrame();
    }
}
