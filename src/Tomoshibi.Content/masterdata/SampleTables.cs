namespace Tomoshibi.Content.MasterData;

/// <summary>The game's own world: one file a table, in the folder "tables" beside the program.</summary>
public static class SampleTables
{
    /// <summary>All tables as one download. Each must have its file, if only an empty one.</summary>
    public static JsonRpc.MasterDownloadRes Read()
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "tables");
        var record = new JsonRpc.MasterDownloadRes();
        foreach (var table in MasterTables.All)
            table.SetRows(record, TableFile.Read(Path.Combine(folder, table.TableType.Name + ".yaml"), table.RowType));
        return record;
    }
}
