using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>The way from key to key: what every word says at each time, before the body's inertia has its part.</summary>
sealed class Course
{
    static readonly Word[] s_places = [Word.HipX, Word.HipZ, Word.At];
    static readonly Word[] s_directions = [Word.RightX, Word.LeftX, Word.BladeX, Word.OffX];

    readonly List<Key> _keys;
    readonly float _unit;

    /// <param name="unit">What lengths count in, in millimetres.</param>
    public Course(List<Key> keys, Manner manner, float unit)
    {
        (_keys, _unit) = (keys, unit);
        Starts = new int[keys.Count];
        for (var i = 1; i < keys.Count; i++) Starts[i] = Starts[i - 1] + manner.FramesFor(keys[i]);
    }

    /// <summary>The frame of each key.</summary>
    public int[] Starts { get; }

    public int Frames => Starts[^1];

    /// <summary>The frames in which a blow lands.</summary>
    public IEnumerable<int> Blows => Starts.Where((_, key) => _keys[key].Arrival == Arrival.Blow);

    /// <summary>
    /// How a body goes that way, frame by frame. Loops run two rounds first, so that the end fits the beginning: those have frames
    /// below zero.
    /// </summary>
    public IEnumerable<(int Frame, Moment Body, Moment Face)> Follow(Inertia body, bool isLoop)
    {
        var start = isLoop ? -2 * Frames : 0;
        for (var frame = start; frame <= Frames; frame++)
        {
            var moment = frame == start ? body.Begin(this[0]) : body.Follow(at => this[isLoop ? Maths.Repeat(at, Frames) : at], frame);
            yield return (frame, moment, FaceAt(Math.Max(0, frame)));
        }
    }

    /// <summary>A face stays from its key until the next one. That of a blow is there already on the way to the blow.</summary>
    Moment FaceAt(float frame) => _keys[SegmentAt(frame) is var next && _keys[next].Arrival == Arrival.Blow ? next : next - 1].Moment;

    Moment this[float frame]
    {
        get
        {
            frame = Math.Clamp(frame, 0, Frames);
            var key = SegmentAt(frame);
            var (length, t) = (Starts[key] - Starts[key - 1], (frame - Starts[key - 1]) / (Starts[key] - Starts[key - 1]));
            var moment = new Moment();
            for (var word = (Word)0; (int)word < Moment.Words; word++) moment[word] = Along(word, key, t, length);
            foreach (var word in s_directions) moment.Set(word, Swing(moment.Vector(word), word, key, t));
            Step(moment, key, t, Word.RightFootX, Word.LeftFootX);
            Step(moment, key, t, Word.LeftFootX, Word.RightFootX);
            if (_keys[key].Arrival == Arrival.Flight) Fly(moment, key, frame);
            return moment;
        }
    }

    int SegmentAt(float frame)
    {
        var key = 1;
        while (key < _keys.Count - 1 && Starts[key] <= frame) key++;
        return key;
    }

    float Along(Word word, int key, float t, int length)
    {
        var (from, to) = (_keys[key - 1].Moment[word], _keys[key].Moment[word]);
        if (from == to && _keys[key].Arrival != Arrival.Pass && _keys[key - 1].Arrival != Arrival.Pass) return from;

        var mean = Mean(word, key);
        var isFlying = _keys[key].Arrival == Arrival.Flight && s_places.Contains(word);
        var leaving = _keys[key].Arrival == Arrival.Hold ? 2 * mean : isFlying ? mean : _keys[key - 1].Arrival switch
        {
            Arrival.Pass or Arrival.Blow => Between(word, key - 1),
            _ => 0,
        };
        var arriving = isFlying ? mean : _keys[key].Arrival switch
        {
            Arrival.Pass => Between(word, key),
            Arrival.Blow => 2.2f * mean,
            _ => 0,
        };
        var (t2, t3) = (t * t, t * t * t);
        return from * (2 * t3 - 3 * t2 + 1) + to * (3 * t2 - 2 * t3) + length * (leaving * (t3 - 2 * t2 + t) + arriving * (t3 - t2));
    }

