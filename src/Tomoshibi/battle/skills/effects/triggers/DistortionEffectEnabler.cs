namespace Tomoshibi;

/// <summary>In an effect: lets the air shimmer where the effect's distortions are.</summary>
public sealed class DistortionEffectEnabler : Component
{
    protected override void OnFrame() => EffectController.instance?.DistortionEffectEnable();
}
