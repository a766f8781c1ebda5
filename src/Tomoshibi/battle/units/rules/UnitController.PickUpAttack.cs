/*
 * Builds the unit's eight attacks once, during setup, from the attack set of its job.
 * PickUpAttacks looks up the rows and hands each to PickUpAttack, which first copies motions and
 * effects from the matching template, then counts the hits, and last collects the damage rows and
 * buffs of three stages. The flags such as isAttack and isHealing are gathered from all three
 * stages, so they are complete only when PickUpAttack returns.
 */
using static Tomoshibi.BuffFuntion;

namespace Tomoshibi;

// How a unit's attacks are put together from their rows and the motions that play them.
public abstract partial class UnitController
{
    /// <summary>
    /// Needs mstUnit and mstJob, so LookUpRows must have run. The rows are kept in fields beside
    /// the attacks built from them.
    /// </summary>
    void PickUpAttacks()
    {
        // The set is looked up only for a unit that carries its job's weapon type. On a mismatch
        // the error is logged and mstUnitAttackSet stays as it was, and the rows below are
        // searched with that.
        if (mstUnit.weaponType1 == mstJob.weaponType)
            mstUnitAttackSet = Known(MstUnitAttackSet.instance.Search(mstJob.unitAttackId1), mstJob.unitAttackId1);
        else
            Log.Error($"The weapon is not that of the job: unit({mstUnit.id}) job({mstJob.id})");

        var rows = MstUnitAttack.instance;
        // A search without a result leaves null here, and PickUpAttack then gives a null attack.
        // Code that uses these fields must allow for both.
        mstUnitAttackNormalAttack = rows.Search(mstUnitAttackSet.normalAtk);
        mstUnitAttackNormalCritical = rows.Search(mstUnitAttackSet.normalCri);
        mstUnitAttackDoubleAttack = rows.Search(mstUnitAttackSet.doubleAtk);
        mstUnitAttackDoubleCritical = rows.Search(mstUnitAttackSet.doubleCri);
        mstUnitAttackCounterAttack = rows.Search(mstUnitAttackSet.counterAtk);
        mstUnitAttackCounterCritical = rows.Search(mstUnitAttackSet.counterCri);
        mstUnitAttackSkill1 = rows.Search(mstUnitAttackSet.skill1Atk);
        mstUnitAttackSkill2 = rows.Search(mstUnitAttackSet.skill2Atk);
        normalAttack = PickUpAttack(mstUnitAttackNormalAttack);
        normalCritical = PickUpAttack(mstUnitAttackNormalCritical);
        doubleAttack = PickUpAttack(mstUnitAttackDoubleAttack);
        doubleCritical = PickUpAttack(mstUnitAttackDoubleCritical);
        counterAttack = PickUpAttack(mstUnitAttackCounterAttack);
        counterCritical = PickUpAttack(mstUnitAttackCounterCritical);
        skill1Attack = PickUpAttack(mstUnitAttackSkill1);
        skill2Attack = PickUpAttack(mstUnitAttackSkill2);
    }

    /// <summary>
    /// Null only for a missing row. Missing motions still give an attack, with one hit and the
    /// damage and buffs of the row.
    /// </summary>
    AttackData? PickUpAttack(MstUnitAttack.Param? row)
    {
        if (row is null) return null;

        var about = $"unit({mstUnit.id}) modelId({mstUnit.modelId}) unitAttack({row.id}) skillModelId({row.skillModelId})";
        var attack = new AttackData();
        if (FindMotions(row.skillModelId, about) is { } motions) TakeMotions(attack, motions);
        else
        {
            // One hit without motions: units that never hit could keep the battle from ending.
            attack.attackFrame = [new()];
            Log.Error($"UnitSkillMotionTemplate Not Found: {about}");
        }

        // With a timeline the hits are its attack clips, and attackFrame isn't counted; without
        // one each attack frame is a hit. A timeline with 3 attack clips gives 3, even if the
        // template lists a single frame.
        if (attack.timeline is not null) TimelineParse(attack.timeline, attack, withSubTimelines: true);
        else attack.attackCount = attack.attackFrame.Length;
        // Only logged: the attack is still returned with a count of 0, so code that divides by
        // attackCount must check it first, as ShowExtDamagePopup does.
        if (attack.attackCount == 0) Log.Error($"UnitSkillMotionTemplate Attack Count Zero: {about}");

        (attack.attack1, attack.buff1, attack.subBuff1) = TakeStage(
            attack, row.attackId1, row.attackIdNum1, row.buffId1, row.buffIdNum1, row.subBuffId1, row.subBuffIdNum1);
        (attack.attack2, attack.buff2, attack.subBuff2) = TakeStage(
            attack, row.attackId2, row.attackIdNum2, row.buffId2, row.buffIdNum2, row.subBuffId2, row.subBuffIdNum2);
        (attack.attack3, attack.buff3, attack.subBuff3) = TakeStage(
            attack, row.attackId3, row.attackIdNum3, row.buffId3, row.buffIdNum3, row.subBuffId3, row.subBuffIdNum3);
        return attack;
    }