    /// <summary>How fast a word changes on its way to a key.</summary>
    float Mean(Word word, int key) => (_keys[key].Moment[word] - _keys[key - 1].Moment[word]) / (Starts[key] - Starts[key - 1]);

    /// <summary>How fast it passes a key: never so that it goes beyond it.</summary>
    float Between(Word word, int key)
    {
        if (key == 0 || key == _keys.Count - 1) return 0;

        var (before, after) = (Mean(word, key), Mean(word, key + 1));
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    /// <summary>
    /// Directions and reach change apart, which makes arcs. A weapon that turns round passes over the head, not through the body.
    /// </summary>
    Vector3 Swing(Vector3 between, Word word, int key, float t)
    {
        if (word is Word.BladeX or Word.OffX)
        {
            var lost = Math.Max(0, 1 - between.Length());
            return Vector3.Normalize(between + new Vector3(0, 0.9f * lost + 1e-4f, 0));
        }

        var (from, to) = (_keys[key - 1].Moment.Vector(word).Length(), _keys[key].Moment.Vector(word).Length());
        var length = between.Length();
        return length < 0.05f ? between : between * (Maths.Lerp(from, to, t) / length);
    }

    /// <summary>A foot that changes its place steps by itself. If both do, one goes after the other.</summary>
    void Step(Moment moment, int key, float t, Word foot, Word other)
    {
        var (before, after) = (_keys[key - 1], _keys[key]);
        var way = Way(key, foot);
        var otherWay = Way(key, other);
        var isFirst = way > otherWay || way == otherWay && foot == Word.RightFootX;
        var (start, end) = after.Arrival is Arrival.Flight or Arrival.Slide ? (0, 1)
            : otherWay < 0.02f ? (0.12f, 0.82f)
            : isFirst ? (0.04f, 0.52f) : (0.48f, 0.96f);

        var done = Math.Clamp((t - start) / (end - start), 0, 1);
        var eased = after.Arrival == Arrival.Flight ? done : done * done * (3 - 2 * done);
        for (var i = 0; i < 4; i++) moment[foot + i] = Maths.Lerp(before.Moment[foot + i], after.Moment[foot + i], eased);
        // The ground stays where it is while the figure moves on.
        moment[foot + 1] += Maths.Lerp(before.Moment[Word.At], after.Moment[Word.At], eased) - moment[Word.At];
        if (after.Arrival is not (Arrival.Flight or Arrival.Slide) && way > 0.02f)
            moment[foot + 2] += Math.Min(0.3f, 0.06f + 0.22f * way) * MathF.Sin(MathF.PI * done);
    }

    float Way(int key, Word foot)
    {
        var (before, after) = (_keys[key - 1].Moment, _keys[key].Moment);
        return new Vector2(after[foot] - before[foot], after[foot + 1] + after[Word.At] - before[foot + 1] - before[Word.At]).Length();
    }

    /// <summary>The frames decide how high a jump goes, so none floats.</summary>
    void Fly(Moment moment, int key, float frame)
    {
        var (first, last) = (key, key);
        while (_keys[first - 1].Arrival == Arrival.Flight) first--;
        while (last + 1 < _keys.Count && _keys[last + 1].Arrival == Arrival.Flight) last++;
        var (since, left) = ((frame - Starts[first - 1]) / Clip.Rate, (Starts[last] - frame) / Clip.Rate);
        var height = 5.5f * since * left / _unit * 1000;
        moment[Word.HipY] += height;
        moment[Word.RightFootY] += height;
        moment[Word.LeftFootY] += height;
        var hanging = 35 * MathF.Sin(MathF.PI * since / (since + left));
        moment[Word.RightHeel] += hanging;
        moment[Word.LeftHeel] += hanging;
    }
}
