namespace Tomoshibi.Content.Sounds;

/// <summary>It is over, and everyone is still here: a fanfare, then the company's song at a walk.</summary>
static class BattleWin
{
    public static Sound Compose()
    {
        const string fanfare = "A4 A4 A4 - D5 - - A4 | D5 - E5 - F#5 - - - | G5 - F#5 - E5 - D5 - | E5 - - - A5 - - -";
        const string song1 = """
            A4 - D5 E5 F#5 - - E5 | D5 - B4 - A4 - - - | B4 - D5 G5 F#5 - D5 - | E5 - - - - - - . |
            A4 - D5 E5 F#5 - A5 - | B5 - A5 F#5 D5 - - - | G5 - F#5 E5 D5 - C#5 - | D5 - - - - - . .
            """;
        var song = new Song(tempo: 118, beatsPerBar: 4, bars: 28);
        var opening = song.Chords("D | D | G | A7sus4 A7");
        var walk = song.Chords("D | Bm7 | G | A7 | D | Bm7 | Em7 A7 | D");
        var horns = new Part(Bowed.Horn, 0.95, 0.1, 0.45);
        var violins = new Part(Bowed.Strings, 0.7, -0.2, 0.45);
        var ocarina = new Part(Flute.Ocarina, 0.85, 0.1, 0.35);
        var koto = new Part(Pluck.Koto, 0.5, 0.35, 0.35);
        var strings = new Part(Bowed.Strings, 0.16, 0, 0.5);
        var bass = new Part(Pluck.Bass, 0.8, 0, 0.08);
        var taiko = new Part(Drum.Taiko, 0.45, 0, 0.3);
        var shaker = new Part(Drum.Shaker, 0.35, -0.3, 0.15);
        var cymbal = new Part(Drum.Cymbal, 0.35, 0, 0.4);

        song.Melody(horns, 1, fanfare);
        song.Melody(violins, 1, fanfare, 12);
        song.Pad(strings, 1, opening, 50);
        song.Bass(bass, 1, opening, "1 - 1 - 5 - 1 -");
        song.Beat(taiko, 1, 4, "X..xX...X.x.X.xx");
        song.Beat(cymbal, 1, 1, "X...");
        foreach (var (bar, lead) in ((int, Part)[])[(5, ocarina), (13, koto with { Volume = 0.95 }), (21, violins)])
        {
            song.Melody(lead, bar, song1);
            song.Pad(strings, bar, walk);
            song.Figure(koto, bar, walk, 57, "1 . 3 . 4 . 3 .");
            song.Bass(bass, bar, walk, "1 - - 1 5 - 1 -");
            song.Beat(taiko, bar, 8, "x.....o.x..o....");
            song.Beat(shaker, bar, 8, "xoxoxoxo");
        }

        return song.Finish(1.6);
    }
}
