namespace Tomoshibi;

/// <summary>
/// Names of the shaders that light a figure by a picture of a lit ball. Those with "4 Material" hold several materials in one:
/// the colours of a vertex say which is its own.
/// </summary>
public static class MatCapShaders
{
    public const string Plain = "GX/MatCap/Vertex/Textured Multiply";
    public const string Composite = Plain + " 4 Material";
    public const string CompositeBumped = Plain + " Bumped 4 Material";
    public const string CompositeFace = Plain + " 4 Material UV9";

    /// <summary>Two meshes drawn in one go, each with textures of its own.</summary>
    public const string TwoMeshes = Composite + " 2 Mesh";

    public const string TwoMeshesBumped = CompositeBumped + " 2 Mesh";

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
}
