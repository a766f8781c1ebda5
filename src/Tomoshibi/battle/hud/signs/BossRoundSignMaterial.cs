namespace Tomoshibi;

/// <summary>Shows the boss of the wave on its sign.</summary>
public sealed class BossRoundSignMaterial : Component
{
    public MeshRenderer? m_MeshRenderer;

    /// <summary>The wave's first living boss, or null.</summary>
    public static UnitController? Boss => Battlefield.instance is { } battle
        ? battle.GetEnemies(battle.waveIndex).Find(static unit => !unit.isDead && unit.entryUnit.boss)
        : null;

    protected override void OnCreated()
    {
        if (m_MeshRenderer is not null && Boss?.cutinBossMaterial is { } material) m_MeshRenderer.Materials = [material];
    }
}
