using System.Globalization;
using Tomoshibi.Game.Common;

namespace Tomoshibi.Content.MasterData;

/// <summary>
/// The rules between the tables that the game relies on without checking them: a broken one shows as a missing picture,
/// a wrong number or a battle that never ends.
/// </summary>
static partial class TableRules
{
    static Dictionary<Type, HashSet<int>> s_ids = [];

    /// <summary>Makes the tables current and lists every row that breaks a rule.</summary>
    public static IReadOnlyList<string> Check(JsonRpc.MasterDownloadRes record)
    {
        MasterDecoder.SetupMaster(record);
        s_ids = MasterTables.All.ToDictionary(table => table.TableType, table => IdsOf(table, record).ToHashSet());
        return
        [
            .. Ids(record), .. Terms(record),
            .. Units(), .. Attacks(), .. Supportchars(), .. Equipment(),
            .. Levels(), .. Items(), .. Shops(), .. Texts(), .. Rewards(), .. Sources(), .. Uses(),
            .. Worlds(), .. Battles(), .. Tutorials(), .. Missions(), .. Arena(),
        ];
    }

    static IEnumerable<string> Ids(JsonRpc.MasterDownloadRes record) =>
        from table in MasterTables.All
        from rows in IdsOf(table, record).GroupBy(id => id)
        where rows.Count() > 1 || rows.Key <= 0
        let free = Enumerable.Range(Math.Max(rows.Key, 1), 10_000).First(id => !s_ids[table.TableType].Contains(id))
        select $"{table.TableType.Name} {rows.Key}: an id is above 0 and occurs once ({free} is free)";

    static IEnumerable<string> Terms(JsonRpc.MasterDownloadRes record) =>
        from table in MasterTables.All
        from column in table.Columns
        where column.Name is "startAt" or "endAt" or "displayStartAt" or "displayEndAt"
        from row in table.GetRows(record)!.Cast<object>()
        where (string)column.GetValue(row)! is not ("" or TimeUtil.TIMESTAMP_EMPTY) and var time && !IsWritten(time, TimeUtil.TIME_FORMAT_HYPHEN)
        select $"{table.TableType.Name} {table.Columns[0].GetValue(row)}: {column.Name} is written as 2020-01-31 00:00:00, as times are compared letter by letter";

    static bool IsWritten(string time, string format) => DateTime.TryParseExact(time, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out _);

    static IEnumerable<int> IdsOf(MasterTableInfo table, JsonRpc.MasterDownloadRes record) =>
        table.GetRows(record)!.Cast<object>().Select(row => (int)table.Columns[0].GetValue(row)!);

    /// <summary>One rule for every row of a table.</summary>
    static IEnumerable<string> Each<TRow>(IEnumerable<TRow> rows, string rule, Func<TRow, bool> holds)
        where TRow : MasterRow<TRow>, new() =>
        from row in rows where !holds(row) select $"{typeof(TRow).DeclaringType!.Name} {row.id}: {rule}";

    /// <summary>One rule for a whole table.</summary>
    static IEnumerable<string> Whole<TTable>(string rule, bool holds) =>
        holds ? [] : [$"{typeof(TTable).Name}: {rule}"];

    static bool Has<TTable>(params IEnumerable<int> wanted) => wanted.All(s_ids[typeof(TTable)].Contains);

    /// <summary>Like <see cref="Has"/>, for columns in which 0 stands for none.</summary>
    static bool HasOrNone<TTable>(params IEnumerable<int> wanted) => Has<TTable>(wanted.Where(id => id != 0));

    /// <summary>A run of rows: the first id and how many there are.</summary>
    static bool HasRun<TTable>(int first, int count) => Has<TTable>(Enumerable.Range(first, Math.Max(count, 0)));

    static string ConstantValue(MstConstantType constant) => MstConstant.instance.Search((int)constant)?.value ?? "";

    static bool Rises(IEnumerable<int> values) => Neighbours(values).All(pair => pair.First < pair.Second);

    static IEnumerable<(T First, T Second)> Neighbours<T>(IEnumerable<T> values) => values.Zip(values.Skip(1));
}
