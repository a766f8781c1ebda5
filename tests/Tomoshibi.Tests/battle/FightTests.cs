/*
 * Plays whole battles without a screen and checks their results, their rules and how hard the
 * stages are. A battle's set-up comes from BattleStartManager, TrialCompany or RandomBattle;
 * TrialBattle takes it with a seed, and Advance moves it on until it answers false. Units can be
 * read or changed between two steps, which is how the tests watch hit points, skills and damage.
 * The constructor reads the tables anew for each test, so tests may change rows, and it sends
 * errors to _errors.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Trials;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Whole battles with the units, skills and stages of the game's own tables.</summary>
public sealed class FightTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly List<string> _errors = [];
    /// <summary>
    /// Taken before the constructor's body puts its own writer in place, so that Dispose can give
    /// the old one back.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;

    public FightTests()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        Log.Write = (level, text) =>
        {
            if (level >= LogLevel.Error) _errors.Add(text);
        };
    }

    public void Dispose()
    {
        Log.Write = _log;
        _folders.Dispose();
    }

    [Fact]
    public void AQuestIsFoughtWaveByWave()
    {
        Player.Debug_OfflineSetupForBattleTest();
        foreach (var unit in Player.units!) unit.level = 10;
        var party = new UserParty
        {
            slot1 = new() { unit_id = Player.units[0].id },
            slot2 = new() { unit_id = Player.units[1].id },
            slot3 = new() { unit_id = Player.units[2].id },
            slot4 = new() { unit_id = Player.units[3].id },
        };
        // Leaves the finished set-up in StageLoader.gameInfo, where the battle takes it from; it
        // has to run after the levels and the party are set.
        BattleStartManager.InitGameStart(new() { mst_id = 10110 }, party, null, 1, 0);
        using var battle = new TrialBattle(StageLoader.gameInfo!, seed: 1);

        while (battle.Advance()) { }

        var field = Battlefield.instance!;
        Assert.Equal((Battlefield.GAMESTATUS.VICTORY, 1), (battle.Status, field.waveIndex));
        // The field's own timer has to have run, but never longer than the whole trial.
        Assert.InRange(field.GetGameTimer(), 1, battle.Seconds);
        Assert.Empty(_errors);
    }

    [Fact]
    public void TheSameSeedGivesTheSameFight()
    {
        var boss = MstStage.instance.Search(10303)!;

        var first = Play(seed: 1);
        Assert.Equal(first, Play(seed: 1));
        // Without this, a battle that ignored its seed would pass as well.
        Assert.NotEqual(first, Play(seed: 2));
        Assert.Equal(Battlefield.GAMESTATUS.VICTORY, first[^1].Status);
        Assert.Empty(_errors);

        List<(Battlefield.GAMESTATUS Status, int HitPoints)> Play(int seed)
        {
            using var battle = new TrialBattle(TrialCompany.SetUp(boss, level: 15), seed);
            var course = new List<(Battlefield.GAMESTATUS, int)>();
            // Each entry is noted before the step, so the first shows the untouched start. The
            // last is noted before the Advance that answers false, so the victory must already
            // stand by then.
            do course.Add((battle.Status, battle.Units.Sum(static unit => unit.hp)));
            while (battle.Advance());
            return course;
        }
    }

    [Fact]
    public void AThousandRandomFightsStayWithinTheRules()
    {
        for (var seed = 0; seed < 1000; seed++)
        {
            // One seed makes both the set-up and the course of the fight, so a failing number
            // brings the same battle back.
            using var battle = new TrialBattle(RandomBattle(new(seed)), seed);
            // Copied before the first step, so that units are still checked should the battle drop
            // them on the way.
            var units = battle.Units.ToList();
            while (battle.Advance())
                foreach (var unit in units) Assert.InRange(unit.hp, 0, unit.maxHP);
            Assert.Empty(_errors);
        }
    }

    /// <summary>Whoever has such a skill would otherwise use it again and again, all in one frame.</summary>
    [Fact]
    public async Task ASkillThatNeverFindsAnybodyHoldsNobodyUp()
    {
        using var battle = new TrialBattle(TrialCompany.SetUp(MstStage.instance.Search(10100)!, level: 15), seed: 1);
        foreach (var unit in battle.Units)
        {
            // The skill has no target and a cooldown of 0, so it is ready at every moment and can
            // never hit anybody.
            unit.mstUnitAttackSkill1 = new() { target = AttackTarget.None };
            (unit.baseSkill1CoolDown, unit.skill1CoolDown) = (0, 0);
        }

        // If a step never came back, the test would hang. On a thread of its own the fight can be
        // given up after a minute, when WaitAsync throws.
        await Task.Run(() =>
        {
            while (battle.Advance()) { }
        }).WaitAsync(TimeSpan.FromMinutes(1));

        Assert.True(battle.IsWon);
    }

    [Fact]
    public void EverybodyFightsWithAllTheirAbilities()
    {
        // The last unit of the table serves as the weak opponent: three of it at level 1, on a
        // diagonal of the grid.
        var enemy = MstUnit.instance.list.Last();
        // Of units that share a series only the first is tried.
        foreach (var person in MstUnit.instance.list.Where(static unit => unit.releaseFlag > 0).DistinctBy(static unit => unit.unitSeriesId))
        {
            var info = new GameInfo
            {
                frontUnits = [Enter(person, 40, cell: 4)],
                map = new() { waves = [new() { enemyUnits = [Enter(enemy, 1, 0), Enter(enemy, 1, 4), Enter(enemy, 1, 8)] }] },
            };
            using var battle = new TrialBattle(info, seed: 1);
            // Counts on the front units coming before the enemies in battle.Units.
            var unit = battle.Units.First();
            var used = new HashSet<int>();
            while (battle.Advance())
            {
                // Whoever is never hurt has no need of the ability for it.
                if (used.Count > 0) unit.hp = Math.Min(unit.hp, unit.maxHP / 2);
                // Gathered after each step, since an ability may have ended again before the fight
                // does.
                used.UnionWith(unit.passiveSkills.Where(static skill => skill.alive).Select(static skill => skill.skill!.id));
            }

            // Two empty lists would be equal below, so this makes sure that there are abilities to
            // compare.
            Assert.True(unit.passiveSkills.Length >= 2, person.name);
            // The ids in use are sorted, so the unit's own abilities have to stand in ascending
            // order as well.
            Assert.Equal(unit.passiveSkills.Select(static skill => skill.skill!.id), used.Order());
        }

        // The level also decides the side: 40 makes a player's unit, 1 an enemy. Cells 0 to 8 fill
        // a grid of three by three, so cell 4 lies at 2, 2 and cell 8 at 3, 3.
        static GameEntryUnit? Enter(MstUnit.Param row, int level, int cell) => GameInfo.MakeEntryUnit(row, new()
        {
            isPlayerSide = level > 1,
            unit_level = level,
            weapon_level = 1,
            posX = cell % 3 + 1,
            posZ = cell / 3 + 1,
        });
    }

    /// <summary>The table of enemies tells how to measure a stage anew.</summary>
    [Fact]
    public void ARecommendedLevelIsNeededAndEnough()
    {
        // Stages whose map is missing or only a movie have no fight to measure and are left out.
        var road = MstStage.instance.list.Where(static stage =>
            stage.id is > 10202 and < 30000 && MstMap.instance.Search(stage.mapId) is { mapType: not MapType.Movie }).ToArray();
        // Recommended levels may never fall along the table. OrderBy keeps equal ones in their
        // order, so stages of the same level do no harm.
        Assert.Equal(road.OrderBy(static stage => stage.normalLevel), road);
        // The second chapter begins gently.
        Assert.All(road.Where(static stage => stage.id != 20100), static stage =>
        {
            // At the recommended level the company keeps 0.3 to 0.7 of its health on average: less
            // would be too hard, more too easy. At level 1 it may keep 0.3 at the utmost.
            Assert.InRange(StrengthLeft(stage, stage.normalLevel), 0.3, 0.7);
            Assert.InRange(StrengthLeft(stage, 1), 0, 0.3);
        });
    }

    /// <summary>New players watched for half a minute before there was anything to press.</summary>
    [Fact]
    public void TheFirstChaptersFightsAskForTheirPlayerSoonAndAreWon()
    {
        foreach (var stage in MstStage.instance.list.Where(static stage => stage.id < 20000 && MstMap.instance.Search(stage.mapId) is { mapType: not MapType.Movie }))
            for (var seed = 0; seed < 5; seed++)
            {
                using var battle = new TrialBattle(TrialCompany.SetUp(stage, stage.normalLevel), seed);
                var company = battle.Units.Where(static unit => unit.entryUnit.isPlayerSide).ToList();
                // Stops at the first unit of the player's side whose skill is ready, or at the end
                // of the fight if none ever is.
                while (!company.Exists(static unit => unit.skill1CoolDown <= 0) && battle.Advance()) { }
                Assert.InRange(Battlefield.instance!.GetGameTimer(), 0, 15);

                // The same battle goes on from where the first loop left it.
                while (battle.Advance()) { }
                Assert.True(battle.IsWon, stage.title);
            }
    }

    /// <summary>New players see their people suffer, but not fall before they can do anything about it.</summary>
    [Fact]
    public void InTheFirstFightsNobodyFallsAtOneStroke()
    {
        foreach (var stage in MstStage.instance.list.Where(static stage => stage.id < 10203 && MstMap.instance.Search(stage.mapId) is { mapType: not MapType.Movie }))
            for (var seed = 0; seed < 10; seed++)
            {
                using var battle = new TrialBattle(TrialCompany.SetUp(stage, stage.normalLevel), seed);
                var enemies = battle.Units.Where(static unit => !unit.entryUnit.isPlayerSide).ToList();
                // They use their skills from the start and often, as in a fight that lasts long.
                foreach (var enemy in enemies) (enemy.baseSkill1CoolDown, enemy.skill1CoolDown) = (9, 0);
                // Each damage is paired with its target by position, and enemies without a current
                // attack are skipped by OfType. It is measured against full health, not against
                // what is left, so a wounded unit may still fall.
                while (battle.Advance())
                    foreach (var attack in enemies.Select(static enemy => enemy.GetCurrentAttack()).OfType<UnitController.CurrentAttack>())
                        foreach (var (target, damage) in attack.targets.Zip(attack.damages))
                            Assert.True(damage < target.unit.maxHP, $"{stage.title}: {target.unit.mstUnit.name}");
            }
    }

    [Fact]
    public void PeopleOfTheWrongClassHaveAHardTime()
    {
        var (rats, level) = (MstStage.instance.Search(20105)!, 12);
        Assert.True(StrengthLeft(rats, level) > 0.3);
        // Changes the rows of the table itself, so the first measure has to be taken before. The
        // change lasts until the tables are read again for the next test.
        foreach (var unit in MstUnit.instance.list.Where(static unit => unit.releaseFlag > 0)) unit.battleType = UnitElementType.Schemer;
        Assert.True(StrengthLeft(rats, level) < 0.1);
    }

    /// <summary>
    /// One fight depends much on chance, so the health left is averaged over the seeds 0 to 19,
    /// which also gives the same number at each run.
    /// </summary>
    static double StrengthLeft(MstStage.Param stage, int level) => Enumerable.Range(0, 20).Average(seed =>
    {
        using var battle = new TrialBattle(TrialCompany.SetUp(stage, level), seed);
        while (battle.Advance()) { }
        return battle.Health;
    });

    /// <summary>
    /// Everything is drawn from the one random passed in, in a fixed order. Another draw put in
    /// between would change the battles of all seeds.
    /// </summary>
    static GameInfo RandomBattle(Random random)
    {
        return new()
        {
            frontUnits = Side(isPlayerSide: true),
            map = new()
            {
                winningCondition = WinningCondition.TimeLimit,
                wcParam1 = 300,
                waves = [new() { enemyUnits = Side(isPlayerSide: false) }],
            },
        };

        GameEntryUnit?[] Side(bool isPlayerSide)
        {
            int[] cells = [.. Enumerable.Range(0, 9)];
            random.Shuffle(cells);
            // Next leaves out its upper bound, so a side has one to five units. They take the
            // first of the shuffled cells, so no two share a place; cell 7 becomes x 2 and z 3.
            return [.. cells.Take(random.Next(1, 6)).Select(cell => Unit(isPlayerSide, cell % 3 + 1, cell / 3 + 1))];
        }

        GameEntryUnit? Unit(bool isPlayerSide, int x, int z)
        {
            var card = Any(MstEquipment.instance.list);
            // Upper bounds are left out here too: unit levels reach 50, weapons 30, cards 40 and
            // added skill levels 9.
            return GameInfo.MakeEntryUnit(Any(MstUnit.instance.list), new()
            {
                isPlayerSide = isPlayerSide,
                posX = x,
                posZ = z,
                unit_level = random.Next(1, 51),
                weapon_level = random.Next(1, 31),
                memoria_mst_ids = [card.id],
                memoria_levels = [random.Next(1, 41)],
                add_skill_level_n = random.Next(10),
                add_skill_level_a = random.Next(10),
                add_skill_level_b = random.Next(10),
            });
        }

        T Any<T>(List<T> rows) => rows[random.Next(rows.Count)];
    }
}
