namespace Tomoshibi;

/// <summary>
/// One table of the game's rules, found by id. The server sends the tables at every login; creating a table object
/// makes it the <see cref="instance"/> of its class.
/// </summary>
public abstract class MasterTable<TTable, TRow>
    where TTable : MasterTable<TTable, TRow>
    where TRow : MasterRow<TRow>, new()
{
    protected MasterTable() => instance = (TTable)this;

    /// <summary>The current table: null until the first login, before which no screen reads the rules.</summary>
    public static TTable instance { get; private set; } = null!;

    /// <summary>The rows, ascending by id.</summary>
    public List<TRow> list { get; set; } = [];

    /// <summary>The row with the id, or null.</summary>
    public TRow? Search(int id)
    {
        int index = list.BinarySearch(MasterRow<TRow>.SearchThunk(id));
        return index < 0 ? null : list[index];
    }

    /// <summary>Reads the bytes of a whole table; null when they hold no table.</summary>
    public static TRow[]? Decode(byte[] data) => new MasterRowReader(data).ReadTable<TRow>();
}
