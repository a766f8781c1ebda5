namespace Tomoshibi;

// The fighting itself, step by step. A turn is over when everybody has acted once or is dead.
public sealed partial class NormalGameWave
{
    /// <summary>A unit acts when its gauge has come this far.</summary>
    const int FullGauge = 100;

    /// <summary>In every third step skills may fire by themselves, the sides taking turns.</summary>
    const int StepsToSkill = 3;

    // Who acts in this step, in order, and who has not acted in this turn yet.
    readonly List<UnitController> m_AttackQ = [];
    readonly List<UnitController> m_NotAttackedYetUnits = [];

    IEnumerator _Battle()
    {
        GameController.instance?.ResetGlobalDT();
        GameController.instance?.GetDebugResurrection();
        ResetLayer();
        m_Outcome = 0;
        var playerSideSkill = CalcStartSkillSide();
        var turnCount = 1;
        BeginTurn();
        for (var stepCount = 1; !Field.AtRetire(); stepCount++)
        {
            GameController.instance?.DebugStepText(stepCount, turnCount, playerSideSkill);
            var fireSkill = stepCount % StepsToSkill == 0;
            CallActors();
            if (m_AttackQ.Count > 0) yield return LetActorsAct(playerSideSkill);

            foreach (var unit in Players) unit.TickWave();
            foreach (var unit in Enemies) unit.TickWave();
            yield return FireSkills(fireSkill, playerSideSkill);
            if (fireSkill) playerSideSkill = !playerSideSkill;
            if (GameController.instance?.GetDebugResurrection() == true) ReviveAll();
            m_NotAttackedYetUnits.RemoveAll(static unit => unit.isDead);
            if (m_NotAttackedYetUnits.Count == 0)
            {
                BeginTurn();
                turnCount++;
            }

            if (FinishCheck()) break;
            yield return null;
        }

        PlayersCoolDown = EnemiesCoolDown = 0;
        m_WaveStatus = m_Outcome switch
        {
            > 0 => WAVESTATUS.VICTORY,
            0 => WAVESTATUS.DRAW,
            _ => WAVESTATUS.DEFEAT,
        };
    }

    /// <summary>The side whose skills fire first: the quicker one.</summary>
    bool CalcStartSkillSide()
    {
        var order = Sum(Players, static unit => unit.reflexes).CompareTo(Sum(Enemies, static unit => unit.reflexes));
        if (order == 0) order = Sum(Players, static unit => unit._Agility).CompareTo(Sum(Enemies, static unit => unit._Agility));
        return order == 0 ? Runtime.Random.Next(2) == 0 : order > 0;

        static int Sum(List<UnitController> units, Func<UnitController, int> value) => units.Where(static unit => !unit.isDead).Sum(value);
    }

    void BeginTurn()
    {
        m_NotAttackedYetUnits.Clear();
        m_NotAttackedYetUnits.AddRange(Players);
        m_NotAttackedYetUnits.AddRange(Enemies);
    }

    void CallActors()
    {
        m_AttackQ.Clear();
        foreach (var unit in Players) Call(unit);
        foreach (var unit in Enemies) Call(unit);
        m_AttackQ.Sort(static (one, other) =>
            one.vitality != other.vitality ? other.vitality.CompareTo(one.vitality) : CompareChance(one, other));

        void Call(UnitController unit)
        {
            if (!unit.isDead && unit.vitality >= FullGauge) m_AttackQ.Add(unit);
        }
    }

    /// <summary>Who comes first among equals.</summary>
    static int CompareChance(UnitController one, UnitController other) =>
        one.luck != other.luck ? other.luck.CompareTo(one.luck) : other.random.CompareTo(one.random);

    IEnumerator LetActorsAct(bool playerSideSkill)
    {
        while (m_AttackQ.Count > 0)
        {
            yield return FireSkills(fireAutoSkill: false, playerSideSkill);
            if (FinishCheck()) yield break;

            var actor = m_AttackQ[0];
            m_AttackQ.RemoveAt(0);
            m_NotAttackedYetUnits.Remove(actor);
            // It may have fallen meanwhile, or be a substitute that has just come in.
            if (!actor.isDead && actor.vitality >= FullGauge) yield return TakeTurn(actor);
        }
    }

    /// <summary>Lets the substitute in and all skills fire that are due.</summary>
    IEnumerator FireSkills(bool fireAutoSkill, bool playerSideSkill)
    {
        while (!FinishCheck())
        {
            if (GetSummonUnit() is { } swap) yield return SummonUnit(swap);
            if (_FireSkill(fireAutoSkill, playerSideSkill) is not { } skill) yield break;

            var start = Time.Now;
            yield return skill;
            // A skill that finds no target takes no time and may be ready again at once: without this, it would fire for ever.
            if (Time.Now == start) yield break;
        }
    }

    IEnumerator TakeTurn(UnitController actor)
    {
        actor.TurnBegin();
        SendTriggerPassiveSkill(actor, PassiveSkillTrigger.TurnStart);
        yield return DoAttack(UnitController.AttackMode.Normal, actor);
        if (actor.isDead) yield break;

        if (actor is { isDoubleAttack: true, _IsFreeze: false } && !FinishCheck()) yield return DoAttack(UnitController.AttackMode.Double, actor);
        actor.TurnEnd();
        SendTriggerPassiveSkill(actor, PassiveSkillTrigger.TurnEnd);
        actor.AttackQing();
    }

    void SendTriggerPassiveSkill(UnitController unit, PassiveSkillTrigger trigger)
    {
        Field.UpdateScoreBoard(Enemies);
        if (!unit.isDead) unit.TriggerPassiveSkill(trigger);
    }

    void ReviveAll()
    {
        foreach (var unit in Fighters)
        {
            if (!unit.isDead) continue;

            unit.TestResurrection();
            unit.CommitDamage();
        }
    }

    /// <summary>Shows everybody whom an attack has faded.</summary>
    void ResetLayer()
    {
        foreach (var unit in Fighters) UnitColorFade.FadeIn(unit);
    }
}
