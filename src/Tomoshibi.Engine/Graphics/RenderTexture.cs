namespace Tomoshibi.Engine;

/// <summary>A texture that cameras and image passes draw into. Its pixels live on the device only.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    // Frames that an unused temporary texture waits for its next borrower.
    const int IdleFrames = 10;

    static readonly List<(RenderTexture Texture, long FreedAt)> s_free = [];

    /// <summary>Off, cameras look at each pixel once, whatever <see cref="Graphics.Samples"/> says.</summary>
    public bool HasSmoothEdges { get; init; } = true;

    /// <summary>Copies into the texture end there at once: it has no pixels of its own.</summary>
    internal (RenderTexture? Target, Rect Area)? StandsFor { get; init; }

    /// <summary>Borrows a texture for a moment. Its content is undefined; give it back with <see cref="GiveBack"/>.</summary>
    public static RenderTexture Borrow(int width, int height)
    {
        width = Math.Max(width, 1);
        height = Math.Max(height, 1);
        for (var i = 0; i < s_free.Count; i++)
        {
            var texture = s_free[i].Texture;
            if (texture.Width != width || texture.Height != height) continue;

            s_free.RemoveAt(i);
            return texture;
        }

        return new RenderTexture(width, height) { Name = "Temporary" };
    }

    public static void GiveBack(RenderTexture? texture)
    {
        if (texture.Alive()) s_free.Add((texture, Time.FrameCount));
    }

    /// <summary>Lets go of temporary textures that nobody borrowed for a while.</summary>
    internal static void FreeIdle()
    {
        for (var i = s_free.Count - 1; i >= 0; i--)
        {
            if (Time.FrameCount - s_free[i].FreedAt < IdleFrames) continue;

            s_free[i].Texture.Free();
            s_free.RemoveAt(i);
        }
    }

    internal static void Reset() => s_free.Clear();
}
