/*
 * Builds the page's tree of nodes and hands the texts, icons and switches that change later to the
 * fields of the page, its OutfitStatus and its detail views. Build makes the page object first,
 * then one helper fills each of four screens: Person and Place at the left, Status and Selection
 * at the right. Person and Status together are the default screen, Place and Selection the one for
 * choosing a piece; the page shows one pair and hides the other. Texts built blank get their
 * content when the page opens or a place is chosen.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the page on which units change their clothes: the figure at the left, and beside it one of two screens.</summary>
static class AvatarChangeTemplate
{
    /// <summary>
    /// Outlines the difference when the tried piece is worth more than the decided one; the next
    /// colour serves the other case. At a difference of 0 the text is blank, so neither is seen.
    /// </summary>
    public static readonly Color UpDiffColor = Color.FromHex("#1f8a4c");
    public static readonly Color DownDiffColor = Color.FromHex("#c22f3c");

    const float Edge = 24;
    const float Column = 616;
    /// <summary>
    /// Two frames and the gap of 8 between them fill the column: 304 + 8 + 304 = 616.
    /// </summary>
    const float Half = (Column - 8) / 2;

    // Only the bar of the testers' tool lies above the page, not the game's header.
    const float Top = 80;
    const float ButtonHeight = 72;

    // The figure stands midway between the screen's edge and the panels.
    const float StageWidth = 0.52f;

    [Template(AvatarChangeMenuView.Template)]
    static Node Build()
    {
        // The helpers write into the page and into its _Status, so both must exist before the
        // first of them runs.
        var page = new AvatarChangeMenuView { _Status = new() };
        var (person, status) = (Person(page._Status), Status(page));
        var (place, selection) = (Place(page), Selection(page));
        (page._UI_Default, page._UI_EquipSelect) = ([person.Node, status.Node], [place.Node, selection.Node]);
        var left = new UINode("Left").Add(new CanvasGroup()).Filling().With(person, place);
        var right = new UINode("Right").Add(new CanvasGroup()).Filling().With(
            status, selection, Theme.RoundButton("Unit", page.OnButtonUnitOnlyView).Sized(56, 56).At(Point.TopRight, -Column - 2 * Edge, -Top));
        // The right side moves further than its column is wide, because the round button beside
        // the column must leave the screen too: that button reaches 616 + 48 + 56 = 720 from the
        // edge, and the side moves by 616 + 120 = 736.
        page._Windows = right.Node.Add(new TweenGroup
        {
            Tweens =
            [
                left.Node.Add(new TweenPosition { To = new(-Column, 0, 0), Duration = 0.2f }),
                right.Node.Add(new TweenPosition { To = new(Column + 5 * Edge, 0, 0), Duration = 0.2f }),
            ],
        });
        // Lies outside both sides, so it stays when they slide away. The Back button of the Place
        // screen can still be active then, so this one needs the higher priority for the back key
        // to end the lone view first.
        var off = Theme.RoundButton("Close", page.OnButtonUnitOnlyViewOff).Sized(56, 56).At(Point.TopRight, -Edge, -Top).OnBackKey(priority: 2);
        page._ButtonUnitOnlyViewOff = off.Node;
        return PageTemplate.Page(page, "PlaceTent", Stage(page), left, right, off);
    }

    static Component Stage(AvatarChangeMenuView page)
    {
        // The picture fills the page but is no target for touches, so it does not catch taps meant
        // for the panels.
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Filling();
        page._Stage = picture.Node.Add(new StagePicture { _Picture = picture, _Width = StageWidth });
        return new UINode("Stage").Add(new CanvasGroup { BlocksRaycasts = false }).Filling().With(picture);
    }

    /// <summary>
    /// Only the caption in front of the weapon type is fixed; OutfitStatus.Show writes the rest, so
    /// those parts are kept in fields.
    /// </summary>
    static Component Person(OutfitStatus unit)
    {
        unit._ElementIcon = IconTemplate.Element(44).At(Point.TopLeft, Edge, -Top - 4);
        unit._JobName = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(330, 24).At(Point.TopLeft, Edge + 54, -Top);
        unit._UnitName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(330, 38).At(Point.TopLeft, Edge + 54, -Top - 22);
        unit._UnitName.Bold = true;
        unit._UnitRarityIcon = IconTemplate.Rarity().At(Point.TopLeft, Edge, -Top - 68);
        unit._JobWeapon = Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(160, 26).At(Point.TopLeft, Edge + 46, -Top - 98);
        return Screen("Person").With(
            Theme.Caption("武器", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(44, 26).At(Point.TopLeft, Edge, -Top - 98),
            unit._ElementIcon, unit._JobName, unit._UnitName, unit._UnitRarityIcon, unit._JobWeapon);
    }

    /// <summary>
    /// The OutfitStatus is attached to this screen's node although it also writes the texts under
    /// Person. That works through its fields, which both helpers must have filled before Show is
    /// called.
    /// </summary>
    static Component Status(AvatarChangeMenuView page)
    {
        const float Height = 284;

        var unit = page._Status;
        (unit._HP, unit._Atk, unit._Def) = (BonusLine.Build("HP", Half - 36), BonusLine.Build("ATK", Half - 36), BonusLine.Build("DEF", Half - 36));
        (unit._MDef, unit._Spd) = (BonusLine.Build("MDEF", Half - 36), BonusLine.Build("SPD", Half - 36));
        var values = Theme.Frame("Glass").Sized(Half, Height).At(Point.TopRight, -Edge - Half - 8, -Top);
        // Lines begin at 24, 74, 124, 174 and 224 below the frame's top. The last is 30 high and
        // ends at 254 of 284, so a sixth would not fit.
        foreach (var (index, line) in new[] { unit._HP, unit._Atk, unit._Def, unit._MDef, unit._Spd }.Index()) values.With(line.At(Point.Top, 0, -24 - index * 50));
        unit._UnitParameter = UnitParameter.Build(150, isOnNight: true).At(Point.Center, 0, -4);
        var hidden = Theme.Frame("Glass").Sized(Half, Height).At(Point.TopRight, -Edge, -Top).With(unit._UnitParameter);
        // Leaves 16 above the button: 24 + 72 + 16 = 112 from the bottom. The list of pieces on
        // the other screen ends at the same height.
        page._Places = OutfitPlaces.Build(Column).At(Point.BottomRight, -Edge, Edge + ButtonHeight + 16);
        return Screen("Status").With(
            values, hidden, page._Places, Theme.GoButton("おまかせ", page.OnButtonAutoEquip).Sized(232, ButtonHeight).At(Point.BottomRight, -Edge, Edge)).Node.Add(unit);
    }

    /// <summary>Which place is chosen for, and the way back.</summary>
    static Component Place(AvatarChangeMenuView page)
    {
        page._PlaceName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(300, 52).At(Point.TopLeft, Edge + 66, -Top);
        page._PlaceName.Bold = true;
        // The back key presses this button before the tool's own, but after those of dialogs.
        return Screen("Place").With(
            Theme.RoundButton("Back", page.OnBackMenu).Sized(52, 52).At(Point.TopLeft, Edge, -Top).OnBackKey(priority: 1), page._PlaceName);
    }

    /// <summary>
    /// The left view is filled once, when a place is opened, and the right one again at each try,
    /// so the decided piece stays in sight for comparison.
    /// </summary>
    static Component Selection(AvatarChangeMenuView page)
    {
        const float Height = 148;

        page._Before = AvatarDetailView.Build("変更前", Half, Height).At(Point.TopRight, -Edge - Half - 8, -Top);
        page._After = AvatarDetailView.Build("変更後", Half, Height).At(Point.TopRight, -Edge, -Top);
        page._EquipmentDifference = Theme.Label("", Theme.NormalText, Color.White, Alignment.Right).Sized(80, 36).At(Point.TopRight, -14, -70);
        page._EquipmentDifference.Bold = true;
        // Select fetches this outline from the node to colour it and does not check for null, so
        // the text must have one.
        page._EquipmentDifference.Node.Add(new Outline { Distance = new(2, 2) });
        page._After.With(page._EquipmentDifference);
        return Screen("Selection").With(
            page._Before, page._After, Pieces(page, Top + Height + 8),
            Theme.GoButton("戻す", page.OnButtonCancel, look: ButtonLook.Night).Sized(176, ButtonHeight).At(Point.BottomRight, -Edge - 240, Edge),
            Theme.GoButton("決定", page.OnButtonDecide).Sized(232, ButtonHeight).At(Point.BottomRight, -Edge, Edge));
    }

    /// <summary>
    /// Builds the list with its sorting controls. The top is measured from the upper edge of the
    /// page: 80 + 148 + 8 = 236 puts the frame 8 below the detail views.
    /// </summary>
    static Component Pieces(AvatarChangeMenuView page, float top)
    {
        page._SortTypeText = Theme.Caption("", Theme.ButtonText).Filling(30, 0, 6, 2);
        // On must mean descending here, since UpdateEquipmentList switches it on for that order.
        page._OrderSwitch = TabTemplate.Order(page.OnButtonOrder, isOnWhenAscending: false);
        var sort = Theme.Pressable<ButtonSA>("ButtonNight").Sized(220, 44).At(Point.TopRight, -96, -10).With(
            Theme.Picture("IconSort", Theme.Gold).Sized(20, 20).At(Point.Left, 14), page._SortTypeText);
        sort.Clicked.Bind(page.OnButtonChangeSortTopic);
        // The 20 taken from the column equals the side margins, 14 + 6. The margin of 62 clears
        // the sort button, which ends 10 + 44 = 54 below the frame's top.
        var list = ListTemplate.Vertical(AvatarChangeListItem.Build(), Column - 20, 100).Filling(14, 6, 4, 62);
        // Rows are made for the tallest window.
        list._InfiniteScroll.instantateItemCount = 8;
        page._ItemScrollLimited = list._LimitedController;
        // Anchored to the whole right edge, the frame keeps its width of 616 and takes whatever
        // height the window leaves between the detail views and the buttons.
        var glass = Theme.Frame("Glass").With(sort, TabTemplate.Area(page._OrderSwitch).At(Point.TopRight, -14, -12), list);
        (glass.UINode.AnchorMin, glass.UINode.AnchorMax) = (new(1, 0), new(1, 1));
        (glass.UINode.OffsetMin, glass.UINode.OffsetMax) = (new(-Edge - Column, Edge + ButtonHeight + 16), new(-Edge, -top));
        return glass;
    }

    /// <summary>
    /// Fills its parent, so the offsets of what lies in it count from the edges of the page and not
    /// from those of a panel.
    /// </summary>
    static Component Screen(string name) => new UINode(name).Add(new CanvasGroup()).Filling();
}
