namespace Tomoshibi.Content.Sounds;

/// <summary>The great enemies: one that walks, one that hunts, and the night itself.</summary>
static class Bosses
{
    /// <summary>Heavy steps in C minor: the first of each four drags, the others hurry after it.</summary>
    public static Song ComposeGiant()
    {
        const string start = "C5 - - - - D5 Eb5 - | Ab5 - - Bb5 - Ab5 - Eb5 | D5 - - - - F5 D5 - | G5 - - - B4 - - - |";
        const string theme = start + "C5 - - - - D5 Eb5 G5 | - C6 - Bb5 - Ab5 - Eb5 | F5 - Ab5 - G5 F5 - D5 | B4 - - - D5 - G5 -";
        const string lastTheme = start + "C6 - - - - Bb5 Ab5 G5 | - Ab5 - C6 - Eb6 - C6 | F5 - Ab5 - G5 F5 - D5 | B4 - - - D5 - G5 -";
        const string rise = """
            Ab5 - - Bb5 - Ab5 - C6 | - - Bb5 Ab5 - F5 - Bb5 | - - G5 F5 - Eb5 - Bb5 | - - Ab5 - C6 - - - |
            F5 - Ab5 C6 - Eb6 - D6 | - - C6 - Ab5 - F5 - | G5 - - C6 - - - - | B5 - - - D6 - - -
            """;
        var song = new Song(tempo: 140, beatsPerBar: 4, bars: 52) { Mix = Mix.Fight, Hall = 1.8 };
        var band = new BattleBand(song)
        {
            Strokes = "1 1 1 3 1 1 2 1 | 1 1 1 3 1 2 1 2",
            Taiko = "X...X...X..xX.x.|X...X...X..xX...|X...X...X..xX.x.|X...X..xX.xxX.xx",
            SmallTaiko = "......x.......xx|......x.........",
            Shaker = ".",
            SmallDrum = Chime.Iron,
            Driver = Chime.FeltPiano,
            Plucks = (Pluck.Koto, 48, "1 - - - 3 - - - | 1 - - - 2 - 3 -"),
            Depth = 43,
        };
        var steps = song.Chords("Cm | Ab | Bb | G | Cm | Ab | Fm | G7");
        var light = song.Chords("Fm | Bb | Eb | Ab | Fm | Dm7b5 | G7sus4 | G7");
        band.Begin(1, song.Chords("Csus2 | Csus2 | Ab | G7sus4 G7"));
        band.Horns(5, theme, -12);
        band.Play(5, steps);
        band.Horns(13, theme, -12);
        band.Violins(13, theme);
        band.Play(13, steps);
        band.Violins(21, rise);
        band.Play(21, light, withHorns: true);
        // A quiet part, as if the giant stood still.
        band.Breathe(29, steps);
        band.Violins(37, rise);
        band.Flutes(37, rise);
        band.Play(37, light, withHorns: true);
        band.Violins(45, lastTheme);
        band.Shamisens(45, lastTheme);
        band.Play(45, steps, withHorns: true);
        return song;
    }

