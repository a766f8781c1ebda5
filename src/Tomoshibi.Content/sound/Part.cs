namespace Tomoshibi.Content.Sounds;

/// <summary>What somebody plays in a piece. The mix knows how loud each belongs.</summary>
enum Role
{
    Tune,
    Bass,
    Figure,
    Pad,
    Drums,
}

/// <summary>Who plays, how loud among those of the same role, from where, and how much of it the hall answers.</summary>
sealed record Part(Instrument Instrument, double Volume = 1, double Pan = 0, double Hall = 0.35);
