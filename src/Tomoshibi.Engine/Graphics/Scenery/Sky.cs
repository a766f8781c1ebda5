namespace Tomoshibi.Engine;

/// <summary>Half a ball around the eye to paint the sky on: once round the horizon, and from there to straight above.</summary>
static class Sky
{
    const int Columns = 24, Rows = 8;

    // Far below the horizon, so that no gap shows where the ground ends.
    const float Lowest = -0.5f;

    static readonly Mesh s_dome = Make();

    public static void Draw(DrawList list, Material material, Vector3 eye, float far) => list.Add(new DrawItem
    {
        Geometry = s_dome,
        Count = s_dome.SubMeshes[0].Length,
        Material = material,
        World = Matrix4x4.CreateScale(far / 2) * Matrix4x4.CreateTranslation(eye),
    });

    static Mesh Make()
    {
        var (positions, places, triangles) = (new List<Vector3>(), new List<Vector2>(), new List<int>());
        for (var row = 0; row <= Rows; row++)
        {
            var height = row == 0 ? Lowest : (row - 1f) / (Rows - 1);
            var (up, wide) = MathF.SinCos(height * MathF.PI / 2);
            for (var column = 0; column <= Columns; column++)
            {
                var round = column / (float)Columns;
                var (x, z) = MathF.SinCos((round - 0.5f) * MathF.Tau);
                positions.Add(new(x * wide, up, z * wide));
                places.Add(new(round, Math.Max(height, 0)));
                if (row == Rows || column == Columns) continue;

                var corner = row * (Columns + 1) + column;
                triangles.AddRange([corner, corner + Columns + 1, corner + Columns + 2, corner + Columns + 2, corner + 1, corner]);
            }
        }

        return new Mesh { Name = "Sky", Positions = [.. positions], Uv0 = [.. places], SubMeshes = { triangles.ToArray() } };
    }
}
