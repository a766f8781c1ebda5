namespace Tomoshibi;

/// <summary>A player's arena record, with the party that others meet there.</summary>
public sealed class UserArena : WireRecord
{
    public int max_arena_user_rank;
    public int total_arena_win_count;
    public TeamSupportUnitSlot[]? arena_slots;
}
