namespace Tomoshibi;

public abstract partial class UnitController
{
    // How often each kind of value was used since the counts were cleared. Buffs that last a number of uses go by it.
    readonly int[] m_BuffCounts = new int[BuffFeed.KindCount];
    readonly int[] m_BuffValues = new int[BuffFeed.KindCount];

    /// <summary>A double attack follows the current normal attack.</summary>
    public bool isDoubleAttack { get; set; }

    /// <summary>The unit counters after the current attack.</summary>
    public bool isCounterAttack { get; set; }

    public int maxHP { get; set; }
    public int hp { get; set; }
    public int dexterity { get; set; }
    public int fortitude { get; set; }
    public int reflexes { get; set; }
    public int luck { get; set; }
    public int charisma { get; set; }
    public int sanity { get; set; }

    // Summed from what the unit wears.
    public int accessoryAddMaxHP { get; set; }
    public int accessoryAddAgility { get; set; }
    public int accessoryAddCriticalAttackRate { get; set; }
    public int accessoryAddDoubleAttackRate { get; set; }
    public int accessoryAddSmashAttackRate { get; set; }
    public int accessoryAddAttackPhysical { get; set; }
    public int accessoryAddAttackMagic { get; set; }
    public int accessoryAddGuardRate { get; set; }
    public int accessoryAddCounterRate { get; set; }
    public int accessoryAddDefensePhysical { get; set; }
    public int accessoryAddDefenseMagic { get; set; }
    public int accessoryAddCriticalDamage { get; set; }
    public int accessoryAddSmashDamage { get; set; }
    public int accessoryAddExtraDamage { get; set; }

    // Without buffs.
    public int baseAgility { get; set; }
    public int baseAttackPhysical { get; set; }
    public int baseAttackMagic { get; set; }
    public int baseDefensePhysical { get; set; }
    public int baseDefenseMagic { get; set; }
    public int baseCounterRate { get; set; }
    public int baseSkill1CoolDown { get; set; } // seconds
    public int baseSkill2CoolDown { get; set; }

    /// <summary>Seconds until the skill is ready; they run on below 0.</summary>
    public float skill1CoolDown { get; set; }
    public float skill2CoolDown { get; set; }

    /// <summary>Drawn anew each turn and added to the agility.</summary>
    public int turnAgility { get; set; }

    /// <summary>The turn gauge: the unit acts at 100.</summary>
    public int vitality { get; set; }

    /// <summary>Decides between units that would act at the same time.</summary>
    public int random { get; set; }

    public int attackPhysical => WithGain(baseAttackPhysical, BuffKind.BuffAddAttackGainPhysical);
    public int attackMagic => WithGain(baseAttackMagic, BuffKind.BuffAddAttackGainMagic);
    public int defensePhysical => WithGain(baseDefensePhysical, BuffKind.BuffAddDefenseGainPhysical);
    public int defenseMagic => WithGain(baseDefenseMagic, BuffKind.BuffAddDefenseGainMagic);
    public int agility => baseAgility + Math.Max(0, turnAgility + UseNet(BuffKind.BuffAddAgility) - Use(BuffKind.DebuffCapture));

    /// <summary>The unit can't act.</summary>
    public bool isFreeze => isDead || Uses(BuffKind.DebuffFreeze) || Uses(BuffKind.DebuffElectric) || Uses(BuffKind.DebuffSleep)
        || Uses(BuffKind.DebuffPetrifaction) || Uses(BuffKind.DebuffStun) || Uses(BuffKind.DebuffParalysis) || Uses(BuffKind.DebuffCharm);

    // The properties with an underscore only read: they count no use of a buff.
    public int _Agility => baseAgility + Math.Max(0, turnAgility + Net(BuffKind.BuffAddAgility) - ValueOf(BuffKind.DebuffCapture));
    public int _CounterRate => baseCounterRate + Net(BuffKind.BuffAddCounterRate);

    /// <inheritdoc cref="isFreeze"/>
    public bool _IsFreeze => isDead || Has(BuffKind.DebuffFreeze) || Has(BuffKind.DebuffElectric) || Has(BuffKind.DebuffSleep)
        || Has(BuffKind.DebuffPetrifaction) || Has(BuffKind.DebuffStun) || Has(BuffKind.DebuffParalysis) || Has(BuffKind.DebuffCharm);

    /// <summary>The unit can't use skills.</summary>
    public bool _IsSilence => _IsFreeze || Has(BuffKind.DebuffSilence);

    /// <summary>The sum of the unit's buffs of a kind, without counting a use.</summary>
    public int ValueOf(BuffKind kind) => m_BuffValues[(int)kind];

    public bool Has(BuffKind kind) => ValueOf(kind) != 0;

    /// <summary>A buff less its debuff.</summary>
    public int Net(BuffKind buff) => ValueOf(buff) - ValueOf(buff + BuffFeed.TwinOffset);

    /// <summary>Forgets how often the buffs were used; each attack counts anew.</summary>
    public void ResetBuffCount() => Array.Clear(m_BuffCounts);

    /// <summary>Reads a value where it takes effect: that counts as a use.</summary>
    int Use(BuffKind kind)
    {
        m_BuffCounts[(int)kind]++;
        return m_BuffValues[(int)kind];
    }

    bool Uses(BuffKind kind) => Use(kind) != 0;

    int UseNet(BuffKind buff) => Use(buff) - Use(buff + BuffFeed.TwinOffset);

    /// <summary>For attacks that are neither physical nor magic.</summary>
    int UseLargerNet(BuffKind one, BuffKind other) => Math.Max(Use(one), Use(other))
        - Math.Max(Use(one + BuffFeed.TwinOffset), Use(other + BuffFeed.TwinOffset));

    int WithGain(int value, BuffKind gain) => (int)((long)value * (100 + UseNet(gain)) / 100);
}
