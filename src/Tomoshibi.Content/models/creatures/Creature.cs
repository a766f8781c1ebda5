using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.Models;

/// <summary>An enemy, an animal or a thing that walks.</summary>
/// <param name="Growth">From the box that it is built in to its size in the world, before the tables grow it.</param>
sealed record Creature(float Growth, Action<Clay> Build, Habits Habits)
{
    /// <summary>Where it bends.</summary>
    public Vector3 Top { get; init; } = new(0, 350, 0);

    /// <summary>Where the right hand, wing or foreleg begins.</summary>
    public Vector3 Hand { get; init; } = new(300, 450, 100);

    public Vector3 Foot { get; init; } = new(160, 40, 60);

    public Vector3 Tail { get; init; } = new(0, 200, -300);

    public Skeleton Skeleton => CreatureSkeleton.Of(Top, Hand, Foot, Tail, Growth);
}
