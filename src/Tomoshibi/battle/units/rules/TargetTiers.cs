namespace Tomoshibi;

/// <summary>
/// Units that an attack may choose from, by how they draw attacks: those that provoke come before all others, those in hiding
/// after them.
/// </summary>
sealed class TargetTiers
{
    public List<UnitController> Provoking { get; } = [];

    public List<UnitController> Plain { get; } = [];

    public List<UnitController> Hiding { get; } = [];

    public void Clear()
    {
        Provoking.Clear();
        Plain.Clear();
        Hiding.Clear();
    }

    public void Add(UnitController unit, int lure) => (lure > 0 ? Provoking : lure < 0 ? Hiding : Plain).Add(unit);

    /// <summary>Reorders each tier by itself.</summary>
    public TargetTiers Arrange(Action<List<UnitController>> order)
    {
        order(Provoking);
        order(Plain);
        order(Hiding);
        return this;
    }
}
