using Tomoshibi.Content.Places;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Trials;

/// <summary>
/// A battle that nobody watches: the game's own rules and flow without models, as fast as the machine can. The same seed gives
/// the same fight.
/// </summary>
public sealed class TrialBattle : IDisposable
{
    /// <summary>The longest step that a battle takes; see <see cref="GameTime"/>.</summary>
    const double Step = 0.1;

    const double LongestBattle = 3600;

    readonly Battlefield _field;
    readonly bool _isOwnGame;
    readonly double _start;

    /// <param name="seed">Null fights in the game that runs already.</param>
    public TrialBattle(GameInfo info, int? seed)
    {
        _isOwnGame = seed is not null;
        if (seed is { } number) Runtime.Start(new() { Random = new Random(number) });
        _start = Time.Now;
        var party = (info.frontUnits ?? []).Append(info.friendUnit).OfType<GameEntryUnit>().Select(TrialUnit.Make).ToList();
        var servant = info.supportUnit?.unit is { } entry ? TrialUnit.Make(entry) : null;
        var enemies = info.map!.waves!.Select(static wave => wave!.enemyUnits!.Select(static entry => TrialUnit.Make(entry!)).ToList());

        _field = new Node("Battlefield").Add<Battlefield>();
        _field.InitializeMap(BattleMarks.Build().Get<Map>()!);
        _field.Initialize(
            info, null, party.FindAll(static unit => !unit.entryUnit.isSupporter), party.Find(static unit => unit.entryUnit.isSupporter),
            servant, enemies, supporter_swap_cooldown_limit: 100);
        _field.GameStart();
    }

    public Battlefield.GAMESTATUS Status => _field.GetGameStatus();

    /// <summary>The party has won: by force, or as the map wants it.</summary>
    public bool IsWon => Status is Battlefield.GAMESTATUS.VICTORY or Battlefield.GAMESTATUS.DRAW;

    /// <summary>Seconds since the battle began.</summary>
    public double Seconds => Time.Now - _start;

    /// <summary>What the party has left of its hit points: 0 to 1.</summary>
    public double Health => (double)_field.GetTotalPlayersHP() / _field.GetTotalPlayersMaxHP();

    /// <summary>Everybody who fights or will.</summary>
    public IEnumerable<UnitController> Units =>
        _field.GetPlayers().Append(_field.GetSupporter()).OfType<UnitController>()
            .Concat(Enumerable.Range(0, _field.waveCount).SelectMany(_field.GetEnemies));

    /// <summary>Lets the battle go on for a step.</summary>
    /// <returns>False once it is decided.</returns>
    public bool Advance()
    {
        if (_field.IsOver) return false;
        if (Seconds > LongestBattle) throw new TimeoutException("The battle doesn't end.");

        Runtime.Step(Step);
        return true;
    }

    public void Dispose()
    {
        if (_isOwnGame) Runtime.Stop();
        else _field.Node.Destroy();
    }
}
