/*
 * Lets tests run the engine without a window: Draw appends the name of each item's geometry to
 * Drawn, which keeps growing over all cameras and frames.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>Draws nothing, and notes the names of what it should draw, in order.</summary>
sealed class NotingDevice : IGraphicsDevice
{
    public string Name { get; init; } = "";

    public List<string> Drawn { get; } = [];

    public void Draw(in View view, DrawList list)
    {
        for (var i = 0; i < list.Count; i++) Drawn.Add(list[i].Geometry.Name);
    }

    public void Copy(Texture source, RenderTexture? target, Rect area, Material? material)
    {
    }

    public void Grab(RenderTexture? source, Rect area, RenderTexture target)
    {
    }

    /// <summary>
    /// There are no pixels to return, so tests that look at colors need a real device.
    /// </summary>
    public byte[] Read(RenderTexture? source) => [];

    public void EndFrame()
    {
    }

    public void Dispose()
    {
    }
}
