/*
 * Builds the nodes of the support selection and wires them to SupportSelectView, which holds the
 * behaviour. Build joins the tabs, the sorting bar, the buttons and a long list, whose row comes
 * from Row with two cards from Card. The helpers fill the components' public fields as they go, so
 * a part has to be created before the code that places it. The changing texts begin empty; the
 * view and SetItemData give them their values.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the support selection: tabs by class, two candidates a row, and the way on without any.</summary>
static class SupportTemplate
{
    const float CardWidth = 600;
    const float CardHeight = 186;
    const float IconSize = 96;
    const float MemoriaSize = 64;
    const float SkillSize = 36;

    [Template(MenuPage.Folder + nameof(MenuPage.SupportSelect))]
    static Node Build()
    {
        var page = new SupportSelectView { _SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(top: -2) };
        var list = PageTemplate.LongList(Row(), toEdge: 128);
        // The view's Refresh drives the list through this controller, so it must be set before the
        // page is first shown.
        page._ScrollLimited = list._LimitedController;
        // Off for ascending, to agree with the view, which switches it on for descending order.
        page._OrderSwitch = TabTemplate.Order(page.OnButton_Order, isOnWhenAscending: false);
        return PageTemplate.Page(page, "PlaceRoad", Tabs(page), PageTemplate.Sorting(page._SortTypeText, page.OnButton_SortChange, page._OrderSwitch, width: 140), list,
            Theme.Button("ステージを見る", page.OnButton_OpenStageInfo, ButtonLook.Night).Sized(220, 72).At(Point.BottomLeft, 128, 24),
            Theme.Caption("次の戦いに、ひとり連れて行けます\n長押しで、貸してくれる人を見られます", Theme.SmallText, Theme.Moonlight, Alignment.Left)
                .Sized(420, 60).At(Point.BottomLeft, 372, 30),
            Theme.GoButton("助っ人なしで進む", page.OnDummyNextScene, look: ButtonLook.Night).Sized(296, 72).At(Point.BottomRight, -24, 24));
    }

    static Component Tabs(SupportSelectView page)
    {
        // The order is a rule: ShowElement lights the tab at the element's number minus one, so a
        // tab moved here would light up for another class.
        page._ElementTabs =
        [
            TabTemplate.OnPlace("剛", 60, page.OnButton_ElementPower),
            TabTemplate.OnPlace("巧", 60, page.OnButton_ElementTricky),
            TabTemplate.OnPlace("謀", 60, page.OnButton_ElementSchemer),
            TabTemplate.OnPlace("陰", 60, page.OnButton_ElementNegative),
            TabTemplate.OnPlace("陽", 60, page.OnButton_ElementPositive),
            TabTemplate.OnPlace("ALL", 76, page.OnButton_ElementAll),
        ];
        return TabTemplate.Row(page._ElementTabs, 68).At(Point.TopLeft, 320, -78);
    }

    static UINode Row()
    {
        // The first card spans 4 to 604 and the second 620 to 1220, which leaves 16 between them
        // and 12 at the end of the row's 1232.
        var (left, right) = (Card().At(Point.Left, 4), Card().At(Point.Left, CardWidth + 20));
        // The length of _Items is also the step by which CallUpdate turns a row's index into
        // candidates; the view's row count assumes the same two.
        return new UINode("Row") { Size = new(1232, CardHeight + 12), Components = { new SupportListItem { _Items = [left, right] } }, Children = { left.Node, right.Node } };
    }

    static SupportSelectDetail Card()
    {
        // The line with the level is laid out by hand: "Lv." starts at 130 and is 32 wide, the
        // level follows at 162 with 48, and the last login at 210. A wider part has to push those
        // after it.
        var card = new SupportSelectDetail
        {
            _UnitName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(250, 36).At(Point.TopLeft, 130, -12),
            _PlayerName = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(226, 28).At(Point.TopLeft, 130, -52),
            _PlayerLevel = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(48, 26).At(Point.TopLeft, 162, -82),
            _LastLoginTime = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(130, 26).At(Point.TopLeft, 210, -82),
            _Skills = Skills().At(Point.BottomLeft, 18, 36),
            _SupportSkill = Theme.Caption("", Theme.SmallText, alignment: Alignment.Left).Sized(CardWidth - 36, 28).At(Point.BottomLeft, 18, 7),
            _FriendPoint = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Left).Filling(32),
        };
        // Sets two different properties: the unit's name becomes bold, while the lender's name,
        // which comes with the candidate, is marked Literal.
        card._UnitName.Bold = card._PlayerName.Literal = true;
        card._SupportSkill.BestFit = true;
        // The picture and the number share this node because SetItemData hides the number's parent
        // when there are no points to gain.
        var point = new UINode("FriendPoint").Add(new CanvasGroup()).Sized(90, 28).At(Point.TopRight, -152, -52)
            .With(Theme.Picture("CurrencyGold").Sized(28, 28).At(Point.Left), card._FriendPoint);
        // Both tags take the same corner; SetItemData switches each by its own flag.
        var (friend, npc) = (Theme.Tag("フレンド", Color.FromHex("#1d7f68"), 92), Theme.Tag("助っ人", Color.FromHex("#2f62b0"), 92));
        // The mask takes no touches itself. What stops a tap on a refused unit is the button,
        // which SetItemData makes not interactable together with showing the mask.
        var night = Theme.Frame("PlatePlain").Filling(2, 2, 2, 2).With(Theme.Caption("このステージには出撃できません", Theme.ButtonText).Filling());
        (night.Color, night.RaycastTarget) = (Theme.Night.WithAlpha(0.7f), false);
        (card._FriendIcon, card._NpcIcon, card._NotActiveMask) = (friend.Node, npc.Node, night.Node);

        // The mask is added last, to lie over the rest of the card.
        var glass = Theme.Frame("Glass").Filling().With(
            UnitPicture(card).At(Point.TopLeft, 18, -14), card._Skills, card._SupportSkill, card._UnitName, card._PlayerName,
            Theme.Caption("Lv.", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(32, 26).At(Point.TopLeft, 130, -82), card._PlayerLevel,
            card._LastLoginTime, point, friend.At(Point.TopRight, -14, -12), npc.At(Point.TopRight, -14, -12),
            Memoria(out card._Memoria1).At(Point.TopRight, -84, -46), Memoria(out card._Memoria2).At(Point.TopRight, -14, -46), night);
        var button = Theme.TapArea(card.OnTap, glass.UINode).Sized(CardWidth, CardHeight).With(glass);
        card._Button = button;
        button.Node.Add(new ButtonLongPress { intervalAction = UnitIcon.HoldSeconds }).onLongPress.Bind(card.OnHold);
        // The card joins the button's node, so placing the returned card in Row moves the whole
        // button.
        return button.Node.Add(card);
    }

    static UnitSkillView Skills()
    {
        // Each line is (600 - 80) / 2 = 260 wide. Two of them in the 564 of the node below leave a
        // gap of 44.
        const float Width = (CardWidth - 80) / 2;

        var (first, second) = (UnitSkillView.UnitSkillDetail.BuildLine(Width).At(Point.Left), UnitSkillView.UnitSkillDetail.BuildLine(Width).At(Point.Right));
        return new UINode("Skills").Add(new UnitSkillView { _Skill_1 = first, _Skill_2 = second }).Sized(CardWidth - 36, SkillSize).With(first, second);
    }

    static Component UnitPicture(SupportSelectDetail card)
    {
        // UnitIcon is put on the picture's own node, so the returned component can be placed while
        // the card keeps the one to fill.
        var icon = IconTemplate.Icon(IconSize);
        var label = IconTemplate.Line(IconSize);
        card._UnitIcon = icon.Node.Add(new UnitIcon { _Icon = icon, _Label = label, _Info = label.Node });
        return icon.With(label);
    }

    /// <summary>
    /// Gives two things for one node: the picture to place as the result, and the component that
    /// SetItemData fills through the out argument.
    /// </summary>
    static Component Memoria(out MemoriaSelectIcon memoria)
    {
        var icon = IconTemplate.Icon(MemoriaSize);
        memoria = icon.Node.Add(new MemoriaSelectIcon { _Icon = icon });
        return icon;
    }
}
