namespace Tomoshibi;

// The substitute is called in: by the player, or by itself where somebody is missing.
public sealed partial class NormalGameWave
{
    /// <summary>The substitute comes in by itself.</summary>
    public bool RequestSummonFriend { get; set; }

    /// <summary>Whose place the substitute takes next.</summary>
    public SkillButtonFrame? RequestSummonSupporterUnit { get; set; }

    /// <summary>The place that the substitute takes now, or null.</summary>
    SwapUnitData? GetSummonUnit()
    {
        var isWipedOut = AreAllDead(Players);
        if (RequestSummonFriend || isWipedOut) RequestSummonSupporterUnit = ChooseFrame();
        if (Field.GetSupporterSwapCooldown() > 0) return null;

        var swap = RequestSummonSupporterUnit is { } frame ? new(frame.GetUnit(), frame.GetPosID(), frame.GetPosX(), frame.GetPosZ())
            // Without an overlay, ChooseFrame finds none: then the first of the fallen is replaced.
            : RequestSummonFriend || isWipedOut ? SwapUnitData.For(Players.Find(static unit => unit.isDead))
            : null;
        if (swap is null) return null;

        RequestSummonSupporterUnit = null;
        Field.SetSupporterSwapCooldown();
        return Field.GetSupporter() is { isDead: false } ? swap : null;
    }

    /// <summary>An empty place first, then the player's wish, then the first of the fallen.</summary>
    SkillButtonFrame? ChooseFrame()
    {
        var frames = StageInterfaceController.instance?.m_SkillButtonFrames ?? [];
        return Array.Find(frames, static frame => frame.GetUnit() is null)
            ?? RequestSummonSupporterUnit
            ?? Array.Find(frames, static frame => frame.GetUnit() is { isDead: true });
    }

    IEnumerator SummonUnit(SwapUnitData changeUnit)
    {
        var substitute = Field.GetSupporter()!;
        var index = changeUnit.unit is null ? -1 : Players.IndexOf(changeUnit.unit);
        if (changeUnit.unit is { } leaving)
        {
            if (index < 0) yield break;

            TakeOver(leaving, substitute);
        }

        // All cooldowns stand still while the units change places.
        using var pause = new CooldownLock();
        yield return index < 0
            ? Field.EntrySupporter(changeUnit.posIdx, changeUnit.posX, changeUnit.posZ)
            : Field.SwapSupporter2Player(index);
        substitute.AttackQing();
        StageInterfaceController.instance?.RefleshPlayers();
        Field.UpdateScoreBoard(Enemies);
        yield return Wait.Seconds(1);
    }

    /// <summary>The substitute acts in this turn instead of the unit that it replaces, whose reserved skills are dropped.</summary>
    void TakeOver(UnitController leaving, UnitController substitute)
    {
        if (m_NotAttackedYetUnits.Remove(leaving)) m_NotAttackedYetUnits.Add(substitute);
        if (m_AttackQ.IndexOf(leaving) is >= 0 and var place) m_AttackQ[place] = substitute;
        for (var i = 0; i < m_SkillReservoir.Length; i++)
            if (m_SkillReservoir[i].unit == leaving) m_SkillReservoir[i] = default;
        ShrinkReservoir();
    }

    /// <summary>A place in the formation, and who stands there.</summary>
    readonly record struct SwapUnitData(UnitController? unit, int posIdx, int posX, int posZ)
    {
        public static SwapUnitData? For(UnitController? unit) =>
            unit is null ? null : new(unit, unit.entryUnit.posIdx, unit.entryUnit.posX, unit.entryUnit.posZ);
    }
}
