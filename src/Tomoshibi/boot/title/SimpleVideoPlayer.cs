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

    /// <summary>The still one: a shipped picture in a sheet of its own.</summary>
    public string titleBaseSprite = "";

    /// <summary>Holds the picture that plays.</summary>
    public UINode renderImage = null!;

    /// <summary>Lies over it while the next one is made ready.</summary>
    public Graphic _Dark = null!;

    /// <summary>Plays as soon as it is there, and forgets its list once it is hidden.</summary>
    public bool _IsAutoPlay;

    Routine? _playing;
    Node? _picture;
    string _sheet = "";

    /// <summary>Whether another picture follows when one has ended.</summary>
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
        Artwork.Open(titleBaseSprite);
        Show(titleBaseSprite, Theme.Picture(titleBaseSprite).Node, titleBaseSprite);
        _Dark.Color = Color.Clear;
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
        // The first picture has none to fade out.
        if (_picture.Alive() && _picture.Name != video) yield return Fade(0, 1);
        if (_picture?.Name != video)
        {
            Clear();
            var next = Templates.Instantiate(video)!;
            Show(video, next, next.Get<LivingPicture>()!.Sheet);
        }

        yield return Fade(_Dark.Color.A, 0);
        yield return Wait.Until(() => Time.Now >= end);
        if (IsSet) PlayRandomVideo();
    }

    void Show(string name, Node picture, string sheet)
    {
        picture.Name = name;
        renderImage.Children.Add(picture);
        (_picture, _sheet) = (picture, sheet);
    }

    // The sheet is as large as the screen, so it is closed too, even if the picture has been destroyed already, with the whole title.
    void Clear()
    {
        if (_picture is null) return;

        _picture.Destroy();
        Artwork.Close(_sheet);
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
