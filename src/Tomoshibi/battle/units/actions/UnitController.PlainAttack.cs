/*
 * Plays an attack without a timeline from the pose to the way home, then restarts the cooldown and
 * lets ailments strike. _Attack opens the battlefield's transaction and runs a PlainAttack, an
 * object made for a single attack that keeps its data, starting posture and camera shots. Play
 * leads through Pose, FindPlace, a turn or an approach, Strike and the return. FindPlace has to
 * come before any movement, because the movements read _place and _facing. Strike fires the hits
 * by time, waits for bullets in flight and only then commits the damage.
 */
using static Tomoshibi.UnitSkillMotionTemplate;

namespace Tomoshibi;

public abstract partial class UnitController
{
    IEnumerator _Attack(AttackMode attackMode, int level)
    {
        // Without attack data the unit just idles: no transaction is opened, no cooldown restarts
        // and no ailment strikes.
        if (m_CurrentAttack?.mstUnitAttack is null)
        {
            ToIdle();
            yield break;
        }

        Battlefield.instance?.BeginAttackTransaction(this);
        // A frozen unit, or one that finds nobody, skips only the attack itself; the cooldown, the
        // end of the transaction and the ailments still follow.
        if (isFreeze || MainTarget is null) ToIdle();
        else yield return new PlainAttack(this, attackMode, level).Play();

        RestartCooldown(attackMode);
        Battlefield.instance?.EndAttackTransaction();
        yield return SufferAfterAttack();
    }

    /// <summary>An attack without a timeline: a pose, the way to the target, the blows, the way back.</summary>
    sealed class PlainAttack
    {
        const float TurnTime = 0.25f;
        const float TurnBackTime = 0.2f;
        const float FadeTime = 0.2f;

        readonly UnitController _unit;
        readonly AttackMode _mode;
        readonly int _level;
        readonly CurrentAttack _attack;
        readonly AttackData _data;
        readonly UnitController _mainTarget;
        readonly AttackPosture _posture;
        readonly UnitNormalMotionTemplate? _motions;
        /// <summary>
        /// Bullets on their way; Strike waits for them before it commits the damage.
        /// </summary>
        readonly List<Routine> _flying = [];
        /// <summary>
        /// Kept in fields because a shot may outlast the step that opened it: without a reset of
        /// its own it runs until the end of Strike.
        /// </summary>
        CameraFunction? _poseShot;
        CameraFunction? _dashShot;
        CameraFunction? _attackShot;
        /// <summary>
        /// Set by FindPlace, together with _facing; until then both hold defaults.
        /// </summary>
        Vector3 _place;
        Quaternion _facing;

        /// <summary>
        /// Needs a current attack with data and a main target. The posture is taken here, before
        /// the unit moves, so its base values are the way home.
        /// </summary>
        public PlainAttack(UnitController unit, AttackMode mode, int level)
        {
            (_unit, _mode, _level) = (unit, mode, level);
            _attack = unit.m_CurrentAttack!;
            _data = _attack.attackData!;
            _mainTarget = unit.MainTarget!;
            _posture = unit.SumAttackPosture();
            _motions = unit.motionSet?.normal;
        }

        bool StaysInPlace => _data.skillType is SKILLTYPE.Fixed or SKILLTYPE.Freeze;

        public IEnumerator Play()
        {
            yield return Pose();
            FindPlace();
            // Both skill types that stay in place only turn; the others travel to _place.
            yield return StaysInPlace ? Turn() : Approach();
            yield return Strike();

            var effects = _unit.FireEffect(_data.goHomeEffect, _posture.targetCenter);
            // The assignment after this puts the unit exactly back at its start. For a skipped way
            // home it is the only thing that does so.
            yield return StaysInPlace ? TurnBack() : GoHome();
            (_unit.virtualPosition, _unit.cachedTransform.Rotation) = (_posture.basePosition, _posture.baseRotation);
            if (effects is not null) yield return effects;

            // Waits until the effects are over, so the dome stays around the unit as long as they
            // play.
            _unit.ToIdle();
            _unit.RemoveSkillDome();
        }

