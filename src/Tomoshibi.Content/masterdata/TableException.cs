namespace Tomoshibi.Content.MasterData;

/// <summary>A table file that can't be read, with the place to mend: from the program's folder on, as what is read is only a copy.</summary>
public sealed class TableException(string file, long line, string fault)
    : Exception($"{Path.GetRelativePath(AppContext.BaseDirectory, file)}:{line}: {fault}");
