namespace Tomoshibi;

/// <summary>Where an amount of experience stands among the levels.</summary>
public sealed class ExpData
{
    public int Level;
    public int MaxLevel;

    /// <summary>Gained since the level was reached.</summary>
    public int RestExp;

    /// <summary>Missing to the next level; 0 at the last.</summary>
    public int NextExp;

    /// <summary>What the whole level takes.</summary>
    public int TableExp => RestExp + NextExp;
}
