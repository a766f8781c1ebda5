/*
 * Turns a text into a clip: Score reads it into keys, Course times them and follows them with
 * Inertia, Manner colours each moment, and Actor plays the moments and gives the clip. Go skips
 * the text and takes its moments from a Gait. The constructor fills _poses, in which Score looks
 * up names, so texts can name ready, wind or hit only after it has done so. Each motion gets an
 * Actor of its own, while the poses serve all motions and must not be changed in place.
 */
using Tomoshibi.Content.Models;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Turns lines of text into the motions of one person with one weapon.</summary>
sealed class Performer
{
    // Metres a second.
    const float Breeze = 0.25f;

    readonly WeaponType _weapon;
    readonly Skeleton _skeleton;
    readonly Manner _manner;
    /// <summary>
    /// Score holds this same dictionary, so a pose added here can be named in texts read after it.
    /// </summary>
    readonly Dictionary<string, Moment> _poses = [];
    readonly Score _score;

    /// <summary>Whatever people have that swings: for motions that anybody may play.</summary>
    public static Skeleton AnybodysSkeleton { get; } = Anatomy.Skeleton.With([.. Enum.GetValues<Art.HairBack>().SelectMany(Hairdresser.Strands).Distinct(), CatTail.Strand]);

    /// <param name="skeleton">Unless anybody may play the motions.</param>
    public Performer(Bearing bearing, FightingStyle style, Skeleton? skeleton = null)
    {
        _skeleton = skeleton ?? AnybodysSkeleton;
        (_weapon, _manner, _score) = (style.Weapon, bearing.Manner, new Score(_poses));
        var (ready, attack) = Stances.Of(style);
        Attack = attack;
        // The order counts: stand must exist before the poses built on it, and these are in place
        // before the attack is read.
        _poses["stand"] = _score.Pose(Stances.Stand);
        _poses["lying"] = _score.Pose(Repertoire.Lying);
        _poses["ready"] = _score.Pose("stand " + ready);
        _poses["rest"] = _score.Pose("stand " + bearing.Rest);
        _poses["glad"] = _score.Pose("stand " + bearing.Glad);
        _poses["sorry"] = _score.Pose("stand " + bearing.Sorry);
        var keys = _score.Read(attack);
        // wind is the key just before the first blow. Score gives the first key Stop, so a blow
        // sits at index 1 or later; an attack without one gives -1, and the lookup throws.
        var blow = keys.FindIndex(key => key.Arrival == Arrival.Blow);
        (_poses["wind"], _poses["hit"]) = (keys[blow - 1].Moment, keys[blow].Moment);
    }

    /// <summary>The blow that the weapon is made for.</summary>
    public string Attack { get; }

    public string Counter => _weapon is WeaponType.BigSword ? Repertoire.GreatCounter : Repertoire.Counter;

    public Clip Play(string name, string text) => Play(name, text, ClipWrap.Hold).Clip;

    public Clip Repeat(string name, string text) => Play(name, text, ClipWrap.Loop).Clip;

    /// <summary>A motion, and the frames in which it strikes.</summary>
    public (Clip Clip, int[] Blows) Strike(string name, string text) => Play(name, text, ClipWrap.Hold);

    /// <summary>The motion of a skill. Its frames stand as written, whoever plays it: other things happen in step with it.</summary>
    public Clip Act(string text) => Play("skill", text, ClipWrap.Hold, Manner.Even).Clip;

