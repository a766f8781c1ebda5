namespace Tomoshibi;

// The skills that the player has asked for.
public sealed partial class NormalGameWave
{
    // The oldest first.
    readonly SkillReserveData[] m_SkillReservoir = new SkillReserveData[3];
    readonly int[] m_ServantRequests = new int[3];

    // The support character's skills asked for: 0 for none, else a number that tells the order.
    public int RequestFireServantSkill1 { get => m_ServantRequests[0]; set => m_ServantRequests[0] = value; }
    public int RequestFireServantSkill2 { get => m_ServantRequests[1]; set => m_ServantRequests[1] = value; }
    public int RequestFireServantSkill3 { get => m_ServantRequests[2]; set => m_ServantRequests[2] = value; }

    /// <summary>Reserves a unit's skill, or takes the reservation back. A fourth one pushes the oldest out.</summary>
    /// <param name="id">0 for the first skill, else the second.</param>
    public void SkillRsvrSet(UnitController uc, int id)
    {
        if (SkillRsvrIndex(uc, id) is >= 0 and var index)
        {
            m_SkillReservoir[index] = default;
            ShrinkReservoir();
            return;
        }

        var free = Array.FindIndex(m_SkillReservoir, static slot => slot.unit is null);
        if (free < 0)
        {
            free = m_SkillReservoir.Length - 1;
            Array.Copy(m_SkillReservoir, 1, m_SkillReservoir, 0, free);
        }

        m_SkillReservoir[free] = new(uc, id);
    }

    /// <summary>The place in the queue, from 0; -1 when the skill is not reserved.</summary>
    public int SkillRsvrIndex(UnitController? uc, int id)
    {
        ShrinkReservoir();
        return uc is null ? -1 : Array.IndexOf(m_SkillReservoir, new(uc, id));
    }

    public void DropReservations() => Array.Clear(m_SkillReservoir);

    /// <summary>Drops those who can't use skills; the rest move up.</summary>
    void ShrinkReservoir()
    {
        var count = 0;
        foreach (var slot in m_SkillReservoir)
            if (slot.unit is { _IsSilence: false }) m_SkillReservoir[count++] = slot;
        Array.Clear(m_SkillReservoir, count, m_SkillReservoir.Length - count);
    }

    /// <summary>Takes the oldest reservation once its skill is ready.</summary>
    SkillReserveData UserSkillReserveData()
    {
        if (IsType1 && PlayersCoolDown > 0) return default;

        ShrinkReservoir();
        var oldest = m_SkillReservoir[0];
        if (oldest.unit is null || oldest.CoolDown > 0) return default;

        m_SkillReservoir[0] = default;
        return oldest;
    }

    /// <summary>Takes the oldest request for one of the support character's skills, and pays for it.</summary>
    /// <returns>The skill, 1 to 3, or 0.</returns>
    int TakeServantRequest()
    {
        if (Field.gameInfo?.supportUnit is not { } support) return 0;

        DropUnpaidRequests(support);
        var skill = -1;
        for (var i = 0; i < m_ServantRequests.Length; i++)
            if (m_ServantRequests[i] > 0 && (skill < 0 || m_ServantRequests[i] < m_ServantRequests[skill])) skill = i;
        if (skill < 0) return 0;

        m_ServantRequests[skill] = 0;
        Field.UseServantCost(CostOf(support, skill));
        DropUnpaidRequests(support);
        return skill + 1;
    }

    void DropUnpaidRequests(SupportInfo support)
    {
        for (var i = 0; i < m_ServantRequests.Length; i++)
            if (Field.GetServantCost() < CostOf(support, i)) m_ServantRequests[i] = 0;
    }

    static int CostOf(SupportInfo support, int skill) => skill switch
    {
        0 => support.skill1_cost,
        1 => support.skill2_cost,
        _ => support.skill3_cost,
    };

    /// <param name="id">0 for the first skill, else the second.</param>
    readonly record struct SkillReserveData(UnitController? unit, int id)
    {
        public UnitController.AttackData? Attack => id == 0 ? unit?.skill1Attack : unit?.skill2Attack;

        public float CoolDown => id == 0 ? unit!.skill1CoolDown : unit!.skill2CoolDown;

        /// <summary>The unit has the skill and could use it now.</summary>
        public bool IsReady => unit is { _IsSilence: false } && Attack is not null && CoolDown <= 0;
    }
}
