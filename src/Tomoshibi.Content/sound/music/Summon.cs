namespace Tomoshibi.Content.Sounds;

/// <summary>Before the summoning fire: bells, glass, and a held breath.</summary>
static class Summon
{
    public static Sound Compose()
    {
        const string call = """
            B5 - - - G5 - F#5 - | E5 - - - G5 - - - | D5 - - - B5 - A5 - | F#5 - - - A5 - - - |
            B5 - - - E6 - D6 - | B5 - - - G5 - E5 - | C6 - - - A5 - E5 - | E5 - - - D#5 - - -
            """;
        var song = new Song(tempo: 84, beatsPerBar: 4, bars: 28);
        var harmony = song.Chords("Em9 | Cmaj7 | G | D | Em9 | Cmaj7 | Am7 | B7sus4 B7");
        var bell = new Part(Chime.Bell, 0.85, 0.1, 0.7);
        var glass = new Part(Chime.Glass, 0.35, -0.35, 0.6);
        var box = new Part(Chime.MusicBox, 0.35, 0.4, 0.6);
        var strings = new Part(Bowed.Strings, 0.24, 0, 0.6);
        var deep = new Part(Bowed.Strings, 0.55, 0, 0.4);
        var flute = new Part(Flute.Shinobue, 0.6, -0.1, 0.6);
        var heart = new Part(Drum.Heartbeat, 0.6, 0, 0.2);
        var swell = new Part(Drum.Swell, 0.25, 0, 0.5);

        song.Figure(glass, 1, song.Chords("Em9 | Cmaj7 | Em9 | B7sus4 B7"), 76, "1 3 2 4 3 5 4 2 1 3 2 4 3 5 4 2");
        song.Beat(heart, 1, 4, "x.o.....x.o.....");
        for (var bar = 5; bar < 29; bar += 8)
        {
            song.Melody(bell, bar, call);
            song.Pad(strings, bar, harmony, 52);
            song.Bass(deep, bar, harmony, "1 - - -", 36);
            song.Figure(glass, bar, harmony, 76, "1 3 2 4 3 5 4 2 1 3 2 4 3 5 4 2");
            song.Beat(heart, bar, 8, "x.o.....x.o.....");
            song.Beat(swell, bar + 7, 1, "..o.");
        }

        song.Figure(box, 13, harmony, 64, "5 4 3 2 5 4 3 2");
        song.Melody(flute, 21, call);
        return song.Finish(3.2);
    }
}
