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
}

/// <summary>A place in a party: the unit on it and its memoria cards, 0 for none.</summary>
public sealed class TeamUnitSlot : WireRecord
{
    public long unit_id;
    public long memoria_id1;
    public long memoria_id2;
}

public enum PartyType { None, Quest_1, Quest_2, Quest_3, Quest_4, Quest_5, Arena, Expedition }
