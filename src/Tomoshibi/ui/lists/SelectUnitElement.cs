namespace Tomoshibi;

/// <summary>The unit chosen in a list, by its place and its ids.</summary>
public sealed class SelectUnitElement
{
    public int index = -1;
    public long id;
    public int mst_id;
    public bool is_favorite;

    /// <summary>The player owns what is chosen.</summary>
    public bool IsMaterialized => id > 0 && mst_id > 0;

    public void Set(int index, Unit unit) => Set(index, unit.id, unit.mst_id);

    public void Set(int index, long unit_id, int mst_id) => (this.index, id, this.mst_id) = (index, unit_id, mst_id);
}