    public Clip Go(string name, Gait gait)
    {
        gait = gait.Of(_manner);
        var actor = new Actor(_skeleton, _weapon);
        // A copy, because hands, blade and grip are set anew below and ready must stay as it is
        // for later motions.
        var carrying = _poses["ready"].Copy();
        var isLong = _weapon is WeaponType.BigSword or WeaponType.Spear or WeaponType.Wand or WeaponType.Club;
        if (isLong)
        {
            carrying.Set(Word.RightX, new(0.3f, -0.45f, 0.35f));
            carrying.Set(Word.BladeX, new(0.45f, 0.65f, -0.6f));
        }
        else if (gait.Swing == 0)
        {
            carrying.Set(Word.RightX, new(0.4f, -0.45f, -0.75f));
            carrying.Set(Word.LeftX, new(0.4f, -0.45f, -0.75f));
            carrying.Set(Word.BladeX, new(0.2f, 0.1f, -1));
            carrying.Set(Word.OffX, new(0.2f, 0.1f, -1));
        }
        else carrying.Set(Word.BladeX, new(0.15f, 0.25f, 0.9f));

        carrying[Word.Grip] = 0;
        // The air streams backwards at the gait's own speed.
        var wind = new Vector3(0, 0, -gait.Speed);
        // The first rounds only let elbows and hair find their way.
        for (var frame = -5 * gait.Frames; frame <= gait.Frames; frame++)
        {
            // With 20 frames a round, the loop runs from -100 to 20. What counts is 0 to 20, whose
            // ends lie one full round apart, so the clip can repeat.
            if (frame == 0) actor.Forget();
            var moment = gait.At(frame / (float)gait.Frames, carrying, !isLong && gait.Swing > 0, gait.Swing > 0);
            _manner.Colour(moment);
            actor.Play(moment, carrying, wind);
        }

        return actor.ToClip(name, ClipWrap.Loop);
    }

    (Clip Clip, int[] Blows) Play(string name, string text, ClipWrap wrap, Manner? pace = null)
    {
        // pace sets the timing alone; Inertia and Colour go by the person's own manner. By
        // Manner.FramesFor, Even leaves a plain key of 10 frames at 10, while weight 1 without
        // energy or pride gives 10 * 1.275, rounded to 13.
        var course = new Course(_score.Read(text), pace ?? _manner, Actor.Leg);
        var (actor, isLoop) = (new Actor(_skeleton, _weapon), wrap == ClipWrap.Loop);
        foreach (var (frame, moment, face) in course.Follow(new Inertia(_manner), isLoop))
        {
            if (frame == 0) actor.Forget();
            _manner.Colour(moment);
            var phase = frame / (float)course.Frames;
            if (isLoop) Breathe(moment, phase, course.Frames);
            actor.Play(moment, face, isLoop ? BreezeAt(phase) : default);
        }

        return (actor.ToClip(name, wrap), [.. course.Blows]);
    }

    /// <summary>
    /// Makes one full turn a loop, so the breeze ends as it began. Along x it swings between -0.25
    /// and 0.25, along z between -0.2 and 0.05.
    /// </summary>
    static Vector3 BreezeAt(float phase)
    {
        var (sin, cos) = MathF.SinCos(phase * MathF.Tau);
        return new Vector3(sin, 0, 0.5f * cos - 0.3f) * Breeze;
    }

    void Breathe(Moment moment, float phase, int frames)
    {
        // A breath takes 3.16 seconds at weight 0.4 without energy; weight lengthens it, energy
        // shortens it.
        var period = (2.6f + 1.4f * _manner.Weight - 0.9f * _manner.Energy) * Clip.Rate;
        // Rounded to whole breaths, or the loop would not close: a loop of 2.3 periods takes two,
        // and one of 0.4 still takes one. The offsets below let the head follow the hips, and the
        // hands later still.
        var a = phase * MathF.Tau * MathF.Max(1, MathF.Round(frames / period));
        moment[Word.Lean] -= 3 * MathF.Sin(a);
        moment[Word.HipY] += 0.045f * MathF.Sin(a);
        moment[Word.Nod] += 2.4f * MathF.Sin(a - 0.9f);
        moment[Word.RightY] += 0.035f * MathF.Sin(a - 1.6f);
        moment[Word.LeftY] += 0.035f * MathF.Sin(a - 1.6f);
    }
}
