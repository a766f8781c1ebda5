namespace Tomoshibi.Content.Sounds;

/// <summary>Who plays in every fight: drums, short strings, shamisen and bass behind; flute, violins and horns in front.</summary>
sealed class BattleBand(Song song)
{
    readonly Part _flute = new(Flute.Shinobue, 1, 0.1, 0.4);
    readonly Part _violins = new(Bowed.Violins, 0.8, -0.12, 0.4);
    readonly Part _horns = new(Bowed.Horn, 0.85, 0.12, 0.45);
    readonly Part _hornsBehind = new(Bowed.Horn, 0.6, 0.2, 0.6);
    readonly Part _shamisenLead = new(Pluck.Shamisen, 0.7, 0.15, 0.3);
    readonly Part _bass = new(Pluck.Bass, 0.8, 0, 0.08);
    readonly Part _shaker = new(Drum.Shaker, 0.45, -0.4, 0.1);
    readonly Part _cymbal = new(Drum.Cymbal, 0.35, -0.2, 0.4);

    /// <summary>Who keeps time, who drives on, and who plucks behind the tune: by them one knows a fight before its tune has begun.</summary>
    public Instrument BigDrum { get; init; } = Drum.Taiko;

    public Instrument SmallDrum { get; init; } = Drum.SmallTaiko;

    public Instrument Driver { get; init; } = Bowed.Spiccato;

    public (Instrument Instrument, int Lowest, string Figure) Plucks { get; init; } = (Pluck.Shamisen, 62, ". . 1 - . . 3 2 | . . 1 - . 2 3 .");

    /// <summary>The driver's figure, from the lowest tone.</summary>
    public string Strokes { get; init; } = "1 1 3 1 2 1 3 1 | 1 1 3 1 4 1 3 2";

    /// <summary>Four bars, the last with a fill. The bass plays where the drum is struck.</summary>
    public string Taiko { get; init; } = "X..x..x.X.......|X..x..x.X..x....|X..x..x.X.......|X..x..x.X.x.xxXx";

    public string SmallTaiko { get; init; } = "....x..o....xoxo|....x..o....x..o";

    public string Shaker { get; init; } = "x.o.x.o.x.o.x.o.";

    /// <summary>The driver's lowest note: the lower, the darker.</summary>
    public int Depth { get; init; } = 50;

    public void Flutes(int bar, string melody, int transpose = 0) => song.Melody(_flute, bar, melody, transpose);

    public void Violins(int bar, string melody, int transpose = 0) => song.Melody(_violins, bar, melody, transpose);

    public void Horns(int bar, string melody, int transpose = 0) => song.Melody(_horns, bar, melody, transpose);

    public void Shamisens(int bar, string melody) => song.Melody(_shamisenLead, bar, melody, -12);

    /// <summary>Drums and strings alone, to begin with.</summary>
    public void Begin(int bar, Harmony harmony)
    {
        Drive(bar, harmony);
        Drums(bar, harmony);
    }

    /// <summary>All who play behind the melody.</summary>
    public void Play(int bar, Harmony harmony, bool withHorns = false)
    {
        Drive(bar, harmony);
        song.Figure(new Part(Plucks.Instrument, 0.7, 0.6, 0.2), bar, harmony, Plucks.Lowest, Plucks.Figure);
        song.Beat(_cymbal, bar, 1, "X...");
        song.Bass(_bass, bar, harmony, BassBeneath(Taiko));
        Drums(bar, harmony);
        if (withHorns) song.Pad(_hornsBehind, bar, harmony, 50, 3);
    }

    /// <summary>Bass, shaker, far horns and a distant drum: a quiet part between two loud ones.</summary>
    public void Breathe(int bar, Harmony harmony)
    {
        var bars = song.BarsOf(harmony);
        song.Bass(_bass, bar, harmony, "1 - - - - - 5 - | 1 - - - - - - -");
        song.Pad(_hornsBehind, bar, harmony, 50, 3);
        song.Beat(Struck(0.35), bar, bars, "x...............|x.........o.....");
        song.Beat(_shaker, bar, bars, Shaker);
    }

    void Drive(int bar, Harmony harmony) => song.Figure(new Part(Driver, 0.8, -0.6, 0.25), bar, harmony, Depth, Strokes);

    Part Struck(double volume) => new(BigDrum, volume, 0, 0.25);

    void Drums(int bar, Harmony harmony)
    {
        var bars = song.BarsOf(harmony);
        song.Beat(Struck(0.75), bar, bars, Taiko);
        song.Beat(new Part(SmallDrum, 0.4, 0.25, 0.25), bar, bars, SmallTaiko);
        song.Beat(_shaker, bar, bars, Shaker);
    }

    // Bass and drum are one player: the root, later in the bar the fifth, towards its end the octave.
    static string BassBeneath(string strokes) => string.Join('|', strokes.Split('|').Select(bar => string.Join(' ', bar.Select((stroke, i) => stroke switch
    {
        'X' or 'x' when i < bar.Length / 2 => "1",
        'X' or 'x' when i < bar.Length * 3 / 4 => "5",
        'X' or 'x' => "8",
        _ => "-",
    }))));
}
