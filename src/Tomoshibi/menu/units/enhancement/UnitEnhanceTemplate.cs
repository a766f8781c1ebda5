/*
 * Builds the node tree of the enhancement page and wires it to the page component and its two
 * windows. Build creates these three first, because the helper methods store the texts, cells and
 * lights that they make in their fields and bind the buttons to their handlers. The arrays made
 * here must agree in length and order with what the item window and EnhancePerformance expect, and
 * the delays of the lights with those of the pieces.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the enhancement page: the unit at the left, its values and the quartz at the right.</summary>
static class UnitEnhanceTemplate
{
    const float Width = 712;
    const float QuartzSize = 98;
    const float PickSize = 60;
    const float PickPitch = 68;
    const int PicksPerRow = 5;

    [Template(MenuPage.Folder + nameof(MenuPage.UnitEnhance))]
    static Node Build()
    {
        var page = new UnitEnhanceMenuView { _Voice = new(), _SE = new() { m_IsStopOnPlay = false }, _SE_Exp = new() { m_IsStopOnPlay = false } };
        var unit = page._EnhanceUnitWindow = new UnitEnhanceUnitWindow();
        // The item window reads the level and cost from this unit window and gives it the added
        // experience, so both must be the same pair that the page holds.
        var items = page._EnhanceItemWindow = new UnitEnhanceItemWindow { _EnhanceUnitWindow = unit };
        var light = GrowthLights.Rays(620, Theme.Flame).At(Point.BottomLeft, 224, 380);
        page._LevelUpEffect = light.Node;
        light.Node.Active = false;
        var figure = GrowthTemplate.Figure(out page._Figure);
        // The windows have no picture of their own. The unit window runs the growth as a routine,
        // so it sits on a node that isn't hidden along with any panel.
        var sounds = new UINode("Sounds").Add(unit);
        foreach (var player in new[] { page._Voice, page._SE, page._SE_Exp }) sounds.Node.Components.Add(player);
        sounds.Node.Components.Add(items);
        // Later children lie over earlier ones: the light comes before the figure to shine behind
        // it, and the blocker comes last to cover all the rest.
        return PageTemplate.Page(page, "PlaceCamp",
            sounds, light, figure, Level(out unit._ExpGauge, out unit._ExpGaugeNext),
            Values(unit), Quartz(page, items), Price(page, items), Successes(page), Blocker(unit, page));
    }

    static Component Values(UnitEnhanceUnitWindow unit)
    {
        const float RowWidth = 264;

        (unit._Level, unit._HP, unit._Atk) = (Row("Lv."), Row("HP"), Row("ATK"));
        (unit._Def, unit._MDef, unit._Spd) = (Row("DEF"), Row("MDEF"), Row("SPD"));
        var panel = Theme.Frame("Glass").Sized(Width, 200).At(Point.TopRight, -24, -138).With(Name(out unit._UnitIcon, out unit._UnitRuby, out unit._UnitName));
        GrowthRow[] rows = [unit._Level, unit._HP, unit._Atk, unit._Def, unit._MDef, unit._Spd];
        // Three rows to a column: SPD, at index 5, is in column 1 and row 2, at 140 + 288 = 428
        // and -84 - 68 = -152.
        for (var i = 0; i < rows.Length; i++) panel.With(rows[i].At(Point.TopLeft, 140 + i / 3 * (RowWidth + 24), -84 - i % 3 * 34));
        return panel;

        static GrowthRow Row(string name) => GrowthRow.Build(name, RowWidth);
    }

    /// <summary>Level and experience below the figure, with what would be added behind them.</summary>
    static Component Level(out TweenUnitExpGauge gauge, out TweenGauge next)
    {
        const float Length = 352;

        gauge = GaugeTemplate.Experience<TweenUnitExpGauge>(Length).At(Point.Center);
        gauge._IsViewLevelCap = true;
        next = GaugeTemplate.Bar(GaugeLook.Flame, Length).At(Point.Bottom);
        gauge.With(next);
        // As the first child it is drawn behind the unit's own bar, so that just the part to be
        // added sticks out.
        next.Node.SiblingIndex = 0;
        gauge._TweenGaugeLoop.Node.Get<ImageSA>()!.Color = Color.Clear;
        return Theme.Frame("Glass").Sized(Length + 48, 96).At(Point.BottomLeft, 120, 32).With(gauge);
    }

    /// <summary>Icon, reading and name, at the upper left of a panel.</summary>
    static Component Name(out UnitIcon icon, out Text ruby, out Text name)
    {
        var picture = IconTemplate.Icon(104);
        icon = picture.Node.Add(new UnitIcon { _Icon = picture });
        ruby = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(500, 24).At(Point.TopLeft, 140, -12);
        name = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(500, 38).At(Point.TopLeft, 140, -36);
        name.Bold = true;
        return new UINode("Name").Add(new CanvasGroup()).Filling().With(picture.At(Point.TopLeft, 18, -18), ruby, name);
    }

    static Component Quartz(UnitEnhanceMenuView page, UnitEnhanceItemWindow items)
    {
        // The item window's Init puts a quartz of size param3 into the cell at param3 - 1, so
        // these three cells run from small to large, and a larger size would get no cell.
        items._IconQuartzs = [.. Enumerable.Range(0, 3).Select(i => Cell(QuartzSize, page.OnButtonSelectQuartz).At(Point.BottomLeft, 20 + i * (QuartzSize + 10), 25))];
        // Filled from the upper left: piece 0 is at -292, 90 and piece 9 at -20, 22. There is room
        // for two rows; an eleventh piece would land at a height of -46, below the panel.
        items._UseQuartzs = [.. Enumerable.Range(0, items._MaxQuartzNum).Select(i => Cell(PickSize, page.OnButtonRemoveQuartz)
            .At(Point.BottomRight, -20 - (PicksPerRow - 1 - i % PicksPerRow) * PickPitch, 22 + (1 - i / PicksPerRow) * PickPitch))];
        // A chosen cell stands for one piece, so it needs no count.
        foreach (var pick in items._UseQuartzs) pick._Icon._Amount!.Node.Active = false;
        // The icon is what vanishes, not the cell's node, on which the routine runs. With the base
        // delay of 0.2, piece 9 goes after 0.65 seconds, just when its spark starts.
        page._EnhanceEffectItems = [.. items._UseQuartzs.Select(static (pick, i) =>
            pick.Node.Add(new UnitEnhanceEffectItem { _Piece = pick._Icon.Node, _Delay = i * 0.05f }))];
        // Reversed because EnhancePerformance counts the particles from the end: of ten, the spark
        // of piece 0 is at index 9.
        page._EnhanceParticles = [.. items._UseQuartzs.Select(static (pick, i) => Spark(pick, i).Node).Reverse()];

        var remove = Theme.Button("すべて戻す", page.OnButtonClearQuartz, ButtonLook.Night).Sized(150, 40).At(Point.TopRight, -20, -8);
        (items._ButtonRemove, remove.Label!.FontSize) = (remove, Theme.SmallText);
        // The second heading starts at 712 - 12 - 340 = 360, the left edge of the first chosen
        // cell.
        return Theme.Frame("Glass").Sized(Width, 198).At(Point.TopRight, -24, -354).With(
            Heading("水晶をえらぶ").At(Point.TopLeft, 20, -14), Heading("使う水晶").At(Point.TopLeft, Width - 12 - PicksPerRow * PickPitch, -14), remove)
            .With(items._IconQuartzs).With(items._UseQuartzs);
    }

    /// <summary>
    /// The cell is made before its tap area, which calls the cell's OnTap; that passes the cell
    /// itself to the page's handler.
    /// </summary>
    static UnitEnhanceItemCell Cell(float size, Action<UnitEnhanceItemCell> tapped)
    {
        var icon = IconTemplate.Common(size).Filling();
        // The picture lets taps through to the area around it.
        icon._Icon.RaycastTarget = false;
        var cell = new UnitEnhanceItemCell { _Icon = icon };
        cell._Tapped.Bind(tapped);
        var area = Theme.TapArea(cell.OnTap, icon.UINode).Sized(size, size).With(icon);
        cell._Button = area;
        return area.Node.Add(cell);
    }

    /// <summary>The light of a piece, on its way to the unit.</summary>
    static Component Spark(UnitEnhanceItemCell pick, int place)
    {
        const float Flight = 0.5f;

        // Must match the delay of the piece's UnitEnhanceEffectItem. The last of ten starts at
        // 0.65, arrives at 1.15 and has faded by 1.3, before the 1.5 seconds of pauses in
        // EnhancePerformance are over.
        var start = 0.2f + place * 0.05f;
        var spark = new UINode("Spark").Add(new CanvasGroup()).Sized(0, 0).With(
            GrowthLights.Picture("Halo", Color.FromHex("#8cf0e0")).Sized(90, 90), GrowthLights.Picture("Twinkle", Color.White).Sized(54, 54));
        // The target is missing here: SendToUnit works it out from where the figure is and sets it
        // before it shows the spark, which starts the flight.
        spark.Node.Add(new TweenPosition { Delay = start, Duration = Flight, Ease = Ease.InQuad, PlaysWhenShown = true });
        spark.FadingOut(start + Flight, 0.15f);
        spark.Node.Active = false;
        // SendToUnit takes the spark's parent as the piece from which to measure the way. Hanging
        // on the cell and not on its icon, the spark stays when the icon vanishes.
        pick.With(spark);
        return spark;
    }

    static Component Price(UnitEnhanceMenuView page, UnitEnhanceItemWindow items)
    {
        items._GetExp_Number = Number();
        items._HaveGold_Number = Number();
        var go = GrowthTemplate.Go("強化", page.OnButtonConfirmEnhance, out items._UseGold_Number);
        (items._ButtonEnhance, items._Reason) = (go, Theme.Caption("", Theme.SmallText, Theme.Missing, Alignment.Right).Sized(Width, 28).At(Point.TopRight, 0, 32));
        return new UINode("Price").Add(new CanvasGroup()).Sized(Width, 96).At(Point.BottomRight, -24, 32).With(
            items._Reason,
            Theme.Frame("Glass").Sized(Width - 248, 96).At(Point.Left).With(
                GrowthTemplate.Line("獲得経験値", items._GetExp_Number, Width - 296).At(Point.Top, 0, -12),
                GrowthTemplate.Line("所持する雲嶺ポイント", items._HaveGold_Number, Width - 296).At(Point.Bottom, 0, 12)),
            go.At(Point.Right));

        static Text Number() => Theme.Caption("", Theme.NormalText, alignment: Alignment.Right);
    }

    /// <summary>
    /// The order is that of the server's success types, counted from 1: type 2 shows the second
    /// word. LevelUpCallBack shows the one that matches, and none for a type outside 1 to 3.
    /// </summary>
    static Component Successes(UnitEnhanceMenuView page)
    {
        (string Word, Color Color)[] types = [("強化成功！", Color.White), ("大成功！", Theme.Gold), ("超成功！", Color.FromHex("#ffb0dc"))];
        var words = types.Select(static type =>
        {
            var word = Theme.Burning(type.Word, Theme.HeroText).Growing(2, 0, 0.3f, Ease.OutBack).FadingIn(0, 0.15f);
            word.Color = type.Color;
            word.Node.Active = false;
            return word.Sized(400, 80);
        }).ToArray();
        page._SuccessObjects = [.. words.Select(static word => word.Node)];
        return new UINode("Successes").Add(new CanvasGroup()).Sized(400, 80).At(Point.BottomLeft, 24, 196).With(words);
    }

    /// <summary>
    /// EnhancePerformance shows this node and EndPerformance hides it; OnRefresh takes it as the
    /// sign that a growth is running. A tap on it sets IsSkipped, which ends the pauses and the
    /// gauge's run.
    /// </summary>
    static Component Blocker(UnitEnhanceUnitWindow unit, UnitEnhanceMenuView page)
    {
        var blocker = GrowthTemplate.Blocker(unit.OnSkipLevelupPerformance);
        page._LvUpInputLock = blocker.Node;
        return blocker;
    }

    static Text Heading(string text) => Theme.Caption(text, Theme.SmallText, Theme.Gold, Alignment.Left).Sized(180, 28);
}
