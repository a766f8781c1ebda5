namespace Tomoshibi;

/// <summary>Shows the name of a page, which comes and goes along the depth.</summary>
public sealed class TopTitleControl() : SlidingControl(new(100, 32, 320), new(100, 32))
{
    public Node m_Root = null!;

    public float _MoveDistance = 640;

    protected override float Away => -_MoveDistance;

    protected override float Offset
    {
        get => m_Root.LocalPosition.Z;
        set => m_Root.LocalPosition = m_Root.LocalPosition with { Z = value };
    }

    protected override void OnCreated() => Show(false);

    protected override void Show(bool isOn) => m_Root.Active = isOn;
}
