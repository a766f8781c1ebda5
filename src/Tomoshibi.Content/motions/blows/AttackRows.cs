namespace Tomoshibi.Content.Motions;

/// <summary>What the tables say about the attacks of a series of units.</summary>
static class AttackRows
{
    public static MstUnit.Param? UnitOf(int series) => MstUnit.instance.list.Find(unit => unit.unitSeriesId == series);

    public static MstJob.Param? JobOf(int series) => MstJob.instance.Search(UnitOf(series)?.jobId1 ?? 0);

    /// <summary>The element or edge that an attack strikes with: its own, or that of the job.</summary>
    /// <param name="motion">The number of its motions.</param>
    public static UnitTag KindOf(int series, int motion)
    {
        var job = JobOf(series);
        if (job is null || MstUnitAttackSet.instance.Search(job.unitAttackId1) is not { } set) return UnitTag.None;

        int[] attacks = [set.normalAtk, set.normalCri, set.counterAtk, set.skill1Atk, set.skill2Atk];
        var row = attacks.Select(MstUnitAttack.instance.Search).FirstOrDefault(attack => attack?.skillModelId == motion);
        return MstAttack.instance.Search(row?.attackId1 ?? 0) switch
        {
            { weakPoint: not UnitTag.None and var kind } => kind,
            { attributeType: AttributeType.Magic } => UnitTag.Spell,
            _ => job.weakPoint,
        };
    }
}
