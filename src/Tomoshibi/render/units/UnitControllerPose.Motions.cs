/*
 * Plays a motion by name or type, with its effects and the loop that may follow it, and then
 * brings the figure to rest. The public Play methods first call ResetMotionCoroutine, so that one
 * motion at a time drives the figure. PlayMotion starts _PlayMotion, which looks up clip, effects
 * and follower in the motion set, waits for them and ends in StandIdle. Effects placed by
 * FireEffect gather in one list, which skills share, until ResetMotionEffectCoroutine destroys
 * them.
 */
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi;

/// <summary>The motions that menus ask for: each is played once, then the figure stands idle.</summary>
public sealed partial class UnitControllerPose
{
    /// <summary>
    /// A name that is not listed comes out as None, the enum's default, and so plays the last
    /// motion again. Upper and lower case count.
    /// </summary>
    static readonly Dictionary<string, UnitMotionType> s_motionNames = new()
    {
        ["attack"] = UnitMotionType.Attack,
        ["idle"] = UnitMotionType.Idle,
        ["idleRelax"] = UnitMotionType.IdleRelax,
        ["walk"] = UnitMotionType.Walk,
        ["run"] = UnitMotionType.Run,
        ["dead"] = UnitMotionType.Dead,
        ["flinch"] = UnitMotionType.Flinch,
        ["knockback"] = UnitMotionType.Knockback,
        ["knockback2"] = UnitMotionType.Knockback2,
        ["knockdown"] = UnitMotionType.Knockdown,
        ["enter"] = UnitMotionType.Enter,
        ["cutin"] = UnitMotionType.Cutin,
        ["jump"] = UnitMotionType.Jump,
        ["withdraw"] = UnitMotionType.Withdraw,
        ["celebration"] = UnitMotionType.Celebration,
        ["emo celebration"] = UnitMotionType.EmoCelebration,
        ["mourning"] = UnitMotionType.Mourning,
        ["stan"] = UnitMotionType.Stan,
        ["emo main stun"] = UnitMotionType.EmoMainStun,
    };

    /// <summary>
    /// Owns the effects that FireEffect has placed. They stay until ResetMotionEffectCoroutine
    /// destroys them.
    /// </summary>
    readonly List<Node> _EffectBags = [];
    /// <summary>
    /// The running _PlayMotion, or the FollowWith that waits to queue a second clip. Stopping it
    /// keeps a superseded motion from changing the figure later.
    /// </summary>
    Routine? _MotionCoroutine;
    Routine? _MotionEffectsCoroutine;

    /// <summary>The clip of the motion that was played last.</summary>
    public Clip? Motion { get; private set; }

    /// <inheritdoc cref="PlayMotion(UnitMotionType, bool, bool, float, bool)"/>
    public void PlayMotion(string motionName, bool autoIdle, bool autoRotate, float fade, bool singleMotion) =>
        PlayMotion(s_motionNames.GetValueOrDefault(motionName), autoIdle, autoRotate, fade, singleMotion);

    /// <summary>Plays a motion; none plays the last one again.</summary>
    /// <param name="autoIdle">Afterwards the figure stands idle.</param>
    /// <param name="autoRotate">It then stands in the relaxed idle.</param>
    /// <param name="singleMotion">The motion's effects outlive it.</param>
    public void PlayMotion(UnitMotionType motion, bool autoIdle, bool autoRotate, float fade, bool singleMotion)
    {
        // The older motion has to stop first, or both routines would write Motion and set clips by
        // turns. This also removes its effects, even those that singleMotion had left behind.
        ResetMotionCoroutine();
        _MotionCoroutine = StartRoutine(_PlayMotion(motion, autoIdle, autoRotate, fade, singleMotion));
    }

    public void PlayRelax(float fade)
    {
        // Motion keeps its value here, so a later PlayMotion with None goes back to the motion
        // before the rest.
        ResetMotionCoroutine();
        CrossFade(motionSet?.normal?.idleRelax ?? motionSet?.normal?.idle, fade);
    }

