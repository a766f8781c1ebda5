namespace Tomoshibi.Content.Motions;

/// <summary>What makes a motion a person's own.</summary>
/// <param name="Weight">0 to 1. Heavy people are slow before and after a blow, never in it.</param>
/// <param name="Pride">-1, shy, to 1.</param>
/// <param name="Energy">-1 to 1.</param>
sealed record Manner(float Weight, float Pride, float Energy)
{
    public static readonly Manner Plain = new(0.4f, 0, 0);

    /// <summary>Leaves all times as they are.</summary>
    public static readonly Manner Even = new(0.5f, 0, 0);

    public float Shyness => Math.Max(0, -Pride);

    /// <summary>How large the gestures are.</summary>
    public float Size => 1 + 0.15f * Pride + 0.1f * Energy;

    public int FramesFor(Key key)
    {
        var heavy = Weight - 0.5f;
        var pace = key.Arrival switch
        {
            Arrival.Blow => 1,
            Arrival.Pass => 1 + 0.25f * heavy,
            Arrival.Flight => 1 - 0.4f * heavy + 0.1f * Energy - 0.1f * Shyness,
            _ => 1 + 0.55f * heavy - 0.15f * Energy,
        };
        return Math.Max(1, (int)MathF.Round(key.Frames * pace));
    }

    /// <summary>Gives a moment the person's bearing.</summary>
    public void Colour(Moment moment)
    {
        var heavy = Weight - 0.5f;
        foreach (var word in (ReadOnlySpan<Word>)[Word.Turn, Word.Twist, Word.Bend, Word.Lean, Word.HipZ, Word.RightFootZ, Word.LeftFootZ])
            moment[word] *= Size;

        // Who lies has no bearing.
        var upright = Math.Max(0, MathF.Cos(float.DegreesToRadians(moment[Word.Tip])));
        moment[Word.Lean] += (5 * heavy - 7 * Pride) * upright;
        moment[Word.Nod] += (4 * Shyness - 7 * Math.Max(Pride, 0)) * upright;
        moment[Word.Tilt] += 7 * Shyness * upright;
        moment[Word.HipY] -= 0.07f * (Weight - 0.3f) * upright;
        foreach (var (hand, elbow, foot, toes) in s_sides)
        {
            moment[toes] += 16 * Pride * upright;
            moment[elbow] += 20 * Pride;
            moment[foot] *= 1 + 0.25f * Pride + 0.35f * heavy;
            moment[hand] = moment[hand] * (1 - 0.45f * Shyness) + 0.1f * Math.Max(0, Pride) + 0.06f * heavy;
            moment[hand + 2] = moment[hand + 2] * (1 - 0.18f * Shyness) + 0.12f * Shyness;
            if (moment[hand + 1] > -0.3f) moment[hand + 1] -= (moment[hand + 1] + 0.3f) * 0.38f * Shyness;
        }
    }

    static readonly (Word Hand, Word Elbow, Word Foot, Word Toes)[] s_sides =
    [
        (Word.RightX, Word.RightElbow, Word.RightFootX, Word.RightToes),
        (Word.LeftX, Word.LeftElbow, Word.LeftFootX, Word.LeftToes),
    ];
}
