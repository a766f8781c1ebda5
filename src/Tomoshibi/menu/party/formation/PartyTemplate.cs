/*
 * Builds the nodes of the party page and stores those that change later in the fields of
 * FormationPartyView. Build creates the page first, since the buttons take its methods as
 * handlers, then calls one helper for each area. Nothing is filled in with data here: the texts
 * and icons stay blank, and the page decides on entry what is shown.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the party page: six cards that fill the width, and below them what goes with the party.</summary>
static class PartyTemplate
{
    const float Edge = 24;

    /// <summary>From one card to the next.</summary>
    public const float Pitch = 208;

    /// <summary>By it the tutorial finds the button that saves the party.</summary>
    const int SaveTag = 11;

    // From the right; the reserve stands outermost.
    static readonly int[] s_positions = [1, 2, 3, 4, 6, 5];

    [Template(MenuPage.Folder + nameof(MenuPage.FormationParty))]
    static Node Build()
    {
        var page = new FormationPartyView { _Voice = new SimpleSoundPlayer() };
        var row = new UINode("Cards").Add(new CanvasGroup()).Sized(6 * Pitch, FormationCardTemplate.Height).At(Point.Center, 0, 24);
        // The array runs by position, while X comes from the place in s_positions. Position 1 has
        // index 0 and lies at 2.5 * 208 = 520, position 6 has index 4 and lies at -312, position 5
        // outermost at -520. PartyPage reads the places back by position - 1, so the array must
        // keep this order.
        page._FormationUnit = [.. Enumerable.Range(1, s_positions.Length).Select(static position =>
            FormationCardTemplate.Build(position).At(Point.Center, (2.5f - Array.IndexOf(s_positions, position)) * Pitch))];
        // The row is kept as a whole because the page shifts it for the arena, which fills fewer
        // places.
        page._Cards = row.With(page._FormationUnit).UINode;

        var classes = Theme.Button("属性の相性", page.OnButton_OpenAttribute, ButtonLook.Night).Sized(150, 40).At(Point.TopRight, -Edge, -78);
        classes.Label!.FontSize = Theme.SmallText;
        var built = PageTemplate.Page(page, "PlaceCamp", Tabs(page), classes, row, Companion(page), Rule(page), Power(page), Flames(page));
        // The voice was created with the page but needs a node of its own to be part of the tree.
        built.Children.Add(new Node("Voice") { Components = { page._Voice } });
        return built;
    }

    static Component Tabs(FormationPartyView page)
    {
        // The order must follow the values of PartyType: the page lights the tab whose index is
        // the type's value less 1.
        page._PartyTabs =
        [
            TabTemplate.OnPlace("第1隊", 96, page.OnParty1),
            TabTemplate.OnPlace("第2隊", 96, page.OnParty2),
            TabTemplate.OnPlace("第3隊", 96, page.OnParty3),
            TabTemplate.OnPlace("第4隊", 96, page.OnParty4),
            TabTemplate.OnPlace("第5隊", 96, page.OnParty5),
            TabTemplate.OnPlace("闘技場", 96, page.OnButtonPartyArena),
        ];
        // The last tab is the arena's. Its parent carries the button, so hiding the parent takes
        // away the whole tab.
        page._ArenaTab = page._PartyTabs[^1].Node.Parent!;
        return TabTemplate.Row(page._PartyTabs, 104).At(Point.TopLeft, 376, -78);
    }

    static Component Companion(FormationPartyView page)
    {
        var icon = IconTemplate.Icon(92).At(Point.Left, 18);
        page._SupportCharIcon = icon.Node.Add(new SupportCharIcon { _Icon = icon });
        var sign = Theme.Caption("Lv.", alignment: Alignment.Left).Sized(40, 30).At(Point.Left, 126);
        page._SupportCharLv = Theme.Caption("", alignment: Alignment.Left).Sized(110, 30).At(Point.Left, 166);
        sign.Bold = page._SupportCharLv.Bold = true;
        // The veil catches no touches itself; whether the companion can be changed depends on the
        // button, which the page switches together with the veil.
        var night = Theme.Frame("PlatePlain").Filling(2, 2, 2, 2);
        (night.Color, night.RaycastTarget, page._DisableSupportChara) = (Theme.Night, false, night.Node);
        page._DisableReason = Theme.Caption("", Theme.ButtonText, Theme.Moonlight).Filling();
        // Lying inside the veil, the reason appears and vanishes with it.
        night.With(page._DisableReason);
        // The veil comes last so that it covers the icon and the level.
        var glass = Panel("同行の仲間", "えらび直す", 126).With(icon, sign, page._SupportCharLv, night);
        var button = Theme.TapArea(page.OnButtonChangeSupportChar, glass.UINode).Sized(296, 128).At(Point.BottomLeft, 128, Edge).With(glass);
        page._SupportCharaButton = button;
        return button;
    }

    static Component Rule(FormationPartyView page)
    {
        // Long rules take two lines.
        page._LimitText = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(258, 50).At(Point.Left, 20);
        (page._LimitText.BestFit, page._LimitText.LineSpacing) = (true, 0.9f);
        // Starts at 440, which leaves 16 beside the companion's panel: that one ends at 128 + 296
        // = 424.
        var glass = Panel("出撃の決まり", "ステージを見る", 20).With(page._LimitText);
        var button = Theme.TapArea(page.OnButton_OpenStageInfo, glass.UINode).Sized(296, 128).At(Point.BottomLeft, 440, Edge).With(glass);
        // The button's own node is kept, so the page hides the panel and its tap area together
        // when no quest is ahead.
        page._LimitRootObject = button.Node;
        return button;
    }

    /// <summary>Glass with a heading above and a hint below what it tells.</summary>
    static ImageSA Panel(string heading, string hint, float left) => Theme.Frame("Glass").Filling().With(
        Theme.Label(heading, Theme.SmallText, Theme.Gold, Alignment.Left).Sized(160, 26).At(Point.TopLeft, left, -13),
        Theme.Label(hint, Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(150, 26).At(Point.BottomLeft, left, 13),
        Theme.Picture("IconNext", Theme.Moonlight).Sized(18, 18).At(Point.Right, -14));

    /// <summary>
    /// Takes the base class, as it fills only _BattlePower, which every PartyPage has.
    /// </summary>
    public static Component Power(PartyPage page)
    {
        var number = Theme.Burning("0", Theme.HeroText).Filling(top: 28);
        number.Alignment = Alignment.Left;
        page._BattlePower = new BattlePower { _BattlePower = number };
        // Its right edge lies 24 + 296 = 320 from the border; the flames reach to 24 + 280 = 304,
        // so 16 stay free between them.
        return new UINode("Power").Add(page._BattlePower).Sized(200, 96).At(Point.BottomRight, -Edge - 296, Edge).With(
            Theme.Caption("総合力", Theme.ButtonText, Theme.Gold, Alignment.Left).Sized(120, 28).At(Point.TopLeft), number);
    }

    static Component Flames(FormationPartyView page)
    {
        page._CostAp = Theme.Caption("", alignment: Alignment.Left).Sized(40, 28);
        page._CostAp.Bold = true;
        // The layout sets the widths, which is why the word can be given a width of 0, and keeps
        // word and number centred together.
        var cost = new UINode("Cost").Add(new HorizontalLayout { Spacing = 8, ControlsWidth = true, ChildAlignment = Alignment.Center })
            .Sized(120, 28).With(Theme.Caption("霊気", Theme.SmallText, Theme.Cream).Sized(0, 28), page._CostAp);
        // Both buttons lie on the same spot, and IsEdited shows just one of them: setting out for
        // an unchanged party before a quest, saving in the other cases.
        var (start, save) = (
            Theme.GoButton("出発", page.OnButtonQuestStart, cost).Sized(280, 96),
            Theme.GoButton("保存", page.OnButtonSave).Sized(280, 96));
        save.Node.Add(new TutorialTag { TagId = SaveTag });
        (page._StartQuestButton, page._SaveButton) = (start.Node, save.Node);
        return new UINode("Flames").Add(new CanvasGroup()).Sized(280, 96).At(Point.BottomRight, -Edge, Edge).With(start, save);
    }
}