        IEnumerator Pose()
        {
            _unit.CameraSetLayer(1, CurrentWaveSetup?.m_PlayerMeleeCamera, true, _mainTarget);
            Start(_data.skillPose);
            _poseShot = Film(2, _data.poseCameraFunction, _data.poseCameraFunctionForEnemySpecialized);
            var effects = _unit.FireEffect(_data.poseEffect, _posture.targetCenter);
            // The pose is held for its full length; without a clip only the effects are waited
            // for.
            if (_data.skillPose.Alive()) yield return Wait.Seconds(_data.skillPose.Length);
            if (effects is not null) yield return effects;
            if (_data.poseCameraReset) CameraFunction.End(ref _poseShot);
        }

        /// <summary>Where the attacker stands to attack, and where it looks.</summary>
        void FindPlace()
        {
            // Seen from the attacker, so for an enemy PlayerCenterStage means the enemies' own
            // stage.
            var (own, other) = _unit.entryUnit.isPlayerSide
                ? (_posture.playerCenterStagePosition, _posture.enemyCenterStagePosition)
                : (_posture.enemyCenterStagePosition, _posture.playerCenterStagePosition);
            var (target, targetForward) = (_posture.mainTargetPosition, _posture.mainTargetForward);
            // Half of both model sizes together: sizes 2 and 4 put the attacker 3 units in front
            // of the target.
            var reach = (_posture.baseModelSize + _posture.mainTargetModelSize) * 0.5f;

            // Types not listed, such as Fixed and Freeze, keep the starting position. Without a
            // front line, FrontLineToFace goes to the target's own position.
            _place = _data.skillType switch
            {
                SKILLTYPE.FaceToFace => OnMap(target + targetForward * reach),
                SKILLTYPE.PlayerCenterStage or SKILLTYPE.PlayerLookForwardAtCenterStage => OnMap(own),
                SKILLTYPE.EnemyCenterStage or SKILLTYPE.EnemyLookForwardAtCenterStage => OnMap(other),
                SKILLTYPE.FrontLineToFace => OnMap(FrontLine()?.CalcIntersectionPoint(target, target - targetForward) ?? target),
                _ => _posture.basePosition,
            };
            // The two LookForward types and Freeze fall through to the starting direction.
            var direction = _data.skillType switch
            {
                SKILLTYPE.FaceToFace or SKILLTYPE.FrontLineToFace => -targetForward,
                SKILLTYPE.Fixed or SKILLTYPE.PlayerCenterStage or SKILLTYPE.EnemyCenterStage => _posture.targetCenter - _place,
                _ => _posture.baseForward,
            };
            // A direction shorter than about 0.03 units, as when the attacker stands on the
            // targets' centre, gives no usable rotation, so the starting one is kept.
            if (direction.LengthSquared() < 0.001f) direction = _posture.baseForward;
            _facing = Maths.LookRotation(direction, Vector3.UnitY, _posture.baseRotation);

            static Vector3 OnMap(Vector3 point) => Battlefield.instance?.GetMapClosestPoint(point) ?? point;
            FrontLine? FrontLine() =>
                _unit.entryUnit.isPlayerSide ? CurrentWaveSetup?.m_PlayerFrontLine : CurrentWaveSetup?.m_EnemyFrontLine;
        }

        IEnumerator Turn()
        {
            var effects = BeginDash(_data.dash ?? _motions?.walk);
            if (!_data.skipDash)
                for (var t = 0f; t < TurnTime; t += GameTime.deltaTime)
                {
                    _unit.cachedTransform.Rotation = Quaternion.Slerp(_posture.baseRotation, _facing, t / TurnTime);
                    yield return null;
                }

            // The loop stops short of the full turn: a last step at 0.24 of 0.25 seconds has
            // covered only 96 percent. This also does the whole turn when the dash is skipped.
            _unit.cachedTransform.Rotation = _facing;
            yield return EndDash(effects);
        }

