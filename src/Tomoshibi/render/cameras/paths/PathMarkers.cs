namespace Tomoshibi;

/// <summary>Marks a place for a camera; its upright axis is that of the picture.</summary>
public sealed class PathCameraAnchor : Component;

/// <summary>Marks what a camera looks at.</summary>
public sealed class PathCameraFocus : Component
{
    /// <summary>Height of the view in degrees.</summary>
    public float m_FOV = 60;
}

/// <summary>Marks a place for a figure, turned as the figure should be.</summary>
public sealed class PathUnitAnchor : Component;
