namespace Tomoshibi;

/// <summary>Films with two markers that a motion moves: one for where it is, one for what it looks at.</summary>
public sealed class CFPrefabCamera : MovingShot, IClipTarget
{
    public Clip? m_Animation;

    /// <summary>Its upright axis is that of the picture.</summary>
    public Node m_Anchor = null!;

    public Node m_Focus = null!;

    /// <summary>Height of the view in degrees. The motion can change it, by this name.</summary>
    public float m_Fov = 60;

    private protected override float Seconds => m_Animation?.Length ?? 0;

    public void SetClipValue(string name, float value)
    {
        if (name == nameof(m_Fov)) m_Fov = value;
    }

    private protected override CameraView ViewAt(float seconds)
    {
        m_Animation?.Sample(Node, seconds);
        return new(m_Anchor.Position, m_Focus.Position, m_Anchor.Up, m_Fov);
    }
}
