namespace Tomoshibi;

/// <summary>
/// The body of a battle unit: it stands, walks and takes hits on the map, and skills can move it. A unit's further bodies
/// are such bodies alone.
/// </summary>
public partial class UnitControllerBridge : UnitControllerBase
{
    /// <summary>What is seen of the unit's buffs, by ascending number.</summary>
    private protected readonly List<BuffEffect> m_CurrentBuffEffect = [];

    private protected Node? m_CurrentSkillDome;
    bool m_CurrentBuffEffectForceOff;
    bool m_CurrentBuffEffectInvisible;
    CameraController? _rig;
    float _clearOfLens = 1;

    /// <summary>The effects of the unit's death, while they run.</summary>
    public Routine? DeadEffectCoroutine { get; set; }

    public Routine? nowDeadEffectCoroutine => DeadEffectCoroutine;

    /// <summary>The unit coming in, when it was brought back to life.</summary>
    public Routine? FadeingEffectCoroutine { get; set; }

    /// <summary>Builds one of a unit's further bodies. Fighters have their own way.</summary>
    public void Initialize(Node _model, Node[] _clothes, bool reverse, UnitDatabase.Unit _unit)
    {
        InstantiateModel(_model, null, null, null, null, _clothes, reverse, sizeScale: 1);
        BaseInitialize(_unit);
        state = State.Idle;
        XCrossFade(motionSet?.normal?.idle, 0.2f);
    }

    public override void EffectForceOff(bool f) => m_CurrentBuffEffectForceOff = f;

    /// <summary>Whether there is anything to be seen of it.</summary>
    public bool UnitVisible() => Opacity >= AlmostNothing;

    float Opacity => m_VisibleOverride * m_SheerOverride * m_AlphaOverride;

    protected override void OnShown()
    {
        _rig = CameraController.instance;
        _rig?.Moved += StepOutOfLens;
    }

    protected override void OnHidden() => _rig?.Moved -= StepOutOfLens;

    protected override void OnFrame()
    {
        FadeBlowLight();
        var isSeen = Show();
        if (isSeen) UpdateAura();

        // During a skill, the effects of buffs would cover the faces that its camera films.
        ShowBuffEffects(isSeen && !m_CurrentBuffEffectForceOff && !TimelineBridge.IsPlaying);
        UpdateBlinking();
    }

    protected override void OnLateFrame()
    {
        FollowFlatBase();
        BlendRelaxedIdle();
        TurnHeadToCamera();
    }

    /// <summary>Fades the unit while it stands right before the lens, where it would hide all else.</summary>
    void StepOutOfLens()
    {
        // Metres from somebody as tall as people. Who is smaller covers less, and is filmed from nearer.
        const float Gone = 1.5f, Whole = 2, People = 1.2f;

        var way = _rig!.CurrentCamera()!.Node.Position - Node.Position;
        var distance = new Vector2(way.X, way.Z).Length() / Math.Clamp(modelSize / People, 0.1f, 1);
        var clear = Math.Clamp((distance - Gone) / (Whole - Gone), 0, 1);
        if (clear == _clearOfLens) return;

        _clearOfLens = clear;
        Show();
    }

    bool Show() => UpdateLook(Math.Min(Opacity, 1) * _clearOfLens);

    /// <summary>Hides a new buff effect while the others are hidden, unless the playing skill has just brought it.</summary>
    private protected void MatchBuffEffects(BuffEffect effect)
    {
        var isBrought = TimelineBridge.IsPlaying && UnitVisible() && !m_CurrentBuffEffectForceOff;
        if (m_CurrentBuffEffectInvisible && !isBrought) ShowBuffEffect(effect, false);
    }

    void ShowBuffEffects(bool isShown)
    {
        if (isShown != m_CurrentBuffEffectInvisible) return;

        m_CurrentBuffEffectInvisible = !isShown;
        foreach (var effect in m_CurrentBuffEffect) ShowBuffEffect(effect, isShown);
    }

    // They run on while nothing is seen of them.
    static void ShowBuffEffect(BuffEffect effect, bool isShown)
    {
        foreach (var part in (ReadOnlySpan<Node?>)[effect.effect, effect.effect2])
        {
            if (!part.Alive()) continue;

            foreach (var renderer in part.GetAllInChildren<Renderer>(includeInactive: true))
            {
                var disabler = renderer.Node.Get<RenderDisabler>();
                if (isShown) disabler.Destroy();
                else if (disabler is null) renderer.Node.Add<RenderDisabler>();
            }
        }
    }
}
