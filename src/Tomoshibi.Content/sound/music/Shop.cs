namespace Tomoshibi.Content.Sounds;

/// <summary>A market stall under lanterns: plucked, light on its feet, always a little bargain ahead.</summary>
static class Shop
{
    const string Theme = """
        C5 F5 - A5 G5 - F5 - | D5 F5 - A5 - - - . | Bb5 A5 G5 - D5 - G5 - | E5 - G5 - C5 - - . |
        C5 F5 - A5 C6 - A5 - | F#5 - A5 - D6 - C6 - | Bb5 - G5 - E5 - C5 - | F5 - - - . . . .
        """;

    const string Bargain = """
        D6 - C6 Bb5 F5 - D5 - | E5 - G5 - Bb5 - - . | C6 - A5 - E5 - G5 - | F5 - A5 - D5 - - . |
        G5 - Bb5 - D6 - Bb5 - | C6 - - Bb5 G5 - E5 - | F5 - A5 - C6 - - . | Bb5 - G5 - E5 - C5 -
        """;

    public static Sound Compose()
    {
        var song = new Song(tempo: 116, beatsPerBar: 4, bars: 40);
        var theme = song.Chords("F | Dm7 | Gm7 | C7 | F | D7 | Gm7 C7 | F");
        var bargain = song.Chords("Bb | C7 | Am7 | Dm7 | Gm7 | C7 | F | C7");
        var koto = new Part(Pluck.Koto, 0.95, 0.1, 0.3);
        var ocarina = new Part(Flute.Ocarina, 0.75, -0.1, 0.3);
        var piano = new Part(Chime.FeltPiano, 0.45, -0.3, 0.25);
        var glass = new Part(Chime.Glass, 0.3, 0.35, 0.5);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var wood = new Part(Chime.WoodBlock, 0.3, 0.4, 0.2);
        var brush = new Part(Drum.Brush, 0.7, -0.2, 0.2);
        var beat = new Part(Drum.Heartbeat, 0.6, 0, 0.1);

        song.Melody(koto, 1, Theme);
        Behind(1, theme);
        song.Melody(ocarina, 9, Theme);
        Behind(9, theme);
        song.Melody(koto, 17, Bargain);
        song.Melody(glass, 17, Bargain);
        Behind(17, bargain);
        song.Melody(ocarina, 25, Bargain);
        Behind(25, bargain);
        song.Melody(koto, 33, Theme);
        song.Melody(ocarina, 33, Theme);
        Behind(33, theme);
        return song.Finish(1.2);

        void Behind(int bar, Harmony harmony)
        {
            song.Figure(piano, bar, harmony, 57, ". 2 . 3 . 2 3 4");
            song.Bass(bass, bar, harmony, "1 . . 1 5 . 1 .");
            song.Beat(beat, bar, 8, "x..ox...");
            song.Beat(brush, bar, 8, "..x...x.");
            song.Beat(wood, bar, 8, "o..o..o.o..o.o..");
        }
    }
}
