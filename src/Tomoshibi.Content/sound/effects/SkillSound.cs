namespace Tomoshibi.Content.Sounds;

/// <summary>
/// What is heard of a skill, in a few words: an instrument and its notes, or one thing after the other. Everybody has an instrument of
/// their own, and all keep to D and G, the only notes that fit the music of every battle. Whoever asks for the same words gets the same sound.
/// </summary>
/// <param name="Words">"box D5 G5", "wood wood".</param>
/// <param name="Every">Frames from one to the next, 30 a second.</param>
sealed record SkillSound(string[] Words, int Every)
{
    // LUFS of the loudest tenth of a second: the blows themselves are louder.
    const double Tune = -19, Soft = -19, Loud = -15;

    // Struck harder than in music: of a soft one a small speaker plays nothing.
    static readonly Pluck s_bass = new() { Brightness = 0.8, Decay = 2.2, Spot = 0.3, Damping = 0.15 };

    static readonly Dictionary<string, (Instrument Instrument, double Held, double Hall)> s_instruments = new()
    {
        ["box"] = (Chime.MusicBox, 0.4, 1.2), ["horn"] = (Bowed.Horn, 0.7, 1.6), ["flute"] = (Flute.Shinobue, 0.22, 1.2), ["harp"] = (Pluck.Harp, 0.5, 1.4),
        ["temple"] = (Chime.Bell, 2.4, 2.6), ["fiddle"] = (Bowed.Spiccato, 0.1, 0.8), ["shamisen"] = (Pluck.Shamisen, 0.3, 0.6), ["piano"] = (Chime.FeltPiano, 0.5, 1),
        ["ocarina"] = (Flute.Ocarina, 0.28, 1.4), ["bass"] = (s_bass, 0.9, 0.8), ["koto"] = (Pluck.Koto, 0.5, 1.2), ["glass"] = (Chime.Glass, 0.3, 1.6),
    };

    static readonly Dictionary<string, (double Loudness, Action<Scenery, double> Play)> s_things = new()
    {
        ["wood"] = (Soft, static (scene, time) => scene.Play(Chime.WoodBlock, time, 74, 0.1, 0.8)),
        ["taiko"] = (Loud, static (scene, time) =>
        {
            scene.Play(Drum.Taiko, time, 60, 0.5, 1);
            scene.Play(Drum.SmallTaiko, time, 60, 0.3, 0.4);
        }),
        // A bar that is dropped, far away.
        ["iron"] = (Soft, static (scene, time) =>
        {
            for (var i = 0; i < 3; i++) scene.Play(Chime.Bell, time + i * 0.11 * (1 - i * 0.2), 86 - i * 5, 0.1, 0.5 - i * 0.13, 0.3);
        }),
        ["wind"] = (Soft, static (scene, time) => scene.Play(new Gust(400, 1900, 600) { Width = 0.2, Peak = 0.5 }, time, 60, 1, 1)),
        ["water"] = (Soft, static (scene, time) =>
        {
            for (var i = 0; i < 14; i++) Drop(scene, time + i * 0.075 + i % 3 * 0.02, 380 + i * 171 % 420, 0.35, 0.5 * Math.Sin(i * 2.3));
            scene.Play(new Gust(1600, 2400, 1500) { Width = 0.5 }, time, 60, 1.1, 0.25);
        }),
        ["drop"] = (Soft, static (scene, time) => Drop(scene, time, 620, 0.8)),
        ["breath"] = (Soft, static (scene, time) => scene.Play(new Gust(300, 1100) { Width = 0.7, Peak = 0.9 }, time, 60, 0.7, 1)),
        ["paper"] = (Soft, static (scene, time) => scene.Play(new Gust(2200, 4800, 3000) { Width = 0.9, Peak = 0.2, Flickers = 22 }, time, 60, 0.18, 1)),
        // A row of books falls over, and the last one lies.
        ["shelf"] = (Loud, static (scene, time) =>
        {
            for (var i = 0; i < 9; i++) scene.Play(Drum.SmallTaiko, time + i * 0.05 + i * i * 0.002, 60, 0.1, 0.4 + 0.06 * i, 0.5 * Math.Sin(i * 2));
            scene.Play(Drum.Taiko, time + 0.62, 60, 0.4, 1);
        }),
        ["book"] = (Soft, static (scene, time) =>
        {
            scene.Play(Drum.SmallTaiko, time, 60, 0.1, 0.7);
            scene.Play(new Gust(3200, 900) { Peak = 0.05 }, time, 60, 0.1, 1);
        }),
        ["string"] = (Soft, static (scene, time) => scene.Play(Pluck.Bass, time, 55, 0.06, 0.9)),
        ["needle"] = (Soft, static (scene, time) => scene.Play(new Gust(5200, 1800) { Width = 0.35, Peak = 0.15 }, time, 60, 0.16, 1)),
        ["tear"] = (Loud, static (scene, time) => scene.Play(new Gust(900, 3800, 5200) { Width = 0.9, Peak = 0.6, Flickers = 38 }, time, 60, 0.28, 1)),
        // It burns up first, and is struck at the end.
        ["match"] = (Soft, static (scene, time) => scene.Play(new Gust(700, 1500, 5600) { Width = 0.7, Peak = 0.92, Flickers = 16 }, time, 60, 0.5, 1)),
        ["bolt"] = (Loud, static (scene, time) =>
        {
            scene.Play(Chime.WoodBlock, time, 50, 0.1, 1);
            scene.Play(Drum.Taiko, time + 0.03, 60, 0.4, 0.9);
            foreach (var (i, pan) in new[] { (1, -0.6), (2, 0.6) }) scene.Play(Drum.SmallTaiko, time + 0.09 * i, 60, 0.2, 0.7, pan);
        }),
        ["birds"] = (Soft, static (scene, time) =>
        {
            for (var i = 0; i < 8; i++)
                scene.Play(new Gust(3400 + i * 467 % 900, 4700, 3900) { Width = 0.04 }, time + i * 0.11 + i % 3 * 0.03, 60, 0.07, 0.9, Math.Sin(i * 2.3));
        }),
        ["shot"] = (Loud, static (scene, time) =>
        {
            scene.Play(new Gust(4200, 500) { Peak = 0.02 }, time, 60, 0.14, 1);
            scene.Play(Drum.SmallTaiko, time, 60, 0.2, 0.9);
        }),
        ["boom"] = (Loud, static (scene, time) =>
        {
            scene.Play(Drum.Taiko, time, 60, 0.6, 1);
            scene.Play(new Gust(1400, 200) { Peak = 0.04, Width = 0.9 }, time, 60, 0.7, 0.8);
        }),
        ["cork"] = (Soft, static (scene, time) => Drop(scene, time, 240, 1)),
        ["whistle"] = (Soft, static (scene, time) => scene.Play(new Gust(4200, 1500) { Width = 0.03, Peak = 0.7 }, time, 60, 0.3, 1)),
        ["clock"] = (Soft, static (scene, time) =>
        {
            scene.Play(Chime.WoodBlock, time, 81, 0.1, 0.5);
            scene.Play(Chime.Bell, time + 0.04, 79, 1, 0.7);
        }),
    };

