namespace Tomoshibi.Content.Sounds;

/// <summary>
/// What a summons sounds like, for each of its four colours. Somebody far away answers with the song's first notes: the more of
/// them, the better the news.
/// </summary>
static class SummonsEffects
{
    static readonly int[] s_reply = [74, 79, 81, 83];

    // The rhythm of the song.
    static readonly double[] s_times = [0, 0.22, 0.33, 0.55];

    public static IEnumerable<(string Name, Func<Sound> Make)> All => Enumerable.Range(0, 4).SelectMany(static rank => new (string, Func<Sound>)[]
    {
        ($"SE_SYS_Summon_Lit0{rank + 1}", () => Lit(rank)),
        ($"SE_SYS_Summon_Ring0{rank + 1}", () => Ring(rank)),
        ($"SE_SYS_Summon_Light0{rank + 1}", () => Light(rank)),
        ($"SE_SYS_Summon_Reveal0{rank + 1}", () => Reveal(rank)),
    });

    /// <summary>Half a second of dark, then the wick catches.</summary>
    static Sound Lit(int rank)
    {
        var scene = new Scenery(3);
        scene.Play(new Drum { Noise = 0.5, NoiseAttack = 0.5, NoiseDecay = 0.5, NoisePitch = 1400 + rank * 500 }, 0.1, 60, 0.6, 0.5);
        scene.Play(Drum.Taiko, 0.6, 60, 0.4, 0.45);
        scene.Play(Chime.Bell, 0.6, s_reply[rank] - 12, 1, 0.5);
        for (var i = 0; i <= rank; i++) scene.Play(Chime.Glass, 0.68 + i * 0.09, s_reply[i] + 12, 0.3, 0.35, -0.4 + i * 0.25);
        return scene.Finish(2, -18);
    }

    /// <summary>Notes that follow each other quicker and quicker, while the ring opens on the ground.</summary>
    static Sound Ring(int rank)
    {
        var scene = new Scenery(3.4);
        int[] steps = [0, 5, 7, 9, 12, 17];
        var (time, gap) = (0.0, 0.2 - rank * 0.02);
        for (var i = 0; time < 2.4; i++, time += gap, gap = Math.Max(gap * 0.94, 0.05))
            scene.Play(Chime.Glass, time, 62 + steps[i % (3 + rank)] + 12 * Math.Min(i / 8, 2), 0.1, 0.2 + 0.3 * time, Math.Sin(i * 1.3));
        scene.Play(new Drum { Noise = 0.4, NoiseAttack = 2.2, NoiseDecay = 0.5, NoisePitch = 2600 + rank * 500 }, 0, 60, 2.4, 0.5);
        return scene.Finish(1.6, -18);
    }

    static Sound Light(int rank)
    {
        var scene = new Scenery(1.6);
        scene.Play(new Drum { Noise = 0.4, NoiseAttack = 0.05, NoiseDecay = 0.14, NoisePitch = 3200 }, 0, 60, 0.1, 0.35);
        scene.Play(Chime.Glass, 0.03, s_reply[rank], 0.3, 0.7);
        if (rank >= 2) scene.Play(Chime.Bell, 0.03, s_reply[rank] + 12, 0.8, 0.4);
        if (rank == 3) scene.Play(Drum.Cymbal, 0.03, 60, 0.6, 0.3);
        return scene.Finish(1.2, -20 + rank);
    }

    static Sound Reveal(int rank)
    {
        var scene = new Scenery(3.6);
        scene.Play(Drum.Taiko, 0, 60, 0.5, 0.5 + rank * 0.12);
        for (var i = 0; i < Math.Min(rank + 2, s_reply.Length); i++)
        {
            scene.Play(Chime.MusicBox, s_times[i], s_reply[i], 0.5, 0.7, -0.3 + i * 0.2);
            scene.Play(Chime.Bell, s_times[i], s_reply[i] - 12, 0.8, 0.4);
            if (rank >= 2) scene.Play(Pluck.Harp, s_times[i], s_reply[i] - 24, 0.8, 0.5);
        }

        if (rank == 3)
        {
            scene.Play(Drum.Cymbal, 0, 60, 1, 0.6);
            // The song's guest joins in, as CompanySong tells.
            scene.Play(Chime.Bell, 1.35, 67, 1.2, 0.4);
        }

        return scene.Finish(2, -17 + rank);
    }
}
