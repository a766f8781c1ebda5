namespace Tomoshibi;

/// <summary>Leads people through a map, with a camera beside them: along its way to the end, or to a place on it where they stay.</summary>
public sealed class ExpeditionUnitController : Component
{
    const float Apart = -3000;
    const float ActionTiming = 3;
    const float TrainingTime = 16;

    // The camera and its aim, seen from the walker: a little ahead of them, where there is more to see.
    static readonly Vector3 s_eye = new(0.8f, 1.9f, -7.4f);
    static readonly Vector3 s_aim = new(0.8f, 1.25f, 0);

    /// <summary>The height that the texts at the foot take up in pictures of any size: in a small one, people walk further up.</summary>
    const float Words = 108;

    /// <summary>Called at the end of the way, or of the training.</summary>
    public Action OnDestinationArrival = null!;

    readonly PositionNode<Vector3> _way = new();
    Node _walker = null!;
    Node _eye = null!;
    Node? _landscape;
    ExpeditionMap? _map;
    UnitControllerPose? _agent;
    bool _isWalking;
    float _time;
    float _sinceAction;

    /// <summary>Brings the people who walk through the map.</summary>
    public UnitModelManager Manager => Node.Get<UnitModelManager>()!;

    /// <summary>A stage far from everything else, filmed into that picture.</summary>
    public static ExpeditionUnitController Build(RenderTexture picture)
    {
        var walker = new Node("Walker");
        var eye = new Node("Eye")
        {
            LocalRotation = Maths.LookRotation(s_aim - s_eye - Vector3.UnitY * (Words / picture.Height), Vector3.UnitY, Quaternion.Identity),
            Components =
            {
                new Camera
                {
                    Target = picture, Clear = ClearMode.Sky, LayerMask = LayerSettings.Unit_Mask | LayerSettings.MapField_Mask, FieldOfView = 27, Depth = -10,
                },
            },
        };
        var controller = new ExpeditionUnitController { _walker = walker, _eye = eye };
        return new Node("Expedition")
        {
            LocalPosition = new(Apart, 0, 0), Components = { new UnitModelManager { ModelRoot = walker, TapUnitAction = false }, controller }, Children = { walker, eye },
        }.Get<ExpeditionUnitController>()!;
    }

    public void SetMap(Node template)
    {
        _landscape.Destroy();
        _landscape = template.Copy(Node);
        _map = _landscape.Get<ExpeditionMap>();
        Stand(turn: 0);
    }

    /// <summary>Somebody sets out from the start of the way.</summary>
    public void MoveStart(UnitControllerPose agent)
    {
        Begin(agent, "walk");
        if (_map is not { NodePositions.Length: > 1 }) return;

        _isWalking = true;
        _way.Set(_map.NodePositions);
        _walker.LocalPosition = _way.StartPos;
        RotationAgent();
        Follow();
    }

    /// <summary>Somebody practises in the middle of the way.</summary>
    public void Train(UnitControllerPose agent)
    {
        Begin(agent, "idle");
        Stand(turn: 90);
    }

    /// <summary>Somebody is back, and turns round to who meets them.</summary>
    public void Return(UnitControllerPose agent)
    {
        Begin(agent, "celebration");
        Stand(turn: 165);
        _agent = null;
    }

    protected override void OnFrame()
    {
        if (!_agent.Alive() || _map is null) return;

        if (_isWalking) Walk(_map.MoveSpeed * Time.Delta);
        else Practise();
    }

    protected override void OnDestroyed() => Surroundings.Reset();

    void Begin(UnitControllerPose agent, string motion)
    {
        (_agent, _isWalking, _time, _sinceAction) = (agent, false, 0, 0);
        agent.PlayMotion(motion, autoIdle: false, autoRotate: false, 0, singleMotion: false);
    }

    void Stand(float turn)
    {
        _walker.LocalPosition = _map is { NodePositions: { Length: > 0 } way } ? way[way.Length / 2] : Vector3.Zero;
        _walker.LocalEulerAngles = new(0, turn, 0);
        Follow();
    }

    void Walk(float step)
    {
        var way = _way.TargetPos - _walker.LocalPosition;
        if (way.Length() > step)
        {
            _walker.LocalPosition += Vector3.Normalize(way) * step;
        }
        else
        {
            _walker.LocalPosition += way;
            if (_way.Next() == _way.EndPos) Arrive();
            else RotationAgent();
        }

        Follow();
    }

    void Practise()
    {
        _time += Time.Delta;
        _sinceAction += Time.Delta;
        if (_time > TrainingTime)
        {
            Arrive();
        }
        else if (_sinceAction > ActionTiming)
        {
            _sinceAction = 0;
            _agent!.PlayMotion("attack", autoIdle: true, autoRotate: false, 0.2f, singleMotion: false);
        }
    }

    void Arrive()
    {
        (_agent, _isWalking) = (null, false);
        OnDestinationArrival();
    }

    void RotationAgent()
    {
        var way = _way.TargetPos - _walker.LocalPosition;
        _walker.LocalRotation = Maths.LookRotation(way with { Y = 0 }, Vector3.UnitY, _walker.LocalRotation);
    }

    void Follow() => _eye.LocalPosition = _walker.LocalPosition + s_eye;
}
