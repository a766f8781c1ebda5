/*
 * Supplies list scenes with sample people by index, and with a framed picture that loads an icon
 * by name. Names and icon names are worked out from the index modulo the table size, so a list may
 * be far longer than the table. A Face asks IconManager for its icon in Show and receives it in
 * Take; it holds one icon at a time and disposes of it when the next arrives or the component is
 * destroyed.
 */
namespace Tomoshibi.Gallery;

/// <summary>Some people of the game, to fill lists with.</summary>
static class Company
{
    /// <summary>
    /// Must not exceed the length of s_names, or Name would index past its end.
    /// </summary>
    public const int Size = 12;

    static readonly string[] s_names = ["灯", "厳", "颯太", "澪", "拳", "ももか", "鈴", "綴", "紫乃", "迅", "ひなた", "星歌"];

    public static string Name(int index) => s_names[index % Size];

    /// <summary>
    /// Icon numbers go up in hundreds and wrap with the names: index 13 gives 100200.
    /// </summary>
    public static string Icon(int index) => ResourceNames.UnitIcon(100100 + index % Size * 100);

    /// <summary>Before anything is built.</summary>
    public static void OpenArtwork()
    {
        Artwork.Open("Interface");
        Artwork.Open("Home");
    }

    /// <summary>A scene of the game's own look.</summary>
    public static IEnumerable<Node> Camp(Component controller, params ReadOnlySpan<Component> parts)
    {
        var background = Theme.Picture("HomeCamp").With(Theme.Picture("HomeLights"));
        background.Node.Add(new CoverScreen());
        return SceneFrame.Around(controller, [background, .. parts]);
    }
}

/// <summary>The picture of somebody, in a brass frame.</summary>
sealed class Face : Component
{
    public RawImage Picture = null!;

    /// <summary>Who is shown at first.</summary>
    public string Icon = "";

    AssetRef<UIIconData>? _icon;

    public static Face Build(float size)
    {
        var face = new Face { Picture = new RawImage { RaycastTarget = false } };
        var frame = Theme.Frame("Field").Sized(size, size).With(new UINode("Picture").Add(face.Picture).Filling(4, 4, 4, 4));
        return frame.Node.Add(face);
    }

    public void Show(string icon)
    {
        // Hidden until Take runs, so that a reused row does not show the former person's picture.
        Picture.Enabled = false;
        IconManager.LoadIcon(icon, Take);
    }

    protected override void OnStarted()
    {
        if (Icon.Length > 0) Show(Icon);
    }

    protected override void OnDestroyed()
    {
        IconManager.DelegateUnlink(Take);
        _icon?.Dispose();
    }

    void Take(AssetRef<UIIconData>? icon)
    {
        _icon?.Dispose();
        _icon = icon;
        Picture.Texture = icon?.Data?.TextureRGB;
        Picture.Enabled = Picture.Texture is not null;
    }
}
