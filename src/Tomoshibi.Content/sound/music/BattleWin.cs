/*
 * Builds a 44-bar song: a fanfare of four bars, then five blocks of eight from bar 5 to bar 37.
 * Tunes and chords come mostly from CompanySong, so a change there is heard here too. Behind
 * accompanies the blocks, while the fanfare has its own accompaniment.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>It is over, and everyone is still here: a fanfare on the company's first notes, then its song at a walk.</summary>
static class BattleWin
{
    /// <summary>
    /// Hook fills exactly one bar, so three more make the four that the opening chords last.
    /// </summary>
    const string Fanfare = $"{CompanySong.Hook} | - - A5 - - - F#5 A5 | B5 - A5 G5 - B5 - - | A5 - - - - - . .";

    const string LastWalk = $"""
        {CompanySong.Hook} | - E5 D5 C#5 - E5 - - | B4 - D5 E5 - F#5 - A5 | - - G5 F#5 - D5 - - |
        A5 - F#5 E5 - F#5 - A5 | - B5 - D6 - F#6 D6 - | G5 - F#5 E5 - Db5 - - | .
        """;

    public static Song Compose()
    {
        var song = new Song(tempo: 118, beatsPerBar: 4, bars: 44);
        var opening = song.Chords("D | D | G | A7sus4 A7");
        var (walk, between) = (song.Chords(CompanySong.Chords), song.Chords(CompanySong.ChordsBetween));
        var horns = new Part(Bowed.Horn, 0.9, 0.12, 0.45);
        var violins = new Part(Bowed.Violins, 0.8, -0.12, 0.45);
        var ocarina = new Part(Flute.Ocarina, 0.8, 0.1, 0.4);
        var kotoLead = new Part(Pluck.Koto, 1, 0.1, 0.4);
        var koto = new Part(Pluck.SoftKoto, 0.8, 0.6, 0.35);
        var harp = new Part(Pluck.Harp, 0.6, -0.6, 0.35);
        var strings = new Part(Bowed.Strings, 0.7, 0, 0.6);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var taiko = new Part(Drum.Taiko, 0.7, 0, 0.25);
        var shaker = new Part(Drum.Shaker, 0.4, -0.3, 0.15);
        var cymbal = new Part(Drum.Cymbal, 0.4, 0, 0.4);

        song.Melody(horns, 1, Fanfare);
        song.Melody(violins, 1, Fanfare, 12);
        // Behind would not fit here: its drums run for eight bars and would go on into the block
        // at bar 5, where it is called again.
        song.Pad(strings, 1, opening, 50);
        song.Bass(bass, 1, opening, "1 - 1 - 5 - 1 -");
        song.Beat(taiko, 1, 4, "X..xX...X.x.X.xx");
        song.Beat(cymbal, 1, 1, "X...");

        song.Melody(ocarina, 5, CompanySong.Tune);
        // The last bar of Tune is a rest, left free for Guest: a tune that starts at bar 5 has its
        // eighth bar at 12. Again and LastWalk end the same way, but Between closes with notes of
        // its own and gets no guest.
        song.Guest(12, "D4");
        Behind(5, walk);
        song.Melody(kotoLead, 13, CompanySong.Again);
        song.Guest(20, "D4");
        Behind(13, walk);
        song.Melody(violins, 21, CompanySong.Between);
        Behind(21, between);
        // A part without the tune.
        Behind(29, walk);
        song.Melody(violins, 37, LastWalk);
        song.Melody(ocarina, 37, LastWalk);
        song.Guest(44, "D4");
        Behind(37, walk);
        return song;

        // Pad, figures and bass take their length from the harmony, but the two drum lines are
        // given eight bars outright, so a harmony of another length would part from them.
        void Behind(int bar, Harmony harmony)
        {
            song.Pad(strings, bar, harmony);
            song.Figure(koto, bar, harmony, 57, "1 . 3 . 4 . 3 . | 1 . 4 . 3 . . 2");
            song.Figure(harp, bar, harmony, 62, ". . . 2 . . 3 . | . . . 3 . 2 . .");
            song.Bass(bass, bar, harmony, "1 - - 1 5 - 1 - | 1 - - 1 5 - - -");
            song.Beat(taiko, bar, 8, "x.....o.x..o....|x.....o.x.......");
            song.Beat(shaker, bar, 8, "xoxoxoxo");
        }
    }
}