        IEnumerator Approach()
        {
            var effects = BeginDash(_data.skipDash ? null : _data.dash ?? _motions?.run);
            if (!_data.skipDash)
            {
                // Despite its name a duration in seconds, since Travel divides by it: a larger
                // value makes a slower dash.
                var seconds = _data.dash.Alive() ? _data.dashSpeed : _unit.unitParam.contactSpeed;
                yield return Travel(seconds, (_posture.basePosition, _posture.baseRotation), (_place, _facing));
            }

            (_unit.virtualPosition, _unit.cachedTransform.Rotation) = (_place, _facing);
            yield return EndDash(effects);
        }

        /// <summary>
        /// Shared by Turn and Approach. The routine it returns goes to EndDash, which waits for it
        /// before it closes the shot.
        /// </summary>
        Routine? BeginDash(Clip? clip)
        {
            _dashShot = Film(3, _data.dashCameraFunction, _data.dashCameraFunctionForEnemySpecialized);
            _unit.XCrossFade(clip, FadeTime);
            return _unit.FireEffect(_data.dashEffect, _posture.targetCenter);
        }

        IEnumerator EndDash(Routine? effects)
        {
            if (effects is not null) yield return effects;
            if (_data.dashCameraReset) CameraFunction.End(ref _dashShot);
        }

        IEnumerator Strike()
        {
            Start(_data.skill);
            if (_data.skill.Alive()) _attackShot = Film(4, _data.cameraFunction, _data.cameraFunctionForEnemySpecialized);
            var effects = _unit.FireEffect(_data.attackEffect, _posture.targetCenter);
            // Done before the first hit can fire, as in an attack with a timeline.
            _unit.BuildSkillDamage(_mode, _level);

            var t = 0f;
            // At most one hit fires per drawn frame, in array order. Two hits set to the same
            // frame land one frame apart, and an earlier time further down the array waits for its
            // turn.
            for (var hit = 0; hit < _data.attackFrame.Length; t += GameTime.deltaTime)
            {
                if (t >= _data.attackFrame[hit].frame / UnitMotionTemplate.FramesPerSecond) Hit(hit++);
                yield return null;
            }

            var start = Time.Now;
            // Bullets bring their damage on arrival, so committing before they land would leave it
            // out.
            foreach (var bullet in _flying) yield return bullet;
            if (_data.attackCommitDelayFrame > 0)
                yield return Wait.Seconds(_data.attackCommitDelayFrame / UnitMotionTemplate.FramesPerSecond);

            _unit.CommitAttack();
            // Waits for what is left of the skill's motion: a clip of 2 seconds, with 1.2 spent on
            // the hits and 0.3 on bullets and delay, leaves 0.5.
            var rest = (_data.skill?.Length ?? 0) - t - (float)(Time.Now - start);
            if (rest > 0) yield return Wait.Seconds(rest);
            if (effects is not null) yield return effects;
            CameraFunction.End(ref _poseShot);
            CameraFunction.End(ref _dashShot);
            CameraFunction.End(ref _attackShot);
        }

        void Hit(int frame)
        {
            var isLast = frame == _data.attackFrame.Length - 1;
            // A hit without a bullet lands at once and shows its effect here; a bullet takes the
            // effect along and lands later.
            for (var i = 0; i < _attack.targets.Count; i++)
                if (!Shoot(frame, i) && Land(frame, i) > 0) _unit.HitEffect(i, playDamageEffect: false, 0);
            // Comes with the firing of the last hit, even if its bullets are still in the air.
            if (isLast) _unit.FireSubBuffs(_level);
        }

        /// <summary>The damage of a hit on one target. The last one brings the buffs along.</summary>
        int Land(int frame, int targetIndex)
        {
            // Called straight from Hit, or by a bullet when it arrives, so the buffs of a shot
            // wait for the impact.
            var last = _data.attackFrame.Length - 1;
            var damage = _unit.FireSkill(targetIndex, frame, last, skillKnockdown: false);
            if (frame == last) _unit.FireBuffs(targetIndex, _level);
            return damage;
        }

