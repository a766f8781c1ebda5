/*
 * Builds the node tree of the home page and wires it to one HomeMenuView. Build creates the view
 * and passes it to the helpers, which return the page's regions and, on the way, store in the view
 * the nodes, texts and tweens that it drives later. Buttons take the view's own methods as their
 * actions. What the view shows or hides at runtime starts here empty, transparent or in its full
 * place, and HomeMenuView sets it when the page comes in and while it runs.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// The camp's layout: lamps on a cord at the left, the companion in the middle, and at the right the ways out, of which the
/// one to the quests burns.
/// </summary>
static class HomeTemplate
{
    const float Right = 24;
    const float Column = 400;
    /// <summary>
    /// The right side is stacked upwards from here: the quest card from 128 to 284, the panels from
    /// 300 to 352, the event banner from 360. A change of one height has to move those above it.
    /// </summary>
    const float ShelfTop = ShelfTemplate.Height;
    /// <summary>
    /// Lamp and Cord both count in this step, which keeps the cord's ends behind the lamps.
    /// </summary>
    const float LampPitch = 84;
    /// <summary>
    /// The companion's middle: less half of the width of 480, it gives a left edge at 230.
    /// </summary>
    const float CompanionX = 470;

    [Template(MenuPage.Folder + nameof(MenuPage.Home))]
    static Node Build()
    {
        Artwork.Open("Home");
        // The player has to be set before Companion runs, which puts it on a node.
        var home = new HomeMenuView { _VoicePlayer = new SimpleSoundPlayer() };
        return PageTemplate.Page(home, "PlaceCamp",
            Companion(home),
            Lamps(home),
            Theme.Chip("所持枠", home.OnButton_EquipmentExtensionView, 96, 32).At(Point.TopLeft, 124, -76),
            Theme.Chip("引き継ぎ", home.OnButton_TakeoverSetView, 96, 32).At(Point.TopLeft, 228, -76),
            Away(home),
            Speech(home),
            Theme.RoundButton("Voice", home.OnButton_RundomPlayVoice).Sized(52, 52).At(Point.BottomLeft, 720, 178),
            Banners(),
            EventBannerIcon.Build().At(Point.BottomRight, -Right, ShelfTop + 360),
            Panels(home),
            QuestCard(home),
            Ways(home));
    }

    static Component Companion(HomeMenuView home)
    {
        var picture = IconTemplate.Picture(480, 640);
        home._UpperBodyIcon = picture.Node.Add(new UnitUpperBodyIcon { _Icon = picture });
        // Doesn't play by itself: HomeMenuView.Initialize rewinds and starts it whenever it has
        // picked a favourite.
        home._PortraitFade = picture.Node.Add(new TweenAlpha { From = 0, Duration = 0.25f });
        // Transparent from the start, so that no empty picture shows before the fade; without a
        // favourite the fade isn't started and it stays so.
        picture.Color = Color.White.WithAlpha(0);
        // The companion breathes.
        picture.Node.Add(new TweenPosition { To = new(0, 3, 0), Duration = 2, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.3f)).Sized(860, 860);
        var dusk = Theme.Picture("Dusk").Sized(760, 230).At(Point.Bottom);
        return new UINode("Companion").Add(home._VoicePlayer).Sized(480, 640).At(Point.BottomLeft, CompanionX - 240, 4).With(glow, picture, dusk);
    }

    static Component Lamps(HomeMenuView home)
    {
        // The last lamp can be taken down, with its piece of the cord.
        var guide = new UINode("Guide").Add(new CanvasGroup()).Filling().With(Cord(4, 1), Lamp(5, "Guide", "旅の手引き", home.OnButton_BeginnersGuide));
        // HomeMenuView.OnFrame switches this node each frame, so lamp and cord have to be children
        // of it to go together.
        home._GuideLamp = guide.Node;
        var shop = Lamp(3, "Shop", "ショップ", home.OnButton_Shop);
        home._CampaignIcon = ClosingSlip();
        return new UINode("Lamps").Add(new CanvasGroup()).Sized(80, 520).At(Point.TopLeft, 24, -100).With(
            Cord(0, 4),
            guide,
            Lamp(0, "News", "お知らせ", home.OnButton_Infomation),
            Lamp(1, "Gift", "贈りもの", home.OnButton_GiftBox, NoticeType.Present),
            Lamp(2, "Mission", "任務", home.OnButton_Mission, NoticeType.MissionClear),
            shop.With(home._CampaignIcon),
            Lamp(4, "Mail", "談話", home.OnButton_ChatRoom));

        // A cord starts at the middle of a lamp, 28 below its top, and ends at the middle of
        // another. Cord(0, 4) runs from -28 down 336 to -364, the middle of lamp 4; Cord(4, 1)
        // goes on from there to -448, the middle of lamp 5.
        static Component Cord(int place, int lamps) => new UINode("Cord").Add(new Image { Color = Theme.Brass, RaycastTarget = false })
            .Sized(2, lamps * LampPitch).At(Point.Top, 0, -28 - place * LampPitch);
    }

    /// <summary>
    /// Places count from 0 at the top, so place 3 hangs at -252. A lamp of 56 leaves 28 of the
    /// pitch free, and the name reaches 22 into it. Without a notice type the lamp gets no badge.
    /// </summary>
    static ButtonSA Lamp(int place, string sign, string name, Action pressed, NoticeType? notice = null)
    {
        var lamp = Theme.RoundButton(sign, pressed).Sized(56, 56).At(Point.Top, 0, -place * LampPitch);
        lamp.With(Theme.Caption(name, Theme.SmallText).Sized(110, 24).At(Point.Bottom, 0, -22));
        return notice is { } type ? lamp.With(UserNoticeIcon.Badge(type)) : lamp;
    }

    /// <summary>How long an offer stays.</summary>
    static CampaignIcon ClosingSlip()
    {
        var slip = new CampaignIcon { _RemainingTime = Theme.Label("", Theme.SmallText, Theme.Cream).Filling() };
        var back = new UINode("Slip").Add(new Image { Color = Theme.Closing, RaycastTarget = false }).Sized(84, 26).At(Point.Left, 62);
        // Hidden until HomeMenuView has looked for an offer.
        back.Node.Active = false;
        // Node.Add gives back the slip and not its background, so the caller gets the component to
        // call Set on. HomeMenuView.OnFrame does that each frame, which works while the slip's own
        // node is still inactive.
        return back.With(slip._RemainingTime).Node.Add(slip);
    }

    /// <summary>A look at the party that is away.</summary>
    static Component Away(HomeMenuView home)
    {
        var frame = Theme.Frame("Signboard").Filling().With(ExpeditionWindow.Build().Filling(6, 4, 6, 6), ExpeditionNoticeIcon.Badge());
        var window = Theme.TapArea(home.OnButton_Expedition, frame.UINode).Sized(192, 174).At(Point.TopLeft, 128, -126).With(frame);
        // The outer node with the tap area, not just the frame: while UpdateView hides it, there
        // is nothing to press either.
        home._ExpeditionWindow = window.Node;
        return window;
    }

    static Component Speech(HomeMenuView home)
    {
        // Empty until the first line is spoken; its length also decides how long the window stays
        // open.
        home._VoiceText = Theme.Label("", alignment: Alignment.Left).Filling(28, 10, 14, 14);
        home._VoiceText.LineSpacing = 1.1f;
        // Filled by Initialize, together with the portrait, so that name and picture belong to the
        // same unit.
        home._VoiceUnitName = Theme.Caption("").Filling(0, 2, 0, 0);
        home._VoiceUnitName.Bold = true;
        var paper = Theme.Frame("PanelRow").Filling().With(home._VoiceText);
        var plate = Theme.Frame("Signboard").Sized(192, 40).At(Point.TopLeft, 20, 20).With(home._VoiceUnitName);
        var window = new UINode("Speech").Add(new CanvasGroup()).Sized(640, 100).At(Point.BottomLeft, 128, ShelfTop + 16).With(paper, plate);
        // Groups both tweens so that one call runs them together: PlayForward fades and grows the
        // window in, PlayBackward takes it out the same way. BeginPageIn switches the node off,
        // and the first spoken line switches it on.
        home._TweenVoiceWindow = window.Node.Add(new TweenGroup
        {
            Tweens =
            [
                window.Node.Add(new TweenAlpha { From = 0, Duration = 0.15f }),
                window.Node.Add(new TweenScale { From = new(0.94f), To = Vector3.One, Duration = 0.15f }),
            ],
        });
        return window;
    }

    static Component Banners()
    {
        var list = BannerList.Build(Column, 120);
        // Sits on the list's own node, so the two are shown, hidden and destroyed together.
        list.Node.Add(new BannerView { _RootViewType = ViewType.HomeMain, _BannerList = list });
        return list.At(Point.TopRight, -Right, -84);
    }

    static Component Panels(HomeMenuView home)
    {
        var (sheets, festival) = (
            Panel("Mission", "パネルミッション", home.OnButton_PanelMission, NoticeType.PanelClear).At(Point.Left),
            Panel("Summon", "灯火祭の絵札", home.OnButton_EventPanel, NoticeType.EventPanelClear).At(Point.Right));
        (home._ButtonBeginnersPanel, home._ButtonEventPanel) = (sheets.Node, festival.Node);
        // Two panels of 192 leave a gap of 16 in the column of 400. Each holds to its own edge, so
        // when UpdateView hides one, the other doesn't move.
        return new UINode("Panels").Add(new CanvasGroup()).Sized(Column, 52).At(Point.BottomRight, -Right, ShelfTop + 300).With(sheets, festival);
    }

    /// <summary>
    /// The sign also names the picture: "Mission" takes "IconMission".
    /// </summary>
    static Component Panel(string sign, string name, Action pressed, NoticeType notice)
    {
        var glass = Theme.Frame("Glass").Filling().With(
            Theme.Picture("Icon" + sign, Theme.Gold).Sized(22, 22).At(Point.Left, 10),
            Theme.Caption(name, Theme.SmallText, alignment: Alignment.Left).Filling(36, 2, 0, 0),
            UserNoticeIcon.Badge(notice));
        return Theme.TapArea(pressed, glass.UINode).Sized(192, 52).With(glass);
    }

    static Component QuestCard(HomeMenuView home)
    {
        var glow = Theme.Picture("Glow", Theme.Flame.WithAlpha(0.28f)).Sized(620, 380);
        // Starts at the alpha that the picture already has, so the first swing begins without a
        // jump. There and back takes 1.6 seconds.
        glow.Node.Add(new TweenAlpha
        {
            From = 0.28f, To = 0.42f, Duration = 0.8f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true,
        });
        var next = Theme.Picture("ButtonRound").Sized(44, 44).At(Point.BottomRight, -16, 18).With(Theme.Picture("IconNext", Theme.Cream).Sized(20, 20));
        var card = Theme.Picture("QuestCard").With(
            Theme.Burning("クエスト", Theme.HeroText).Sized(230, 60).At(Point.TopLeft, 22, -32),
            Theme.Caption("灯りを持って、旅へ", Theme.ButtonText, Color.White).Sized(230, 30).At(Point.TopLeft, 22, -98),
            next,
            UserNoticeIcon.Badge(NoticeType.SPQuestOpen));
        // Grows after all else has appeared, and so draws the eye.
        card.Node.Add(new TweenScale { From = new(0.9f), To = Vector3.One, Delay = 0.25f, Duration = 0.15f, Ease = Ease.OutBack, PlaysWhenShown = true });
        // The glow stands beside the card and not inside it, so the card's growing doesn't scale
        // it. It is larger than the tap area and shines out around it.
        return Theme.TapArea(home.OnButton_Quest, card.UINode).Sized(Column, 156).At(Point.BottomRight, -Right, ShelfTop + 128).With(glow, card);
    }

    /// <summary>
    /// The story is the one way that isn't tied to a view type by Locked. The expedition's badge is
    /// a component of its own, not a NoticeType, and is therefore added with With.
    /// </summary>
    static Component Ways(HomeMenuView home) => WayTemplate.Row(new CanvasGroup(),
        WayTemplate.Way("Story", "物語", home.OnButton_QuestStory),
        WayTemplate.Locked(WayTemplate.Way("Weapon", "鍛錬", home.OnButton_Exercises), ViewType.QuestExercisesMain),
        WayTemplate.Locked(WayTemplate.Way("Arena", "闘技場", home.OnButton_Arena, NoticeType.ArenaReward), ViewType.ArenaMain),
        WayTemplate.Locked(WayTemplate.Way("Lantern", "遠征", home.OnButton_Expedition).With(ExpeditionNoticeIcon.Badge()), ViewType.ExpeditionMain));
}
