/*
 * Builds a 68-bar song: four bars of Fire, seven blocks of eight from bar 5 to bar 53, and Fire
 * twice more at 61 and 65. Most blocks put a tune over Behind, with Rhythm added where drums are
 * wanted. The blocks at 29 and 37 write out their own, sparser accompaniment. The local functions
 * share the song and its parts, so a changed part is heard wherever they are called.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>The camp at rest: tea on the fire, someone playing, nowhere to be. It is heard for hours, so the tune often rests.</summary>
static class Home
{
    const string Theme = """
        D5 - G5 A5 - B5 - - | - - A5 G5 E5 - - . | E5 - G5 - A5 - G5 E5 | D5 - - - - - . . |
        D5 - G5 A5 - B5 - - | D6 - - B5 A5 - G5 - | E5 - G5 A5 G5 - F#5 - | .
        """;

    const string Again = """
        D5 - G5 A5 - B5 - - | - - A5 B5~A5 G5 E5 - - - | . E5 G5 - A5 - B5 G5 | E5 - - D5 - - . . |
        D5 - G5 A5 - B5 - D6 | E6 - - D6 B5 - A5 - | G5 - A5 - G5 - F#5 - | .
        """;

    const string Late = """
        . G4 C5 D5 - E5 - - | - D5 B4 G4 - - . . | . E4 A4 B4 - C5 - - | - B4 A4 G4 - - . . |
        . G4 C5 D5 - E5 - G5 | - F#5 - D5 - B4 - - | C5 - - E5 - D5 - - | - - - - . . . .
        """;

    const string Outside = """
        G5 - - - - - F5 - | A5 - - - - - C6 - | - - A5 - F5 - D5 - | Bb5 - - - - A5 G5 - |
        G5 - - - - Bb5 - - | - C6 - - A5 - - - | G5 - - - - - - - | F#5 - - - - - . .
        """;

    /// <summary>
    /// Two bars long, so it goes four times into a block. The last eighth leads back to the 1 at
    /// the start.
    /// </summary>
    const string Hands = "1 - 3 - 4 - 3 - | 1 - 4 - 3 - . 2";

    public static Song Compose()
    {
        var song = new Song(tempo: 80, beatsPerBar: 4, bars: 68) { Mix = Mix.Calm, Swing = 0.04 };
        var fire = song.Chords("Gadd9 | Cmaj7/G | Gadd9 | D7sus4");
        // Bar 7 follows the tune: D7sus4 comes on the third beat with G5, and D7 on the fourth as
        // the tune steps down to F#5. Theme and Again both have these notes in these places, so
        // they can share the chords.
        var theme = song.Chords("Gadd9 | Em7 | Cmaj7 | D7sus4 | G/B | Em7 | Am7 - D7sus4 D7 | Gadd9");
        var late = song.Chords("Cmaj7 | G/B | Am7 | G | Cmaj7 | Bm7 | Am7 | D7sus4");
        var outside = song.Chords("Ebmaj7 | F | Dm7 | Gm7 | Ebmaj7 | F | D7sus4 | D7");
        var silence = song.Chords("Em9 | Cmaj7 | Am9 | Bm7 | Em9 | Cmaj7 | Am9 | D7sus4");

        var lead = new Part(Chime.FeltPiano, 1, -0.08, 0.4);
        var ocarina = new Part(Flute.Ocarina, 0.75, 0.1, 0.5);
        var kotoLead = new Part(Pluck.SoftKoto, 1, 0.12, 0.4);
        var violins = new Part(Bowed.Violins, 0.7, -0.1, 0.5);
        var piano = new Part(Chime.FeltPiano, 0.8, -0.6, 0.35);
        var koto = new Part(Pluck.SoftKoto, 0.75, 0.6, 0.4);
        var glass = new Part(Chime.Glass, 0.4, 0.5, 0.8);
        var strings = new Part(Bowed.Strings, 0.7, 0, 0.7);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var brush = new Part(Drum.Brush, 0.7, 0.2, 0.25);
        var beat = new Part(Drum.Heartbeat, 0.5, 0, 0.1);

        // The fire alone, then the piano finds the tune.
        Fire(1);
        song.Melody(lead, 5, Theme);
        // Theme rests in its eighth bar, which is bar 12 here, and the guest fills it. Again
        // leaves the same gap at 20 and 60; Late and Outside do not.
        song.Guest(12, "G4");
        Behind(5, theme, piano);

        song.Melody(ocarina, 13, Again);
        song.Guest(20, "G4");
        Behind(13, theme, koto);
        song.Figure(piano, 13, theme, 55, ". . 1 . . . 3 . | . . . 2 . . . .");
        Rhythm(13);

        song.Melody(kotoLead, 21, Late);
        // The koto has the tune here, so the piano takes the hands. Where the koto takes them, at
        // 13, 45 and 53, the piano gets a lighter figure of its own.
        Behind(21, late, piano);
        song.Pad(strings, 21, late);
        Rhythm(21);

        // Nobody plays the tune; one only hears that it is night.
        song.Pad(strings, 29, silence, 52);
        song.Figure(koto, 29, silence, 57, "1 - 2 - 4 - 3 - | 5 - - - 3 - - -");
        song.Figure(piano, 29, silence, 50, "1 - - 3 - - 4 - | . . 2 - - - 3 -");
        song.Bass(bass, 29, silence, "1 - - - - - 5 - | 1 - - - - - - -");
        // Starts two bars into the block and lasts six, so it ends with it at bar 36. A lone dot
        // is a whole bar of rest, and a dash at the start of a bar holds the note across the bar
        // line. Role.Figure marks it as accompaniment, though it is written as a melody.
        song.Melody(glass, 31, ". . . . E6 - - - | - - D6 - - - . . | . | . . . . B5 - - - | - - D6 - E6 - - - | .", role: Role.Figure);

        // A darker part, for the night outside the firelight.
        song.Melody(violins, 37, Outside);
        song.Pad(strings, 37, outside, 52);
        song.Figure(piano, 37, outside, 50, "1 - 3 - 4 - 5 - | 1 - - 3 - - 4 -");
        song.Bass(bass, 37, outside, "1 - - - 5 - - - | 1 - - - - - - -");

        song.Melody(ocarina, 45, Late, 12);
        Behind(45, late, koto);
        song.Figure(piano, 45, late, 55, ". . 1 . . . 3 . | . . . 2 . . . .");
        Rhythm(45);

        // The tune once more, with all instruments.
        song.Melody(lead, 53, Again);
        // The copies made by "with" are quieter than the piano that leads, and the shared parts
        // keep their own volume.
        song.Melody(ocarina with { Volume = 0.5 }, 53, Again);
        song.Melody(violins with { Volume = 0.35 }, 53, Again, -12);
        song.Guest(60, "G4");
        Behind(53, theme, koto);
        song.Figure(piano, 53, theme, 50, "1 - 2 - 3 - 2 - | 1 - 3 - 2 - 3 -");
        song.Pad(strings, 53, theme);
        Rhythm(53);

        Fire(61);
        // The tune's first bar once more, one bar after the fire begins, and then nothing follows
        // it.
        song.Melody(ocarina with { Volume = 0.45, Hall = 0.8 }, 62, "D5 - G5 A5 - B5 - - | - - - - . . . .");
        Fire(65);
        return song;

        // Has no drums, so the four bars of the fire chords alone set its length.
        void Fire(int bar)
        {
            song.Pad(strings, bar, fire);
            song.Figure(koto, bar, fire, 62, "1 - - 3 - - 2 - | 4 - - - 3 - - -");
            song.Bass(bass, bar, fire, "1 - - - - - - -");
        }

        void Behind(int bar, Harmony harmony, Part hands)
        {
            song.Figure(hands, bar, harmony, 50, Hands);
            song.Bass(bass, bar, harmony, "1 - - - 5 - - - | 1 - - - - - 5 -");
        }

        // Kept apart from Behind so that a block can go without drums, as the first one at bar 5
        // does.
        void Rhythm(int bar)
        {
            song.Beat(beat, bar, 8, "x.....o.|x..o....");
            song.Beat(brush, bar, 8, "..x...x.|..x...xo");
        }
    }
}
