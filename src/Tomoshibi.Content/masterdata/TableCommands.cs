/*
 * Runs the commands that test, pack and print master tables, and returns the exit code: 0 for
 * success, 1 for failure. Run chooses by the shape of the arguments. Checking and packing start
 * from the shipped tables, while showing reads a packed archive and its key file.
 */
using System.Security.Cryptography;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.MasterData;

/// <summary>The content program's commands for the master tables.</summary>
static class TableCommands
{
    public const string Usage = """
        tables check                    tests the tables against the rules that the game relies on
        tables pack ARCHIVE             writes them as the server hands them out, and a new key beside them (.key)
        tables show ARCHIVE TABLE [ID]  prints a row of a packed archive, or all rows of a table
        """;

    public static int Run(string[] args)
    {
        try
        {
            return args switch
            {
                ["check"] => Check(ShippedTables.Read()),
                ["pack", var archive] => Pack(archive, ShippedTables.Read()),
                ["show", var archive, var table, .. var id] => Show(archive, table, id),
                _ => Fail(Usage),
            };
        }
        catch (Exception fault) when (fault is TableException or IOException or CryptographicException or FormatException)
        {
            // Faults in files, keys and formats end as one line of text. Other exceptions pass
            // through with their stack trace.
            return Fail(fault.Message);
        }
    }

    static int Check(JsonRpc.MasterDownloadRes tables)
    {
        var faults = TableRules.Check(tables);
        foreach (string fault in faults) Console.Error.WriteLine($"Broken rule: {fault}");
        Console.WriteLine(faults.Count == 0 ? "The tables keep all rules." : $"{faults.Count} broken");
        return faults.Count == 0 ? 0 : 1;
    }

    static int Pack(string path, JsonRpc.MasterDownloadRes tables)
    {
        int result = Check(tables);
        // A broken rule stops the command before an existing archive or its key is overwritten.
        if (result == 0) TableArchive.Save(path, tables);
        return result;
    }

    static int Show(string path, string tableName, string[] ids)
    {
        var table = MasterTables.All.FirstOrDefault(table => table.TableType.Name == tableName);
        if (table is null) return Fail($"There is no table {tableName}.");

        // Set before loading, so that it already applies to what Load logs. It stays in force
        // afterwards.
        Log.Minimum = LogLevel.Error;
        var record = TableArchive.Load(path);
        // Ids are compared as text with the first column: 7 is found by "7", but not by "07".
        var rows = table.GetRows(record)!.Cast<object>()
            .Where(row => ids.Length == 0 || ids.Contains($"{table.Columns[0].GetValue(row)}"))
            .ToArray();
        foreach (var row in rows)
        {
            // Line breaks inside a value are written as \n, so that each column keeps to one line.
            var columns = table.Columns.Select(column => $"{column.Name}: {column.GetValue(row)}".Replace("\n", "\\n"));
            Console.WriteLine("- " + string.Join("\n  ", columns));
        }

        // An empty table is a success if no id was asked for. With several ids, one match is
        // enough.
        return rows.Length > 0 || ids.Length == 0 ? 0 : Fail($"{tableName} has no such row.");
    }

    static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
