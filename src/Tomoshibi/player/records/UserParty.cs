namespace Tomoshibi;

/// <summary>One of the player's parties: six places and a support character.</summary>
public sealed class UserParty : WireRecord
{
    public int seq; // a PartyType
    public TeamUnitSlot? slot1;
    public TeamUnitSlot? slot2;
    public TeamUnitSlot? slot3;
    public TeamUnitSlot? slot4;
    public TeamUnitSlot? slot5;
    public TeamUnitSlot? slot6;
    public int support_index;
    public long support_char_id; // 0 = none

    public TeamUnitSlot?[] Slots => [slot1, slot2, slot3, slot4, slot5, slot6];

    /// <summary>A party of its own with the same places; missing ones are there, but empty.</summary>
    public UserParty Copy() => new()
    {
        seq = seq,
        slot1 = TeamUnitSlot.Copy(slot1),
        slot2 = TeamUnitSlot.Copy(slot2),
        slot3 = TeamUnitSlot.Copy(slot3),
        slot4 = TeamUnitSlot.Copy(slot4),
        slot5 = TeamUnitSlot.Copy(slot5),
        slot6 = TeamUnitSlot.Copy(slot6),
        support_index = support_index,
        support_char_id = support_char_id,
    };
}

/// <summary>A place in a party: the unit on it and its memoria cards, 0 for none.</summary>
public sealed class TeamUnitSlot : WireRecord
{
    public long unit_id;
    public long memoria_id1;
    public long memoria_id2;

    public static TeamUnitSlot Copy(TeamUnitSlot? slot) => slot is null
        ? new()
        : new() { unit_id = slot.unit_id, memoria_id1 = slot.memoria_id1, memoria_id2 = slot.memoria_id2 };
}

public enum PartyType { None, Quest_1, Quest_2, Quest_3, Quest_4, Quest_5, Arena, Expedition }
