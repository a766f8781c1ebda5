namespace Tomoshibi;

/// <summary>
/// Lets its object make a sound: on request, or when it appears. The clip is a component beside it. Several plays can
/// sound at once, and each goes on when the object is gone.
/// </summary>
public abstract class EventAudio<TClip, TCaster> : Component
    where TClip : HeldAudioClip, new()
    where TCaster : SoundCaster<TClip>, new()
{
    /// <summary>The channel that is silent now, so that a skill doesn't always sound the same; 0 is none.</summary>
    public static int s_PlayCHMask;

    /// <summary>From its place in the world.</summary>
    public bool threeD = true;

    /// <summary>Sounds once, when the object starts.</summary>
    public bool useStartSound;

    /// <summary>Sounds whenever the object is shown.</summary>
    public bool useEnableSound;

    /// <summary>0 is never silent.</summary>
    public int playCH;

    TClip? _clip;

    // A play waits for the clip to be loaded.
    bool m_Triger;

    /// <summary>Whether it stays enabled with nothing to play, so that <see cref="OnShown"/> is called again.</summary>
    private protected virtual bool WaitsForShowing => false;

    private protected void RequestPlay()
    {
        if (_clip is null) return;

        if (_clip.Loaded) PlaySound();
        else m_Triger = Enabled = true;
    }

    protected override void OnCreated()
    {
        _clip = Node.Get<TClip>();
        _clip?.PreLoad();
    }

    protected override void OnShown()
    {
        if (useEnableSound) RequestPlay();
    }

    protected override void OnStarted()
    {
        if (useStartSound) RequestPlay();
    }

    protected override void OnFrame()
    {
        if (!m_Triger)
        {
            Enabled = WaitsForShowing;
            return;
        }

        if (!_clip!.Loaded) return;

        m_Triger = false;
        PlaySound();
    }

    void PlaySound()
    {
        if (playCH != 0 && playCH == s_PlayCHMask) return;

        var place = new Node(Name) { Position = Node.Position, Rotation = Node.Rotation };
        var clip = place.Add(new TClip { m_ClipName = _clip!.m_ClipName });
        place.Add<TCaster>().Init(threeD, clip);
    }
}
