namespace Tomoshibi.Engine;

/// <summary>What a draw has to know about a shape's place in the world.</summary>
readonly struct Placement
{
    /// <param name="world">Takes the geometry into the world.</param>
    /// <param name="root">Takes the box around it into the world.</param>
    public Placement(in Matrix4x4 world, in Matrix4x4 root, (Vector3 Min, Vector3 Max) bounds)
    {
        World = world;
        Center = Vector3.Transform((bounds.Min + bounds.Max) / 2, root);
        var half = (bounds.Max - bounds.Min) / 2;
        Radius = (Vector3.Abs(new(root.M11, root.M12, root.M13)) * half.X + Vector3.Abs(new(root.M21, root.M22, root.M23)) * half.Y
            + Vector3.Abs(new(root.M31, root.M32, root.M33)) * half.Z).Length();
        IsMirrored = root.GetDeterminant() < 0;
    }

    public readonly Matrix4x4 World;

    public readonly Vector3 Center;

    public readonly float Radius;

    public readonly bool IsMirrored;
}
