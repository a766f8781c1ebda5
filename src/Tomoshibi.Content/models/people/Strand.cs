namespace Tomoshibi.Content.Models;

/// <summary>What hangs on a figure and swings after it: a chain of bones, and the place where the last one ends.</summary>
sealed record Strand(Joint[] Bones, Vector3 End)
{
    /// <summary>How many times a second it swings when nothing holds it.</summary>
    public float Pace { get; init; } = 1.7f;

    /// <summary>How much it keeps the direction that it grows in (1), or hangs down whatever the body does (0).</summary>
    public float Hold { get; init; } = 0.5f;

    /// <summary>How far it stays from the middle of the head; 0 for what can't get there.</summary>
    public float Clear { get; init; }

    /// <summary>Cloth as broad as the back lies behind the body and never between the legs.</summary>
    public bool IsBroad { get; init; }

    /// <param name="way">Where the bones begin, and where the last one ends.</param>
    public static Strand Along(string name, string parent, params Vector3[] way) =>
        new([.. Enumerable.Range(0, way.Length - 1).Select(i => new Joint($"{name}{i + 1}", i == 0 ? parent : $"{name}{i}", way[i]))], way[^1]);

    /// <summary>The same on both sides, the right one first. Names begin with "R_", and the carrier's may.</summary>
    public static Strand[] Pair(string name, string parent, params Vector3[] way) =>
        [Along(name, parent, way), Along(Left(name), Left(parent), Array.ConvertAll(way, point => point with { X = -point.X }))];

    /// <summary>The strand of a figure that is larger or smaller.</summary>
    public Strand Grown(float by) =>
        this with { Bones = Array.ConvertAll(Bones, bone => bone with { Position = bone.Position * by }), End = End * by, Clear = Clear * by };

    static string Left(string name) => name.StartsWith("R_", StringComparison.Ordinal) ? "L_" + name[2..] : name;
}
