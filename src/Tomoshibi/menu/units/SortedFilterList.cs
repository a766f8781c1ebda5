namespace Tomoshibi;

/// <summary>
/// A menu list with the player's wishes: what it is sorted by, in which direction, and which kinds it shows. Each page
/// keeps its own among the player's settings.
/// </summary>
/// <param name="all">The filter that hides nothing.</param>
public abstract class SortedFilterList<T, TSort, TFilter>(TSort index, GameSort.OrderType order, TFilter all) : FilterList<T>
    where T : class
    where TSort : struct, Enum
    where TFilter : struct, Enum
{
    readonly (TSort Index, GameSort.OrderType Order, TFilter Filter) _defaults = (index, order, all);

    public TSort Index { get; set; } = index;
    public GameSort.OrderType Order { get; set; } = order;
    public TFilter Filter { get; set; } = all;

    /// <summary>Where the list takes its things from.</summary>
    protected abstract IEnumerable<T> Source { get; }

    public void FlipOrder() => Order = Order == GameSort.OrderType.ASC ? GameSort.OrderType.DESC : GameSort.OrderType.ASC;

    public void LoadUserSetting(string pageName)
    {
        if (pageName.Length == 0) return;

        Index = ToEnum<TSort>(PPlayerPrefs.GetInt(pageName + ":Index", ToInt(_defaults.Index)));
        Order = (GameSort.OrderType)PPlayerPrefs.GetInt(pageName + ":Order", (int)_defaults.Order);
        Filter = ToEnum<TFilter>(PPlayerPrefs.GetInt(pageName + ":Filter", ToInt(_defaults.Filter)) & ToInt(_defaults.Filter));
    }

    public void SaveUserSetting(string pageName)
    {
        if (pageName.Length == 0) return;

        PPlayerPrefs.SetInt(pageName + ":Index", ToInt(Index));
        PPlayerPrefs.SetInt(pageName + ":Order", (int)Order);
        PPlayerPrefs.SetInt(pageName + ":Filter", ToInt(Filter));
        PPlayerPrefs.Save();
    }

    public override T? Search(long id) => Items.Find(item => IdOf(item) == id);

    /// <summary>Takes the things anew, as far as the filter lets them through.</summary>
    public override List<T> Filtering() => Items = [.. Source.Where(Passes)];

    /// <summary>An unknown sort type leaves the list in its order.</summary>
    public override List<T> Sorting()
    {
        if (Key is not { } key) return Items;

        var sorted = Order == GameSort.OrderType.ASC ? Items.OrderBy(key) : Items.OrderByDescending(key);
        return Items = [.. ThenBy(sorted)];
    }

    public List<T> Sorting(IEnumerable<T> items)
    {
        Items = [.. items];
        return Sorting();
    }

    protected abstract long IdOf(T item);

    protected abstract bool Passes(T item);

    /// <summary>What the list is sorted by, as a number; null for an unknown <see cref="Index"/>.</summary>
    protected abstract Func<T, long>? Key { get; }

    /// <summary>The order among equals, whatever the direction.</summary>
    protected abstract IEnumerable<T> ThenBy(IOrderedEnumerable<T> sorted);

    protected static long TimeOf(string? createdAt) => TimeManager.TryRead(createdAt, out var time) ? time.Ticks : 0;

    static int ToInt<TEnum>(TEnum value) where TEnum : struct, Enum => Convert.ToInt32(value);

    static TEnum ToEnum<TEnum>(int value) where TEnum : struct, Enum => (TEnum)Enum.ToObject(typeof(TEnum), value);
}
