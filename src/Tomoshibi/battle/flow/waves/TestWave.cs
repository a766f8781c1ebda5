namespace Tomoshibi;

/// <summary>Is won after a second: the quickest way to what comes after a battle.</summary>
public sealed class TestWave : GameWaveBase
{
    public override bool HasFailed => false;

    public override void WaveStart(int wave)
    {
        var field = Battlefield.instance!;
        foreach (var unit in field.GetPlayers().Concat(field.GetEnemies(wave))) unit.InitWave();
        m_WaveStatus = WAVESTATUS.INCOMBAT;
        TestBattle();
    }

    /// <summary>Never called, as this wave is never lost.</summary>
    public override void WaveContinue(int wave, Action? continuePoint)
    {
    }

    public Routine TestBattle() => StartRoutine(Win());

    IEnumerator Win()
    {
        yield return Wait.Seconds(1);
        m_WaveStatus = WAVESTATUS.VICTORY;
    }
}
