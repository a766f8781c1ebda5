/*
 * Builds the sideways list of worlds that the story's pages share. Build wraps the list around one
 * row, and Row puts the card together and hands its parts to a ScenarioWorldListItem, which later
 * fills and switches them for its world.
 */
namespace Tomoshibi;

/// <summary>Worlds side by side, each a card that one looks into like through a window.</summary>
static class WorldListTemplate
{
    const float CardWidth = 376;
    const float CardHeight = 392;
    /// <summary>
    /// The card's width plus a gap of 24: each card starts 24 into its row, and 24 + 376 = 400.
    /// </summary>
    const float Pitch = 400;
    const int FirstWorldTag = 11;

    public static ScrollListManager Build()
    {
        var list = ListTemplate.Horizontal(Row(), 1280, 452).At(Point.Left, 0, -40);
        // As far as the screen goes.
        (list.UINode.AnchorMin, list.UINode.AnchorMax, list.UINode.SizeDelta) = (Point.Left, Point.Right, new(0, 452));
        list.Node.Add(new DisactiveScrollOnTutorial());
        return list;
    }

    static UINode Row()
    {
        var cell = new ScenarioWorldListItem();
        var banner = IconTemplate.Picture(CardWidth, CardHeight);
        // _IsCard has to be set before a banner is loaded, since it decides between the names of
        // the tall card and the strip.
        cell._QuestBanner = banner.Node.Add(new QuestBannerIcon { _Icon = banner, _IsCard = true });

        cell._ChapterNum = Theme.Caption("", Theme.ButtonText, Theme.Moonlight, Alignment.Left).Filling();
        var number = new UINode("ChapterNum").Add(new CanvasGroup()).Sized(90, 28).At(Point.BottomLeft, 26, 18).With(cell._ChapterNum);
        // The two stamps can share one place because the cell shows the first at advance 2 and the
        // second at advance 3.
        var (isNew, cleared, completed) = (
            Theme.Picture("BadgeNew").Sized(62, 29).At(Point.TopRight, 4, 6),
            Theme.Picture("Stamp").Sized(92, 92).At(Point.TopLeft, 14, -14),
            Theme.Picture("StampComplete").Sized(92, 92).At(Point.TopLeft, 14, -14));
        // One parent for the marks, so that the cell can hide them together on a world that is
        // only announced.
        var marks = new UINode("Marks").Add(new CanvasGroup()).Filling().With(isNew, cleared, completed);
        var reward = Reward(cell);
        (cell._ChapterNumRoot, cell._AdvanceIconRoot, cell._New, cell._Clear, cell._Complete) =
            (number.Node, marks.Node, isNew.Node, cleared.Node, completed.Node);

        var ribbon = IconTemplate.Picture(216, 40).At(Point.Top, 0, 16);
        cell._BeginnerBanner = ribbon.Node.Add(new QuestBeginnerBannerView { _Icon = ribbon });
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(banner.Filling(), number, reward, marks, ribbon);
        // A tap area apart from the card's own, so the reward can answer by itself. It measures
        // 112 by 108 against the reward's 96 by 92, which makes it easier to hit.
        var rewards = Theme.TapArea(cell.OnReward, reward.UINode).Sized(112, 108).At(Point.BottomRight, -8, 8);
        cell._RewardButton = rewards.Node;
        cell._Button = Theme.TapArea(cell.OnTap, look.UINode).Sized(CardWidth, CardHeight).With(look, rewards);
        // Put on the card here; QuestWorldSelectListItem removes it again where the index is not
        // 0.
        cell._Button.Node.Add(new TutorialTag { TagId = FirstWorldTag });
        // The cell lives on the button's node, so setting its Node.Active hides the whole card,
        // tap area included.
        cell._Button.Node.Add(cell);
        return new UINode("World").Add(new QuestWorldSelectListItem { _ItemLeft = cell }).Sized(Pitch, 452)
            .With(cell._Button.At(Point.Left, 24)).UINode;
    }

    static Component Reward(ScenarioWorldListItem cell)
    {
        var icon = IconTemplate.Icon(64).At(Point.Bottom);
        cell._RewardIcon = icon.Node.Add(new RewardIcon { _Icon = icon, _Amount = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(64, 24).At(Point.Bottom) });
        var got = Theme.Picture("CheckMark").Sized(44, 44).At(Point.TopRight, 14, 10);
        cell._GotReward = got.Node;
        icon.With(cell._RewardIcon._Amount!, got);
        cell._RewardCaption = Theme.Caption("", Theme.SmallText, Theme.Gold).Sized(120, 24).At(Point.Top);
        var root = new UINode("Reward").Add(new CanvasGroup()).Sized(96, 92).At(Point.BottomRight, -16, 16).With(cell._RewardCaption, icon);
        // Holds the caption as well as the icon, so a world without a reward hides both with one
        // switch.
        cell._RewardIconRoot = root.Node;
        return root;
    }
}
