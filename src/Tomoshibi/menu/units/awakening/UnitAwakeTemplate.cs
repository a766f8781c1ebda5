/*
 * Builds the node tree of the awakening page and hands its parts to the fields of UnitAwakeView.
 * The view is made first, because Cells, Side and Levels fill its fields or bind its handlers.
 * Build then joins everything from back to front: lights, figure, steps and panels, the front
 * lights and at last the input blocker. The effects start hidden and wait for the page to show
 * them.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the awakening page: the unit stands in the middle, and its steps rise beside it.</summary>
static class UnitAwakeTemplate
{
    /// <summary>
    /// Sets the number of lanterns only. The step cells follow the entries of s_places, so a new
    /// highest level needs a change there too.
    /// </summary>
    const int Steps = UnitManager.UnitMaxLvAwake;
    const float IconSize = 72;
    const float StepWidth = 368;
    /// <summary>
    /// The places lie 94 apart in height, which leaves a gap of 10 between steps.
    /// </summary>
    const float StepHeight = 84;
    static readonly Color s_light = Color.FromHex("#ffb0dc");

    // From the lowest to the highest, round the unit.
    static readonly Vector2[] s_places = [new(382, -178), new(414, -84), new(426, 10), new(414, 104), new(382, 198)];

    [Template(MenuPage.Folder + nameof(MenuPage.UnitAwake))]
    static Node Build()
    {
        var page = new UnitAwakeView { _Voice = new() };
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(450, 596).At(Point.Center, -60, 31);
        page._Figure = picture.Node.Add(new FigurePicture { _Picture = picture, _HasStand = true });
        var voice = new UINode("Voice").Add(page._Voice);

        // A group of size 0 is a mere point, round which its lights are placed; the page switches
        // them together.
        var loop = Hidden(new UINode("Max").Add(new CanvasGroup()).Sized(0, 0).With(GrowthLights.Ring(620, s_light).At(Point.Center, 0, -176), GrowthLights.Rays(560, s_light)));
        var behind = Hidden(GrowthLights.Rays(760, Theme.Gold));
        var max = Hidden(GrowthLights.Rays(980, s_light));
        // These lights lie over the steps, so they must let taps through.
        var front = Hidden(new UINode("Front").Add(new CanvasGroup { BlocksRaycasts = false }).Sized(0, 0).With(
            GrowthLights.Flash(760, Color.White), GrowthLights.Sparks(30, 420, 460, s_light).At(Point.Center, 0, -200)));
        (page._EffectMaxLoop, page._EffectLvUp, page._EffectLvUpMax, page._EffectLvUpFront) = (loop.Node, behind.Node, max.Node, front.Node);

        page._ListCells = Cells(page);
        // Comes last on the page, so that while active it takes the taps before the steps do and
        // passes them to OnSkip.
        var blocker = GrowthTemplate.Blocker(page.OnSkip);
        page._InputLock = blocker.Node;
        return PageTemplate.Page(page, "PlaceStars", voice, max, loop, behind, picture, page._ListCells, Side(page), Levels(page), front, blocker);
    }

    static Component Hidden(Component light)
    {
        // Centres the light on the figure's column, which is also at x -60.
        light.At(Point.Center, -60, 10).Node.Active = false;
        return light;
    }

    static SphereBoardList Cells(UnitAwakeView page)
    {
        // The array is needed because the cells are used twice, in the list and as children. A
        // lazy query would build a second set, and Refresh would reach cells that aren't on the
        // page.
        var cells = s_places.Select(place => Cell(page).At(Point.Center, place.X, place.Y)).ToArray();
        return new UINode("Steps").Add(new SphereBoardList { _Objects = cells }).Sized(0, 0).At(Point.Center, 0, 0).With(cells);
    }

    static AwakeCell Cell(UnitAwakeView page)
    {
        Artwork.Open("Board");
        var piece = IconTemplate.Common(IconSize).At(Point.Center);
        // The icon must not catch taps meant for the step's button. Its own amount is off because
        // _TextNeedAmount shows the price.
        piece._Icon.RaycastTarget = piece._Amount!.Node.Active = false;
        var glow = Theme.Picture("Glow", s_light.WithAlpha(0.6f)).Sized(140, 140);
        var ring = Theme.Picture("BoardRing").Sized(108, 108);
        // Swells the ring from 108 to about 114 and back, whenever Refresh shows it.
        ring.Node.Add(new TweenScale { From = Vector3.One, To = new(1.06f), Duration = 0.8f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        var lit = Theme.Picture("BoardAwakeLock").Sized(80, 80);
        var burst = GrowthLights.Flash(300, Color.White);
        burst.Node.Active = false;
        // The texts start at 106, clear of the sign, which spans 14 to 86. The bonuses are 368 -
        // 114 = 254 wide and so end 8 before the edge.
        var cell = new AwakeCell
        {
            _IconAwakeLock = lit.Node,
            _IconAwakeLockClosed = piece,
            _TextParamUp = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Left).Sized(180, 30).At(Point.TopLeft, 106, -12),
            _TextBonuses = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(StepWidth - 114, 26).At(Point.BottomLeft, 106, 12),
            _TextNeedAmount = Theme.Caption("", Theme.NormalText, alignment: Alignment.Right).Sized(80, 30).At(Point.TopRight, -18, -12),
            _OpenedEffect = glow.Node,
            _OpenableEffect = ring.Node,
            _OpenEffectRoot = burst.Node,
        };
        cell._TextNeedAmount.Bold = cell._TextParamUp.Bold = true;
        // A tap goes from the button to OnTap and from there to the page with the cell itself, so
        // one handler serves all steps.
        cell._Tapped.Bind(page.OnClickCell);
        // The soul piece and the lit sign share one place; Refresh shows one or the other.
        var sign = new UINode("Sign").Add(new CanvasGroup()).Sized(IconSize, IconSize).At(Point.Left, 14).With(glow, ring, piece, lit, burst);
        var step = Theme.Pressable<ButtonSA>("ButtonNight").Sized(StepWidth, StepHeight).With(cell._TextParamUp, cell._TextBonuses, cell._TextNeedAmount, sign);
        step.Clicked.Bind(cell.OnTap);
        return step.Node.Add(cell);
    }

    static Component Side(UnitAwakeView page)
    {
        const float Width = 296;

        var icon = IconTemplate.Icon(104).At(Point.Top, 0, -18);
        var level = Theme.Caption("", Theme.SmallText, alignment: Alignment.Right).Sized(96, 24).At(Point.Bottom, 0, 22);
        page._UnitIcon = icon.With(level).Node.Add(new UnitIcon { _Icon = icon, _Label = level });
        var param = page._UnitParam = new AwakeUnitParam { _HP = Line("HP", 0), _ATK = Line("ATK", 1), _DEF = Line("DEF", 2) };
        var values = new UINode("Values").Add(param).Sized(Width - 40, 110).At(Point.Top, 0, -140).With(param._HP, param._ATK, param._DEF);
        page._SoulPiece = IconTemplate.Common(72).At(Point.BottomLeft, 20, 20);
        // The amount has a larger text of its own beside the icon.
        page._SoulPiece._Amount!.Node.Active = false;
        page._SoulPieceAmount = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(170, 36).At(Point.BottomLeft, 108, 20);
        page._SoulPieceAmount.Bold = true;
        return Theme.Frame("Glass").Sized(Width, 370).At(Point.TopLeft, 24, -138).With(
            icon, values, page._SoulPiece, Theme.Caption("魂魄の欠片", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(170, 26).At(Point.BottomLeft, 108, 60), page._SoulPieceAmount);

        // Places 0, 1 and 2 land at 0, -36 and -72, within the 110 of the Values node.
        static StatLine Line(string name, int place) => StatLine.Build(name, Width - 40).At(Point.Top, 0, -place * 36);
    }

    static Component Levels(UnitAwakeView page)
    {
        // A lantern of 42 with 8 on either side. The arrow of 18 starts at 20, so its middle is at
        // 29, like the lantern's.
        const float Pitch = 58;

        var row = new UINode("Levels").Add(new CanvasGroup()).Sized(Pitch * Steps, 64).At(Point.Bottom, -60, 40);
        // Made into an array so that the row and the page's two lists hold the same nodes.
        var marks = Enumerable.Range(0, Steps).Select(i => (
            Off: Theme.Picture("IconLantern", Theme.Moonlight.WithAlpha(0.35f)).Sized(42, 42).At(Point.BottomLeft, 8 + i * Pitch),
            On: Theme.Picture("IconLantern", s_light).Sized(42, 42).At(Point.BottomLeft, 8 + i * Pitch),
            Next: Theme.Picture("IconDown", Theme.Gold).Sized(18, 18).At(Point.TopLeft, 20 + i * Pitch))).ToArray();
        // The pale lantern stays in place and isn't handed to the page; the lit one covers it when
        // shown.
        foreach (var (off, on, next) in marks) row.With(off, on, next);
        page._OpenRoots = [.. marks.Select(static mark => mark.On.Node)];
        page._Arrows = [.. marks.Select(static mark => mark.Next.Node)];
        return row;
    }
}
