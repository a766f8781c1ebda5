namespace Tomoshibi.Content.MasterData;

/// <summary>A line of a table file: from the program's folder on, as what is read is only a copy.</summary>
sealed class TablePlace(string path, long line)
{
    public string File { get; } = Path.GetRelativePath(AppContext.BaseDirectory, path);

    /// <summary>Whether the file holds what belongs to one character alone.</summary>
    public bool IsOfCharacter => Path.GetFileName(File) == "tables.yaml";

    public override string ToString() => $"{File}:{line}";
}
