namespace Tomoshibi;

/// <summary>The unit on the enhancement page: what it is, and what the chosen quartz would make of it.</summary>
public sealed class UnitEnhanceUnitWindow : Component
{
    public UnitIcon _UnitIcon = null!;
    public Text _UnitName = null!;
    public Text _UnitRuby = null!;
    public GrowthRow _Level = null!;
    public GrowthRow _HP = null!;
    public GrowthRow _Atk = null!;
    public GrowthRow _Def = null!;
    public GrowthRow _MDef = null!;
    public GrowthRow _Spd = null!;

    /// <summary>The unit's own experience; behind it the bar of what would be added.</summary>
    public TweenUnitExpGauge _ExpGauge = null!;

    public TweenGauge _ExpGaugeNext = null!;

    /// <summary>Seconds that the growth is seen at least.</summary>
    public float _EnhanceWait = 1.5f;

    /// <summary>The unit as it was when the page read it. The player's own has its new level before the page has shown the growth.</summary>
    public Unit TargetUnit { get; private set; } = null!;

    /// <summary>A copy at the level that the chosen quartz lead to.</summary>
    public Unit WorkUnit { get; private set; } = null!;

    public int AddExp { get; set; }

    /// <summary>The player has seen enough.</summary>
    public bool IsSkipped { get; set; }

    public void Init()
    {
        TargetUnit = MenuGameData.Instance!.GetSelectedUnit();
        WorkUnit = GameCalculation.CopyUnit(TargetUnit);
        _UnitIcon.LoadUnitIcon(TargetUnit);
        _UnitName.Value = UnitManager.GetFullName(TargetUnit.mst_id);
        _UnitRuby.Value = UnitManager.GetRuby(TargetUnit.mst_id);
        _ExpGauge.BeginGaugeAnimation(TargetUnit, WorkUnit, 0);
    }

    public void UpdateAll()
    {
        WorkUnit = GameCalculation.CopyUnit(TargetUnit);
        WorkUnit.level = UnitManager.GetAttainedLevel(WorkUnit, AddExp);
        _Level.Set(TargetUnit.level, WorkUnit.level);
        foreach (var (row, valueOf) in Stats) row.Set(valueOf(TargetUnit), valueOf(WorkUnit));
        UpdateAddGauge();
    }

    /// <summary>Shows how the unit grows into the one that the server has sent.</summary>
    public void LevelupPerformance(Action onEnd)
    {
        _ExpGaugeNext.SetGauge(0);
        StartRoutine(CoLevelupPerformance(UnitManager.GetUnit(TargetUnit.id) ?? TargetUnit, onEnd));
    }

    public void OnSkipLevelupPerformance() => IsSkipped = true;

    // The board's bonuses are those of the unit itself: copies have no board.
    IEnumerable<(GrowthRow Row, Func<Unit, int> ValueOf)> Stats =>
    [
        (_HP, unit => UnitManager.GetBaseMaxHp(unit) + UnitManager.GetBoardHP(TargetUnit)),
        (_Atk, unit => UnitManager.GetBaseAttack(unit) + UnitManager.GetBoardAtk(TargetUnit)),
        (_Def, unit => UnitManager.GetBaseDefence(unit) + UnitManager.GetBoardDef(TargetUnit)),
        (_MDef, unit => UnitManager.GetBaseMagicDefence(unit) + UnitManager.GetBoardMDef(TargetUnit)),
        (_Spd, unit => UnitManager.GetBaseAgility(unit) + UnitManager.GetBoardAgi(TargetUnit)),
    ];

    void UpdateAddGauge()
    {
        var row = MstUnit.instance.Search(TargetUnit.mst_id)!;
        var (from, to) = (_ExpGaugeNext.Value, 0f);
        if (TargetUnit.level < row.levelCap && AddExp > 0)
        {
            var stand = UnitManager.GetLevelAndNextExp(row.expTypeId, TargetUnit.exp, row.levelCap);
            to = WorkUnit.level > TargetUnit.level ? 1 : MathF.Min(1, (AddExp + stand.RestExp) / (float)stand.TableExp);
            if (from <= 0) from = stand.RestExp / (float)stand.TableExp;
        }

        _ExpGaugeNext.SetGauge(from, to);
    }

    IEnumerator CoLevelupPerformance(Unit after, Action onEnd)
    {
        var end = Time.RealNow + _EnhanceWait;
        var shown = GameCalculation.CopyUnit(TargetUnit);
        _ExpGauge.BeginGaugeAnimation(TargetUnit, after);
        while (_ExpGauge.IsActive && !IsSkipped)
        {
            ShowLevel(_ExpGauge.GetUnitLevel());
            yield return null;
        }

        if (_ExpGauge.IsActive) _ExpGauge.StopGaugeAnimation();
        ShowLevel(after.level);
        while (Time.RealNow < end) yield return null;

        onEnd();

        void ShowLevel(int level)
        {
            shown.level = level;
            _Level.SetBefore(level);
            foreach (var (row, valueOf) in Stats) row.SetBefore(valueOf(shown));
        }
    }
}
