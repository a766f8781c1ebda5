/*
 * Runs one skill as a single routine: pose, dash, strike and way home, each with its own effects
 * and the first three with a camera shot. A phase lets its clip or its travel end, then its
 * effects, before the next one starts. The effects pass through FireEffect into the list that
 * ResetMotionEffectCoroutine empties at the end, and the figure is put back exactly where it
 * stood.
 */
namespace Tomoshibi;

/// <summary>Shows a skill in the menus: the figure strikes at the air before it, and comes back.</summary>
public sealed partial class UnitControllerPose
{
    /// <summary>Shows the skill of that place among the figure's motions, or answers null when there is none.</summary>
    public Routine? Attack(int index) =>
        motionSet?.skills.ElementAtOrDefault(index) is { } skill ? StartRoutine(_Attack(skill)) : null;

    IEnumerator _Attack(UnitSkillMotionTemplate skill)
    {
        var (home, facing) = (Node.Position, Node.Rotation);
        var isMoving = skill.skillType != UnitSkillMotionTemplate.SKILLTYPE.Fixed;
        var target = isMoving ? home + Node.Forward : home;

        var poseShot = Film(skill.poseCameraFunction, 2);
        if (skill.skillPose.Alive()) CrossFadeAnew(skill.skillPose, 0.2f);
        var effects = StartEffects(skill.poseEffect);
        yield return Wait.Seconds(skill.skillPose?.Length ?? 0);
        yield return effects;
        if (skill.poseCameraReset) CameraFunction.End(ref poseShot);

        var dashShot = Film(skill.dashCameraFunction, 3);
        // Without dash effects StartEffects gives null, and the variable keeps the pose's routine,
        // which has already been waited for.
        effects = StartEffects(skill.dashEffect) ?? effects;
        if (!skill.skipDash)
        {
            if (isMoving) CrossFade(skill.dash ?? motionSet?.normal?.run, 0.2f);
            // The speeds serve as seconds here. A fixed skill travels from home to home, which
            // makes this a plain wait of 0.25 seconds.
            yield return Travel(target, !isMoving ? 0.25f : skill.dash.Alive() ? skill.dashSpeed : unitParam.contactSpeed);
        }

        // Travel stops just short of its target, and a skipped dash has not moved the figure at
        // all; both are made good here.
        Node.Position = target;
        yield return effects;
        if (skill.dashCameraReset) CameraFunction.End(ref dashShot);

        var shot = skill.skill.Alive() ? Film(skill.cameraFunction, 4) : null;
        if (skill.skill.Alive()) CrossFadeAnew(skill.skill, 0.2f);
        effects = StartEffects(skill.attackEffect) ?? effects;
        // The highest hit frame, turned into seconds. DefaultIfEmpty gives 0 for a skill without
        // hits, where Max would throw.
        var lastHit = skill.attackFrame.Select(static hit => hit.frame).DefaultIfEmpty().Max() / UnitMotionTemplate.FramesPerSecond;
        yield return Wait.Seconds(Math.Max(lastHit, skill.skill?.Length ?? 0));
        yield return effects;
        CameraFunction.End(ref poseShot);
        CameraFunction.End(ref dashShot);
        CameraFunction.End(ref shot);

        effects = StartEffects(skill.goHomeEffect) ?? effects;
        if (!isMoving)
        {
            CrossFade(motionSet?.normal?.idle, 0.2f);
            yield return Wait.Seconds(0.2f);
        }
        else if (!skill.skipGoHome)
        {
            CrossFade(skill.goHome ?? motionSet?.normal?.jump, 0.2f);
            yield return Travel(home, skill.goHome.Alive() ? skill.goHomeSpeed : unitParam.returnSpeed);
        }

        (Node.Position, Node.Rotation) = (home, facing);
        yield return effects;
        CrossFade(motionSet?.normal?.idle, 0.2f);
        SetSkillDome(Node, null, flatBase: false);
        ResetMotionEffectCoroutine();
    }

    /// <summary>
    /// Follows the attackPos curve and leaves the last step to the caller. With zero seconds the
    /// loop is not entered, so nothing is divided by zero.
    /// </summary>
    IEnumerator Travel(Vector3 target, float seconds)
    {
        var start = Node.Position;
        for (var t = 0f; t < seconds; t += GameTime.deltaTime)
        {
            Node.Position = Vector3.Lerp(start, target, unitParam.attackPos.Evaluate(Math.Min(t / seconds, 1)));
            yield return null;
        }
    }

    Routine? StartEffects(UnitMotionTemplate.AttackEffect[] effects) =>
        effects.Length == 0 ? null : StartRoutine(PlayEffects(effects, FireEffect));

    static CameraFunction? Film(CameraFunction? function, int layer) =>
        function.Alive() ? CameraController.instance?.SetLayer(layer, function, playerSide: true) : null;
}
