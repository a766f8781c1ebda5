namespace Tomoshibi;

/// <summary>
/// A row of a master table. Its public fields are the columns, named as the server names them; a column that the
/// server leaves out stays 0, false or empty. Rows are shared by all readers and never change.
/// </summary>
public abstract class MasterRow<TRow> : IComparable<TRow>
    where TRow : MasterRow<TRow>, new()
{
    // Threads that shared one would find each other's rows.
    [ThreadStatic]
    static TRow? gSearchThunk;

    public int id;

    /// <summary>The row that stands for an id in a binary search, so that searching allocates nothing.</summary>
    internal static TRow SearchThunk(int id)
    {
        var thunk = gSearchThunk ??= new();
        thunk.id = id;
        return thunk;
    }

    public int CompareTo(TRow? other) => id.CompareTo(other!.id);
}
