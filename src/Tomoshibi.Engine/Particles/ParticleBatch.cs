namespace Tomoshibi.Engine;

/// <summary>The particles of a system as squares, for one eye at one time.</summary>
sealed class ParticleBatch : Geometry
{
    CanvasVertex[] _vertices = [];
    int[] _indices = [];

    public int Count { get; private set; }

    public ReadOnlySpan<CanvasVertex> Vertices => _vertices.AsSpan(0, Count * 4);

    public ReadOnlySpan<int> Indices => _indices.AsSpan(0, Count * 6);

    public void Clear()
    {
        Count = 0;
        MarkChanged();
    }

    /// <param name="right">Half the square's width, in the world.</param>
    /// <param name="up">Half its height.</param>
    /// <param name="substance">How much it covers, and how hot it is.</param>
    public void Add(Vector3 center, Vector3 right, Vector3 up, Rect cell, bool isMirrored, Color32 color, Vector2 substance)
    {
        if (Count * 4 == _vertices.Length) Grow();

        var (left, width) = isMirrored ? (cell.Max.X, -cell.Width) : (cell.X, cell.Width);
        var corners = _vertices.AsSpan(Count * 4, 4);
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = (i < 2 ? 0 : 1, i is 1 or 2 ? 1 : 0);
            corners[i] = new CanvasVertex
            {
                Position = center + right * (x * 2 - 1) + up * (y * 2 - 1),
                Color = color,
                Uv0 = new(left + x * width, cell.Y + y * cell.Height),
                Uv1 = substance,
            };
        }

        Count++;
    }

    void Grow()
    {
        var count = Math.Max(Count * 2, 16);
        Array.Resize(ref _vertices, count * 4);
        _indices = new int[count * 6];
        for (var i = 0; i < count; i++)
        {
            ReadOnlySpan<int> corners = [i * 4, i * 4 + 1, i * 4 + 2, i * 4 + 2, i * 4 + 3, i * 4];
            corners.CopyTo(_indices.AsSpan(i * 6));
        }
    }
}
