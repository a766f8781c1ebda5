using System.Security.Cryptography;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.MasterData;

/// <summary>The content program's commands for the master tables.</summary>
static class TableCommands
{
    public const string Usage = """
        tables check                    tests the sample tables against the rules that the game relies on
        tables pack ARCHIVE             writes them as the server hands them out, and a new key beside them (.key)
        tables show ARCHIVE TABLE [ID]  prints a row of a packed archive, or all rows of a table
        """;

    public static int Run(string[] args)
    {
        try
        {
            return args switch
            {
                ["check"] => Check(),
                ["pack", var archive] => Pack(archive),
                ["show", var archive, var table, .. var id] => Show(archive, table, id),
                _ => Fail(Usage),
            };
        }
        catch (Exception fault) when (fault is TableException or IOException or CryptographicException or FormatException)
        {
            return Fail(fault.Message);
        }
    }

    static int Check()
    {
        var faults = TableRules.Check(SampleTables.Read(SampleTables.Folder));
        foreach (string fault in faults) Console.Error.WriteLine(fault);
        Console.WriteLine(faults.Count == 0 ? "The tables keep all rules." : $"{faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }

    static int Pack(string path)
    {
        if (Check() is not 0 and var failed) return failed;

        var key = RandomNumberGenerator.GetBytes(16);
        File.WriteAllBytes(path, TableArchive.Write(SampleTables.Read(SampleTables.Folder), key));
        File.WriteAllBytes(KeyPath(path), key);
        return 0;
    }

    static int Show(string path, string tableName, string[] ids)
    {
        var table = MasterTables.All.FirstOrDefault(table => table.TableType.Name == tableName);
        if (table is null) return Fail($"There is no table {tableName}.");

        Log.Minimum = LogLevel.Error;
        var record = MasterArchive.ReadAll(File.ReadAllBytes(path), File.ReadAllBytes(KeyPath(path)));
        var rows = table.GetRows(record)!.Cast<object>()
            .Where(row => ids.Length == 0 || ids.Contains($"{table.Columns[0].GetValue(row)}"))
            .ToArray();
        foreach (var row in rows)
            Console.WriteLine("- " + string.Join("\n  ", table.Columns.Select(column => $"{column.Name}: {column.GetValue(row)}")));
        return rows.Length > 0 ? 0 : Fail($"{tableName} has no such row.");
    }

    static string KeyPath(string archive) => Path.ChangeExtension(archive, ".key");

    static int Fail(string text)
    {
        Console.Error.WriteLine(text);
        return 1;
    }
}
