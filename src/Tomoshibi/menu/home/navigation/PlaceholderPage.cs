namespace Tomoshibi;

/// <summary>Stands in for a page that nobody has built yet: its name, and a way back.</summary>
public sealed class PlaceholderPage : SubPageContent
{
    public const string Template = MenuPage.Folder + "Placeholder";

    public Text _Name = null!;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker) =>
        _Name.Value = $"「{thisMoniker.Caption}」は、まだ準備中です。";

    [Template(Template)]
    static Node Build()
    {
        var page = new PlaceholderPage { _Name = Theme.Caption("", Theme.LargeText).Sized(1000, 60).At(Point.Center, 0, 40) };
        return PageTemplate.Page(page, "PlaceRoad",
            page._Name,
            Theme.Button("もどる", page.OnBackMenu, ButtonLook.Night).At(Point.Center, 0, -40));
    }
}
