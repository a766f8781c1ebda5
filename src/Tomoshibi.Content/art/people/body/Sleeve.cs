namespace Tomoshibi.Content.Art;

/// <summary>How thick an arm is with what it wears: half its width at shoulder, elbow and wrist.</summary>
/// <param name="Hang">How far an open sleeve hangs from the wrist.</param>
/// <param name="IsBare">At the elbow one sees skin.</param>
readonly record struct Sleeve(float Shoulder, float Elbow, float Wrist, float Hang = 0, bool IsBare = false)
{
    public static Sleeve None { get; } = new(26, 24, 18, IsBare: true);

    /// <summary>Down to the middle of a strong upper arm.</summary>
    public static Sleeve Short { get; } = new(34, 31, 23, IsBare: true);

    public static Sleeve Cloth { get; } = new(42, 36, 27);

    public static Sleeve Wide { get; } = new(42, 36, 27, 96);

    public static Sleeve Plate { get; } = new(50, 44, 34);
}
