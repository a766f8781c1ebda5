namespace Tomoshibi;

/// <summary>Where a menu places a model.</summary>
public sealed record ModelTrans(Vector3 Pos, Quaternion Rot, float Scale)
{
    public ModelTrans()
        : this(Vector3.Zero, Quaternion.Identity, 1)
    {
    }
}
