using System.Reflection;

namespace Tomoshibi;

/// <summary>The tables that a download carries, taken from the fields of its record.</summary>
public static class MasterTables
{
    public static IReadOnlyList<MasterTableInfo> All { get; } =
    [
        .. typeof(JsonRpc.MasterDownloadRes).GetFields()
            .Where(field => field.Name.StartsWith("mst_", StringComparison.Ordinal))
            .Select(MasterTableInfo.Of),
    ];

    static readonly Dictionary<string, MasterTableInfo> byEntry = All.ToDictionary(table => table.EntryName);

    public static MasterTableInfo? Find(string entryName) => byEntry.GetValueOrDefault(entryName);
}
