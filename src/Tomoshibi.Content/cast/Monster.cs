using SkiaSharp;

namespace Tomoshibi.Content;

/// <summary>A thing of the night, or one that has learned to walk. They have one face.</summary>
abstract class Monster(int series, string name) : Creature(series, name)
{
    /// <summary>Fills a field of 400 by 400 round its middle.</summary>
    public abstract void Paint(SKCanvas canvas);
}
