/*
 * Builds a 32-bar song from four blocks of eight bars, at 1, 9, 17 and 25. Behind gives each block
 * its pad, bass and heartbeat, and a melody or a glass figure is laid over it. Low, Bells and
 * LastLow follow closely related chords, while the block at 17 has no tune.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>The night in scenes without a fight: the first notes of its song, low and slow, under what people say.</summary>
static class QuietNight
{
    /// <summary>
    /// Ends with a bar line, so that Low and LastLow can add their last four bars directly.
    /// </summary>
    const string Start = "A3 - - - D4 - - - | E4 - - - F4 - - - | - - E4 - D4 - C4 - | D4 - - - - - . . |";
    const string Low = Start + "A3 - - - D4 - - E4 | - - - F4 - - G4 - | - - F4 - D4 - - Bb3 | - - C4 - D4 - - -";
    const string LastLow = Start + "A3 - - D4 - - - F4 | - - G4 - - A4 - - | G4 - F4 - D4 - - E4 | - - - - D4 - - -";

    const string Bells = """
        . A4 - - D5 - - - | - E5 - F5 - - - . | . | . F5 - E5 - D5 - - |
        . A4 - - D5 - - - | - E5 - A5 - - - . | . G5 - F5 - D5 - - | - - - - . . . .
        """;

    public static Song Compose()
    {
        var song = new Song(tempo: 63, beatsPerBar: 4, bars: 32) { Mix = Mix.Calm with { Loudness = -21 }, Hall = 3 };
        // Also ends with a bar line. In its third bar Gm7 lasts one beat, under the F4 still held,
        // and C enters with E4.
        const string start = "Dsus2 | C Bb | Gm7 C - - | Dm Dsus2 |";
        var harmony = song.Chords(start + "Dsus2 | C Bb | Gm7 | Gm7 Dsus2");
        var last = song.Chords(start + "Dsus2 - - Dm | Bb C | Gm7 | A7sus4 Dsus2");
        var silence = song.Chords("Bbmaj7 | Gm7 | Dsus2 | Am7 | Bbmaj7 | C | Gm7 | A7sus4");
        var cellos = new Part(Bowed.Violins, 0.9, 0.1, 0.5);
        var bells = new Part(Chime.Bell, 0.7, -0.12, 0.8);
        var strings = new Part(Bowed.Strings, 0.7, 0, 0.8);
        var deep = new Part(Bowed.Strings, 0.6, 0, 0.3);
        var glass = new Part(Chime.Glass, 0.5, 0.6, 0.8);
        var heart = new Part(Drum.Heartbeat, 1, 0, 0.2);

        song.Melody(cellos, 1, Low);
        Behind(1, harmony);
        song.Melody(bells, 9, Bells);
        Behind(9, harmony);
        Behind(17, silence);
        song.Figure(glass, 17, silence, 74, ". . . . 3 - - - | . . 2 - - - . .");
        song.Melody(cellos, 25, LastLow);
        song.Melody(bells with { Volume = 0.5 }, 25, LastLow, 12);
        Behind(25, last);
        return song;

        void Behind(int bar, Harmony chords)
        {
            song.Pad(strings, bar, chords, 50);
            song.Bass(deep, bar, chords, "1 - - -", 36);
            // The silent second bar is part of the pattern: without it the heart would beat in
            // every bar instead of every other one.
            song.Beat(heart, bar, 8, "X.x.............|................");
        }
    }
}
