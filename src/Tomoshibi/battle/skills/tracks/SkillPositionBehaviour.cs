/*
 * Blends a unit between its base pose and the attack pose of its skill type while a clip plays.
 * OnProcess turns the clip's time into a share from 0 to 1, Aim gives the place and direction that
 * belong to a share of 1, and Place writes the blend to the node. Each evaluation starts from the
 * attack posture, not from where the node stands, so skipped or repeated times leave no drift.
 */
using static Tomoshibi.UnitSkillMotionTemplate.SKILLTYPE;

namespace Tomoshibi;

/// <summary>Puts the unit where it is at the clip's time: at its place, at that of its attack, or on the way.</summary>
public sealed class SkillPositionBehaviour(Director director, SkillPositionAsset settings) : BaseSkillPlayableBehaviour(director)
{
    protected override void OnProcess(FrameInfo frame)
    {
        if (!resolved) return;

        var (t, d) = ((float)Time, MathF.Max(0.0001f, (float)Duration));
        var curve = unit.GetUnitParam().attackPos;
        var part = 1f;
        // With approachTime 0.5, t = 0.25 gives curve(0.5). With d = 2 and escapeTime 0.25, t =
        // 1.9 gives 1 - curve(0.6). The approach is tested first, so it wins where both overlap in
        // a short clip.
        if (t < settings.approachTime) part = curve.Evaluate(t / settings.approachTime);
        else if (t > d - settings.escapeTime) part = 1 - curve.Evaluate(1 - (d - t) / settings.escapeTime);

        var posture = tbulu.attackPosture;
        var (place, forward) = Aim(tbulu, posture);
        var rotation = Maths.LookRotation(forward, Vector3.UnitY, posture.baseRotation);
        part = Math.Clamp(part, 0, 1);
        Place(unit, Vector3.Lerp(posture.basePosition, place, part), Maths.Slerp(posture.baseRotation, rotation, part));
    }

    protected override void OnPause(FrameInfo frame)
    {
        // Sets the base pose exactly, even when the clip breaks off halfway.
        if (resolved) Place(unit, tbulu.attackPosture.basePosition, tbulu.attackPosture.baseRotation);
    }

    static void Place(UnitControllerBase unit, Vector3 position, Quaternion rotation) =>
        (unit.Node.Position, unit.Node.Rotation) = (position, rotation);

    /// <summary>Where the unit attacks from, and which way it then looks.</summary>
    (Vector3 Place, Vector3 Forward) Aim(TimelineBaseUnitLineUp tbulu, in UnitControllerBase.AttackPosture posture)
    {
        var (own, other) = (posture.playerCenterStagePosition, posture.enemyCenterStagePosition);
        // From here on the sides are relative to the acting unit: for an enemy, PlayerCenterStage
        // means enemyCenterStagePosition.
        if (!tbulu.playerSide) (own, other) = (other, own);

        switch (settings.skillType)
        {
            case Fixed:
                var toTargets = posture.targetCenter - posture.basePosition;
                // Targets centred on the unit itself give no direction to look in, so it keeps its
                // own.
                return (posture.basePosition, toTargets.LengthSquared() < 0.001f ? posture.baseForward : toTargets);
            case FaceToFace:
                var distance = (posture.mainTargetModelSize + posture.baseModelSize) / 2;
                var inFront = posture.mainTargetPosition + Vector3.Normalize(posture.mainTargetForward) * distance;
                return (OnMap(inFront), -posture.mainTargetForward);
            case PlayerCenterStage:
                return (OnMap(own), posture.targetCenter - OnMap(own));
            case EnemyCenterStage:
                return (OnMap(other), posture.targetCenter - OnMap(other));
            case PlayerLookForwardAtCenterStage:
                return (OnMap(own), posture.baseForward);
            case EnemyLookForwardAtCenterStage:
                return (OnMap(other), posture.baseForward);
            case FrontLineToFace:
                // Without a wave setup there is no line, and the unit attacks from its base
                // position.
                var line = tbulu.playerSide ? tbulu.waveSetup?.m_PlayerFrontLine : tbulu.waveSetup?.m_EnemyFrontLine;
                var (target, behind) = (posture.mainTargetPosition, posture.mainTargetPosition - posture.mainTargetForward);
                return (OnMap(line?.CalcIntersectionPoint(target, behind) ?? posture.basePosition), -posture.mainTargetForward);
            default:
                return (posture.basePosition, posture.baseForward);
        }

        Vector3 OnMap(Vector3 point) => tbulu.mapClosestPoint?.Invoke(point) ?? point;
    }
}
