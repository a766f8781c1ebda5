namespace Tomoshibi;

/// <summary>How units move about the field; one for all that come from the same template.</summary>
[Saved]
public sealed class UnitParam
{
    public DeathEffect deathEffect = new();
    public DeathEffectSet[] deathEffectSet = [];
    public ResurrectEffectSet[] resurrectEffectSet = [];

    /// <summary>Wades with the unit: water ripples around it.</summary>
    public Node? waterCollider;

    // How much of the way is behind, from 0 to 1, by the time from 0 to 1.
    public Curve attackPos = new();
    public Curve entryPos = new();
    public Curve escapePos = new();

    /// <summary>How far a skill throws the unit back, by seconds.</summary>
    public Curve skillKnockdownPos = new();

    // Seconds to the target and back, without clips of their own.
    public float contactSpeed = 0.5f;
    public float returnSpeed = 0.5f;

    public float buffPopupInterval = 0.25f;

    /// <summary>Seconds that getting up ends before its clip does.</summary>
    public float quickPickOneselfUp = 1 / 6f;

    [Saved]
    public sealed class DeathEffect
    {
        public float speed = 0.3f;
        public float edgeScale = 0.1f;
    }

    [Saved]
    public sealed class DeathEffectSet
    {
        public Node? effect;
        public float scale;
    }

    [Saved]
    public sealed class ResurrectEffectSet
    {
        public Node? effect;
        public float scale;
    }
}
