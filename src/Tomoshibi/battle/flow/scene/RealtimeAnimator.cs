namespace Tomoshibi;

/// <summary>Lets the animator on its object follow the chosen battle speed, but neither pauses nor slow motion.</summary>
public sealed class RealtimeAnimator : Component
{
    Animator? _animator;

    protected override void OnCreated() => _animator = Node.Get<Animator>();

    protected override void OnFrame()
    {
        if (_animator.Alive()) (_animator.UsesRealTime, _animator.Speed) = (true, GameController.BaseTimeScale);
    }
}
