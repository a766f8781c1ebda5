namespace Tomoshibi;

/// <summary>The ranks that a unit has reached on its board, in stars like those of the board.</summary>
public sealed class SphereCompIcon : RankMarks
{
    public static SphereCompIcon Build(bool isRow = false) => Build<SphereCompIcon>("BoardRank", UnitManager.UnitMaxLvBoardCompletion, isRow);
}
