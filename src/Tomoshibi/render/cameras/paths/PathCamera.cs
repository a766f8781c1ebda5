namespace Tomoshibi;

/// <summary>A way for a camera through markers for where it is and what it looks at, section by section.</summary>
public sealed class PathCamera : Component
{
    readonly PathCurves _anchors = new();
    readonly PathCurves _ups = new();
    readonly PathCurves _focuses = new();
    readonly PathCurves _fovs = new();

    public Section[] m_Nodes = [];

    /// <summary>Seconds.</summary>
    public float GetTotalDuration() => PathSection.TotalDuration(m_Nodes);

    /// <summary>Takes over where the markers are now. Call it before asking for views, whenever they may have moved.</summary>
    public void SetCurve()
    {
        Matrix4x4.Invert(Node.WorldMatrix, out var toLocal);
        _anchors.Set(m_Nodes, toLocal, static section => section.m_Anchor, PathCurves.Place);
        _ups.Set(m_Nodes, toLocal, static section => section.m_Anchor, PathCurves.Up);
        _focuses.Set(m_Nodes, toLocal, static section => section.m_Focus, PathCurves.Place);
        _fovs.Set(m_Nodes, toLocal, static section => section.m_Focus, static (marker, _) => new Vector3(marker.m_FOV, 0, 0));
    }

    /// <summary>The view at a time; the last one stays.</summary>
    /// <returns>False when there is no marker to go by.</returns>
    public bool SumCameraPath(float t, out CameraView view)
    {
        view = new(Vector3.Zero, Vector3.Zero, Vector3.UnitY, 60);
        if (m_Nodes.Length == 0) return false;

        var (section, way) = PathSection.At(m_Nodes, t);
        var local = new CameraView(
            _anchors.At(section, way), _focuses.At(section, way), Vector3.Normalize(_ups.At(section, way)), _fovs.At(section, way).X);
        view = local.Transform(Node.WorldMatrix);
        return _anchors.HasPoints(section) && _focuses.HasPoints(section);
    }

    [Saved]
    public sealed class Section : PathSection
    {
        public PathCameraAnchor?[] m_Anchor = [];
        public PathCameraFocus?[] m_Focus = [];
    }
}
