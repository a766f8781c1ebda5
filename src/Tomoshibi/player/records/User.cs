namespace Tomoshibi;

/// <summary>A player's profile: currencies, action and battle points, possession limits and price tables.</summary>
public sealed class User : IdRecord<User>
{
    public string? name;
    public int level;
    public int exp;
    public int vel; // premium stones, paid and free together
    public int valuablevel; // the paid part of them
    public int zec; // gold
    public int friend_point;
    public int action_point; // as counted at last_action_point_at
    public int battle_point; // as counted at last_battle_point_at
    public string? last_action_point_at;
    public string? upd_action_point_at; // a new value tells the header to count again
    public string? last_battle_point_at;
    public string? upd_battle_point_at;
    public int max_action_point;
    public int max_battle_point;
    public long leader_unit_id;
    public Unit? leader_unit;
    public int additional_unit; // possession slots bought
    public int additional_equipment;
    public int action_point_recovery_vel; // stones that a full recovery costs
    public int battle_point_recovery_vel;
    public int action_point_recover_interval; // seconds a point
    public int battle_point_recover_interval;
    public string? comment;
    public int past_ranking;
    public string? logged_in_at;
    public FusionEquipmentTax[]? fusion_equipment_taxs;
    public string? evolve_equipment_coeficent_tax; // a decimal number
    public FusionEquipmentTax[]? evolve_equipment_taxs;
    public RateByGrade[]? sphere_boards_usegoldcoin_gradebyrates;
    public RateByGrade[]? sphere_boards_useelec_gradebyrates;
    public RateByGrade[]? sphere_boards_usecrystal_gradebyrates;
    public int[]? usericon_list;
    public int selected_usericon; // also picks the texts of the local notifications
    public int battle_change_cool_time;
    public string? last_quest_start_at;
    public int is_tutorial_end;
    public int tutorial_progress;
    public string? save_hash; // of the battle that the server holds as interrupted
    public int switching_time; // hour at which the server's day changes
}

/// <summary>The gold that enhancing or evolving a card of one rarity costs.</summary>
public sealed class FusionEquipmentTax : WireRecord
{
    public int rarity;
    public int tax;
}

/// <summary>The factor on a sphere-board price for units of one grade.</summary>
public sealed class RateByGrade : WireRecord
{
    public int grade;
    public float rate;
}

/// <summary>The points that a recovery fills: action points for quests, battle points for the arena.</summary>
public enum UserRecoveryType { None, AP, BP }
