/*
 * Gives the partial UnitController signatures for set-up, passive skills, attacks, turns,
 * resurrection, effects, and coming and going. Each body here only throws NotImplementedException,
 * so a call changes no state and hands nothing back; the exception goes straight to the caller.
 * What a caller can rely on is the signature alone, such as which arguments and results may be
 * null.
 */
namespace Tomoshibi;

// The operations of a battle unit that are still being built.
public abstract partial class UnitController
{
    /// <summary>
    /// Virtual, unlike the other operations here, so a subclass can replace it.
    /// UnitControllerPlayer and UnitControllerNonePlayer don't, and share this body.
    /// </summary>
    public virtual void Initialize(
        Node? model, Node? rightWeapon, Node? leftWeapon, EquipMeshRoot[]? accessories, string[]? accessoryBones, Node[]? clothes,
        Node? cutinIcon, Material? cutinBossMaterial, bool reverse, UnitDatabase.Unit unit, EntryUnit entry, bool continueLoad) =>
        throw new NotImplementedException();

    /// <summary>In a resumed battle: the unit had fallen before.</summary>
    public void StartOnDead() => throw new NotImplementedException();

    public void AddPassiveSkill(int id, int num) => throw new NotImplementedException();

    /// <summary>
    /// Both the array and its single entries may be null.
    /// </summary>
    public void SideloadPassiveSkill(GameUnitInfo.PassiveSkill?[]? saved) => throw new NotImplementedException();

    // Attacks: each answers the routine to wait for, or null when nothing was started.
    public Routine? PreAttack() => throw new NotImplementedException();

    public Routine? NormalAttack(bool noPreAttack) => throw new NotImplementedException();

    public Routine? DoubleAttack() => throw new NotImplementedException();

    public Routine? CounterAttack() => throw new NotImplementedException();

    public Routine? Skill1Attack() => throw new NotImplementedException();

    public Routine? Skill2Attack() => throw new NotImplementedException();

    public void TurnBegin() => throw new NotImplementedException();

    public void TurnEnd() => throw new NotImplementedException();

    /// <summary>The targets of the current attack flinch.</summary>
    public void PlayKnockbackMotion() => throw new NotImplementedException();

    public void ContinueResurrection() => throw new NotImplementedException();

    public void TestResurrection() => throw new NotImplementedException();

    public void TestAddAttack() => throw new NotImplementedException();

    // Effects.
    public Routine? FireEffect(UnitMotionTemplate.AttackEffect[]? effects, Vector3 target_center_vpos) =>
        throw new NotImplementedException();

    /// <summary>
    /// Unlike the routine of FireEffect, this result is declared as not null.
    /// </summary>
    public Node CreateRemoraEffect(Node effectTemplate, int tagId, bool fGroundEffect) => throw new NotImplementedException();

    // Coming, going and celebrating.
    public IEnumerator _EntryUnit() => throw new NotImplementedException();

    /// <summary>
    /// With no yield in it this isn't an iterator: the exception comes at the call itself, not at
    /// the first MoveNext. The same holds for the other IEnumerator methods here.
    /// </summary>
    public IEnumerator _EscapeUnit() => throw new NotImplementedException();

    public IEnumerator _DeadUnit1() => throw new NotImplementedException();

    public IEnumerator _DeadUnit2() => throw new NotImplementedException();

    public void PlayCelebration() => throw new NotImplementedException();
}
