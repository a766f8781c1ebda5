namespace Tomoshibi;

/// <summary>Films a plain blow from nearby. Nobody stands before it.</summary>
public sealed class BlowShot : CFPathCamera
{
    public enum Seen
    {
        Attacker,
        Both,
        Target,
    }

    const float FadeTime = 0.1f;

    /// <summary>Somebody small, who stands alone in the picture, is seen from so much nearer.</summary>
    const float Nearest = 0.7f;

    public Seen m_Seen;

    /// <summary>Only a blow that the target falls by is filmed. Any other is over before it is seen.</summary>
    public bool m_OnlyFinishing;

    /// <summary>Goes on until the attacker is home again: else the shot of the way here would come back.</summary>
    public bool m_UntilHome;

    UnitController? _attacker;
    bool _hasBegun;

    // The damage is decided right after the shot has been opened, and before it films.
    bool Films => !m_OnlyFinishing || _attacker.OrNull() is { IsFinishing: true };

    bool IsAway => _attacker.OrNull() is { state: not (UnitControllerBase.State.Idle or UnitControllerBase.State.Dead) };

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit) => _attacker = traceUnit as UnitController;

    public override void ResetCamera()
    {
        if (!Films) return;

        Place();
        base.ResetCamera();
    }

    public override bool CameraUpdate()
    {
        if (!Films) return false;

        if (!_hasBegun) Place();
        var goesOn = base.CameraUpdate();
        if (!_hasBegun && CameraController.instance is { } rig) ClearView(rig.GetCameraPos());
        _hasBegun = true;
        return goesOn || m_UntilHome && IsAway;
    }

    // What is never seen leaves the camera where it is.
    public override bool GetKillPositionResetFlag() => Films && base.GetKillPositionResetFlag();

    void Place()
    {
        if (m_Seen == Seen.Attacker || _attacker.OrNull()?.MainTarget.OrNull() is not { } target) return;

        if (m_Seen == Seen.Target) (Node.Position, Node.Rotation, Node.LocalScale) = (target.Node.Position, target.Node.Rotation, new(Nearest));
        MakeRoomFor(target.modelSize);
    }

    /// <summary>Who stands nearer than those whom the blow is about fades. They are back when the attack is over.</summary>
    void ClearView(in CameraView view)
    {
        if (Battlefield.instance is not { } field || _attacker.OrNull() is not { } attacker) return;

        var (eye, way) = (view.Anchor, Vector3.Normalize(view.Direction));
        var slope = MathF.Tan(view.Fov * MathF.PI / 360) * 16 / 9;
        var stage = Depth(m_Seen == Seen.Target ? attacker.MainTarget ?? attacker : attacker);
        if (m_Seen == Seen.Both && attacker.MainTarget is { } struck) stage = Math.Min(stage, Depth(struck));
        foreach (var unit in field.GetPlayers()) FadeBystander(unit);
        foreach (var unit in field.GetEnemies(field.waveIndex)) FadeBystander(unit);

        float Depth(UnitController unit) => Vector3.Dot(unit.Node.Position - eye, way);

        void FadeBystander(UnitController unit)
        {
            if (unit == attacker || attacker.GetCurrentAttack()?.targets.Exists(target => target.unit == unit) == true) return;

            var depth = Depth(unit);
            var aside = (unit.Node.Position - eye - way * depth) with { Y = 0 };
            var reach = unit.modelSize / 2;
            if (depth > -reach && depth < stage && aside.Length() < Math.Max(depth, 0) * slope + reach) UnitColorFade.Begin(unit, 1, 0, true, FadeTime);
        }
    }
}
