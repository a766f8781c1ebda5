namespace Tomoshibi.Content.MasterData;

/// <summary>A table file that can't be read, with the place to mend.</summary>
public sealed class TableException(string file, long line, string fault) : Exception($"{new TablePlace(file, line)}: {fault}");
