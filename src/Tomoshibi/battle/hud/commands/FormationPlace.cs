namespace Tomoshibi;

/// <summary>A place of the party's formation, as the pieces of the overlay know it.</summary>
/// <param name="Id">From 0.</param>
readonly record struct FormationPlace(int Id, int X, int Z)
{
    public static readonly FormationPlace None = new(-1, -1, -1);

    /// <summary>Where the battle's formation has the place.</summary>
    public static FormationPlace Find(int id)
    {
        var formation = Battlefield.instance?.mstFormation;
        return id is >= 0 and < 6 ? new(id, BattleStartManager.GetFormationX(formation, id), BattleStartManager.GetFormationZ(formation, id)) : None with { Id = id };
    }

    /// <summary>Who stands there now.</summary>
    public UnitController? FindUnit()
    {
        foreach (var unit in Battlefield.instance?.GetPlayers() ?? [])
            if (unit.entryUnit.posX == X && unit.entryUnit.posZ == Z) return unit;
        return null;
    }
}
