namespace Tomoshibi;

/// <summary>One unit's entry in a battle: all that is needed to build it and its stats without the player's records.</summary>
public sealed class GameEntryUnit : EntryUnit
{
    public int uniqueId; // finds the unit again in a resumed battle
    public int hp;
    public int maxHp;
    public int unit_mst_id;
    public int supportchar_mst_id;
    public int unit_level;
    public int unit_exp;
    public int favorite_level;
    public int favorite_exp;
    public int job_mst_id;
    public int weapon_mst_id;
    public int weapon_level;
    public int[]? cloth_mst_ids;
    public int[]? cloth_levels;
    public int[]? head_mst_ids;
    public int[]? head_levels;
    public int[]? accessory_mst_ids;
    public int[]? accessory_levels;
    public int shield_mst_id;
    public int shield_level;
    public int[]? sub_weapon_mst_ids;
    public int[]? sub_weapon_levels;
    public int[]? sub_avatar_mst_ids;
    public int[]? sub_avatar_levels;
    public int[]? memoria_mst_ids;
    public int[]? memoria_levels;
    public bool isPlayerSide;
    public bool isFriendUnit;
    public bool isSupportUnit;
    public int posIdx;
    public int posX;
    public int posZ;

    // Summed from the sphere board.
    public int add_attack;
    public int add_damage;
    public int add_critical_chance;
    public int add_critical_damage;
    public int add_defense;
    public int add_resistance;
    public int add_counter_chance;
    public int add_hp;
    public int add_agility;
    public int add_doubleattack_chance;

    // Levels above the first: of the normal attack and the two skills.
    public int add_skill_level_n;
    public int add_skill_level_a;
    public int add_skill_level_b;

    /// <summary>Only the party's substitute, who waits to be swapped in, stands off the grid.</summary>
    public bool isSupporter => posX == 0;

    /// <summary>Finds the models of what the unit wears and carries.</summary>
    public void MstLookUp()
    {
        if (MstWeapon.instance.Search(weapon_mst_id) is { } weapon) (weaponType, weaponId) = (weapon.weaponType, weapon.modelId);
        if (MstJob.instance.Search(job_mst_id) is { } job) jobMotionType = job.jobMotionType;
        clothIds = ModelsOf(cloth_mst_ids);
        headIds = ModelsOf(head_mst_ids);
        accessoryIds = ModelsOf(accessory_mst_ids);
        if (MstAvatar.instance.Search(shield_mst_id) is { } shield) shieldId = shield.avatarId;
    }

    static int[] ModelsOf(int[]? pieces) =>
    [
        .. (pieces ?? []).Select(MstAvatar.instance.Search).OfType<MstAvatar.Param>()
            .SelectMany(row => (int[])[row.avatarId, row.avatarId2]).Where(model => model != 0),
    ];
}
