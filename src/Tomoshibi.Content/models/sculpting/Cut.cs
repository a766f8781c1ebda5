namespace Tomoshibi.Content.Models;

/// <summary>How the lower edge of a garment is cut: even, in scallops, or in points like petals.</summary>
/// <param name="Count">How many there are from one end of the garment to the other. Scallops need three columns each, points two or four.</param>
/// <param name="Depth">How far they hang below what lies between them.</param>
/// <param name="Flare">How much further out their tips are, as a part of the garment's width.</param>
readonly record struct Cut(int Count, float Depth, bool IsPointed = false, float Flare = 0)
{
    /// <summary>Moves a point of the garment to where it hangs.</summary>
    /// <param name="across">Its place from one end to the other, from 0 to 1.</param>
    public Vector3 Hang(Vector3 point, float across, float down)
    {
        if (Count == 0) return point;

        var middle = 1 - MathF.Abs(across * Count % 1 * 2 - 1);
        var low = down * down * (IsPointed ? MathF.Pow(middle, 0.8f) : MathF.Sin(middle * MathF.PI / 2));
        return new(point.X * (1 + Flare * low), point.Y - Depth * low, point.Z * (1 + Flare * low));
    }
}
