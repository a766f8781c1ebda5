namespace Tomoshibi;

/// <summary>Each shader of a figure has a see-through twin, for figures that fade or are cut.</summary>
public abstract partial class UnitControllerBase
{
    static readonly Dictionary<string, string> s_sheerOfPlain =
        MatCapShaders.Twins.ToDictionary(pair => pair.Plain, pair => pair.Sheer);

    static readonly Dictionary<string, string> s_plainOfSheer =
        MatCapShaders.Twins.ToDictionary(pair => pair.Sheer, pair => pair.Plain);

    public static void EnableSheerShader(Material mat) => SwapShader(mat, s_sheerOfPlain);

    public static void DisableSheerShader(Material mat) => SwapShader(mat, s_plainOfSheer);

    // Shaders without a twin stay.
    static void SwapShader(Material mat, Dictionary<string, string> twins)
    {
        if (twins.TryGetValue(mat.Shader.Name, out var twin)) mat.Shader = Shader.Find(twin);
    }
}
