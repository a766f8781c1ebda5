/*
 * Checks that the game's effects, voices, blows and camera shots fit the shipped master tables and
 * each other. The constructor starts the engine, registers the game's parts and fills the master
 * data before each test, and Dispose stops the engine again. Each test then builds real content,
 * such as bundles, hit effects or an attack motion, and inspects the result instead of drawing it.
 * Several tests share Blows, which makes a new set of blows whenever it is read.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Motions;
using Tomoshibi.Content.Sounds;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Tests;

public sealed class VisualTests : IDisposable
{
    public VisualTests()
    {
        Runtime.Start();
        GameParts.Register();
        MasterDecoder.SetupMaster(ShippedTables.Read());
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// Three blows for each weapon and for the witch's style, so that plain, critical and counter
    /// blows all occur, followed by the own blow of each creature in the cast. No blow made by
    /// Blow.Of here is both critical and a counter.
    /// </summary>
    static Blow[] Blows =>
    [
        .. Enum.GetValues<WeaponType>().Select(weapon => new FightingStyle(weapon)).Append(FightingStyle.Witch).SelectMany(style => new[]
        {
            Blow.Of(style, Hues.Light, isCritical: false, isCounter: false), Blow.Of(style, Hues.Dark, isCritical: true, isCounter: false),
            Blow.Of(style, Hues.Steel, isCritical: false, isCounter: true),
        }),
        .. Cast.All.OfType<Creature>().Select(creature => creature.Blow),
    ];

    [Fact]
    public void EverythingThatBuffsShowIsInTheDatabaseAndComesBackFromItsBundle()
    {
        var bundles = VisualBundles.All.ToDictionary(bundle => bundle.Name, bundle => bundle.Make());
        // The common bundle is opened first because the database is read with it at hand: the
        // material asserted below must be the very object in common, not a second copy.
        var common = Bundle.Open(VisualBundles.Common, bundles[VisualBundles.Common]);
        var database = Bundle.ReadOne<EffectDatabase>(nameof(EffectDatabase), bundles[nameof(EffectDatabase)], common)!;

        // Only ids above zero are looked up. Except leaves the ones that the database lacks, so a
        // failure names them.
        var wanted = MstBuff.instance.list.Select(buff => buff.effectId).Where(id => id > 0).Distinct().Order();
        Assert.Empty(wanted.Except(database.effect.Select(effect => effect.id)));
        Assert.All(database.effect.Where(effect => effect.type == EffectDatabase.EffectType.Buff), effect =>
        {
            var particles = effect.effectPrefab!.GetInChildren<ParticleSystem>(includeInactive: true)!;
            Assert.Same(common.Read<Material>("Particles"), particles.Materials[0]);
            Assert.True(particles.Loop);
        });
    }

    [Fact]
    public void EverythingThatLastsHasASignThatReadsWell()
    {
        foreach (var buff in MstBuff.instance.list.Where(buff => buff.effectId > 0)) Assert.True(StateSign.Of(buff.buffFuntion) is not null, $"{buff.buffFuntion}");
        Assert.Equal(
            ["攻撃上昇", "防御低下", "挑発", "反射", "猛毒"],
            new[] { BuffFuntion.OffensePower, BuffFuntion.DebuffDefensePower, BuffFuntion.BeTargeted, BuffFuntion.ReflectionDamage, BuffFuntion.AddPoison }
                .Select(function => StateSign.Of(function)!.Word));
    }

    [Fact]
    public void EverybodyHasTheVoicesThatTheyFightWith()
    {
        var voices = Voices.In(ShippedTables.Read()).Select(voice => voice.Name).ToArray();
        // Two files of one name would give somebody another's voice.
        Assert.Distinct(voices);
        foreach (var who in Cast.Company)
        {
            var cries = new Cries(who.Series);
            var effects = new[] { 2, 3, 11, 12 }.SelectMany(cries.At).Concat(cries.WhenFallen).Concat(cries.WhenHit.SelectMany(hit => hit.effect)).ToList();
            // Assert.All passes on an empty list, so the count is checked first: a cry that is
            // left out shows up here.
            Assert.Equal(6, effects.Count);
            Assert.All(effects, effect => Assert.Contains(effect.effect!.Get<VoiceAudioClip>()!.m_ClipName, voices));
        }
    }

    /// <summary>200 particles at once are drawn without a graphics card; so few of the large ones may lie on each other.</summary>
    [Fact]
    public void HitsAreOverSoonAndCheap()
    {
        foreach (var template in HitEffects.All.Concat(Defences.All).Concat(Blows.Select(blow => blow.Hit)))
        {
            var effect = template.Copy();
            var (most, systems) = (0, effect.GetAllInChildren<ParticleSystem>());
            // Each pass restarts the systems and simulates from zero to the absolute time, so the
            // passes don't add up. About forty samples over two seconds give the peak of all
            // systems together; 4 to 49 particles pass.
            for (var time = 0f; time < 2; time += 0.05f)
            {
                foreach (var system in systems) system.Simulate(time, restart: true);
                most = Math.Max(most, systems.Sum(system => system.Count));
            }

            Assert.True(most is > 3 and < 50, $"{template.Name} has {most} particles at once.");
            Assert.True(effect.Get<DestroyAtTime>()!.destroyTime < 2.5f, $"{template.Name} takes too long.");
            Assert.Contains(effect.Get<SEAudioClip>()!.m_ClipName, BattleEffects.All.Select(sound => sound.Name));
        }
    }

    /// <summary>A blow that nobody hears, or a bullet that never lands, would only be noticed in a battle.</summary>
    [Fact]
    public void EverydayBlowsAreHeardAndTheirBulletsLand()
    {
        var sounds = AttackSounds.All.Select(sound => sound.Name).ToHashSet();
        foreach (var blow in Blows)
        {
            var attack = new UnitSkillMotionTemplate();
            blow.AddTo(attack, [3, 12]);
            Assert.Equal([3, 12], attack.attackFrame.Select(hit => hit.frame));
            Assert.All(attack.attackEffect, effect => Assert.Contains(effect.effect!.Get<SEAudioClip>()!.m_ClipName, sounds));
            if (blow.Bullet is null) continue;

            Assert.Equal(UnitSkillMotionTemplate.SKILLTYPE.Fixed, attack.skillType);
            Assert.True(blow.Bullet.Get<LongRangeBullet>()!.m_Speed > 10);
        }
    }

    /// <summary>Whoever is struck is still seen, and the camera is back before the next one acts.</summary>
    [Fact]
    public void ABlowIsFilmedFromNearbyUntilAMomentAfterIt()
    {
        // These flags go to BlowShots alone and don't follow the blow's own, so every blow is
        // filmed in all three ways.
        foreach (var (isCritical, isCounter) in new[] { (false, false), (true, false), (false, true) })
        {
            foreach (var blow in Blows)
            {
                var attack = new UnitSkillMotionTemplate { skill = new Clip { Length = 2 } };
                blow.AddTo(attack, [3, 24]);
                BlowShots.AddTo(attack, [3, 24], isCritical, isCounter);
                // A blow with a bullet has two shots: one of the attacker, then one of the target.
                var pair = attack.cameraFunction as CFPairCamera;
                var shots = (pair is null ? [attack.cameraFunction] : new[] { pair.m_Camera1, pair.m_Camera2 }).Cast<BlowShot>().ToArray();
                Assert.Equal(blow.Bullet is null ? [BlowShot.Seen.Both] : [BlowShot.Seen.Attacker, BlowShot.Seen.Target], shots.Select(shot => shot.m_Seen));
                Assert.All(shots, shot => Assert.Equal(!isCritical && !isCounter, shot.m_OnlyFinishing));
                Assert.Equal(isCritical, shots[^1].m_UntilHome);
                // The last hit is at frame 24 and twelve more frames must be seen: 36 frames at 30
                // a second are 1.2 seconds. The upper bound is the length of the skill clip set
                // above, 2 seconds.
                Assert.InRange(shots.Sum(shot => shot.m_CameraPath.GetTotalDuration()), (24 + 12) / 30f, 2);
                // Critical ones are also framed, over the shoulder of whoever runs up or aims.
                Assert.Equal(isCritical && blow.Bullet is null, attack.dashCameraFunction is BlowShot { m_Seen: BlowShot.Seen.Opponent });
                // With a critical blow the framing belongs to the dash if there is no bullet and
                // to the pose if there is one. In the other two cases neither may show the
                // opponent this way.
                Assert.Equal(isCritical && blow.Bullet is not null, attack.poseCameraFunction is BlowShot { m_Seen: BlowShot.Seen.Opponent });
            }
        }
    }

    [Fact]
    public void SkillsStrikeWithTheElementOrEdgeOfTheirRow()
    {
        // Expected kinds and cast are matched by position, so a new member needs an entry at the
        // same place in both lists.
        Assert.Equal(
            [UnitTag.Fire, UnitTag.Cut, UnitTag.Stab, UnitTag.Dark, UnitTag.Light],
            new[] { Cast.Akari, Cast.Gen, Cast.Sota, Cast.Shino, Cast.Hinata }.Select(who => AttackRows.KindOf(who.Series, 11)));
    }
}
