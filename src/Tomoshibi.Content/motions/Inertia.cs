using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// Lets every part of a body follow its goal like a weight on a spring, so it swings over and settles. The hips go first, the head
/// comes last: that brings a motion to life.
/// </summary>
sealed class Inertia(Manner manner)
{
    const int Steps = 4;

    readonly float[] _values = new float[Moment.Words];
    readonly float[] _speeds = new float[Moment.Words];

    /// <summary>The first pose: nothing moves yet.</summary>
    public Moment Begin(Moment moment)
    {
        for (var word = (Word)0; (int)word < Moment.Words; word++) _values[(int)word] = moment[word];
        return moment;
    }

    /// <summary>The next pose of a motion.</summary>
    /// <param name="goal">What it says at any frame.</param>
    public Moment Follow(Func<float, Moment> goal, float frame)
    {
        var result = goal(frame).Copy();
        var damping = 0.52f + 0.28f * manner.Weight - 0.08f * manner.Energy;
        foreach (var (first, last, slowness, lead) in s_parts)
        {
            var frequency = slowness switch
            {
                Part.Body => 5.6f - 2.6f * manner.Weight + 0.8f * manner.Energy,
                Part.Hand => 8.5f - 2 * manner.Weight,
                _ => 9.5f - 2 * manner.Weight,
            };
            var ahead = goal(frame + (0.9f * damping / (MathF.PI * frequency) + lead) * Clip.Rate);
            var omega = MathF.Tau * frequency;
            const float step = 1f / Clip.Rate / Steps;
            for (var word = first; word <= last; word++)
            {
                ref var value = ref _values[(int)word];
                ref var speed = ref _speeds[(int)word];
                for (var i = 0; i < Steps; i++)
                {
                    speed += step * (omega * omega * (ahead[word] - value) - 2 * damping * omega * speed);
                    value += step * speed;
                }

                result[word] = value;
            }
        }

        return result;
    }

    enum Part { Body, Hand, Weapon }

    static readonly (Word First, Word Last, Part Part, float Lead)[] s_parts =
    [
        (Word.HipX, Word.Turn, Part.Body, 0.055f),
        (Word.Twist, Word.Bend, Part.Body, 0.03f),
        (Word.Tip, Word.Roll, Part.Body, 0.055f),
        (Word.Nod, Word.Tilt, Part.Body, 0.07f),
        (Word.RightX, Word.LeftElbow, Part.Hand, 0),
        (Word.BladeX, Word.OffZ, Part.Weapon, -0.035f),
        (Word.Squash, Word.Squash, Part.Hand, 0),
    ];
}
