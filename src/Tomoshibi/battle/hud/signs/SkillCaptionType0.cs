namespace Tomoshibi;

/// <summary>Says who attacks, and with what, in two layers of the same text.</summary>
public sealed class SkillCaptionType0 : Component
{
    public Text m_BaseText = null!;
    public Text m_EffText = null!;

    protected override void OnCreated() => m_BaseText.Value = m_EffText.Value = Caption(Battlefield.instance?.GetInAttackUnit());

    static string Caption(UnitController? attacker)
    {
        if (attacker is null) return "";

        var attack = attacker.state switch
        {
            UnitControllerBase.State.Skill1 => attacker.mstUnitAttackSkill1,
            UnitControllerBase.State.Skill2 => attacker.mstUnitAttackSkill2,
            _ => attacker.mstUnitAttackNormalAttack,
        };
        return attack is { description.Length: > 0 } ? attacker.mstUnit.name + "\n" + attack.description : attacker.mstUnit.name;
    }
}
