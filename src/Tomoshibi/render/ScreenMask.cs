namespace Tomoshibi;

/// <summary>The black cover of the menus, between their pages and around presentations.</summary>
public sealed class ScreenMask : ScreenImageFilter
{
    const float MarkOpacity = 0.9f;

    static ScreenMask? s_instance;

    /// <summary>Lies over the cover while it is dense. It goes for good when the screen first clears.</summary>
    public Node? _OptionObject;

    /// <summary>The scene's mask, if it has one.</summary>
    public static ScreenMask? instance => s_instance.OrNull();

    protected override bool KeepsAllRequests => true;

    /// <inheritdoc cref="ScreenFilter.FadeIn"/>
    public void FadeIn(Action? callback) => FadeIn(FadeColor.Black, callback);

    /// <inheritdoc cref="ScreenFilter.FadeOut"/>
    public void FadeOut(Action? callback) => FadeOut(FadeColor.Black, callback);

    /// <summary>Darkens only what lies behind the pages, so that they are seen coming and going.</summary>
    public void FadeOutBehindPages()
    {
        if (!Node.Active && Node.TryGet(out Canvas? layer)) layer.OverrideSorting = false;
        FadeOut(null);
    }

    protected override void OnHidden()
    {
        if (Node.TryGet(out Canvas? layer)) layer.OverrideSorting = true;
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

    protected override void Finish()
    {
        if (State == Fade.In) _OptionObject.Destroy();
        base.Finish();
    }
}
