/*
 * Runs battles from the sample tables on a bare field, for tests that care about rules and results
 * only. The constructor starts the runtime with a seed, sets up tables and player, and collects
 * logged errors. Begin makes a new battle from a stage and a party and hands it to Enter, which
 * can also take up a saved one. FightOut then steps the runtime until the field is over. Dispose
 * stops the runtime and puts the former log back, so battles must not overlap.
 */
using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Places;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>A whole battle of the game's own tables that nobody sees: rules and flow, without models, scene and overlay.</summary>
sealed class UnseenBattle : IDisposable
{
    /// <summary>
    /// Read once and shared, since many battles may be built in one run.
    /// </summary>
    static readonly Lazy<JsonRpc.MasterDownloadRes> s_tables = new(SampleTables.Read);

    /// <summary>Motions for the attacks that the tables name.</summary>
    static readonly UnitDatabase.Unit s_motions = new()
    {
        motionSet =
        [
            new()
            {
                skills = Array.ConvertAll<int, UnitSkillMotionTemplate?>([1, 2, 3, 11, 12], static model => new()
                {
                    skillModelId = model,
                    skillType = UnitSkillMotionTemplate.SKILLTYPE.FaceToFace,
                    skill = new() { Length = 0.6f },
                }),
            },
        ],
    };

    readonly List<string> _errors = [];
    /// <summary>
    /// Field initializers run before the constructor's body, so this still holds the log from
    /// before it is replaced. Dispose restores it.
    /// </summary>
    readonly Action<LogLevel, string> _log = Log.Write;

    /// <param name="level">Of the player's units, of which there is one of every kind.</param>
    public UnseenBattle(int seed, int level = 10)
    {
        Runtime.Start(new() { Random = new Random(seed) });
        Log.Write = (level, text) =>
        {
            // Log lines may come from several threads, and a List can't take additions from them
            // at once.
            if (level >= LogLevel.Error) lock (_errors) _errors.Add(text);
        };
        MasterDecoder.SetupMaster(s_tables.Value);
        Player.Debug_OfflineSetupForBattleTest();
        foreach (var unit in Player.units!) unit.level = level;
    }

    public IReadOnlyList<string> Errors => _errors;

    public Battlefield Field => Battlefield.instance!;

    public GameInfo Info { get; private set; } = new();

    public void Dispose()
    {
        Runtime.Stop();
        Log.Write = _log;
    }

    /// <summary>The party's places in order; 0 leaves one empty.</summary>
    public static UserParty Party(params long[] units)
    {
        // Party(7, 0, 9) puts 7 in slot1, a slot with unit 0 in slot2 and 9 in slot3, while slot4
        // to slot6 stay null. Ids after the sixth are ignored.
        var slots = Array.ConvertAll(units, static id => new TeamUnitSlot { unit_id = id });
        return new()
        {
            slot1 = slots.ElementAtOrDefault(0), slot2 = slots.ElementAtOrDefault(1), slot3 = slots.ElementAtOrDefault(2),
            slot4 = slots.ElementAtOrDefault(3), slot5 = slots.ElementAtOrDefault(4), slot6 = slots.ElementAtOrDefault(5),
        };
    }

    /// <summary>Sets a quest up and sends everybody to the field.</summary>
    public void Begin(int stage, UserParty party, int difficulty = 0)
    {
        BattleStartManager.InitGameStart(new() { mst_id = stage }, party, null, 1, difficulty);
        Enter(StageLoader.gameInfo!, null);
    }

    /// <summary>
    /// Builds the field in the order it needs: the map first, then the units, then Initialize,
    /// which takes them, and GameStart last. Without a saved state the battle begins afresh. The
    /// entries of frontUnits must not be null, because Make reads each of them.
    /// </summary>
    public void Enter(GameInfo info, GameUnitInfo? saved)
    {
        Info = info;
        var map = BattleMarks.Build().Get<Map>()!;
        var field = new Node("Battlefield").Add<Battlefield>();
        field.InitializeMap(map);
        var party = Array.ConvertAll(info.frontUnits!, entry => Make<UnitControllerPlayer>(entry!, saved));
        var enemies = Array.ConvertAll(info.map!.waves!, wave => Array.ConvertAll(wave!.enemyUnits!, entry => Make<UnitControllerNonePlayer>(entry!, saved)));
        // The supporter is passed apart from the party, so it is filtered out of the first list.
        // Wave 0 is where the field starts.
        field.Initialize(
            info, saved, party.Where(unit => !unit.entryUnit.isSupporter), party.FirstOrDefault(unit => unit.entryUnit.isSupporter),
            info.supportUnit?.unit is { } servant ? Make<UnitControllerPlayer>(servant, saved) : null, enemies, 0);
        field.GameStart();
    }

    /// <summary>Lets the battle go on to its end.</summary>
    /// <returns>The seconds that it took.</returns>
    public double FightOut(double longest = 3600)
    {
        // The limit and the result are counted on the game's clock, which Runtime.Step moves on,
        // so an hour of battle doesn't take an hour. Each round first checks for a failed field,
        // whose logged errors explain more than a timeout would.
        var start = Time.Now;
        while (!Field.IsOver)
        {
            Assert.False(Field.HasFailed, string.Join('\n', _errors));
            Assert.True(Time.Now - start < longest, Describe());
            Runtime.Step(Frames.Length);
        }

        return Time.Now - start;
    }

    /// <summary>Why it goes on for ever.</summary>
    string Describe()
    {
        // Only enemies of the current wave are listed, since those of other waves can't be what
        // holds it up.
        var units = Field.GetPlayers().Concat(Field.GetEnemies(Field.waveIndex))
            .Select(unit => $"{unit.Name} {unit.state} {unit.hp}/{unit.maxHP} gauge {unit.vitality} agility {unit._Agility} at {unit.Node.Position:0.0}");
        return $"It never ends: {Field.GetGameStatus()} {Field.GetGameWave()!.WaveStatus()}, wave {Field.waveIndex}\n{string.Join('\n', units.Concat(Errors))}";
    }

    /// <summary>
    /// The type argument decides whether the player or the game leads the unit. The nulls leave out
    /// what a visible unit would have, and s_motions gives its attacks their lengths.
    /// </summary>
    static UnitController Make<T>(GameEntryUnit entry, GameUnitInfo? saved) where T : UnitController, new()
    {
        var unit = new Node(entry.unit_mst_id.ToString()).Add<T>();
        unit.Initialize(
            null, null, null, null, null, null, null, null, reverse: !entry.isPlayerSide, s_motions, entry, continueLoad: saved is not null);
        return unit;
    }
}
