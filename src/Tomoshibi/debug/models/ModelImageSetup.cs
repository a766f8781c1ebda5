namespace Tomoshibi;

/// <summary>How a piece of equipment is framed when it is shown by itself.</summary>
public sealed class ModelImageSetup : Component
{
    public float m_CameraDepth;
    public Vector3 m_TargetCenter;
    public Vector3 m_TargetRotate; // degrees

    /// <summary>The model that wears it in a preview; empty for none.</summary>
    public string m_MannequinName = "";
}
