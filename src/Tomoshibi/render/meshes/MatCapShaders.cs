namespace Tomoshibi;

/// <summary>
/// Names of the shaders that light a figure by a picture of a lit ball: one program with switches. Those with "4 Material" hold
/// several materials in one, and the colours of a vertex say which is its own.
/// </summary>
public static class MatCapShaders
{
    public const string Plain = Family + "Textured Multiply";
    public const string Composite = Plain + " 4 Material";
    public const string CompositeBumped = Plain + " Bumped 4 Material";
    public const string CompositeFace = Plain + " 4 Material UV9";

    /// <summary>Two meshes drawn in one go, each with textures of its own.</summary>
    public const string TwoMeshes = Composite + " 2 Mesh";

    public const string TwoMeshesBumped = CompositeBumped + " 2 Mesh";

    const string File = "GX/MatCap";
    const string Family = File + "/Vertex/";

    const string Solid = "#pragma outline on\n";
    const string Over = "#pragma blend over\n#pragma depth test\n#pragma queue 3000\n";
    const string Additive = "#pragma blend add\n#pragma depth test\n#pragma queue 3000\n";

    // What fades as a whole doesn't show its own far side.
    const string Fading = "#pragma blend over\n#pragma queue 3000\n#pragma hides itself\n#pragma outline on\n";

    static readonly (string Name, string Switches, string Settings)[] s_shaders =
    [
        ("Textured Multiply", "", Solid),
        ("Textured Multiply UV9", "FACE", Solid),
        ("Textured Multiply custom", "", Solid),
        ("Textured Multiply 4 Material", "CELLS", Solid),
        ("Textured Multiply 4 Material UV9", "CELLS FACE", Solid),
        ("Textured Multiply 4 Material Inner 1", "CELLS INNER", Solid),
        ("Textured Multiply 4 Material Inner 2", "CELLS INNER INNER2", Solid),
        ("Textured Multiply 4 Material Inner 1 UV9", "CELLS INNER FACE", Solid),
        ("Textured Multiply 4 Material Inner 2 UV9", "CELLS INNER INNER2 FACE", Solid),
        ("Textured Multiply 4 Material 2 Mesh", "CELLS PAIR", Solid),
        ("Textured Multiply Bumped", "BUMPED", Solid),
        ("Textured Multiply Bumped UV9", "BUMPED FACE", Solid),
        ("Textured Multiply Bumped 4 Material", "BUMPED CELLS", Solid),
        ("Textured Multiply Bumped 4 Material Inner 1", "BUMPED CELLS INNER", Solid),
        ("Textured Multiply Bumped 4 Material Inner 2", "BUMPED CELLS INNER INNER2", Solid),
        ("Textured Multiply Bumped 4 Material 2 Mesh", "BUMPED CELLS PAIR", Solid),
        ("Textured Multiply Transparent", "SEE_THROUGH", Over + "#pragma cull back\n"),
        ("Textured Multiply Transparent Both", "SEE_THROUGH", Over),
        ("Textured Multiply Transparent Additive", "SEE_THROUGH", Additive),
        ("Textured Multiply Bumped Transparent", "BUMPED SEE_THROUGH", Over + "#pragma cull back\n"),
        ("Textured Multiply Bumped Transparent Both", "BUMPED SEE_THROUGH", Over),
        ("Textured Multiply Bumped Transparent Additive", "BUMPED SEE_THROUGH", Additive),
        ("Refraction", "GLASS", Over),
    ];

    /// <summary>Each shader with its see-through twin, for figures that fade or are cut.</summary>
    public static IEnumerable<(string Plain, string Sheer)> Twins =>
        s_shaders.Select(shader => (Family + shader.Name, SheerOf(Family + shader.Name)));

    /// <summary>The same skin with one or two pictures painted on it; null when the shader knows no such pictures.</summary>
    public static string? WithInnerTextures(string shader, int count)
    {
        var suffix = count > 1 ? " Inner 2" : " Inner 1";
        return shader switch
        {
            Composite or CompositeBumped => shader + suffix,
            CompositeFace => Composite + suffix + " UV9",
            _ => null,
        };
    }

    public static string SheerOf(string shader) => shader.Insert(Family.Length, "Sheer/");

    public static void Register()
    {
        foreach (var (name, switches, settings) in s_shaders)
        {
            Shader.Register(Family + name, File, switches, settings);
            Shader.Register(SheerOf(Family + name), File, "SHEER " + switches, settings == Solid ? Fading : settings);
        }
    }
}
