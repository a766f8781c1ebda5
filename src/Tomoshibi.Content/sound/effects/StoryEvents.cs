/*
 * Builds the one-off sounds of scenes and offers each under its game name, together with a
 * function that renders it. All pairs the words in Names with short scores. Of looks up the name
 * at once, but makes a fresh Scenery, plays the score into it and finishes it only when the
 * function is called. Creak and Step are strokes that several scores share. Strengths matter only
 * against others in the same score, since Finish brings the loudest moment to Loudness.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>What happens in scenes and is heard, once: doors and bars, bells over the water, somebody's steps.</summary>
static class StoryEvents
{
    // LUFS of the loudest tenth of a second: as loud as the scenes' music. A scene makes what is far away quieter.
    const double Loudness = -20;

    /// <summary>The sounds by the words that scenes have for them.</summary>
    public static IReadOnlyDictionary<string, string> Names { get; } = new Dictionary<string, string>
    {
        ["火"] = "SE_STORY_Fire01",
        ["灯り"] = "SE_STORY_Light01",
        ["門"] = "SE_STORY_Gate01",
        ["扉"] = "SE_STORY_Door01",
        ["かんぬき"] = "SE_STORY_Bar01",
        ["三つの音"] = "SE_STORY_Knock01",
        ["船の鐘"] = "SE_STORY_ShipBell01",
        ["花火"] = "SE_STORY_Firework01",
        ["窯"] = "SE_STORY_Kiln01",
        ["足音"] = "SE_STORY_Steps01",
        ["大きな足"] = "SE_STORY_Paws01",
        ["転ぶ"] = "SE_STORY_Fall01",
        ["糸"] = "SE_STORY_Threads01",
        ["天幕"] = "SE_STORY_Tent01",
        ["鍋のふた"] = "SE_STORY_Lid01",
        ["筆"] = "SE_STORY_Brush01",
    };

    /// <summary>
    /// The list is built anew at each access, and every word is looked up in Names then: one that
    /// is missing there throws before any sound is made. A new sound therefore needs its word in
    /// both places.
    /// </summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
    [
        Of("火", 0.9, 0.6, scene =>
        {
            scene.Play(new Gust(900, 320, 700) { Flickers = 22, Peak = 0.3 }, 0, 60, 0.7, 0.8);
            foreach (var time in (double[])[0.12, 0.31, 0.5]) scene.Play(Drum.Shaker, time, 60, 0.1, 0.25, time - 0.3);
        }),
        Of("灯り", 2, 1.6, scene =>
        {
            scene.Play(new Gust(280, 1500, 500) { Flickers = 26 }, 0, 60, 0.9, 0.5);
            foreach (var (time, pitch) in ((double, int)[])[(0.25, 69), (0.4, 74), (0.55, 81)]) scene.Play(Chime.Glass, time, pitch, 0.3, 0.35);
        }),
        Of("門", 2.4, 1.8, scene =>
        {
            // The last catch of the creak comes at about 0.77 s, so the blow at 0.9 s stands
            // alone.
            Creak(scene, 0, 0.8, 58);
            scene.Play(Drum.Taiko, 0.9, 60, 0.5, 0.9);
            scene.Play(Chime.WoodBlock, 0.9, 45, 0.2, 0.8);
            scene.Play(Chime.Iron, 1.25, 55, 0.3, 0.25);
        }),
        Of("扉", 1.8, 1.2, scene =>
        {
            Creak(scene, 0, 1.1, 64);
            scene.Play(new Gust(300, 900), 0.5, 60, 0.9, 0.2);
        }),
        Of("かんぬき", 1.8, 1.4, scene =>
        {
            scene.Play(new Gust(1500, 700), 0, 60, 0.35, 0.25);
            scene.Play(Chime.Iron, 0.35, 48, 0.5, 0.7);
            scene.Play(Drum.Taiko, 0.36, 60, 0.4, 0.7);
            scene.Play(Chime.Iron, 0.52, 53, 0.2, 0.2);
        }),
        // Wood, wood, and at last iron.
        Of("三つの音", 2.6, 1.6, scene =>
        {
            foreach (var time in (double[])[0, 0.6])
            {
                scene.Play(Chime.WoodBlock, time, 62, 0.2, 0.9);
                scene.Play(Drum.SmallTaiko, time, 60, 0.2, 0.3);
            }

            scene.Play(Chime.Iron, 1.25, 50, 0.5, 0.8);
        }),
        Of("船の鐘", 4, 2.6, scene =>
        {
            // Two pairs with the same gap of 0.42 s; two seconds remain after the last stroke for
            // the bell and its hall to ring out.
            foreach (var (time, strength) in ((double, double)[])[(0, 0.8), (0.42, 0.6), (1.5, 0.7), (1.92, 0.5)])
                scene.Play(Chime.Bell, time, 81, 1, strength, 0.35);
        }),
        Of("花火", 2.8, 2, scene =>
        {
            scene.Play(new Gust(700, 2400) { Width = 0.1, Peak = 0.8 }, 0, 60, 0.8, 0.4);
            scene.Play(Drum.Taiko, 0.95, 60, 0.8, 1);
            // The remainder makes the crackle uneven: gaps of 0.063, 0.063 and 0.024 s, over and
            // over. Dividing by 24 rather than 22 keeps the last spark audible, at 0.05.
            for (var i = 0; i < 22; i++) scene.Play(Drum.Shaker, 1.05 + i * 0.05 + i % 3 * 0.013, 60, 0.1, 0.4 * (1 - i / 24.0), Math.Sin(i * 2));
        }),
        Of("窯", 1.2, 1, scene =>
        {
            scene.Play(Chime.WoodBlock, 0, 69, 0.2, 0.9);
            scene.Play(Drum.SmallTaiko, 0.01, 60, 0.3, 0.4);
            scene.Play(new Gust(1600, 500) { Peak = 0.1 }, 0.01, 60, 0.3, 0.5);
            scene.Play(Chime.WoodBlock, 0.22, 72, 0.1, 0.35);
        }),
        // Everybody stands already when one more arrives.
        Of("足音", 3.4, 1.6, scene =>
        {
            for (var i = 0; i < 5; i++) Step(scene, i * 0.42, 0.9 - i * 0.06, -0.4 + i * 0.1);
            // The walkers came 0.42 s apart and stopped at 1.68 s; this one follows 0.87 s later,
            // weaker and from the other side.
            Step(scene, 2.55, 0.4, 0.5);
        }),
        Of("大きな足", 1.6, 1.2, scene =>
        {
            foreach (var (time, pan) in ((double, double)[])[(0, -0.3), (0.5, 0.3)])
            {
                scene.Play(Drum.Taiko, time, 60, 0.5, 0.6, pan);
                scene.Play(Drum.Brush, time, 60, 0.2, 0.3, pan);
            }
        }),
        Of("転ぶ", 1.5, 0.9, scene =>
        {
            // Steps 0.13 s apart instead of the walkers' 0.42 make it a stumble, over at 0.52 s,
            // before the fall at 0.75 s.
            for (var i = 0; i < 5; i++) Step(scene, i * 0.13, 0.5, -0.5 + i * 0.12);
            scene.Play(Drum.SmallTaiko, 0.75, 60, 0.3, 1);
            foreach (var (time, pitch) in ((double, int)[])[(0.85, 60), (0.98, 62), (1.07, 59)]) scene.Play(Chime.WoodBlock, time, pitch, 0.1, 0.4, 0.2);
        }),
        Of("糸", 2.4, 1.4, scene =>
        {
            foreach (var (time, pitch) in ((double, int)[])[(0, 86), (0.34, 84), (0.6, 79), (1.02, 76), (1.5, 69)])
                scene.Play(Pluck.Koto, time, pitch, 0.15, 0.7, Math.Sin(time * 4) * 0.6);
        }),
        Of("天幕", 1.5, 0.8, scene =>
        {
            scene.Play(new Gust(1300, 350), 0, 60, 0.8, 0.8);
            scene.Play(Drum.SmallTaiko, 0.62, 60, 0.3, 0.5);
            scene.Play(Drum.Brush, 0.66, 60, 0.2, 0.5);
        }),
        Of("鍋のふた", 1.1, 0.7, scene =>
        {
            // The gaps shrink from 0.11 to 0.07 s as the strokes weaken, like a lid that rattles
            // to rest.
            foreach (var (time, strength) in ((double, double)[])[(0, 0.8), (0.11, 0.5), (0.2, 0.35), (0.27, 0.25)]) scene.Play(Chime.Iron, time, 76, 0.1, strength);
        }),
        Of("筆", 0.7, 0.4, static scene => scene.Play(new Gust(2600, 4200, 3000), 0, 60, 0.45, 0.8)),
    ];

    /// <summary>
    /// The seconds must cover the ringing too, because Finish fades the end: the last half second,
    /// or the last third if that is shorter. The brush's 0.7 s fade from about 0.47 s, just after
    /// its 0.45 s stroke.
    /// </summary>
    static (string, Func<Sound>) Of(string word, double seconds, double hall, Action<Scenery> play) => (Names[word], () =>
    {
        var scene = new Scenery(seconds);
        play(scene);
        return scene.Finish(hall, Loudness);
    });

    // Old wood that moves: it catches again and again.
    static void Creak(Scenery scene, double start, double seconds, int pitch)
    {
        for (var i = 0; i < 16; i++)
        {
            var part = i / 16.0;
            // The root crowds the catches together: over 0.8 s the first gap is 0.2 s and the last
            // about 0.03 s. The part stops at 15/16, so the pitch climbs by whole semitones to 4
            // above the start, not 5. Strength swells from 0.2 to 0.4 halfway and sinks again.
            scene.Play(Chime.WoodBlock, start + seconds * Math.Sqrt(part), pitch + (int)(5 * part), 0.05, 0.2 + 0.2 * Math.Sin(Math.PI * part));
        }
    }

    static void Step(Scenery scene, double time, double strength, double pan)
    {
        // Both strokes fall on the same moment and place, so that they are heard as one foot; a
        // strength of 0.9 gives 0.63 here and 0.45 for the wood.
        scene.Play(Drum.Brush, time, 60, 0.1, strength * 0.7, pan);
        scene.Play(Chime.WoodBlock, time, 56, 0.1, strength * 0.5, pan);
    }
}
