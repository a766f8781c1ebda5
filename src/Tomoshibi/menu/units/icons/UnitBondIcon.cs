namespace Tomoshibi;

/// <summary>How close a unit is to the player, in hearts.</summary>
public sealed class UnitBondIcon : RankMarks
{
    public static UnitBondIcon Build() => Build<UnitBondIcon>("IconHeart", UnitManager.UnitBondLvMax, isRow: true, size: 20, Color.FromHex("#e8688a"));
}
