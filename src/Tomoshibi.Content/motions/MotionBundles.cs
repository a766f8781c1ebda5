/*
 * Lists the bundles to make as pairs of a name and a function, and tells which sets somebody uses.
 * Reading All settles names and styles at once, while poses and clips are built only when a Make
 * function is called. A set is one everyday bundle plus one for each row of s_attacks. Persons go
 * through Performer and creatures through CreaturePerformer, and both end in Bundle, which hangs
 * the templates on one node. SetsOf forms its names with the same NameOf methods, so a change to
 * naming must reach both sides.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.UnitSkillMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>
/// The motions as the game loads them. There is a set for each weapon, and one for each person with theirs; every attack lies in a
/// bundle of its own.
/// </summary>
static class MotionBundles
{
    /// <summary>The numbers by which the rows of attacks name their motions, and how those go.</summary>
    static readonly (int Number, Func<Performer, string> Text)[] s_attacks =
    [
        (1, performer => performer.Attack),
        (2, _ => Repertoire.Critical),
        (3, performer => performer.Counter),
        (11, _ => Repertoire.Skill),
        (12, _ => Repertoire.GreatSkill),
    ];

    /// <summary>
    /// Critical and Counter repeat numbers from s_attacks. They are compared with the number of an
    /// attack to pick the kind of blow, so a renumbered row needs the same change here.
    /// </summary>
    const int Critical = 2;
    const int Counter = 3;

    /// <summary>Every weapon, and the jobs that use theirs in another way.</summary>
    static readonly FightingStyle[] s_styles =
    [
        .. MstWeapon.instance.list.Select(weapon => weapon.weaponType).Where(type => type <= WeaponType.Monster).Distinct().Select(type => new FightingStyle(type)),
        FightingStyle.Witch,
    ];

    /// <summary>
    /// Spreading the sets runs StyleOf for each human with a bearing, so a gap in the tables throws
    /// as soon as All is read, before a bundle is made. Each read builds the list anew.
    /// </summary>
    public static IEnumerable<(string Name, Func<byte[]> Make)> All =>
    [
        (nameof(UnitDBT), () => Bundles.Of(nameof(UnitDBT), ModelTable.Make())),
        .. s_styles.SelectMany(style => Set(style.Name, Bearing.Plain, style)),
        .. Cast.All.OfType<Creature>().SelectMany(Set),
        .. Cast.All.OfType<Human>().SelectMany(Set),
    ];

    /// <summary>Whether a row of attacks finds its motion by this number.</summary>
    public static bool HasAttack(int number) => Array.Exists(s_attacks, attack => attack.Number == number);

    /// <summary>What somebody can do: with their own weapon in their own way.</summary>
    public static UnitDBT.MotionSet[] SetsOf(int series)
    {
        // A creature has a single set without a weapon, under its bare series: the name that
        // Set(Creature) gives its bundles.
        var who = Cast.Find(series);
        if (who is Creature) return [SetOf(new(WeaponType.None), NameOf(series))];

        // Only a human with a bearing has a set of their own here. For others own is null, so the
        // weapon filter lets all shared styles through and nothing is added. Otherwise the shared
        // styles of the same weapon, whatever their job, give way to the person's set, which comes
        // last.
        var own = who is Human { Bearing: not null } ? StyleOf(series) : null;
        return [.. s_styles.Where(style => style.Weapon != own?.Weapon).Select(style => SetOf(style, style.Name)), .. own is null ? [] : new[] { SetOf(own, NameOf(series, own)) }];
    }

    /// <summary>
    /// normal, etc, buff and emo share one name because Everyday puts these four into one bundle.
    /// The skills follow the order of s_attacks: a set called 001234 gets 001234_1, 001234_2,
    /// 001234_3, 001234_11 and 001234_12.
    /// </summary>
    static UnitDBT.MotionSet SetOf(FightingStyle style, string name) => new()
    {
        weaponType = style.Weapon,
        jobMotionType = style.Job,
        normal = name,
        skills = Array.ConvertAll(s_attacks, attack => NameOf(name, attack.Number)),
        etc = name,
        buff = name,
        emo = name,
    };

    /// <summary>
    /// Needs both the unit, for the weapon, and its job, for the way of using it. If either is
    /// missing it throws rather than fall back to a shared style.
    /// </summary>
    static FightingStyle StyleOf(int series) => AttackRows.UnitOf(series) is { } unit && AttackRows.JobOf(series) is { } job
        ? new(unit.weaponType1, job.jobMotionType)
        : throw new InvalidOperationException($"The tables have no unit of the series {series}, or no job for it.");

    /// <summary>
    /// Pads to six digits, so series 1234 becomes 001234.
    /// </summary>
    static string NameOf(int series) => $"{series:000000}";

    /// <summary>
    /// The style is built again from the weapon alone, so the job has no part in the name.
    /// </summary>
    static string NameOf(int series, FightingStyle style) => $"{series:000000}_{new FightingStyle(style.Weapon).Name}";

    static string NameOf(string set, int attack) => $"{set}_{attack}";

    /// <summary>
    /// The bearing is checked first, so StyleOf is not asked about people without one. They get no
    /// bundles and make do with the shared sets.
    /// </summary>
    static IEnumerable<(string Name, Func<byte[]> Make)> Set(Human who) =>
        who.Bearing is { } bearing && StyleOf(who.Series) is var style ? Set(NameOf(who.Series, style), bearing, style, who) : [];

    /// <param name="who">If it is somebody: people have voices, and skills in the colours of their class.</param>
    static IEnumerable<(string Name, Func<byte[]> Make)> Set(string name, Bearing bearing, FightingStyle style, Human? who = null) =>
    [
        Bundle(name, () => Everyday(PerformerOf(bearing, style, who), Cries.Of(who?.Series ?? 0))),
        .. s_attacks.Select(attack => Bundle(NameOf(name, attack.Number), () =>
        {
            // The performer is made inside the function, so listing the bundles builds no poses.
            // The row's text is asked of it because the attack and the counter depend on the
            // weapon.
            var performer = PerformerOf(bearing, style, who);
            var skill = Attack(performer, style, who?.Series ?? 0, attack.Number, attack.Text(performer));
            // A shared set belongs to nobody, so it ends here without cries or a timeline.
            if (who is null) return new() { skill = skill };

            var cries = Cries.Of(who.Series)?.At(attack.Number) ?? [];
            // The cries go before the effects that Attack has added. Compose is handed them
            // separately, for the timeline.
            skill.attackEffect = [.. cries, .. skill.attackEffect];
            Compose(skill, who, performer.Act, cries);
            return new() { skill = skill };
        })),
    ];

    /// <summary>Adds the timeline of a skill that has a score.</summary>
    static void Compose(UnitSkillMotionTemplate skill, Character who, Func<string, Clip> act, UnitMotionTemplate.AttackEffect[] cries)
    {
        // Without a score the skill stays as Attack left it.
        if (SkillScores.Find(who.Series, skill.skillModelId) is not { } score) return;

        skill.hitEffect = HitEffects.Of(AttackRows.KindOf(who.Series, skill.skillModelId));
        // The score gives its motions as text, and act turns them into clips. The shadow's clip is
        // made only if the score has a motion for it.
        skill.timeline = new SkillTimeline(score, hasBand: who is Comrade).Write(act(score.Motion), cries, score.ShadowMotion is { } motion ? act(motion) : null);
    }

    /// <summary>
    /// Nobody, or a person without a figure, passes null, and Performer then takes
    /// AnybodysSkeleton.
    /// </summary>
    static Performer PerformerOf(Bearing bearing, FightingStyle style, Human? who) => new(bearing, style, who?.Figure?.Skeleton);

    static IEnumerable<(string Name, Func<byte[]> Make)> Set(Creature who) =>
    [
        Bundle(NameOf(who.Series), () => new CreaturePerformer(who.Body).Everyday()),
        .. s_attacks.Select(attack => Bundle(NameOf(NameOf(who.Series), attack.Number), () =>
        {
            // Strike gives the clip together with its blows, which the effects below are worked
            // from.
            var (clip, blows) = new CreaturePerformer(who.Body).Strike($"attack{attack.Number}");
            var skill = Attack(attack.Number, clip);
            who.Blow.AddTo(skill, blows);
            BlowShots.AddTo(skill, blows, attack.Number == Critical, attack.Number == Counter, who.Body.Growth);
            Compose(skill, who, new CreaturePerformer(who.Body).Act, []);
            return new() { skill = skill };
        })),
    ];

    /// <summary>
    /// The name is settled at once, the content when the function runs.
    /// </summary>
    static (string, Func<byte[]>) Bundle(string set, Func<UnitDBLink> make)
    {
        var name = ResourceNames.UMDB(set);
        return (name, () => Bundles.Of(name, Templates.Build(() =>
        {
            var link = make();
            // Defences go with the everyday motions; an attack bundle has no normal and skips
            // this.
            if (link.normal is { } everyday) Defences.AddTo(everyday);
            var node = new Node(name) { Components = { link } };
            // An attack bundle fills skill alone and an everyday one the other four, so empty ones
            // are passed over. The templates are both named by the link and added to the node
            // beside it.
            foreach (var motions in new UnitMotionTemplate?[] { link.normal, link.skill, link.etc, link.buff, link.emo })
                if (motions is not null) node.Components.Add(motions);
            return node;
        }), VisualBundles.Shapes));
    }

    static UnitDBLink Everyday(Performer performer, Cries? cries)
    {
        // The ordinary knockdown and the one by a skill look alike, so this clip and the next are
        // built once and each used in two fields.
        var knockdown = performer.Play("knockdown", Repertoire.Fall);
        var lying = performer.Repeat("knockdownLoop", Repertoire.Lie);
        var celebration = performer.Play("celebration", Repertoire.Joy);
        return new()
        {
            normal = new()
            {
                // UnitControllerBase.IsIdle goes by these names.
                idle = performer.Repeat("idle", Repertoire.Idle),
                idleRelax = performer.Repeat("idleRelax", Repertoire.Rest),
                walk = performer.Go("walk", Gait.Walk),
                run = performer.Go("run", Gait.Run),
                dead = performer.Play("dead", Repertoire.Die),
                flinch = performer.Play("flinch", Repertoire.Flinch),
                knockback = performer.Play("knockback", Repertoire.Knockback),
                knockback2 = performer.Play("knockback2", Repertoire.Stagger),
                knockdown = knockdown,
                knockdownLoop = lying,
                skillKnockdown = knockdown,
                skillKnockdownLoop = lying,
                skillPickOneselfUp = performer.Play("skillPickOneselfUp", Repertoire.Rise),
                enter = performer.Play("enter", Repertoire.Enter),
                cutin = performer.Play("cutin", Repertoire.CutIn),
                jump = performer.Play("jump", Repertoire.Leap),
                withdraw = performer.Play("withdraw", Repertoire.Withdraw),
                deadEffect = cries?.WhenFallen ?? [],
                randomDamageHitEffect = cries?.WhenHit ?? [],
            },
            etc = new()
            {
                celebration = celebration,
                celebrationLoop = performer.Repeat("celebrationLoop", Repertoire.Joyful),
                mourning = performer.Play("mourning", Repertoire.Grief),
                mourningLoop = performer.Repeat("mourningLoop", Repertoire.Grieving),
            },
            buff = Ailments.Shown(
                performer.Play("frozen", Repertoire.Frozen), performer.Repeat("shocked", Repertoire.Shocked),
                performer.Repeat("stunned", Repertoire.Dizzy), performer.Repeat("asleep", Repertoire.Asleep)),
            emo = new()
            {
                emoCelebration = performer.Play("emoCelebration", Repertoire.Cheer),
                emoMainStun = performer.Repeat("emoMainStun", Repertoire.Dizzy),
            },
        };
    }

    /// <summary>
    /// Adds what the weapon brings to the bare attack: the dash, and effects worked from the frames
    /// in which the clip strikes. Creatures call the other Attack directly and add their own
    /// effects.
    /// </summary>
    static UnitSkillMotionTemplate Attack(Performer performer, FightingStyle style, int series, int number, string text)
    {
        var (clip, blows) = performer.Strike($"attack{number}", text);
        var attack = Attack(number, clip);
        attack.dash = performer.Go("dash", Gait.Dash);
        // Without a unit for the series, as a shared set may have none, the light is that of
        // steel.
        var light = AttackRows.UnitOf(series) is { } unit ? Hues.Of(unit.battleType) : Hues.Steel;
        Blow.Of(style, light, isCritical: number == Critical, isCounter: number == Counter).AddTo(attack, blows);
        BlowShots.AddTo(attack, blows, number == Critical, number == Counter);
        return attack;
    }

    /// <summary>
    /// The part that persons and creatures share. It leaves dash unset, so a creature's attack has
    /// none from here.
    /// </summary>
    static UnitSkillMotionTemplate Attack(int number, Clip clip) => new()
    {
        skillModelId = number,
        skillType = SKILLTYPE.FaceToFace,
        dashSpeed = 0.35f,
        skill = clip,
    };
}
