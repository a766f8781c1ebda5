namespace Tomoshibi.Content.Sounds;

/// <summary>Makes the sound of a note. Each kind is a model of how its instruments are played.</summary>
abstract class Instrument
{
    /// <summary>Frames between two looks at what changes slowly.</summary>
    protected const int Slow = 32;

    [ThreadStatic]
    static float[]? s_paper;

    /// <summary>Makes all instruments seem equally loud; the music then only says who leads.</summary>
    public double Level { get; init; } = 1;

    /// <summary>Writes one note; the same note sounds a little different each time.</summary>
    public abstract void Play(Channel output, int frame, Note note, double pan, Random random);

    /// <summary>Left and right volume for a place from -1 to 1, equally loud everywhere.</summary>
    protected static (double Left, double Right) Place(double pan)
    {
        var (right, left) = Math.SinCos((Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4);
        return (left, right);
    }

    protected static int Frames(double seconds) => (int)(seconds * Sound.Rate);

    /// <summary>As many frames as that, up to a whole number of slow steps.</summary>
    protected static int WholeSteps(int frames) => (frames + Slow - 1) / Slow * Slow;

    /// <summary>Room to write a note on, used again by the next one. It still holds the last.</summary>
    protected static Span<float> Paper(int length)
    {
        if (s_paper is null || s_paper.Length < length) s_paper = new float[length];
        return s_paper.AsSpan(0, length);
    }
}
