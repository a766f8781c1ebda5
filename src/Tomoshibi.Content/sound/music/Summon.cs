/*
 * Builds a song of 36 bars: four of introduction, then sections of eight from bars 5, 13, 21 and
 * 29. Compose sets the bell's call over three of them and leaves the third without it, while
 * Behind lays the same accompaniment under all four. Reply puts the flute into the gap that the
 * call leaves. Whatever is added outside Behind has to be given the same bar and chords as the
 * section it belongs to.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>
/// Before the summoning fire: somebody far away calls with the company's song backwards, and is silent. From the second time on,
/// the company answers.
/// </summary>
static class Summon
{
    /// <summary>
    /// Four bars, the last two of them empty for Reply. The bar line at the end is needed, as the
    /// callers go on with the fifth bar right after it.
    /// </summary>
    const string Call = "G5 - F#5 E5 - B5 - - | - - - - - - . . | . | . |";
    /// <summary>
    /// Closes a section of eight bars. D#5 comes in the second half of the last bar, just where B7
    /// follows B7sus4, and is the third that the suspended chord holds back.
    /// </summary>
    const string Rest = "C6 - B5 A5 - E5 - - | F#5 - - - D#5 - - -";

    public static Song Compose()
    {
        const string sparks = "1 3 2 4 3 5 4 2 1 3 2 4 3 5 4 2 | 2 4 3 5 4 6 5 3 . 3 . 4 . 3 . 2";
        var song = new Song(tempo: 84, beatsPerBar: 4, bars: 36) { Hall = 3.2 };
        var harmony = song.Chords("Em7 | Cmaj7 | G | D | Em7 | C | Am7 | B7sus4 B7");
        var silence = song.Chords("Cmaj9 | D | Bm7 | Em9 | Cmaj9 | D | Am9 | B7sus4 B7");
        var bell = new Part(Chime.Bell, 1, 0.1, 0.7);
        var flute = new Part(Flute.Shinobue, 0.75, -0.12, 0.6);
        var glass = new Part(Chime.Glass, 0.7, -0.55, 0.6);
        var box = new Part(Chime.MusicBox, 0.7, 0.6, 0.6);
        var strings = new Part(Bowed.Strings, 0.7, 0, 0.7);
        var deep = new Part(Bowed.Strings, 0.6, 0, 0.3);
        var heart = new Part(Drum.Heartbeat, 0.9, 0, 0.2);
        var swell = new Part(Drum.Swell, 0.5, 0, 0.5);

        song.Figure(glass, 1, song.Chords("Em9 | Cmaj7 | Em9 | B7sus4 B7"), 76, sparks);
        song.Beat(heart, 1, 4, "x.o.....x.o.....|x.o.............");
        // From so far away that one isn't sure.
        song.Melody(bell with { Volume = 0.45, Hall = 1 }, 2, "G5 - F#5 E5 - B5 - - | - - - - - - . .");

        song.Melody(bell, 5, $"{Call} G5 - F#5 E5 - D6 - - | - - C6 - B5 - - - | {Rest}");
        Behind(5, harmony);

        song.Melody(bell, 13, $"{Call} G5 - F#5 E5 - D6 - - | - - C6 - B5 - - - | {Rest}");
        Reply(13);
        song.Figure(box, 13, harmony, 64, "5 4 3 2 5 4 3 2 | 5 - 3 - 4 - 2 -");
        Behind(13, harmony);

        // A quiet part.
        Behind(21, silence);
        song.Figure(box, 21, silence, 64, "1 - 2 - 4 - 3 - | 5 - - - - - - -");

        song.Melody(bell, 29, $"{Call} G5 - F#5 E5 - G6 - - | - - E6 - D6 - - - | {Rest}");
        // Doubles the bell's last four bars: its tune began at bar 29, and after the four bars of
        // Call it goes on at 29 + 4 = 33. The flute is free by then, since its reply fills bars 31
        // and 32.
        song.Melody(flute with { Volume = 0.4 }, 33, $"G5 - F#5 E5 - G6 - - | - - E6 - D6 - - - | {Rest}");
        Reply(29);
        song.Figure(box, 29, harmony, 64, "5 4 3 2 5 4 3 2 | 5 - 3 - 4 - 2 -");
        Behind(29, harmony);
        return song;

        // Two bars after the call begins, for the two that it leaves empty: a call at bar 13 is
        // answered in bars 15 and 16.
        void Reply(int bar) => song.Melody(flute, bar + 2, "D5 - G5 A5 - B5 - - | - - A5 - F#5 - - -");

        void Behind(int bar, Harmony chords)
        {
            song.Pad(strings, bar, chords, 52);
            song.Bass(deep, bar, chords, "1 - - -", 36);
            song.Figure(glass, bar, chords, 76, sparks);
            song.Beat(heart, bar, 8, "x.o.....x.o.....|x.o.............");
            // The last bar of the section, so the swell leads into the next: from bar 5 it comes
            // at bar 12, from bar 13 at bar 20.
            song.Beat(swell, bar + 7, 1, "..o.");
        }
    }
}
