/*
 * Builds the small battle the skill tests share: the view, the bridge set to in-game, one attacker
 * facing two targets, and a line-up that ties them together. Play hands tracks and this line-up to
 * TimelineBridge, after which the test moves time on. A Body notes what the skill asks of it as
 * short strings in the list of its Actor, so tests compare whole sequences of calls. The tests
 * start the runtime before they build a stage.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>An attacker and its targets, and a bridge to play skills on, frame by frame.</summary>
sealed class SkillStage
{
    public SkillStage(bool playerSide = true)
    {
        BattleView.Build();
        TimelineBridge.SetInGame(true);

        Attacker = new Actor("Attacker", new(0, 0, -3));
        Targets = [new("Target", new(-1, 0, 3)), new("Involved", new(1, 0, 3))];
        // The lists run side by side: the second flag in involvedTargetUnits belongs to the second
        // target. The posture is consistent with the places above, as targetCenter is the middle
        // of (-1, 0, 3) and (1, 0, 3); a test that moves the units has to adjust it too.
        LineUp = new TimelineBaseUnitLineUp
        {
            playerSide = playerSide,
            ownerUnit = Attacker.Unit,
            unit = Attacker.Unit,
            playerUnits = [Attacker.Unit],
            enemyUnits = [.. Targets.Select(target => target.Unit)],
            targetUnits = [.. Targets.Select(target => target.Unit)],
            involvedTargetUnits = [false, true],
            attackPosture = new()
            {
                basePosition = Attacker.Unit.Node.Position,
                baseForward = Vector3.UnitZ,
                baseRotation = Quaternion.Identity,
                baseModelSize = 1,
                mainTargetPosition = Targets[0].Unit.Node.Position,
                mainTargetForward = -Vector3.UnitZ,
                mainTargetModelSize = 1,
                targetCenter = new(0, 0, 3),
            },
        };
    }

    public Actor Attacker { get; }

    public Actor[] Targets { get; }

    public TimelineBaseUnitLineUp LineUp { get; }

    public static TimelineClip Clip(ClipAsset asset, double start = 0, double duration = 1) =>
        new() { Start = start, Duration = duration, Asset = asset };

    /// <summary>A template that sleeps.</summary>
    public static Node Template(string name, params Component[] components) => Templates.Build(() =>
    {
        var node = new Node(name);
        // The components passed in become part of the template, so a caller can keep one and give
        // it to an asset as the reference to the template, as is done with bullets and camera
        // shots.
        foreach (var component in components) node.Add(component);
        return node;
    });

    /// <summary>
    /// No Duration is given, so the end follows from the clips: one that starts at 0.9 and lasts
    /// 0.1 ends the skill at 1.
    /// </summary>
    public void Play(params TimelineTrack[] tracks) => TimelineBridge.Play(new Timeline { Tracks = tracks }, LineUp);

    /// <summary>A battle unit that writes down what a skill asks of it.</summary>
    public sealed class Actor
    {
        public Actor(string name, Vector3 place)
        {
            // Hip and weapon lie at the actor's own origin, so their places in the world equal the
            // actor's until a motion or a test moves them.
            Hip = new Node("Hip");
            var weapon = new Node("R_item");
            var node = new Node(name) { Position = place, Children = { Hip, weapon } };
            // The list exists already, since property initialisers run before the constructor's
            // body; actor and body therefore write to and read from the same one.
            Unit = new Body { Calls = Calls };
            Unit.unitParam.attackPos = Curve.Linear(0, 0, 1, 1);
            Unit.anim = node.Add<ClipPlayer>();
            (Unit.model, Unit.boneWeapon, Unit.rightWeapon, Unit.boneTarget) = (node, weapon, weapon, Hip);
            // Added last, when model, bones and clip player are already in place.
            node.Add(Unit);
        }

        public Body Unit { get; }

        public Node Hip { get; }

        public List<string> Calls { get; } = [];
    }

    public sealed class Body : UnitControllerBridge
    {
        public required List<string> Calls { get; init; }

        public override void EnterTimeline(TimelineBaseUnitLineUp tbulu)
        {
            // The real work runs first, so an entry in the list means that it went through without
            // throwing. LeaveTimeline does the same.
            base.EnterTimeline(tbulu);
            Calls.Add("enter");
        }

        public override void LeaveTimeline(TimelineBaseUnitLineUp tbulu)
        {
            base.LeaveTimeline(tbulu);
            Calls.Add("leave");
        }

        /// <summary>
        /// Does not call the base, so a hit is noted but has no further effect; PopupTotalDamage is
        /// cut short in the same way.
        /// </summary>
        public override void TimeLineAttackFire(bool playDamageEffect, int damageEffectGroupId, bool skillKnockdown) =>
            Calls.Add($"hit {damageEffectGroupId}");

        public override void PopupTotalDamage() => Calls.Add("total");
    }
}
