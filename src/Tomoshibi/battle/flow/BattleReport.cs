namespace Tomoshibi;

/// <summary>How a battle ended, for the server: its length and every unit's hit points.</summary>
public sealed class BattleReport : WireRecord
{
    public float total_times; // seconds
    public BattleReportUnit?[]? players;
    public BattleReportUnit? friend;
    public BattleReportUnit?[]? enemies;
}

public sealed class BattleReportUnit : WireRecord
{
    public long id;
    public int hp;
    public int max_hp;
}
