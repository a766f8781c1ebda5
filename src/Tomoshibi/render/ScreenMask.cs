namespace Tomoshibi;

/// <summary>The black cover of the menus, between their pages and around presentations.</summary>
public sealed class ScreenMask : ScreenImageFilter
{
    const float MarkOpacity = 0.9f;

    static ScreenMask? s_instance;

    /// <summary>Lies over the cover while it is dense. It goes for good when the screen first clears.</summary>
    public Node? _OptionObject;

    /// <summary>Lies over the cover while pages change in front of it, so that nobody looks into pure black between them.</summary>
    public Node? _Sky;

    bool _isBehindPages;

    /// <summary>The scene's mask, if it has one.</summary>
    public static ScreenMask? instance => s_instance.OrNull();

    protected override bool KeepsAllRequests => true;

    /// <inheritdoc cref="ScreenFilter.FadeIn"/>
    public void FadeIn(Action? callback) => FadeIn(FadeColor.Black, callback);

    /// <inheritdoc cref="ScreenFilter.FadeOut"/>
    public void FadeOut(Action? callback)
    {
        _isBehindPages = false;
        FadeOut(FadeColor.Black, callback);
    }

    /// <summary>Darkens only what lies behind the pages, so that they are seen coming and going.</summary>
    public void FadeOutBehindPages()
    {
        _isBehindPages = true;
        FadeOut(FadeColor.Black, null);
    }

    protected override void OnCreated()
    {
        s_instance = this;
        Node.Active = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_OptionObject.Alive()) _OptionObject.Active = Opacity > MarkOpacity;
    }

    // A fade may have waited for the end of another one, so its layer can't be chosen before.
    protected override void Begin(Fade kind, FadeColor color)
    {
        if (kind == Fade.Out && Node.TryGet(out Canvas? layer))
        {
            // What hides the whole screen already goes on hiding it until it is cleared.
            var isHiding = layer.OverrideSorting && Opacity > 0;
            layer.OverrideSorting = isHiding || !_isBehindPages;
            if (_Sky.Alive()) _Sky.Active = !layer.OverrideSorting;
        }

        base.Begin(kind, color);
    }

    protected override void Finish()
    {
        if (State == Fade.In) _OptionObject.Destroy();
        base.Finish();
    }
}
