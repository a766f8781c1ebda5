namespace Tomoshibi;

/// <summary>On effects: draws the battle's picture out from where it is, for as long as it is there.</summary>
public sealed class RadialBlur : Component
{
    /// <summary>0 to 1.</summary>
    public float m_Power = 1;

    protected override void OnFrame() => EffectController.instance?.UseRadialBlur(Node.Position, Math.Clamp(m_Power, 0, 1));
}
