namespace Tomoshibi.Content.Sounds;

/// <summary>The camp at rest: tea on the fire, someone playing, nowhere to be.</summary>
static class Home
{
    const string Theme = """
        D5 - G5 A5 B5 - A5 G5 | E5 - - G5 B4 - - - | C5 - E5 G5 A5 - G5 E5 | D5 - - - - - A4 B4 |
        D5 - - B4 A4 - B4 D5 | E5 - G5 - E5 - D5 - | C5 - E5 - F#5 - E5 - | G5 - - - - - . .
        """;

    const string Answer = """
        D5 - G5 A5 B5 - A5 G5 | E5 - - G5 B4 - - - | C5 - E5 G5 A5 - G5 E5 | D5 - - - - - A4 B4 |
        F#5 - - D5 B4 - D5 F#5 | G5 - B5 - A5 - G5 - | E5 - C5 - D5 - F#5 - | G5 - - - - - . .
        """;

    const string Middle = """
        G5 - E5 - C5 - E5 G5 | A5 - F#5 - D5 - F#5 A5 | B5 - - A5 F#5 - D5 - | G5 - - F#5 E5 - B4 - |
        C5 - E5 - G5 - B5 - | A5 - - - C6 - B5 A5 | B5 - - - G5 - D5 - | E5 - C5 - D5 - F#5 -
        """;

    public static Sound Compose()
    {
        var song = new Song(tempo: 92, beatsPerBar: 4, bars: 40);
        var theme = song.Chords("Gmaj7 | Em7 | Am7 | D7sus4 D7 | Bm7 | Em7 | Am7 D7 | Gadd9");
        var middle = song.Chords("Cmaj7 | D | Bm7 | Em7 | Cmaj7 | D7 | G | Am7 D7");
        var rest = song.Chords("Cmaj9 | Bm7 | Am9 | D7sus4");

        var piano = new Part(Chime.FeltPiano, 0.4, -0.15, 0.3);
        var lead = new Part(Chime.FeltPiano, 0.9, 0.05, 0.35);
        var ocarina = new Part(Flute.Ocarina, 0.7, 0.15, 0.45);
        var koto = new Part(Pluck.Koto, 0.5, 0.4, 0.4);
        var strings = new Part(Bowed.Strings, 0.14, 0, 0.6);
        var bass = new Part(Pluck.Bass, 0.85, 0, 0.08);
        var glass = new Part(Chime.Glass, 0.35, -0.4, 0.6);
        var brush = new Part(Drum.Brush, 0.7, 0.2, 0.2);
        var beat = new Part(Drum.Heartbeat, 0.5, 0, 0.1);
        var shaker = new Part(Drum.Shaker, 0.35, -0.3, 0.2);

        // The piano finds the tune.
        song.Melody(lead, 1, Theme);
        song.Figure(piano, 1, theme, 50, "1 3 4 3 2 3 4 3");
        song.Bass(bass, 1, theme, "1 - - - 5 - - -");
        song.Beat(brush, 5, 4, "..x...x.");

        // The flute takes it up.
        song.Melody(ocarina, 9, Answer);
        song.Figure(piano, 9, theme, 50, "1 3 4 3 2 3 4 3");
        song.Figure(koto, 9, theme, 67, ". . . 1 . 3 . 2");
        song.Bass(bass, 9, theme, "1 - - 1 5 - 1 -");
        Rhythm(9, 8);

        song.Melody(lead, 17, Middle);
        song.Pad(strings, 17, middle);
        song.Figure(koto, 17, middle, 60, "1 - 3 - 4 - 3 -");
        song.Bass(bass, 17, middle, "1 - - 1 5 - 8 -");
        Rhythm(17, 8);

        song.Melody(ocarina, 25, Answer);
        song.Melody(glass, 25, Answer, 12);
        song.Pad(strings, 25, theme);
        song.Figure(piano, 25, theme, 50, "1 3 4 3 2 3 4 3");
        song.Bass(bass, 25, theme, "1 - - 1 5 - 8 -");
        Rhythm(25, 8);

        // A while for the fire alone.
        for (var bar = 33; bar < 41; bar += 4)
        {
            song.Figure(koto, bar, rest, 62, "1 2 3 4 5 4 3 2");
            song.Pad(strings, bar, rest);
            song.Bass(bass, bar, rest, "1 - - - 5 - - -");
        }

        song.Melody(glass, 37, "E6 - - - D6 - - - | B5 - - - A5 - - - | G5 - - - E5 - - - | D5 - - - - - - -");
        return song.Finish(1.6);

        void Rhythm(int bar, int bars)
        {
            song.Beat(beat, bar, bars, "x..x..o.");
            song.Beat(brush, bar, bars, "..x...x.");
            song.Beat(shaker, bar, bars, "oxoxoxox");
        }
    }
}
