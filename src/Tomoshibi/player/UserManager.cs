using System.Globalization;

namespace Tomoshibi;

/// <summary>
/// The rules of the player's profile: the points as they stand now, the currencies as the headers show them, the
/// possession limits and the player's level.
/// </summary>
public static class UserManager
{
    const int MaxStonesShown = 999999;
    const int MaxZecShown = 99999999;
    const string InfomationIdKey = "KEY_INFOMATION_ID";

    static ServerTime s_lastActionPointAt;
    static ServerTime s_lastBattlePointAt;

    /// <summary>Action points now. More than the maximum, as after a refill, stay until they are used.</summary>
    public static int ActionPoint => Player.GetUser() is not { } user ? 0
        : user.action_point >= user.max_action_point ? user.action_point
        : Recovered(user.action_point, user.max_action_point, user.action_point_recover_interval, LastActionPointAt);

    /// <summary>Battle points now, never above the maximum.</summary>
    public static int BattlePoint => Player.GetUser() is not { } user ? 0
        : Recovered(user.battle_point, user.max_battle_point, user.battle_point_recover_interval, LastBattlePointAt);

    /// <summary>When the server counted the points; the recovery since then is up to the player's clock.</summary>
    public static DateTime LastActionPointAt => s_lastActionPointAt.Read(Player.GetUser()?.last_action_point_at);

    /// <inheritdoc cref="LastActionPointAt"/>
    public static DateTime LastBattlePointAt => s_lastBattlePointAt.Read(Player.GetUser()?.last_battle_point_at);

    public static int Format_AllStone => Math.Min(Player.GetUser()?.vel ?? 0, MaxStonesShown);

    public static int Format_ChargeStone => Math.Min(Player.GetUser()?.valuablevel ?? 0, MaxStonesShown);

    public static int Format_FreeStone =>
        Player.GetUser() is { } user ? Math.Min(user.vel - user.valuablevel, MaxStonesShown) : 0;

    public static int Format_Zec => Math.Min(Player.GetUser()?.zec ?? 0, MaxZecShown);

    public static int SummonTicket => ItemManager.GetGachaTicketAmount();

    /// <summary>Keeps the number that support asks for when the player writes to it.</summary>
    public static void SetInfomationId(long id)
    {
        PPlayerPrefs.SetString(InfomationIdKey, id.ToString(CultureInfo.InvariantCulture));
        PPlayerPrefs.Save();
    }

    public static string GetInfomationId() => PPlayerPrefs.GetString(InfomationIdKey, "");

    public static UserParty? GetPartyData(PartyType type) => Player.TeamData?.ElementAtOrDefault((int)type - 1);

    /// <summary>The unit that stands for the player.</summary>
    public static Unit? GetFavoriteUnit() =>
        Player.GetUser() is { leader_unit_id: > 0 } user ? UnitManager.GetUnit(user.leader_unit_id) : null;

    // Equipment and memoria cards share one limit.

    public static int GetDefaultEquipmentPossession() => MstConstant.Int(MstConstantType.EQUIP_SPACE_DEFAULT_SIZE);

    public static int GetDefaultMemoriaPossession() => GetDefaultEquipmentPossession();

    public static int GetLimitEquipmentPossession() => MstConstant.Int(MstConstantType.EQUIP_SPACE_MAX_SIZE);

    public static int GetLimitMemoriaPossession() => GetLimitEquipmentPossession();

    public static int GetAdditionalEquipmentPossessionPerPurchase() =>
        MstConstant.Int(MstConstantType.EQUIP_SPACE_ADDITIONAL_PER_PURCHASE);

    public static int GetAdditionalMemoriaPossessionPerPurchase() => GetAdditionalEquipmentPossessionPerPurchase();

    public static int GetConsumeVelPerEquipSpaceAdditional() =>
        MstConstant.Int(MstConstantType.CONSUME_VEL_PER_EQUIP_SPACE_ADDITIONAL);

    public static int GetConsumeVelPerMemoriaSpaceAdditional() => GetConsumeVelPerEquipSpaceAdditional();

