/*
 * Builds a 48-bar song from six blocks of eight bars, which start at bars 1, 9, 17, 25, 33 and 41.
 * Both public methods go through Compose(Mix), so they share the tunes; the mix changes the
 * arrangement only in the block at bar 25, which Alone writes. Elsewhere Behind lays the
 * accompaniment under a block, and the tune is added at the same bar number. Tune and harmony must
 * both last eight bars, or a block leaves a gap or runs into the next.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>Nobody gets hurt in this one: plucked strings, wood, and a flute that trips over its own feet.</summary>
static class BattleComical
{
    const string Theme = """
        G5 E5 - G5 - C6 - G5 | - - E5 F5 F#5 G5 - . | A5 F5 - A5 - C6 - A5 | B5 A5 G5 F5 D5 - . . |
        . G5 E5 - G5 - C6 E6 | - - C#6 D6 C#6 A5 - . | F5 - A5 - D5 - . B4 | C5 . G5 . C6 . . .
        """;

    /// <summary>
    /// Bars 3 and 4 climb to D6 and fall to B4, where Theme turns at C6 and stops on D5. The other
    /// six bars are the same in both, so a change there has to be made twice.
    /// </summary>
    const string LastTheme = """
        G5 E5 - G5 - C6 - G5 | - - E5 F5 F#5 G5 - . | A5 F5 - A5 - D6 - C6 | B5 G5 F5 D5 B4 - . . |
        . G5 E5 - G5 - C6 E6 | - - C#6 D6 C#6 A5 - . | F5 - A5 - D5 - . B4 | C5 . G5 . C6 . . .
        """;

    const string Stumble = """
        A5 - - Bb5 A5 G5 F5 - | . G5 - E5 C5 - . . | F5 - - G5 F5 E5 D5 - | . E5 - G5 C5 - . . |
        A5 - Bb5 B5 C6 - - F6 | - Eb6 - C6 A5 - . . | G5 A5 G5 E5 - C5 - D5 | - F5 - G5 - B5 - -
        """;

    public static Song Compose() => Compose(Mix.Fight);

    /// <summary>Without drums, under what people say.</summary>
    public static Song ComposeQuiet() => Compose(Mix.Calm with { Loudness = -20, Drums = Mix.Muted });

    static Song Compose(Mix mix)
    {
        var song = new Song(tempo: 132, beatsPerBar: 4, bars: 48) { Mix = mix, Hall = 0.9, Swing = 0.12 };
        var theme = song.Chords("C | C | F | G7 | C | A7 | Dm7 G7 | C");
        var stumble = song.Chords("F | C | G7 | C | F | F#dim7 | C/G | G7");
        var ocarina = new Part(Flute.Ocarina, 0.8, 0.1, 0.4);
        var shamisen = new Part(Pluck.Shamisen, 0.9, -0.12, 0.3);
        var glass = new Part(Chime.Glass, 0.4, 0.15, 0.4);
        var harp = new Part(Pluck.Harp, 0.8, -0.6, 0.2);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var wood = new Part(Chime.WoodBlock, 0.6, 0.9, 0.2);
        var woodLow = new Part(Chime.WoodBlock, 0.7, -0.9, 0.2);
        var drum = new Part(Drum.SmallTaiko, 0.6, 0, 0.25);

        song.Melody(ocarina, 1, Theme);
        Behind(1, theme);
        song.Melody(shamisen, 9, Theme, -12);
        song.Melody(glass, 9, Theme);
        Behind(9, theme);
        song.Melody(ocarina, 17, Stumble);
        Behind(17, stumble);
        Alone();
        song.Melody(shamisen, 33, Stumble, -12);
        song.Melody(ocarina, 33, Stumble);
        Behind(33, stumble);
        song.Melody(ocarina, 41, LastTheme);
        song.Melody(glass, 41, LastTheme, 12);
        Behind(41, theme);
        return song;

        // A part for the wood blocks alone. Without drums, the glass plays it.
        void Alone()
        {
            // The test looks for Mix.Muted itself: a drum level that is merely very low would take
            // the other branch and leave the tune to wood blocks. The return matters as well,
            // because Behind has already added a bass and the one below would double it.
            if (mix.Drums == Mix.Muted)
            {
                Behind(25, stumble);
                song.Figure(glass, 25, stumble, 72, ". . . 3 . . 2 . | . . 4 . 3 . . .");
                return;
            }

            var lead = woodLow with { Volume = 1.9 };
            song.Beat(wood with { Volume = 1.7 }, 25, 8, "x..x..x.........|......x.x.xx....");
            song.Melody(lead, 25, ". . . . C4 . E4 . | C4 . . . . . . G4 | . . . . C4 . E4 . | G4 E4 . C4 . . . .", role: Role.Drums);
            // The same four bars as at 25, except that the last one ends on two G4, a pickup into
            // the stumble at bar 33.
            song.Melody(lead, 29, ". . . . C4 . E4 . | C4 . . . . . . G4 | . . . . C4 . E4 . | G4 E4 . C4 . . G4 G4", role: Role.Drums);
            song.Bass(bass with { Volume = 1.2 }, 25, stumble, "1 . . . . . . . | 1 . . . 5 . . .");
        }

        void Behind(int bar, Harmony harmony)
        {
            song.Bass(bass, bar, harmony, "1 . 5 . 1 . 5 . | 1 . 5 . 1 . 5 8");
            song.Figure(harp, bar, harmony, 60, ". 2 . 3 . 2 . 3 | . 3 . 2 . 4 . .");
            song.Beat(wood, bar, 8, "x...x.x.x...x.xo|x...x.x.....x...");
            // This pattern is four bars long and a melody is placed once, so it is written twice:
            // for bar 17 the loop runs at 17 and 21 and stops at 25.
            for (var i = bar; i < bar + 8; i += 4)
                song.Melody(woodLow, i, "C4 . . E4 . . C4 . | . . E4 . C4 . E4 E4 | C4 . . E4 . . C4 . | . . E4 . C4 E4 C4 .", role: Role.Drums);
            song.Beat(drum, bar, 8, "X...o...x..oo...|X...o...x.......");
        }
    }
}
