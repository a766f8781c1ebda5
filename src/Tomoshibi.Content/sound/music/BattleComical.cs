namespace Tomoshibi.Content.Sounds;

/// <summary>Nobody gets hurt in this one: plucked strings, wood, and a flute that trips over its own feet.</summary>
static class BattleComical
{
    const string Theme = """
        G5 E5 - G5 C6 - G5 - | E5 C5 - E5 G5 - - . | A5 F5 - A5 C6 - A5 - | B5 A5 G5 F5 D5 - - . |
        G5 E5 - G5 C6 - E6 - | C#6 - A5 - E5 - G5 - | F5 - A5 - D5 - B4 - | C5 - G5 - C6 - . .
        """;

    const string Stumble = """
        A5 - C6 A5 F5 - A5 - | G5 - E5 - C5 - E5 - | F5 D5 B4 D5 G5 - F5 - | E5 - - - G5 - - . |
        A5 - C6 - F6 - C6 - | A5 - C6 - Eb6 - - . | E6 - C6 - G5 - E5 - | D5 - F5 - G5 - B5 -
        """;

    public static Sound Compose()
    {
        var song = new Song(tempo: 132, beatsPerBar: 4, bars: 40);
        var theme = song.Chords("C | C | F | G7 | C | A7 | Dm7 G7 | C");
        var stumble = song.Chords("F | C | G7 | C | F | F#dim7 | C/G | G7");
        var ocarina = new Part(Flute.Ocarina, 0.9, 0.1, 0.2);
        var shamisen = new Part(Pluck.Shamisen, 0.8, 0.3, 0.2);
        var harp = new Part(Pluck.Harp, 0.5, -0.3, 0.2);
        var glass = new Part(Chime.Glass, 0.4, -0.1, 0.4);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.05);
        var wood = new Part(Chime.WoodBlock, 0.35, 0.4, 0.2);
        var woodLow = new Part(Chime.WoodBlock, 0.4, -0.4, 0.2);
        var drum = new Part(Drum.SmallTaiko, 0.4, 0, 0.15);

        song.Melody(ocarina, 1, Theme);
        Behind(1, theme);
        song.Melody(shamisen, 9, Theme, -12);
        song.Melody(glass, 9, Theme);
        Behind(9, theme);
        song.Melody(ocarina, 17, Stumble);
        Behind(17, stumble);
        song.Melody(shamisen, 25, Stumble, -12);
        song.Melody(ocarina, 25, Stumble);
        Behind(25, stumble);
        song.Melody(ocarina, 33, Theme);
        song.Melody(glass, 33, Theme, 12);
        Behind(33, theme);
        return song.Finish(0.9);

        void Behind(int bar, Harmony harmony)
        {
            song.Bass(bass, bar, harmony, "1 . 5 . 1 . 5 .");
            song.Figure(harp, bar, harmony, 60, ". 2 . 3 . 2 . 3");
            song.Beat(wood, bar, 8, "x...x.x.x...x.xo");
            song.Melody(woodLow, bar, "C4 . . E4 . . C4 . | . . E4 . C4 . E4 E4 | C4 . . E4 . . C4 . | . . E4 . C4 E4 C4 .");
            song.Beat(drum, bar, 8, "X...o...x..oo...");
        }
    }
}
