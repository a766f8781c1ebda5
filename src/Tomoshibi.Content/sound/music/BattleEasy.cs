namespace Tomoshibi.Content.Sounds;

/// <summary>A quick fight that will go well: drums, short strings, and the flute ahead.</summary>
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

    public static Sound Compose()
    {
        var song = new Song(tempo: 138, beatsPerBar: 4, bars: 52);
        var theme = song.Chords("Dm | Bb | C | Am | Dm | Bb | C | Dm");
        var rise = song.Chords("F | C | Dm | Bb | F | C | Gm | A7");
        var march = song.Chords("Dm | Dm | Bb | C | Dm | Dm | Gm | A7sus4 A7");

        var flute = new Part(Flute.Shinobue, 0.95, 0.1, 0.35);
        var violins = new Part(Bowed.Strings, 0.6, -0.2, 0.4);
        var horns = new Part(Bowed.Horn, 0.45, 0.3, 0.45);
        var strokes = new Part(Bowed.Spiccato, 0.38, -0.25, 0.25);
        var shamisen = new Part(Pluck.Shamisen, 0.5, 0.35, 0.2);
        var bass = new Part(Pluck.Bass, 0.95, 0, 0.05);
        var taiko = new Part(Drum.Taiko, 0.65, 0, 0.25);
        var small = new Part(Drum.SmallTaiko, 0.4, 0.25, 0.25);
        var shaker = new Part(Drum.Shaker, 0.4, -0.4, 0.1);
        var cymbal = new Part(Drum.Cymbal, 0.35, -0.2, 0.4);

        // Drums call.
        song.Figure(strokes, 1, song.Chords("Dm | Dm | Dm | A7sus4 A7"), 50, "1 1 3 1 1 3 1 2");
        Drums(1, 4);

        foreach (var bar in (int[])[5, 13, 29])
        {
            song.Melody(flute, bar, Theme);
            Band(bar, theme);
        }

        song.Melody(shamisen, 13, Theme, -12);
        song.Pad(horns, 13, theme, 50, 3);
        song.Melody(violins, 29, Theme, -12);
        song.Pad(horns, 29, theme, 50, 3);

        song.Melody(violins, 21, Rise);
        song.Melody(flute, 21, Rise);
        song.Pad(horns, 21, rise, 50, 3);
        Band(21, rise);

        // The horns take a breath, the drums don't.
        song.Melody(horns, 37, """
            D4 - - - F4 - G4 - | A4 - - - - - - - | Bb4 - - A4 F4 - D4 - | E4 - - - G4 - - - |
            D4 - - - F4 - G4 - | A4 - - - D5 - - - | Bb4 - - - G4 - - - | A4 - - - C#5 - - -
            """);
        Band(37, march);
        song.Melody(flute, 45, Rise);
        song.Melody(violins, 45, Rise);
        song.Pad(horns, 45, rise, 50, 3);
        Band(45, rise);
        return song.Finish(1.3);

        void Band(int bar, Harmony harmony)
        {
            song.Figure(strokes, bar, harmony, 50, "1 1 3 1 2 1 3 1");
            song.Figure(shamisen, bar, harmony, 62, ". . 1 - . . 3 2");
            song.Bass(bass, bar, harmony, "1 - 1 - 5 - 1 8");
            song.Beat(cymbal, bar, 1, "X...");
            Drums(bar, 8);
        }

        void Drums(int bar, int bars)
        {
            song.Beat(taiko, bar, bars, "X..x..x.X.......");
            song.Beat(small, bar, bars, "....x..o....xoxo");
            song.Beat(shaker, bar, bars, "x.o.x.o.x.o.x.o.");
        }
    }
}
