/*
 * Passes everything on to one shared ShaderValues, whose version grows with changes and tells the
 * device to look again.
 */
namespace Tomoshibi.Engine;

/// <summary>Values and keywords that all shaders see, unless a material sets its own.</summary>
public static class ShaderGlobals
{
    internal static ShaderValues Values { get; } = new();

    public static void SetVector(string name, Vector4 value) => Values.Set(name, value);

    /// <summary>
    /// Shares its names with SetVector: the later call wins.
    /// </summary>
    public static void SetColor(string name, Color value) => Values.Set(name, (Vector4)value);

    /// <summary>
    /// Counts as a change even when the value is the same, unlike vectors and keywords.
    /// </summary>
    public static void SetMatrix(string name, in Matrix4x4 value) => Values.Set(name, value);

    public static void SetTexture(string name, Texture? value) => Values.Set(name, value);

    public static void EnableKeyword(string keyword) => Values.SetKeyword(keyword, true);

    public static void DisableKeyword(string keyword) => Values.SetKeyword(keyword, false);

    internal static void Reset() => Values.Clear();
}
