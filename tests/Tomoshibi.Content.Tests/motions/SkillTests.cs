/*
 * Holds the skill scores against the shipped master tables and against rules of what a viewer must
 * be able to see and hear. Two tests compare the list of skills with the tables; the theories then
 * take each skill from Skills, let Write turn its score and its actor's motion into a Timeline,
 * and examine the clips on its tracks. Clip times are in seconds, and Frames converts them at 30
 * frames a second. The tables lie in static instances that the helpers read, so they must be
 * loaded before anything is looked up.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class SkillTests
{
    // Frames: a blow is seen from a little before it, and its number afterwards; whoever falls needs longer.
    const int BeforeHit = 6, AfterHit = 14, Fall = 18, ShortestShot = 8;

    /// <summary>
    /// A static constructor runs before the first use of the class's static members, so the tables
    /// are there before Skills or a helper asks for them.
    /// </summary>
    static SkillTests() => MasterDecoder.SetupMaster(ShippedTables.Read());

    public static IEnumerable<object[]> Skills => SkillScores.All.Select(skill => new object[] { skill.Series, skill.Number });

    [Fact]
    public void EverybodyOfTheCompanyHasTheSkillsThatTheTablesGiveThem()
    {
        // Both sides are sorted before they are compared, so their order does not matter, but a
        // skill that is missing, surplus or listed twice fails.
        var wanted = from who in Cast.Company
            let set = MstUnitAttackSet.instance.Search(who.Series)!
            from attack in new[] { set.skill1Atk, set.skill2Atk }
            select (who.Series, MstUnitAttack.instance.Search(attack)!.skillModelId);
        Assert.Equal(wanted.Order(), SkillScores.All.Where(skill => Cast.Find(skill.Series) is Comrade).Order());
    }

    [Fact]
    public void CreaturesAndCompanionsHaveTheSkillsThatTheTablesGiveThem()
    {
        // The attacks are looked up by series, so one unit stands for each series. A series above
        // 3010000 also brings its normal attack: 3010100 gives three skills, 3000100 gives two.
        var wanted = from unit in MstUnit.instance.list.DistinctBy(unit => unit.unitSeriesId)
            where unit.unitSeriesId is > 3000000 and < 4000000
            let set = MstUnitAttackSet.instance.Search(unit.unitSeriesId)!
            from attack in unit.unitSeriesId > 3010000 ? new[] { set.normalAtk, set.skill1Atk, set.skill2Atk } : [set.skill1Atk, set.skill2Atk]
            select (unit.unitSeriesId, MstUnitAttack.instance.Search(attack)!.skillModelId);
        Assert.Equal(wanted.Order(), SkillScores.All.Where(skill => Cast.Find(skill.Series) is not Comrade).Order());
    }

    [Theory]
    [MemberData(nameof(Skills))]
    public void ASkillIsSeenAndEndsWhole(int series, int number)
    {
        var timeline = Write(series, number);
        var (hits, shots) = (Frames<SkillAttackTrack>(timeline), Frames<SkillPathCameraTrack>(timeline));
        // Only series below 3000000 must match the tables' number of hits. For the others one hit
        // or more is enough, since hits[^1] fails on an empty array.
        if (series < 3000000) Assert.Equal(HitsOf(series, number), hits.Length);
        Assert.True(hits[^1].From + Fall <= Math.Round(timeline.Duration * 30), $"Whoever falls needs {Fall} frames after the last hit.");
        // The last shot gives way to the battle's own view.
        var cuts = shots.SelectMany(shot => new[] { shot.From, shot.To });
        // Both bounds are exclusive: with a blow at frame 40 a cut may fall on frame 34 or 54, but
        // not on 35 to 53.
        Assert.DoesNotContain(cuts, cut => hits.Any(hit => cut > hit.From - BeforeHit && cut < hit.From + AfterHit));
        Assert.All(shots, shot => Assert.True(shot.To - shot.From >= ShortestShot));
    }

    /// <summary>Else they look out from behind whoever acts, or stand before the camera.</summary>
    [Theory]
    [MemberData(nameof(Skills))]
    public void NobodyElseIsSeenFromNearby(int series, int number)
    {
        var timeline = Write(series, number);
        var hidden = timeline.Tracks.OfType<SkillEffectTrack>().Single().Clips.Where(clip => ((SkillEffectAsset)clip.Asset!).effect!.Get<TLUnitFadeOut>() is
            { m_SelectType: TLUnitFadeOut.SelectType.NoneFocusUnit or TLUnitFadeOut.SelectType.NoneFocusAndTargetUnits }).ToArray();
        var near = timeline.Tracks.OfType<SkillPathCameraTrack>().Single().Clips.Where(clip => ((SkillPathCameraAsset)clip.Asset!).parentType != SkillMovingCameraAsset.PARENTTYPE.FIELD);
        // One hiding clip has to span the whole shot; two that meet in the middle of it would not
        // do. The margin of 1e-6 absorbs rounding in the times.
        Assert.All(near, shot => Assert.Contains(hidden, clip => clip.Start <= shot.Start + 1e-6 && clip.End >= shot.End - 1e-6));
    }

    [Theory]
    [MemberData(nameof(Skills))]
    public void OneLightAtATimeTintsASkill(int series, int number)
    {
        var tints = Write(series, number).Tracks.OfType<SkillEffectTrack>().Single().Clips
            .Where(clip => ((SkillEffectAsset)clip.Asset!).effect!.Get<TLGlobalColor>() is not null).OrderBy(clip => clip.Start).ToArray();
        for (var i = 1; i < tints.Length; i++) Assert.True(tints[i].Start >= tints[i - 1].End - 1e-6);
    }

    [Theory]
    [MemberData(nameof(Skills))]
    public void ASkillNeverShowsTooMuchAtOnce(int series, int number)
    {
        const int Most = 200;

        var targets = TargetsOf(series, number);
        var clips = Write(series, number).Tracks.OfType<SkillEffectTrack>().Single().Clips;
        // Samples the skill every tenth of a second. A clip counts from its start up to but not
        // including its end, so a clip and its successor are not added together at the moment of
        // change.
        for (var time = 0.0; time < clips.Max(clip => clip.End); time += 0.1)
        {
            var count = clips.Where(clip => clip.Start <= time && time < clip.End).Sum(clip =>
            {
                var effect = (SkillEffectAsset)clip.Asset!;
                // An effect on the targets appears once for each of them: 40 particles with 3
                // targets count as 120.
                var copies = effect.type == UnitMotionTemplate.EffectType.Targets ? targets : 1;
                return copies * effect.effect!.GetAllInChildren<ParticleSystem>(includeInactive: true).Sum(particles =>
                {
                    particles.Play();
                    particles.Simulate((float)(time - clip.Start), restart: true);
                    return particles.Count;
                });
            });
            Assert.InRange(count, 0, Most);
        }
    }

    /// <summary>The battle mutes one of two takes at random: a melody with a single take would sometimes be missing.</summary>
    [Fact]
    public void AMelodyHasTwoTakesThatBeginTogether()
    {
        var melodies = 0;
        foreach (var (series, number) in SkillScores.All)
        {
            var takes = from clip in Write(series, number).Tracks.OfType<SkillEffectTrack>().Single().Clips
                let sound = ((SkillEffectAsset)clip.Asset!).effect!.Get<EventSEAudio>()
                where sound is { playCH: > 0 }
                group sound.playCH by clip.Start;
            // A second take on the same channel fails as well as a lacking one, since the sorted
            // channels must be exactly 1 and 2.
            Assert.All(takes, take => Assert.Equal([1, 2], take.Order()));
            melodies += takes.Count();
        }

        Assert.True(melodies > 10);
    }

    /// <summary>Else the skill would strike with nobody to be seen.</summary>
    [Fact]
    public void WhoseShadowActsHasOneThatMoves()
    {
        var owners = SkillScores.All.Where(skill => SkillScores.Find(skill.Series, skill.Number)!.All("shadow").Any()).ToArray();
        Assert.NotEmpty(owners);
        foreach (var (series, number) in owners)
        {
            Assert.NotNull(SkillScores.Find(series, number)!.ShadowMotion);
            var units = ModelTable.Make().unit;
            var shadow = Assert.Single(units.Single(unit => unit.modelId == series).subUnits);
            Assert.Contains(units.Single(unit => unit.modelId == shadow.modelId).model, ModelBundles.All.Select(bundle => bundle.Name));
        }
    }

    [Fact]
    public void AllFaultsOfATextAreToldAtOnceWithTheirParts()
    {
        const string Text = """
            ready / 60 redy
            4 hit / 4 puff flame 3 white / 4-x ring
            8 drift feather 8 silver / 8 puf / 8 card at home / 8 ring at
            8 sound flut D5 / 8 sound flute H5 / 54-64 aura
            """;
        // Collection asks for exactly these nine faults in this order. The aura that runs to frame
        // 64 is not among them: here the motion has a fault itself, and the second text shows the
        // aura's fault once the motion can be read.
        Assert.Collection(SkillProof.FaultsIn(Text, new Performer(Bearing.Plain, new(WeaponType.Sword)).Act),
            [.. new[]
            {
                "unknown word \"redy\"", "\"4 puff flame 3 white\": \"white\" says nothing", "\"4-x ring\": \"x\" is no frame",
                "\"8 drift feather 8 silver\": a swarm drifts up, down", "\"8 puf\": there is no part", "\"8 card at home\": there is no place \"home\", but self, ",
                "\"8 ring at\": a place follows", "there is no sound \"flut D5\"", "\"H5\" is no note",
            }.Select(words => (Action<string>)(fault => Assert.Contains(words, fault)))]);
        Assert.Equal(["\"54-64 aura\": it lasts until frame 64, but the motion is over in frame 60."],
            SkillProof.FaultsIn("ready / 60 ready\n4 hit / 54-64 aura", new Performer(Bearing.Plain, new(WeaponType.Sword)).Act));
    }

    static Timeline Write(int series, int number)
    {
        var weapon = MstUnit.instance.list.Find(unit => unit.unitSeriesId == series)!.weaponType1;
        var score = SkillScores.Find(series, number)!;
        // People move by their bearing and weapon; whoever has no bearing is performed from the
        // body, which must then exist.
        var motion = Cast.Find(series) is Human { Bearing: { } bearing }
            ? new Performer(bearing, new(weapon)).Act(score.Motion)
            : new CreaturePerformer(Cast.Find(series)!.Body!).Act(score.Motion);
        return new SkillTimeline(score, hasBand: weapon != WeaponType.Monster).Write(motion, [], score.ShadowMotion is null ? null : motion);
    }

    static int TargetsOf(int series, int number)
    {
        var set = MstUnitAttackSet.instance.Search(series)!;
        // Normal attacks are searched too, because creatures have skills for them; First takes the
        // earliest when several share the number.
        return new[] { set.normalAtk, set.skill1Atk, set.skill2Atk }.Select(id => MstUnitAttack.instance.Search(id)!).First(attack => attack.skillModelId == number).targetNumLv10;
    }

    /// <summary>Healing and the like count as one, too: the effects on the targets come with it.</summary>
    static int HitsOf(int series, int number)
    {
        var set = MstUnitAttackSet.instance.Search(series)!;
        var attack = new[] { set.skill1Atk, set.skill2Atk }.Select(id => MstUnitAttack.instance.Search(id)!).Single(attack => attack.skillModelId == number);
        return Math.Max(1, attack.attackIdNum1);
    }

    /// <summary>
    /// Rounds instead of truncating, so that a time of 1.9999999 seconds is frame 60 and not 59.
    /// There must be exactly one track of the type T.
    /// </summary>
    static (int From, int To)[] Frames<T>(Timeline timeline) where T : TimelineTrack =>
        [.. timeline.Tracks.OfType<T>().Single().Clips.Select(clip => ((int)Math.Round(clip.Start * 30), (int)Math.Round(clip.End * 30)))];
}
