namespace Tomoshibi.Engine;

/// <summary>
/// What a clip does to one node: a value for each thirtieth of a second, or a single one that holds all the time. What is
/// missing stays as it is.
/// </summary>
[Saved]
public sealed class ClipTrack
{
    /// <summary>The node's name below the one that the clip plays on; empty for that node itself.</summary>
    public string Node = "";

    public Vector3[]? Positions;

    public Quaternion[]? Rotations;

    public Vector3[]? Scales;

    /// <summary>Numbers for the node's <see cref="IClipTarget"/>, and the name that it knows them by.</summary>
    public float[]? Values;

    public string ValueName = "";
}
