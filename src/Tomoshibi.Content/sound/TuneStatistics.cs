namespace Tomoshibi.Content.Sounds;

/// <summary>
/// What can be counted of a tune. Whether it moves anybody can't; but one that is stiff, broken into chords or soon used up is seen
/// here at once.
/// </summary>
sealed class TuneStatistics
{
    public TuneStatistics(Song song)
    {
        var bars = song.BeatsPerBar;
        // The highest of those who play together is what one sings along with.
        List<WrittenNote> tune = [.. song.Notes.Where(note => note.Role == Role.Tune && note.Beats > 0.2)
            .GroupBy(note => Math.Round(note.Beat * 4)).Select(together => together.MaxBy(note => note.Note.Pitch)).OrderBy(note => note.Beat)];
        HeldOver = Share(tune, note => note.Beat % 1 > 0.01 && note.Beat % 1 + note.Beats > 1.01);
        var intervals = tune.Zip(tune.Skip(1)).Where(pair => pair.Second.Beat - pair.First.Beat - pair.First.Beats < 0.6)
            .Select(pair => Math.Abs(pair.Second.Note.Pitch - pair.First.Note.Pitch) is var way && way > 12 ? way % 12 : way).Where(way => way > 0).ToList();
        Steps = Share(intervals, way => way <= 2);
        Leaps = Share(intervals, way => way >= 5);

        var inBars = tune.GroupBy(note => (int)(note.Beat / bars)).ToList();
        var rhythms = inBars.GroupBy(bar => string.Join(' ', bar.Select(note => (note.Beat % bars, note.Beats)))).ToList();
        Rhythms = rhythms.Count;
        CommonestRhythm = (double)rhythms.Max(rhythm => rhythm.Count()) / inBars.Count;
        var heard = new HashSet<string>();
        LastNews = inBars.Where(bar => heard.Add(string.Join(' ', bar.Select(note => (note.Beat % bars, note.Note.Pitch % 12))))).Max(bar => bar.Key + 1.0) / song.BarCount;
        Silence = 1 - (double)inBars.Count / song.BarCount;
        Hollow = [.. HollowBars(song)];
        Rubs = [.. FindRubs(song).Distinct().Order()];
    }

    /// <summary>The share of notes that begin off the beat and are held over the next.</summary>
    public double HeldOver { get; }

    public double Steps { get; }

    /// <summary>Intervals of a fourth or more.</summary>
    public double Leaps { get; }

    public int Rhythms { get; }

    /// <summary>The share of bars with the rhythm that is most often heard.</summary>
    public double CommonestRhythm { get; }

    /// <summary>How much of the piece is over when the last bar comes that wasn't heard before.</summary>
    public double LastNews { get; }

    /// <summary>The share of bars in which no tune is played.</summary>
    public double Silence { get; }

    /// <summary>The bars in which nobody but the bass is heard.</summary>
    public IReadOnlyList<int> Hollow { get; }

    /// <summary>The bars where the tune is held for a beat over somebody's note that lies a semitone below, in whichever octave.</summary>
    public IReadOnlyList<double> Rubs { get; }

    static IEnumerable<int> HollowBars(Song song)
    {
        var heard = song.Notes.Where(note => note.Role != Role.Bass && song.Mix.Of(note.Role) > Mix.Muted)
            .SelectMany(note => Enumerable.Range((int)(note.Beat / song.BeatsPerBar) + 1, (int)Math.Ceiling(note.Beats / song.BeatsPerBar)));
        return Enumerable.Range(1, song.BarCount).Except(heard);
    }

    static IEnumerable<double> FindRubs(Song song)
    {
        List<WrittenNote> held = [.. song.Notes.Where(static note => note.Role != Role.Drums && note.Beats >= 1)];
        return from tune in held
               where tune.Role == Role.Tune
               from other in held
               where RubsUnder(tune, other)
               select 1 + Math.Max(tune.Beat, other.Beat) / song.BeatsPerBar;
    }

    // The other way round it is a major seventh, and sweet.
    static bool RubsUnder(WrittenNote tune, WrittenNote other) => (tune.Note.Pitch - other.Note.Pitch) % 12 == 1
        && Math.Min(tune.Beat + tune.Beats, other.Beat + other.Beats) - Math.Max(tune.Beat, other.Beat) > 0.99;

    static double Share<T>(List<T> all, Func<T, bool> condition) => (double)all.Count(condition) / Math.Max(all.Count, 1);
}
