namespace Tomoshibi.Content.Sounds;

/// <summary>The interface's sounds: wood, glass and small bells, never harsh, gone before the next tap.</summary>
static class Effects
{
    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
    [
        ("SE_SYS_Tap01", () => Strike(0.25, 0.4, Chime.WoodBlock, (0, 79, 0.7), (0.012, 91, 0.25))),
        ("SE_SYS_Decide01", () => Strike(0.9, 0.5, Chime.Glass, (0, 81, 0.7), (0.07, 86, 0.8))),
        ("SE_SYS_Cancel01", () => Strike(0.6, 0.4, Chime.Glass, (0, 81, 0.6), (0.07, 76, 0.5))),
        ("SE_SYS_Open01", () => Paper(0.5, rises: true)),
        ("SE_SYS_Close01", () => Paper(0.4, rises: false)),
        ("SE_SYS_Error01", () => Strike(0.7, 0.45, Chime.WoodBlock, (0, 58, 0.9), (0.13, 55, 0.9), (0.13, 56, 0.4))),
        ("SE_SYS_Notice01", () => Strike(2, 0.45, Chime.Bell, (0, 86, 0.5), (0.14, 90, 0.5))),
        ("SE_SYS_GetExp01", () => Strike(0.5, 0.35, Chime.MusicBox, (0, 86, 0.5), (0.04, 93, 0.4))),
        ("SE_SYS_Levelup01", LevelUp),
        ("SE_SYS_GrowStart01", () => Gather(1.2, 62)),
        ("SE_SYS_GrowStart02", () => Gather(1.6, 66)),
        ("SE_SYS_Evolution_Start01", () => Gather(2.8, 57)),
        ("SE_SYS_Evolution_End01", EvolutionEnd),
        ("SE_SYS_BattleStart01", BattleStart),
        ("SE_SYS_BattleEnd01", BattleEnd),
        ("SE_SYS_BattleResult_Lose01", Lose),
    ];

    static Sound Strike(double seconds, double peak, Instrument instrument, params (double Time, int Pitch, double Strength)[] notes)
    {
        var scene = new Scenery(seconds);
        foreach (var (time, pitch, strength) in notes) scene.Play(instrument, time, pitch, 0.2, strength);
        return scene.Finish(0.8, peak);
    }

    // A sliding door of paper: a breath of noise and a soft tone on the same way.
    static Sound Paper(double seconds, bool rises)
    {
        var scene = new Scenery(seconds);
        scene.Play(new Drum { Noise = 0.5, NoiseAttack = 0.07, NoiseDecay = 0.2, NoisePitch = rises ? 2400 : 1500 }, 0, 60, 0.1, 0.6);
        scene.Play(Chime.Glass, 0.05, rises ? 74 : 81, 0.1, 0.25);
        scene.Play(Chime.Glass, 0.11, rises ? 81 : 74, 0.1, 0.25);
        return scene.Finish(0.6, 0.35);
    }

    // The first notes of the company's song, thrown upwards.
    static Sound LevelUp()
    {
        var scene = new Scenery(2.6);
        int[] pitches = [69, 74, 76, 78, 81, 86];
        for (var i = 0; i < pitches.Length; i++)
        {
            scene.Play(Chime.MusicBox, i * 0.07, pitches[i], 0.4, 0.6 + i * 0.06, -0.3 + i * 0.12);
            scene.Play(Pluck.Harp, i * 0.07, pitches[i] - 12, 0.6, 0.5);
        }

        foreach (var pitch in (int[])[62, 69, 74, 78]) scene.Play(Bowed.Horn, 0.42, pitch, 0.7, 0.6);
        scene.Play(Chime.Bell, 0.42, 86, 1, 0.5, 0.3);
        return scene.Finish(1.6, 0.7);
    }

    // Light drawn together: quicker and quicker notes over a rising breath.
    static Sound Gather(double seconds, int lowest)
    {
        var scene = new Scenery(seconds + 0.8);
        int[] steps = [0, 2, 4, 7, 9];
        var (time, gap) = (0.0, 0.16);
        for (var i = 0; time < seconds; i++, time += gap, gap = Math.Max(gap * 0.93, 0.045))
            scene.Play(Chime.Glass, time, lowest + steps[i % 5] + 12 * Math.Min(i / 5, 3), 0.1, 0.3 + 0.5 * time / seconds, Math.Sin(i));
        scene.Play(new Drum { Noise = 0.5, NoiseAttack = seconds, NoiseDecay = 0.4, NoisePitch = 3500 }, 0, 60, 1, 0.5);
        return scene.Finish(1.4, 0.6);
    }

    static Sound EvolutionEnd()
    {
        var scene = new Scenery(4);
        foreach (var pitch in (int[])[50, 57, 62, 66, 69, 74]) scene.Play(Bowed.Strings, 0, pitch, 1.4, 0.8);
        for (var i = 0; i < 8; i++)
            scene.Play(Chime.Bell, i * 0.06, 74 + ((int[])[0, 4, 7, 12, 16, 19, 24, 28])[i], 1, 0.5, -0.6 + i * 0.16);
        scene.Play(Drum.Taiko, 0, 60, 1, 0.9);
        scene.Play(Drum.Cymbal, 0, 60, 1, 0.6);
        return scene.Finish(2.6, 0.75);
    }

    static Sound BattleStart()
    {
        var scene = new Scenery(2);
        foreach (var (time, strength) in ((double, double)[])[(0, 0.9), (0.22, 0.6), (0.33, 0.7), (0.44, 1)])
            scene.Play(Drum.Taiko, time, 60, 0.3, strength);
        foreach (var pitch in (int[])[50, 57, 62, 69]) scene.Play(Bowed.Horn, 0.44, pitch, 0.6, 0.9);
        scene.Play(Drum.Cymbal, 0.44, 60, 1, 0.6, 0.3);
        return scene.Finish(1.6, 0.75);
    }

    static Sound BattleEnd()
    {
        var scene = new Scenery(2.2);
        scene.Play(Drum.Taiko, 0, 60, 0.5, 1);
        scene.Play(Drum.Cymbal, 0, 60, 1, 0.7);
        for (var i = 0; i < 5; i++) scene.Play(Pluck.Koto, 0.05 + i * 0.05, ((int[])[62, 66, 69, 74, 78])[i], 0.8, 0.8, -0.4 + i * 0.2);
        return scene.Finish(1.8, 0.7);
    }

    // The song's last notes, going down.
    static Sound Lose()
    {
        var scene = new Scenery(4.5);
        int[] pitches = [78, 76, 74, 69, 65];
        for (var i = 0; i < pitches.Length; i++) scene.Play(Chime.MusicBox, i * (0.3 + i * 0.05), pitches[i], 0.5, 0.6 - i * 0.06);
        foreach (var pitch in (int[])[50, 57, 62, 65]) scene.Play(Bowed.Strings, 1.9, pitch, 1.2, 0.5);
        return scene.Finish(2.4, 0.55);
    }
}
