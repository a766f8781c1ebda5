namespace Tomoshibi.Engine;

/// <summary>A simple shape that rays and triggers meet. Its size follows the scale of its node.</summary>
public abstract class Collider : Component
{
    /// <summary>Rays pass through, and its node hears who comes in (<see cref="ITriggerEnter"/>).</summary>
    public bool IsTrigger;

    /// <summary>In the node's space.</summary>
    public Vector3 Center;

    /// <summary>How much of a way goes by until the surface is met from outside: 0 to 1, or null when it isn't.</summary>
    internal abstract float? PartUntilHit(Vector3 from, Vector3 way);

    protected override void OnShown() => Physics.Colliders.Add(this);

    protected override void OnHidden() => Physics.Colliders.Remove(this);
}
