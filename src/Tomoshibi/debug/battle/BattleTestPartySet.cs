namespace Tomoshibi;

/// <summary>The party of a test battle.</summary>
public sealed class BattleTestPartySet : Component
{
    /// <summary>Four who stand in front, and the friend's who waits.</summary>
    public BattleTestUnitSet[] _PartyUnits = [];

    public void Reset()
    {
        foreach (var unit in _PartyUnits) unit.Reset();
    }

    /// <summary>An entry for each place in front; null where nobody stands.</summary>
    public GameEntryUnit?[] GetTeam() => [.. _PartyUnits.Where(static unit => !unit._IsFriend).Select(static (unit, index) => unit.MakeEntryUnit(index))];

    public GameEntryUnit? GetSupport() => Array.Find(_PartyUnits, static unit => unit._IsFriend)?.MakeEntryUnit(4);
}
