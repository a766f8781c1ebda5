namespace Tomoshibi.Content.Sounds;

abstract class Instrument
{
    /// <summary>Makes all instruments seem equally loud; the music then only says who leads.</summary>
    public double Level { get; init; } = 1;

    /// <summary>Writes one note; the same note sounds a little different each time.</summary>
    public abstract void Play(Channel output, int frame, Note note, float pan, Random random);

    /// <summary>Left and right volume for a place from -1 to 1, equally loud everywhere.</summary>
    protected static (float Left, float Right) Place(double pan)
    {
        var angle = (Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4;
        return ((float)Math.Cos(angle), (float)Math.Sin(angle));
    }

    protected static int Frames(double seconds) => (int)(seconds * Sound.Rate);
}
