namespace Tomoshibi;

/// <summary>
/// Plays living pictures, each to its end: which is next is drawn by lot, and comes up out of the dark. Where there is none,
/// a still one stays.
/// </summary>
public sealed class SimpleVideoPlayer : Component
{
    const float FadeSeconds = 0.9f;

    /// <summary>Templates of the pictures to choose from.</summary>
    public string[] videoList = [];

    /// <summary>The still one.</summary>
    public Node titleBaseSprite = null!;

    /// <summary>Holds the picture that plays.</summary>
    public UINode renderImage = null!;

    /// <summary>Lies over it while the next one is made ready.</summary>
    public Graphic _Dark = null!;

    /// <summary>Plays as soon as it is there, and forgets its list once it is hidden.</summary>
    public bool _IsAutoPlay;

    Routine? _playing;
    LivingPicture? _picture;

    /// <summary>At the end of a picture comes the next.</summary>
    public bool IsSet { get; private set; }

    public void Initialize()
    {
        if (videoList.Length == 0) SetDefaultTitleBG();
        else IsSet = true;
    }

    public void PlayRandomVideo()
    {
        if (videoList.Length == 0) SetDefaultTitleBG();
        else Play(videoList[Runtime.Random.Next(videoList.Length)]);
    }

    public void PlayVideo() => PlayRandomVideo();

    public void SetDefaultTitleBG()
    {
        StopVideo();
        titleBaseSprite.Active = true;
    }

    /// <summary>Plays only this one from now on.</summary>
    public void SetVideoClip(string clip)
    {
        Release();
        videoList = [clip];
    }

    public void StopVideo()
    {
        StopRoutine(_playing);
        Clear();
    }

    public void Release()
    {
        Log.Info("Release");
        StopVideo();
        (videoList, IsSet) = ([], false);
    }

    protected override void OnStarted()
    {
        if (!_IsAutoPlay) return;

        Initialize();
        PlayRandomVideo();
    }

    protected override void OnHidden()
    {
        if (_IsAutoPlay) Release();
    }

    void Play(string video)
    {
        StopRoutine(_playing);
        _playing = StartRoutine(PlayToTheEnd(video));
    }

    IEnumerator PlayToTheEnd(string video)
    {
        var end = Time.Now + LivingPicture.Length;
        // The first has nothing to take the place of.
        if (_picture.Alive() && _picture.Node.Name != video) yield return Fade(0, 1);
        if (_picture?.Node.Name != video) Show(video);
        yield return Fade(_Dark.Color.A, 0);
        yield return Wait.Until(() => Time.Now >= end);
        if (IsSet) PlayRandomVideo();
    }

    void Show(string video)
    {
        Clear();
        if (Templates.Instantiate(video) is not { } picture)
        {
            SetDefaultTitleBG();
            return;
        }

        picture.Name = video;
        renderImage.Children.Add(picture);
        _picture = picture.Get<LivingPicture>();
        titleBaseSprite.Active = false;
    }

    // Their layers are as large as the screen, so only what is seen is held.
    void Clear()
    {
        if (!_picture.Alive()) return;

        _picture.Node.Destroy();
        Artwork.Close(_picture.Sheet);
        _picture = null;
    }

    IEnumerator Fade(float from, float to)
    {
        for (var time = 0f; time < FadeSeconds; time += Time.UnscaledDelta)
        {
            _Dark.Color = Theme.Night.WithAlpha(float.Lerp(from, to, time / FadeSeconds));
            yield return null;
        }

        _Dark.Color = Theme.Night.WithAlpha(to);
    }
}
