/*
 * Makes one node with a grid mesh that is the ground under the fields. Build wraps what Ground
 * assembles; for each grid point Ground takes HeightAt first and ColorAt second, because the
 * colour also fades with the height just set. Nothing is kept between calls.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>A trodden clearing in the night: the ground to fight on, and hills round it.</summary>
static class Meadow
{
    const int Columns = 110;
    const int Rows = 34;

    public static IEnumerable<Node> Build()
    {
        var ground = new Node("Ground") { Layer = LayerSettings.MapField, Components = { new MeshRenderer { Mesh = Ground(), Materials = [new Material("GX/Map")] } } };
        return [ground];
    }

    static Mesh Ground()
    {
        var (positions, colors, triangles) = (new List<Vector3>(), new List<Color>(), new List<int>());
        for (var row = 0; row <= Rows; row++)
            for (var column = 0; column <= Columns; column++)
            {
                // x runs from -50 to 170 and z from -22 to 68. The power 1.6 crowds the rows at
                // the near end: the first two are 0.3 apart, the last two about 4.
                var point = new Vector3(column * 2 - 50, 0, -22 + MathF.Pow(row / (float)Rows, 1.6f) * 90);
                point.Y = HeightAt(point);
                positions.Add(point);
                colors.Add(ColorAt(point));
                if (row == Rows || column == Columns) continue;

                // Points lie row by row, 111 to a row, so the cell at row 1, column 0 starts at
                // 111 and reaches up to 222.
                var at = row * (Columns + 1) + column;
                triangles.AddRange([at, at + Columns + 1, at + 1, at + 1, at + Columns + 1, at + Columns + 2]);
            }

        var mesh = new Mesh { Name = "Ground", Positions = [.. positions], Colors = [.. colors], Uv0 = new Vector2[positions.Count], Uv1 = new Vector2[positions.Count] };
        mesh.SubMeshes.Add([.. triangles]);
        mesh.RecalculateBounds();
        return mesh;
    }

    // Flat where one fights, then rising to hills.
    static float HeightAt(Vector3 point)
    {
        // Up to z = 9 the height is exactly 0. The swell stops growing at z = 21 and stays within
        // 2.4 either way.
        var far = Math.Max(0, point.Z - 9);
        return far * 0.06f + MathF.Min(far, 12) * 0.1f * (MathF.Sin(point.X * 0.21f) + MathF.Sin(point.X * 0.083f + 1));
    }

    // Lantern light lies on each field and dies away into the blue.
    static Color ColorAt(Vector3 point)
    {
        // Measures x from the nearest multiple of the wave pitch, so the same glow repeats there.
        var field = point with { X = point.X - MathF.Round(point.X / BattleMarks.WavePitch) * BattleMarks.WavePitch };
        var warm = MathF.Exp(-field.LengthSquared() / 90);
        var grain = 0.92f + 0.08f * MathF.Sin(point.X * 5.1f) * MathF.Sin(point.Z * 4.3f);
        return Color.Lerp(new(0.10f, 0.13f, 0.28f), new(0.46f, 0.35f, 0.30f), warm) * grain;
    }
}
