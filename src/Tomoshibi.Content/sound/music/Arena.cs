/*
 * Writes two songs from the same eight-bar melodies and chord rows. Both open with four bars of
 * accompaniment and then go on in sections of eight bars, each placed by its first bar number.
 * ComposeMain sets out its own parts and repeats the backing through Behind; ComposeBattle leaves
 * the backing to a BattleBand and chooses only its patterns and who leads. A melody and the
 * harmony under it are placed by separate calls, so their bar numbers must be kept equal by hand.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>The arena: proud while one waits, and the same song at twice the heat in the ring.</summary>
static class Arena
{
    const string Theme = """
        G4 - - A4 Bb4 - D5 - | Eb5 - - F5 - Eb5 - Bb4 | C5 - - D5 F5 - - C5 | D5 - - - - - . . |
        G4 - - A4 Bb4 - D5 G5 | - - F5 Eb5 - Bb4 - - | C5 - - D5 Eb5 - G5 - | - F#5 - - D5 - - -
        """;

    const string Pride = """
        G5 - - F5 - Eb5 - C5 | - - A5 G5 - F5 - C5 | - - F5 A5 - D6 - - | - C6 Bb5 G5 - - . . |
        Bb5 - - G5 - F5 - Eb5 | - - C6 A5 - G5 - F5 | - - G5 Bb5 - D6 - - | G5 - - - F#5 - - -
        """;

    /// <summary>
    /// Differs from Pride only in its fifth and sixth bars, which climb higher, to Eb6 and D6; it
    /// therefore still fits PrideChords.
    /// </summary>
    const string LastPride = """
        G5 - - F5 - Eb5 - C5 | - - A5 G5 - F5 - C5 | - - F5 A5 - D6 - - | - C6 Bb5 G5 - - . . |
        Bb5 - - C6 - Bb5 - Eb6 | - - D6 C6 - A5 - F5 | - - G5 Bb5 - D6 - - | G5 - - - F#5 - - -
        """;

    const string ThemeChords = "Gm | Eb | F | Bb | Gm | Eb | Cm7 | D7";
    /// <summary>
    /// Two chords within one bar share it, so this row is eight bars long like the melody, not
    /// nine.
    /// </summary>
    const string PrideChords = "Eb | F | Dm7 | Gm | Eb | F | Gm | D7sus4 D7";

    public static Song ComposeMain()
    {
        const string broken = "1 3 4 3 5 3 4 3 | 1 4 3 5 . 4 3 2";
        // Four opening bars and five sections of eight make 44; the last section starts at 37 and
        // fills bars 37 to 44. Adding a section means raising this too.
        var song = new Song(tempo: 104, beatsPerBar: 4, bars: 44) { Hall = 2 };
        var (theme, pride) = (song.Chords(ThemeChords), song.Chords(PrideChords));
        var horns = new Part(Bowed.Horn, 0.9, 0.12, 0.5);
        var violins = new Part(Bowed.Violins, 0.8, -0.12, 0.5);
        var strings = new Part(Bowed.Strings, 0.7, 0, 0.6);
        var koto = new Part(Pluck.Koto, 0.8, 0.6, 0.35);
        var strokes = new Part(Bowed.Spiccato, 0.6, -0.6, 0.3);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var taiko = new Part(Drum.Taiko, 0.8, 0, 0.25);
        var small = new Part(Drum.SmallTaiko, 0.4, 0.3, 0.3);

        song.Figure(koto, 1, song.Chords("Gm | Eb | Cm7 | D7sus4 D7"), 55, broken);
        song.Beat(taiko, 1, 4, "X...x...x..xx...");
        song.Melody(horns, 5, Theme);
        Behind(5, theme);
        song.Melody(violins, 13, Theme, 12);
        song.Melody(horns, 13, Theme);
        Behind(13, theme);
        song.Melody(violins, 21, Pride);
        Behind(21, pride);
        // A quiet part, as in empty stands.
        song.Figure(koto, 29, theme, 55, broken);
        song.Pad(strings, 29, theme, 53);
        song.Bass(bass, 29, theme, "1 - - - - - 5 -");
        song.Beat(taiko, 29, 8, "x...............|x.......x.......");
        song.Melody(violins, 37, LastPride);
        song.Melody(horns, 37, LastPride, -12);
        Behind(37, pride);
        return song;

        // The drums are given eight bars outright while the other parts take the harmony, so this
        // suits only harmonies of eight bars.
        void Behind(int bar, Harmony harmony)
        {
            song.Pad(strings, bar, harmony, 53);
            song.Figure(koto, bar, harmony, 55, broken);
            song.Figure(strokes, bar, harmony, 55, "1 . . 1 . . 2 . | 1 . . 1 2 . 3 .");
            song.Bass(bass, bar, harmony, "1 - - 1 5 - 1 - | 1 - - 1 5 - 8 -");
            song.Beat(taiko, bar, 8, "X...x...x..xx...|X...x...x..x....|X...x...x..xx...|X...x...x.xxx.xo");
            song.Beat(small, bar, 8, "..x...x...x...xo");
        }
    }

    public static Song ComposeBattle()
    {
        var song = new Song(tempo: 148, beatsPerBar: 4, bars: 60) { Mix = Mix.Fight, Hall = 1.4 };
        var band = new BattleBand(song)
        {
            Taiko = "X..xX...x..xX.x.|X..xX...x..xX...|X..xX...x..xX.x.|X..xX...x.xxX.xx",
            // The stands clap along.
            SmallDrum = Drum.Clap,
            SmallTaiko = "....X.......X...|....X.......X.x.",
            Driver = Pluck.Shamisen,
            Strokes = "1 . 1 2 1 . 3 . | 1 . 1 2 1 . 3 2",
            Plucks = (Pluck.Koto, 67, "1 3 . 3 4 . 3 . | 1 3 . 4 5 . 4 3"),
            Depth = 43,
        };
        var (theme, pride) = (song.Chords(ThemeChords), song.Chords(PrideChords));
        // Begin brings only driver and drums; bass, plucks and cymbal wait for the first Play at
        // bar 5.
        band.Begin(1, song.Chords("Gm | Gm | Eb | D7sus4 D7"));
        band.Violins(5, Theme, 12);
        band.Play(5, theme);
        band.Violins(13, Theme, 12);
        band.Horns(13, Theme);
        band.Play(13, theme);
        band.Flutes(21, Pride);
        // The far horns fill in only under Pride at 21 and 29, where the leading horns have no
        // tune.
        band.Play(21, pride, withHorns: true);
        band.Flutes(29, Pride);
        band.Violins(29, Pride);
        band.Play(29, pride, withHorns: true);
        // A quiet part, in which both sides step back.
        band.Breathe(37, theme);
        band.Horns(45, Theme);
        band.Play(45, theme);
        band.Violins(53, LastPride);
        band.Horns(53, LastPride, -12);
        band.Play(53, pride);
        return song;
    }
}