    /// <summary>
    /// Takes the first template with the wanted id that has a living motion or timeline. One with
    /// the right id but neither of them is passed over, so the search can still end in null.
    /// </summary>
    UnitSkillMotionTemplate? FindMotions(int skillModelId, string about)
    {
        foreach (var motions in motionSet?.skills ?? [])
        {
            if (motions is null) Log.Error($"UnitSkillMotionTemplate Null Record: {about}");
            else if ((motions.skill.Alive() || motions.timeline.Alive()) && motions.skillModelId == skillModelId) return motions;
        }

        return null;
    }

    /// <summary>
    /// The template belongs to the motion set and is only read. Where no attack frame is given and
    /// there is no motion either, the single hit falls on frame 0.
    /// </summary>
    static void TakeMotions(AttackData attack, UnitSkillMotionTemplate motions)
    {
        attack.skillType = motions.skillType;
        attack.timeline = motions.timeline;
        attack.skillPose = motions.skillPose;
        attack.dash = motions.dash;
        attack.skill = motions.skill;
        attack.goHome = motions.goHome;
        attack.dashSpeed = motions.dashSpeed;
        attack.goHomeSpeed = motions.goHomeSpeed;
        attack.skipDash = motions.skipDash;
        attack.skipGoHome = motions.skipGoHome;
        // InOrder returns a new array sorted by frame, so the order in the template stays
        // untouched.
        attack.poseEffect = InOrder(motions.poseEffect);
        attack.dashEffect = InOrder(motions.dashEffect);
        attack.attackEffect = InOrder(motions.attackEffect);
        attack.goHomeEffect = InOrder(motions.goHomeEffect);
        // Without a given frame the blow lands in the middle of the motion.
        attack.attackFrame = motions.attackFrame.Length > 0
            ? [.. motions.attackFrame.OrderBy(static hit => hit.frame)]
            : [new() { frame = (int)((motions.skill?.Length ?? 0) * UnitMotionTemplate.FramesPerSecond * 0.5f) }];
        attack.attackCommitDelayFrame = motions.attackCommitDelayFrame;
        attack.voiceFrame = motions.voiceFrame;
        attack.cameraResetFrame = motions.cameraResetFrame;
        attack.disableDamagePopup = motions.disableDamagePopup;
        attack.disableDamagePopupAtZeroDamage = motions.disableDamagePopupAtZeroDamage;
        attack.hitEffect = motions.hitEffect;
        attack.involvedHitEffect = motions.involvedHitEffect;
        // Loaded ahead, or the first blow would be heard too late.
        foreach (var sound in motions.hitEffect?.GetAllInChildren<SEAudioClip>(includeInactive: true) ?? []) PreloadAudioCache.Preload(sound);
        attack.poseCameraFunction = motions.poseCameraFunction;
        attack.poseCameraFunctionForEnemySpecialized = motions.poseCameraFunctionForEnemySpecialized;
        attack.poseCameraReset = motions.poseCameraReset;
        attack.dashCameraFunction = motions.dashCameraFunction;
        attack.dashCameraFunctionForEnemySpecialized = motions.dashCameraFunctionForEnemySpecialized;
        attack.dashCameraReset = motions.dashCameraReset;
        attack.cameraFunction = motions.cameraFunction;
        attack.cameraFunctionForEnemySpecialized = motions.cameraFunctionForEnemySpecialized;
    }

