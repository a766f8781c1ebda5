namespace Tomoshibi.Content.Sounds;

/// <summary>
/// How loud a piece is, and each role in it against the others (LUFS). So the tune leads whoever plays it, and the bass never
/// covers it.
/// </summary>
sealed record Mix(double Loudness, double Tune, double Bass, double Figure, double Pad, double Drums)
{
    /// <summary>A role that isn't heard at all.</summary>
    public const double Muted = -100;

    /// <summary>For the camp, where players stay for hours, and for scenes in which people speak.</summary>
    public static Mix Calm { get; } = new(-19, -1, -5, -5, -7, -11);

    public static Mix Bright { get; } = new(-16, -2, -4.5, -7, -7, -9);

    public static Mix Fight { get; } = new(-16, -3, -6.5, -7.5, -7.5, -5.5);

    public double Of(Role role) => role switch
    {
        Role.Tune => Tune,
        Role.Bass => Bass,
        Role.Figure => Figure,
        Role.Pad => Pad,
        _ => Drums,
    };
}