        /// <returns>False when the hit needs no bullet.</returns>
        bool Shoot(int frame, int targetIndex)
        {
            var hit = _data.attackFrame[frame];
            if (!hit.bullet.Alive()) return false;

            var bullet = Util.Instantiate(hit.bullet, null, reverse: false);
            (bullet.Position, bullet.Rotation) = (_unit.virtualPosition, _unit.cachedTransform.Rotation);
            if (bullet.Get<BulletBase>() is not { } flight) return false;

            var target = _attack.targets[targetIndex];
            // The aim is a position read at the moment of firing, at the target's bone if it has
            // one.
            var aim = target.unit.boneTarget?.Position ?? target.unit.virtualPosition;
            // The callback captures this method's parameters, not the caller's loop variable, so
            // each bullet keeps its own hit and target.
            var flying = flight.Fire(
                aim, Muzzle(hit.positionTag), !target.subTarget, _unit.TargetHitEffect(targetIndex), () => Land(frame, targetIndex));
            _flying.Add(flying);
            return true;
        }

        /// <summary>
        /// Tries the tagged anchor, then the weapon's bone, then the unit's position. Tag 0 asks
        /// for no anchor, and among several with the same tag the last one counts.
        /// </summary>
        Vector3 Muzzle(int positionTag)
        {
            var anchor = positionTag == 0 ? null : EffectPositionTag.On(_unit, positionTag).LastOrDefault();
            return anchor?.Position ?? _unit.boneWeapon?.Position ?? _unit.virtualPosition;
        }

        IEnumerator TurnBack()
        {
            _unit.XCrossFade(_motions?.idle, FadeTime);
            _unit.XCrossFade(_data.goHome ?? _motions?.walk, FadeTime);
            // Skipping saves no time here: the unit waits just as long without turning, and Play
            // then sets the rotation.
            if (_data.skipGoHome) yield return Wait.Seconds(TurnBackTime);
            else
                for (var t = 0f; t < TurnBackTime; t += GameTime.deltaTime)
                {
                    _unit.cachedTransform.Rotation = Quaternion.Slerp(_facing, _posture.baseRotation, t / TurnBackTime);
                    yield return null;
                }
        }

        IEnumerator GoHome()
        {
            if (_data.skipGoHome) yield break;

            _unit.XCrossFade(_data.goHome ?? _motions?.jump, FadeTime);
            // Also a duration in seconds; the unit's own value applies when the attack brings no
            // motion for the way home.
            var seconds = _data.goHome.Alive() ? _data.goHomeSpeed : _unit.unitParam.returnSpeed;
            yield return Travel(seconds, (_place, _facing), (_posture.basePosition, _posture.baseRotation));
        }

        /// <summary>
        /// The curve turns elapsed time into the share of the way: after 0.2 of 0.5 seconds it is
        /// read at 0.4. With zero seconds the loop does not run, and the callers set the final pose
        /// themselves.
        /// </summary>
        IEnumerator Travel(float seconds, (Vector3 Position, Quaternion Rotation) from, (Vector3 Position, Quaternion Rotation) to)
        {
            for (var t = 0f; t < seconds; t += GameTime.deltaTime)
            {
                var way = _unit.unitParam.attackPos.Evaluate(t / seconds);
                _unit.virtualPosition = Vector3.Lerp(from.Position, to.Position, way);
                _unit.cachedTransform.Rotation = Quaternion.Slerp(from.Rotation, to.Rotation, way);
                yield return null;
            }
        }

        /// <summary>Begins a motion anew if it is running already.</summary>
        void Start(Clip? clip)
        {
            // Without a clip the running motion goes on undisturbed.
            if (!clip.Alive()) return;

            _unit.StopAnimCoroutine();
            _unit.CrossFadeAnew(clip, FadeTime);
        }

        CameraFunction? Film(int layer, CameraFunction? function, CameraFunction? forEnemies)
        {
            var playerSide = _unit.entryUnit.isPlayerSide;
            // The special shot needs both an enemy attacker and a living variant; otherwise both
            // sides share the common one.
            var shot = !playerSide && forEnemies.Alive() ? forEnemies : function;
            return _unit.CameraSetLayer(layer, shot, _unit.cachedTransform, playerSide, _mainTarget);
        }
    }
}
