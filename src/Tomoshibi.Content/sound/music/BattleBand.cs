namespace Tomoshibi.Content.Sounds;

/// <summary>Who plays in every fight: drums, short strings, shamisen and bass behind; flute, violins and horns in front.</summary>
sealed class BattleBand(Song song)
{
    readonly Part _flute = new(Flute.Shinobue, 0.95, 0.1, 0.35);
    readonly Part _violins = new(Bowed.Strings, 0.7, -0.2, 0.4);
    readonly Part _horns = new(Bowed.Horn, 0.8, 0.3, 0.45);
    readonly Part _hornsBehind = new(Bowed.Horn, 0.4, 0.3, 0.45);
    readonly Part _strokes = new(Bowed.Spiccato, 0.38, -0.25, 0.25);
    readonly Part _shamisen = new(Pluck.Shamisen, 0.45, 0.35, 0.2);
    readonly Part _bass = new(Pluck.Bass, 0.7, 0, 0.05);
    readonly Part _taiko = new(Drum.Taiko, 0.65, 0, 0.25);
    readonly Part _small = new(Drum.SmallTaiko, 0.4, 0.25, 0.25);
    readonly Part _shaker = new(Drum.Shaker, 0.4, -0.4, 0.1);
    readonly Part _cymbal = new(Drum.Cymbal, 0.35, -0.2, 0.4);

    /// <summary>The short strings' figure, from the lowest tone.</summary>
    public string Strokes { get; init; } = "1 1 3 1 2 1 3 1";

    public string BassLine { get; init; } = "1 - 1 - 5 - 1 8";

    public string Taiko { get; init; } = "X..x..x.X.......";

    public string SmallTaiko { get; init; } = "....x..o....xoxo";

    public string Shaker { get; init; } = "x.o.x.o.x.o.x.o.";

    /// <summary>The strings' lowest note: the lower, the darker.</summary>
    public int Depth { get; init; } = 50;

    public void Flutes(int bar, string melody) => song.Melody(_flute, bar, melody);

    public void Violins(int bar, string melody, int transpose = 0) => song.Melody(_violins, bar, melody, transpose);

    public void Horns(int bar, string melody, int transpose = 0) => song.Melody(_horns, bar, melody, transpose);

    public void Shamisens(int bar, string melody) => song.Melody(_shamisen, bar, melody, -12);

    /// <summary>Drums and strings alone, to begin with.</summary>
    public void Begin(int bar, Harmony harmony, int bars)
    {
        song.Figure(_strokes, bar, harmony, Depth, Strokes);
        Drums(bar, bars);
    }

    /// <summary>All who play behind the melody.</summary>
    public void Play(int bar, Harmony harmony, bool withHorns = false)
    {
        var bars = song.BarsOf(harmony);
        song.Figure(_strokes, bar, harmony, Depth, Strokes);
        song.Figure(_shamisen, bar, harmony, 62, ". . 1 - . . 3 2");
        song.Bass(_bass, bar, harmony, BassLine);
        song.Beat(_cymbal, bar, 1, "X...");
        Drums(bar, bars);
        if (withHorns) song.Pad(_hornsBehind, bar, harmony, 50, 3);
    }

    void Drums(int bar, int bars)
    {
        song.Beat(_taiko, bar, bars, Taiko);
        song.Beat(_small, bar, bars, SmallTaiko);
        song.Beat(_shaker, bar, bars, Shaker);
    }
}
