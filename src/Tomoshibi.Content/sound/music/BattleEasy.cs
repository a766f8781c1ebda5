/*
 * Builds a 52-bar song through one BattleBand: four bars of opening, then six blocks of eight,
 * from bar 5 to bar 45. In a block one or more instruments get the tune, and Play or Breathe gets
 * the same bar number with the chords that fit it. Theme goes with the theme chords, Rise and
 * LastRise share the rise chords, and Night has its own.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>A quick fight that will go well: the flute runs ahead. Once all fall silent, and the night is heard under them.</summary>
static class BattleEasy
{
    const string Theme = """
        D5 - F5 G5 - A5 - - | - G5 F5 D5 - F5 - G5 | - - E5 - C5 - E5 G5 | A5 - - - . . A4 C5 |
        D5 - F5 G5 - A5 - C6 | - D6 - C6 Bb5 - F5 - | G5 - A5 Bb5 - C6 - Bb5 | A5 - - - - - . .
        """;

    const string Rise = """
        C6 - - A5 - C6 - D6 | - C6 A5 G5 - - . . | F5 - A5 C6 - D6 - C6 | - - Bb5 - F5 - - . |
        C6 - - A5 - C6 - F6 | - E6 D6 C6 - - G5 - | Bb5 - C6 D6 - C6 - Bb5 | A5 - - - C#6 - - -
        """;

    const string LastRise = """
        C6 - - A5 - C6 - D6 | - C6 A5 G5 - - . . | F5 - A5 D6 - F6 - D6 | - - C6 - Bb5 - - . |
        C6 - - A5 - C6 - F6 | - E6 D6 C6 - - G5 - | Bb5 - C6 D6 - C6 - Bb5 | A5 - - - C#6 - - -
        """;

    /// <summary>
    /// Opens with CompanySong.Hook in minor, A4 D5 E5 F5, with each of the four notes stretched to
    /// half a bar.
    /// </summary>
    const string Night = """
        A4 - - - D5 - - - | E5 - - - F5 - - - | - - E5 - D5 - C5 - | D5 - - - - - . . |
        A4 - - - D5 - - - | E5 - - - F5 - G5 - | - - F5 - D5 - Bb4 - | E5 - - - C#5 - - -
        """;

    public static Song Compose()
    {
        var song = new Song(tempo: 138, beatsPerBar: 4, bars: 52) { Mix = Mix.Fight, Hall = 1.3 };
        var band = new BattleBand(song);
        var theme = song.Chords("Dm | Bb | C | Am | Dm | Bb | Gm | Dm");
        var rise = song.Chords("F | C | Dm | Bb | F | C | Gm | A7");

        band.Begin(1, song.Chords("Dm | Dm | Dm | A7sus4 A7"));

        band.Flutes(5, Theme);
        band.Play(5, theme);

        band.Flutes(13, Theme);
        band.Shamisens(13, Theme);
        band.Play(13, theme, withHorns: true);

        // Most fights are over after a minute, so this may not come late.
        band.Horns(21, Night);
        // The chords wait for the horns: Csus4 carries the F5 held over from the bar before, and C
        // enters with E5 on the second beat. With 80 beats before it at tempo 138, the block
        // starts after about 35 seconds.
        band.Breathe(21, song.Chords("Dm | Dsus2 Dm | Csus4 C - - | Bb | Dm | C - F/C C | Gm | A7sus4 A7"));

        band.Flutes(29, Rise);
        band.Violins(29, Rise);
        band.Play(29, rise, withHorns: true);

        band.Violins(37, Theme);
        band.Horns(37, Theme, -12);
        band.Play(37, theme);

        band.Flutes(45, LastRise);
        band.Violins(45, LastRise);
        band.Play(45, rise, withHorns: true);
        return song;
    }
}
