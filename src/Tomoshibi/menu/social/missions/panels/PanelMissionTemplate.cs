/*
 * Builds the dialog of the beginners' sheets and hands its nodes to the fields that
 * PanelMissionListDialog and PanelMissionListItem work with. Build makes the tabs first, because
 * locks and opening lights are laid upon them, then the cells, the sheet's reward and the
 * celebration, and stacks them all on the paper. The whole picture is shared: it is the icon of
 * the reward's item and also the dialog's _CompletePanel, and it hangs over the grid. Tweens that
 * play when shown do the timing, so the dialog starts an effect just by activating its node.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The layout of the sheets: the way from one to the next at the left, the picture with its nine cells beside it.</summary>
static class PanelMissionTemplate
{
    /// <summary>
    /// Build uses it for the rows as well: 3 * 3 cells, and a whole picture of 798 by 528.
    /// </summary>
    public const int Columns = 3;
    public const float CellWidth = 266;
    public const float CellHeight = 176;
    /// <summary>
    /// The dialog waits just as long before it hides the light again. A tween made longer than this
    /// would be cut off.
    /// </summary>
    public const float OpeningTime = 0.8f;

    const float Side = 220;
    /// <summary>
    /// Must outlast the fades in Celebration. The last one ends after 1.4 + 0.4 = 1.8 seconds,
    /// which leaves the picture alone for about 2.2.
    /// </summary>
    const float CelebrationTime = 4;

    [Template("Prefabs/Dialog/" + PanelMissionListDialog.PrefabName)]
    static Node Build()
    {
        var dialog = new PanelMissionListDialog();
        // The order must follow PanelMissionGroup, since UpdateUI takes a tab's index for the
        // group's distance from First: the second tab, index 1, stands for 20002.
        dialog._TabButtons =
        [
            TabTemplate.OnPaper("旅立ちの灯", Side, dialog.TabPush_First),
            TabTemplate.OnPaper("道連れの灯", Side, dialog.TabPush_Second),
            TabTemplate.OnPaper("峠の灯", Side, dialog.TabPush_Third),
        ];
        // Locks and openings run parallel to the tabs. With one sheet released, Celebrate lights
        // index 1, the second tab, and ShowNewest then takes away its lock.
        dialog._TabLocks = [.. dialog._TabButtons.Select(Lock)];
        dialog._TabOpenings = [.. dialog._TabButtons.Select(Opening)];
        // UpdateUI finds a mission's cell at its order minus one, so order 5 is index 4, the
        // middle of the sheet.
        dialog._PanelChildViews = [.. Enumerable.Range(0, Columns * Columns).Select(static _ => Cell(new PanelMissionListItem()))];
        dialog._PanelParentView = Whole(out var reward);
        dialog._Description = Theme.Label("", Theme.ButtonText, Theme.FaintInk).Sized(Side, 30).At(Point.TopLeft, 36, -214);
        dialog._Comment = Theme.Label("", Theme.SmallText, Theme.FaintInk).Sized(Side + 20, 60).At(Point.BottomLeft, 26, 26);

        var sheet = Grid(dialog._PanelChildViews).At(Point.Right, -30, -8);
        var picture = dialog._PanelParentView._Icon;
        // The reward's item loads the picture, but the dialog decides when it is seen: UpdateUI
        // activates this node for finished sheets, and Celebrate does so for the one just
        // completed.
        dialog._CompletePanel = picture.Node;
        var celebration = Celebration(dialog);
        // Reaches 400 beyond the paper on every side and is handed over last, after the close
        // button, so that taps are caught during the celebration. OnButton_Close checks the same
        // node for the back key.
        var blocker = new UINode("InputLock").Add(new ButtonInvisibleCollider()).Filling(-400, -400, -400, -400);
        (dialog._EffectPanel, dialog._InputLock) = (celebration.Node, blocker.Node);

        var tabs = new UINode("Tabs").Add(new CanvasGroup()).Sized(Side, 150).At(Point.TopLeft, 36, -44);
        for (var i = 0; i < dialog._TabButtons.Length; i++) tabs.With(TabTemplate.Area(dialog._TabButtons[i]).At(Point.Top, 0, -i * 52));
        DialogTemplate.Title(out var plate).Value = "パネルミッション";
        return DialogTemplate.Popup(PanelMissionListDialog.PrefabName, dialog, DialogTemplate.Paper(
            1110, 620, tabs, dialog._Description, reward, dialog._Comment, sheet.With(picture, celebration), plate,
            Theme.RoundButton("Close", dialog.OnButton_Close).Sized(56, 56).At(Point.TopRight, 14, 14).OnBackKey(), blocker));
    }

    /// <summary>
    /// The returned node is just the sign, so UpdateUI can hide the lock without touching the tab.
    /// </summary>
    static Node Lock(SwitchUI tab)
    {
        var sign = Theme.Picture("IconLock", Theme.FaintInk).Sized(22, 22).At(Point.Left, 14);
        TabTemplate.Area(tab).With(sign);
        return sign.Node;
    }

    static Node Opening(SwitchUI tab)
    {
        // Wider than a tab, it would take the taps of its neighbours; hence it is no raycast
        // target. It starts hidden, as its tweens play whenever it is shown.
        var light = Theme.Picture("Glow", Theme.Flame).Sized(260, 260).Sounding("SE_SYS_Evolution_End01");
        (light.RaycastTarget, light.Node.Active) = (false, false);
        light.Node.Add(new TweenScale { From = new(0.3f), To = new(1.4f), Duration = OpeningTime, PlaysWhenShown = true });
        light.Node.Add(new TweenAlpha { From = 1, To = 0, Duration = OpeningTime, Ease = Ease.InQuad, PlaysWhenShown = true });
        TabTemplate.Area(tab).With(light);
        return light.Node;
    }

    /// <summary>A sheet's cells, row by row.</summary>
    public static Component Grid(PanelMissionListItem[] cells)
    {
        // The integer division rounds the rows up before the height is multiplied: 9 cells give 11
        // / 3 = 3 rows, 7 also give 3, and 6 give 2.
        var grid = new UINode("Sheet").Add(new CanvasGroup()).Sized(Columns * CellWidth, (cells.Length + Columns - 1) / Columns * CellHeight);
        // Index 5 lands in column 2 of row 1, at 532, -176; y runs downwards as negative numbers.
        for (var i = 0; i < cells.Length; i++) grid.With(cells[i].At(Point.TopLeft, i % Columns * CellWidth, -(i / Columns) * CellHeight));
        return grid;
    }

    /// <summary>
    /// Builds both faces of a cell and fills the fields that SetItem and PerformAnimation rely on.
    /// It is generic so that a subclass gets the same layout and its own overrides of the item's
    /// methods are the ones called.
    /// </summary>
    public static T Cell<T>(T cell) where T : PanelMissionListItem
    {
        // The reward is on the left; beside it, how far one is, and then the button in its place.
        var gauge = Theme.Gauge(GaugeLook.Experience, 130, 14, out var bar).At(Point.BottomRight, -14, 16);
        cell._Icon = IconTemplate.Picture(CellWidth - 2, CellHeight - 2);
        cell._Title = Theme.Label("").Filling(16, 82, 16, 12);
        (cell._ProgressBar, cell._Gauge) = (bar, gauge.Node);
        cell._GaugeDetail = Theme.Label("", Theme.SmallText, alignment: Alignment.Right).Sized(130, 24).At(Point.BottomRight, -14, 32);
        cell._RewardIcon = RewardIcon.Build(42);
        var amount = cell._RewardIcon._Amount!.Sized(54, 24).At(Point.Right, 58);
        // The amount stands beside the icon, on paper: dark, and without an outline.
        (amount.Alignment, amount.Color, amount.Node.Get<Outline>()!.Color) = (Alignment.Left, Theme.Ink, Color.Clear);
        cell._Title.BestFit = true;
        var receive = Theme.Button("受け取る", cell.OnButton_Receive).Sized(134, 48).At(Point.BottomRight, -12, 12);
        // SetItem shows this tint only while the reward can be taken. It lets taps through to the
        // front, which opens the details.
        var warmth = Theme.Frame("PanelRow").Filling();
        (warmth.Color, warmth.RaycastTarget) = (Theme.WarmPaper, false);
        var front = Theme.Pressable<ButtonSA>("PanelRow").Sized(CellWidth - 8, CellHeight - 8).With(
            warmth, cell._Title, gauge, cell._GaugeDetail, cell._RewardIcon.At(Point.BottomLeft, 14, 15), receive);
        front.Clicked.Bind(cell.OnButton_OpenDetail);
        var light = Theme.Picture("Glow", Theme.Cream).Sized(300, 300);
        light.RaycastTarget = false;
        // As long as the pause at the end of PerformAnimation, so the shine is over when the
        // dialog updates the sheet.
        light.Node.Add(new TweenAlpha { From = 0.9f, To = 0, Duration = 0.4f, PlaysWhenShown = true });
        (cell._ReceiveButton, cell._AchivedEffect, cell._Effect) = (receive.Node, warmth.Node, light.Node);
        cell._Inside = front.Node.Add(Face());
        cell._Outside = new UINode("Piece").Add(Face()).Sized(CellWidth, CellHeight).With(cell._Icon);
        // The piece lies behind, the mission in front of it and the light over both.
        return new UINode("Cell").Add(cell).Sized(CellWidth, CellHeight).With(cell._Outside, front, light);
    }

    /// <summary>
    /// Grows from no width to full. PerformAnimation plays it backward on the front, then forward
    /// on the piece, so one turn takes 2 * 0.16 = 0.32 seconds.
    /// </summary>
    static TweenScale Face() => new() { From = new(0, 1, 1), Duration = 0.16f, Ease = Ease.Linear };

    /// <summary>The sheet's own reward, and the picture that it shows in the end.</summary>
    static PanelMissionListItem Whole(out Component place)
    {
        // This item has no title, faces, receive button or effects; SetItem tests those fields
        // before it uses them. Its _Icon isn't placed here: Build hangs it over the grid, whose
        // size it shares.
        var gauge = Theme.Gauge(GaugeLook.Experience, 180, 16, out var bar).At(Point.Bottom, 0, 30);
        var whole = new PanelMissionListItem
        {
            _Icon = IconTemplate.Picture(Columns * CellWidth, Columns * CellHeight),
            _ProgressBar = bar,
            _Gauge = gauge.Node,
            _GaugeDetail = Theme.Label("", Theme.ButtonText).Sized(160, 28).At(Point.Bottom),
            _RewardIcon = RewardIcon.Build(112),
        };
        place = new UINode("Reward").Add(whole).Sized(Side, 180).At(Point.TopLeft, 36, -250).With(
            whole._RewardIcon.At(Point.Top), gauge, whole._GaugeDetail);
        return whole;
    }

    static Component Celebration(PanelMissionListDialog dialog)
    {
        var words = Theme.Caption("絵が完成！", Theme.HeroText, Theme.Cream).Sized(700, 120);
        var light = Theme.Picture("Glow", Theme.Flame).Sized(900, 900);
        // Light and words fade, so that the picture is seen alone.
        light.Node.Add(new TweenAlpha { From = 0.8f, To = 0, Duration = 1.6f, Ease = Ease.InQuad, PlaysWhenShown = true });
        words.Node.Add(new TweenScale { From = new(1.8f), Duration = 0.4f, Ease = Ease.OutBack, PlaysWhenShown = true });
        words.Node.Add(new TweenAlpha { From = 1, To = 0, Duration = 0.4f, Delay = 1.4f, PlaysWhenShown = true });
        // Moves nothing and serves as the clock. Its end calls Finish_ParentAnimation; without
        // that, Celebrate would wait forever with the input blocked.
        var end = new TweenValue { Duration = CelebrationTime, PlaysWhenShown = true };
        end.Finished.Bind(dialog.Finish_ParentAnimation);
        var celebration = new UINode("Celebration").Add(new RectMask()).Filling().With(light, words);
        celebration.Node.Add(end);
        return celebration;
    }
}
