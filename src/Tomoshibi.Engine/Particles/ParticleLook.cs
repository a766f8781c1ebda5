namespace Tomoshibi.Engine;

/// <summary>
/// How particles are born, fly and fade. Lengths are metres, times seconds, angles degrees; directions are those of the node.
/// </summary>
[Saved]
public sealed class ParticleLook
{
    /// <summary>Seconds before the first.</summary>
    public float Delay;

    /// <summary>For how long new ones are born; a system that loops then begins again.</summary>
    public float Duration = 1;

    public bool Loop;

    /// <summary>How many come at once, at the start.</summary>
    public int Burst;

    /// <summary>How many come each second.</summary>
    public float Rate;

    public Between Life = 1;

    /// <summary>They are born in a box of that size around the node.</summary>
    public Vector3 Area;

    /// <summary>And so far ahead on their way.</summary>
    public Between Ahead;

    public Vector3 Direction = Vector3.UnitY;

    /// <summary>They spread evenly over this angle, half of it to each side of the direction.</summary>
    public float Fan;

    /// <summary>What the fan turns around: z spreads it before the eye of a battle, y along the ground.</summary>
    public Vector3 FanAxis = Vector3.UnitZ;

    /// <summary>Metres a second at first; below 0 they fly back to where the fan begins.</summary>
    public Between Speed;

    /// <summary>How soon the air stops them; 4 leaves a third of the speed after a quarter of a second.</summary>
    public float Drag;

    /// <summary>How fast they fall, in metres a second each second; below 0 they rise.</summary>
    public float Weight;

    /// <summary>Degrees a second around the node's upright axis.</summary>
    public float Circling;

    public ParticleFacing Facing;

    /// <summary>How far before its place it is drawn, towards the eye: over a face and not in it, over the ground and not cut by it.</summary>
    public float Nearer;

    /// <summary>The part of the picture that shows the shape.</summary>
    public Rect Cell = new(0, 0, 1, 1);

    /// <summary>The shape's height.</summary>
    public Between Size = 1;

    /// <summary>The shape's width, as a part of its height.</summary>
    public Between Width = 1;

    /// <summary>Every other one is drawn mirrored.</summary>
    public bool Mirrors;

    /// <summary>How its size changes over its life: quick at first.</summary>
    public Change Growth = new(1, 1);

    /// <summary>How much longer each metre a second makes it.</summary>
    public float Stretch;

    /// <summary>Its upper end points where it flies, or where it would.</summary>
    public bool PointsAhead;

    /// <summary>Its lower end stays in its place as it grows: crystals, beams, wings.</summary>
    public bool IsRooted;

    public Between Angle;

    /// <summary>Degrees a second.</summary>
    public Between Spin;

    /// <summary>From its birth to its end.</summary>
    public Color[] Colors = [Color.White];

    /// <summary>The parts of its life after which it is fully there, and after which it fades.</summary>
    public float FadesIn;

    public float FadesFrom = 0.6f;

    /// <summary>How much it covers what is behind it, before and after it fades: 0 only adds light.</summary>
    public Change Paint = new(1, 0);

    /// <summary>From a third of its life to the end.</summary>
    public Change Heat;
}

/// <summary>A number drawn anew for each particle.</summary>
public readonly record struct Between(float Min, float Max)
{
    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Min, float Max) range) => new(range.Min, range.Max);

    /// <param name="part">0 to 1.</param>
    public float At(float part) => Min + (Max - Min) * part;
}

/// <summary>A number that becomes another one.</summary>
public readonly record struct Change(float From, float To)
{
    public static implicit operator Change(float value) => new(value, value);

    public static implicit operator Change((float From, float To) change) => new(change.From, change.To);

    public float At(float part) => From + (To - From) * part;
}

public enum ParticleFacing
{
    Eye,

    /// <summary>Turns to the eye, but stands upright: beams, flames.</summary>
    Upright,

    /// <summary>Lies flat, as the node does: rings and seals on the ground.</summary>
    Ground,
}
