namespace Tomoshibi;

// Watches who is left, and tells the units of what happens.
public sealed partial class Battlefield
{
    // The last blow is seen in slow motion.
    const float LastBlowTime = 2;
    const float LastBlowSpeed = 0.2f;

    public ScoreBoard scoreBoard { get; } = new();

    /// <summary>Ends the fighting once the last enemy has fallen. Units call it when a blow has landed.</summary>
    public void BattleObservation()
    {
        if (m_AtCeaseFire || AreAllDead(m_Players) || !m_WaveEnemies.TrueForAll(AreAllDead)) return;

        m_AtCeaseFire = true;
        GameController.instance?.EffectSlow(LastBlowTime, LastBlowSpeed);
        GameController.instance?.DebugSpeedReset();
    }

    /// <summary>Fires the living units' passive skills of one or two triggers.</summary>
    /// <returns>Whether there were any.</returns>
    public bool SendTriggerPassiveSkill(
        IEnumerable<UnitController> enemies, PassiveSkillTrigger trigger1, PassiveSkillTrigger trigger2 = PassiveSkillTrigger.None)
    {
        UpdateScoreBoard(enemies);
        var isFired = false;
        foreach (var unit in PartyUnits) isFired |= Trigger(unit);
        foreach (var unit in enemies) isFired |= Trigger(unit);
        return isFired;

        bool Trigger(UnitController unit) => !unit.isDead
            && unit.TriggerPassiveSkill(trigger1) | (trigger2 != PassiveSkillTrigger.None && unit.TriggerPassiveSkill(trigger2));
    }

    /// <summary>Counts anew who is on the field, as the conditions of passive skills ask for it.</summary>
    public void UpdateScoreBoard(IEnumerable<UnitController> enemies)
    {
        scoreBoard.Player.Count(PartyUnits);
        scoreBoard.Enemy.Count(enemies);
    }

    static bool AreAllDead(List<UnitController> units) => units.TrueForAll(static unit => unit.isDead);
}
