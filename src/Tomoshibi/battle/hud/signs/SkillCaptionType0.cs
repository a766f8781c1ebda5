namespace Tomoshibi;

/// <summary>Says who attacks, and with what, in two layers of the same text.</summary>
public sealed class SkillCaptionType0 : Component
{
    public Text m_BaseText = null!;
    public Text m_EffText = null!;

    protected override void OnCreated() => m_BaseText.Value = m_EffText.Value = Caption(Battlefield.instance?.GetInAttackUnit());

    static string Caption(UnitController? attacker) => attacker switch
    {
        null => "",
        { UsedAttack: { description.Length: > 0 } attack } => attacker.mstUnit.name + "\n" + attack.description,
        _ => attacker.mstUnit.name,
    };
}
