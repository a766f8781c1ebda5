namespace Tomoshibi;

/// <summary>How a memoria card has grown.</summary>
public sealed class TweenMemoriaExpGauge : TweenExpGauge
{
    const string LevelupSound = "SE_SYS_Levelup01";

    public SimpleSoundPlayer _SE_LvUp = null!;

    public void BeginGaugeAnimation(Memorial before, Memorial after)
    {
        Prepare(GrowthOf(before), GrowthOf(after));
        Run();
    }

    protected override ExpData StandOf(Growth growth, int exp) => MstEquipmentLevelExp.instance.list.StandOf(exp, growth.LevelCap);

    protected override void OnLevelUp() => _SE_LvUp.Play(LevelupSound, SimpleSoundPlayer.SoundType.SE, null);

    static Growth GrowthOf(Memorial memoria) => new(memoria.level, memoria.exp, 0, MemoriaManager.GetLevelCap(memoria));
}
