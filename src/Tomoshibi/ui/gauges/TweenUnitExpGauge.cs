namespace Tomoshibi;

/// <summary>How a unit has grown; its first new level is heard.</summary>
public sealed class TweenUnitExpGauge : TweenExpGauge
{
    const string LevelupSound = "SE_SYS_Levelup01";

    /// <summary>What was gained, where the layout has room.</summary>
    public Text? _AddExpTxt;

    /// <summary>Comes with a new level, where the layout has room.</summary>
    public Node? _LevelUpImage;

    SimpleSoundPlayer? m_LevelupSound;
    bool m_IsLevelUp;
    bool m_HasRisen;

    public int GetUnitLevel() => Level;

    /// <summary>Sets what the gauge will show, without starting the bar.</summary>
    public void Begin(Unit before, Unit after)
    {
        (m_IsLevelUp, m_HasRisen) = (false, after.level > before.level);
        if (_AddExpTxt is not null) _AddExpTxt.Value = $"+{after.exp - before.exp}";
        Prepare(GrowthOf(before), GrowthOf(after));
    }

    public void BeginGaugeAnimation(Unit before, Unit after)
    {
        Begin(before, after);
        Run();
    }

    public void BeginGaugeAnimation(Unit before, Unit after, float duration)
    {
        Begin(before, after);
        Run(duration);
    }

    protected override ExpData StandOf(Growth growth, int exp) =>
        UnitManager.GetLevelAndNextExp(growth.ExpType, exp, growth.LevelCap);

    protected override void OnLevelUp()
    {
        if (m_IsLevelUp) return;

        m_IsLevelUp = true;
        ShowLevelUp();
        m_LevelupSound ??= Node.Add<SimpleSoundPlayer>();
        m_LevelupSound.Play(LevelupSound, SimpleSoundPlayer.SoundType.SE, null);
    }

    // Reaching the level cap ends the run without OnLevelUp.
    protected override void OnFinished()
    {
        if (m_HasRisen) ShowLevelUp();
    }

    void ShowLevelUp()
    {
        if (_LevelUpImage.Alive()) _LevelUpImage.Active = true;
    }

    static Growth GrowthOf(Unit unit)
    {
        var row = MstUnit.instance.Search(unit.mst_id)!;
        return new(unit.level, unit.exp, row.expTypeId, row.levelCap);
    }
}
