/*
 * Checks components that end, create or frame things by themselves: effects that vanish with their
 * particles, water that draws rings around a collider, and a viewport that keeps its shape. The
 * constructor starts a runtime with a seeded random source, so runs repeat. The tests build nodes,
 * let frames pass and then look at what is left in the scene.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class EffectLifetimeTests : IDisposable
{
    public EffectLifetimeTests() => Runtime.Start(new RuntimeOptions { Random = new Random(1) });

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void ObjectsEndWithTheirParticlesOrAfterHalfAMinute()
    {
        var brief = Particles(loops: false, new DestroyOnParticleEnd());
        var played = Particles(loops: false, new ParticleGrapher());
        var endless = Particles(loops: true, new DestroyOnParticleEnd());
        var plain = new Node { Components = { new DestroyOnParticleEnd() } };

        // A burst at the start of a duration of 1 with a life of 0.5 is over at 1.5 seconds, so
        // the checks lie at 1.4 and 1.6. The looping one is checked at 29.6 and 30.6, around the
        // limit of 30.
        Frames.Run(1.4);
        Assert.True(brief.Alive() && played.Alive());
        Frames.Run(0.2);
        Assert.False(brief.Alive() || played.Alive());
        Frames.Run(28);
        Assert.True(endless.Alive());
        Frames.Run(1);
        Assert.False(endless.Alive());
        // Without particles the component removes itself and leaves the node alone.
        Assert.True(plain.Alive() && plain.Components.Count == 0);

        static Node Particles(bool loops, Component ending) => new()
        {
            Components = { ending },
            Children = { new Node { Components = { new ParticleSystem { Look = new() { Duration = 1, Burst = 1, Life = 0.5f, Loop = loops } } } } },
        };
    }

    [Fact]
    public void WaterDrawsARingForEachHalfMetreAndNowAndThenForThoseWhoStand()
    {
        // The box reaches from -2 to 2, so the collider with its radius of 0.2 begins outside the
        // water.
        var unit = new Node { LocalPosition = new(-3, 0, 0), Components = { new CapsuleCollider { Radius = 0.2f, Height = 1 } } };
        var ring = Templates.Build(() => new Node("Ring"));
        _ = new Node
        {
            Components =
            {
                new BoxCollider { IsTrigger = true, Size = new(4, 2, 4) },
                new WaterMoireCollider { m_WavePrefab = ring, m_WaveHeights = 0.3f },
            },
        };
        Frames.Run(0.5);
        Assert.Equal(0, Rings());

        unit.LocalPosition = default;
        Frames.Run(0.2);
        Assert.Equal(1, Rings());
        Assert.Equal(new Vector3(0, 0.3f, 0), Node.Find("Ring")!.Position);

        // The metre is walked in small steps with a frame after each, so that the water sees
        // movement and not a jump. It adds one ring to the first.
        for (var i = 0; i < 30; i++)
        {
            unit.LocalPosition += new Vector3(1 / 30f, 0, 0);
            Frames.Run(Frames.Length);
        }

        Assert.Equal(2, Rings());
        // A standing unit gets no new ring within 9 seconds, but one by 11.
        Frames.Run(9);
        Assert.Equal(2, Rings());
        Frames.Run(2);
        Assert.Equal(3, Rings());

        static int Rings() => Scenes.Active.Roots.Count(node => node.Name == "Ring");
    }

    [Theory]
    [InlineData(2400, 1080, 240, 0, 1920, 1080)]
    [InlineData(1024, 768, 0, 96, 1024, 576)]
    [InlineData(1280, 720, 0, 0, 1280, 720)]
    public void PicturesKeepTheirShapeInAnyWindow(int screenWidth, int screenHeight, float x, float y, float width, float height)
    {
        Runtime.Start(new RuntimeOptions { ScreenWidth = screenWidth, ScreenHeight = screenHeight });
        // No frame runs before the check, so the viewport must set the rectangle as soon as the
        // node is built. For 2400 by 1080 that is 1920 wide, with (2400 - 1920) / 2 = 240 on each
        // side.
        var camera = new Node { Components = { new Camera(), new ViewportHD() } }.Get<Camera>()!;

        Assert.Equal(new Rect(x, y, width, height), camera.PixelRect);
    }
}
