/*
 * Builds a 60-bar song: four bars of opening, then seven blocks of eight from bar 5 to bar 53. The
 * BattleBand gets its own patterns first, and then each block pairs a tune with Play or Breathe at
 * the same bar number. Theme and LastTheme share one set of chords, Chase has another, and the
 * last block moves Chase and its chords up together.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>A fight that asks for everything: faster, darker, the strings in front. It opens with the night's first notes.</summary>
static class BattleHard
{
    const string Theme = """
        B4 - E5 F#5 - G5 - B5 | - A5 G5 E5 - G5 - - | F#5 - - D5 - F#5 - A5 | - B5 - - F#5 - - . |
        B4 - E5 F#5 - G5 - B5 | - C6 - D6 - E6 - C6 | A5 - C6 E6 - D6 - C6 | B5 - - - D#6 - - -
        """;

    const string LastTheme = """
        B4 - E5 F#5 - G5 - B5 | - A5 G5 E5 - G5 - - | F#5 - - D5 - F#5 - A5 | - B5 - - F#5 - - . |
        B5 - E6 D6 - B5 - G5 | - A5 - C6 - E6 - G6 | A5 - C6 E6 - D6 - C6 | B5 - - - D#6 - - -
        """;

    const string Chase = """
        C6 - - B5 - A5 - E5 | - - G5 F#5 E5 - B4 - | A5 - - G5 - F#5 - D5 | - - B5 A5 G5 - D5 - |
        C6 - E6 - - C6 A5 - | B5 - E6 - - B5 G5 - | A5 C6 - E6 - C6 - A5 | B5 - - D#6 - F#6 - -
        """;

    const string Night = """
        B4 - - - E5 - - - | F#5 - - - G5 - - - | - - F#5 - E5 - D5 - | F#5 - - - - - . . |
        B4 - - - E5 - - - | F#5 - - - G5 - A5 - | - - G5 - E5 - C5 - | B4 - - - D#5 - - -
        """;

    public static Song Compose()
    {
        var song = new Song(tempo: 152, beatsPerBar: 4, bars: 60) { Mix = Mix.Fight, Hall = 1.3 };
        // Strokes and SmallTaiko are two bars long and Taiko four, so they come out even in a
        // block of eight bars.
        var band = new BattleBand(song)
        {
            Strokes = "1 1 2 1 3 1 2 3 | 1 1 2 1 4 1 3 2",
            Taiko = "X.x.X..xX.x.X.xx|X.x.X..xX.x.X...|X.x.X..xX.x.X.xx|X.x.X..xXxx.XxXx",
            SmallTaiko = "..x..x.o..x..xoo|..x..x.o..x..x..",
            Depth = 47,
        };
        // In the first bar Esus2 leaves out the G until the tune has played it: G5 falls in the
        // second half of the third beat, and Em follows on the fourth.
        var theme = song.Chords("Esus2 - - Em | C | D | Bm | Esus2 - - Em | C | Am | B7");
        var chase = song.Chords("Am | Em | Dsus2 | G | Am | Em | F#m7b5 | B7");

        band.Begin(1, song.Chords("Em | Em | C | B7sus4 B7"));
        band.Violins(5, Theme);
        band.Play(5, theme);
        band.Violins(13, Theme);
        band.Flutes(13, Theme);
        band.Play(13, theme, withHorns: true);
        band.Flutes(21, Chase);
        band.Play(21, chase);
        band.Violins(29, Chase);
        band.Horns(29, Chase, -12);
        band.Play(29, chase);
        band.Horns(37, Night);
        band.Breathe(37, song.Chords("Em | Esus2 Em | Dsus4 D - - | Bm | Em | Am | C | B7sus4 B7"));
        band.Violins(45, LastTheme);
        band.Flutes(45, LastTheme);
        band.Shamisens(45, LastTheme);
        band.Play(45, theme, withHorns: true);
        // Everything a third higher, once.
        band.Violins(53, Chase, 3);
        // Tune and chords are raised separately, so both need the same 3: C6 becomes Eb6 while Am
        // becomes Cm. That Eb6 is also the pitch LastTheme has just held as D#6, which joins the
        // two blocks.
        band.Play(53, chase.Higher(3), withHorns: true);
        return song;
    }
}
