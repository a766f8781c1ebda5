namespace Tomoshibi;

/// <summary>How a memoria card has grown.</summary>
public sealed class TweenMemoriaExpGauge : TweenExpGauge
{
    const string LevelupSound = "SE_SYS_Levelup01";

    public SimpleSoundPlayer _SE_LvUp = null!;

    /// <summary>Comes when the highest level has been counted to.</summary>
    public Node _Completed = null!;

    bool _endsCompleted;
    bool _risesToCap;

    public void BeginGaugeAnimation(Memorial before, Memorial after)
    {
        _endsCompleted = MemoriaManager.GetCompleted(after);
        _risesToCap = after.level > before.level && MemoriaManager.GetLevelCompleted(after);
        _Completed.Active = false;
        Prepare(GrowthOf(before), GrowthOf(after));
        Run();
    }

    protected override ExpData StandOf(Growth growth, int exp) => MstEquipmentLevelExp.instance.list.StandOf(exp, growth.LevelCap);

    protected override void OnLevelUp() => _SE_LvUp.Play(LevelupSound, SimpleSoundPlayer.SoundType.SE, null);

    // Reaching the level cap ends the run without OnLevelUp.
    protected override void OnFinished()
    {
        if (_risesToCap) OnLevelUp();
        _Completed.Active = _endsCompleted;
    }

    static Growth GrowthOf(Memorial memoria) => new(memoria.level, memoria.exp, 0, MemoriaManager.GetLevelCap(memoria));
}
