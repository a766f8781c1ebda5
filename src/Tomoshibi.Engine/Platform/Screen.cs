namespace Tomoshibi.Engine;

/// <summary>The size of the window's picture in pixels. Without a window it is what the runtime was started with.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1280;

    public static int Height { get; private set; } = 720;

    public static Vector2 Size => new(Width, Height);

    internal static void SetSize(int width, int height) => (Width, Height) = (Math.Max(width, 1), Math.Max(height, 1));
}
