namespace Tomoshibi.Engine;

/// <summary>Light painted beforehand onto the surfaces of a place.</summary>
/// <param name="Color">How bright and of what colour it is.</param>
/// <param name="Direction">Where it comes from.</param>
public record Lightmap(Texture? Color, Texture? Direction = null);
