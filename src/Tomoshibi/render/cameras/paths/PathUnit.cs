namespace Tomoshibi;

/// <summary>A way for a figure through markers, section by section.</summary>
public sealed class PathUnit : Component
{
    readonly PathCurves _places = new();
    readonly PathCurves _ups = new();
    readonly PathCurves _forwards = new();

    public Section[] m_Nodes = [];

    /// <summary>Seconds.</summary>
    public float GetTotalDuration() => PathSection.TotalDuration(m_Nodes);

    /// <summary>Takes over where the markers are now. Call it before asking for places, whenever they may have moved.</summary>
    public void SetCurve()
    {
        Matrix4x4.Invert(Node.WorldMatrix, out var toLocal);
        _places.Set(m_Nodes, toLocal, static section => section.m_Anchor, PathCurves.Place);
        _ups.Set(m_Nodes, toLocal, static section => section.m_Anchor, PathCurves.Up);
        _forwards.Set(m_Nodes, toLocal, static section => section.m_Anchor, PathCurves.Forward);
    }

    /// <summary>Where the figure is at a time, and which way it looks; at the end it stays.</summary>
    /// <param name="reverse">Left and right change places.</param>
    /// <returns>False when there is no marker to go by.</returns>
    public bool SumPath(float t, out Vector3 anchor, out Vector3 up, out Vector3 forward, bool reverse)
    {
        (anchor, up, forward) = (Vector3.Zero, Vector3.UnitY, Vector3.UnitZ);
        if (m_Nodes.Length == 0) return false;

        var (section, way) = PathSection.At(m_Nodes, t);
        var side = new Vector3(reverse ? -1 : 1, 1, 1);
        anchor = Vector3.Transform(_places.At(section, way) * side, Node.WorldMatrix);
        up = Vector3.TransformNormal(Vector3.Normalize(_ups.At(section, way)) * side, Node.WorldMatrix);
        forward = Vector3.TransformNormal(Vector3.Normalize(_forwards.At(section, way)) * side, Node.WorldMatrix);
        return _places.HasPoints(section);
    }

    [Saved]
    public sealed class Section : PathSection
    {
        public PathUnitAnchor?[] m_Anchor = [];
    }
}