    public void PlayIdle(float fade)
    {
        ResetMotionCoroutine();
        CrossFade(motionSet?.normal?.idle, fade);
    }

    public void PlayRun()
    {
        ResetMotionCoroutine();
        CrossFade(motionSet?.normal?.run, 0.2f);
    }

    /// <summary>Ends the motion; the figure keeps moving as it does, until it is told something else.</summary>
    public void ResetMotionCoroutine()
    {
        _MotionCoroutine?.Stop();
        _MotionCoroutine = null;
        ResetMotionEffectCoroutine();
    }

    /// <summary>
    /// Stops effects that are still to come and destroys those already placed. _PlayMotion and
    /// _Attack also call it when they finish.
    /// </summary>
    public void ResetMotionEffectCoroutine()
    {
        _MotionEffectsCoroutine?.Stop();
        _MotionEffectsCoroutine = null;
        foreach (var effect in _EffectBags) effect.Destroy();
        _EffectBags.Clear();
    }

    /// <summary>Fades to a clip, and on to a second one when the first has ended.</summary>
    public void NonePlayingCrossFade(Clip? clip, float fade, Clip? clip2)
    {
        // The reset comes before the check, so a missing clip still ends the motion under way.
        ResetMotionCoroutine();
        if (!clip.Alive()) return;

        AddClip(clip);
        AddClip(clip2);
        CrossFade(clip, fade);
        if (clip2.Alive()) _MotionCoroutine = StartRoutine(FollowWith(clip2, clip.Length));
    }

    /// <summary>
    /// PlayEffects calls this for an effect that is due. One AttackEffect may place several nodes;
    /// they take the figure's layer and go into the list for later removal.
    /// </summary>
    public void FireEffect(AttackEffect ae)
    {
        foreach (var effect in PlaceEffect(ae))
        {
            Util.ChangeLayerChildren(effect, Node.Layer);
            _EffectBags.Add(effect);
        }
    }

    IEnumerator FollowWith(Clip clip, float seconds)
    {
        yield return Wait.Seconds(seconds);
        PlayQueued(clip);
    }

    IEnumerator _PlayMotion(UnitMotionType motion, bool autoIdle, bool autoRotate, float fade, bool singleMotion)
    {
        // None leaves Motion alone but finds neither effects nor follower. After a Knockdown with
        // a loop, Motion is the loop, so None then plays knockdownLoop and not the fall.
        if (motion != UnitMotionType.None) Motion = ClipOf(motion);
        if (EffectsOf(motion) is { } effects) _MotionEffectsCoroutine = StartRoutine(PlayEffects(effects, FireEffect));

        var follower = FollowerOf(motion);
        if (Motion.Alive())
        {
            if (EndsByItself(Motion)) CrossFadeAnew(Motion, fade);
            else CrossFade(Motion, fade);
            // A motion with a follower runs its full length. Otherwise the wait is shorter by the
            // fade, so that the idle blends into the clip's last moments: 2 seconds with a fade of
            // 0.3 wait 1.7. EmoCelebration is waited out as well, because StandIdle gives it a
            // fade of its own.
            var isWhole = follower.Alive() || motion == UnitMotionType.EmoCelebration;
            yield return Wait.Seconds(isWhole ? Motion.Length : Motion.Length - fade);
            if (follower.Alive())
            {
                Motion = follower;
                PlayQueued(follower);
                yield return Wait.Seconds(follower.Length);
            }
        }

        // With singleMotion the effects stay until the next reset.
        if (!singleMotion) ResetMotionEffectCoroutine();
        if (autoIdle) StandIdle(motion, autoRotate, follower);
        _MotionCoroutine = null;
    }

