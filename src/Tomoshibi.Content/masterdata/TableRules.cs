using System.Globalization;
using Tomoshibi.Game.Common;

namespace Tomoshibi.Content.MasterData;

/// <summary>
/// The rules between the tables that the game relies on without checking them: a broken one shows as a missing picture,
/// a wrong number or a battle that never ends.
/// </summary>
static partial class TableRules
{
    /// <summary>Which number to take instead of another one's.</summary>
    const string OfSeries = "(it begins as its series does)";

    static Dictionary<Type, ILookup<int, object>> s_rows = [];

    /// <summary>Where the row stands whose rule is being tested, and what it names in vain.</summary>
    static (TablePlace? Place, string? Missing) s_tested;

    /// <summary>Makes the tables current and lists every row that breaks a rule.</summary>
    public static IReadOnlyList<string> Check(JsonRpc.MasterDownloadRes record, IEnumerable<Character>? cast = null)
    {
        cast ??= Cast.All;
        MasterDecoder.SetupMaster(record);
        s_rows = MasterTables.All.ToDictionary(
            table => table.TableType, table => table.GetRows(record)!.Cast<object>().ToLookup(row => (int)table.Columns[0].GetValue(row)!));
        return
        [
            .. Ids(), .. Belongings(cast), .. Headgear(cast), .. Skills(cast), .. Terms(record),
            .. Units(), .. Boards(), .. Attacks(), .. Supportchars(), .. Equipment(),
            .. Levels(), .. Items(), .. Shops(), .. Texts(), .. Rewards(), .. Sources(), .. Uses(),
            .. Worlds(), .. Battles(), .. Tutorials(), .. Missions(), .. Arena(), .. Promises(),
        ];
    }

    static IEnumerable<string> Ids() =>
    [
        .. s_rows.SelectMany(static table => Once(table.Key, "id", table.Value)),
        .. Once(typeof(MstUnit), "dictionaryId",
            MstUnit.instance.list.Where(static form => form.releaseFlag > 0).ToLookup(static form => form.dictionaryId, object (form) => form)),
        .. Once(typeof(MstEquipment), "dictionaryId",
            MstEquipment.instance.list.Where(static card => card.releaseFlag > 0).ToLookup(static card => card.dictionaryId, object (card) => card)),
    ];

    static IEnumerable<string> Once(Type table, string column, ILookup<int, object> numbers)
    {
        var taken = numbers.Select(static rows => rows.Key).ToHashSet();
        return
            from rows in numbers
            where rows.Count() > 1 || rows.Key <= 0
            let places = rows.Select(TableFile.PlaceOf).ToArray()
            select $"{string.Join(" and ", places)}: {table.Name}: the {column} {rows.Key} has to be above 0 and occur once "
                + (rows.Key >= FirstSeries && places[0].IsOfCharacter && places.Any(place => place.File != places[0].File) ? OfSeries : Free(rows.Key, taken));
    }

    /// <summary>The next number that nobody has, and that isn't offered to anybody else.</summary>
    static string Free(int number, HashSet<int> taken) => $"({Enumerable.Range(Math.Max(number, 1), 10_000).First(taken.Add)} is free)";

    static IEnumerable<string> Terms(JsonRpc.MasterDownloadRes record) =>
        from table in MasterTables.All
        from column in table.Columns
        where column.Name is "startAt" or "endAt" or "displayStartAt" or "displayEndAt"
        from row in table.GetRows(record)!.Cast<object>()
        where (string)column.GetValue(row)! is not ("" or TimeUtil.TIMESTAMP_EMPTY) and var time && !IsWritten(time, TimeUtil.TIME_FORMAT_HYPHEN)
        select $"{NameOf(row)}: {column.Name} is written as 2020-01-31 00:00:00, as times are compared letter by letter";

    static bool IsWritten(string time, string format) => DateTime.TryParseExact(time, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out _);

    static string NameOf(object row) =>
        $"{TableFile.PlaceOf(row)}: {row.GetType().DeclaringType!.Name} {row.GetType().GetField(nameof(MstUnit.Param.id))!.GetValue(row)}";

    /// <summary>One rule for every row of a table.</summary>
    static IEnumerable<string> Each<TRow>(IEnumerable<TRow> rows, string rule, Func<TRow, bool> holds)
        where TRow : MasterRow<TRow>, new()
    {
        var told = new HashSet<(string, string)>();
        foreach (var row in rows)
        {
            var place = TableFile.PlaceOf(row);
            s_tested = (place, null);
            // A number stands in the first of a character's forms, and the evolved take it over.
            if (!holds(row) && (s_tested.Missing is not { } missing || told.Add((place.File, missing))))
                yield return $"{NameOf(row)}: {rule}{s_tested.Missing}{SharedIds(place)}";
            s_tested = default;
        }
    }

    /// <summary>Of two rows with one id the game finds either, so that even somebody whose own rows are right seems to break rules.</summary>
    static string SharedIds(TablePlace place)
    {
        var others =
            from table in s_rows.Values
            from rows in table
            where rows.Count() > 1
            let files = rows.Select(static row => TableFile.PlaceOf(row).File).ToArray()
            where files.Contains(place.File)
            from file in files
            where file != place.File
            select file;
        return others.Any() ? $" (first mend the ids that it shares with {string.Join(" and ", others.Distinct())})" : "";
    }

    /// <summary>One rule for a whole table.</summary>
    static IEnumerable<string> Whole<TTable>(string rule, bool holds) =>
        holds ? [] : [$"{typeof(TTable).Name}: {rule}"];

    static bool Has<TTable>(params IEnumerable<int> wanted) =>
        wanted.All(id => IsThere(typeof(TTable).Name, id, s_rows[typeof(TTable)][id]));

    /// <summary>
    /// Whether any of the rows is for the one that is being tested. What belongs to another character isn't: a number that was forgotten in a
    /// copied folder would still find it there.
    /// </summary>
    static bool IsThere(string kind, int number, IEnumerable<object> rows)
    {
        var places = rows.Select(TableFile.PlaceOf).ToArray();
        if (places.Any(place => !place.IsOfCharacter || s_tested.Place is not { IsOfCharacter: true } tested || tested.File == place.File)) return true;

        s_tested.Missing = places is [var other, ..] ? $" ({kind} {number} belongs to {other.File} alone)" : $" (there is no {kind} {number})";
        return false;
    }

    /// <summary>Like <see cref="Has"/>, for columns in which 0 stands for none.</summary>
    static bool HasOrNone<TTable>(params IEnumerable<int> wanted) => Has<TTable>(wanted.Where(id => id != 0));

    /// <summary>A run of rows: the first id and how many there are.</summary>
    static bool HasRun<TTable>(int first, int count) => Has<TTable>(Enumerable.Range(first, Math.Max(count, 0)));

    static string ConstantValue(MstConstantType constant) => MstConstant.instance.Search((int)constant)?.value ?? "";

    static bool Rises(IEnumerable<int> values) => Neighbours(values).All(pair => pair.First < pair.Second);

    static IEnumerable<(T First, T Second)> Neighbours<T>(IEnumerable<T> values) => values.Zip(values.Skip(1));
}
