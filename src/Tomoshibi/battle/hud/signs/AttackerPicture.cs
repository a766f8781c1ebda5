namespace Tomoshibi;

/// <summary>Shows on a cut-in who attacks, and with which skill.</summary>
public sealed class AttackerPicture : Component
{
    public UnitUpperBodyIcon _Picture = null!;
    public Text _SkillName = null!;

    protected override void OnCreated()
    {
        if (Battlefield.instance?.GetInAttackUnit() is not { } attacker) return;

        _Picture.LoadIcon(attacker.mstUnit.id);
        _SkillName.Value = attacker.UsedSkillName;
    }
}
