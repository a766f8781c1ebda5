namespace Tomoshibi.Content.MasterData;

/// <summary>The game's own world: one file a table, in the folder beside the program.</summary>
public static class SampleTables
{
    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "tables");

    /// <summary>All tables as one download. Each table must have its file, if only an empty one.</summary>
    public static JsonRpc.MasterDownloadRes Read(string folder)
    {
        var record = new JsonRpc.MasterDownloadRes();
        foreach (var table in MasterTables.All)
            table.SetRows(record, TableFile.Read(Path.Combine(folder, table.TableType.Name + ".yaml"), table.RowType));
        return record;
    }
}
