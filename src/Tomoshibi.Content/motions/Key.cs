namespace Tomoshibi.Content.Motions;

/// <summary>How a motion comes to a pose.</summary>
enum Arrival
{
    Stop, // slow out and slow in
    Pass, // ~ without a stop
    Blow, // ! at full speed
    Hold, // _ slow in, and creeping on
    Flight, // ^ in the air
    Slide, // = the feet slide
}

/// <summary>A pose of a motion, and the frames since the one before it.</summary>
sealed record Key(int Frames, Arrival Arrival, Moment Moment);
