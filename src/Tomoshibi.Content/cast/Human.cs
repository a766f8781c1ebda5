using SkiaSharp;
using Tomoshibi.Content.Art;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content;

/// <summary>Somebody who looks as people do.</summary>
abstract class Human(int series, string name) : Character(series, name)
{
    public abstract Looks Looks { get; }

    public abstract override Costume Costume { get; }

    /// <summary>How they are built and stand in pictures.</summary>
    public virtual Posture Posture { get; } = new();

    /// <summary>How they hold themselves in 3D. Without it they move as anybody does.</summary>
    public virtual Bearing? Bearing => null;

    /// <summary>The colour of trousers or stockings. Most wear what is dark like their clothes.</summary>
    public virtual SKColor Legs => Looks.Cloth.Darker(0.4f);

    /// <summary>What others can wear on their heads, too, by the number of the avatar: laid down to be looked at.</summary>
    public virtual Dictionary<int, Action<SKCanvas>> Headwear => [];

    /// <summary>What hangs on their back.</summary>
    public virtual Burden? OnBack => null;

    /// <summary>What they lean on while one sees them from behind.</summary>
    public virtual Action<SKCanvas, SKColor>? Staff => null;
}
