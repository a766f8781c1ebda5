namespace Tomoshibi;

/// <summary>Lets effects be seen that lie over the battle's controls and signs.</summary>
public sealed class StageUIEffectEnabler : Component
{
    protected override void OnFrame() => EffectController.instance?.UseUIEffectCamera();
}