    public string[] Words { get; init; } = Known(Words);

    /// <summary>As the game asks for it.</summary>
    public string Name => $"SE_SKILL_{string.Join('_', Words)}_{Every}";

    /// <summary>The same melody, told in another way: it ends on the same note. Null for what has none.</summary>
    public SkillSound? Variation
    {
        get
        {
            // The instrument comes first.
            if (Words.Length < 4 || !s_instruments.ContainsKey(Words[0])) return null;

            string[] words = [Words[0], .. Words[1..^1].Reverse(), Words[^1]];
            return words.SequenceEqual(Words) ? null : this with { Words = words };
        }
    }

    public Sound Make()
    {
        var gap = Every / 30.0;
        if (!s_instruments.TryGetValue(Words[0], out var player)) return Hear(gap);

        var notes = Words.Skip(1).Select(Note.ParsePitch).ToArray();
        var scene = new Scenery((notes.Length - 1) * gap + player.Held + player.Hall);
        for (var i = 0; i < notes.Length; i++) scene.Play(player.Instrument, i * gap, notes[i], player.Held, 0.6 + 0.3 * (i + 1) / notes.Length, 0.3 * Math.Sin(i * 2));
        return scene.Finish(player.Hall, Tune);
    }

    static string[] Known(string[] words)
    {
        if (words is [var first, .. var notes] && s_instruments.ContainsKey(first)) _ = Array.ConvertAll(notes, Note.ParsePitch);
        else if (words.Length == 0 || words.Except(s_things.Keys).Any())
            throw new FormatException($"there is no sound \"{string.Join(' ', words)}\", but notes for {string.Join(", ", s_instruments.Keys)}, and {string.Join(", ", s_things.Keys)}.");

        return words;
    }

    Sound Hear(double gap)
    {
        var scene = new Scenery((Words.Length - 1) * gap + 1.5);
        for (var i = 0; i < Words.Length; i++) s_things[Words[i]].Play(scene, i * gap);
        return scene.Finish(0.8, s_things[Words[0]].Loudness);
    }

    static void Drop(Scenery scene, double time, double pitch, double strength, double pan = 0) =>
        scene.Play(new Drum { ToneStart = pitch, ToneEnd = pitch * 1.9, ToneDecay = 0.09 }, time, 60, 0.1, strength, pan);
}
