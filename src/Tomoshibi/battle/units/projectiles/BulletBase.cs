namespace Tomoshibi;

/// <summary>Something that flies from an attacker to its target and strikes when it lands.</summary>
public abstract class BulletBase : Component
{
    /// <summary>The hit: the bullet stays until the steps that it gives back have run.</summary>
    public delegate IEnumerator? OnImpact(object? etc);

    /// <summary>Lets it fly by itself.</summary>
    /// <param name="gunner">Where it starts.</param>
    public abstract Routine Fire(Vector3 target, Vector3 gunner, bool mainTarget, Node? hitEffect, object? etc, OnImpact? onImpact);

    /// <summary>Puts it where it is at a time of its flight, for timelines.</summary>
    /// <param name="blast">Flies on past the target.</param>
    public abstract void TLFire(int index, float t, float duration, Vector3 target, Vector3 gunner, bool mainTarget, bool blast);
}
