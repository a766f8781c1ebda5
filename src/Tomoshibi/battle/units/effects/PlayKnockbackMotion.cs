namespace Tomoshibi;

/// <summary>In an effect: the attacked flinch when it appears.</summary>
public sealed class PlayKnockbackMotion : Component
{
    protected override void OnCreated() => EffectController.instance?.PlayKnockbackMotion();
}
