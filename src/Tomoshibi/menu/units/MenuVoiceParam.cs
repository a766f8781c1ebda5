namespace Tomoshibi;

/// <summary>An entry of a unit's voice list.</summary>
public sealed class MenuVoiceParam(MstUnitVoiceText.Param voice, string title, string name, string fileName, bool released)
{
    public readonly MstUnitVoiceText.Param m_VoiceParam = voice;
    public readonly string m_Title = title;
    public readonly string m_Name = name;
    public readonly string m_FileName = fileName;
    public readonly bool m_Released = released;
}
