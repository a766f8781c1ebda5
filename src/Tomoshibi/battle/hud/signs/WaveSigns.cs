namespace Tomoshibi;

/// <summary>What announces the last wave and a boss, on maps that bring no signs of their own.</summary>
static class WaveSigns
{
    public static void AddTo(Map map, int waveCount)
    {
        var boss = Templates.Build(BandSigns.Boss);
        foreach (var wave in map.m_WaveSetups) wave.bossRoundSignPrefab ??= boss;
        // A battle of one wave has been announced already.
        if (waveCount > 1 && map.m_WaveSetups[waveCount - 1] is { roundSignPrefab.Length: 0 } last) last.roundSignPrefab = [Templates.Build(LastWave)];
    }

    static Node LastWave()
    {
        var word = LanternSign.Beginning("決戦");
        word.Active = true;
        return new UINode("Last wave")
        {
            Components = { new Canvas { SortingOrder = BandSigns.SortingOrder }, new LeavesBySelf { Seconds = LanternSign.BeginningTime } },
            Children = { word },
        };
    }
}
