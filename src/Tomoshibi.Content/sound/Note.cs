namespace Tomoshibi.Content.Sounds;

/// <summary>A note to play: pitch in semitones (69 is the A of 440 Hz), seconds it is held, strength from 0 to 1.</summary>
readonly record struct Note(double Pitch, double Seconds, double Strength)
{
    /// <summary>The pitch it glides from, when it follows on the same breath or stroke.</summary>
    public double? From { get; init; }

    /// <summary>Whether the next note follows on the same breath: this one must be gone by then.</summary>
    public bool IsHandedOn { get; init; }

    public double Frequency => 440 * Math.Pow(2, (Pitch - 69) / 12);

    /// <summary>What the frequency is multiplied by on the way from the note before.</summary>
    public double GlideAt(double seconds) => From is { } from ? Math.Pow(2, (from - Pitch) / 12 * Math.Exp(-seconds / 0.012)) : 1;

    /// <summary>"F#5" is 78; C4 is the middle C.</summary>
    public static int ParsePitch(string name)
    {
        var letter = "C D EF G A B".IndexOf(name[0]);
        if (letter < 0 || !char.IsAsciiDigit(name[^1])) throw new FormatException($"\"{name}\" is no note.");

        var shift = name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        return 12 * (name[^1] - '0' + 1) + letter + shift;
    }
}
