namespace Tomoshibi;

/// <summary>The row chosen in a list, by its place and its id; -1 for none.</summary>
public sealed class SelectListItem
{
    public long ID { get; set; }
    public int Index { get; set; }

    public void Clear() => Set(-1, -1);

    public void Set(long id, int index) => (ID, Index) = (id, index);
}
