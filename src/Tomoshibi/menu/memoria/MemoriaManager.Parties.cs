namespace Tomoshibi;

// Where the player's cards and units are placed: in the parties, and among the units lent to others.
public static partial class MemoriaManager
{
    /// <summary>A party with a material card cannot start a quest.</summary>
    public static bool IsEquipInvalidMemoria(UserParty team) =>
        team.Slots.OfType<TeamUnitSlot>().Any(slot => IsMaterial(slot.memoria_id1) || IsMaterial(slot.memoria_id2));

    public static bool IsEquippedMemoria(Memorial? memoria) =>
        memoria is { id: > 0 } && GetOrganizedMemoriaSlot(memoria.id) is not null;

    public static TeamUnitSlot? GetOrganizedMemoriaSlot(long id) =>
        PartySlots.FirstOrDefault(slot => slot.memoria_id1 == id || slot.memoria_id2 == id);

    public static TeamSupportUnitSlot? GetOrganizedMemoriaSupportSlot(long id) =>
        Array.Find(Player.SupportUnit ?? [], slot => slot.memoria1?.id == id || slot.memoria2?.id == id);

    public static TeamUnitSlot? GetOrganizedUnitSlot(long id) => PartySlots.FirstOrDefault(slot => slot.unit_id == id);

    public static TeamSupportUnitSlot? GetOrganizedSupportUnitSlot(long id) =>
        Array.Find(Player.SupportUnit ?? [], slot => slot.unit?.id == id);

    static IEnumerable<TeamUnitSlot> PartySlots =>
        (Player.TeamData ?? []).SelectMany(party => party.Slots).OfType<TeamUnitSlot>();
}
