using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>The colours of skills, by name. Lights add to the picture, black things cover it. There is no pure white: it turns to fog.</summary>
static class Paints
{
    static readonly Dictionary<string, Color> s_colors = new()
    {
        ["night"] = Color.FromHex("#0c1030"), ["black"] = Color.FromHex("#05060f"), ["ink"] = Color.FromHex("#2a4a8c"),
        ["water"] = Color.FromHex("#7fe0e8"), ["blue"] = Color.FromHex("#6ca8ff"), ["violet"] = Color.FromHex("#8a5ad8"),
        ["silver"] = Color.FromHex("#c8d4f0"), ["steel"] = Color.FromHex("#8890a8"), ["amber"] = Color.FromHex("#ffb450"),
        ["ember"] = Color.FromHex("#ff8a3c"), ["orange"] = Color.FromHex("#ff7a20"), ["red"] = Color.FromHex("#e03a28"),
        ["pink"] = Color.FromHex("#ff9ab0"), ["gold"] = Color.FromHex("#ffd070"), ["morning"] = Color.FromHex("#ffe2a0"),
        ["brass"] = Color.FromHex("#d8a850"), ["rust"] = Color.FromHex("#a85a38"), ["brown"] = Color.FromHex("#8a5c38"),
        ["green"] = Color.FromHex("#70e8a0"), ["grey"] = Color.FromHex("#5c5878"), ["soot"] = Color.FromHex("#443e54"), ["paper"] = Color.FromHex("#f0e4c8"),
    };

    public static IEnumerable<string> Names => s_colors.Keys;

    public static bool Knows(string name) => s_colors.ContainsKey(name);

    public static Color Of(string name) => s_colors[name];

    /// <summary>A single colour grows deeper with time.</summary>
    public static Color[] Of(string[] names)
    {
        var colors = Array.ConvertAll(names, Of);
        return colors is [var only] ? [only, Color.Lerp(only, Color.Black, 0.3f)] : colors;
    }

    /// <summary>It covers what is behind it, and never shines.</summary>
    public static bool IsDark(Color color) => Math.Max(color.R, Math.Max(color.G, color.B)) < 0.25f;
}
