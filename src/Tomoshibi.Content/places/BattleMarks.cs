using Tomoshibi.Engine;

namespace Tomoshibi.Content.Places;

/// <summary>
/// Marks where everybody stands in a battle, and from where it is seen. Metres; each wave has a field of its own, to the right
/// of the one before, with the company on the left and its enemies on the right.
/// </summary>
static class BattleMarks
{
    /// <summary>From the middle of one wave's field to that of the next.</summary>
    public const float WavePitch = 60;

    const float FieldHalf = 11;
    const float FieldNear = -5;
    const float FieldFar = 7;
    const int Waves = 3;

    // Degrees.
    const float HeightOfView = 25;

    // The places of each row, from near to far, and how far they are from the middle. In the picture, near and far ones take turns
    // from the middle to the edge: so nobody hides another, and there is room over each head for the life bar and its signs.
    // The middle of the second row is for giants: they stand high above the first one, and would leave the picture further back.
    // Skills film their user from two metres in front: whoever stands closer in front of them is in the way.
    static readonly (float X, float Z)[][] s_rows =
    [
        [(3.2f, -1.8f), (1.6f, 1.2f), (2.9f, 4.9f)],
        [(5.15f, -1.8f), (3.8f, 1), (5.6f, 4.9f)],
        [(6, -1.8f), (5.3f, 1), (6.5f, 4.9f)],
        [(6.9f, -1.8f), (6.7f, 1), (7.4f, 4.9f)],
        [(7.8f, -1.8f), (7.9f, 1), (8.3f, 4.9f)],
    ];

    // Films let people pass behind those who speak, from left to right.
    static readonly (float X, float Z)[] s_passage = [(-10.4f, 5.9f), (-4.6f, 5.2f), (0.4f, 6.3f), (4.8f, 5.4f), (10.4f, 6.1f)];

    // Everybody's feet are above the overlay's controls.
    static readonly (Vector3 Eye, Vector3 Aim) s_wide = (new(0, 3.4f, -17.2f), new(0, 1.45f, 2));

    /// <summary>The fields' middles.</summary>
    public static Vector3[] Middles { get; } = [.. Enumerable.Range(0, Waves).Select(MiddleOf)];

    static Vector3 MiddleOf(int wave) => new(wave * WavePitch, 0, 0);

    /// <summary>A camera that sees a field as the battle's wide view does.</summary>
    public static Node Eye() => new("Eye")
    {
        LocalPosition = s_wide.Eye,
        LocalRotation = Maths.LookRotation(s_wide.Aim - s_wide.Eye, Vector3.UnitY, Quaternion.Identity),
        Components = { new Camera { FieldOfView = HeightOfView, Clear = ClearMode.Sky } },
    };

    /// <summary>The map component with all its marks, as the root of a scene.</summary>
    public static Node Build() => Build(new Approach[Waves]);

    /// <param name="approaches">From where the enemies of each wave come.</param>
    public static Node Build(Approach[] approaches)
    {
        var query = new MapNavMeshQuery { m_MapNavMesh = new MapNavMesh { m_NavMeshData = Ground() } };
        var map = new Map { m_NavQuery = query, UseLightProbe = true };
        var root = new Node("Map") { Components = { query.m_MapNavMesh, query, map } };
        map.m_StartLine = Line(root, "Start", MiddleOf(0) + new Vector3(-FieldHalf + 1, 0, 0), Vector3.UnitX);
        map.m_OpeningCamera = Shot(root, "Opening", seconds: 2.5f, MiddleOf(0), (new(-2.4f, 1.3f, -5.5f), new(0.5f, 2.5f, 9)), s_wide);
        map.m_WaveSetups = [.. approaches.Select((approach, wave) => Wave(root, MiddleOf(wave), approach))];
        return root;
    }

