namespace Tomoshibi;

/// <summary>Keeps the clips that a scene refers to loaded while the scene lives, so that none is late the first time.</summary>
public sealed class PreloadAudioCache : Component
{
    static PreloadAudioCache? instance;

    readonly HashSet<(Type Kind, string Name)> m_AudioClips = [];

    public static void Preload<TClip>(TClip clip) where TClip : HeldAudioClip, new()
    {
        if (clip.m_ClipName.Length == 0) return;

        instance = instance.OrNull() ?? new Node(nameof(PreloadAudioCache)).Add<PreloadAudioCache>();
        if (!instance.m_AudioClips.Add((typeof(TClip), clip.m_ClipName))) return;

        instance.Node.Add(new TClip { m_ClipName = clip.m_ClipName });
    }
}
