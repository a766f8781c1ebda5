/*
 * Builds the node trees of the summons results in code. Build lays out the whole screen, binds its
 * buttons to the page and hands the parts that change to a SummonsResultView. Item builds one
 * icon; the view copies it for each reward, and SoulpieceSummonsResultView places three of its
 * own. What is visible at a given time is decided by the views, not here.
 */
namespace Tomoshibi;

/// <summary>The layout of the results: everything that was drawn, above the hill that called.</summary>
static class SummonsResultTemplate
{
    const float IconSize = 128;
    const int Columns = 5;

    /// <summary>By it the tutorial finds the button that keeps the first summons.</summary>
    const int KeepTag = 9;

    public static SummonsResultView Build(SummonsMenuView page)
    {
        var view = new SummonsResultView
        {
            _InfoText = Theme.Caption("", Theme.LargeText).Sized(900, 84).At(Point.Top, 0, -130),
            _NameText = Theme.Caption("", Theme.LargeText, Theme.Gold).Sized(900, 44).At(Point.Center, 0, -158),
            _DummyItem = Item(),
        };
        // The view keeps the grid because Open sizes the icon area from it. Ten icons fill 5 by 2
        // cells, which gives 5 × (128 + 36) - 36 = 784 wide and 2 × (128 + 28) - 28 = 284 high.
        view._Places = new() { CellSize = new(IconSize, IconSize), Spacing = new(36, 28), Columns = Columns };
        var icons = new UINode("Icons").Add(view._Places).At(Point.Center, 0, -2).With(view._DummyItem);
        view._ItemRoot = icons.Node;

        // This row and the one for drawing again share the same spot. Open shows the second for
        // the tutorial's summons and this one for all others.
        var normal = Row(
            Theme.Button("仲間", page.OnButton_UnitList, ButtonLook.Night).At(Point.Center, -260),
            Theme.Button("翠環録", page.OnButton_MemoriaList, ButtonLook.Night).At(Point.Center),
            Theme.Button("召喚に戻る", page.OnButton_CloseResult).At(Point.Center, 260));
        var keep = Theme.Button("決める", page.OnButton_GachaRedrawCommit).At(Point.Center, 130);
        keep.Node.Add(new TutorialTag { TagId = KeepTag });
        var again = Row(Theme.Button("引き直す", page.OnButton_GachaRedraw, ButtonLook.Night).At(Point.Center, -130), keep);
        (view._NormalButtons, view._ResetButtons) = (normal.Node, again.Node);

        // Hidden by Open, and shown with the first icon only when the type is Respect.
        var festive = Theme.Picture("Glow", Color.FromHex("#7fe0c0").WithAlpha(0.35f)).Sized(1500, 700);
        view._FriendEffectRoot = festive.Node;
        // Darkens the hill behind the icons.
        var night = new UINode("Night").Add(new Image { Color = Theme.Night.WithAlpha(0.55f) }).Filling(-200, -200, -200, -200);
        // The night comes first so that it lies behind everything else.
        return new UINode("Results").Add(view).Filling().With(
            night, festive, view._InfoText, icons, view._NameText, normal, again);
    }

    static Component Row(params ReadOnlySpan<Component> buttons) =>
        new UINode("Buttons").Add(new CanvasGroup()).Sized(800, 72).At(Point.Bottom, 0, 34).With(buttons);

    public static SummonsResultListItem Item()
    {
        var icon = IconTemplate.Icon(IconSize);
        var item = new SummonsResultListItem
        {
            _Icon = icon,
            _Amount = Theme.Caption("", alignment: Alignment.Right).Sized(IconSize - 14, 28).At(Point.TopRight, -8, -6),
        };
        item._Amount.Bold = true;
        var (isNew, present) = (Theme.Picture("BadgeNew").At(Point.TopRight, 14, 12), Theme.Picture("IconGift", Theme.Gold).Sized(34, 34).At(Point.TopLeft, -8, 10));
        var (light, rare, rarest) = (
            Theme.Frame("Selection").Filling(-8, -8, -8, -8),
            Halo(Color.FromHex("#6fd6a0")), Halo(Color.FromHex("#ff8ad0")));
        // The frame lies over the icon and must let presses through to the item's collider.
        light.RaycastTarget = false;
        (item._NewText, item._Present, item._Light) = (isNew.Node, present.Node, light.Node);
        (item._UnitEffectR, item._UnitEffectSR) = (rare.Node, rarest.Node);

        // Halos come first to lie behind the icon, badges last to lie on it. The tweens sit on
        // this inner node, so the outer one with the collider keeps its size while the icon pops
        // in.
        var look = new UINode("Look").Add(new CanvasGroup()).Filling().With(rare, rarest, light, icon, item._Amount, present, isNew);
        look.Node.Add(new TweenScale { From = new(1.5f), Duration = 0.18f, Ease = Ease.OutBack, PlaysWhenShown = true });
        look.Node.Add(new TweenAlpha { From = 0, Duration = 0.12f, PlaysWhenShown = true });
        var area = new UINode("Item").Add(new ButtonInvisibleCollider()).Sized(IconSize, IconSize).With(look);
        area.Node.Add(new ButtonLongPress()).onLongPress.Bind(item.OnLongPress);
        // The item sits on the outermost node, so copying or hiding its Node takes the whole icon
        // along.
        return area.Node.Add(item);
    }

    static Component Halo(Color color)
    {
        // At 1.9 times 128 the glow is about 243 wide and reaches some 58 beyond each side of the
        // icon.
        var halo = Theme.Picture("Glow", color).Sized(IconSize * 1.9f, IconSize * 1.9f);
        halo.Node.Add(new TweenScale { From = new(0.92f), To = new(1.08f), Duration = 1.6f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        return halo;
    }
}
