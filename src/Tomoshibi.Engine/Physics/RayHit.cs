namespace Tomoshibi.Engine;

/// <summary>What a ray has met first.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, float Distance);
