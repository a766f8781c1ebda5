using System.Globalization;

namespace Tomoshibi;

/// <summary>Versions as one number that grows with them: the parts of "1.2.3" side by side.</summary>
public static class ClientVersion
{
    const string ResourceName = "ClientVersion";

    /// <summary>This client's version; 0 when the build does not say.</summary>
    public static int Current => Parse(TextResources.Load(ResourceName) ?? "");

    public static int Parse(string text)
    {
        var parts = text.Trim().Split('.');
        return Part(0) << 24 | Part(1) << 16 | Part(2);

        int Part(int index) =>
            index < parts.Length && int.TryParse(parts[index], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    /// <summary>A range such as "1.0.0..1.2.0"; a single version is a range of one.</summary>
    public static (int Min, int Max) ParseRange(string text)
    {
        var dots = text.IndexOf("..", StringComparison.Ordinal);
        return dots < 0 ? (Parse(text), Parse(text)) : (Parse(text[..dots]), Parse(text[(dots + 2)..]));
    }
}
