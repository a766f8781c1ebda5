namespace Tomoshibi.Content.MasterData;

/// <summary>
/// The rules between the tables that the game relies on without checking them: a broken one shows as a missing picture,
/// a wrong number or a battle that never ends.
/// </summary>
static partial class TableRules
{
    /// <summary>Makes the tables current and lists every row that breaks a rule.</summary>
    public static IReadOnlyList<string> Check(JsonRpc.MasterDownloadRes record)
    {
        MasterDecoder.SetupMaster(record);
        return
        [
            .. Ids(record),
            .. Units(), .. Attacks(), .. Supportchars(), .. Equipment(),
            .. Levels(), .. Items(), .. Texts(), .. Rewards(),
            .. Worlds(), .. Battles(), .. Tutorials(), .. Missions(), .. Arena(),
        ];
    }

    static IEnumerable<string> Ids(JsonRpc.MasterDownloadRes record) =>
        from table in MasterTables.All
        from ids in table.GetRows(record)!.Cast<object>().GroupBy(table.Columns[0].GetValue)
        where ids.Count() > 1 || ids.Key is not > 0
        select $"{table.TableType.Name} {ids.Key}: an id is above 0 and occurs once";

    /// <summary>One rule for every row of a table.</summary>
    static IEnumerable<string> Each<TRow>(IEnumerable<TRow> rows, string rule, Func<TRow, bool> holds)
        where TRow : MasterRow<TRow>, new() =>
        from row in rows where !holds(row) select $"{typeof(TRow).DeclaringType!.Name} {row.id}: {rule}";

    /// <summary>One rule for a whole table.</summary>
    static IEnumerable<string> Whole(string table, string rule, bool holds) => holds ? [] : [$"{table}: {rule}"];

    static bool Has<TTable, TRow>(MasterTable<TTable, TRow> table, int id)
        where TTable : MasterTable<TTable, TRow>
        where TRow : MasterRow<TRow>, new() => table.Search(id) is not null;

    static bool HasAll<TTable, TRow>(MasterTable<TTable, TRow> table, params int[] ids)
        where TTable : MasterTable<TTable, TRow>
        where TRow : MasterRow<TRow>, new() => ids.All(id => Has(table, id));

    /// <summary>A run of rows: the first id and how many follow it.</summary>
    static bool HasRun<TTable, TRow>(MasterTable<TTable, TRow> table, int first, int count)
        where TTable : MasterTable<TTable, TRow>
        where TRow : MasterRow<TRow>, new() => Enumerable.Range(first, Math.Max(count, 0)).All(id => Has(table, id));

    static string ConstantValue(MstConstantType constant) => MstConstant.instance.Search((int)constant)?.value ?? "";

    static bool Rises(IEnumerable<int> values)
    {
        int[] all = [.. values];
        return all.Zip(all.Skip(1)).All(pair => pair.First < pair.Second);
    }
}
