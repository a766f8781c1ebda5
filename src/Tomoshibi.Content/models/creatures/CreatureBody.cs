using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.Models;

/// <summary>An enemy, an animal or a thing that walks.</summary>
/// <param name="Growth">From the box that it is built in to its size in the world, before the tables grow it.</param>
sealed record CreatureBody(float Growth, Action<Clay> Build, Habits Habits)
{
    /// <summary>Where the upper half bends.</summary>
    public Vector3 Top { get; init; } = new(0, 350, 0);

    /// <summary>Where the right hand, wing or foreleg begins.</summary>
    public Vector3 Hand { get; init; } = new(300, 450, 100);

    public Vector3 Foot { get; init; } = new(160, 40, 60);

    /// <summary>Where the lower jaw turns, if it opens.</summary>
    public Vector3 Jaw { get; init; } = new(0, 500, 0);

    /// <summary>Half the width that a thing without legs stands on.</summary>
    public float Base { get; init; }

    /// <summary>
    /// How many degrees it stands turned to the viewer, as battles show everybody from the side. Less than 0 for enemies: their
    /// bodies are mirrored, but not their motions.
    /// </summary>
    public float Aside { get; init; }

    /// <summary>An egg round the body: however it turns, no part of it sinks into the ground.</summary>
    public (Vector3 Middle, Vector3 Radii) Trunk { get; init; }

    /// <summary>Tails, ears, wing tips: what swings after the rest.</summary>
    public Strand[] Strands { get; init; } = [];

    public Skeleton Skeleton => CreatureSkeleton.Of(Top, Hand, Foot, Jaw, Growth).With(Array.ConvertAll(Strands, strand => strand.Grown(Growth)));
}