    static WaveSetup Wave(Node root, Vector3 middle, Approach approach)
    {
        var node = new Node("Wave");
        root.Children.Add(node);
        foreach (var (x, z) in s_passage) Mark(node, "Passage", middle + new Vector3(x, 0, z), Vector3.UnitX).Add(new StageMoviePos());
        return node.Add(new WaveSetup
        {
            m_PlayerPosition = Grid(node, "Company", middle, -1),
            m_PlayerFrontLine = Front(node, middle, -1.4f),
            m_PlayerCenterStage = Mark(node, "Companion", middle + new Vector3(-6.6f, 0, 0.75f), Vector3.UnitX).Add(new StageCenter()),
            m_PlayerEscapePoint = Mark(node, "Reserve", middle + new Vector3(-FieldHalf + 0.5f, 0, 0), Vector3.UnitX).Add(new StagePoint()),
            m_EnemyPosition = Grid(node, "Enemies", middle, 1),
            m_EnemyFrontLine = Front(node, middle, 1.4f),
            m_EnemyCenterStage = Mark(node, "Enemy companion", middle + new Vector3(6.6f, 0, 0.75f), -Vector3.UnitX).Add(new StageCenter()),
            m_EnemyEscapePoint = Mark(node, "Way out", middle + new Vector3(FieldHalf - 0.5f, 0, 0), -Vector3.UnitX).Add(new StagePoint()),
            m_EnemyStartLine = approach switch
            {
                // They walk in round the picture's edge: out of it, nobody sees them appear.
                Approach.Front => Line(node, "Ambush", 8, i => middle + new Vector3(6 + 0.65f * i, 0, FieldNear + 0.1f), Vector3.UnitZ),
                Approach.Depth => Line(node, "Ambush", 8, i => middle + new Vector3(FieldHalf - 0.1f, 0, FieldFar - 0.1f - 0.25f * i), -Vector3.UnitX),
                _ => Line(node, "Ambush", middle + new Vector3(FieldHalf - 1, 0, 0), -Vector3.UnitX),
            },
            m_EnemyDelay = 0.3f,
            m_WaveCamera = Shot(node, "Wide", seconds: 1.8f, middle, FirstView(approach), s_wide),
            m_PlayerMeleeCamera = Standing(node, "Company's blows", middle),
            m_EnemyMeleeCamera = Standing(node, "Enemies' blows", middle),
            m_WinnersStage = Winners(node, middle),
            // In the end all of them are in the picture.
            m_WinnersCamera = Shot(node, "Winners' view", seconds: 4, middle, (new(1.6f, 1.4f, -8.4f), new(0, 0.95f, 0)), (new(-0.5f, 1.1f, -7), new(0, 0.9f, 0))),
        });
    }

    /// <summary>Each fits how the enemies come, and none looks so far aside that one would see anybody appear.</summary>
    static (Vector3 Eye, Vector3 Aim) FirstView(Approach approach) => approach switch
    {
        // Low over the ground that they are about to cross.
        Approach.Front => (new(3.2f, 1.3f, -14.5f), new(0.3f, 1.8f, 2)),
        // From above, over the field and far into the place, but not over the heads of those who run in.
        Approach.Depth => (new(0.8f, 5.2f, -16), new(0, 1.7f, 6)),
        // From the side, so that one sees how deep the place is.
        _ => (new(-3.5f, 2.7f, -15), new(0.5f, 1.7f, 2)),
    };

    static StageGrid Grid(Node parent, string name, Vector3 middle, int side)
    {
        var node = new Node(name);
        parent.Children.Add(node);
        var rows = Array.ConvertAll(s_rows, row => Array.ConvertAll(row, place =>
            Mark(node, "Place", middle + new Vector3(side * place.X, 0, place.Z), new(-side, 0, 0))));
        return node.Add(new StageGrid { m_Line1 = rows[0], m_Line2 = rows[1], m_Line3 = rows[2], m_Line4 = rows[3], m_Line5 = rows[4] });
    }

    static FrontLine Front(Node parent, Vector3 middle, float x)
    {
        var (near, far) = (Mark(parent, "Near", middle + new Vector3(x, 0, FieldNear), Vector3.UnitX), Mark(parent, "Far", middle + new Vector3(x, 0, FieldFar), Vector3.UnitX));
        return near.Add(new FrontLine { m_Pos1 = near, m_Pos2 = far });
    }

    static StageLine Line(Node parent, string name, Vector3 start, Vector3 forward) =>
        Line(parent, name, 8, i => start + new Vector3(0, 0, 0.8f * i - 2.2f), forward);

