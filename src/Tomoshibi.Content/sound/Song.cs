namespace Tomoshibi.Content.Sounds;

/// <summary>A note as it is written: who plays it as what, and from which beat of the piece on.</summary>
readonly record struct WrittenNote(Part Part, Role Role, double Beat, double Beats, Note Note);

/// <summary>
/// A piece of music in bars. Parts are written into it one after the other, starting at any bar (the first is 1). As a
/// loop its end runs into its beginning.
/// </summary>
sealed class Song(double tempo, int beatsPerBar, int bars)
{
    // A breath is taken at a rest, and after a note as long as this.
    const double LongNote = 2;
    const int Leap = 5;
    const double GraceSeconds = 0.07;

    readonly List<WrittenNote> _notes = [];

    public Mix Mix { get; init; } = Mix.Bright;

    /// <summary>Seconds until the hall is quiet.</summary>
    public double Hall { get; init; } = 1.6;

    /// <summary>How much later than written offbeat eighths come, in beats.</summary>
    public double Swing { get; init; }

    public int BeatsPerBar => beatsPerBar;

    public int BarCount => bars;

    public double Seconds => bars * beatsPerBar * 60 / tempo;

    public IReadOnlyList<WrittenNote> Notes => _notes;

    public Harmony Chords(string text) => new(text, beatsPerBar);

    public int BarsOf(Harmony harmony) => (int)Math.Round(harmony.Beats / beatsPerBar);

    /// <summary>
    /// Notes in bars: "A4 D5 E5 F#5 | E5 - C#5 -". "G5~A5" is an A that a short G leads into, for flutes and strings that are
    /// plucked. Each phrase is one breath, that grows towards its highest note.
    /// </summary>
    public void Melody(Part part, int bar, string notes, int transpose = 0, Role role = Role.Tune)
    {
        foreach (var phrase in Phrases(Bars.Read(notes, beatsPerBar)))
        {
            var pitches = phrase.ConvertAll(note => Note.ParsePitch(note.Word[(note.Word.IndexOf('~') + 1)..]) + transpose);
            var highest = pitches.IndexOf(pitches.Max());
            for (var i = 0; i < phrase.Count; i++)
            {
                var (beat, beats, word) = phrase[i];
                var weight = i <= highest
                    ? 1 - 0.6 * (highest - i) / Math.Max(highest, 1)
                    : 1 - 0.8 * (i - highest) / (phrase.Count - 1 - highest);
                var note = new Note(pitches[i], SecondsOf(beat, beats), 0.6 + 0.24 * weight)
                {
                    From = i > 0 && IsSlurred(i - 1) ? pitches[i - 1] : null,
                    IsHandedOn = i < phrase.Count - 1 && IsSlurred(i),
                };
                var grace = word.IndexOf('~');
                if (grace > 0 && part.Instrument is Flute or Pluck) beat = Lead(beat, Note.ParsePitch(word[..grace]) + transpose, note.Strength);
                Write(part, role, bar, beat, beats, note);
            }

            // Leaps onto a beat get a new stroke.
            bool IsSlurred(int i) => pitches[i] != pitches[i + 1] && (Math.Abs(pitches[i] - pitches[i + 1]) < Leap || phrase[i + 1].Beat % 1 > 0.01);
        }

        double Lead(double beat, int pitch, double strength)
        {
            Write(part, role, bar, beat, GraceSeconds * tempo / 60, new Note(pitch, GraceSeconds, strength * 0.8));
            return beat + GraceSeconds * tempo / 60;
        }
    }

    /// <summary>Held chords. Each voice moves as little as it can from one chord to the next.</summary>
    public void Pad(Part part, int bar, Harmony harmony, int lowest = 55, int voices = 4)
    {
        // Further than the voices ever have to move.
        const int Far = 100;
        int[] last = [];
        foreach (var (beat, beats, chord) in harmony.Chords)
        {
            var from = Enumerable.Range(last.Length == 0 ? lowest : lowest - 4, 9).MinBy(start =>
            {
                var next = Voicing(chord, start, voices);
                return next.Zip(last, (a, b) => Math.Abs(a - b)).Sum() + (Grates(next) ? Far : 0);
            });
            last = Voicing(chord, from, voices);
            foreach (var pitch in last) Write(part, Role.Pad, bar, beat, beats, pitch);
        }
    }

    /// <summary>Broken chords: a figure of one or more bars over and over, of tones counted from the lowest: "1 3 2 4".</summary>
    public void Figure(Part part, int bar, Harmony harmony, int lowest, string figure)
    {
        foreach (var (beat, beats, tone) in Repeated(figure, harmony.Beats))
            Write(part, Role.Figure, bar, beat, beats, harmony.At(beat).ToneAbove(lowest, tone[0] - '1'));
    }

