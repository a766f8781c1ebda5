/*
 * Keeps emblems as SVG path data in absolute coordinates, with y growing downwards, so that -10 is
 * the top; each outline is closed by Z and can be filled.
 */
namespace Tomoshibi.Content.Models;

/// <summary>What people have embroidered on their hems: outlines in a field from -10 to 10.</summary>
static class Sign
{
    public const string Flame = "M0 -10 C6 -4 8 0 7 4 C6 9 -6 9 -7 4 C-8 0 -3 -1 -3 -5 C-1 -4 0 -7 0 -10 Z";
    /// <summary>
    /// All three rectangles run the same way round, so their overlaps stay filled under the nonzero
    /// rule; a reversed one would cut holes.
    /// </summary>
    public const string Bar = "M-9 -3 H9 V3 H-9 Z M-6 -8 H-2 V8 H-6 Z M2 -8 H6 V8 H2 Z";
    public const string Feather = "M-8 8 C-8 -2 0 -9 9 -9 C9 0 2 7 -5 5 L-8 8 Z";
    public const string Wave = "M-10 6 C-10 -6 4 -10 8 -1 C4 -4 0 -2 1 2 C2 5 6 5 10 3 L10 8 H-10 Z";
    public const string Bell = "M0 -9 C6 -9 6 -2 7 4 L9 7 H-9 L-7 4 C-6 -2 -6 -9 0 -9 Z";
    /// <summary>
    /// SVG drops an arc that ends where it starts, so each ellipse stops 0.1 further on and Z
    /// closes it.
    /// </summary>
    public const string Paw = "M0 -1 C5 -1 8 8 3 8 C1 8 -1 8 -3 8 C-8 8 -5 -1 0 -1 Z M-8 -2 A2.4 3 0 1 0 -7.9 -2 Z M-2.6 -6 A2.4 3 0 1 0 -2.5 -6 Z M4 -6 A2.4 3 0 1 0 4.1 -6 Z M9 -2 A2.4 3 0 1 0 9.1 -2 Z";
    public const string Spark = "M0 -10 L2 -2 L10 0 L2 2 L0 10 L-2 2 L-10 0 L-2 -2 Z";
    public const string Page = "M0 -5 C-4 -8 -8 -7 -10 -6 V6 C-8 5 -4 5 0 8 C4 5 8 5 10 6 V-6 C8 -7 4 -8 0 -5 Z";
    public const string Crescent = "M4 -9 C-12 -8 -12 8 4 9 C-4 5 -4 -5 4 -9 Z";
    public const string Diamond = "M0 -9 L6 0 L0 9 L-6 0 Z";
    public const string Sun = "M0 -10 L2.5 -5 L7 -7 L5 -2.5 L10 0 L5 2.5 L7 7 L2.5 5 L0 10 L-2.5 5 L-7 7 L-5 2.5 L-10 0 L-5 -2.5 L-7 -7 L-2.5 -5 Z";
    /// <summary>
    /// One line returns to 0 0 after each of its five loops.
    /// </summary>
    public const string Petals = "M0 0 C-5 -5 -3 -10 0 -8 C3 -10 5 -5 0 0 C6 -4 10 -1 8 2 C8 5 3 4 0 0 C5 4 5 9 2 9 C-1 10 -2 5 0 0 C-2 5 -7 9 -8 6 C-10 4 -5 1 0 0 C-6 0 -10 -3 -8 -5 C-7 -8 -2 -5 0 0 Z";
    /// <summary>
    /// Corners alternate between radius 10 and about 4.4.
    /// </summary>
    public const string Star = "M0 -10 L2.6 -3.4 L9.5 -3.1 L4.2 1.4 L6 8.1 L0 4.4 L-6 8.1 L-4.2 1.4 L-9.5 -3.1 L-2.6 -3.4 Z";
}
