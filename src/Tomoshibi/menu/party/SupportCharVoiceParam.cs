namespace Tomoshibi;

/// <summary>An entry of a support character's voice list.</summary>
public sealed class SupportCharVoiceParam
{
    public string? title;
    public string? name;
    public string? fileName;
    public string? releaseText;
    public bool isReleased;
}
