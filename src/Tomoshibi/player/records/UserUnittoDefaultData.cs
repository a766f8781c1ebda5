namespace Tomoshibi;

/// <summary>A party unit as it stands after a quest.</summary>
public sealed class UserUnittoDefaultData : IdRecord<UserUnittoDefaultData>
{
    public int mst_id;
    public int job_id;
    public int level;
    public int additional_level;
    public int exp;
    public int favorite_level;
    public int favorite_exp;
    public int protect;
    public UnitSphereBoardPanel[]? sphere_panels;
    public string? created_at;
}
