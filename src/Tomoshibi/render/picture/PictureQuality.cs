namespace Tomoshibi;

/// <summary>What a battle's picture may cost. Menus show one figure at most, which always looks its best.</summary>
public static class PictureQuality
{
    /// <param name="gameQuality">The player's choice, 0 to 2.</param>
    public static void Choose(int gameQuality)
    {
        // A graphics card has smooth edges and outlines for nothing.
        Graphics.Samples = Graphics.ScreenSamples = Graphics.IsSoftware && gameQuality < 2 ? 1 : 4;
        Graphics.HasOutlines = !Graphics.IsSoftware || gameQuality > 0;
        Graphics.HasShadows = gameQuality > 0;
    }

    /// <summary>For menus. Their pictures have soft edges already: smoothing the screen without a graphics card would cost more than a battle.</summary>
    public static void Reset() =>
        (Graphics.Samples, Graphics.ScreenSamples, Graphics.HasOutlines, Graphics.HasShadows) = (4, Graphics.IsSoftware ? 1 : 4, true, true);
}
