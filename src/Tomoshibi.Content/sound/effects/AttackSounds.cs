/*
 * Builds each attack sound from a few strokes, which are instruments with a start, a pitch, a
 * length and a strength. Of turns a row of the list into a bundle name and a delegate; only when
 * that is invoked are the strokes played into a new scene and finished. All attacks are finished
 * at one level, 5 dB under the everyday blows of BattleEffects, so that the hit stands out after
 * the swing.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>What weapons and creatures sound like as they strike. The blow itself follows a moment later, and is louder.</summary>
static class AttackSounds
{
    // LUFS of the loudest tenth of a second.
    const double Level = -19;

    // Everything swung is air that is cut: the heavier, the deeper and the longer.
    static readonly Gust s_light = new(1400, 4200, 2600) { Width = 0.35, Peak = 0.6 };
    /// <summary>
    /// Shared by more than one sound, as the light one is, so a change here is heard in Rust as
    /// well as in Heavy. The report renders in parallel, so two sounds may play the same instrument
    /// at once.
    /// </summary>
    static readonly Gust s_heavy = new(260, 1100, 420) { Width = 0.5, Peak = 0.7 };

    /// <summary>
    /// The first number of a row is the length of the scene in seconds. Every stroke ends well
    /// before it, which leaves room for what rings on: in Gulp the drum starts at 0.26 and is held
    /// for 0.3, so it ends at 0.56 of 1 second. Gusts and drums are all given pitch 60 and get
    /// their character from their own settings, while chimes and plucked strings are told apart by
    /// pitch.
    /// </summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> All =>
    [
        Of("Blade", 0.4, new Stroke(s_light, 0, 60, 0.2)),
        Of("Heavy", 0.6, new Stroke(s_heavy, 0, 60, 0.36), new(Drum.SmallTaiko, 0.16, 60, 0.1, 0.25)),
        Of("Thrust", 0.35, new Stroke(new Gust(900, 5200) { Width = 0.3, Peak = 0.85 }, 0, 60, 0.16)),
        Of("Throw", 0.4, new Stroke(new Gust(2400, 5600, 2000) { Flickers = 26, Width = 0.4 }, 0, 60, 0.26)),
        Of("Fist", 0.4, new Stroke(new Gust(500, 2200) { Peak = 0.8 }, 0, 60, 0.13), new(Drum.Brush, 0.02, 60, 0.1, 0.4)),
        // The string, and the air that closes behind the arrow.
        Of("Bow", 0.6, new Stroke(Pluck.Shamisen, 0, 50, 0.05), new(new Gust(3800, 1600) { Width = 0.2, Peak = 0.1 }, 0.02, 60, 0.28, 0.7)),
        Of("Crossbow", 0.7, new Stroke(Chime.WoodBlock, 0, 58, 0.1), new(Pluck.Shamisen, 0.01, 57, 0.05, 0.7), new(Chime.Glass, 0.04, 98, 0.2, 0.35)),
        Of("Gun", 0.9,
            new Stroke(new Gust(1900, 240) { Peak = 0.02, Width = 0.9 }, 0, 60, 0.28), new(Drum.Taiko, 0, 60, 0.2, 0.9),
            new(new Gust(5200, 2400) { Flickers = 44, Peak = 0.1 }, 0.08, 60, 0.4, 0.3)),
        Of("Staff", 0.9, new Stroke(Chime.Glass, 0, 86, 0.3, 0.7), new(Chime.Glass, 0.05, 93, 0.3, 0.5), new(new Gust(1200, 3400) { Width = 0.15, Peak = 0.5 }, 0, 60, 0.4, 0.5)),
        Of("Whisper", 0.9, new Stroke(new Gust(2600, 1500, 3000) { Flickers = 11, Width = 0.25 }, 0, 60, 0.5), new(Chime.Bell, 0.08, 74, 0.4, 0.35)),
        Of("Pages", 0.6, new Stroke(new Gust(3200, 5200, 2800) { Flickers = 34, Width = 0.8 }, 0, 60, 0.34), new(Chime.FeltPiano, 0.04, 81, 0.2, 0.5)),

        Of("Bite", 0.35, new Stroke(Chime.WoodBlock, 0.02, 88, 0.04), new(Chime.WoodBlock, 0.07, 84, 0.04, 0.8), new(new Gust(4200, 5800) { Width = 0.2 }, 0, 60, 0.08, 0.5)),
        Of("Growl", 0.7, new Stroke(new Gust(240, 420, 200) { Flickers = 38, Width = 0.5, Peak = 0.5 }, 0, 60, 0.42), new(s_light, 0.2, 60, 0.16, 0.35)),
        Of("Flutter", 0.6, new Stroke(new Gust(900, 1500, 800) { Flickers = 17, Width = 0.7 }, 0, 60, 0.45), new(Chime.Glass, 0.1, 96, 0.2, 0.25)),
        Of("Ink", 0.5, new Stroke(new Drum { ToneStart = 520, ToneEnd = 170, ToneDecay = 0.16 }, 0, 60, 0.1), new(new Gust(1800, 500) { Peak = 0.1 }, 0.02, 60, 0.14, 0.6)),
        Of("Rust", 0.7,
            new Stroke(s_heavy, 0, 60, 0.3, 0.8), new(new Chime(new(1, 0.7, 0.16), new(2.71, 0.6, 0.12), new(5.2, 0.4, 0.08)), 0.05, 76, 0.1, 0.5),
            new(new Chime(new(1, 0.7, 0.12), new(3.3, 0.5, 0.1)), 0.13, 71, 0.1, 0.4)),
        Of("Chill", 0.8, new Stroke(Chime.Glass, 0, 100, 0.2, 0.6), new(Chime.Glass, 0.06, 94, 0.2, 0.5), new(new Gust(5200, 2600) { Width = 0.12, Peak = 0.2 }, 0, 60, 0.4, 0.4)),
        Of("Feathers", 0.5,
            new Stroke(new Gust(1500, 3600, 1800) { Flickers = 21, Width = 0.5 }, 0, 60, 0.3), new(new Gust(1100, 760) { Width = 0.08, Peak = 0.3 }, 0, 60, 0.14, 0.6)),
        Of("Ember", 0.6, new Stroke(new Gust(500, 1900, 700) { Flickers = 30, Width = 0.9 }, 0, 60, 0.36), new(Chime.WoodBlock, 0.12, 98, 0.03, 0.3)),
        Of("Croak", 0.6,
            new Stroke(new Gust(300, 620) { Flickers = 52, Width = 0.18, Peak = 0.6 }, 0, 60, 0.2),
            new(Chime.MusicBox, 0.16, 98, 0.1, 0.3), new(Chime.MusicBox, 0.2, 103, 0.1, 0.25)),
        Of("Snip", 0.4, new Stroke(Chime.WoodBlock, 0, 79, 0.04, 0.7), new(Chime.WoodBlock, 0.1, 91, 0.04), new(new Gust(2600, 5600) { Width = 0.25, Peak = 0.8 }, 0.02, 60, 0.1, 0.6)),
        // Something very large closes its mouth.
        Of("Gulp", 1,
            new Stroke(new Gust(1500, 160) { Peak = 0.8 }, 0, 60, 0.4),
            new(new Drum { ToneStart = 150, ToneEnd = 46, ToneDecay = 0.5, Noise = 0.3, NoisePitch = 260, Stick = 4 }, 0.26, 60, 0.3, 1)),
        Of("Wings", 0.9, new Stroke(new Gust(180, 900, 240) { Width = 0.7, Peak = 0.6 }, 0, 60, 0.5), new(new Gust(2200, 3800, 1800) { Flickers = 19 }, 0.1, 60, 0.4, 0.4)),
        Of("Hooves", 0.5, new Stroke(Chime.WoodBlock, 0, 67, 0.05), new(Chime.WoodBlock, 0.09, 64, 0.05, 0.8), new(Chime.WoodBlock, 0.18, 68, 0.05, 0.9)),
        Of("Straw", 0.4, new Stroke(Drum.Brush, 0, 60, 0.1), new(Drum.Shaker, 0.06, 60, 0.1, 0.8)),
    ];

    /// <summary>
    /// The name becomes part of the bundle's name, so Blade is found as SE_ATK_Blade01 and renaming
    /// a row renames its bundle. The strokes are captured by the delegate and not changed by it, so
    /// it can be invoked more than once.
    /// </summary>
    static (string, Func<Sound>) Of(string name, double seconds, params Stroke[] strokes) => ($"SE_ATK_{name}01", () =>
    {
        var scene = new Scenery(seconds);
        foreach (var stroke in strokes) scene.Play(stroke.Instrument, stroke.Time, stroke.Pitch, stroke.Held, stroke.Strength);
        // The level is the same for all, so the strengths of strokes serve the balance within one
        // sound.
        return scene.Finish(0.4, Level);
    });

    /// <summary>
    /// Time and Held are in seconds from the start of the scene and of the stroke. Strength is
    /// relative to the other strokes, and 1 if left out.
    /// </summary>
    sealed record Stroke(Instrument Instrument, double Time, int Pitch, double Held, double Strength = 1);
}
