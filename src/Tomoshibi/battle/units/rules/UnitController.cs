namespace Tomoshibi;

/// <summary>
/// One fighter of a battle: its stats, attacks and conditions, and the rules by which it acts. It needs no model: without one
/// nothing is seen, and all else happens as ever.
/// </summary>
public abstract partial class UnitController : UnitControllerBridge
{
    public enum WaveState { Idle, InBattle, Retire }

    /// <summary>A unit's gauges show from its first wave on.</summary>
    public WaveState waveState { get; set; }

    /// <summary>From the feet to above the head, where its plate hangs.</summary>
    public float HeadHeight => mstUnit.uiModelSizeOffset * modelSize;

    public GameEntryUnit entryUnit { get; set; } = new();
    public Material? cutinBossMaterial { get; set; }

    public MstUnit.Param mstUnit { get; set; } = new();
    public MstJob.Param mstJob { get; set; } = new();
    public MstWeapon.Param mstWeapon { get; set; } = new();
    public MstUnitText.Param? mstUnitText { get; set; }
    public MstSupportchar.Param? mstSupportchar { get; set; }
    public MstTargetRule.Param mstTargetRule { get; set; } = new();
    public MstAvatar.Param[] mstCloths { get; set; } = [];
    public MstAvatar.Param[] mstHeads { get; set; } = [];
    public MstAvatar.Param[] mstAccessoris { get; set; } = [];
    public MstAvatar.Param? mstShield { get; set; }

    public MstUnitAttackSet.Param mstUnitAttackSet { get; set; } = new();
    public MstUnitAttack.Param? mstUnitAttackNormalAttack { get; set; }
    public MstUnitAttack.Param? mstUnitAttackNormalCritical { get; set; }
    public MstUnitAttack.Param? mstUnitAttackDoubleAttack { get; set; }
    public MstUnitAttack.Param? mstUnitAttackDoubleCritical { get; set; }
    public MstUnitAttack.Param? mstUnitAttackCounterAttack { get; set; }
    public MstUnitAttack.Param? mstUnitAttackCounterCritical { get; set; }
    public MstUnitAttack.Param? mstUnitAttackSkill1 { get; set; }
    public MstUnitAttack.Param? mstUnitAttackSkill2 { get; set; }
    public AttackData? normalAttack { get; set; }
    public AttackData? normalCritical { get; set; }
    public AttackData? doubleAttack { get; set; }
    public AttackData? doubleCritical { get; set; }
    public AttackData? counterAttack { get; set; }
    public AttackData? counterCritical { get; set; }
    public AttackData? skill1Attack { get; set; }
    public AttackData? skill2Attack { get; set; }

    public PassiveSkillData[] passiveSkills { get; set; } = [];
    public UnitTag[] tags { get; set; } = [];
    public MstUnitTagGroup.Param[] unitTags { get; set; } = [];

    public UnitScoreBoard unitScoreBoard { get; } = new();

    public bool isDead => hp < 1 || state == State.Dead;

    public CurrentAttack? GetCurrentAttack() => m_CurrentAttack;

    public List<BuffData> GetCurrentBuff() => m_CurrentBuff;

    protected override void OnCreated()
    {
        base.OnCreated();
        waveState = WaveState.Idle;
    }
}
