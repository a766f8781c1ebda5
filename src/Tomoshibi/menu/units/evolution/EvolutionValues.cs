namespace Tomoshibi;

/// <summary>A unit before and after its evolution: its stars, its level with the highest one, and its values.</summary>
public sealed class EvolutionValues : Component
{
    /// <summary>Null where icons of both forms have the stars on them.</summary>
    public RarityIcon? _BeforeRarityIcon;

    public RarityIcon? _AfterRarityIcon;
    public GrowthRow _Level = null!;
    public GrowthRow _HP = null!;
    public GrowthRow _Atk = null!;
    public GrowthRow _Def = null!;
    public GrowthRow _Spd = null!;

    /// <param name="newUnitId">The unit's own master id when it has no further form.</param>
    public void Show(Unit unit, int newUnitId)
    {
        // The copy has no board, so the bonuses of the unit's own are added to both.
        var after = GameCalculation.CopyUnit(unit);
        after.mst_id = newUnitId;
        _BeforeRarityIcon?.SetIcon(UnitManager.GetRarity(unit.mst_id), UnitManager.GetGrade(unit.mst_id));
        _AfterRarityIcon?.SetIcon(UnitManager.GetRarity(newUnitId), UnitManager.GetGrade(newUnitId));
        _Level.Set(MstUnit.instance.Search(unit.mst_id)!.levelCap, MstUnit.instance.Search(newUnitId)!.levelCap, $"{unit.level}/");
        Set(_HP, UnitManager.GetBaseMaxHp, UnitManager.GetBoardHP(unit));
        Set(_Atk, UnitManager.GetBaseAttack, UnitManager.GetBoardAtk(unit));
        Set(_Def, UnitManager.GetBaseDefence, UnitManager.GetBoardDef(unit));
        Set(_Spd, UnitManager.GetBaseAgility, UnitManager.GetBoardAgi(unit));

        void Set(GrowthRow row, Func<Unit, int> valueOf, int board) => row.Set(valueOf(unit) + board, valueOf(after) + board);
    }

    public static EvolutionValues WithStars(float width)
    {
        const float Stars = 42;

        var values = Build(width, top: Stars);
        (values._BeforeRarityIcon, values._AfterRarityIcon) = (IconTemplate.Rarity().At(Point.TopLeft), IconTemplate.Rarity().At(Point.TopRight));
        return values.With(values._BeforeRarityIcon, Theme.Picture("IconNext", Theme.Gold).Sized(20, 20).At(Point.Top, 0, -4), values._AfterRarityIcon);
    }

    /// <param name="top">What stays free above the lines.</param>
    public static EvolutionValues Build(float width, float top = 0)
    {
        var values = new EvolutionValues
        {
            _Level = GrowthRow.Build("Lv.", width),
            _HP = GrowthRow.Build("HP", width),
            _Atk = GrowthRow.Build("ATK", width),
            _Def = GrowthRow.Build("DEF", width),
            _Spd = GrowthRow.Build("SPD", width),
        };
        GrowthRow[] rows = [values._Level, values._HP, values._Atk, values._Def, values._Spd];
        var all = new UINode("Values").Add(values).Sized(width, top + 34 * rows.Length);
        for (var i = 0; i < rows.Length; i++) all.With(rows[i].At(Point.Top, 0, -top - i * 34));
        return all;
    }
}
