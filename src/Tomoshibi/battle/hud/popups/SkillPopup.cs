namespace Tomoshibi;

/// <summary>A ribbon with the name of the skill that is being used.</summary>
public sealed class SkillPopup : Component
{
    public Text m_Text = null!;
}
