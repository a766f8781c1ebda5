namespace Tomoshibi;

/// <summary>
/// Plays skills outside of battles, to try them out: on a place to fight in, at chosen enemies, with their shots, domes and slow motion.
/// Only what belongs to a fight is missing, such as damage.
/// </summary>
public sealed partial class SkillTimelineSetter : Component
{
    /// <summary>The training ground.</summary>
    const int StageMap = 5;

    public Director _MainPlayableDirector = null!;

    /// <summary>Moved by the skill's shots. The camera below it shakes.</summary>
    public Node _MainCameraPivot = null!;

    public Camera _MainCamera = null!;
    public Node? _CutinRoot;
    public CutinList? _CutinList;

    /// <summary>Stands in for the battle's map; it comes with the first skill.</summary>
    public Node? _Ground;

    public WaveSetup? _WaveSetup;

    /// <summary>A scene that plays skills on the view that a battle would have.</summary>
    public static SkillTimelineSetter Build(Node view)
    {
        var (director, camera) = (new Director(), view.GetInChildren<FollowCamera>(includeInactive: true)!.Node);
        var (cutins, canvas) = (new CutinList { m_CutinPrefabs = [Templates.Build(SkillBandTemplate.Build)] }, new UINode("Cut-ins"));
        canvas.Add(new Canvas { SortingOrder = BandSigns.SortingOrder });
        var setter = new SkillTimelineSetter
        {
            _MainPlayableDirector = director, _MainCameraPivot = camera.Parent!, _MainCamera = camera.Get<Camera>()!, _CutinRoot = canvas, _CutinList = cutins,
        };
        return new Node("Skill preview") { Components = { setter, director, cutins, new SkillMovieController() }, Children = { canvas } }.Get<SkillTimelineSetter>()!;
    }

    /// <summary>Brings what is still missing of the stage and the enemies.</summary>
    public IEnumerator Prepare()
    {
        yield return BringStage();
        yield return BringEnemies();
    }

    /// <summary>Takes <see cref="PlayerUnit"/> to the stage, and brings it back when the skill is over.</summary>
    public IEnumerator Play(Timeline timeline)
    {
        if (PlayerUnit.OrNull() is not { } attacker || SkillMovieController.instance is not { Playing: false } movie) yield break;

        var home = (attacker.Node.Position, attacker.Node.Rotation);
        movie.Playing = true;
        try
        {
            yield return Prepare();
            ShowStage(true);
            var lineUp = LineUp(attacker);
            attacker.EnterTimeline(lineUp);
            TimelineBaseUnitLineUp.Bind(_MainPlayableDirector, lineUp);
            (_MainPlayableDirector.Asset, _MainPlayableDirector.Time) = (timeline, 0);
            _MainPlayableDirector.Play();
            yield return Wait.Until(() => !_MainPlayableDirector.IsPlaying);

            attacker.LeaveTimeline(lineUp);
        }
        finally
        {
            // Also when somebody leaves in the middle of it.
            movie.Playing = false;
            ShowStage(false);
            TimelineBaseUnitLineUp.Bind(_MainPlayableDirector, null);
            if (attacker.Alive()) (attacker.Node.Position, attacker.Node.Rotation) = home;
        }
    }

    /// <summary>As <see cref="TimelineBaseUnitLineUp.mapClosestPoint"/>: the ground is flat.</summary>
    public Vector3 MapClosestPoint(Vector3 point) => point with { Y = 0 };

    /// <summary>As <see cref="TimelineBaseUnitLineUp.mapVisible"/>.</summary>
    public bool MapVisible(bool visible, bool flatBase)
    {
        if (_Ground.Alive()) _Ground.Active = visible;
        return visible;
    }

    protected override void OnStarted() => (Time.VerticalSync, Time.TargetFrameRate, Time.Scale) = (false, 60, 1);

    protected override void OnLateFrame()
    {
        var director = _MainPlayableDirector;
        if (!director.IsPlaying) return;

        director.Time += Math.Min(Time.Delta, (float)(director.Duration - director.Time));
        director.Evaluate();
        if (director.Duration <= director.Time) director.Stop();
    }

    IEnumerator BringStage()
    {
        if (_WaveSetup.Alive()) yield break;

        yield return GameController.LoadMap(StageMap, static _ => { });
        _WaveSetup = Node.FindComponent<Map>()?.m_WaveSetups[0];
        _Ground = Node.FindComponent<SurroundingsInSight>()?.Node;
    }

    void ShowStage(bool isShown)
    {
        MapVisible(isShown, flatBase: false);
        foreach (var enemy in EnemyUnits)
            if (enemy.Alive()) enemy.Node.Active = isShown;

        // The rig of the battle's camera rests: the skill's shots move the camera here.
        CameraController.instance?.Enabled = !isShown;
        (_MainCamera.Node.LocalPosition, _MainCamera.Node.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        (_MainCameraPivot.LocalPosition, _MainCameraPivot.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        _MainCamera.Node.Active = isShown;
        TimelineBridge.SetEditorCameraPivot(isShown ? _MainCameraPivot : null);
        TimelineBridge.SetEditorCamera(isShown ? _MainCamera : null);
        TimelineBridge.SetCutinRoot(_CutinRoot);
        TimelineBridge.SetCutinList(_CutinList);
        // Mutes one of a sound's two takes, as a battle does.
        EventSEAudio.s_PlayCHMask = isShown ? 1 : 0;

        if (!isShown)
        {
            Surroundings.Reset();
            return;
        }

        Node.FindComponent<RenderSettingsInitializer>()?.ReInit();
        Node.FindComponent<LightmapInitializer>()?.ReInit();
        var wide = _EnemySide ? _WaveSetup?.m_EnemyMeleeCamera : _WaveSetup?.m_PlayerMeleeCamera;
        TimelineBridge.SetDefaultEditorCamera(wide);
        wide?.DirectCamera(Matrix4x4.Identity, _MainCameraPivot, _MainCamera, !_EnemySide, t: 0);
    }
}
