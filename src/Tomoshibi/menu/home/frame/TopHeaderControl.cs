namespace Tomoshibi;

/// <summary>Shows a strip at the top of the screen. It stays in the scene, and comes and goes along the depth.</summary>
public sealed class TopHeaderControl() : SlidingControl(new(100, 32, 100), new(100, 32))
{
    public Node m_Root = null!;

    /// <summary>The strip never moves, whatever is asked for.</summary>
    public bool m_SkipTransition;

    public float _MoveDistance = 200;

    protected override float Away => _MoveDistance;

    protected override float Offset
    {
        get => m_Root.LocalPosition.Z;
        set => m_Root.LocalPosition = m_Root.LocalPosition with { Z = value };
    }

    public override bool PageIn(float dt, WinMoniker thisMoniker, bool skipTransition) =>
        base.PageIn(dt, thisMoniker, skipTransition || m_SkipTransition);

    public override bool PageOut(float dt, WinMoniker thisMoniker, bool skipTransition) =>
        base.PageOut(dt, thisMoniker, skipTransition || m_SkipTransition);

    protected override void OnCreated() => Show(false);

    protected override void Show(bool isOn) => m_Root.Active = isOn;
}