    /// <summary>Side by side around the field's middle, which the camera looks at.</summary>
    static StageLine Winners(Node parent, Vector3 middle)
    {
        const int Count = 5;

        return Line(parent, "Winners", Count, i => middle + new Vector3(1.05f * (i - Count / 2), 0, 0), -Vector3.UnitZ);
    }

    static StageLine Line(Node parent, string name, int count, Func<int, Vector3> placeOf, Vector3 forward)
    {
        var node = new Node(name);
        parent.Children.Add(node);
        return node.Add(new StageLine { m_Line = [.. Enumerable.Range(0, count).Select(i => Mark(node, "Place", placeOf(i), forward))] });
    }

    /// <summary>A flight from one view to another; eyes and aims are given from the field's middle.</summary>
    static CFPathCamera Shot(Node parent, string name, float seconds, Vector3 middle, (Vector3 Eye, Vector3 Aim) from, (Vector3 Eye, Vector3 Aim) to)
    {
        var path = Flight(parent, name, seconds, middle, from, to, HeightOfView);
        return path.Node.Add(new CFPathCamera { m_CameraPath = path, m_FlipTheEnemySideAxisLeftAndRight = false });
    }

    /// <summary>The way of a camera from one view to another.</summary>
    public static PathCamera Flight(
        Node parent, string name, float seconds, Vector3 middle, (Vector3 Eye, Vector3 Aim) from, (Vector3 Eye, Vector3 Aim) to, float heightOfView)
    {
        var node = new Node(name);
        parent.Children.Add(node);
        return node.Add(new PathCamera
        {
            m_Nodes = [new() { m_Duration = seconds, m_Anchor = [Eye(from.Eye), Eye(to.Eye)], m_Focus = [Aim(from.Aim), Aim(to.Aim)] }],
        });

        PathCameraAnchor Eye(Vector3 place) => Mark(node, "Eye", middle + place, Vector3.UnitZ).Add(new PathCameraAnchor());
        PathCameraFocus Aim(Vector3 place) => Mark(node, "Aim", middle + place, Vector3.UnitZ).Add(new PathCameraFocus { m_FOV = heightOfView });
    }

    /// <summary>A breath closer than the wide view, for as long as somebody strikes.</summary>
    static CFFixedPointCamera Standing(Node parent, string name, Vector3 middle)
    {
        var node = new Node(name);
        parent.Children.Add(node);
        return node.Add(new CFFixedPointCamera
        {
            m_Anchor = Mark(node, "Eye", middle + Vector3.Lerp(s_wide.Eye, s_wide.Aim, 0.05f), Vector3.UnitZ).Add(new PathCameraAnchor()),
            m_Focus = Mark(node, "Aim", middle + s_wide.Aim, Vector3.UnitZ).Add(new PathCameraFocus { m_FOV = HeightOfView }),
            m_SwingDeg = 0,
            m_PositionSmoothTime = 0.6f,
            m_RotateSmoothTime = 0.6f,
        });
    }

    /// <summary>A place, and where somebody looks who stands there.</summary>
    public static Node Mark(Node parent, string name, Vector3 place, Vector3 forward)
    {
        var node = new Node(name) { LocalPosition = place, LocalRotation = Maths.LookRotation(forward, Vector3.UnitY, Quaternion.Identity) };
        parent.Children.Add(node);
        return node;
    }

    /// <summary>The fields, and the way from each to the next.</summary>
    static byte[] Ground()
    {
        const float WayHalf = 2.5f;

        var ground = new NavMeshBuilder();
        for (var wave = 0; wave < Waves; wave++)
        {
            var x = MiddleOf(wave).X;
            Add(x - FieldHalf, x + FieldHalf, FieldNear, FieldFar);
            if (wave + 1 < Waves) Add(x + FieldHalf, x + WavePitch - FieldHalf, -WayHalf, WayHalf);
        }

        return ground.ToArray();

        void Add(float left, float right, float near, float far) =>
            ground.Add([new(left, 0, near), new(left, 0, far), new(right, 0, far), new(right, 0, near)]);
    }
}
