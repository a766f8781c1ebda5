/*
 * Shows the banner at its index in the carousel and opens its destination on a tap. CallUpdate
 * keeps the banner that it drew, and OnButton_Banner uses that one.
 */
namespace Tomoshibi;

/// <summary>A banner on its way through the list. A tap goes where it leads.</summary>
public sealed class BannerListItem : ScrollItem
{
    public RawImage _BannerRawImage = null!;

    BannerItem? _banner;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // Null when there is no list or the index lies outside it. The picture is then hidden and
        // a tap does nothing.
        _banner = BannerList.Instance?.BannerItems.ElementAtOrDefault(index);
        _BannerRawImage.Node.Active = _banner is not null;
        _BannerRawImage.Texture = _banner?.imageData;
    }

    public void OnButton_Banner()
    {
        if (_banner is null) return;

        // Stored before the menu changes, so that it is in place for the view that opens.
        MenuGameData.Instance!.SelectedBanner = _banner.banner;
        MainMenuController.Instance?.ChangeMenu_DestinationView(_banner.banner.open_view);
    }

    public static UINode Build(float width, float height)
    {
        var item = new BannerListItem { _BannerRawImage = new UINode("Picture").Add(new RawImage { RaycastTarget = false }).Filling() };
        var button = Theme.TapArea(item.OnButton_Banner, item._BannerRawImage.UINode).Filling().With(item._BannerRawImage);
        return new UINode("Banner") { Size = new(width, height), Components = { item }, Children = { button } };
    }
}
