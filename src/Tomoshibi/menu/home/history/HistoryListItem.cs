/*
 * Shows the banner of one world from the cached histories, and opens that world's stages on a tap.
 * Banner also serves the detail page, so a change to its size shows in both places.
 */
namespace Tomoshibi;

/// <summary>A world in the history.</summary>
public sealed class HistoryListItem : ScrollItem
{
    const float Width = 712;
    public const float Height = 120;

    public QuestBannerIcon _QuestBanner = null!;

    static List<QuestHistory> Histories => MenuGameData.Instance!.QuestHistories;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        Node.Active = index >= 0 && index < Histories.Count;
        if (Node.Active) _QuestBanner.LoadBannerIcon(Histories[index].mst_world_param, isOpen: true);
    }

    public void OnButton_ListItem()
    {
        // The detail page takes its world from here, so the choice is stored before the menu
        // changes.
        MenuGameData.Instance!.SelectQuestHistory = Histories[m_Index];
        MainMenuController.Instance?.ChangeMenu_HistoryDetail();
    }

    public static ScrollListManager List()
    {
        var item = new HistoryListItem { _QuestBanner = Banner() };
        var button = Theme.TapArea(item.OnButton_ListItem, item._QuestBanner.UINode).Sized(Width, Height).With(item._QuestBanner);
        // The row is 16 higher than its button, which keeps neighbouring banners apart.
        var row = new UINode("World") { Size = new(Width, Height + 16), Components = { item }, Children = { button } };
        return PageTemplate.LongList(row);
    }

    public static QuestBannerIcon Banner()
    {
        var picture = IconTemplate.Picture(Width, Height);
        return picture.Node.Add(new QuestBannerIcon { _Icon = picture });
    }
}
