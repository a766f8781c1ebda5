namespace Tomoshibi.Content.Art;

enum Mouth { Calm, Smile, Grin, Joy, Laughing, Shout, Roar, Smirk, Stare, Firm, Whisper, Speaking, Oh, Sad, Shy, Clenched }

/// <summary>Open eyes, and the ways in which they are shut: laughing, at rest and in pain.</summary>
enum Lid { Open, Arch, Bowl, Squeezed }

/// <summary>What a face does at the moment. How wide a brow is or whether somebody has a scar belongs to their <see cref="Looks"/>.</summary>
/// <param name="Open">How far the eyes are open, 1 being wide awake.</param>
/// <param name="Anger">From −1, full of pity, over 0 to 1.</param>
sealed record Face(Mouth Mouth, float Open = 1, float Anger = 0)
{
    /// <summary>How far the brows are raised.</summary>
    public float Up { get; init; }

    /// <summary>Degrees by which the whole head turns with the mood; minus bows it. Hair goes along, so whoever places the head adds it.</summary>
    public float Tilt { get; init; }

    /// <summary>Where the face is turned to, past the player.</summary>
    public static (float Left, float Down) Ahead => (4, 0);

    /// <summary>How far the eyes look to the left, and down. Mostly they look at the player.</summary>
    public (float Left, float Down) Gaze { get; init; } = (-6, 0);

    /// <summary>How large the irises are: small ones are startled.</summary>
    public float Iris { get; init; } = 1;

    public float Blush { get; init; } = 0.6f;

    public Lid Near { get; init; }

    public Lid Far { get; init; }

    public bool Sweats { get; init; }
}
