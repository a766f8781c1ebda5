namespace Tomoshibi.Content.Sounds;

/// <summary>A chord: its deepest note and its tones (root, third, fifth, more), as semitones above C.</summary>
sealed record Chord(int Bass, int[] Tones)
{
    static readonly Dictionary<string, int[]> s_kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["add9"] = [0, 4, 7, 2],
        ["madd9"] = [0, 3, 7, 2],
        ["m9"] = [0, 3, 7, 10, 2],
        ["maj9"] = [0, 4, 7, 11, 2],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
    };

    /// <summary>What the bass steps to from its note: the fifth, or the root when something else lies below.</summary>
    public int BassStep => Bass == Tones[0] ? Tones[2] : Tones[0];

    /// <summary>"Bm7", "A/C#", "Gmaj7".</summary>
    public static Chord Parse(string name)
    {
        var parts = name.Split('/');
        var rootLength = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        var root = PitchClass(parts[0][..rootLength]);
        if (!s_kinds.TryGetValue(parts[0][rootLength..], out var kind)) throw new FormatException($"\"{name}\" is no chord.");

        return new(parts.Length > 1 ? PitchClass(parts[1]) : root, [.. kind.Select(tone => (root + tone) % 12)]);
    }

    /// <summary>The chord's tones from a pitch upwards, over as many octaves as are asked for.</summary>
    public int ToneAbove(int lowest, int number)
    {
        var tones = Tones.Select(tone => lowest + ((tone - lowest) % 12 + 12) % 12).Order().ToArray();
        return tones[number % tones.Length] + 12 * (number / tones.Length);
    }

    public Chord Higher(int semitones) => new((Bass + semitones) % 12, Array.ConvertAll(Tones, tone => (tone + semitones) % 12));

    static int PitchClass(string name) => Note.ParsePitch(name + "0") % 12;
}

/// <summary>Chords over time, written in bars: "Dadd9 | A/C# | Bm7 F#m7".</summary>
sealed class Harmony
{
    readonly List<(double Beat, double Beats, Chord Chord)> _chords;

    public Harmony(string bars, int beatsPerBar)
    {
        _chords = [.. Bars.Read(bars, beatsPerBar).Select(word => (word.Beat, word.Beats, Chord.Parse(word.Word)))];
        Beats = _chords[^1].Beat + _chords[^1].Beats;
    }

    Harmony(List<(double Beat, double Beats, Chord Chord)> chords, double beats) => (_chords, Beats) = (chords, beats);

    public double Beats { get; }

    public IReadOnlyList<(double Beat, double Beats, Chord Chord)> Chords => _chords;

    public Chord At(double beat) => _chords.Last(chord => chord.Beat <= beat + 1e-6).Chord;

    public Harmony Higher(int semitones) => new(_chords.ConvertAll(entry => (entry.Beat, entry.Beats, entry.Chord.Higher(semitones))), Beats);
}
