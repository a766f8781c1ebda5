using PARENTTYPE = Tomoshibi.SkillMovingCameraAsset.PARENTTYPE;

namespace Tomoshibi;

/// <summary>Moves a shot by the time of the clip, and places it by the units. In previews it moves the preview's camera.</summary>
public sealed class SkillMovingCameraBehaviour(
    Director director, MovingShot? template, PARENTTYPE parentType, int layer, bool followsUnits) : SkillCameraBehaviour(director, layer)
{
    // Over a shoulder the picture is wider than from afar, and has to open less.
    const float OpeningOverShoulder = 0.75f;

    MovingShot? _move;
    Node? _previewCopy;
    Vector3 _unitPlace;
    Vector3 _targetPlace;

    /// <summary>Stands further away, or sees more, where the target is tall.</summary>
    public bool FitsTarget { get; init; }

    // The shot is far from the target. For a tall one it opens its view instead of moving back, and whoever acts stays in the picture.
    bool IsFarAway => parentType is PARENTTYPE.FIELD or PARENTTYPE.LOOKUP_MAIN_TARGET;

    protected override void OnProcess(FrameInfo frame)
    {
        base.OnProcess(frame);
        if (!resolved || !_move.Alive()) return;

        if (followsUnits) RememberPlaces(tbulu);
        var (position, rotation) = Frame(tbulu);
        if (TimelineBridge.GetInGame())
        {
            _move.SetTimelineModeT(Progress);
            (_move.Node.Position, _move.Node.Rotation) = (position, rotation);
            // Takes back the attacker's scale, which only matters to shots at the attacker.
            if (parentType is PARENTTYPE.TRACE_MAIN_TARGET or PARENTTYPE.FIELD) _move.Node.LocalScale = Vector3.One;
            if (FitsTarget && !IsFarAway) _move.MakeRoomFor(tbulu.attackPosture.mainTargetModelSize);
        }
        else if (TimelineBridge.GetEditorCamera() is { } camera && TimelineBridge.GetEditorCameraPivot() is { } pivot)
        {
            var matrix = Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(position);
            _move.DirectCamera(matrix, pivot, camera, tbulu.playerSide, Progress);
        }
    }

    protected override void OnPause(FrameInfo frame)
    {
        base.OnPause(frame);
        _move = null;
        if (_previewCopy is null) return;

        _previewCopy.Destroy();
        _previewCopy = null;
        if (TimelineBridge.GetEditorCamera() is { } camera && TimelineBridge.GetEditorCameraPivot() is { } pivot)
            TimelineBridge.GetDefaultEditorCamera()?.DirectCamera(Matrix4x4.Identity, pivot, camera, tbulu!.playerSide, 0);
    }

    private protected override void Begin(TimelineBaseUnitLineUp tbulu)
    {
        if (template is null || tbulu.MainTarget is not { } main) return;

        RememberPlaces(tbulu);
        if (TimelineBridge.GetInGame())
        {
            _move = Film(template, tbulu, tbulu.unit!);
            if (_move is null) return;

            (_move.m_TimelineMode, _move.m_PositionReset, _move.m_KillPositionReset) = (true, true, true);
            (_move.m_PositionSmoothTime, _move.m_RotateSmoothTime) = (0, 0);
            if (FitsTarget && IsFarAway)
                _move.OpenFor(tbulu.targetUnits.Append(main).Max(static target => target.modelSize) * (parentType == PARENTTYPE.FIELD ? 1 : OpeningOverShoulder));
        }
        else
        {
            _previewCopy = Util.Instantiate(template.Node, null, reverse: false);
            _move = _previewCopy.Get<MovingShot>();
        }
    }

    void RememberPlaces(TimelineBaseUnitLineUp tbulu)
    {
        _unitPlace = tbulu.unit!.Node.Position;
        if (tbulu.MainTarget.Alive()) _targetPlace = tbulu.MainTarget.Node.Position;
    }

    /// <summary>The place that the shot's move is relative to.</summary>
    (Vector3 Position, Quaternion Rotation) Frame(TimelineBaseUnitLineUp tbulu) => parentType switch
    {
        PARENTTYPE.TRACE_PLAYER_UNIT => (tbulu.unit!.Node.Position, tbulu.unit.Node.Rotation),
        PARENTTYPE.TRACE_MAIN_TARGET when tbulu.MainTarget.Alive() => (tbulu.MainTarget.Node.Position, tbulu.MainTarget.Node.Rotation),
        PARENTTYPE.LOOKUP_MAIN_TARGET =>
            (_unitPlace, Maths.LookRotation(_targetPlace - _unitPlace, Vector3.UnitY, Quaternion.Identity)),
        PARENTTYPE.FIELD =>
            (Vector3.Lerp(tbulu.attackPosture.playerCenterStagePosition, tbulu.attackPosture.enemyCenterStagePosition, 0.5f), Quaternion.Identity),
        _ => (Vector3.Zero, Quaternion.Identity),
    };
}
