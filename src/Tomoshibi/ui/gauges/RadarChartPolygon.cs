namespace Tomoshibi;

/// <summary>
/// A web of values: one axis for each, the first straight up, the others clockwise. The colour runs from the middle, which has
/// the graphic's own, to that of each corner.
/// </summary>
public sealed class RadarChartPolygon : Graphic
{
    const int UnitAxes = 6;
    const int MaxUnitValue = 999;

    public int VerticesCount = 5;
    public float MaxVolume = 1;

    /// <summary>Keeps the corners out of the middle.</summary>
    public float _MinVolume = 0.1f;

    public RadarChartParam[] Volumes = [];

    /// <summary>Takes the six values of a unit back to nothing.</summary>
    public void Initalize()
    {
        for (var i = 0; i < UnitAxes; i++) SetVolume(i, 0, MaxUnitValue);
    }

    public void SetVolume(int idx, float nowValue, float maxValue)
    {
        while (idx >= Volumes.Length) Volumes = [.. Volumes, new()];
        Volumes[idx]._Volume = maxValue == 0 ? 0 : nowValue / maxValue;
        SetVerticesDirty();
    }

    public float GetVolume(int idx) =>
        idx < Volumes.Length ? Math.Min(Math.Max(Volumes[idx]._Volume, _MinVolume), MaxVolume) : 0;

    public Color GetColor(int idx) => idx < Volumes.Length ? Volumes[idx]._Color : Color.White;

    /// <summary>A point of the rectangle: 0, 0 is its lower left corner, 1, 1 the upper right.</summary>
    public Vector3 CreatePos(float x, float y) => new((new Vector2(x, y) - UINode.Pivot) * UINode.Size, 0);

    public override void FillMesh(MeshBuilder mesh)
    {
        mesh.Clear();
        mesh.AddVertex(CreatePos(0.5f, 0.5f), Color);
        for (var i = 0; i < VerticesCount; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 - MathF.Tau * i / VerticesCount);
            var reach = GetVolume(i) / 2;
            mesh.AddVertex(CreatePos(0.5f + cos * reach, 0.5f + sin * reach), GetColor(i));
            mesh.AddTriangle(0, i + 1, (i + 1) % VerticesCount + 1);
        }
    }
}

/// <summary>A corner of a <see cref="RadarChartPolygon"/>.</summary>
[Saved]
public sealed class RadarChartParam
{
    /// <summary>The share of the axis.</summary>
    public float _Volume;

    public Color _Color = Color.White;
}