    /// <summary>A restless hunt: two steps to each bar of three beats. Half way all of it is repeated a third higher, as if the hunter gained on you.</summary>
    public static Song ComposeHunter()
    {
        const string theme = """
            F#5 - G5 A5 - B5 | - - - A5 - G5 | E5 - F#5 G5 - A5 | - - C#6 - A5 - |
            B5 - C#6 D6 - C#6 | B5 - - - - A5 | G5 - - E5 - B5 | - A#5 - - C#6 -
            """;
        const string rise = """
            D6 - - - B5 D6 | C#6 - - A5 - B5 | - - C#6 - A5 - | F#5 - - - D5 F#5 |
            D6 - - E6 D6 B5 | - - C#6 - E6 - | - - D6 B5 - G5 | F#5 - A#5 C#6 - E6
            """;
        var song = new Song(tempo: 190, beatsPerBar: 3, bars: 84) { Mix = Mix.Fight };
        var band = new BattleBand(song)
        {
            Strokes = "1 3 2 1 3 4 | 1 3 2 4 3 2",
            Taiko = "X..x..|X..x..|X..x..|X.xx.x",
            SmallTaiko = "..o.xo|..o.x.",
            Shaker = "xoxoxo",
            BigDrum = Drum.SmallTaiko,
            Plucks = (Chime.WoodBlock, 64, "1 . 3 . . 2 | . 1 . 3 . ."),
            Depth = 59,
        };
        var (hunt, open) = (song.Chords("Bm | G | A | F#m | Bm | G | Em | F#7"), song.Chords("G | A | F#m7 | Bm | G | A | Em | F#7"));
        band.Begin(1, song.Chords("Bm | Bm | G | F#7"));
        foreach (var (bar, higher) in ((int, int)[])[(5, 0), (45, 3)])
        {
            band.Flutes(bar, theme, higher);
            band.Play(bar, hunt.Higher(higher));
            band.Flutes(bar + 8, theme, higher);
            band.Violins(bar + 8, theme, higher);
            band.Play(bar + 8, hunt.Higher(higher), withHorns: true);
            band.Violins(bar + 16, rise, higher);
            band.Play(bar + 16, open.Higher(higher), withHorns: true);
            // A quiet part, as if the hunter had lost the scent.
            band.Breathe(bar + 24, open.Higher(higher));
            band.Horns(bar + 32, rise, higher - 12);
            band.Violins(bar + 32, rise, higher);
            band.Play(bar + 32, open.Higher(higher));
        }

        return song;
    }

    /// <summary>The night: the company's own song in minor, until the lanterns turn it into major.</summary>
    public static Song ComposeNight()
    {
        var song = new Song(tempo: 126, beatsPerBar: 4, bars: 44) { Mix = Mix.Fight, Hall = 2.4 };
        var band = new BattleBand(song)
        {
            Taiko = "X..x..X.X..x..xx|X..x..X.X..x....|X..x..X.X..x..xx|X..x..X.X.xxX.xx",
            // The title's music box, lost in the dark.
            Plucks = (Chime.MusicBox, 74, "1 3 2 4 3 2 4 3 | 1 4 3 5 4 2 3 2"),
            Depth = 45,
        };
        var bells = new Part(Chime.Bell, 0.8, 0.12, 0.7);
        var heart = new Part(Drum.Heartbeat, 1, 0, 0.2);
        var strings = new Part(Bowed.Strings, 0.6, 0, 0.7);
        var (night, light) = (song.Chords(CompanySong.NightChords), song.Chords(CompanySong.Chords));
        var opening = CompanySong.InMinor(CompanySong.Hook);
        song.Melody(bells, 1, $"{opening} | - - - - - - . . | {opening} | - - - - - - . .");
        song.Pad(strings, 1, song.Chords("Dsus2 - - Dm | Gm/D | Dsus2 - - Dm | Bb"));
        song.Beat(heart, 1, 4, "X.x.....X.x.....");

        band.Violins(5, CompanySong.AtNight(CompanySong.Tune));
        band.Play(5, night);
        band.Violins(13, CompanySong.AtNight(CompanySong.Again));
        band.Horns(13, CompanySong.AtNight(CompanySong.Again), -12);
        band.Play(13, night);

        // Only bells, and a drum that beats like a heart.
        song.Melody(bells, 21, CompanySong.AtNight(CompanySong.Tune));
        song.Pad(strings, 21, night, 52);
        song.Beat(heart, 21, 8, "X.x.....X.x.....");

        // The same notes in major, for the lanterns.
        band.Violins(29, CompanySong.Tune);
        band.Horns(29, CompanySong.Tune, -12);
        song.Guest(36, "D4");
        band.Flutes(37, CompanySong.Again);
        band.Violins(37, CompanySong.Again);
        song.Guest(44, "D4");
        foreach (var bar in (int[])[29, 37])
        {
            band.Play(bar, light, withHorns: true);
            song.Pad(strings, bar, light, 57);
        }

        return song;
    }
}
