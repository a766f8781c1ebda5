namespace Tomoshibi;

/// <summary>Names of the shaders that places are made of: one program with switches.</summary>
public static class MapShaders
{
    const string File = "GX/Map";

    /// <summary>A picture times the light in the corners' colours.</summary>
    public const string Solid = "GX/Map/Solid";

    /// <summary>Small pictures that repeat, under one large one that holds the light: the renderer's lightmap.</summary>
    public const string Floor = "GX/Map/Floor";

    /// <summary>Painted sheets: leaves, far hills. Their triangles are sorted once, the farthest from the field first.</summary>
    public const string Card = "GX/Map/Card";

    /// <summary>Lights, the moon, mist: squares that face the eye. <see cref="Facing"/> makes them.</summary>
    public const string Glow = "GX/Map/Glow";

    public const string Flame = "GX/Map/Flame";

    /// <summary>Snow and sparks that never end.</summary>
    public const string Drift = "GX/Map/Drift";

    public const string Sky = "GX/Map/Sky";

    public const string Water = "GX/Map/Water";

    /// <summary>What stands in the water or beside it, a second time and upside down.</summary>
    public const string MirroredSolid = "GX/Map/Mirrored Solid";

    public const string MirroredCard = "GX/Map/Mirrored Card";

    public static void Register()
    {
        Shader.Register(Solid, File);
        Shader.Register(Floor, File, "FLOOR", "#pragma queue 2100\n");
        Shader.Register(Card, File, "CARD", "#pragma cull none\n#pragma blend over\n#pragma queue 2700\n");
        Shader.Register(Glow, File, "FACING", "#pragma cull none\n#pragma blend over\n#pragma depth test\n#pragma queue 2800\n");
        Shader.Register(Flame, File, "FACING FLAME", "#pragma cull none\n#pragma blend over\n#pragma depth test\n#pragma queue 2810\n");
        Shader.Register(Drift, File, "FACING DRIFT", "#pragma cull none\n#pragma blend over\n#pragma depth test\n#pragma queue 3100\n");
        Shader.Register(MirroredSolid, File, "MIRRORED", "#pragma cull front\n#pragma queue 2520\n");
        Shader.Register(MirroredCard, File, "MIRRORED CARD", "#pragma cull none\n#pragma blend over\n#pragma queue 2600\n");
    }

    /// <summary>Squares that face the eye, for glows and their kind.</summary>
    /// <param name="spots">Middle, half width and half height, colour; alpha is how much of what is behind it covers.</param>
    public static Mesh Facing(IEnumerable<(Vector3 Place, Vector2 Reach, Color Color)> spots)
    {
        var all = spots.ToArray();
        Vector2[] corners = [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)];
        return new Mesh
        {
            Positions = [.. all.SelectMany(spot => corners.Select(_ => spot.Place))],
            Colors = [.. all.SelectMany(spot => corners.Select(_ => spot.Color))],
            Uv0 = [.. all.SelectMany(_ => corners.Select(corner => (corner + Vector2.One) / 2))],
            Uv1 = [.. all.SelectMany(spot => corners.Select(corner => corner * spot.Reach))],
            SubMeshes = { all.SelectMany((_, i) => (int[])[i * 4, i * 4 + 1, i * 4 + 2, i * 4 + 2, i * 4 + 3, i * 4]).ToArray() },
        };
    }
}
