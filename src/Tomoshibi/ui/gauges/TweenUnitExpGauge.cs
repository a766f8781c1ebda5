namespace Tomoshibi;

/// <summary>How a unit has grown; its first new level is heard.</summary>
public sealed class TweenUnitExpGauge : TweenExpGauge<Unit>
{
    const string LevelupSound = "SE_SYS_Levelup01";

    SimpleSoundPlayer? m_LevelupSound;
    bool m_IsLevelUp;

    public int GetUnitLevel() => Level;

    public void Begin(Unit before, Unit after)
    {
        m_IsLevelUp = false;
        Prepare(before, after);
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

    protected override int LevelOf(Unit state) => state.level;

    protected override int ExpOf(Unit state) => state.exp;

    protected override int LevelCapOf(Unit state) => RowOf(state).levelCap;

    protected override ExpData StandOf(Unit state, int exp) =>
        UnitManager.GetLevelAndNextExp(RowOf(state).expTypeId, exp, RowOf(state).levelCap);

    protected override void OnLevelUp()
    {
        if (m_IsLevelUp) return;

        m_IsLevelUp = true;
        m_LevelupSound ??= Node.Add<SimpleSoundPlayer>();
        m_LevelupSound.Play(LevelupSound, SimpleSoundPlayer.SoundType.SE, null);
    }

    static MstUnit.Param RowOf(Unit state) => MstUnit.instance.Search(state.mst_id)!;
}
