namespace Tomoshibi;

/// <summary>
/// Plays a skill's timeline where there is no battle, at somebody made of straw: with its shots, its places and its slow motion. Only what
/// belongs to a fight is missing, such as damage.
/// </summary>
public sealed class SkillPreview : Component
{
    const int StrawFigure = 9000000;

    // As on the field of a battle: the company on the left, seen from the near side.
    static readonly (Vector3 Place, Vector3 Facing) s_attacker = (new(-2.5f, 0, 1), Vector3.UnitX), s_target = (new(2.5f, 0, 1), -Vector3.UnitX);
    static readonly Vector3 s_companyStage = new(-6.6f, 0, 0.75f), s_enemyStage = new(6.6f, 0, 0.75f);

    /// <summary>Moves the timeline on, and stands in for the map.</summary>
    public SkillTimelineSetter m_Stage = null!;

    /// <summary>What films while the skill has no shot of its own.</summary>
    public CFFixedPointCamera m_Wide = null!;

    /// <summary>Shakes on its pivot, which the shots move.</summary>
    public Camera m_Camera = null!;

    UnitControllerPose? _target;

    public static SkillPreview Build()
    {
        var eye = new Node("Eye") { LocalPosition = new(0, 3.4f, -17.2f) };
        var aim = new Node("Aim") { LocalPosition = new(0, 1.45f, 2) };
        var director = new Director();
        var preview = new SkillPreview
        {
            m_Stage = new() { _MainPlayableDirector = director },
            m_Wide = new() { m_Anchor = eye.Add<PathCameraAnchor>(), m_Focus = aim.Add(new PathCameraFocus { m_FOV = 25 }) },
            m_Camera = new() { LayerMask = ~LayerSettings.UI_Mask, Background = Theme.Night },
        };
        var pivot = new Node("Pivot") { Active = false, Children = { new Node("Camera") { Components = { preview.m_Camera } } } };
        _ = new Node("Skill preview") { Components = { preview, preview.m_Stage, director, preview.m_Wide }, Children = { eye, aim, pivot } };
        return preview;
    }

    /// <summary>Takes the figure to the stage, and brings it back when the skill is over.</summary>
    public IEnumerator Play(UnitControllerPose model, Timeline timeline)
    {
        if (!_target.Alive()) UnitFactory.instance?.CreateUnitPose(isOnlyModel: false, new EntryUnit { modelId = StrawFigure }, new(), reverse: true, useSubUnit: false, (figure, _) => _target = figure);
        yield return Wait.Until(() => _target.Alive());

        var (home, pivot, director) = ((model.Node.Position, model.Node.Rotation), m_Camera.Node.Parent!, m_Stage._MainPlayableDirector!);
        (_target!.Node.Active, pivot.Active) = (true, true);
        Stand(model, s_attacker);
        Stand(_target, s_target);
        TimelineBridge.SetEditorCameraPivot(pivot);
        TimelineBridge.SetEditorCamera(m_Camera);
        TimelineBridge.SetDefaultEditorCamera(m_Wide);
        m_Wide.DirectCamera(Matrix4x4.Identity, pivot, m_Camera, fPlayerSide: true, t: 0);

        var lineUp = LineUp(model, _target);
        model.EnterTimeline(lineUp);
        TimelineBaseUnitLineUp.Bind(director, lineUp);
        (director.Asset, director.Time) = (timeline, 0);
        director.Play();
        // Of two takes one stays away.
        EventSEAudio.s_PlayCHMask = 1;
        yield return Wait.Until(() => !director.IsPlaying);

        EventSEAudio.s_PlayCHMask = 0;
        TimelineBaseUnitLineUp.Bind(director, null);
        model.LeaveTimeline(lineUp);
        TimelineBridge.SetEditorCamera(null);
        (_target.Node.Active, pivot.Active) = (false, false);
        (model.Node.Position, model.Node.Rotation) = home;
    }

    static void Stand(UnitControllerPose figure, (Vector3 Place, Vector3 Facing) mark) =>
        (figure.Node.Position, figure.Node.Rotation) = (mark.Place, Maths.LookRotation(mark.Facing, Vector3.UnitY, Quaternion.Identity));

    TimelineBaseUnitLineUp LineUp(UnitControllerPose model, UnitControllerPose target) => new()
    {
        playerSide = true,
        ownerUnit = model,
        unit = model,
        playerUnits = [model],
        enemyUnits = [target],
        targetUnits = [target],
        involvedTargetUnits = [false],
        mapClosestPoint = m_Stage.MapClosestPoint,
        mapVisible = m_Stage.MapVisible,
        attackPosture = new()
        {
            targetCenter = s_target.Place,
            mainTargetPosition = s_target.Place,
            mainTargetForward = s_target.Facing,
            mainTargetRotation = target.Node.Rotation,
            mainTargetModelSize = target.modelSize,
            playerCenterStagePosition = s_companyStage,
            enemyCenterStagePosition = s_enemyStage,
            basePosition = s_attacker.Place,
            baseForward = s_attacker.Facing,
            baseRotation = model.Node.Rotation,
            baseModelSize = model.modelSize,
        },
    };
}
