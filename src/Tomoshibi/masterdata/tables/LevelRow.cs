namespace Tomoshibi;

/// <summary>A level of an experience curve; exp is the running total that reaches it.</summary>
public abstract class LevelRow<TRow> : MasterRow<TRow> where TRow : LevelRow<TRow>, new()
{
    public int level;
    public int exp;
}
