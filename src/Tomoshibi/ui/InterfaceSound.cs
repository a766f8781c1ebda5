namespace Tomoshibi;

/// <summary>The sounds that tell what has just been done.</summary>
public static class InterfaceSound
{
    public const string Tap = "SE_SYS_Tap01";
    public const string Decide = "SE_SYS_Decide01";
    public const string Cancel = "SE_SYS_Cancel01";
    public const string Open = "SE_SYS_Open01";
    public const string Close = "SE_SYS_Close01";
    public const string Error = "SE_SYS_Error01";
    public const string Notice = "SE_SYS_Notice01";

    /// <summary>Lets a part be heard whenever it appears.</summary>
    public static T Sounding<T>(this T part, string sound) where T : Component
    {
        part.Node.Add(new SEAudioClip { m_ClipName = sound });
        part.Node.Add(new EventSEAudio { threeD = false, useEnableSound = true });
        return part;
    }

    /// <summary>A button that leads back sounds like it, unless it also decides something.</summary>
    public static void LeadBack(Node button)
    {
        if (button.Get<SEAudioClip>() is { m_ClipName: Tap } clip) clip.m_ClipName = Cancel;
    }
}
