namespace Tomoshibi.Content.Sounds;

/// <summary>
/// The song that ties all music together. Its first four notes return everywhere. It has no last note: it stops just before, and a
/// guest whom nobody counted plays the one that is missing. The night sings the same notes in minor, and the last one itself.
/// </summary>
static class CompanySong
{
    public const string Hook = "A4 - D5 E5 - F#5 - -";

    public const string Tune = $"""
        {Hook} | - E5 D5 C#5 - E5 - - | B4 - D5 E5 - F#5 - A5 | - - G5 F#5 - D5 - - |
        {Hook} | - B5 A5 F#5 - E5 - - | G5 - F#5 E5 - Db5 - - | .
        """;

    /// <summary>As it goes the second time: higher.</summary>
    public const string Again = $"""
        {Hook} | - E5 D5 C#5 - E5 - - | B4 - D5 E5 - F#5 - A5 | - - G5 F#5 - D5 - - |
        A4 - D5 E5 - F#5 - A5 | - B5 - D6 - B5 A5 - | G5 - F#5 E5 - Db5 - - | .
        """;

    /// <summary>Between two rounds of the tune. It begins with long notes, so that the tune's first four sound new again after it.</summary>
    public const string Between = """
        B5 - - - - A5 B5 D6 | C#6 - - - A5 - - - | A5 - - - - G5 F#5 E5 | F#5 - - - D5 - - . |
        G5 - - - - F#5 G5 B5 | A#5 - - - C#6 - - - | D6 - - C#6 B5 - F#5 - | G5 - A5 - - - . .
        """;

    public const string Chords = "D | A/C# | Bm7 | Gmaj7 | D/F# | Gmaj7 | A7sus4 A7 | Dadd9";

    public const string ChordsBetween = "Gmaj7 | A | F#m7 | Bm7 | Em7 | F#7 | Bm7 | G A7sus4";

    /// <summary>The third belongs to the tune: until it has come, the chords leave it out.</summary>
    public const string NightChords = "Dsus2 - - Dm | C | Bb Dsus2 - Dm | Gm7 | Dsus2 - - Dm/F | Bb C | A7sus4 A7 | Dm";

    static readonly Part s_guest = new(Chime.Bell, 0.35, 0.12, 0.7);

    /// <summary>The song as the night has it. The leading note is written Db, so that <see cref="InMinor"/> leaves it as it is.</summary>
    public static string AtNight(string tune) => InMinor(tune)[..^1] + "D5 - - - - - . .";

    public static string InMinor(string notes) => notes.Replace("F#", "F", StringComparison.Ordinal).Replace("C#", "C", StringComparison.Ordinal)
        .Replace("B4", "Bb4", StringComparison.Ordinal).Replace("B5", "Bb5", StringComparison.Ordinal);

    /// <summary>The missing note: an eighth late, and never stressed.</summary>
    public static void Guest(this Song song, int bar, string note) => song.Melody(s_guest, bar, $". {note}{string.Concat(Enumerable.Repeat(" -", song.BeatsPerBar * 2 - 2))}");
}
