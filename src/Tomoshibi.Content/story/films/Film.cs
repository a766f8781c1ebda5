using Tomoshibi.Content.Places;
using Tomoshibi.Engine;
using static Tomoshibi.MovieEvent;

namespace Tomoshibi.Content.Stories;

/// <summary>
/// Writes a film down, cue by cue. Its cast are the map's enemies, numbered in the order of the tables; places are metres from
/// the middle of one of the map's fields.
/// </summary>
sealed class Film(string name)
{
    const float HeightOfView = 28;

    readonly Node _film = new(name);
    readonly List<MovieEvent> _cues = [];
    int _wave;

    Vector3 Field => BattleMarks.Middles[_wave];

    public Node End()
    {
        _film.Add(new StageMovie { elements = [.. _cues] });
        return _film;
    }

    /// <summary>What follows happens on another field, further into the place.</summary>
    public Film On(int field)
    {
        _wave = field;
        return this;
    }

    public Film Brighten(float seconds) => Cue(new() { function = Function.OpeningScreen, duration = seconds });

    public Film Darken(float seconds) => Cue(new() { function = Function.EndingScreen, duration = seconds }).Rest(seconds);

    /// <summary>Lets the film go on by itself for a while.</summary>
    public Film Rest(float seconds)
    {
        _cues[^1].wait += seconds;
        return this;
    }

    /// <summary>A flight of the camera, from one eye and aim to another.</summary>
    public Film Shot(float seconds, (Vector3 Eye, Vector3 Aim) from, (Vector3 Eye, Vector3 Aim) to)
    {
        var flight = BattleMarks.Flight(_film, "Flight", seconds, Field, from, to, HeightOfView);
        return Cue(new() { function = Function.CameraPath, duration = seconds, motionPath = flight.Node });
    }

    /// <summary>Somebody stands there.</summary>
    public Film Stand(int actor, Vector3 place, Vector3 facing) =>
        Move(actor, 0, place, facing).Cue(new() { function = Function.Visible, visibleTarget = VisibleTarget.Enemy, id = actor });

    /// <summary>All of them walk, and then stand.</summary>
    public Film Walk(float seconds, params (int Actor, Vector3 From, Vector3 To)[] ways)
    {
        foreach (var (actor, from, to) in ways) Stand(actor, from, to - from).Play(actor, StockMotion.Walk).Move(actor, seconds, to, to - from);
        Rest(seconds);
        foreach (var (actor, _, _) in ways) Play(actor, StockMotion.IdleRelax);
        return this;
    }

    /// <summary>Somebody passes behind all others, to and fro between the field's marks, from the film's beginning to its end.</summary>
    /// <param name="speed">Metres a second.</param>
    /// <param name="stay">Seconds at each mark.</param>
    public Film Pass(int actor, float speed, float stay, params int[] marks)
    {
        _film.Add(new PasserBy { actor = actor, wave = _wave, speed = speed, stay = stay, way = marks });
        return this;
    }

    public Film Play(int actor, StockMotion motion) =>
        Cue(new() { function = Function.CharStockMotion, unitTarget = UnitTarget.Enemy, id = actor, stockMotion = motion, duration = 0.25f });

    /// <summary>A line, which stays long enough to be read.</summary>
    public Film Say(int actor, string line) =>
        Cue(new() { function = Function.Talk, talkTarget = TalkTarget.Enemy, id = actor, message = line }).Rest(1.2f + line.Length * 0.06f)
            .Cue(new() { function = Function.TalkReset });

    Film Move(int actor, float seconds, Vector3 place, Vector3 facing)
    {
        var goal = BattleMarks.Mark(_film, "Goal", Field + place, Vector3.Normalize(facing));
        return Cue(new() { function = Function.CharMove, visibleTarget = VisibleTarget.Enemy, id = actor, duration = seconds, motionPath = goal });
    }

    Film Cue(MovieEvent cue)
    {
        _cues.Add(cue);
        return this;
    }
}
