/*
 * Builds the node tree of the summons page and wires it into a SummonsMenuView. The page component
 * is made first, because the results, Effect and Filter take it to bind its methods or fill its
 * fields. Effect and Filter have sorting orders of their own.
 */
namespace Tomoshibi;

/// <summary>The summons page: the list, the stage of the presentation, and the results, of which one is seen at a time.</summary>
static class SummonsTemplate
{
    // Both lie over the whole menu, below its mask.
    const int EffectOrder = DialogTemplate.SortingOrder - 15;
    /// <summary>
    /// Three above EffectOrder, so that the filter also covers the presentation while it fades.
    /// </summary>
    const int FilterOrder = DialogTemplate.SortingOrder - 12;

    [Template(MenuPage.Folder + nameof(MenuPage.Summons))]
    static Node Build()
    {
        var page = new SummonsMenuView { _PrefabScrollList = SummonsPanelTemplate.Build() };
        // This list is only a template: CreateScrollObject copies it into _ScrollRoot and
        // activates the copy.
        page._PrefabScrollList.Node.Active = false;
        page._ResultView = SummonsResultTemplate.Build(page);
        var lists = new UINode("Lists").Add(new CanvasGroup()).Filling().With(page._PrefabScrollList);
        page._ScrollRoot = lists.Node;
        Artwork.Open("PlaceSummons");
        var place = PageTemplate.Place(Theme.Picture("PlaceSummons"));
        page._BG = place.Node;
        return PageTemplate.Page(page, place, lists, page._ResultView, Effect(page), Filter(page));
    }

    static Component Effect(SummonsMenuView page)
    {
        var tap = new UINode("Tap").Add(new ButtonInvisibleCollider()).Filling();
        tap.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(page.OnButton_TapScreen);
        var label = Theme.Frame("Glass").Filling()
            .With(Theme.Caption("とばす", Theme.ButtonText).Filling(0, 2, 22, 0), Theme.Picture("IconNext", Theme.Cream).Sized(16, 16).At(Point.Right, -18));
        var skip = Theme.TapArea(page.OnButton_EffectAllSkip, label.UINode).Sized(132, 44).At(Point.TopRight, -24, -20).With(label).OnBackKey();
        page._EffectSkipButton = skip.Node;

        var stage = new UINode("Stage").Add(new CanvasGroup()).Filling();
        var root = new UINode("Effect").Add(new Canvas { OverrideSorting = true, SortingOrder = EffectOrder }).Filling();
        page._EffectStage = stage.Node;
        page._EffectRoot = root.Node;
        root.Node.Add(new Ceremony());
        // OnBackMenu does nothing while this node is active, so it has to start inactive.
        root.Node.Active = false;
        // Later children lie on top: the tap area covers the stage, and the skip button must come
        // after it to get its own taps.
        return root.With(stage, tap, skip);
    }

    static Component Filter(SummonsMenuView page)
    {
        // The negative margins let the image reach 200 units past its parent on each side.
        var image = new UINode("Filter").Add(new Image()).Filling(-200, -200, -200, -200);
        var group = image.Node.Add(new CanvasGroup { Alpha = 0 });
        image.Node.Add(new Canvas { OverrideSorting = true, SortingOrder = FilterOrder });
        // The filter is active only while it covers something. News waits until it is gone.
        image.Node.Add(new Ceremony());
        image.Node.Active = false;
        page._ScreenFilter = image.Node.Add(new ScreenCanvasFilter { _ScreenImage = image, _ScreeCanvas = group });
        return image;
    }
}
