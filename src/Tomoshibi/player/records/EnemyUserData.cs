/*
 * Describes an arena opponent as received from the server: the user's figures, the leader unit,
 * and the weapon and clothes nested inside that unit. Worn equipment is given by master id and
 * level, not as a link to an owned item.
 */
namespace Tomoshibi;

/// <summary>The opponent of an arena match.</summary>
public sealed class EnemyUserData : IdRecord<EnemyUserData>
{
    public string? name;
    public int selected_usericon;
    public int level;
    public int exp;
    public int action_point;
    public int arena_point;
    public QuestFriendUserUnitData? leader_unit;
    /// <summary>
    /// Kept as text; nothing here parses it.
    /// </summary>
    public string? logged_in_at;
}

/// <summary>Another player's unit with the master ids of what it wears.</summary>
public sealed class QuestFriendUserUnitData : IdRecord<QuestFriendUserUnitData>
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
    /// <summary>
    /// Null when the answer names no weapon.
    /// </summary>
    public QuestFriendUserUnitWeaponData? weapon;
    public QuestFriendUserUnitClothData[]? cloths;
}

public sealed class QuestFriendUserUnitWeaponData : WireRecord
{
    public int mst_id;
    public int level;
    public int exp;
}

public sealed class QuestFriendUserUnitClothData : WireRecord
{
    public int mst_id;
    public int level;
    public int exp;
}
