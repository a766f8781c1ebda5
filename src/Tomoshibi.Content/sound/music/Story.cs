/*
 * Builds a song of 48 bars from six sections of eight, which begin at bars 1, 9, 17, 25, 33 and
 * 41. Compose reads four rows of chords, then lays a tune over each section but the fifth, and
 * Behind adds the accompaniment at the same bar. Tunes and chord rows are eight bars long as well,
 * so one that grows or shrinks would no longer fit its section.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>Someone tells a story: a slow turn in three, with room for the words.</summary>
static class Story
{
    const string Question = "G4 - C5 D5 - E5 | - - D5 C5 - - | A4 - C5 D5 - E5 | - - G5 E5 - - | F5 - E5 D5 - C5 | E5 - - - . . | D5 - C5 D5 - F5 | - - E5 - . .";
    /// <summary>
    /// Goes like Question for three bars, then climbs to A5 where that one falls to E5. Its last
    /// bar is a lone rest, which leaves room for the guest's note: begun at bar 9, the rest falls
    /// on bar 9 + 7 = 16.
    /// </summary>
    const string Answer = "G4 - C5 D5 - E5 | - - D5 C5 - - | A4 - C5 D5 - E5 | - - G5 A5 - - | G5 - E5 D5 - C5 | E5 - - D5 - - | D5 - C5 D5 - B4 | .";
    const string LastAnswer = "G4 - C5 D5 - E5 | - - D5 C5 - - | A4 - C5 D5 - E5 | - - G5 A5 - - | A5 - G5 E5 - D5 | C5 - - E5 - - | D5 - C5 D5 - B4 | .";
    const string Far = "E5 - - A5 - - | A5 - C6 - - - | B5 - - G5 - - | A5 - - - . . | A5 - - F5 - A5 | - - G5 - E5 - | F5 - E5 D5 - E5 | - - - G#5 - -";

    public static Song Compose()
    {
        var song = new Song(tempo: 96, beatsPerBar: 3, bars: 48) { Mix = Mix.Calm with { Loudness = -20 }, Hall = 2.6 };
        var first = song.Chords("C | Am7 | F | C/E | Dm7 | Am7 | Fmaj7 | C/G");
        var second = song.Chords("C | Am7 | F | Am7 | Fmaj7 | C/E | Dm7 - G7 | C");
        var third = song.Chords("Am | F | Em7 | Am | F | C/E | Dm7 | E7");
        var silence = song.Chords("Fmaj7 | C/E | Dm7 | Am7 | Fmaj7 | C/E | Dm7 | G7sus4");
        var box = new Part(Chime.MusicBox, 0.8, 0.1, 0.5);
        var piano = new Part(Chime.FeltPiano, 1, -0.05, 0.4);
        var harp = new Part(Pluck.Harp, 0.8, -0.6, 0.4);
        var koto = new Part(Pluck.SoftKoto, 0.5, 0.6, 0.5);
        var strings = new Part(Bowed.Strings, 0.7, 0, 0.7);
        var cellos = new Part(Bowed.Strings, 0.6, 0.1, 0.3);

        song.Melody(piano, 1, Question);
        Behind(1, first, false);
        song.Melody(piano, 9, Answer);
        song.Guest(16, "C4");
        Behind(9, second, true);
        song.Melody(box, 17, Far);
        Behind(17, third, true);
        // Twelve semitones down, so G4 becomes G3, while the box plays the same tune as written.
        // "with" makes a copy: the box itself keeps its 0.8.
        song.Melody(piano, 25, Answer, -12);
        song.Melody(box with { Volume = 0.5 }, 25, Answer);
        song.Guest(32, "C4");
        Behind(25, second, true);
        // The story goes on without a tune.
        Behind(33, silence, true);
        song.Melody(piano, 41, LastAnswer);
        song.Guest(48, "C4");
        Behind(41, second, false);
        return song;

        void Behind(int bar, Harmony harmony, bool withStrings)
        {
            song.Figure(harp, bar, harmony, 48, "1 3 5 6 5 3 | 1 4 5 - 3 -");
            song.Bass(cellos, bar, harmony, "1 - -", 38);
            // The koto stays out together with the strings, which leaves harp and cellos for the
            // first and the last section.
            if (!withStrings) return;

            song.Pad(strings, bar, harmony);
            song.Figure(koto, bar, harmony, 67, ". . . 2 . . | . . 3 . 1 .");
        }
    }
}
