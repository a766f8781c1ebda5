/*
 * Checks that a particle system shows the same picture for the same time, ends when it should,
 * follows its node and allocates nothing once it runs. Make builds a system with a fixed seed,
 * time is moved by Simulate or by whole frames with Step, and Show gives the vertices for an eye's
 * rotation. The fixed seed is what makes two systems comparable.
 */
namespace Tomoshibi.Engine.Tests;

public sealed class ParticleTests : EngineTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATimeLooksTheSameHoweverItIsReached(bool loops)
    {
        var look = new ParticleLook
        {
            Duration = 0.7f,
            Loop = loops,
            Burst = 5,
            Rate = 40,
            Life = (1.2f, 1.9f),
            Area = Vector3.One,
            Fan = 360,
            Speed = (1, 4),
            Drag = 2,
            Weight = 3,
            Spin = 90,
            Colors = [Color.White, new(1, 0, 0)],
        };
        // No particle is born at 2.01, where a rounded time could miss it.
        var atOnce = At(look, system => system.Simulate(2.01f));
        // Sixty steps of 0.0335 seconds reach the same 2.01. Any error that grows with the number
        // of steps would show here.
        var inFrames = At(look, system =>
        {
            for (var i = 0; i < 60; i++) system.Simulate(2.01f / 60);
        });
        // Goes past the time and back, 3 − 0.99 = 2.01, so particles that have died or been born
        // since must return or vanish.
        var back = At(look, system =>
        {
            system.Simulate(3);
            system.Simulate(-0.99f);
        });

        // Makes sure there is something to compare; two empty pictures would agree as well.
        Assert.InRange(atOnce.Length, 20, 400);
        AssertClose(atOnce, inFrames);
        AssertClose(atOnce, back);
    }

    [Fact]
    public void OneWithABurstEndsAfterItsDurationAndALifeAndOneThatLoopsNever()
    {
        var system = Make(new() { Duration = 0.5f, Burst = 3, Life = 1 });
        var looping = Make(new() { Duration = 0.5f, Burst = 3, Life = 1, Loop = true });

        // The last particle can end at 0.5 + 1 = 1.5 seconds, which is 75 frames of 0.02. One
        // frame either side keeps rounding out of the test.
        Step(74);
        Assert.True(system.IsAlive);
        Step(2);
        Assert.False(system.IsAlive);
        Assert.Equal(0, system.Show(Quaternion.Identity).Count);
        // Play starts an ended system again.
        system.Play();
        Assert.True(system.IsAlive);
        Step(1000);
        Assert.True(looping.IsAlive);
        Assert.NotEqual(0, looping.Show(Quaternion.Identity).Count);

        // The round that has begun is the last.
        looping.Loop = false;
        // However late in its round the system was, at most 0.5 seconds of it and one life remain,
        // so 76 frames are enough.
        Step(76);
        Assert.False(looping.IsAlive);
    }

    [Fact]
    public void TheyMoveWithTheirNodeAndTurnToTheEye()
    {
        var system = Make(new() { Burst = 1, Size = 2 });
        system.Node.LocalPosition = new(5, 0, 0);
        system.Node.LocalScale = new(3);

        // The eye is turned by 90 degrees to look along x. The size 2 times the node's scale 3
        // gives 6, so the corners lie 3 from the middle, and 0 and 2 are opposite ones.
        var corners = system.Show(Maths.FromEuler(new(0, 90, 0))).Vertices;

        // Seen along x, a square six metres wide lies across z.
        Assert.True(Vector3.Distance(new(5, -3, 3), corners[0].Position) < 1e-4f, corners[0].Position.ToString());
        Assert.True(Vector3.Distance(new(5, 3, -3), corners[2].Position) < 1e-4f, corners[2].Position.ToString());
    }

    [Fact]
    public void FramesAllocateNothing()
    {
        var system = Make(new() { Rate = 200, Loop = true, Fan = 360, Speed = 2 });
        // Births and deaths balance by then and the buffers have their size; the first Show is
        // left out of the count for the same reason.
        Step(100);
        system.Show(Quaternion.Identity);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++)
        {
            system.Simulate(0.02f);
            system.Show(Quaternion.Identity);
        }

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    static ParticleSystem Make(ParticleLook look) => new Node().Add(new ParticleSystem { Look = look, Seed = 7 });

    static CanvasVertex[] At(ParticleLook look, Action<ParticleSystem> move)
    {
        var system = Make(look);
        move(system);
        // Copied into an array, so the picture can be compared after other systems have run.
        return system.Show(Quaternion.Identity).Vertices.ToArray();
    }

    static void AssertClose(CanvasVertex[] expected, CanvasVertex[] actual)
    {
        // The number comes first, as a missing particle would shift the others: vertices are
        // compared by index, so their order counts too.
        Assert.Equal(expected.Length, actual.Length);
        for (var i = 0; i < expected.Length; i++)
            Assert.True(Vector3.Distance(expected[i].Position, actual[i].Position) < 1e-3f, $"{i}: {expected[i].Position}, {actual[i].Position}");
    }
}
