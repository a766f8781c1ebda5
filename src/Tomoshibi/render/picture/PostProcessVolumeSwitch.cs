namespace Tomoshibi;

/// <summary>Shows the look that fits the player's choice of quality, or none.</summary>
public sealed class PostProcessVolumeSwitch : Component
{
    public Node? m_HighQuality;
    public Node? m_VeryHighQuality;

    protected override void OnStarted()
    {
        if (m_HighQuality.Alive()) m_HighQuality.Active = GameOptionManager.GameQuality == 1;
        if (m_VeryHighQuality.Alive()) m_VeryHighQuality.Active = GameOptionManager.GameQuality == 2;
    }
}
