namespace Tomoshibi.Content.Sounds;

/// <summary>Who plays, how loud, from where, and how much of it the hall answers.</summary>
sealed record Part(Instrument Instrument, double Volume, double Pan = 0, double Hall = 0.35);

/// <summary>
/// A piece of music in bars. Parts are written into it one after the other, starting at any bar (the first is 1). As a
/// loop its end runs into its beginning.
/// </summary>
sealed class Song
{
    readonly int _beatsPerBar;
    readonly double _secondsPerBeat;
    readonly Sound _straight;
    readonly Sound _hall;
    readonly Random _random = new(1);

    public Song(double tempo, int beatsPerBar, int bars, bool isLoop = true)
    {
        _beatsPerBar = beatsPerBar;
        _secondsPerBeat = 60 / tempo;
        var seconds = bars * beatsPerBar * _secondsPerBeat + (isLoop ? 0 : 3);
        _straight = new Sound(seconds, isLoop);
        _hall = new Sound(seconds, isLoop);
    }

    public Harmony Chords(string bars) => new(bars, _beatsPerBar);

    public int BarsOf(Harmony harmony) => (int)Math.Round(harmony.Beats / _beatsPerBar);

    /// <summary>Notes in bars: "A4 D5 E5 F#5 | E5 - C#5 -".</summary>
    public void Melody(Part part, int bar, string notes, int transpose = 0)
    {
        foreach (var (beat, beats, name) in Bars.Read(notes, _beatsPerBar)) Play(part, bar, beat, beats, Note.ParsePitch(name) + transpose);
    }

    /// <summary>Held chords. Each voice moves as little as it can from one chord to the next.</summary>
    public void Pad(Part part, int bar, Harmony harmony, int lowest = 55, int voices = 4)
    {
        var center = lowest;
        int[] last = [];
        foreach (var (beat, beats, chord) in harmony.Chords)
        {
            var from = last.Length == 0
                ? center
                : Enumerable.Range(lowest - 4, 9)
                    .MinBy(start => Voicing(chord, start, voices).Zip(last, (a, b) => Math.Abs(a - b)).Sum());
            last = Voicing(chord, from, voices);
            foreach (var pitch in last) Play(part, bar, beat, beats, pitch);
        }
    }

    /// <summary>Broken chords: each bar the same figure of tones, counted from the lowest: "1 3 2 4".</summary>
    public void Figure(Part part, int bar, Harmony harmony, int lowest, string figure)
    {
        for (var i = 0; i < BarsOf(harmony); i++)
        {
            foreach (var (beat, beats, tone) in Bars.Read(figure, _beatsPerBar))
            {
                var chord = harmony.At(i * _beatsPerBar + beat);
                Play(part, bar + i, beat, beats, chord.ToneAbove(lowest, tone[0] - '1'));
            }
        }
    }

    /// <summary>The bass line: each bar the same rhythm of the chord's bass (1), its fifth (5) and the octave (8).</summary>
    public void Bass(Part part, int bar, Harmony harmony, string rhythm, int lowest = 33)
    {
        for (var i = 0; i < BarsOf(harmony); i++)
        {
            foreach (var (beat, beats, step) in Bars.Read(rhythm, _beatsPerBar))
            {
                var chord = harmony.At(i * _beatsPerBar + beat);
                var bass = lowest + (chord.Bass - lowest % 12 + 12) % 12;
                // The fifth lies above a low note and below a high one.
                var fifth = bass + (chord.BassStep - chord.Bass + 12) % 12 - (bass > lowest + 6 ? 12 : 0);
                Play(part, bar + i, beat, beats, step switch { "5" => fifth, "8" => bass + 12, _ => bass });
            }
        }
    }

    /// <summary>Strokes, each bar the same: "X" strong, "x" less, "o" soft, "." none.</summary>
    public void Beat(Part part, int bar, int bars, string strokes)
    {
        var length = (double)_beatsPerBar / strokes.Length;
        for (var i = 0; i < bars * strokes.Length; i++)
        {
            var strength = strokes[i % strokes.Length] switch { 'X' => 1, 'x' => 0.65, 'o' => 0.35, _ => 0 };
            if (strength > 0) Play(part, bar, i * length, length, 60, strength);
        }
    }

    /// <summary>The whole, as it is heard.</summary>
    public Sound Finish(double hallSeconds = 2.4, double loudness = Mastering.MusicLoudness)
    {
        _straight.Add(new Reverb(hallSeconds).Answer(_hall));
        return _straight.ToLoudness(loudness);
    }

    static int[] Voicing(Chord chord, int lowest, int voices) =>
        [.. Enumerable.Range(0, voices).Select(voice => chord.ToneAbove(lowest, voice))];

    void Play(Part part, int bar, double beat, double beats, int pitch, double strength = 0.75)
    {
        // People lean on the first beat, a little on the others, and are never quite on time.
        var weight = beat % _beatsPerBar < 0.01 ? 1 : beat % 1 < 0.01 ? 0.92 : 0.82;
        var time = ((bar - 1) * _beatsPerBar + beat) * _secondsPerBeat + _random.NextDouble() * 0.012;
        var note = new Note(pitch, beats * _secondsPerBeat, strength * weight * (0.93 + 0.14 * _random.NextDouble()));
        part.Instrument.Play(new Channel(_straight, _hall, part.Volume * part.Instrument.Level, part.Hall),
            (int)(time * Sound.Rate), note, part.Pan, _random);
    }
}
