namespace Tomoshibi.Content.Sounds;

/// <summary>The great enemies: one that walks, one that hunts, and the night itself.</summary>
static class Bosses
{
    /// <summary>Heavy steps in C minor.</summary>
    public static Sound ComposeGiant()
    {
        const string theme = """
            C5 - - - Eb5 - G5 - | Ab5 - - G5 Eb5 - C5 - | F5 - - - D5 - Bb4 - | G5 - - - B4 - - - |
            C5 - - - Eb5 - G5 - | C6 - - Bb5 Ab5 - Eb5 - | Ab5 - G5 - F5 - C5 - | D5 - - - B4 - D5 -
            """;
        const string rise = """
            Ab5 - - G5 F5 - C6 - | Bb5 - - Ab5 F5 - D5 - | G5 - - F5 Eb5 - Bb5 - | Ab5 - - - C6 - - - |
            F5 - Ab5 - C6 - Eb6 - | D6 - - C6 Ab5 - F5 - | G5 - - - C6 - - - | B5 - - - D6 - - -
            """;
        var song = new Song(tempo: 140, beatsPerBar: 4, bars: 44);
        var band = new BattleBand(song)
        {
            Strokes = "1 1 1 3 1 1 2 1",
            Taiko = "X...X...X..xX.x.",
            SmallTaiko = "......x.......xx",
            Depth = 43,
        };
        var steps = song.Chords("Cm | Ab | Bb | G | Cm | Ab | Fm | G7");
        var light = song.Chords("Fm | Bb | Eb | Ab | Fm | Dm7b5 | G7sus4 | G7");
        band.Begin(1, song.Chords("Cm | Cm | Ab | G7sus4 G7"), 4);
        band.Horns(5, theme, -12);
        band.Play(5, steps);
        band.Horns(13, theme, -12);
        band.Violins(13, theme);
        band.Play(13, steps);
        band.Violins(21, rise);
        band.Play(21, light, withHorns: true);
        band.Violins(29, rise);
        band.Flutes(29, rise);
        band.Play(29, light, withHorns: true);
        band.Violins(37, theme);
        band.Shamisens(37, theme);
        band.Play(37, steps, withHorns: true);
        return song.Finish(1.8);
    }

    /// <summary>A hunt in three: it never sets its feet down.</summary>
    public static Sound ComposeHunter()
    {
        const string theme = """
            B5 - A5 F#5 - - | G5 - F#5 D5 - - | E5 - A5 C#6 - - | A5 - F#5 C#5 - - |
            D5 - F#5 B5 - - | D6 - B5 G5 - - | E5 - G5 B5 - G5 | A#5 - - C#6 - -
            """;
        const string rise = """
            D6 - - B5 - G5 | C#6 - - A5 - E5 | A5 - - F#5 - C#5 | F#5 - - B5 - - |
            B5 - - D6 - G5 | A5 - - C#6 - E6 | E6 - - B5 - G5 | F#5 - A#5 C#6 - E6
            """;
        var song = new Song(tempo: 190, beatsPerBar: 3, bars: 84);
        var band = new BattleBand(song)
        {
            Strokes = "1 3 2 1 3 4",
            BassLine = "1 - 1 5 - 1",
            Taiko = "X..x..",
            SmallTaiko = "..o.xo",
            Shaker = "xoxoxo",
            Depth = 47,
        };
        var (hunt, open) = (song.Chords("Bm | G | A | F#m | Bm | G | Em | F#7"), song.Chords("G | A | F#m7 | Bm | G | A | Em | F#7"));
        band.Begin(1, song.Chords("Bm | Bm | G | F#7"), 4);
        for (var bar = 5; bar < 85; bar += 40)
        {
            band.Flutes(bar, theme);
            band.Play(bar, hunt);
            band.Flutes(bar + 8, theme);
            band.Violins(bar + 8, theme);
            band.Play(bar + 8, hunt, withHorns: true);
            band.Violins(bar + 16, rise);
            band.Play(bar + 16, open, withHorns: true);
            band.Violins(bar + 24, rise);
            band.Horns(bar + 24, rise, -12);
            band.Play(bar + 24, open);
            band.Horns(bar + 32, theme, -12);
            band.Play(bar + 32, hunt);
        }

        return song.Finish(1.6);
    }

    /// <summary>The night: the company's own song in minor, until the lanterns turn it.</summary>
    public static Sound ComposeNight()
    {
        const string theme = """
            A4 - D5 - E5 - F5 - | E5 - - D5 C5 - G4 - | D5 - F5 - Bb5 - A5 - | A5 - - - E5 - C#5 - |
            A4 - D5 - E5 - F5 - | G5 - - F5 E5 - C5 - | Bb5 - A5 - G5 - D5 - | E5 - - - C#5 - - -
            """;
        const string lanterns = """
            D6 - - C6 Bb5 - F5 - | C6 - - Bb5 G5 - E5 - | F5 - A5 - C6 - A5 - | D6 - - - A5 - - - |
            D5 - F5 - Bb5 - D6 - | C6 - E6 - G5 - C6 - | D6 - - - A5 - - - | C#6 - - - E6 - - -
            """;
        var song = new Song(tempo: 126, beatsPerBar: 4, bars: 44);
        var band = new BattleBand(song) { Taiko = "X..x..X.X..x..xx", Depth = 45 };
        var bells = new Part(Chime.Bell, 0.5, 0.3, 0.7);
        var strings = new Part(Bowed.Strings, 0.18, 0, 0.6);
        var (night, light) = (song.Chords("Dm | C | Bb | A | Dm | C | Gm | A7"), song.Chords("Bb | C | F | Dm | Bb | C | A7sus4 | A7"));
        song.Melody(bells, 1, "A4 - D5 - E5 - F5 - | E5 - - - - - - - | A4 - D5 - E5 - F5 - | A5 - - - - - - -");
        song.Pad(strings, 1, song.Chords("Dm | Gm/D | Dm | A7sus4 A7"));
        band.Violins(5, theme);
        band.Play(5, night);
        band.Violins(13, theme);
        band.Horns(13, theme, -12);
        band.Play(13, night);
        Lanterns(21);
        Lanterns(29);
        band.Horns(37, theme);
        band.Play(37, night);
        song.Pad(strings, 37, night, 57);
        return song.Finish(2.4);

        void Lanterns(int bar)
        {
            band.Flutes(bar, lanterns);
            band.Violins(bar, lanterns);
            band.Play(bar, light, withHorns: true);
            song.Pad(strings, bar, light, 57);
        }
    }
}
