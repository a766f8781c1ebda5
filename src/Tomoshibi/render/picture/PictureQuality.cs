namespace Tomoshibi;

/// <summary>What a battle's picture may cost. Menus show one figure at most, and always look their best.</summary>
public static class PictureQuality
{
    /// <param name="gameQuality">The player's choice, 0 to 2.</param>
    public static void Choose(int gameQuality)
    {
        // A graphics card has smooth edges and outlines for nothing.
        Graphics.Samples = Graphics.IsSoftware && gameQuality < 2 ? 1 : 4;
        Graphics.HasOutlines = !Graphics.IsSoftware || gameQuality > 0;
        Graphics.HasShadows = gameQuality > 0;
    }

    public static void Reset() => (Graphics.Samples, Graphics.HasOutlines, Graphics.HasShadows) = (4, true, true);
}
