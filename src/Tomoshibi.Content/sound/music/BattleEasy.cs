namespace Tomoshibi.Content.Sounds;

/// <summary>A quick fight that will go well: the flute runs ahead.</summary>
static class BattleEasy
{
    const string Theme = """
        D5 - F5 G5 A5 - - G5 | F5 - D5 - F5 - G5 - | G5 - - E5 C5 - E5 G5 | A5 - - - E5 - - - |
        D5 - F5 G5 A5 - C6 - | D6 - - C6 Bb5 - A5 - | G5 - A5 - C6 - G5 - | A5 - - - - - . .
        """;

    const string Rise = """
        C6 - A5 - F5 - A5 C6 | G5 - - A5 G5 - E5 - | F5 - A5 - D6 - C6 - | Bb5 - - A5 F5 - D5 - |
        A5 - C6 - F6 - E6 - | E6 - - D6 C6 - G5 - | Bb5 - D6 - C6 - Bb5 - | A5 - - - C#6 - - -
        """;

    const string March = """
        D4 - - - F4 - G4 - | A4 - - - - - - - | Bb4 - - A4 F4 - D4 - | E4 - - - G4 - - - |
        D4 - - - F4 - G4 - | A4 - - - D5 - - - | Bb4 - - - G4 - - - | A4 - - - C#5 - - -
        """;

    public static Sound Compose()
    {
        var song = new Song(tempo: 138, beatsPerBar: 4, bars: 52);
        var band = new BattleBand(song);
        var theme = song.Chords("Dm | Bb | C | Am | Dm | Bb | C | Dm");
        var rise = song.Chords("F | C | Dm | Bb | F | C | Gm | A7");

        band.Begin(1, song.Chords("Dm | Dm | Dm | A7sus4 A7"), 4);

        band.Flutes(5, Theme);
        band.Play(5, theme);

        band.Flutes(13, Theme);
        band.Shamisens(13, Theme);
        band.Play(13, theme, withHorns: true);

        band.Flutes(21, Rise);
        band.Violins(21, Rise);
        band.Play(21, rise, withHorns: true);

        band.Flutes(29, Theme);
        band.Violins(29, Theme, -12);
        band.Play(29, theme, withHorns: true);

        // The horns take a breath, the drums don't.
        band.Horns(37, March);
        band.Play(37, song.Chords("Dm | Dm | Bb | C | Dm | Dm | Gm | A7sus4 A7"));

        band.Flutes(45, Rise);
        band.Violins(45, Rise);
        band.Play(45, rise, withHorns: true);
        return song.Finish(1.3);
    }
}
