namespace Tomoshibi.Tests;

/// <summary>A small game: the master rows and the player's things that a test names, and nothing else.</summary>
static class TestRules
{
    public static void Set(JsonRpc.MasterDownloadRes tables, PlayerCommonData? player = null)
    {
        // The store fills itself from the tables, so it must meet them empty.
        MasterDecoder.SetupMaster(Fill(new()));
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        MasterDecoder.SetupMaster(Fill(tables));
        Player.ReceivePlayerCommon(new() { update_data = player });
    }

    /// <summary>Gives a download the tables that it lacks, without rows.</summary>
    public static JsonRpc.MasterDownloadRes Fill(JsonRpc.MasterDownloadRes tables)
    {
        foreach (var table in MasterTables.All)
        {
            if (table.GetRows(tables) is null) table.SetRows(tables, Array.CreateInstance(table.RowType, 0));
        }
        return tables;
    }
}
