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
    public static Strand Along(string name, string parent, params Vector3[] way)
    {
        return new([.. Enumerable.Range(0, way.Length - 1).Select(i => new Joint(NameOf(i), i == 0 ? parent : NameOf(i - 1), way[i]))], way[^1]);

        string NameOf(int bone) => way.Length == 2 ? name : $"{name}{bone + 1}";
    }

    /// <summary>
    /// A strand and its mirror partner: the name begins with "L_" or "R_". What lies on one side needs both, too, since mirrored
    /// figures wear it on the other.
    /// </summary>
    public static Strand[] Pair(string name, string parent, params Vector3[] way) =>
    [
        Along(name, parent, way),
        Along(MeshTool.ReverseBone(name), MeshTool.ReverseBone(parent), Array.ConvertAll(way, point => point with { X = -point.X })),
    ];

    /// <summary>The strand of a figure that is larger or smaller.</summary>
    public Strand Grown(float by) =>
        this with { Bones = Array.ConvertAll(Bones, bone => bone with { Position = bone.Position * by }), End = End * by, Clear = Clear * by };
}
