namespace Tomoshibi;

/// <summary>Darkens a picture inside of a page. A new fade takes the place of the one that runs.</summary>
public sealed class FadeFilter : Component
{
    public enum Fade
    {
        In = 0,
        Out = 1,
    }

    public Graphic _Filter = null!;

    ScreenFading _fading;
    Action? _FadeOutCB;

    public bool isFading { get; private set; }

    public Fade fadeType { get; private set; }

    public void FadeIn(float fadeTime) => FadeEffect(fadeTime, Fade.In);

    /// <param name="callback">Called when the picture is dark.</param>
    public void FadeOut(Action? callback, float fadeTime)
    {
        _FadeOutCB = callback;
        FadeEffect(fadeTime, Fade.Out);
    }

    protected override void OnFrame()
    {
        if (!isFading) return;

        _Filter.Color = Color.Black.WithAlpha(_fading.Step());
        if (!_fading.IsOver) return;

        isFading = false;
        if (fadeType == Fade.Out) _FadeOutCB?.Invoke();
    }

    void FadeEffect(float duration, Fade type)
    {
        _fading = type == Fade.Out ? new(0, 1, duration) : new(1, 0, duration);
        (isFading, fadeType) = (true, type);
        Node.Active = true;
        _Filter.Color = Color.Black.WithAlpha(type == Fade.Out ? 0 : 1);
    }
}
