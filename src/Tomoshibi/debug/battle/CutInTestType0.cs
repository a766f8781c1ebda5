using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Shows the picture that the attacker's skills open with, as it is before the band cuts it.</summary>
public sealed class CutInTestType0 : Component
{
    public Icon m_Icon = null!;

    protected override void OnStarted()
    {
        if (Battlefield.instance?.GetInAttackUnit() is { } attacker) m_Icon.IconData = attacker.cutinIcon;
    }
}
