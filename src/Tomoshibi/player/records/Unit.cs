namespace Tomoshibi;

/// <summary>A character that a player owns.</summary>
public sealed class Unit : IdRecord<Unit>
{
    public int mst_id;
    public int job_id;
    public int level;
    public int additional_level; // beyond the cap
    public int exp;
    public int favorite_level; // friendship
    public int favorite_exp;
    public int awake_level;
    public int sphere_board_level;
    public int protect;
    public UnitSphereBoardPanel[]? sphere_panels;
    public string? created_at;
    public long weapon; // 0 = none
    public long[]? cloths;
    public long[]? sub_weapons;
    public long[]? sub_cloths;
    public bool is_favorite;
}

/// <summary>An opened panel of a unit's sphere board, with the cells opened on it.</summary>
public sealed class UnitSphereBoardPanel : WireRecord
{
    public int panel_index;
    public int panel_mst_id;
    public int[]? mst_sphere_board_ids; // 0 = none
}
