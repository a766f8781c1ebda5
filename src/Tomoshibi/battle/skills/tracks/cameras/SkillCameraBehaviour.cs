namespace Tomoshibi;

/// <summary>Puts a shot on a layer of the battle's camera for as long as the clip plays.</summary>
/// <param name="layer">Of a timeline's shots the one on the highest layer films.</param>
public abstract class SkillCameraBehaviour(Director director, int layer) : BaseSkillPlayableBehaviour(director)
{
    bool _hasBegun;
    CameraFunction? _shot;

    protected override void OnPlay(FrameInfo frame) => _hasBegun = false;

    protected override void OnProcess(FrameInfo frame)
    {
        if (!resolved) return;

        if (!_hasBegun) Begin(tbulu);
        _hasBegun = true;
    }

    protected override void OnPause(FrameInfo frame)
    {
        if (_shot.Alive()) _shot.KillCamera();
        _shot = null;
    }

    /// <summary>The clip's first evaluation.</summary>
    private protected abstract void Begin(TimelineBaseUnitLineUp tbulu);

    /// <param name="unit">Whose shot it is.</param>
    private protected T? Film<T>(T template, TimelineBaseUnitLineUp tbulu, UnitControllerBase unit) where T : CameraFunction
    {
        var place = tbulu.nest * CameraController.SUB_LAYER_COUNT + layer;
        _shot = CameraController.instance?.SetLayer(place, template, unit.Node, tbulu.playerSide);
        if (tbulu.playerSide) _shot?.ForcusUnit(unit, unit);
        else if (tbulu.MainTarget is { } target) _shot?.ForcusUnit(target, unit);
        return _shot as T;
    }
}
