namespace Tomoshibi;

/// <summary>A part of a path with a time of its own.</summary>
[Saved]
public abstract class PathSection
{
    public float m_Duration;

    /// <summary>The share of the way that is covered at each share of the time; without a curve the speed is even.</summary>
    public Curve? m_DurationCurve;

    public static float TotalDuration(PathSection[] sections)
    {
        var total = 0f;
        foreach (var section in sections) total += section.m_Duration;
        return total;
    }

    /// <summary>Which section a path is in at a time, and how far; past its end it stays at the end of the last.</summary>
    public static (int Index, float Way) At(PathSection[] sections, float t)
    {
        for (var i = 0; i < sections.Length; i++)
        {
            var section = sections[i];
            if (t > section.m_Duration)
            {
                t -= section.m_Duration;
                continue;
            }

            var way = t / MathF.Max(section.m_Duration, 0.01f);
            return (i, section.m_DurationCurve?.Evaluate(way) ?? way);
        }

        return (sections.Length - 1, 1);
    }
}
