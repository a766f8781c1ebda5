namespace Tomoshibi;

/// <summary>Writes the name and level of the support character's skill.</summary>
public sealed class TLSetSupportSkillName : Component, ITLEffect
{
    public Text? m_Text;

    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
        if (m_Text.Alive()) m_Text.Value = tbulu.supportSkillName;
    }
}
