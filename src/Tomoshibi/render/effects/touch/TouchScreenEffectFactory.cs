namespace Tomoshibi;

/// <summary>In scenes in which developers want to see fingers.</summary>
public sealed class TouchScreenEffectFactory : Component
{
    protected override void OnStarted() => TouchScreenEffect.Create();
}
