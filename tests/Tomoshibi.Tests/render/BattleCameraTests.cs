/*
 * Checks the battle camera from its curves up to the finished picture. Camera paths turn a time
 * into a view, shots play such paths or close in on a unit, and CameraController keeps the shots
 * in numbered layers and moves the camera by the highest one. The constructor starts the runtime
 * and builds the battle view, which provides the controller. Tests hand shots to SetLayer, which
 * works on copies, then run frames and look at where the camera is. Shot and MakePath build the
 * small paths they need.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class BattleCameraTests : IDisposable
{
    readonly CameraController _rig;
    readonly Camera _camera;

    public BattleCameraTests()
    {
        Runtime.Start();
        BattleView.Build();
        _rig = CameraController.instance!;
        _camera = _rig.CurrentCamera()!;
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// This is a cubic spline whose second derivative is 0 at both ends. Through heights 0, 1 and 0
    /// it is -3 in the middle, so at 0.5 the chord's 0.5 is raised by 3 * (0.5 - 0.125) / 6 =
    /// 0.1875.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.5f, 0.6875f)]
    [InlineData(1, 1, 1)]
    [InlineData(1.5f, 1.5f, 0.6875f)]
    [InlineData(2, 2, 0)]
    public void ACurveRunsThroughItsPointsAndEndsWithoutBending(float t, float x, float y)
    {
        // Point 0 is not set and stays at the origin.
        var curve = new SplineCurve { Count = 3 };
        (curve[1], curve[2]) = (new(1, 1, 0), new(2, 0, 0));
        AssertNear(new(x, y, 0), curve.Value(t));
    }

    /// <summary>
    /// The first section takes 2 seconds and the second 3, so 3.5 is halfway through the second,
    /// where its pace curve gives 0.8. A time beyond the end stays at the last anchor.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 4)]
    [InlineData(3.5f, 4 + 4 * 0.8f)]
    [InlineData(9, 8)]
    public void APathGoesThroughItsSectionsAtTheirOwnPace(float t, float x)
    {
        var path = MakePath(new(0), new(4, 0, 0));
        path.Node.Position = new(0, 7, 0);
        // Half of the time takes it over four fifths of the second section.
        var pace = new Curve(new CurveKey(0, 0, 1.6f, 1.6f), new CurveKey(0.5f, 0.8f, 1.6f, 0.4f), new CurveKey(1, 1, 0.4f, 0.4f));
        var first = path.m_Nodes[0];
        // The second section starts at the last anchor of the first, so the two join without a
        // jump.
        path.m_Nodes =
        [
            first,
            new()
            {
                m_Duration = 3,
                m_DurationCurve = pace,
                m_Anchor = [first.m_Anchor[^1], Mark<PathCameraAnchor>(path, new(8, 0, 0))],
                m_Focus = first.m_Focus,
            },
        ];
        // SetCurve comes after the sections are complete and before the path is asked for a view.
        path.SetCurve();
        Assert.True(path.SumCameraPath(t, out var view));
        AssertNear(new(x, 7, 0), view.Anchor);
        Assert.Equal((30, Vector3.UnitY), (view.Fov, view.Up));
    }

    [Fact]
    public void TheHighestShotFilmsAndTheNextFollowsInTheSameFrame()
    {
        var (low, high) = (Shot(new(0, 1, 0)), Shot(new(9, 1, 0)));
        // With both resets set on the high shot, one frame is enough to reach its place, and one
        // more to be back at the low shot after it ends.
        high.m_KillPositionReset = high.m_PositionReset = true;
        Frames.Run(Frames.Length);
        _rig.SetLayer(0, low, playerSide: true);
        var copy = _rig.SetLayer(4, high, playerSide: true);
        Frames.Run(Frames.Length);
        AssertNear(new(9, 1, 0), _camera.Node.Position);
        AssertNear(Vector3.UnitZ, _camera.Node.Forward);

        // The copy is the one that plays, so it is killed, not the template it was made from.
        copy.KillCamera();
        Frames.Run(Frames.Length);
        AssertNear(new(0, 1, 0), _camera.Node.Position);
        Assert.False(copy.Alive());
        Assert.Null(_rig.GetLayer(4));
        Assert.NotNull(_rig.GetLayer(0));
    }

    [Fact]
    public void AShotOfAnEnemyIsMirroredAboutTheEnemy()
    {
        // A yaw of 90 degrees turns z into x and x into -z. Unmirrored, the shot's offset of 2
        // would end at z = -2; with its x flipped it ends at z = 2.
        var unit = new Node { Position = new(10, 0, 0), EulerAngles = new(0, 90, 0) };
        var shot = Shot(new(2, 1, 0));
        shot.m_PositionReset = true;
        Frames.Run(Frames.Length);
        _rig.SetLayer(1, shot, unit, playerSide: false);
        Frames.Run(Frames.Length);
        // Two steps to the left of who looks along x.
        AssertNear(new(10, 1, 2), _camera.Node.Position);
        AssertNear(Vector3.UnitX, _camera.Node.Forward);
    }

    /// <summary>
    /// A narrow screen keeps 16:9 and gets bars: 1024 wide allows 576 high, leaving 96 above and
    /// below. A wide one is filled, and the vertical angle shrinks to keep the horizontal one: 2 *
    /// atan(tan 30° * (16/9) / 2) = 54.334°.
    /// </summary>
    [Theory]
    [InlineData(1024, 768, 96, 60)]
    [InlineData(1280, 720, 0, 60)]
    [InlineData(1440, 720, 0, 54.334f)]
    public void ThePictureFitsTheScreen(int width, int height, float bar, float fov)
    {
        // This replaces the runtime begun by the constructor, so _camera belongs to the old view
        // and the camera is fetched anew.
        Runtime.Start(new RuntimeOptions { ScreenWidth = width, ScreenHeight = height });
        BattleView.Build();
        var camera = CameraController.instance!.CurrentCamera()!;
        Frames.Run(0.1);
        Assert.Equal(new Rect(0, bar, width, height - 2 * bar), camera.PixelRect);
        Assert.Equal(bar > 0 ? 3 : 1, Camera.Shown.Count);
        Assert.Equal(fov, camera.FieldOfView, 0.01f);
    }

    [Fact]
    public void AFocusShotClosesInWithoutTurning()
    {
        Frames.Run(Frames.Length);
        _rig.ResetCameraPos(new(new(0, 1.2f, -8), new(0, 1.2f, 0), Vector3.UnitY, 50));
        var unit = new Node { Position = new(2, 0, 0) }.Add<UnitControllerPose>();
        var focus = new Node().Add(new CFFocusCamera { m_TargetFOV = 40, m_MaxDuration = 3 });
        _rig.SetLayer(2, focus, unit.Node, playerSide: true).ForcusUnit(unit, unit);
        Frames.Run(2.5);
        var view = _rig.GetCameraPos();
        // The camera slides sideways to the unit's x and moves in from 8 to 3, while its height
        // and direction remain.
        AssertNear(new(2, 1.2f, -3), view.Anchor);
        AssertNear(Vector3.UnitZ, view.Direction);
        Assert.Equal(40, view.Fov, 0.1f);
        // After 3.5 seconds in total the maximum of 3 has passed, so the layer must be empty.
        Frames.Run(1);
        Assert.Null(_rig.GetLayer(2));
    }

    [Fact]
    public void AShotThatFailsIsOver()
    {
        Frames.Run(Frames.Length);
        var broken = Shot(Vector3.Zero);
        // SetLayer plays a copy, so the path is taken from what GetLayer returns; breaking the
        // template would not reach the running shot.
        _rig.SetLayer(3, broken, playerSide: true);
        ((CFPathCamera)_rig.GetLayer(3)!).m_CameraPath = null!;
        Frames.Run(Frames.Length);
        Assert.Null(_rig.GetLayer(3));
    }

    /// <summary>A shot from a place, straight ahead.</summary>
    public static CFPathCamera Shot(Vector3 place) => Templates.Build(() =>
    {
        // Both ends are the same point, so the camera holds still for the whole section.
        var path = MakePath(place, place);
        // The focus of MakePath sits at a fixed point and would turn a shot from elsewhere; this
        // one lies straight ahead of the given place.
        path.m_Nodes[0].m_Focus = [Mark<PathCameraFocus>(path, place + Vector3.UnitZ)];
        return path.Node.Add(new CFPathCamera { m_CameraPath = path }).Node;
    }).Get<CFPathCamera>()!;

    static PathCamera MakePath(Vector3 from, Vector3 to)
    {
        var path = new Node("Path").Add<PathCamera>();
        var focus = Mark<PathCameraFocus>(path, new(0, 0, 5));
        focus.m_FOV = 30;
        // The empty entry in the middle checks that gaps between anchors are skipped.
        PathCameraAnchor?[] anchors = [Mark<PathCameraAnchor>(path, from), null, Mark<PathCameraAnchor>(path, to)];
        path.m_Nodes = [new() { m_Duration = 2, m_Anchor = anchors, m_Focus = [focus] }];
        return path;
    }

    static T Mark<T>(PathCamera path, Vector3 place) where T : Component, new()
    {
        // The place is relative to the path: it is set before the parent is, and has to survive
        // that, so moving the path moves its markers.
        var marker = new Node { LocalPosition = place };
        marker.SetParent(path.Node);
        return marker.Add<T>();
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}.");
}
