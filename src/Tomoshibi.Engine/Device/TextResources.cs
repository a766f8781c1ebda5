namespace Tomoshibi.Engine;

/// <summary>Short texts that ship with the program, such as its version: one file each in the shipped folder.</summary>
public static class TextResources
{
    /// <summary>The text exactly as it stands in the file, or null when there is none of that name.</summary>
    public static string? Load(string name)
    {
        var path = Path.Combine(Files.Shipped, "texts", name + ".txt");
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}
