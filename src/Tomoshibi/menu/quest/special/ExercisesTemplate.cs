/*
 * Builds the nodes of the training grounds and hands them to a new QuestExercisesView, which does
 * the switching later. The list of places and the list of stages lie on the same spot at the top
 * right, so ShowSections and ShowStages of the view must show one and hide the other. Both lists,
 * the detail window and the notice of an empty list start hidden until one of those methods runs.
 */
namespace Tomoshibi;

/// <summary>The layout of the training grounds: kinds at the left, their places or stages in rows.</summary>
static class ExercisesTemplate
{
    [Template(MenuPage.Folder + nameof(MenuPage.QuestExercises))]
    static Node Build()
    {
        Artwork.Open("PlaceYard");
        var page = new QuestExercisesView
        {
            _PlaceName = PageTemplate.PlaceName(),
            _QuestDetail = SPQuestDetailWindow.Build().At(Point.TopLeft, 24, -200),
            _WorldBG = IconTemplate.Picture(1600, 960),
        };
        // Transparent until the view's OnLoadBackground has a picture and plays the fade; until
        // then PlaceYard is seen behind it.
        page._WorldBG.Color = Color.White.WithAlpha(0);
        page._WorldBGFade = page._WorldBG.Node.Add(new TweenAlpha { From = 0, Duration = 0.4f });
        var (sections, stages) = (Rows(QuestExercisesSectionListItem.Build()), Rows(QuestExercisesStageListItem.Build()));
        (page._ScrollLimitedSection, page._ScrollPanelSection) = (sections._LimitedController, sections.Node);
        (page._ScrollLimitedStage, page._ScrollPanelStage) = (stages._LimitedController, stages.Node);
        sections.Node.Active = stages.Node.Active = page._QuestDetail.Node.Active = false;
        // The order must match the numbers of SPQuestListTab, as ShowSections lights the tab whose
        // position equals (int)QuestList.Tab.
        page._ActiveTabType =
        [
            TabTemplate.OnPlace("練気と銭", 192, page.OnTab_SpecialQuest),
            TabTemplate.OnPlace("灯珠", 192, page.OnTab_EvolutionQuest),
            TabTemplate.OnPlace("種", 192, page.OnTab_StoneQuest),
        ];
        // Matched by position as well, here with SPQuestOpenTab.
        page._ActiveTabOpenClose = [TabTemplate.OnPlace("開放中", 92, page.TabPush_Open), TabTemplate.OnPlace("すべて", 92, page.TabPush_OpenAndClose)];
        var tabs = page._Tabs = new UINode("Tabs").Add(new CanvasGroup()).Sized(192, 300).At(Point.TopLeft, 24, -144);
        page._TabCanvas = tabs.Node.Add(new TweenAlpha { From = 0, Duration = 0.2f });
        Add(tabs, page._ActiveTabOpenClose[0], 0, 0);
        Add(tabs, page._ActiveTabOpenClose[1], 100, 0);
        // The kinds stand 52 apart below the two switches: y is -64, -116 and -168.
        for (var i = 0; i < page._ActiveTabType.Length; i++) Add(tabs, page._ActiveTabType[i], 0, -64 - i * 52);

        var empty = Theme.Caption("いま開いている場所はありません", Theme.LargeText, Theme.Moonlight).Sized(700, 60).At(Point.TopRight, -120, -226);
        page._Empty = empty.Node;
        empty.Node.Active = false;
        return PageTemplate.Page(page, PageTemplate.Place(Theme.Picture("PlaceYard").With(page._WorldBG)), tabs, page._PlaceName, page._QuestDetail, sections, stages, empty);
    }

    static ScrollListManager Rows(UINode row) => ListTemplate.Vertical(row, 930, 552).At(Point.TopRight, -24, -144);

    static void Add(Component tabs, SwitchUI tab, float x, float y) => tabs.With(TabTemplate.Area(tab).At(Point.TopLeft, x, y));
}
