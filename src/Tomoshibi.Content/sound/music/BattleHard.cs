namespace Tomoshibi.Content.Sounds;

/// <summary>A fight that asks for everything: faster, darker, the strings in front.</summary>
static class BattleHard
{
    const string Theme = """
        E5 - - F#5 G5 - B5 - | C6 - B5 - G5 - E5 - | F#5 - - G5 A5 - D5 - | F#5 - - - B4 - - - |
        E5 - - F#5 G5 - B5 - | E6 - D6 - C6 - G5 - | A5 - C6 - E6 - C6 - | B5 - - - D#6 - - -
        """;

    const string Chase = """
        C6 - - B5 A5 - E5 - | G5 - - F#5 E5 - B4 - | A5 - - G5 F#5 - D5 - | B5 - - A5 G5 - D5 - |
        C6 - E6 - A5 - C6 - | B5 - E6 - G5 - B5 - | A5 - C6 - E6 - C6 - | B5 - - - D#6 - F#6 -
        """;

    public static Sound Compose()
    {
        var song = new Song(tempo: 152, beatsPerBar: 4, bars: 52);
        var band = new BattleBand(song)
        {
            Strokes = "1 1 2 1 3 1 2 3",
            Taiko = "X.x.X..xX.x.X.xx",
            SmallTaiko = "..x..x.o..x..xoo",
            Depth = 47,
        };
        var theme = song.Chords("Em | C | D | Bm | Em | C | Am | B7");
        var chase = song.Chords("Am | Em | D | G | Am | Em | F#m7b5 | B7");

        band.Begin(1, song.Chords("Em | Em | C | B7sus4 B7"), 4);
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
        band.Horns(37, "E4 - - - G4 - - - | E4 - - - C4 - - - | D4 - - - F#4 - A4 - | B4 - - - - - - - | E4 - - - G4 - - - | C5 - - - G4 - - - | A4 - - - C5 - - - | B4 - - - D#5 - - -");
        band.Play(37, theme);
        band.Violins(45, Theme);
        band.Flutes(45, Theme);
        band.Shamisens(45, Theme);
        band.Play(45, theme, withHorns: true);
        return song.Finish(1.3);
    }
}