    /// <summary>
    /// Chooses the rest by how the last clip ends: after a follower that holds its last frame the
    /// rest is queued, otherwise it is faded in. Some motions lead to the relaxed idle whatever the
    /// caller asked, so a Walk with autoRotate false still ends in relax.
    /// </summary>
    void StandIdle(UnitMotionType motion, bool atEase, Clip? follower)
    {
        var idle = motionSet?.normal?.idle;
        var relax = motionSet?.normal?.idleRelax;
        atEase |= motion is UnitMotionType.Celebration or UnitMotionType.Mourning or UnitMotionType.Walk or UnitMotionType.EmoMainStun;
        if (follower.Alive() && EndsByItself(follower))
            PlayQueued(motion is UnitMotionType.Celebration or UnitMotionType.Mourning ? relax : idle);
        else if (motion == UnitMotionType.EmoCelebration && EndsByItself(Motion))
            CrossFade(relax, 0.3f);
        else
            CrossFade(atEase ? relax : idle, 0.2f);
    }

    /// <summary>
    /// Goes by the wrap mode of the state registered under the clip's name. A clip without a state
    /// counts as one that does not end.
    /// </summary>
    bool EndsByItself(Clip? clip) => animState.GetValueOrDefault(Util.ClipName(clip)) is { Wrap: ClipWrap.Hold };

    /// <summary>
    /// Gives null when the set or the clip is missing; _PlayMotion then skips the waits and goes
    /// straight to the idle. Attack is only the strike of the first skill, without pose or dash,
    /// and Stan is the fifth entry of the buff motions.
    /// </summary>
    Clip? ClipOf(UnitMotionType motion)
    {
        var (normal, etc, emo) = (motionSet?.normal, motionSet?.etc, motionSet?.emo);
        return motion switch
        {
            UnitMotionType.Attack => motionSet?.skills.FirstOrDefault()?.skill,
            UnitMotionType.Idle => normal?.idle,
            UnitMotionType.IdleRelax => normal?.idleRelax,
            UnitMotionType.Walk => normal?.walk,
            UnitMotionType.Run => normal?.run,
            UnitMotionType.Dead => normal?.dead,
            UnitMotionType.Flinch => normal?.flinch,
            UnitMotionType.Knockback => normal?.knockback,
            UnitMotionType.Knockback2 => normal?.knockback2,
            UnitMotionType.Knockdown => normal?.knockdown,
            UnitMotionType.Enter => normal?.enter,
            UnitMotionType.Cutin => normal?.cutin,
            UnitMotionType.Jump => normal?.jump,
            UnitMotionType.Withdraw => normal?.withdraw,
            UnitMotionType.Celebration => etc?.celebration,
            UnitMotionType.EmoCelebration => emo?.emoCelebration,
            UnitMotionType.Mourning => etc?.mourning,
            UnitMotionType.Stan => motionSet?.buff?.buffMotions.ElementAtOrDefault(4)?.clip,
            UnitMotionType.EmoMainStun => emo?.emoMainStun,
            _ => null,
        };
    }

    AttackEffect[]? EffectsOf(UnitMotionType motion) => motion switch
    {
        UnitMotionType.Celebration => motionSet?.etc?.celebrationEffect,
        UnitMotionType.EmoCelebration => motionSet?.emo?.emoCelebrationEffect,
        UnitMotionType.Mourning => motionSet?.etc?.mourningEffect,
        _ => null,
    };

    /// <summary>The clip that holds on where the motion has led.</summary>
    Clip? FollowerOf(UnitMotionType motion) => motion switch
    {
        UnitMotionType.Knockback => motionSet?.normal?.knockbackLoop,
        UnitMotionType.Knockback2 => motionSet?.normal?.knockbackLoop2,
        UnitMotionType.Knockdown => motionSet?.normal?.knockdownLoop,
        UnitMotionType.Celebration => motionSet?.etc?.celebrationLoop,
        UnitMotionType.Mourning => motionSet?.etc?.mourningLoop,
        _ => null,
    };
}
