/*
 * Plays the motions of people and creatures on bare skeletons and measures where the bones are. A
 * Performer or CreaturePerformer turns a written motion into a Clip; Sample poses fresh nodes at
 * one moment and gives the place of each bone, and DistanceBetween compares two such poses by
 * their ends. Places are in metres and times in seconds, at 30 frames a second. The tolerances are
 * part of what is tested: they say how much of a jump or slip is allowed between motions.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class MotionTests
{
    // The bones whose places have to fit. Elbows and knees may bend another way.
    static readonly string[] s_ends = ["body", "head", "R_hand", "L_hand", "R_foot", "L_foot"];

    public static TheoryData<WeaponType> Weapons => [WeaponType.Sword, WeaponType.BigSword, WeaponType.Bow, WeaponType.Knife, WeaponType.Spear, WeaponType.HandUnit];

    [Theory]
    [MemberData(nameof(Weapons))]
    public void FightingMotionsBeginAndEndInTheWeaponsStance(WeaponType weapon)
    {
        var performer = new Performer(Bearing.Plain, new(weapon));
        // The yardstick for all motions of this weapon. As each begins and ends within 9 cm of it,
        // any of them can follow any other without a visible jump.
        var ready = performer.Play("ready", "ready / 2 ready");
        foreach (var text in new[] { performer.Attack, Repertoire.Flinch, Repertoire.Counter, Repertoire.Skill, Repertoire.GreatSkill })
        {
            var clip = performer.Play("motion", text);
            foreach (var time in new[] { 0, clip.Length })
                Assert.InRange(DistanceBetween(PlacesAt(ready, 0), PlacesAt(clip, time)), 0, 0.09f);
        }
    }

    [Theory]
    [MemberData(nameof(Weapons))]
    public void StandingFeetStayWhereTheyAre(WeaponType weapon)
    {
        var idle = new Performer(Bearing.Plain, new(weapon)).Repeat("idle", Repertoire.Idle);
        var start = PlacesAt(idle, 0);
        // Both feet are compared with the start and not with the step before, so a slow drift adds
        // up and is found once it exceeds 12 mm.
        for (var time = 0f; time < idle.Length; time += 0.1f)
        {
            var now = PlacesAt(idle, time);
            Assert.InRange(Vector3.Distance(start["R_foot"], now["R_foot"]), 0, 0.012f);
            Assert.InRange(Vector3.Distance(start["L_foot"], now["L_foot"]), 0, 0.012f);
        }
    }

    [Theory]
    [InlineData(WeaponType.Sword)]
    [InlineData(WeaponType.BigSword)]
    [InlineData(WeaponType.Spear)]
    [InlineData(WeaponType.HandUnit)]
    public void HandsAreQuickWhenTheBlowLands(WeaponType weapon)
    {
        var performer = new Performer(Bearing.Plain, new(weapon));
        var (clip, blows) = performer.Strike("attack", performer.Attack);
        // Must come first: the range below reads the first and the last blow.
        Assert.NotEmpty(blows);
        // The way of the right hand since the frame before, so it needs a frame of at least 1;
        // that is why the range below begins there.
        float SpeedAt(int frame) => Vector3.Distance(PlacesAt(clip, frame / 30f)["R_hand"], PlacesAt(clip, (frame - 1) / 30f)["R_hand"]);
        var fastest = Enumerable.Range(1, (int)(clip.Length * 30)).MaxBy(SpeedAt);
        // With blows in the frames 12 and 20, the fastest frame may lie from 8 to 24.
        Assert.InRange(fastest, blows[0] - 4, blows[^1] + 4);
    }

    [Fact]
    public void HandsOpenUntilTheNextPoseUnlessTheyHoldSomething()
    {
        // The numbers are the frames that each step takes: the hands are open at 10, stay so until
        // 15 and are back in the stance at 25. So frame 12 lies in the open pose, and 0 and 25
        // outside it.
        var clip = new Performer(Bearing.Plain, new(WeaponType.Sword)).Act("ready / 10 R .3 .8 .3 L .3 .8 .3 openR openL / 5 / 10 ready");
        Assert.Equal([0, 1, 0], new[] { 0, 12, 25 }.Select(frame => SizeOf("L_open", frame)));
        Assert.All(Enumerable.Range(0, 26), frame =>
        {
            // The sword is in the right hand, so openR must have no effect on it.
            Assert.Equal(0, SizeOf("R_open", frame));
            // One of both is always there.
            Assert.Equal(1, SizeOf("L_open", frame) + SizeOf("L_fist", frame), 1e-5f);
        });

        // A hand is shown or hidden by its scale, 1 or 0, and X stands for all three axes.
        float SizeOf(string bone, int frame)
        {
            var nodes = Anatomy.Skeleton.ToNodes();
            clip.Sample(nodes["root"], frame / (float)Clip.Rate);
            return nodes[bone].LocalScale.X;
        }
    }

    [Fact]
    public void HairAndCapesSwingAfterTheBodyAndStayAboveTheGround()
    {
        var performer = new Performer(Bearing.Plain, new(WeaponType.Sword));
        string[] ends = [.. Performer.AnybodysSkeleton.Strands.Select(strand => strand.Bones[^1].Name)];
        var run = performer.Go("run", Gait.Run);
        // The end is taken just short of the clip's length, so that a repeating clip can't answer
        // with its first moment and make the comparison empty.
        var (start, end) = (Sample(Performer.AnybodysSkeleton, run, 0), Sample(Performer.AnybodysSkeleton, run, run.Length * 0.9999f));
        Assert.All(ends, bone => Assert.InRange(Vector3.Distance(start[bone], end[bone]), 0, 0.02f));

        var fall = performer.Play("knockdown", Repertoire.Fall);
        // The swing is measured from a strand's first bone to its last. With a single bone that
        // would be zero in every frame.
        foreach (var strand in Performer.AnybodysSkeleton.Strands.Where(strand => strand.Bones.Length > 1))
        {
            var ways = Enumerable.Range(0, (int)(fall.Length * 30)).Select(frame => Sample(Performer.AnybodysSkeleton, fall, frame / 30f))
                .Select(places => (places[strand.Bones[^1].Name], places[strand.Bones[0].Name])).ToArray();
            Assert.All(ways, way => Assert.True(way.Item1.Y > 0));
            // Taking the first bone's place from the last one's removes the way that the body
            // itself falls, though not its turning. What remains must depart by more than 8 cm
            // from frame 0.
            Assert.True(ways.Max(way => Vector3.Distance(way.Item1 - way.Item2, ways[0].Item1 - ways[0].Item2)) > 0.08f, strand.Bones[0].Name);
        }
    }

    [Fact]
    public void MirroredFiguresHaveAPartnerForEachBoneOnASide()
    {
        // People have their skeleton in Figure, creatures in Body; whoever has neither is dropped
        // by OfType.
        Skeleton[] all = [Performer.AnybodysSkeleton, .. Cast.All.Select(who => who.Figure?.Skeleton ?? who.Body?.Skeleton).OfType<Skeleton>()];
        // Skeletons are measured in millimetres, and joints within 1 mm of the middle need no
        // partner. One at X 120 must have its partner at X -120, with the same Y and Z.
        foreach (var skeleton in all)
            foreach (var joint in skeleton.Joints.Where(joint => MathF.Abs(joint.Position.X) > 1))
                Assert.InRange(Vector3.Distance(skeleton[MeshTool.ReverseBone(joint.Name)].Position, joint.Position * new Vector3(-1, 1, 1)), 0, 0.01f);
    }

    [Fact]
    public void CreaturesRiseFromWhereTheyHaveFallen()
    {
        foreach (var who in Cast.All.OfType<Creature>())
        {
            var body = who.Body;
            var motions = new CreaturePerformer(body).Everyday().normal!;
            var fallen = Sample(body.Skeleton, motions.knockdown!, motions.knockdown!.Length);
            var rising = Sample(body.Skeleton, motions.skillPickOneselfUp!, 0);
            // The allowance grows with the creature: 12 cm at a Growth of 1, 24 cm at 2.
            Assert.True(DistanceBetween(fallen, rising) < 0.12f * body.Growth, $"{who.Name}: {DistanceBetween(fallen, rising)} m");
        }
    }

    [Fact]
    public void FallenCreaturesLieOnTheGround()
    {
        foreach (var who in Cast.All.OfType<Creature>())
        {
            var body = who.Body;
            var clay = new Clay(body.Growth);
            // The sculpture has no vertices before this call, and the search for the lowest one
            // needs them.
            clay.Build(() => body.Build(clay));
            var fall = new CreaturePerformer(body).Everyday().normal!.knockdown!;
            var nodes = body.Skeleton.ToNodes();
            // Poses the nodes as they lie at the end. Each vertex then follows its bones: its
            // offset from a bone at rest, turned from millimetres into metres, goes through that
            // bone's matrix, and the results are added by their shares.
            fall.Sample(nodes["root"], fall.Length);
            // The air round a lamp has no weight.
            var lowest = clay.Sculpture.Vertices.ToArray().Where(vertex => !vertex.Look.IsAir).Min(vertex => vertex.Look.Follow!(vertex.Position)
                .Sum(pull => pull.Share * Vector3.Transform((vertex.Position - body.Skeleton[pull.Bone].Position) / 1000, nodes[pull.Bone].WorldMatrix).Y));
            Assert.True(lowest > -0.15f * body.Growth, $"{who.Name} lies {-lowest} m deep");
        }
    }

    /// <summary>
    /// Gives the largest distance, not a sum, so one misplaced hand is enough to fail. Creatures
    /// may lack some of the ends, which are skipped; but just the first pose is asked, so both must
    /// come from the same skeleton.
    /// </summary>
    static float DistanceBetween(Dictionary<string, Vector3> first, Dictionary<string, Vector3> second) =>
        s_ends.Where(first.ContainsKey).Max(bone => Vector3.Distance(first[bone], second[bone]));

    static Dictionary<string, Vector3> PlacesAt(Clip clip, float time) => Sample(Anatomy.Skeleton, clip, time);

    static Dictionary<string, Vector3> Sample(Skeleton skeleton, Clip clip, float time)
    {
        // New nodes for every sample, so that no pose is left over from the one before.
        var nodes = skeleton.ToNodes();
        clip.Sample(nodes["root"], time);
        return nodes.ToDictionary(node => node.Key, node => node.Value.Position);
    }
}
