namespace Tomoshibi.Content.Sounds;

/// <summary>Someone tells a story: a slow turn in three, with room for the words.</summary>
static class Story
{
    public static Sound Compose()
    {
        const string question = "E5 - C5 | A4 - C5 | G5 - E5 | D5 - - | C5 - E5 | A5 - G5 | F5 - D5 | E5 - -";
        const string answer = "E5 - C5 | A4 - C5 | G5 - E5 | D5 - G5 | A5 - E5 | G5 - D5 | F5 - B4 | C5 - -";
        const string far = "A5 - C6 | B5 - D6 | G5 - B5 | C6 - A5 | A5 - F5 | G5 - D5 | E5 - G5 | G#5 - B5";
        var song = new Song(tempo: 96, beatsPerBar: 3, bars: 48);
        var first = song.Chords("Am | F | C | G | Am | F | Dm7 | E7");
        var second = song.Chords("Am | F | C | G | Fmaj7 | Em7 | Dm7 - G7 | C");
        var third = song.Chords("F | G | Em7 | Am | F | G | C | E7");
        var box = new Part(Chime.MusicBox, 0.85, 0.1, 0.5);
        var piano = new Part(Chime.FeltPiano, 0.9, 0, 0.4);
        var harp = new Part(Pluck.Harp, 0.45, -0.3, 0.4);
        var strings = new Part(Bowed.Strings, 0.2, 0, 0.6);
        var bass = new Part(Bowed.Strings, 0.4, 0.2, 0.4);

        song.Melody(piano, 1, question);
        Behind(1, first, false);
        song.Melody(piano, 9, answer);
        Behind(9, second, true);
        song.Melody(box, 17, far);
        Behind(17, third, true);
        song.Melody(box, 25, answer);
        song.Melody(piano, 25, answer, -12);
        Behind(25, second, true);
        Behind(33, first, true);
        song.Melody(box, 41, answer);
        Behind(41, second, false);
        return song.Finish(2.6);

        void Behind(int bar, Harmony harmony, bool withStrings)
        {
            song.Figure(harp, bar, harmony, 48, "1 3 5 6 5 3");
            if (!withStrings) return;

            song.Pad(strings, bar, harmony);
            song.Bass(bass, bar, harmony, "1 - -", 38);
        }
    }
}
