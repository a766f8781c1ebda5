/*
 * Lays out the expedition page and the rows of the destination list, and hands the pieces to
 * ExpeditionMenuView and ExpeditionInfoView. Build calls View before Destination, because the
 * landscape created there also becomes the picture of the page's info view. Party and Flames fill
 * in the page's icons, hints and buttons. Row builds the same kind of info view for
 * ExpeditionStageSelectListItem, and shares Tag and RewardRow with the page.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the expedition page: the destination on the left, the way there on the right, the party below.</summary>
static class ExpeditionTemplate
{
    const float Edge = 24;
    const float ViewWidth = 816;
    /// <summary>
    /// View and destination share this height and stand 168 above the foot. The party's pane below
    /// ends at 24 + 128 = 152, which leaves 16 between them.
    /// </summary>
    const float ViewHeight = 414;
    const float Rim = 6;
    /// <summary>
    /// The page draws this many places for the party, so it has to keep up with
    /// ExpeditionSelectPartyView.MaxMembers.
    /// </summary>
    const int Places = 5;
    const int Rewards = 4;

    [Template(MenuPage.Folder + nameof(MenuPage.Expedition))]
    static Node Build()
    {
        // The player must exist before View runs, which passes it on to the window; a window
        // without one stays silent.
        var page = new ExpeditionMenuView { Voice = new SimpleSoundPlayer() };
        var view = View(page, out var picture);
        var built = PageTemplate.Page(page, "PlaceRoad", view, Destination(page, picture), Party(page), Flames(page));
        built.Children.Add(new Node("Voice") { Components = { page.Voice } });
        return built;
    }

    /// <summary>Fills a row of the list of destinations.</summary>
    public static ExpeditionInfoView Row(ImageSA paper)
    {
        var picture = IconTemplate.Picture(176, 89).At(Point.Center);
        var view = new ExpeditionInfoView
        {
            ExpeditionIcon = picture,
            Detail = paper.Node,
            ExpeditionTitle = Theme.Label("", Theme.NormalText, alignment: Alignment.Left).Sized(290, 32).At(Point.TopLeft, 212, -16),
            ExpeditionExp = Theme.Label("", Theme.NormalText, alignment: Alignment.Left).Sized(50, 32).At(Point.BottomLeft, 380, 14),
            ExpeditionTime = Theme.Label("", Theme.NormalText, alignment: Alignment.Left).Sized(70, 32).At(Point.BottomLeft, 480, 14),
            RewardIcons = RewardRow(76, 84, 560),
        };
        view.ExpeditionTitle.Bold = view.ExpeditionExp.Bold = view.ExpeditionTime.Bold = true;
        // Tag also sets ExpeditionType and ExpeditionTypeText on the view, so it is needed for
        // more than its looks.
        var tag = Tag(view).At(Point.BottomLeft, 212, 16);
        paper.With(new UINode("Window").Add(new RectMask()).Sized(176, 88).At(Point.Left, 16).With(picture), view.ExpeditionTitle, tag,
            Theme.Label("経験値", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(70, 28).At(Point.BottomLeft, 310, 16), view.ExpeditionExp,
            Theme.Label("所要", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(40, 28).At(Point.BottomLeft, 440, 16), view.ExpeditionTime).With(view.RewardIcons);
        return paper.Node.Add(view);
    }

    static ImageSA Tag(ExpeditionInfoView view)
    {
        var tag = Theme.Frame("PlatePlain").Sized(80, 28);
        // The tag lies on a surface that can be tapped, and must not catch the touch itself.
        tag.RaycastTarget = false;
        (view.ExpeditionType, view.ExpeditionTypeText) = (tag, Theme.Label("", Theme.SmallText, Theme.Cream).Filling(top: -2));
        return tag.With(view.ExpeditionTypeText);
    }

    /// <summary>
    /// Places the icons from the left at a fixed pitch. In a list row they start at 560, 644, 728
    /// and 812, and the last ends at 888 of 916; on the page they start at 20, 110, 200 and 290,
    /// and the last ends at 370 of 400.
    /// </summary>
    static RewardIcon[] RewardRow(float size, float pitch, float left) =>
        [.. Enumerable.Range(0, Rewards).Select(place => RewardIcon.Build(size).At(Point.Left, left + place * pitch))];

    /// <summary>The landscape that the party walks through.</summary>
    static Component View(ExpeditionMenuView page, out UISA.Icon landscape)
    {
        // The picture has the size of the whole glass, and the mask around it cuts off the rim of
        // 6 on each side.
        landscape = IconTemplate.Picture(ViewWidth, ViewHeight).At(Point.Center);
        // The texts keep 18 from the window's edge and the window 6 from the glass, which makes
        // 24, the same distance as the gauge's.
        page.Window = ExpeditionWindow.Build(edge: 18).Filling(Rim, Rim, Rim, Rim);
        page.Window.Voice = page.Voice;
        page.Gauge = GaugeTemplate.Bar(GaugeLook.Flame, 500).At(Point.BottomRight, -24, 24);
        // Later children lie over earlier ones: the window covers the landscape, and the gauge
        // covers both. The window's own view stays off until a model has loaded, so the landscape
        // is seen until then.
        return Theme.Frame("Glass").Sized(ViewWidth, ViewHeight).At(Point.BottomRight, -Edge, 168).With(
            new UINode("Landscape").Add(new RectMask()).Filling(Rim, Rim, Rim, Rim).With(landscape), page.Window, page.Gauge);
    }

    static Component Destination(ExpeditionMenuView page, UISA.Icon landscape)
    {
        const float Width = 400;

        // Page and local variable hold the same view: the page fills it later, while the rest of
        // this method completes it.
        var view = page.ExpeditionInfoView = new ExpeditionInfoView
        {
            ExpeditionIcon = landscape,
            ExpeditionTitle = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(Width - 40, 40).At(Point.TopLeft, 20, -58),
            ExpeditionTime = Value(-114),
            ExpeditionExp = Value(-152),
            RewardIcons = RewardRow(80, 90, 20),
        };
        (view.ExpeditionTitle.Bold, view.ExpeditionTitle.BestFit) = (true, true);
        var detail = new UINode("Detail").Add(new CanvasGroup()).Filling().With(
            Tag(view).At(Point.TopLeft, 20, -20), Name("所要時間", -114), view.ExpeditionTime, Name("経験値", -152), view.ExpeditionExp,
            Name("持ち帰るもの", -204), new UINode("Rewards").Add(new CanvasGroup()).Sized(Width, 88).At(Point.TopLeft, 0, -238).With(view.RewardIcons));
        // The title is a sibling of Detail, not a part of it, so it stays when Detail is switched
        // off.
        view.Detail = detail.Node;
        Artwork.Open("Quest");
        var sign = Theme.Picture("WayOut").Filling();
        view.Empty = sign.Node;
        // Seen once there is a destination. Until then, the page's large button asks for one.
        page.DestinationHint = Hint().At(Point.BottomRight, -18, 20).Node;
        // Inside Detail the hint vanishes along with it, whatever its own state.
        detail.Node.Children.Add(page.DestinationHint);
        var glass = Theme.Frame("Glass").Filling().With(sign, view.ExpeditionTitle, detail);
        // The view sits on the glass, above both Detail and Empty, so switching either of them
        // leaves the view itself active.
        glass.Node.Add(view);
        // The whole pane can be tapped and calls the same handler as the large destination button
        // in Flames.
        return Theme.TapArea(page.OnButton_OpenExpeditionStageSelectDialog, glass.UINode).Sized(Width, ViewHeight).At(Point.BottomLeft, Edge, 168).With(glass);

        static Text Name(string name, float y) => Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Sized(160, 30).At(Point.TopLeft, 20, y);

        // Name and Value are given the same y, which puts label and figure on one line, the one at
        // the left and the other at the right.
        static Text Value(float y)
        {
            var value = Theme.Caption("", Theme.NormalText, alignment: Alignment.Right).Sized(160, 30).At(Point.TopRight, -20, y);
            value.Bold = true;
            return value;
        }
    }

    static Component Party(ExpeditionMenuView page)
    {
        const float IconSize = 100;
        const float Pitch = 112;

        page.UnitIcons = [.. Enumerable.Range(0, Places).Select(static _ => UnitIcon.Build(IconSize))];
        var glass = Theme.Frame("Glass").Filling();
        for (var i = 0; i < Places; i++)
        {
            var plus = Theme.Picture("IconPlus", Theme.Moonlight).Sized(28, 28);
            // One entry is added per turn, so EmptyPlaces[i] and UnitIcons[i] belong to the same
            // place.
            page.EmptyPlaces = [.. page.EmptyPlaces, plus.Node];
            // The places start at 14, 126, 238, 350 and 462, with 12 between them. The icon comes
            // after the plus and so lies over it.
            glass.With(Theme.Frame("Glass").Sized(IconSize, IconSize).At(Point.Left, 14 + i * Pitch).With(plus, page.UnitIcons[i]));
        }

        page.PartyHint = Hint().At(Point.Right, -14).Node;
        glass.Node.Children.Add(page.PartyHint);
        // The pane is 5 * 112 + 180 = 740 wide. The last place ends at 562, and the hint takes 606
        // to 726.
        return Theme.TapArea(page.OnButton_OpenExpeditionPartySelectDialog, glass.UINode).Sized(Places * Pitch + 180, 128).At(Point.BottomLeft, 128, Edge).With(glass);
    }

    /// <summary>
    /// The text stops 26 before the right edge: 18 for the arrow and 8 for the gap.
    /// </summary>
    static Component Hint() => new UINode("Hint").Add(new CanvasGroup()).Sized(120, 28).With(
        Theme.Caption("えらび直す", Theme.SmallText, Theme.Moonlight, Alignment.Right).Filling(right: 26),
        Theme.Picture("IconNext", Theme.Moonlight).Sized(18, 18).At(Point.Right));

    /// <summary>
    /// All five fill the same place of 296 by 96, so their nodes go to the page separately, to be
    /// switched one against the other.
    /// </summary>
    static Component Flames(ExpeditionMenuView page)
    {
        // This is a frame and not a button: while the party is away there is nothing to press
        // here.
        var doing = Theme.Frame("Glass").Filling().With(Theme.Caption("遠征中", Theme.LargeText, Theme.Moonlight).Filling());
        var done = Theme.GoButton("出迎える", page.OnButton_ExpeditionFinish).Filling();
        var destination = Theme.GoButton("遠征先をえらぶ", page.OnButton_OpenExpeditionStageSelectDialog).Filling();
        var party = Theme.GoButton("仲間をえらぶ", page.OnButton_OpenExpeditionPartySelectDialog).Filling();
        var start = Theme.GoButton("出発", page.OnButton_ExpeditionStart).Filling();
        (page.DestinationButton, page.PartyButton, page.StartButton) = (destination.Node, party.Node, start.Node);
        (page.DoingButton, page.DoneButton) = (doing.Node, done.Node);
        return new UINode("Flames").Add(new CanvasGroup()).Sized(296, 96).At(Point.BottomRight, -Edge, Edge).With(destination, party, start, doing, done);
    }
}
