/*
 * Builds a 48-bar song from six blocks of eight bars, from bar 1 to bar 41. Behind accompanies
 * every block in the same way, with chords that suit its tune. In the blocks at 1, 9 and 41 koto
 * and ocarina take turns for four bars before the tune that settles it; at 17 and 33 they share
 * Bargain, and at 25 there is no tune.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>A market stall under lanterns: the koto names a price, the ocarina a lower one, and they agree.</summary>
static class Shop
{
    /// <summary>
    /// Sounds in bars 1 and 3 and rests in 2 and 4, just where Offer answers. It ends with a bar
    /// line, so Agreed can be added directly; Offer does not, and needs one put between.
    /// </summary>
    const string Price = "C6 C6 - A5 C6 - . . | . | Bb5 Bb5 - G5 Bb5 - . . | . |";
    const string Offer = ". | A5 A5 - F5 G5 - . . | . | G5 G5 - E5 F5 - E5 D5";
    const string Agreed = "C5 F5 - A5 - C6 - A5 | - F#5 A5 D6 - C6 - - | Bb5 - G5 E5 - G5 F5 E5 | F5 - . F5 . . . .";
    const string LastAgreed = "C5 F5 - G5 A5 - C6 D6 | - C6 A5 F#5 - D6 - - | Bb5 - G5 E5 - G5 F5 E5 | F5 - . F5 . . . .";

    const string Bargain = """
        D6 - C6 Bb5 - F5 - G5 | - E5 - G5 Bb5 - . . | C6 - Bb5 A5 - E5 - F5 | - D5 - F5 A5 - . . |
        G5 - A5 Bb5 - D6 - C6 | - Bb5 - G5 E5 - . . | C5 - F5 G5 - A5 - - | - G5 E5 - C5 - . .
        """;

    public static Song Compose()
    {
        var song = new Song(tempo: 116, beatsPerBar: 4, bars: 48) { Hall = 1.2, Swing = 0.1 };
        // D7 in bar 6 belongs to the F#5 in Agreed and LastAgreed; the Dm7 of bar 2 would clash
        // with it.
        var theme = song.Chords("F | Dm7 | Gm7 | C7 | F | D7 | Gm7 C7 | F");
        var bargain = song.Chords("Bb | C7 | Am7 | Dm7 | Gm7 | C7 | F | C7");
        var idle = song.Chords("Dm7 | Gm7 | C7 | F | Bb | Gm7 | C7sus4 | C7");
        var koto = new Part(Pluck.Koto, 1, 0.12, 0.35);
        var ocarina = new Part(Flute.Ocarina, 0.75, -0.12, 0.4);
        var piano = new Part(Chime.FeltPiano, 0.9, -0.6, 0.25);
        var glass = new Part(Chime.Glass, 0.45, 0.6, 0.5);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var wood = new Part(Chime.WoodBlock, 0.5, 0.5, 0.2);
        var brush = new Part(Drum.Brush, 0.7, -0.2, 0.25);
        var beat = new Part(Drum.Heartbeat, 0.6, 0, 0.1);

        song.Melody(koto, 1, Price + Agreed);
        // Offer alone is four bars long, so the ocarina is silent while the koto plays Agreed.
        // From bar 9 on it joins in.
        song.Melody(ocarina, 1, Offer);
        Behind(1, theme);

        song.Melody(koto, 9, Price + Agreed);
        song.Melody(ocarina, 9, $"{Offer} | {Agreed}");
        Behind(9, theme);

        song.Melody(koto, 17, Bargain);
        Behind(17, bargain);

        // A part without the tune, as if the keeper had gone to the back of the stall.
        Behind(25, idle);
        song.Figure(glass, 25, idle, 72, ". . 3 . 4 . . . | . . . . 2 . 1 .");

        song.Melody(ocarina, 33, Bargain);
        // The koto doubles the tune an octave lower, on a copy at half volume, so it is back at
        // full volume for bar 41.
        song.Melody(koto with { Volume = 0.5 }, 33, Bargain, -12);
        Behind(33, bargain);

        song.Melody(koto, 41, Price + LastAgreed);
        song.Melody(ocarina, 41, $"{Offer} | {LastAgreed}");
        Behind(41, theme);
        return song;

        void Behind(int bar, Harmony harmony)
        {
            song.Figure(piano, bar, harmony, 57, ". 2 . 3 . 2 3 4 | . 2 . 4 . 3 . 2");
            song.Bass(bass, bar, harmony, "1 . . 1 5 . 1 . | 1 . . 1 5 . . 8");
            song.Beat(beat, bar, 8, "x..ox...|x..ox.o.");
            song.Beat(brush, bar, 8, "..x...x.");
            song.Beat(wood, bar, 8, "o..o..o.o..o.o..|o..o..o.....o.oo");
        }
    }
}
