namespace Tomoshibi;

/// <summary>A record that is kept in arrays sorted by its id.</summary>
public abstract class IdRecord<T> : WireRecord, IComparable<T> where T : IdRecord<T>, new()
{
    static readonly T s_probe = new();

    public long id;

    public int CompareTo(T? other) => other is null ? 1 : id.CompareTo(other.id);

    /// <summary>The one probe for binary searches by id, on the main thread; the next search reuses it.</summary>
    public static T SearchThunk(long id)
    {
        s_probe.id = id;
        return s_probe;
    }
}
