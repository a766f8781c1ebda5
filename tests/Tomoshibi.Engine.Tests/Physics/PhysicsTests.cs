/*
 * Checks ray casts and triggers. Random boxes and capsules are tested against a slow search that
 * walks along the ray and asks IsInside, a second way to the answer that shares no code with
 * Physics.Cast. Fixed scenes then cover layers, triggers, length limits and switched-off nodes,
 * and a moving unit shows when a trigger calls its handlers.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class PhysicsTests : EngineTest
{
    /// <summary>
    /// A fixed seed, so a failing round fails again on the next run.
    /// </summary>
    readonly Random _random = new(4);

    [Fact]
    public void RaysMeetTurnedAndScaledShapesWhereTheirSurfaceIs()
    {
        for (var round = 0; round < 2000; round++)
        {
            // The scale is the same along all axes, from 0.5 to 2.5, so a scaled capsule stays a
            // capsule.
            var node = new Node { Position = Point(3), EulerAngles = Point(180), LocalScale = new(0.5f + 2 * _random.NextSingle()) };
            // Even rounds test a box, at least 0.1 thick, and odd ones a capsule, whose height may
            // be less than twice its radius.
            Collider shape = round % 2 == 0
                ? node.Add(new BoxCollider { Center = Point(1), Size = Vector3.Abs(Point(2)) + new Vector3(0.1f) })
                : node.Add(new CapsuleCollider
                {
                    Center = Point(1),
                    Radius = 0.1f + _random.NextSingle(),
                    Height = 4 * _random.NextSingle(),
                });
            // The ray starts far out and aims near the origin, where the shapes are, so that many
            // rays hit.
            var (from, to) = (Point(20), Point(4));

            // The slow way: small steps along the ray until one is inside.
            float? met = null;
            for (var length = 0f; length < 40 && met is null; length += 0.02f)
                if (IsInside(shape, from + Vector3.Normalize(to - from) * length)) met = length;

            var isHit = Physics.Cast(from, to - from, 40, -1, out var hit);
            // A ray that starts inside a shape does not hit it.
            if (met == 0) Assert.False(isHit);
            else if (met is { } distance) Assert.Equal((true, distance), (isHit, hit.Distance), Near);
            // A ray may graze a shape between two steps.
            else if (isHit) Assert.False(IsInside(shape, hit.Point + Vector3.Normalize(to - from) * 0.02f));
            // The distance is in metres, although the direction passed in was not of length 1.
            if (isHit) Assert.Equal(hit.Distance, Vector3.Distance(from, hit.Point), 0.001f);
            // Otherwise the next ray could meet this shape too.
            node.Destroy();
        }

        // The walk finds the surface up to one step of 0.02 late, so 0.03 allows for that and some
        // rounding.
        static bool Near((bool IsHit, float Distance) left, (bool IsHit, float Distance) right) =>
            left.IsHit == right.IsHit && MathF.Abs(left.Distance - right.Distance) < 0.03f;
    }

    [Fact]
    public void TheNearestShapeOnTheLayersCounts()
    {
        var (near, middle, far) = (Ball(4, 1), Ball(7, 2), Ball(10, 2));
        // Two nearer shapes that must not count: this one is on layer 1, outside the mask, and the
        // middle one becomes a trigger.
        near.Add(new BoxCollider());
        middle.Get<Collider>()!.IsTrigger = true;

        Assert.True(Physics.Cast(Vector3.Zero, Vector3.UnitZ * 5, 100, 1 << 2, out var hit));
        // The ball at 10 has radius 1, so its surface is at 9. The length 5 of the direction does
        // not matter.
        Assert.Equal((far, 9), (hit.Collider.Node, hit.Distance));
        Assert.False(Physics.Cast(Vector3.Zero, Vector3.UnitZ, 8.5f, 1 << 2, out _));
        // A ray without a direction hits nothing, even with all layers in the mask.
        Assert.False(Physics.Cast(Vector3.Zero, Vector3.Zero, 100, -1, out _));
        far.Active = false;
        Assert.False(Physics.Cast(Vector3.Zero, Vector3.UnitZ, 100, 1 << 2, out _));

        static Node Ball(float z, int layer)
        {
            var node = new Node { Position = new(0, 0, z), Layer = layer };
            node.Add(new CapsuleCollider { Radius = 1 });
            return node;
        }
    }

    [Fact]
    public void WaterHearsWhoWadesThroughIt()
    {
        // Turned by 45 degrees, the water points a corner along x. The unit stands just past it at
        // 7.8 and touches it at 7.2, where an unturned box of this width would not reach.
        var water = new Node { Position = new(0, -1, 0), EulerAngles = new(0, 45, 0), LocalScale = new(10, 1, 10) };
        water.Add(new BoxCollider { IsTrigger = true });
        var ripples = water.Add<Ripples>();
        var unit = new Node { Position = new(7.8f, 0.8f, 0) };
        unit.Add(new CapsuleCollider());
        Step(2);
        Assert.Empty(ripples.Heard);

        unit.Position = new(7.2f, 0.4f, 0);
        Step(3);
        // The first step gives the enter alone, and stays begin with the next.
        Assert.Equal(["enter", "stay", "stay"], ripples.Heard);
        // A step out of the water is needed, as coming back counts as a new enter only after
        // having left.
        unit.Position = new(0, 3, 0);
        Step();
        unit.Position = Vector3.Zero;
        Step();
        Assert.Equal("enter", ripples.Heard[^1]);
        unit.Destroy();
        Step(2);
        // Enter, two stays and the second enter; a destroyed unit adds no more.
        Assert.Equal(4, ripples.Heard.Count);
    }

    /// <summary>
    /// Gives each coordinate a value from −reach up to reach.
    /// </summary>
    Vector3 Point(float reach) => (new Vector3(_random.NextSingle(), _random.NextSingle(), _random.NextSingle()) * 2 - Vector3.One) * reach;

    static bool IsInside(Collider shape, Vector3 point)
    {
        // In the shape's own space its turn and scale are gone, so plain sizes can be compared.
        var local = shape.Node.ToLocal(point) - shape.Center;
        // Clamping leaves a point as it is exactly when it lies within the box.
        if (shape is BoxCollider box) return Vector3.Clamp(local, -box.Size / 2, box.Size / 2) == local;

        var capsule = (CapsuleCollider)shape;
        // Half of the straight part: height 3 and radius 1 give 0.5. Where the height is too small
        // this is 0, and the capsule is a ball.
        var half = MathF.Max(capsule.Height / 2 - capsule.Radius, 0);
        return Vector3.Distance(local, new(0, Math.Clamp(local.Y, -half, half), 0)) < capsule.Radius;
    }

    sealed class Ripples : Component, ITriggerEnter, ITriggerStay
    {
        public List<string> Heard { get; } = [];

        public void OnTriggerEnter(Collider other) => Heard.Add("enter");

        public void OnTriggerStay(Collider other) => Heard.Add("stay");
    }
}
