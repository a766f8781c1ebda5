namespace Tomoshibi;

/// <summary>The advent quests' page: it says that there are none yet.</summary>
public sealed class QuestAdventView : SubPageContent
{
    [Template(MenuPage.Folder + nameof(MenuPage.QuestAdvent))]
    static Node Build()
    {
        var page = new QuestAdventView();
        return PageTemplate.Page(page, "PlaceRoad",
            Theme.Caption("降臨クエストは、近日公開です。", Theme.LargeText).Sized(1000, 60).At(Point.Center, 0, 40),
            Theme.Button("戻る", page.OnBackMenu, ButtonLook.Night).At(Point.Center, 0, -40));
    }
}
