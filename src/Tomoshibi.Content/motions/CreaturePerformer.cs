using System.Globalization;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Turns lines of text into the motions of a creature.</summary>
sealed class CreaturePerformer
{
    // Under ailments all are alike.
    const string Frozen = "home squash .94 tip -4 eyes 2 / 30 tip -4";
    const string Shocked = "home squash .92 eyes 2 / 3~ bend 5 / 3~ bend -5 / 3~ bend 4 / 3 home squash .92 eyes 2";
    const string Stunned = "home bend 8 tip 3 eyes 0 / 12~ bend 0 tip 6 / 12~ bend -8 tip 3 / 12~ bend 0 tip -2 / 12 home bend 8 tip 3 eyes 0";
    const string Asleep = "home squash .86 lean 12 eyes 0 / 36 squash .92 lean 9 / 36 home squash .86 lean 12 eyes 0";

    readonly CreatureBody _creature;
    readonly Dictionary<string, Moment> _poses = [];
    readonly Score _score;
    readonly Manner _manner;

    public CreaturePerformer(CreatureBody creature)
    {
        (_creature, _score, _manner) = (creature, new Score(_poses), new Manner(creature.Habits.Weight, 0, 0));
        _poses["home"] = _score.Pose("squash 1 size 1 eyes 1");
        _poses["fallen"] = _score.Read(creature.Habits.Fall)[^1].Moment;
    }

    public Clip Play(string name, string text, ClipWrap wrap = ClipWrap.Hold) => Play(name, _score.Read(text), wrap).Clip;

    /// <summary>The attack, and the frames in which it strikes.</summary>
    public (Clip Clip, int[] Blows) Strike(string name) => Play(name, Blow(), ClipWrap.Hold);

    /// <summary>The motion of a skill; "blow" is the attack's.</summary>
    public Clip Act(string text) => Play("skill", text == "blow" ? Blow() : _score.Read(text), ClipWrap.Hold).Clip;

    static UnitMotionTemplate.AttackEffect FromChest(int frame, Node effect) =>
        new() { frame = frame, effect = effect, type = UnitMotionTemplate.EffectType.AtPositionTag, id = ((int)Anchor.Chest).ToString(CultureInfo.InvariantCulture) };

    List<Key> Blow()
    {
        const float rest = 0.3f;
        var keys = _score.Read(_creature.Habits.Attack);
        // The game moves the attacker to its target, so only the last part of a leap is left to the motion.
        foreach (var key in keys) key.Moment[Word.HipZ] *= rest;
        return keys;
    }

    (Clip Clip, int[] Blows) Play(string name, List<Key> keys, ClipWrap wrap)
    {
        // Manner.Even keeps the frames that the text gives: only Inertia knows the creature's weight.
        var course = new Course(keys, Manner.Even, CreatureActor.Unit);
        var actor = new CreatureActor(_creature);
        foreach (var (frame, moment, face) in course.Follow(new Inertia(_manner), wrap == ClipWrap.Loop))
        {
            if (frame == 0) actor.Forget();
            actor.Play(moment, face);
        }

        return (actor.ToClip(name, wrap), [.. course.Blows]);
    }

    public UnitDBLink Everyday()
    {
        var habits = _creature.Habits;
        var (idle, walk) = (Play("idle", habits.Idle, ClipWrap.Loop), Play("walk", habits.Walk, ClipWrap.Loop));
        var (hurt, fall) = (Play("knockback", habits.Hurt), Play("knockdown", habits.Fall));
        var lying = Play("knockdownLoop", "fallen / 30 squash +.02 / 30 fallen", ClipWrap.Loop);
        var joy = Play("celebration", habits.Joy);
        var stunned = Play("stunned", Stunned, ClipWrap.Loop);
        return new()
        {
            normal = new()
            {
                idle = idle,
                idleRelax = idle,
                walk = walk,
                run = walk,
                dead = fall,
                flinch = Play("flinch", habits.Flinch),
                knockback = hurt,
                knockback2 = hurt,
                knockdown = fall,
                knockdownLoop = lying,
                skillKnockdown = fall,
                skillKnockdownLoop = lying,
                skillPickOneselfUp = Play("skillPickOneselfUp", "fallen / 8 fallen squash .7 / 9^ home squash 1.1 / 3 squash .8 / 8 home"),
                enter = walk,
                jump = walk,
                // Backwards, in hops: whoever walked would slide.
                withdraw = Play("withdraw", "fallen / 3 home squash .75 / 6^ home squash 1.1 tip -8 / 2 home squash .8 / 6^ home squash 1.1 tip -8"),
                // The light that it gives back before it vanishes. Heavy ones let go of more, and earlier, so that everybody sees it.
                deadEffect = [FromChest(34, Blessings.GivenBack()), .. habits.Weight < 0.8f ? [] : new[] { FromChest(20, Blessings.LetGo()) }],
            },
            etc = new() { celebration = joy, celebrationLoop = idle, mourning = idle, mourningLoop = idle },
            buff = Ailments.Shown(Play("frozen", Frozen), Play("shocked", Shocked, ClipWrap.Loop), stunned, Play("asleep", Asleep, ClipWrap.Loop)),
            emo = new() { emoCelebration = joy, emoMainStun = stunned },
        };
    }
}
