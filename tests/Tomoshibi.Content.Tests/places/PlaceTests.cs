/*
 * Builds battle maps, expedition maps and the marks of a battle, and checks that they can be
 * played on, seen and drawn at small cost. The constructor starts the engine's Runtime, registers
 * the game's parts and loads the master tables, and Dispose stops the Runtime again; xUnit makes a
 * new instance for each test, so each one begins with a fresh start. Tests that watch something
 * happen change the scene and then call Runtime.Step, so that its parts can react. AssertCheap
 * holds the drawing budget that battle fields and expedition maps share.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class PlaceTests : IDisposable
{
    public PlaceTests()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>What a frame may cost where there is no graphics card.</summary>
    [Fact]
    public void EveryFieldOfEveryMapIsCheapToDraw()
    {
        foreach (var model in MstMap.instance.list.Select(map => map.mapModel).Where(model => model > 0).Distinct())
        {
            // The first node of a built scene carries the Map and the last one the surroundings,
            // with one field for each wave. The nodes are destroyed before the next map is built,
            // so scenes do not pile up.
            var scene = MapBundles.Build(model).ToArray();
            var fields = scene[^1].Get<SurroundingsInSight>()!.m_Fields;
            Assert.Equal(scene[0].Get<Map>()!.m_WaveSetups.Length, fields.Length);
            foreach (var field in fields) AssertCheap($"Map {model}", field);
            foreach (var node in scene) node.Destroy();
        }
    }

    [Fact]
    public void EveryExpeditionHasAMapWithAWayThroughIt()
    {
        foreach (var row in MstExpedition.instance.list.DistinctBy(ExpeditionWindow.NameOf))
        {
            var map = ExpeditionMaps.Build(row);
            Assert.True(map.Get<ExpeditionMap>()!.NodePositions.Length > 1);
            AssertCheap(row.name, map.GetAllInChildren<SurroundingsInSight>(includeInactive: true).Single().m_Fields.Single());
            map.Destroy();
        }
    }

    [Fact]
    public void OnlyTheFieldBeforeTheCameraIsDrawn()
    {
        Node[] fields = [.. BattleMarks.Middles.Select(middle => new Node("Surroundings") { LocalPosition = middle })];
        var eye = new Node("Eye") { Tag = "MainCamera", Components = { new Camera() } };
        new Node("Place").Add(new SurroundingsInSight { m_Fields = fields });
        foreach (var middle in BattleMarks.Middles)
        {
            // The camera stands beside, above and behind the middle, so the right field must be
            // found from a distance. The step lets SurroundingsInSight switch the fields.
            eye.Position = middle + new Vector3(5, 3, -17);
            Runtime.Step(0.1);
            Assert.Equal(middle, Assert.Single(fields, field => field.Active).Position);
        }
    }

    /// <summary>A missing mark would stop a battle, or leave somebody outside the ground.</summary>
    [Fact]
    public void EveryWaveHasAllItsMarksAndTheyLieOnGroundThatIsConnected()
    {
        var map = BattleMarks.Build(Enum.GetValues<Approach>()).Get<Map>()!;
        var ground = NavMesh.Read(map.m_NavQuery.m_MapNavMesh!.m_NavMeshData);
        Assert.True(map.m_StartLine.m_Line.Length >= 6);
        Assert.NotNull(map.m_OpeningCamera);

        Vector3? before = null;
        foreach (var wave in map.m_WaveSetups)
        {
            // Reading the fields by reflection means that a public field added to WaveSetup is
            // checked at once; only those whose names end in Prefab may be null.
            foreach (var field in typeof(WaveSetup).GetFields().Where(field => !field.Name.EndsWith("Prefab", StringComparison.Ordinal)))
                Assert.True(field.GetValue(wave) is not null, field.Name);
            var enemies = MstMapEnemy.instance.list.GroupBy(enemy => (enemy.mapId, enemy.wave)).Max(group => group.Count());
            Assert.True(wave.m_EnemyStartLine.m_Line.Length >= enemies);

            Node[] marks =
            [
                .. new[] { wave.m_PlayerPosition, wave.m_EnemyPosition }
                    .SelectMany(grid => new[] { grid.m_Line1, grid.m_Line2, grid.m_Line3, grid.m_Line4, grid.m_Line5 }).SelectMany(row => row),
                .. wave.m_EnemyStartLine.m_Line, .. wave.m_WinnersStage!.m_Line,
                wave.m_PlayerCenterStage.Node, wave.m_PlayerEscapePoint.Node, wave.m_EnemyCenterStage.Node, wave.m_EnemyEscapePoint.Node,
                .. wave.Node.GetAllInChildren<StageMoviePos>().Select(mark => mark.Node),
            ];
            // A mark lies on the ground if the nearest point of the navigation mesh is less than
            // 0.01 away.
            Assert.All(marks, mark => Assert.True(Vector3.Distance(mark.Position, ground.Nearest(mark.Position)!.Value) < 0.01f, mark.Name));

            var way = new List<Vector3>();
            // The way leads from the start line to the first wave's first mark, and from there to
            // the same mark of the next wave, so each stretch between waves is tried once.
            ground.FindPath(before ?? map.m_StartLine.m_Line[0].Position, marks[0].Position, way);
            Assert.NotEmpty(way);
            before = marks[0].Position;
        }
    }

    [Fact]
    public void NobodyIsSeenToAppear()
    {
        // Half the room a figure takes up sideways, so that not only its middle but also its edge
        // has to be out of the picture.
        const float Reach = 0.6f;

        var eye = BattleMarks.Eye();
        foreach (var wave in BattleMarks.Build(Enum.GetValues<Approach>()).Get<Map>()!.m_WaveSetups)
        {
            var path = ((CFPathCamera)wave.m_WaveCamera!).m_CameraPath!;
            path.SetCurve();
            // The party waits at the edge of the field, everybody in their own row.
            var edge = wave.m_PlayerEscapePoint.Node.Position;
            var waiting = new[] { wave.m_PlayerPosition.m_Line1, wave.m_PlayerPosition.m_Line2 }.SelectMany(row => row).Select(mark => edge with { Z = mark.Position.Z });
            foreach (var seconds in new[] { 0, 0.9f, 1.8f })
            {
                path.SumCameraPath(seconds, out var view);
                (eye.Position, eye.Rotation) = (view.Anchor, Maths.LookRotation(view.Direction, view.Up, Quaternion.Identity));
                // Enemies must be beyond the right edge of the picture and the waiting party
                // beyond the left one, at each of the three moments of the camera's path.
                Assert.All(wave.m_EnemyStartLine.m_Line.Select(mark => mark.Position), place => Assert.True(X(place - new Vector3(Reach, 0, 0)) > Screen.Width, $"{place}"));
                Assert.All(waiting, place => Assert.True(X(place + new Vector3(Reach, 0, 0)) < 0, $"{place}"));
            }
        }

        // Reads the camera as it stands now, so the eye has to be moved before places are asked
        // for.
        float X(Vector3 place) => eye.Get<Camera>()!.WorldToScreen(place).X;
    }

    /// <summary>Else bars pile up, and nobody knows whose is whose.</summary>
    [Fact]
    public void OverEveryHeadIsRoomForALifeBar()
    {
        const float Size = 1.3f, Width = 110, Height = 30;

        var camera = BattleMarks.Eye().Get<Camera>()!;
        var (wave, formation) = (BattleMarks.Build().Get<Map>()!.m_WaveSetups[0], MstFormation.instance.list[0]);
        int[] places = [0, 1, 2, 3, 5];
        foreach (var side in new[] { wave.m_PlayerPosition, wave.m_EnemyPosition })
        {
            var heads = places.Select(place => side.GetPos(BattleStartManager.GetFormationX(formation, place), BattleStartManager.GetFormationZ(formation, place))!)
                .Select(mark => camera.WorldToScreen(mark.Position + new Vector3(0, Size, 0))).ToArray();
            // Skipping the heads already seen compares each pair once. Bars collide only if they
            // are close both ways: 50 across and 20 down fails, 50 across and 40 down passes.
            foreach (var (i, one) in heads.Index())
                Assert.All(heads.Skip(i + 1), other => Assert.True(Math.Abs(one.X - other.X) > Width || Math.Abs(one.Y - other.Y) > Height, $"{one} {other}"));
        }
    }

    [Fact]
    public void LightsShineTheMoreTheBetterThePictureMayBe()
    {
        var (glows, lanterns) = (new List<float>(), new List<bool>());
        foreach (var quality in new[] { 0, 1, 2 })
        {
            GameOptionManager.GameQuality = quality;
            var scene = MapBundles.Build(1).ToArray();
            // Glow and lanterns are read only after a step has run on the new scene, and another
            // step follows its destruction before the next quality is set.
            Runtime.Step(0.1);
            glows.Add(PostProcessVolume.Current?.Glow ?? 0);
            lanterns.Add(scene[1].GetInChildren<ProjectionTexture>() is not null);
            foreach (var node in scene) node.Destroy();
            Runtime.Step(0.1);
        }

        Assert.Equal(0, glows[0]);
        Assert.True(glows[1] > 0 && glows[2] > glows[1]);
        // The lanterns' light on ground and figures costs time with each pixel, so only the highest quality has it.
        Assert.Equal([false, false, true], lanterns);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(9)]
    public void WhoStandsInAPoolDrawsRingsAndLightsDriftBy(int model)
    {
        var scene = MapBundles.Build(model).ToArray();
        var (marks, field) = (scene[0].Get<Map>()!.m_WaveSetups[0], scene[^1].Get<SurroundingsInSight>()!.m_Fields[0]);
        var stream = field.GetInChildren<GameObjectScroll>()!.Node;
        foreach (var side in new[] { marks.m_PlayerPosition, marks.m_EnemyPosition })
        {
            Node[] guests =
            [
                .. side.m_Line1.Concat(side.m_Line2).Select(mark => new Node("Guest")
                {
                    LocalPosition = mark.Position,
                    Components = { new CapsuleCollider { Radius = 0.15f, Height = 0.4f } },
                }),
            ];
            Runtime.Step(0.1);
            Assert.NotEmpty(Rings());
            foreach (var guest in guests) guest.Destroy();
            // Three seconds without guests must be enough for the last rings to go, so those seen
            // on the second side are its own.
            for (var i = 0; i < 30; i++) Runtime.Step(0.1);
            Assert.Empty(Rings());
        }

        Assert.InRange(stream.LocalPosition.X, 0.3f, 1);

        static IEnumerable<Node> Rings() => Scenes.Active.Roots.Where(node => node.Name == "Ring");
    }

    /// <summary>From below one would see the sky through it: what looks away is not drawn.</summary>
    [Fact]
    public void WhoStandsBelowAnOpenRoofSeesBoards()
    {
        var arena = MapBundles.Build(7).Last().Get<SurroundingsInSight>()!.m_Fields[0];
        var mesh = arena.Children.Single(thing => thing.Name == "Solids").Get<MeshRenderer>()!.Mesh!;
        // Triangles are kept if they hang higher than 4 and face down. The cross product of two
        // edges tells the facing: (0, 5, 0), (1, 5, 0), (0, 5, 1) gives a Y of -1 and counts as a
        // board.
        var boards = mesh.SubMeshes[0].Chunk(3).Select(corners => Array.ConvertAll(corners, corner => mesh.Positions[corner]))
            .Where(corners => corners.All(corner => corner.Y > 4) && Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]).Y < 0).ToArray();
        Assert.All([new Vector2(-2.5f, 12.6f), new(0, 11.6f), new(2.5f, 13.6f)], place => Assert.Contains(boards, corners => Contains(corners, place)));

        static bool Contains(Vector3[] corners, Vector2 place)
        {
            var sides = corners.Select((corner, i) => Side(corner, corners[(i + 1) % 3], place)).ToArray();
            // Inside means on the same side of all three edges, whichever way the corners run; a
            // place on an edge counts too.
            return sides.All(side => side >= 0) || sides.All(side => side <= 0);
        }

        // Seen from above: the Y of place is compared with the Z of the corners. The sign tells
        // the side of the edge, and 0 lies on its line.
        static float Side(Vector3 from, Vector3 to, Vector2 place) => (to.X - from.X) * (place.Y - from.Z) - (to.Z - from.Z) * (place.X - from.X);
    }

    static void AssertCheap(string name, Node field)
    {
        const int Triangles = 12_000, Draws = 20, Pixels = 512 * 512;

        // Counts inactive things as well, since fields out of sight are switched off but cost as
        // much once they are shown.
        var things = field.GetAllInChildren<MeshRenderer>(includeInactive: true);
        var count = things.Sum(thing => thing.Mesh!.SubMeshes.Sum(part => part.Length / 3));
        Assert.True(count <= Triangles, $"{name} has {count} triangles.");
        // One draw is left for the sky.
        Assert.InRange(things.Count, 4, Draws - 1);
        Assert.All(things.Select(thing => thing.Materials[0]!.MainTexture!), picture => Assert.InRange(picture.Width * picture.Height, 1, Pixels));
    }
}
