namespace Tomoshibi;

/// <summary>Finds the place on the overlay that lies over something in the battle.</summary>
static class OverlayPlace
{
    /// <param name="root">The rectangle in whose space the answer is.</param>
    /// <param name="screen">Pixels from the bottom left.</param>
    public static Vector2 Find(UINode root, Vector2 screen) => root.GetInParents<Canvas>()?.ScreenToLocal(root, screen) ?? Vector2.Zero;
}
