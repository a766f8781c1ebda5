namespace Tomoshibi;

/// <summary>Each shader of a figure has a see-through twin, for figures that fade or are cut.</summary>
public abstract partial class UnitControllerBase
{
    const string ShaderFamily = "GX/MatCap/Vertex/";

    static readonly string[] s_shaders =
    [
        "Refraction",
        "Textured Multiply 4 Material Inner 1",
        "Textured Multiply 4 Material Inner 1 UV9",
        "Textured Multiply 4 Material Inner 2",
        "Textured Multiply 4 Material Inner 2 UV9",
        "Textured Multiply 4 Material 2 Mesh",
        "Textured Multiply 4 Material",
        "Textured Multiply 4 Material UV9",
        "Textured Multiply custom",
        "Textured Multiply Bumped 4 Material Inner 1",
        "Textured Multiply Bumped 4 Material Inner 2",
        "Textured Multiply Bumped 4 Material 2 Mesh",
        "Textured Multiply Bumped 4 Material",
        "Textured Multiply Bumped",
        "Textured Multiply Bumped UV9",
        "Textured Multiply",
        "Textured Multiply UV9",
        "Textured Multiply Bumped Transparent",
        "Textured Multiply Bumped Transparent Additive",
        "Textured Multiply Bumped Transparent Both",
        "Textured Multiply Transparent",
        "Textured Multiply Transparent Additive",
        "Textured Multiply Transparent Both",
    ];

    static readonly Dictionary<string, string> s_sheerOfPlain = s_shaders.ToDictionary(
        name => ShaderFamily + name, name => $"{ShaderFamily}Sheer/{name}");

    static readonly Dictionary<string, string> s_plainOfSheer = s_sheerOfPlain.ToDictionary(pair => pair.Value, pair => pair.Key);

    public static void EnableSheerShader(Material mat) => SwapShader(mat, s_sheerOfPlain);

    public static void DisableSheerShader(Material mat) => SwapShader(mat, s_plainOfSheer);

    // Shaders without a twin stay.
    static void SwapShader(Material mat, Dictionary<string, string> twins)
    {
        if (twins.TryGetValue(mat.Shader.Name, out var twin)) mat.Shader = Shader.Find(twin);
    }
}
