/*
 * Carries this week's and last week's arena rankings as wire records, where either table and a
 * player's name may be null.
 */
namespace Tomoshibi;

/// <summary>The arena's ranking tables.</summary>
public sealed class UserArenaRanking : WireRecord
{
    public ArenaRankingData[]? this_week;
    public ArenaRankingData[]? last_week;
}

public sealed class ArenaRankingData : WireRecord
{
    public int rank;
    public long user_id;
    public string? name;
    public int icon_id;
    public int level;
    public int arena_point;
}
