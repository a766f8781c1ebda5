namespace Tomoshibi;

// Units in the player's parties.
public static partial class UnitManager
{
    /// <summary>The party's units in the order of their places, without the empty ones.</summary>
    public static List<Unit> GetUnitTeamList(PartyType type) =>
        [.. (UserManager.GetPartyData(type)?.Slots ?? []).Select(slot => GetUnit(slot?.unit_id ?? 0)).OfType<Unit>()];

    /// <summary>The party that an expedition takes along.</summary>
    public static UserParty GetUserPartyFromUnitList(List<Unit> units)
    {
        TeamUnitSlot Place(int index) => new() { unit_id = index < units.Count ? units[index].id : 0 };
        return new()
        {
            seq = (int)PartyType.Expedition,
            slot1 = Place(0),
            slot2 = Place(1),
            slot3 = Place(2),
            slot4 = Place(3),
            slot5 = Place(4),
            slot6 = Place(5),
        };
    }

    /// <summary>The unit on a random front place of a party; 0 when the place is empty.</summary>
    public static long GetRandomTeamUnitId(int seq)
    {
        if (UserManager.GetPartyData((PartyType)seq) is not { } party)
        {
            Log.Info($"指定チーム情報がありませんでした seq:{seq}");
            return 0;
        }

        var places = seq == (int)PartyType.Expedition ? 4 : 5;
        return party.Slots[Random.Shared.Next(places)]?.unit_id ?? 0;
    }

    public static int GetRandomTeamMstUnitId(int seq) => GetMstUnitID(GetRandomTeamUnitId(seq));
}
