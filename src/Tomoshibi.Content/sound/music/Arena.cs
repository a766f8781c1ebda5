namespace Tomoshibi.Content.Sounds;

/// <summary>The arena: proud while one waits, and the same song at twice the heat in the ring.</summary>
static class Arena
{
    const string Theme = """
        G4 - - Bb4 D5 - - - | Eb5 - D5 - Bb4 - G4 - | C5 - - A4 F5 - - - | D5 - - - Bb4 - - - |
        G4 - - Bb4 D5 - G5 - | G5 - F5 - Eb5 - Bb4 - | C5 - Eb5 - G5 - Eb5 - | D5 - - - F#5 - - -
        """;

    const string Pride = """
        G5 - - F5 Eb5 - Bb4 - | A5 - - G5 F5 - C5 - | F5 - A5 - D5 - F5 - | G5 - - - D5 - - - |
        Bb5 - - A5 G5 - Eb5 - | C6 - - Bb5 A5 - F5 - | G5 - Bb5 - D6 - - - | G5 - - - F#5 - - -
        """;

    const string ThemeChords = "Gm | Eb | F | Bb | Gm | Eb | Cm7 | D7";
    const string PrideChords = "Eb | F | Dm7 | Gm | Eb | F | Gm | D7sus4 D7";

    public static Sound ComposeMain()
    {
        var song = new Song(tempo: 104, beatsPerBar: 4, bars: 36);
        var (theme, pride) = (song.Chords(ThemeChords), song.Chords(PrideChords));
        var horns = new Part(Bowed.Horn, 0.95, 0.2, 0.5);
        var violins = new Part(Bowed.Strings, 0.75, -0.2, 0.5);
        var strings = new Part(Bowed.Strings, 0.18, 0, 0.5);
        var koto = new Part(Pluck.Koto, 0.5, 0.35, 0.35);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.1);
        var taiko = new Part(Drum.Taiko, 0.5, 0, 0.35);
        var small = new Part(Drum.SmallTaiko, 0.25, 0.3, 0.3);

        song.Figure(koto, 1, song.Chords("Gm | Eb | Cm7 | D7sus4 D7"), 55, "1 3 4 3 5 3 4 3");
        song.Beat(taiko, 1, 4, "X...x...x..xx...");
        song.Melody(horns, 5, Theme);
        Behind(5, theme);
        song.Melody(violins, 13, Theme, 12);
        song.Melody(horns, 13, Theme);
        Behind(13, theme);
        song.Melody(violins, 21, Pride);
        Behind(21, pride);
        song.Melody(violins, 29, Pride);
        song.Melody(horns, 29, Pride, -12);
        Behind(29, pride);
        return song.Finish(2);

        void Behind(int bar, Harmony harmony)
        {
            song.Pad(strings, bar, harmony, 53);
            song.Figure(koto, bar, harmony, 55, "1 3 4 3 5 3 4 3");
            song.Bass(bass, bar, harmony, "1 - - 1 5 - 1 -");
            song.Beat(taiko, bar, 8, "X...x...x..xx...");
            song.Beat(small, bar, 8, "..x...x...x...xo");
        }
    }

    public static Sound ComposeBattle()
    {
        var song = new Song(tempo: 148, beatsPerBar: 4, bars: 52);
        var band = new BattleBand(song) { Taiko = "X..xX...x..xX.x.", Depth = 43 };
        var (theme, pride) = (song.Chords(ThemeChords), song.Chords(PrideChords));
        band.Begin(1, song.Chords("Gm | Gm | Eb | D7sus4 D7"), 4);
        band.Violins(5, Theme, 12);
        band.Play(5, theme);
        band.Violins(13, Theme, 12);
        band.Horns(13, Theme);
        band.Play(13, theme);
        band.Flutes(21, Pride);
        band.Play(21, pride, withHorns: true);
        band.Flutes(29, Pride);
        band.Violins(29, Pride);
        band.Play(29, pride, withHorns: true);
        band.Horns(37, Theme);
        band.Play(37, theme);
        band.Violins(45, Pride);
        band.Horns(45, Pride, -12);
        band.Play(45, pride);
        return song.Finish(1.4);
    }
}