    public static int GetMaxEquipmentPossession() =>
        GetDefaultEquipmentPossession() + (Player.GetUser()?.additional_equipment ?? 0);

    public static int GetMaxMemoriaPossession() => GetMaxEquipmentPossession();

    /// <summary>What a small, a middle and a large quartz cost to use.</summary>
    public static int[] GetEnhanceQuartzCostArray() =>
    [
        MstConstant.Int(MstConstantType.UNIT_ENHANCE_QUARTZ_COST_SMALL),
        MstConstant.Int(MstConstantType.UNIT_ENHANCE_QUARTZ_COST_MIDDLE),
        MstConstant.Int(MstConstantType.UNIT_ENHANCE_QUARTZ_COST_LARGE),
    ];

    public static int GetEnhanceCoefficientCost() => MstConstant.Int(MstConstantType.UNIT_ENHANCE_COEFFICIENT_COST);

    /// <summary>The gold for feeding quartz to a unit: by their size, and dearer the higher the unit's level.</summary>
    public static int GetEnhanceCost(Unit unit, IReadOnlyCollection<MstItem.Param> quartz)
    {
        var prices = GetEnhanceQuartzCostArray();
        var sum = quartz.Sum(piece => prices[piece.param3 - 1]) * GetEnhanceCoefficientCost();
        return (int)(sum * ((unit.level - 1) * 0.1 + 1.0));
    }

    public static int GetDummyWorldID() => MstConstant.Int(MstConstantType.DUMMY_WORLD_ID);

    public static float GetBattleCooldownAttackPerAttack() =>
        MstConstant.Float(MstConstantType.BATTLE_RATECOOLTIME_A_ATTACK_PER_ATTACK);

    public static float GetBattleCooldownAttackPerTarget() =>
        MstConstant.Float(MstConstantType.BATTLE_RATECOOLTIME_A_ATTACK_PER_TARGET);

    public static float GetBattleCooldownAttackPerHit() =>
        MstConstant.Float(MstConstantType.BATTLE_RATECOOLTIME_A_ATTACK_PER_HIT);

    public static float GetBattleCooldownDamagePerAttack() =>
        MstConstant.Float(MstConstantType.BATTLE_RATECOOLTIME_A_DAMAGE_PER_ATTACK);

    public static float GetBattleCooldownDamagePerHit() =>
        MstConstant.Float(MstConstantType.BATTLE_RATECOOLTIME_A_DAMAGE_PER_HIT);

    public static int GetBattleArenaTimelimit() => MstConstant.Int(MstConstantType.BATTLE_ARENA_TIMELIMIT);

    public static int GetBattleTutorialStandardMessageID() =>
        MstConstant.Int(MstConstantType.BATTLE_TUTORIAL_STANDARD_MESSAGE_ID);

    public static MstUserLevelExp.Param? _GetTargetExpTable(int level) => MstUserLevelExp.instance.list.AtLevel(level);

    public static int GetTargetLevelExp(int level) => _GetTargetExpTable(level)?.exp ?? 0;

    public static int GetNextTableExp(int level) => MstUserLevelExp.instance.list.SpanOf(level);

    public static int GetMaxLevel() => MstUserLevelExp.instance?.list.Count ?? 1;

    public static ExpData GetLevelAndNextExp(int exp)
    {
        var stand = MstUserLevelExp.instance.list.StandOf(exp, GetMaxLevel());
        if (stand.Level == stand.MaxLevel) Log.Info("***** over user exp table");
        return stand;
    }

    // A clock behind the server's takes points away, but never more than there are.
    static int Recovered(int points, int max, int interval, DateTime since)
    {
        if (interval <= 0 || since == default) return Math.Min(points, max);

        var gained = Math.Truncate((Time.LocalNow - since).TotalSeconds / interval);
        return (int)Math.Clamp(points + gained, 0, max);
    }

    /// <summary>A time of the server that headers ask for every frame; only a new text is parsed.</summary>
    struct ServerTime
    {
        string? text;
        DateTime time;

        public DateTime Read(string? newText)
        {
            if (newText == text) return time;

            text = newText;
            TimeManager.TryRead(text, out time);
            return time;
        }
    }
}
