namespace Tomoshibi;

/// <summary>What a menu list shows: its things as the player has filtered and sorted them.</summary>
public abstract class FilterList<T>
{
    public List<T> Items { get; set; } = [];

    public int Count => Items.Count;

    public void Clear() => Items.Clear();

    public abstract T? Search(long id);

    public abstract List<T> Sorting();

    public abstract List<T> Filtering();
}
