namespace Tomoshibi;

/// <summary>Shows a menu that slides in from the side.</summary>
public sealed class SideMenuControl() : SlidingControl(new(300, 32), new(300, 16))
{
    public Node m_Root = null!;

    /// <summary>Seen only together with the menu.</summary>
    public Node m_Footer = null!;

    public float _TargetX = 640;

    protected override float Away => _TargetX;

    protected override float Offset
    {
        get => m_Root.LocalPosition.X;
        set => m_Root.LocalPosition = m_Root.LocalPosition with { X = value };
    }

    protected override void OnCreated() => Show(false);

    protected override void Show(bool isOn) => m_Footer.Active = isOn;
}
