namespace Tomoshibi;

/// <summary>Lines of light on and around a skill's band, thin at their ends. Their borders are soft, so that slanted ones don't look like stairs.</summary>
public sealed class BandLines : Graphic
{
    const float Soft = 0.7f;

    readonly List<Line> _lines = [];

    public void Begin()
    {
        _lines.Clear();
        SetVerticesDirty();
    }

    public void Add(Vector2 from, Vector2 to, float width, float endWidth, Color color) => _lines.Add(new(from, to, width, endWidth, color));

    /// <summary>Along a slanted line, thickest in its first third.</summary>
    public void AddStreak(Slant way, float x, float length, float width, Color color)
    {
        var (tip, middle, end) = (Point(x), Point(x + length / 3), Point(x + length));
        Add(tip, middle, 0, width, color);
        Add(middle, end, width, 0, color);

        Vector2 Point(float at) => new(at, way.At(at));
    }

    public override void FillMesh(MeshBuilder mesh)
    {
        mesh.Clear();
        foreach (var line in _lines)
        {
            var clear = line.Color.WithAlpha(0);
            AddStrip(mesh, line, -1, clear, line.Color, isSolid: false);
            AddStrip(mesh, line, 1, line.Color, clear, isSolid: false);
            AddStrip(mesh, line, 0, line.Color, line.Color, isSolid: true);
        }
    }

    // The solid part, or the soft border above or below it.
    static void AddStrip(MeshBuilder mesh, Line line, int side, Color upper, Color lower, bool isSolid)
    {
        Add(line.From, line.Width, isUpper: false);
        Add(line.From, line.Width, isUpper: true);
        Add(line.To, line.EndWidth, isUpper: true);
        Add(line.To, line.EndWidth, isUpper: false);
        mesh.CloseQuad();

        void Add(Vector2 point, float width, bool isUpper)
        {
            var (inner, outer) = (Math.Max(0, width / 2 - Soft), width / 2 + Soft);
            var y = isSolid ? isUpper ? -inner : inner : side < 0 ? isUpper ? -outer : -inner : isUpper ? inner : outer;
            mesh.AddVertex(BandShape.ToCanvas(point.X, point.Y + y), isUpper ? upper : lower);
        }
    }

    readonly record struct Line(Vector2 From, Vector2 To, float Width, float EndWidth, Color Color);
}
