namespace Tomoshibi;

/// <summary>An owned memoria card; its master row is in <c>MstEquipment</c>. Cards that are only shown have id 0.</summary>
public sealed class Memorial : IdRecord<Memorial>
{
    public int mst_id;
    public int level;
    public int exp;
    public int protect;
    public string? created_at;
}
