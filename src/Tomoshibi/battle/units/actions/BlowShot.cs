namespace Tomoshibi;

/// <summary>Films a plain blow from nearby. Units that would hide it fade.</summary>
public sealed class BlowShot : CFPathCamera
{
    public enum Seen
    {
        /// <summary>Whom the player's unit attacks, or is attacked by, over that unit's shoulder.</summary>
        Opponent,
        Attacker,
        Both,
        Target,
    }

    const float FadeTime = 0.1f;

    /// <summary>The scale of a shot that shows a small target alone: the camera is that much nearer.</summary>
    const float Nearest = 0.7f;

    /// <summary>An attacker taller than this hides its target from the battle's own camera.</summary>
    const float Giant = 3;

    /// <summary>How far the camera goes round to a giant's front: from the side, its arm would hide the target.</summary>
    static readonly Quaternion s_round = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.6f);

    public Seen m_Seen;

    /// <summary>Only a blow that the target falls by is filmed, or a giant's. Any other is over before it is seen.</summary>
    public bool m_OnlyFinishing;

    /// <summary>Goes on until the attacker is back at its place: otherwise the shot of its approach, on a lower layer, would film again.</summary>
    public bool m_UntilHome;

    UnitController? _attacker;
    UnitController? _ours;
    UnitController.CurrentAttack? _attack;
    bool _hasBegun;

    // Not decided when the shot is opened: IsFinishing is known a moment later, with the damage.
    bool Films => Target is not null && (!m_OnlyFinishing || IsByGiant || _attacker.OrNull() is { IsFinishing: true });

    UnitController? Target => _attacker.OrNull()?.MainTarget.OrNull();

    bool IsByGiant => _attacker.OrNull() is { modelSize: > Giant };

    // A double attack has no idle moment between its two attacks, so these are compared as well.
    bool IsAway => _attacker.OrNull() is { state: not (UnitControllerBase.State.Idle or UnitControllerBase.State.Dead) } unit && unit.GetCurrentAttack() == _attack;

    public override void ForcusUnit(UnitControllerBase focusUnit, UnitControllerBase traceUnit) =>
        (_ours, _attacker, _attack) = (focusUnit as UnitController, traceUnit as UnitController, (traceUnit as UnitController)?.GetCurrentAttack());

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
        if (!_hasBegun && CameraController.instance is { } rig) ClearView(rig.GetCameraPos(), rig.CurrentCamera()?.Aspect ?? 1);
        _hasBegun = true;
        return goesOn || (m_UntilHome || IsByGiant) && IsAway;
    }

    // A shot that has never filmed leaves the camera where it is.
    public override bool GetKillPositionResetFlag() => _hasBegun && base.GetKillPositionResetFlag();

    void Place()
    {
        if (Target is not { } target) return;

        switch (m_Seen)
        {
            case Seen.Opponent when _ours.OrNull() is { } ours:
                var way = (ours == target ? _attacker! : target).Node.Position - ours.Node.Position;
                (Node.Position, Node.Rotation) = (ours.Node.Position, Maths.LookRotation(way with { Y = 0 }, Vector3.UnitY, ours.Node.Rotation));
                break;
            case Seen.Both:
                if (IsByGiant) Node.Rotation = _attacker!.Node.Rotation * (playerSide ? Quaternion.Inverse(s_round) : s_round);
                MakeRoomFor(target.modelSize);
                break;
            case Seen.Target:
                (Node.Position, Node.Rotation, Node.LocalScale) = (target.Node.Position, target.Node.Rotation, new(Nearest));
                MakeRoomFor(target.modelSize);
                // Takes back the attacker's scale, which the shot inherits: only the target is in this picture.
                Node.LocalScale /= Node.Parent?.WorldScale ?? Vector3.One;
                break;
        }
    }

    /// <summary>Who stands nearer than those whom the blow is about fades. They are back when the attack is over.</summary>
    void ClearView(in CameraView view, float aspect)
    {
        if (Battlefield.instance is not { } field || _attacker.OrNull() is not { } attacker || Target is not { } struck) return;

        var (eye, way) = (view.Anchor, Vector3.Normalize(view.Direction));
        var slope = MathF.Tan(view.Fov * MathF.PI / 360) * aspect;
        var stage = m_Seen switch
        {
            Seen.Attacker => Depth(attacker),
            Seen.Target => Depth(struck),
            _ => Math.Min(Depth(attacker), Depth(struck)),
        };
        foreach (var unit in field.GetPlayers()) FadeBystander(unit);
        foreach (var unit in field.GetEnemies(field.waveIndex)) FadeBystander(unit);

        float Depth(UnitController unit) => Vector3.Dot(unit.Node.Position - eye, way);

        void FadeBystander(UnitController unit)
        {
            if (unit == attacker || _attack?.targets.Exists(target => target.unit == unit) == true) return;

            var depth = Depth(unit);
            var aside = (unit.Node.Position - eye - way * depth) with { Y = 0 };
            var reach = unit.modelSize / 2;
            if (depth > -reach && depth < stage && aside.Length() < Math.Max(depth, 0) * slope + reach) UnitColorFade.Begin(unit, 1, 0, true, FadeTime);
        }
    }
}
