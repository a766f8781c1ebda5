namespace Tomoshibi;

/// <summary>Shows the boss of the wave on its sign, as the menus show it.</summary>
public sealed class BossRoundSignPicture : Component
{
    public UnitUpperBodyIcon _Picture = null!;

    protected override void OnStarted() => _Picture.LoadIcon(BossRoundSignMaterial.Boss?.mstUnit.id ?? 0);
}