    /// <summary>The bass line: a rhythm of one or more bars over and over, of the chord's bass (1), its fifth (5) and the octave (8).</summary>
    public void Bass(Part part, int bar, Harmony harmony, string rhythm, int lowest = 33)
    {
        foreach (var (beat, beats, step) in Repeated(rhythm, harmony.Beats))
        {
            var chord = harmony.At(beat);
            var bass = lowest + (chord.Bass - lowest % 12 + 12) % 12;
            // The fifth lies above a low note and below a high one.
            var fifth = bass + (chord.BassStep - chord.Bass + 12) % 12 - (bass > lowest + 6 ? 12 : 0);
            Write(part, Role.Bass, bar, beat, beats, step switch { "5" => fifth, "8" => bass + 12, _ => bass });
        }
    }

    /// <summary>Strokes of one or more bars over and over: "X" strong, "x" less, "o" soft, "." none.</summary>
    public void Beat(Part part, int bar, int count, string strokes)
    {
        var patterns = strokes.Split('|');
        for (var i = 0; i < count; i++)
        {
            var pattern = patterns[i % patterns.Length];
            var length = (double)beatsPerBar / pattern.Length;
            for (var n = 0; n < pattern.Length; n++)
            {
                var strength = pattern[n] switch { 'X' => 1, 'x' => 0.65, 'o' => 0.35, _ => 0 };
                if (strength > 0) Write(part, Role.Drums, bar + i, n * length, length, 60, strength);
            }
        }
    }

    /// <summary>The whole, as it is heard.</summary>
    public Sound Perform()
    {
        var (whole, hall, straight, answered) = (NewSound(), NewSound(), NewSound(), NewSound());
        foreach (var group in _notes.GroupBy(note => note.Role))
        {
            straight.Clear();
            answered.Clear();
            Play(group, straight, answered);
            var gain = (float)Math.Pow(10, (Mix.Of(group.Key) - Mastering.Loudness(straight)) / 20);
            whole.Add(straight, gain);
            hall.Add(answered, gain);
        }

        new Reverb(Hall).Answer(hall, whole);
        return whole.Polish().ToLoudness(Mix.Loudness);

        Sound NewSound() => new(Seconds, isLoop: true);
    }

    void Play(IEnumerable<WrittenNote> notes, Sound straight, Sound hall)
    {
        foreach (var player in notes.GroupBy(note => note.Part))
        {
            var random = new Random(1);
            var (part, drift) = (player.Key, 0.0);
            foreach (var (_, role, beat, _, note) in player)
            {
                // People run ahead or fall behind for a while. Who sings comes a little late, drums are on time.
                drift = role == Role.Drums ? 0 : 0.8 * drift + 0.008 * (random.NextDouble() - 0.5);
                var time = TimeOf(beat) + drift + (role == Role.Tune ? 0.011 : 0);
                part.Instrument.Play(new Channel(straight, hall, part.Volume * part.Instrument.Level, part.Hall),
                    (int)(Math.Max(time, 0) * Sound.Rate), note with { Strength = note.Strength * (0.95 + 0.1 * random.NextDouble()) }, part.Pan, random);
            }
        }
    }

    void Write(Part part, Role role, int bar, double beat, double beats, int pitch, double strength = 0.75)
    {
        // People lean on the first beat, and a little on the others.
        var weight = beat % beatsPerBar < 0.01 ? 1 : beat % 1 < 0.01 ? 0.92 : 0.82;
        Write(part, role, bar, beat, beats, new Note(pitch, SecondsOf(beat, beats), strength * weight));
    }

    void Write(Part part, Role role, int bar, double beat, double beats, Note note) =>
        _notes.Add(new(part, role, (bar - 1) * beatsPerBar + beat, beats, note));

    double TimeOf(double beat) => (beat + (Math.Abs(beat % 1 - 0.5) < 0.01 ? Swing : 0)) * 60 / tempo;

    double SecondsOf(double beat, double beats) => TimeOf(beat + beats) - TimeOf(beat);

    IEnumerable<(double Beat, double Beats, string Word)> Repeated(string pattern, double until)
    {
        var length = (pattern.Count(letter => letter == '|') + 1) * beatsPerBar;
        var words = Bars.Read(pattern, beatsPerBar).ToList();
        for (var start = 0; start < until; start += length)
        {
            foreach (var (beat, beats, word) in words)
                if (start + beat < until - 0.01) yield return (start + beat, beats, word);
        }
    }

    static IEnumerable<List<(double Beat, double Beats, string Word)>> Phrases(IEnumerable<(double Beat, double Beats, string Word)> notes)
    {
        var phrase = new List<(double Beat, double Beats, string Word)>();
        foreach (var note in notes)
        {
            if (phrase.Count > 0 && (phrase[^1].Beats >= LongNote || note.Beat - phrase[^1].Beat - phrase[^1].Beats > 0.01))
            {
                yield return phrase;
                phrase = [];
            }

            phrase.Add(note);
        }

        if (phrase.Count > 0) yield return phrase;
    }

    // Tones that go well with each other in a chord grate as neighbours, and more so an octave and a semitone apart.
    static bool Grates(int[] pitches) => pitches.Any(low => pitches.Any(high => high - low is 1 or 13));

    // An open chord: thirds that lie low would mumble.
    static int[] Voicing(Chord chord, int lowest, int voices) =>
        [.. Enumerable.Range(0, voices).Select(voice => chord.ToneAbove(lowest, voice) + (voice == 1 ? 12 : 0))];
}
