/*
 * Sets up a small stage and plays the given skill on it, in step with a slider. `Build` gives the
 * nodes and puts this component on one of them; once started, it hands the skill and its line-up
 * to `TimelineBridge`. From then on time flows one way: a frame or the user's hand moves the
 * slider, its change calls `Show`, and `Show` sets the director.
 */
namespace Tomoshibi.Gallery;

/// <summary>A lantern keeper and three moths, and the director that their skill plays on.</summary>
sealed class SkillStage(Timeline skill) : Component
{
    readonly Director _director = new();
    readonly Puppet _keeper = new(Page.Lamp, new(-3.5f, 0, 0), 90);
    readonly Puppet[] _moths = [new(Page.Dusk, new(2.5f, 0, -1.2f), -90), new(Page.Dusk, new(3.4f, 0, 0.4f), -90), new(Page.Dusk, new(2.5f, 0, 2), -90)];
    bool _isPlaying = true;

    /// <summary>
    /// Must be set before the component starts, since `OnStarted` subscribes to it.
    /// </summary>
    public Slider? Slider;

    public IEnumerable<Node> Build()
    {
        var ground = Blocks.Block(new(0.42f, 0.5f, 0.44f), 0, new(0, -0.1f, 0), new(14, 0.2f, 8));
        return
        [
            ground,
            new Node("Camera")
            {
                LocalPosition = new(0, 4.6f, -9.5f),
                LocalEulerAngles = new(26, 0, 0),
                Tag = "MainCamera",
                Components = { new Camera { Background = new(0.2f, 0.23f, 0.33f), FieldOfView = 42, Viewport = new(0, 304 / 720f, 1, 416 / 720f) } },
            },
            _keeper.Node,
            .. _moths.Select(moth => moth.Node),
            new Node("Stage") { Components = { _director, new TimelineBridge { mainPlayableDirector = _director }, this } },
        ];
    }

    public void TogglePlay() => _isPlaying = !_isPlaying;

    protected override void OnStarted()
    {
        _keeper.Targets = _moths;
        Slider!.Changed.Add(Show);
        // The three target lists go by the same moths in the same order, so the flags leave the
        // first moth out of the involved ones, though it is the main target.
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

        // Moves the slider rather than the director, so that both keep the same time. Past the end
        // it starts over: with a duration of 5, 4.99 + 0.02 gives 0.
        var time = (float)_director.Time + Time.Delta;
        Slider!.Value = time < skill.Duration ? time : 0;
    }

    void Show(float time)
    {
        // Setting the time comes first, as `Evaluate` poses the stage for the time the director
        // then has.
        _director.Time = time;
        _director.Evaluate();
    }
}
