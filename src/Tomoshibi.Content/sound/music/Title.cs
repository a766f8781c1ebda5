namespace Tomoshibi.Content.Sounds;

/// <summary>The company's song, as it is first heard: a music box in the dark, then strings, then all.</summary>
static class Title
{
    const string Theme = """
        A4 - D5 - E5 - F#5 - | E5 - - D5 C#5 - A4 - | B4 - D5 - F#5 - E5 - | C#5 - - - A4 - - - |
        B4 - D5 - G5 - F#5 - | F#5 - - E5 D5 - A4 - | G4 - B4 - E5 - D5 - | E5 - - D5 C#5 - - -
        """;

    const string Answer = """
        A4 - D5 - E5 - F#5 - | A5 - - F#5 E5 - C#5 - | D5 - F#5 - B5 - A5 - | F#5 - - - C#5 - - - |
        B4 - D5 - G5 - B5 - | A5 - - G5 F#5 - E5 - | G5 - F#5 - E5 - C#5 - | D5 - - - - - - -
        """;

    const string Rise = """
        B5 - - A5 B5 - D6 - | C#6 - - B5 A5 - E5 - | A5 - - F#5 E5 - C#5 - | D5 - F#5 - B5 - - - |
        G5 - - F#5 G5 - B5 - | A#5 - - - C#6 - - - | B5 - - A5 F#5 - D5 - | B4 - D5 - E5 - G5 -
        """;

    public static Sound Compose()
    {
        var song = new Song(tempo: 72, beatsPerBar: 4, bars: 44);
        var intro = song.Chords("Dadd9 | Gmaj7/D | Dadd9 | Gmaj7/D");
        var theme = song.Chords("D | A/C# | Bm7 | F#m7 | Gmaj7 | D/F# | Em7 | A7sus4 A7");
        var answer = song.Chords("D | A/C# | Bm7 | F#m7 | Gmaj7 | A7 | Em7 A7 | Dadd9");
        var rise = song.Chords("Gmaj7 | A | F#m7 | Bm7 | Em7 | F#7 | Bm7 | Gmaj7 A7sus4");
        var coda = song.Chords("Gmaj7 | D/F# | Em7 | Gmaj7 | Dadd9 | Gmaj7/D | Dadd9 | A7sus4");

        var box = new Part(Chime.MusicBox, 0.9, 0.1, 0.5);
        var boxBehind = new Part(Chime.MusicBox, 0.4, 0.3, 0.6);
        var harp = new Part(Pluck.Harp, 0.45, -0.35);
        var koto = new Part(Pluck.Koto, 0.4, 0.35, 0.45);
        var strings = new Part(Bowed.Strings, 0.2, 0, 0.6);
        var cellos = new Part(Bowed.Strings, 0.75, 0.2, 0.4);
        var violins = new Part(Bowed.Strings, 0.75, -0.15, 0.5);
        var flute = new Part(Flute.Shinobue, 0.6, 0.15, 0.5);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.1);
        var bell = new Part(Chime.Bell, 0.4, 0.4, 0.7);
        var drum = new Part(Drum.Taiko, 0.35, 0, 0.4);
        var swell = new Part(Drum.Swell, 0.25, 0, 0.5);

        // Alone.
        song.Figure(box, 1, intro, 74, "1 3 2 4 3 2 4 3");
        song.Melody(bell, 1, "D4 - - - | - - - - | A3 - - - | - - - -");

        // One joins.
        song.Melody(box, 5, Theme);
        song.Figure(harp, 5, theme, 50, "1 2 3 4 5 4 3 2");
        song.Pad(strings, 9, song.Chords("Gmaj7 | D/F# | Em7 | A7sus4 A7"));
        song.Bass(cellos, 9, song.Chords("Gmaj7 | D/F# | Em7 | A7sus4 A7"), "1 - - -", 38);

        // A few more.
        song.Melody(box, 13, Answer);
        song.Melody(flute, 13, Answer);
        song.Figure(harp, 13, answer, 50, "1 2 3 4 5 4 3 2");
        song.Pad(strings, 13, answer);
        song.Bass(bass, 13, answer, "1 - - - 5 - 1 -");
        song.Bass(cellos, 13, answer, "1 - - -", 38);
        song.Beat(swell, 20, 1, "..o.");

        // The whole company.
        song.Melody(violins, 21, Rise);
        song.Melody(violins, 21, Rise, -12);
        song.Figure(koto, 21, rise, 62, "1 3 4 3 5 3 4 3");
        song.Pad(strings, 21, rise, 52);
        song.Bass(bass, 21, rise, "1 - - 1 5 - 8 -");
        song.Bass(cellos, 21, rise, "1 - - -", 38);
        song.Beat(drum, 21, 8, "X..o..x.");
        song.Beat(swell, 28, 1, "..o.");

        song.Melody(violins, 29, Answer);
        song.Melody(flute, 29, Answer);
        song.Melody(boxBehind, 29, Answer, 12);
        song.Figure(koto, 29, answer, 62, "1 3 4 3 5 3 4 3");
        song.Pad(strings, 29, answer, 52);
        song.Bass(bass, 29, answer, "1 - - 1 5 - 8 -");
        song.Bass(cellos, 29, answer, "1 - - -", 38);
        song.Beat(drum, 29, 7, "X..o..x.");

        // The lights grow small again.
        song.Melody(flute, 37, "B5 - A5 - G5 - D5 - | F#5 - - E5 D5 - - - | G5 - F#5 - E5 - B4 - | D5 - - - - - - -");
        song.Bass(cellos, 37, coda, "1 - - -", 38);
        song.Figure(harp, 37, coda, 50, "1 2 3 4 5 4 3 2");
        song.Pad(strings, 37, song.Chords("Gmaj7 | D/F# | Em7 | Gmaj7 | Dadd9 | Gmaj7/D"));
        song.Figure(box, 41, song.Chords("Dadd9 | Gmaj7/D | Dadd9 | A7sus4"), 74, "1 3 2 4 3 2 4 3");
        return song.Finish(2.8);
    }
}
