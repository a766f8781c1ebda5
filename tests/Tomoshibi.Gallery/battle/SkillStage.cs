/*
 * Puts the puppets, ground and camera into the scene and plays the given skill on them. Time takes
 * a single path: OnFrame only moves the slider, the slider's Changed calls Show, and Show sets the
 * director's time and evaluates it. A drag by hand goes the same way, so the two cannot disagree.
 * Build must be called and Slider set before the component starts.
 */
namespace Tomoshibi.Gallery;

/// <summary>A lantern keeper and three moths, and the director that their skill plays on.</summary>
sealed class SkillStage(Timeline skill) : Component
{
    readonly Director _director = new();
    readonly Puppet _keeper = new(Page.Lamp, new(-3.5f, 0, 0), 90);
    readonly Puppet[] _moths =
        [new(Page.Dusk, new(2.5f, 0, -1.2f), -90), new(Page.Dusk, new(3.4f, 0, 0.4f), -90), new(Page.Dusk, new(2.5f, 0, 2), -90)];
    readonly Puppet _firefly = new(Page.Lamp, new(-4.6f, 1, -0.8f), 90, size: 0.4f);
    readonly Node _pivot = new("Pivot");
    /// <summary>
    /// Leaves the lower 304 of 720 free for the panel with the tracks.
    /// </summary>
    readonly Camera _camera = new() { Background = new(0.2f, 0.23f, 0.33f), Viewport = new(0, 304 / 720f, 1, 416 / 720f) };
    bool _isPlaying = true;

    readonly CFFixedPointCamera _overview = new()
    {
        m_Anchor = new Node("Overview") { LocalPosition = new(0, 3.6f, -9) }.Add<PathCameraAnchor>(),
        m_Focus = new Node("Middle") { LocalPosition = new(0, 0.4f, 0) }.Add(new PathCameraFocus { m_FOV = 36 }),
    };

    public Slider? Slider;

    public IEnumerable<Node> Build()
    {
        var ground = Blocks.Block(new(0.42f, 0.5f, 0.44f), 0, new(0, -0.1f, 0), new(14, 0.2f, 8));
        _pivot.Children.Add(new Node("Camera") { Components = { _camera } });
        return
        [
            ground,
            _pivot,
            _firefly.Node,
            _keeper.Node,
            .. _moths.Select(moth => moth.Node),
            new Node("Stage") { Components = { _director, _overview, new TimelineBridge { mainPlayableDirector = _director }, this } },
        ];
    }

    /// <summary>
    /// Stops only the advance in OnFrame; the slider can still be dragged while paused.
    /// </summary>
    public void TogglePlay() => _isPlaying = !_isPlaying;

    protected override void OnStarted()
    {
        // The puppets' relations and the editor cameras are set before Play, which starts the
        // skill that uses them.
        _keeper.Targets = _moths;
        _keeper.subUnits = [_firefly];
        TimelineBridge.SetEditorCamera(_camera);
        TimelineBridge.SetEditorCameraPivot(_pivot);
        TimelineBridge.SetDefaultEditorCamera(_overview);
        _overview.DirectCamera(Matrix4x4.Identity, _pivot, _camera, true, 0);
        Slider!.Changed.Add(Show);
        // The three flags stand in the order of the moths, so the first is not involved. The
        // posture is taken now, while the puppets still stand where they began.
        TimelineBridge.Play(skill, new TimelineBaseUnitLineUp
        {
            playerSide = true,
            ownerUnit = _keeper,
            unit = _keeper,
            playerUnits = [_keeper],
            enemyUnits = _moths,
            targetUnits = _moths,
            involvedTargetUnits = [false, true, true],
            attackPosture = new()
            {
                basePosition = _keeper.Node.Position,
                baseForward = _keeper.Node.Forward,
                baseRotation = _keeper.Node.Rotation,
                baseModelSize = 1,
                targetCenter = _moths[1].Node.Position,
                mainTargetPosition = _moths[0].Node.Position,
                mainTargetForward = _moths[0].Node.Forward,
                mainTargetModelSize = 1.4f,
            },
        });
    }

    protected override void OnFrame()
    {
        if (!_isPlaying) return;

        // Goes on from the director's time, so playing resumes wherever a drag left it. At or past
        // the end it starts again from 0: 4.99 + 0.03 is over 5.
        var time = (float)_director.Time + Time.Delta;
        Slider!.Value = time < skill.Duration ? time : 0;
    }

    void Show(float time)
    {
        _director.Time = time;
        _director.Evaluate();
    }
}
