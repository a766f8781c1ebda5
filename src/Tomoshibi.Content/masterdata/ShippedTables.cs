namespace Tomoshibi.Content.MasterData;

/// <summary>
/// The game's own world, in files beside the program: those in "tables" hold a table each, those in "cast" all rows that
/// belong to one character alone.
/// </summary>
public static class ShippedTables
{
    /// <summary>All tables as one download, each by its ids.</summary>
    public static JsonRpc.MasterDownloadRes Read()
    {
        var rows = Files("tables").Concat(Files("cast")).SelectMany(TableFile.Read).ToLookup(row => row.GetType());
        var record = new JsonRpc.MasterDownloadRes();
        foreach (var table in MasterTables.All)
        {
            object[] sorted = [.. rows[table.RowType].OrderBy(table.Columns[0].GetValue)];
            var typed = Array.CreateInstance(table.RowType, sorted.Length);
            sorted.CopyTo(typed, 0);
            table.SetRows(record, typed);
        }

        // The files don't name their voices: who copies a folder would give two people the same ones.
        foreach (var voices in record.mst_unit_voice_list!) (voices.kindIdName, voices.unitIdName) = ("v_", $"{voices.id}_");
        return record;
    }

    static string[] Files(string folder) =>
        Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, folder), "*.yaml", SearchOption.AllDirectories);
}
