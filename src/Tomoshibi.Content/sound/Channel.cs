namespace Tomoshibi.Content.Sounds;

/// <summary>One player's way to the listener: straight, and by way of the hall.</summary>
sealed class Channel(Sound straight, Sound hall, double volume, double hallShare)
{
    readonly float _volume = (float)volume;
    readonly float _hallVolume = (float)(volume * hallShare);

    public void Add(int frame, float left, float right)
    {
        straight.Add(frame, left * _volume, right * _volume);
        hall.Add(frame, left * _hallVolume, right * _hallVolume);
    }
}
