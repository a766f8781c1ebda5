namespace Tomoshibi;

/// <summary>How far a unit is awake, in flames.</summary>
public sealed class UnitAwakeIcon : RankMarks
{
    public static UnitAwakeIcon Build(bool isRow = false) => Build<UnitAwakeIcon>("Awake", UnitManager.UnitMaxLvAwake, isRow);
}
