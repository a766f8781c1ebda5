/*
 * Checks that a DebugCamera carries its camera along the first path, then along the second, and
 * leaves it there. The two paths stand at x = 1 and x = 2, so the camera's x tells which one it
 * follows.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class DebugCameraTests : IDisposable
{
    public DebugCameraTests() => Runtime.Start();

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void ItFliesAlongOnePathThenTheOtherAndStaysThere()
    {
        var (first, second) = (Path(new(1, 0, 0)), Path(new(2, 0, 0)));
        var camera = new Node("Camera").Add<Camera>();
        new Node("Flight").Add(new DebugCamera { m_DebugPathCamera = first, m_DebugEnemyPathCamera = second, m_DebugCamera = camera });

        var seconds = first.GetTotalDuration();
        Frames.Run(seconds / 2);
        Assert.Equal(1, camera.Node.Position.X, 0.001f);
        // One and a half lengths of the first path have now passed.
        Frames.Run(seconds);
        Assert.Equal(2, camera.Node.Position.X, 0.001f);
        Frames.Run(seconds * 2);
        Assert.Equal(2, camera.Node.Position.X, 0.001f);
    }

    static PathCamera Path(Vector3 place) => BattleCameraTests.Shot(place).Node.Copy().Get<PathCamera>()!;
}
