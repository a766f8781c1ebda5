/*
 * Chooses the one skill that plays next. _FireSkill tries the support character's requests, then
 * the player's reservations, then, outside TYPE1, a ready first skill of either side, and last a
 * weighted draw for the side whose turn it is. It returns a routine that has not started yet,
 * while a request or reservation is already used up, so the caller must run what it gets. The
 * instance lists are scratch space, refilled by each search.
 */
namespace Tomoshibi;

// Which skill fires next. The player's wishes come first.
public sealed partial class NormalGameWave
{
    // How likely a side is to choose what it needs.
    const int SKILL_WEIGHT_RESURRECTION = 5;
    const int SKILL_WEIGHT_HEALING = 4;
    const int SKILL_WEIGHT_CURE = 3;
    const int SKILL_WEIGHT_DISPEL = 3;
    const int SKILL_WEIGHT_STATUSUP = 2;
    const int SKILL_WEIGHT_ATTACK = 1;

    /// <summary>
    /// Each row holds a weight, a test of the skill and a test of the side's need. A skill may fit
    /// several rows; status-up and attack skills count as needed at all times.
    /// </summary>
    static readonly SkillKind[] s_skillKinds =
    [
        new(SKILL_WEIGHT_RESURRECTION, static attack => attack.isResurrection, static side => side.Exists(static unit => unit.isDead)),
        new(SKILL_WEIGHT_HEALING, static attack => attack.isHealing, static side => side.Exists(static unit => unit.hp < unit.maxHP / 2)),
        new(SKILL_WEIGHT_CURE, static attack => attack.isCure, static side => side.Exists(static unit => Suffers(unit, BuffType.State))),
        new(SKILL_WEIGHT_DISPEL, static attack => attack.isDispel, static side => side.Exists(static unit => Suffers(unit, BuffType.Bad))),
        new(SKILL_WEIGHT_STATUSUP, static attack => attack.isStatusUp, static _ => true),
        new(SKILL_WEIGHT_ATTACK, static attack => attack.isAttack, static _ => true),
    ];

    // Ready first skills, by cooldown: what has waited longest comes first.
    readonly List<float> skillsearch_cooldown = [];
    /// <summary>
    /// Parallel to skillsearch_cooldown: the same index means the same unit, so both must change
    /// together.
    /// </summary>
    readonly List<UnitController> skillsearch_unit = [];

    readonly List<SkillReserveData> m_Candidates = [];

    static bool IsType1 => GameController.instance?.m_BattleMode == GameController.BATTLEMODE.TYPE1;

    static bool UseAutoSkill => StageInterfaceController.instance?.UseAutoSkill() ?? true;

    /// <summary>Takes the next skill that is due.</summary>
    /// <param name="fireAutoSkill">Skills may fire by themselves in this step.</param>
    /// <param name="playerSkillTurn">Whose turn that is.</param>
    /// <returns>The skill to wait for, or null.</returns>
    IEnumerator? _FireSkill(bool fireAutoSkill, bool playerSkillTurn)
    {
        if (TakeServantRequest() is > 0 and var servantSkill) return DoServantSkill(servantSkill);
        if (UserSkillReserveData() is { unit: not null } wish) return Fire(wish);
        if (!IsType1 && LongestReadySkill1() is { } unit) return Fire(new(unit, 0));
        if (!fireAutoSkill || (playerSkillTurn ? PlayersCoolDown : EnemiesCoolDown) > 0) return null;
        if (IsType1 && playerSkillTurn && !UseAutoSkill) return null;

        // First skills join the draw only in TYPE1; in other modes LongestReadySkill1 has already
        // had its chance above.
        return Fire(PickUpAutoSkill(fSkill1: IsType1, fSkill2: true, playerSkillTurn ? Players : Enemies));
    }

    IEnumerator? Fire(SkillReserveData skill) => skill.unit is null
        ? null
        : DoAttack(skill.id == 0 ? UnitController.AttackMode.Skill1 : UnitController.AttackMode.Skill2, skill.unit);

