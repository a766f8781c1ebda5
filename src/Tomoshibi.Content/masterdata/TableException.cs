namespace Tomoshibi.Content.MasterData;

/// <summary>A table file that can't be read, with the place to mend: without its folder, as what is read is only a copy.</summary>
public sealed class TableException(string file, long line, string fault) : Exception($"{Path.GetFileName(file)}:{line}: {fault}");
