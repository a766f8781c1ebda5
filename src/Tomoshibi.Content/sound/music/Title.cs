/*
 * Builds a song of 44 bars: four of introduction, the tune at bars 5 and 13, the middle part at
 * 21, the tune's return at 29 and a coda at 37. Tunes and main chords come from CompanySong, and
 * Compose decides who plays them, where and how loudly. Instruments join section by section until
 * bar 21, where a loop lays one accompaniment under two sections. Start bars are plain numbers, so
 * a section that changes its length moves all that follow it.
 */
namespace Tomoshibi.Content.Sounds;

/// <summary>The company's song, as it is first heard: a music box in the dark, then strings, then all.</summary>
static class Title
{
    public static Song Compose()
    {
        const string broken = "1 2 3 4 5 4 3 2 | 1 3 4 5 6 5 4 3";
        const string running = "1 3 4 3 5 3 4 3 | 1 3 5 4 6 4 5 3";
        var song = new Song(tempo: 72, beatsPerBar: 4, bars: 44) { Hall = 2.8 };
        var intro = song.Chords("Dadd9 | Dadd9 | Gmaj7/D | Gmaj7/D");
        var theme = song.Chords(CompanySong.Chords);
        var between = song.Chords(CompanySong.ChordsBetween);
        var coda = song.Chords("Gmaj7 | D/F# | Em7 | Gmaj7 | Dadd9 | Gmaj7/D | Dadd9 | A7sus4");

        var box = new Part(Chime.MusicBox, 0.9, 0.1, 0.5);
        var boxBehind = new Part(Chime.MusicBox, 0.5, 0.55, 0.6);
        var harp = new Part(Pluck.Harp, 0.9, -0.6);
        var koto = new Part(Pluck.SoftKoto, 0.8, 0.6, 0.45);
        var strings = new Part(Bowed.Strings, 0.6, 0, 0.7);
        var cellos = new Part(Bowed.Strings, 0.4, 0.1, 0.3);
        var violins = new Part(Bowed.Violins, 0.9, -0.1, 0.5);
        var flute = new Part(Flute.Shinobue, 0.8, 0.12, 0.5);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var bell = new Part(Chime.Bell, 0.5, 0.4, 0.7);
        var drum = new Part(Drum.Taiko, 0.7, 0, 0.3);
        var swell = new Part(Drum.Swell, 0.5, 0, 0.5);

        // Nobody stays long on a title, so the song's first four notes come at once, after a bar in which a voice calls the game's name.
        song.Melody(box with { Volume = 0.8 }, 2, $"{CompanySong.Hook} | - - - - . . . .");
        // Three times the part's own 0.5, as this figure carries the introduction. The copy leaves
        // boxBehind as it was for the coda.
        song.Figure(boxBehind with { Volume = 1.5 }, 1, intro, 74, "1 3 2 4 3 2 4 3 | 1 4 3 5 4 2 3 2");
        // Low notes given to a bell as a melody, but with the role of a bass: the first call of
        // Bass is for bar 9.
        song.Melody(bell, 1, "D4 - - - | - - - - | A3 - - - | - - - -", role: Role.Bass);

        // Harp and strings join in.
        song.Melody(box, 5, CompanySong.Tune);
        song.Guest(12, "D4");
        song.Figure(harp, 5, theme, 50, broken);
        // Four bars, so the strings enter halfway through the tune, at bar 9. These chords are
        // written out here and in the next line, while the harp follows CompanySong.Chords through
        // the same bars: whoever changes the theme has to look at both.
        song.Pad(strings, 9, song.Chords("D/F# | Gmaj7 | A7sus4 A7 | Dadd9"));
        song.Bass(cellos, 9, song.Chords("D/F# | Gmaj7 | A7sus4 A7 | Dadd9"), "1 - - -", 38);

        // The flute joins in, and the bass.
        song.Melody(box with { Volume = 0.5 }, 13, CompanySong.Tune);
        song.Melody(flute, 13, CompanySong.Tune);
        song.Guest(20, "D4");
        song.Figure(harp, 13, theme, 50, broken);
        song.Pad(strings, 13, theme);
        song.Bass(bass, 13, theme, "1 - - - 5 - 1 - | 1 - - - - - 5 -");
        song.Beat(swell, 20, 1, "..o.");

        // Violins lead, and all others play.
        song.Melody(violins, 21, CompanySong.Between);
        // The same violins an octave lower and softer, under their own tune.
        song.Melody(violins with { Volume = 0.5 }, 21, CompanySong.Between, -12);
        song.Guest(36, "D4");
        song.Melody(violins, 29, CompanySong.Again);
        song.Melody(flute, 29, CompanySong.Again);
        song.Melody(box with { Volume = 0.35 }, 29, CompanySong.Again, 12);
        // Both sections share their accompaniment and differ in harmony alone. The cast is needed
        // because a list in brackets has no type of its own to loop over.
        foreach (var (bar, harmony) in ((int, Harmony)[])[(21, between), (29, theme)])
        {
            song.Figure(koto, bar, harmony, 62, running);
            song.Figure(harp, bar, harmony, 50, broken);
            song.Pad(strings, bar, harmony, 52);
            song.Bass(bass, bar, harmony, "1 - - 1 5 - 8 - | 1 - - 1 - - 5 -");
            // Seven bars of a pattern of four, so the second round stops after its third bar. The
            // eighth belongs to the swell: bar 28 for the first section, bar 36 for the second.
            song.Beat(drum, bar, 7, "X..o..x.|X..o....|X..o..x.|X..ox.xo");
            song.Beat(swell, bar + 7, 1, "..o.");
        }

        // It grows quiet again.
        song.Melody(flute, 37, "B5 - - - - A5 G5 D5 | F#5 - - E5 D5 - . . | G5 - - - - F#5 E5 B4 | - - D5 - - - . .");
        song.Bass(cellos, 37, coda, "1 - - -", 38);
        song.Figure(harp, 37, coda, 50, broken);
        // Six chords to the coda's eight: the strings end with bar 42, and the last two bars are
        // left to cellos, harp and box.
        song.Pad(strings, 37, song.Chords("Gmaj7 | D/F# | Em7 | Gmaj7 | Dadd9 | Gmaj7/D"));
        // The last four chords of the coda, with the figure of the introduction. A7sus4 leaves the
        // end open towards D, on which the song begins.
        song.Figure(boxBehind, 41, song.Chords("Dadd9 | Gmaj7/D | Dadd9 | A7sus4"), 74, "1 3 2 4 3 2 4 3 | 1 4 3 5 4 2 3 2");
        return song;
    }
}
