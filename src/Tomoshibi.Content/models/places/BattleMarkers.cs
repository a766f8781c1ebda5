/*
 * Builds the node tree of a battlefield: ground, start line, opening flight and a setup for each
 * wave. Build calls Wave for each index, and Wave gives its middle to the builders below, which
 * mirror places by side: -1 is the party, 1 the enemy. Builders of lines, marks and cameras return
 * a component that already sits on its node. It is used twice, as a reference in Map or WaveSetup
 * and, through its Node, as a child in the tree, so a new marker has to be entered in both.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Models;

/// <summary>
/// Marks a place out for battles: where everybody stands, comes from and is filmed. Metres, x to the right, z away from the
/// wide camera. The party fights from the left; each wave lies further back than the one before.
/// </summary>
public static class BattleMarkers
{
    /// <summary>How much further back the next wave is.</summary>
    public const float WaveDepth = 16;

    const int Columns = 3;
    /// <summary>
    /// Grid fills m_Line1 to m_Line5 by index: with fewer rows it would fail, and with more the
    /// further rows would stand in the tree but in no line.
    /// </summary>
    const int Rows = 5;

    /// <summary>Places on the lines on which units wait and line up.</summary>
    const int LinePlaces = 6;

    /// <summary>Beside the picture.</summary>
    const float OffStage = 13;

    const float OpeningTime = 2.6f;
    const float WaveCameraTime = 1.2f;

    /// <summary>
    /// Told from the middle of a wave; Moved carries it to the wave that is filmed.
    /// </summary>
    static readonly CameraView s_wide = new(new(0, 3.9f, -16.5f), new(0, 2.45f, 2), Vector3.UnitY, 27.5f);

    /// <summary>
    /// With zero waves, line, opening flight and a strip of ground remain; a negative number makes
    /// Enumerable.Range throw.
    /// </summary>
    public static Node Build(int waves)
    {
        // The same object goes to the query and into the node's components, so both work on one
        // ground.
        var navigation = new MapNavMesh { m_NavMeshData = Ground(waves) };
        var map = new Map
        {
            m_NavQuery = new MapNavMeshQuery { m_MapNavMesh = navigation },
            m_StartLine = Line("StartLine", -1, Vector3.Zero),
            m_WaveSetups = [.. Enumerable.Range(0, waves).Select(Wave)],
            m_OpeningCamera = Flight("OpeningCamera", OpeningTime,
                new(new(4, 9, -24), new(0, 4, 10), Vector3.UnitY, 34), new(new(-4, 2.4f, -9), new(-OffStage + 2, 1, 1), Vector3.UnitY, 32)),
        };
        return new Node("Field")
        {
            Components = { navigation, map.m_NavQuery, map },
            Children = { map.m_StartLine.Node, map.m_OpeningCamera.Node, Group("Waves", map.m_WaveSetups.Select(wave => wave.Node)) },
        };
    }

    /// <summary>
    /// The index counts from zero, the node's name from one. Index 2 gives "Wave3" with its middle
    /// at z = 32. The party has places of its own in each wave, so it moves along with the enemy.
    /// </summary>
    static WaveSetup Wave(int index)
    {
        var middle = new Vector3(0, 0, index * WaveDepth);
        var wave = new WaveSetup
        {
            m_PlayerPosition = Grid("PlayerPosition", -1, middle),
            m_PlayerFrontLine = Front("PlayerFrontLine", -1, middle),
            m_PlayerCenterStage = Mark("PlayerCenterStage", new StageCenter(), -1, middle, 4.4f),
            m_PlayerEscapePoint = Mark("PlayerEscapePoint", new StagePoint(), -1, middle, OffStage),
            m_EnemyDelay = 0.2f,
            m_EnemyPosition = Grid("EnemyPosition", 1, middle),
            m_EnemyFrontLine = Front("EnemyFrontLine", 1, middle),
            m_EnemyCenterStage = Mark("EnemyCenterStage", new StageCenter(), 1, middle, 4.4f),
            m_EnemyEscapePoint = Mark("EnemyEscapePoint", new StagePoint(), 1, middle, OffStage),
            m_EnemyStartLine = Line("EnemyStartLine", 1, middle),
            m_WaveCamera = Flight("WaveCamera", WaveCameraTime, Moved(s_wide with { Anchor = s_wide.Anchor + new Vector3(-2, 0.4f, -3) }, middle), Moved(s_wide, middle)),
            m_WinnersStage = Winners(middle),
            m_WinnersCamera = Flight("WinnersCamera", 4,
                Moved(new(new(-1.6f, 1.2f, -7), new(0, 1.1f, 0), Vector3.UnitY, 32), middle),
                Moved(new(new(0.6f, 1.5f, -6), new(0, 1.1f, 0), Vector3.UnitY, 32), middle)),
        };
        // Get returns the very setup that was put in above; by now it has its node, which Build
        // needs for the tree.
        return new Node($"Wave{index + 1}")
        {
            Components = { wave },
            Children =
            {
                wave.m_PlayerPosition.Node, wave.m_PlayerFrontLine.Node, wave.m_PlayerCenterStage.Node, wave.m_PlayerEscapePoint.Node,
                wave.m_EnemyPosition.Node, wave.m_EnemyFrontLine.Node, wave.m_EnemyCenterStage.Node, wave.m_EnemyEscapePoint.Node,
                wave.m_EnemyStartLine.Node, wave.m_WaveCamera.Node, wave.m_WinnersStage.Node, wave.m_WinnersCamera.Node,
            },
        }.Get<WaveSetup>()!;
    }

    /// <summary>Rows lie behind each other as seen from the enemy, columns from the camera. None hides another.</summary>
    static StageGrid Grid(string name, int side, Vector3 middle)
    {
        // For the enemy, "1-1" lies at x = 2.5, z = -1.7 and "5-3" at x = 11.1, z = 2.7 from the
        // middle; the party has the same with x negated. The 0.3 per column shifts places sideways
        // so that they don't line up in depth. ToArray matters: rows is read twice, and a lazy
        // query would make other nodes for the tree than for the lines.
        var rows = Enumerable.Range(0, Rows).Select(row => Enumerable.Range(0, Columns)
            .Select(column => Marker($"{row + 1}-{column + 1}", side, middle + new Vector3(side * (2.5f + 2 * row + 0.3f * column), 0, -1.7f + 2.2f * column)))
            .ToArray()).ToArray();
        var grid = new StageGrid { m_Line1 = rows[0], m_Line2 = rows[1], m_Line3 = rows[2], m_Line4 = rows[3], m_Line5 = rows[4] };
        return Group(name, rows.SelectMany(row => row)).Add(grid);
    }

    /// <summary>Where a side waits beside the picture.</summary>
    static StageLine Line(string name, int side, Vector3 middle) => Row(name, Enumerable.Range(0, LinePlaces)
        .Select(place => Marker($"{place + 1}", side, middle + new Vector3(side * (OffStage - 1 + place % 2), 0, -2 + 0.9f * place))));

    /// <summary>The winners look at the camera.</summary>
    static StageLine Winners(Vector3 middle) => Row("WinnersStage", Enumerable.Range(0, LinePlaces).Select(place => new Node($"{place + 1}")
    {
        LocalPosition = middle + new Vector3(-2.75f + 1.1f * place, 0, place % 2 * 0.5f),
        LocalRotation = Facing(-Vector3.UnitZ),
    }));

    static StageLine Row(string name, IEnumerable<Node> places)
    {
        // Read into the line first, because places makes new nodes each time it is gone through.
        // The group then takes its children from the line, so both hold the same nodes.
        var line = new StageLine { m_Line = [.. places] };
        return Group(name, line.m_Line).Add(line);
    }

    static FrontLine Front(string name, int side, Vector3 middle)
    {
        // Runs in depth from 5 before the middle to 5 behind it, 1.5 from the centre on its own
        // side and thus before the first row at 2.5.
        var line = new FrontLine
        {
            m_Pos1 = Marker("Near", side, middle + new Vector3(side * 1.5f, 0, -5)),
            m_Pos2 = Marker("Far", side, middle + new Vector3(side * 1.5f, 0, 5)),
        };
        return Group(name, [line.m_Pos1, line.m_Pos2]).Add(line);
    }

    /// <summary>
    /// The depth of 0.5 is that of the middle column in Grid, -1.7 + 2.2.
    /// </summary>
    static T Mark<T>(string name, T mark, int side, Vector3 middle, float distance) where T : Component =>
        Marker(name, side, middle + new Vector3(side * distance, 0, 0.5f)).Add(mark);

    /// <summary>A place from which one looks at the other side.</summary>
    static Node Marker(string name, int side, Vector3 place) =>
        new(name) { LocalPosition = place, LocalRotation = Facing(new(-side, 0, 0)) };

    /// <summary>
    /// Markers pass (-side, 0, 0), so the party, at side -1, looks to the right and the enemy to
    /// the left.
    /// </summary>
    static Quaternion Facing(Vector3 direction) => Maths.LookRotation(direction, Vector3.UnitY, Quaternion.Identity);

    /// <summary>
    /// One stretch that goes evenly from the first view to the second in the given seconds. Of each
    /// view, the place, the focus and the Fov are handed on.
    /// </summary>
    static CFPathCamera Flight(string name, float seconds, CameraView from, CameraView to)
    {
        PathCameraAnchor[] anchors = [Anchor(from), Anchor(to)];
        PathCameraFocus[] focuses = [Focus(from), Focus(to)];
        var path = new PathCamera { m_Nodes = [new() { m_Duration = seconds, m_DurationCurve = new(new(0, 0), new(1, 1)), m_Anchor = anchors, m_Focus = focuses }] };
        var shot = new CFPathCamera { m_CameraPath = path, m_PositionReset = true, m_FlipTheEnemySideAxisLeftAndRight = false };
        return new Node(name)
        {
            Components = { path, shot },
            Children = { anchors[0].Node, anchors[1].Node, focuses[0].Node, focuses[1].Node },
        }.Get<CFPathCamera>()!;

        static PathCameraAnchor Anchor(CameraView view) => new Node("Anchor") { LocalPosition = view.Anchor }.Add(new PathCameraAnchor());

        static PathCameraFocus Focus(CameraView view) => new Node("Focus") { LocalPosition = view.Focus }.Add(new PathCameraFocus { m_FOV = view.Fov });
    }

    /// <summary>
    /// Place and focus shift by the same way, so the direction of the view stays as it is.
    /// </summary>
    static CameraView Moved(CameraView view, Vector3 way) => view with { Anchor = view.Anchor + way, Focus = view.Focus + way };

    /// <summary>
    /// Groups get no position of their own, and neither do waves and flights. Children are placed
    /// from the middle of the field, wave depth included; moving a wave's node as well would count
    /// that depth twice.
    /// </summary>
    static Node Group(string name, IEnumerable<Node> children)
    {
        var group = new Node(name);
        foreach (var child in children) group.Children.Add(child);
        return group;
    }

    static byte[] Ground(int waves)
    {
        // From 9 before the first wave's middle to one WaveDepth behind the last: three waves
        // reach z = 48, with the last middle at 32. To the sides it goes 2 past OffStage, to 15,
        // so that waiting lines and escape points at up to 13 still lie on it.
        var (near, far) = (-9f, waves * WaveDepth);
        var ground = new NavMeshBuilder();
        ground.Add([new(-OffStage - 2, 0, near), new(-OffStage - 2, 0, far), new(OffStage + 2, 0, far), new(OffStage + 2, 0, near)]);
        return ground.ToArray();
    }
}
