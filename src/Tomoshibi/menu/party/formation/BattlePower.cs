/*
 * Sums up a party's strength and runs the number up on a text. SetBattlePower starts the Count
 * routine, which writes a growing value at each step and the exact total at the end.
 */
namespace Tomoshibi;

/// <summary>The strength of a party in one number, which counts up from 0.</summary>
public sealed class BattlePower : Component
{
    public Text _BattlePower = null!;

    /// <summary>Seconds that the count takes.</summary>
    public float _Duration = 0.6f;

    Routine? _counting;

    public void SetBattlePower(IEnumerable<FormationUnit> units) => SetBattlePower(GetTotalBattlePower(units));

    public void SetBattlePower(int power)
    {
        // On a hidden node the call is dropped and the text stays as it was.
        if (!Node.ActiveInHierarchy) return;

        // An earlier count has to end first, or two routines would write to the same text in turn.
        StopRoutine(_counting);
        _counting = StartRoutine(Count(power));
    }

    /// <summary>
    /// A card without a unit counts 0, even if it holds memoria.
    /// </summary>
    public static int GetTotalBattlePower(IEnumerable<FormationUnit> units) => units.Sum(static card => card.NowUnit is { } unit
        ? UnitManager.GetTotalHP(unit, 0) + UnitManager.GetTotalAttack(unit, 0) + UnitManager.GetTotalDefence(unit, 0)
            + PowerOf(card.Memoria1) + PowerOf(card.Memoria2)
        : 0);

    static int PowerOf(Memorial? memoria) => memoria is null
        ? 0
        : MemoriaManager.GetTotalHP(memoria) + MemoriaManager.GetTotalAttack(memoria) + MemoriaManager.GetTotalDefense(memoria);

    IEnumerator Count(int total)
    {
        // With a total of 1800, a frame rate of 60 and 0.6 seconds, there are 36 steps of 50. A
        // total of 0 gives a step of 0, but then the loop doesn't begin.
        var step = total / (Time.TargetFrameRate * _Duration);
        for (var power = step; power < total; power += step)
        {
            _BattlePower.Value = $"{(int)power}";
            yield return Wait.FixedStep;
        }

        // Written apart from the loop, because the loop stops short of the total and cuts off
        // fractions.
        _BattlePower.Value = $"{total}";
    }
}