    /// <summary>
    /// A second skill holds back its whole side in all modes, a first skill only in TYPE1.
    /// </summary>
    void StartTeamCooldown(UnitController.AttackMode amode, UnitController atkUnit)
    {
        if (amode != UnitController.AttackMode.Skill2 && !(IsType1 && amode == UnitController.AttackMode.Skill1)) return;

        if (atkUnit.entryUnit.isPlayerSide) PlayersCoolDown = TEAMCOOLTIME;
        else EnemiesCoolDown = TEAMCOOLTIME;
    }

    UnitController? LongestReadySkill1()
    {
        skillsearch_cooldown.Clear();
        skillsearch_unit.Clear();
        ShrinkReservoir();
        // A waiting reservation keeps the player's other first skills from firing by themselves;
        // the enemies are entered regardless.
        if (m_SkillReservoir[0].unit is null && UseAutoSkill)
        {
            var pupil = BattleTutorialController.Instance?.Pupil;
            foreach (var unit in Players)
                if (unit != pupil) Enter(unit);
        }

        foreach (var unit in Enemies) Enter(unit);
        return skillsearch_unit.Count > 0 ? skillsearch_unit[0] : null;

        void Enter(UnitController unit)
        {
            if (!new SkillReserveData(unit, 0).IsReady) return;

            // A value not found gives the complement of its place: for -1 in [-2, -0.5] the search
            // returns -2, and ~-2 is 1. The most negative cooldown thus stays first.
            var place = skillsearch_cooldown.BinarySearch(unit.skill1CoolDown);
            if (place < 0) place = ~place;
            skillsearch_cooldown.Insert(place, unit.skill1CoolDown);
            skillsearch_unit.Insert(place, unit);
        }
    }

    /// <summary>Draws one of a side's ready skills by what the side needs.</summary>
    SkillReserveData PickUpAutoSkill(bool fSkill1, bool fSkill2, List<UnitController> offensiveUnits)
    {
        m_Candidates.Clear();
        foreach (var unit in offensiveUnits)
        {
            if (fSkill1 && new SkillReserveData(unit, 0) is { IsReady: true } skill1) m_Candidates.Add(skill1);
            if (fSkill2 && new SkillReserveData(unit, 1) is { IsReady: true } skill2) m_Candidates.Add(skill2);
        }

        var weights = 0;
        foreach (var kind in s_skillKinds) weights += WeightOf(kind, offensiveUnits);
        if (weights == 0) return default;

        // With healing (4) and attack (1) as the only weights, the total is 5: rolls 0 to 3 give
        // healing, 4 gives attack. A kind of weight 0 subtracts nothing and can't be drawn.
        var roll = Runtime.Random.Next(weights);
        foreach (var kind in s_skillKinds)
        {
            roll -= WeightOf(kind, offensiveUnits);
            if (roll < 0) return Draw(kind);
        }

        return default;
    }

    /// <summary>0 for what the side doesn't need or can't do.</summary>
    int WeightOf(SkillKind kind, List<UnitController> side) => kind.IsNeeded(side) && CountOf(kind) > 0 ? kind.Weight : 0;

    int CountOf(SkillKind kind)
    {
        var count = 0;
        foreach (var candidate in m_Candidates)
            if (kind.Fits(candidate.Attack!)) count++;
        return count;
    }

    /// <summary>
    /// Needs at least one fitting candidate, which a weight above 0 ensures. The index counts down
    /// on fitting ones only, so each of them has the same chance.
    /// </summary>
    SkillReserveData Draw(SkillKind kind)
    {
        var index = Runtime.Random.Next(CountOf(kind));
        foreach (var candidate in m_Candidates)
            if (kind.Fits(candidate.Attack!) && index-- == 0) return candidate;
        return default;
    }

    static bool Suffers(UnitController unit, BuffType type)
    {
        foreach (var buff in unit.GetCurrentBuff())
            if (buff.buffType == type) return true;
        return false;
    }

    sealed record SkillKind(int Weight, Func<UnitController.AttackData, bool> Fits, Func<List<UnitController>, bool> IsNeeded);
}