    /// <summary>Counts a timeline's hits, and the channels of its voices and sounds.</summary>
    static void TimelineParse(Timeline timeline, AttackData attack, bool withSubTimelines)
    {
        // Hits are added to what the attack already has, while channels keep the highest number
        // found. The attack must therefore come in with a count of 0, as a new one does.
        foreach (var track in timeline.Tracks)
        {
            if (track is SkillAttackTrack) attack.attackCount += track.Clips.Length;
            foreach (var clip in track.Clips)
            {
                // Goes one level deep: the call for a sub-timeline passes false, so timelines
                // nested inside it are ignored. With 3 attack clips in the main timeline and 2 in
                // a sub-timeline the count is 5.
                if (clip.Asset is SkillSubTimelineAsset { timeline: { } sub } && withSubTimelines) TimelineParse(sub, attack, false);
                if (clip.Asset is not SkillEffectAsset { effect: { } effect }) continue;

                // Inactive children are included, because an effect may switch them on only while
                // it plays.
                foreach (var voice in effect.GetAllInChildren<EventVoiceAudio>(includeInactive: true))
                    attack.maxVoicePlayCh = Math.Max(attack.maxVoicePlayCh, voice.playCH);
                foreach (var sound in effect.GetAllInChildren<EventSEAudio>(includeInactive: true))
                    attack.maxSEPlayCh = Math.Max(attack.maxSEPlayCh, sound.playCH);
            }
        }
    }

    /// <summary>
    /// Collects one stage. The rows have ids that follow each other: attackId 100 with attackNum 3
    /// reads 100, 101 and 102. Ids without a row are skipped without a log entry, so the lists can
    /// be shorter than asked for, and a number of 0 gives an empty list.
    /// </summary>
    static (List<AttackMaster>, List<MstBuff.Param> Buffs, List<MstBuff.Param> SubBuffs) TakeStage(
        AttackData attack, int attackId, int attackNum, int buffId, int buffNum, int subBuffId, int subBuffNum)
    {
        List<AttackMaster> hits = [];
        for (var i = 0; i < attackNum; i++)
            if (MstAttack.instance.Search(attackId + i) is { } hit) hits.Add(new(hit, PickUpAttackTags(hit.attackTagId)));
        // Or-ed in, so that a later stage without damage rows doesn't clear what an earlier one
        // has set.
        attack.isAttack |= hits.Count > 0;
        return (hits, TakeBuffs(buffId, buffNum), TakeBuffs(subBuffId, subBuffNum));

        List<MstBuff.Param> TakeBuffs(int id, int num)
        {
            List<MstBuff.Param> buffs = [];
            for (var i = 0; i < num; i++)
                if (MstBuff.instance.Search(id + i) is { } buff) buffs.Add(buff);
            // Sub buffs pass through here as well, so they mark the attack just as the main buffs
            // do.
            foreach (var buff in buffs) AttackDataCheck(buff, attack);
            return buffs;
        }
    }

    /// <summary>
    /// Rows that name an unknown tag are left out, so each tag id in the result can be found in
    /// MstTag.
    /// </summary>
    static MstAttackTagGroup.Param[] PickUpAttackTags(int groupId) =>
        [.. MstAttackTagGroup.instance.list.Where(row => row.groupId == groupId && MstTag.instance.Search(row.tagId) is not null)];

    /// <summary>Notes what a buff makes of an attack.</summary>
    static void AttackDataCheck(MstBuff.Param mstBuff, AttackData attack)
    {
        // Flags are only set here, never cleared, so an attack with several buffs can be healing
        // and raise a status at once.
        switch (mstBuff.buffFuntion)
        {
            case NegativeBuffRelease:
                attack.isDispel = true;
                break;

            case StateBuffRelease:
                attack.isCure = true;
                break;

            case ReviveMaxHp:
                attack.isResurrection = true;
                break;

            case RecoveryMaxHp or RecoveryMagicPower or RecoveryATK or RegenHPRate or RegenHPImmediate:
                attack.isHealing = true;
                break;

            // The two ranges follow the numeric order of BuffFuntion. A value inserted between
            // their ends counts as a status gain without being named here.
            case AbsorptionDamage or ImpairedGuard or Penetration or ResistMultiAttack or ResistWholeAttack or WithstandHp
                or (>= OffensePower and <= ImpactWeak) or RecoveryRate or ReflectionDamage or (>= DisableAll and <= BoostTen)
                or BaseCoolTimeA or BaseCoolTimeB or AdditionalFixedDamage or DisableBleed or DisableCharm or DisableDisablePenetration
                or GrantSkillDamage or DisableDebuffCoolTime:
                attack.isStatusUp = true;
                break;

            // Whatever isn't listed above makes the attack count as offensive, even if it has no
            // damage rows. A new helpful buff function needs a case of its own.
            default:
                attack.isAttack = true;
                break;
        }
    }
}
