namespace Tomoshibi.Content.Sounds;

/// <summary>
/// The interface's sounds: wood, glass and small bells, never harsh, gone before the next tap. The better the news, the more of the
/// company's song is heard. Glass and bells keep to A and D, which fit all music of the menus.
/// </summary>
static class Effects
{
    // LUFS of the loudest tenth of a second.
    const double Small = -24, Quiet = -22, Clear = -20, Great = -15;

    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
    [
        ("SE_SYS_Tap01", () => Strike(0.12, Small, Chime.WoodBlock, (0, 86, 0.7))),
        ("SE_SYS_Decide01", () => Strike(0.8, Clear, Chime.Glass, (0, 81, 0.5), (0.055, 86, 0.8))),
        ("SE_SYS_Cancel01", () => Strike(0.6, Quiet, Chime.Glass, (0, 86, 0.7), (0.055, 81, 0.45))),
        ("SE_SYS_Open01", () => Cloth(0.3, 900, 2600, closes: false)),
        ("SE_SYS_Close01", () => Cloth(0.3, 2200, 700, closes: true)),
        ("SE_SYS_Error01", Error),
        ("SE_SYS_Notice01", () => Strike(1.8, Clear, Chime.Bell, (0, 81, 0.5), (0.16, 86, 0.5), (0.24, 88, 0.6))),
        ("SE_SYS_GetExp01", () => Strike(0.4, Small, Chime.MusicBox, (0, 86, 0.6))),
        ("SE_SYS_Levelup01", LevelUp),
        ("SE_SYS_GrowStart01", () => Gather(1.2, 62)),
        ("SE_SYS_GrowStart02", () => Gather(1.6, 69)),
        ("SE_SYS_Evolution_Start01", () => Gather(2.8, 57)),
        ("SE_SYS_Evolution_End01", EvolutionEnd),
        ("SE_SYS_BattleStart01", BattleStart),
        ("SE_SYS_BattleEnd01", BattleEnd),
        ("SE_SYS_BattleResult_Lose01", Lose),
    ];

    static Sound Strike(double seconds, double loudness, Instrument instrument, params (double Time, int Pitch, double Strength)[] notes)
    {
        var scene = new Scenery(seconds);
        foreach (var (time, pitch, strength) in notes) scene.Play(instrument, time, pitch, 0.2, strength);
        return scene.Finish(0.8, loudness);
    }

    // A curtain; when it closes, it touches the wood.
    static Sound Cloth(double seconds, double from, double to, bool closes)
    {
        var scene = new Scenery(seconds);
        scene.Play(new Gust(from, to), 0, 60, seconds * 0.8, 0.8);
        if (closes) scene.Play(Chime.WoodBlock, seconds * 0.6, 67, 0.1, 0.12);
        return scene.Finish(0.5, -25);
    }

    // A barred door, twice. Not low: a small speaker would be silent.
    static Sound Error()
    {
        var scene = new Scenery(0.45);
        foreach (var time in (double[])[0, 0.11])
        {
            scene.Play(Chime.WoodBlock, time, 67, 0.1, 0.9);
            scene.Play(Chime.WoodBlock, time, 68, 0.1, 0.6);
        }

        return scene.Finish(0.5, Clear);
    }

    // All first notes of the company's song, and the last one, which its guest plays: see CompanySong.
    static Sound LevelUp()
    {
        var scene = new Scenery(3);
        foreach (var (time, step) in Scenery.Hook)
        {
            scene.Play(Chime.MusicBox, time * 0.1, 86 + step, 0.5, 0.7, -0.2 + time * 0.08);
            scene.Play(Pluck.Harp, time * 0.1, 74 + step, 0.6, 0.6);
        }

        foreach (var pitch in (int[])[62, 69, 74, 78]) scene.Play(Bowed.Horn, 0.5, pitch, 0.6, 0.5);
        scene.Play(Chime.Bell, 1.1, 62, 1, 0.3, 0.3);
        return scene.Finish(1.6, Great);
    }

    // Light drawn together: quicker and quicker notes over a rising breath.
    static Sound Gather(double seconds, int lowest)
    {
        var scene = new Scenery(seconds + 0.8);
        // All of them A and D.
        int[] steps = lowest % 12 == 9 ? [0, 5, 12, 17] : [0, 7, 12, 19];
        var (time, gap) = (0.0, 0.16);
        for (var i = 0; time < seconds; i++, time += gap, gap = Math.Max(gap * 0.93, 0.045))
            scene.Play(Chime.Glass, time, lowest + steps[i % 4] + 12 * Math.Min(i / 6, 2), 0.1, 0.3 + 0.5 * time / seconds, Math.Sin(i));
        scene.Play(new Gust(500, 3500) { Peak = 0.9 }, 0, 60, seconds + 0.2, 0.8);
        return scene.Finish(1.4, -17);
    }

    static Sound EvolutionEnd()
    {
        var scene = new Scenery(4.4);
        foreach (var pitch in (int[])[50, 57, 62, 66, 69, 74]) scene.Play(Bowed.Strings, 0, pitch, 1.6, 0.8);
        foreach (var (time, step) in Scenery.Hook)
        {
            scene.Play(Chime.Bell, time * 0.13, 86 + step, 1, 0.6, -0.3 + time * 0.12);
            scene.Play(Chime.MusicBox, time * 0.13, 74 + step, 1, 0.5);
        }

        scene.Play(Drum.Taiko, 0, 60, 1, 0.9);
        scene.Play(Drum.Cymbal, 0, 60, 1, 0.6);
        scene.Play(Chime.Bell, 1.7, 62, 1, 0.3, 0.3);
        return scene.Finish(2.6, -14);
    }

    static Sound BattleStart()
    {
        var scene = new Scenery(2);
        foreach (var (time, strength) in ((double, double)[])[(0, 0.9), (0.22, 0.6), (0.33, 0.7), (0.44, 1)])
            scene.Play(Drum.Taiko, time, 60, 0.3, strength);
        // Without a third it fits whatever music begins.
        foreach (var pitch in (int[])[50, 57, 62, 69]) scene.Play(Bowed.Horn, 0.44, pitch, 0.6, 0.9);
        scene.Play(Drum.Cymbal, 0.44, 60, 1, 0.6, 0.3);
        return scene.Finish(1.6, Great);
    }

    // A chord that sounds unfinished: the fanfare of the victory, which follows, completes it.
    static Sound BattleEnd()
    {
        var scene = new Scenery(4);
        foreach (var pitch in (int[])[45, 52, 57, 62, 69]) scene.Play(Bowed.Strings, 0.3, pitch, 2.3, 0.9);
        scene.Play(Drum.Taiko, 0, 60, 0.5, 1);
        scene.Play(Drum.Cymbal, 0, 60, 1, 0.7);
        for (var i = 0; i < 5; i++) scene.Play(Pluck.Koto, 0.05 + i * 0.05, ((int[])[62, 69, 74, 81, 86])[i], 0.8, 0.8, -0.4 + i * 0.2);
        return scene.Finish(1.8, Great);
    }

    // The song backwards, as somebody far away would call, and in minor.
    static Sound Lose()
    {
        var scene = new Scenery(4.5);
        int[] pitches = [77, 76, 74, 69];
        for (var i = 0; i < pitches.Length; i++) scene.Play(Chime.MusicBox, i * (0.34 + i * 0.05), pitches[i], 0.5, 0.6 - i * 0.06);
        foreach (var pitch in (int[])[50, 57, 62, 65]) scene.Play(Bowed.Strings, 1.5, pitch, 1.6, 0.5);
        return scene.Finish(2.4, -18);
    }
}
