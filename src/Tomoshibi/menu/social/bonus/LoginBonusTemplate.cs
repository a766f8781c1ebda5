/*
 * Builds the node tree of the login bonus dialog in code, as the template for its prefab path.
 * Build creates the LoginBounusDialog, gives it the parts that it changes later and nests them
 * under one area that takes the taps. Sheet makes the three sheets, which differ in kind, number
 * of days and sideways shift, and SpecialDay the ribbon on the daily one. The dialog fades in over
 * a dark backdrop that does not fade with it.
 */
namespace Tomoshibi;

/// <summary>The layout of the login bonus: a place that fills the screen, who greets the player there, and the sheet of days.</summary>
static class LoginBonusTemplate
{
    const int Columns = 5;

    [Template("Prefabs/Dialog/" + LoginBounusDialog.PrefabName)]
    static Node Build()
    {
        // The kinds go into the names of the title pictures, so their spelling, "Nomal" included,
        // has to match those names.
        var dialog = new LoginBounusDialog
        {
            _BGImage = IconTemplate.Picture(1280, 720),
            _CharaIcon = IconTemplate.Picture(420, 560).At(Point.BottomLeft, 20),
            _LoginCountText = Theme.Caption("", Theme.TitleText, Theme.Gold, Alignment.Left).Sized(200, 50).At(Point.TopLeft, 216, -30),
            _BeginnerBonusView = Sheet("Beginner", 7, 0),
            _DailyBonusView = Sheet("Nomal", 15, 196),
            _SpecialBonusView = Sheet("Special", 10, 0),
            _SeatCountText = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(90, 28).At(Point.TopRight, -26, -14),
        };
        var special = SpecialDay();
        dialog._SpecialBonus = special.Node;
        // Both are children of the daily sheet, so they appear and vanish with it.
        dialog._DailyBonusView.With(dialog._SeatCountText, special);
        var word = Theme.Caption("画面をタップ", Theme.NormalText, Theme.Cream).Filling(top: -2);
        word.Node.Add(new TweenAlpha { From = 1, To = 0.8f, Duration = 0.7f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        // The places behind it are of all colours.
        var press = Theme.Frame("PlatePlain").Sized(260, 40).At(Point.Bottom, 0, 10).With(word);
        (press.Color, press.RaycastTarget) = (Theme.Night.WithAlpha(0.7f), false);
        // The dialog gets the whole plate, so hiding it hides the pulsing words as well.
        dialog._PressView = press.Node;
        var sky = new UINode("Sky").Add(new CoverScreen()).Filling().With(dialog._BGImage);
        // Until the picture is there.
        sky.Node.Add(new Image { Color = Theme.Night, RaycastTarget = false });
        var count = new UINode("Count").Add(new CanvasGroup()).Filling().With(
            Theme.Caption("通算ログイン", Theme.NormalText, alignment: Alignment.Left).Sized(190, 40).At(Point.TopLeft, 36, -36), dialog._LoginCountText);
        // Stands beside the root and not in it, so it stays opaque while the root is still
        // transparent.
        var night = new UINode("Night").Add(new CoverScreen()).Filling();
        night.Node.Add(new Image { Color = Theme.Night, RaycastTarget = false });
        dialog._Night = night.Node;
        // The sky comes first and the prompt last, so that the prompt lies on top. The prompt
        // takes no raycasts itself, which leaves taps on it to this area.
        var root = Theme.TapArea(dialog.OnTap, press.UINode).Filling().With(
            sky, dialog._CharaIcon, dialog._BeginnerBonusView, dialog._DailyBonusView, dialog._SpecialBonusView, count, press);
        root.OnBackKey();
        // Has no PlaysWhenShown, unlike the pulse of the prompt; the dialog holds it instead.
        dialog._TweenFloat = root.Node.Add(new TweenAlpha { From = 0, To = 1, Duration = 0.35f });
        // Matches the start of the fade, so that the content does not flash up before the tween
        // runs.
        root.Node.Add(new CanvasGroup { Alpha = 0 });
        return new UINode(LoginBounusDialog.PrefabName)
        {
            Components = { new Canvas { SortingOrder = DialogTemplate.SortingOrder }, dialog },
            Children = { night.UINode, root },
        };
    }

    /// <summary>A ribbon over a corner of the sheet.</summary>
    static Component SpecialDay()
    {
        // The offset lets the ribbon stick out over the top left corner of the sheet.
        var ribbon = Theme.Frame("Badge").Sized(150, 44).At(Point.TopLeft, -34, 14).With(Theme.Burning("特別な日", Theme.NormalText).Filling());
        (ribbon.RaycastTarget, ribbon.Node.LocalEulerAngles) = (false, new(0, 0, 8));
        return ribbon;
    }

    static LoginBonusListView Sheet(string kind, int days, float right)
    {
        var view = new LoginBonusListView
        {
            _Kind = kind,
            _TitleIcon = IconTemplate.Picture(640, 84).At(Point.Top, 0, 76),
            _InfoText = Theme.Label("").Sized(660, 64).At(Point.Top, 0, -16),
            _Days = [.. Enumerable.Range(0, days).Select(static _ => LoginBounusListItem.BuildDay())],
        };
        // Rounds up: 7 days need (7 + 4) / 5 = 2 rows, 10 days also 2, and 15 days 3.
        var rows = (days + Columns - 1) / Columns;
        // Each row adds 142 to the height, the same step that sets the rows apart below, so change
        // both together. Two rows give 112 + 284 = 396.
        var paper = Theme.Panel(712, 112 + rows * 142).At(Point.Center, right, -34).With(view._TitleIcon, view._InfoText);
        for (var row = 0; row < rows; row++)
        {
            // The last row stands in the middle, also when the bonus has fewer days than the sheet.
            var layout = new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center };
            // With 7 days the first row takes five and the second the two that are left. A row is
            // 132 high, which leaves a gap of 10 to the next.
            paper.With(new UINode("Row").Add(layout).Sized(664, 132).At(Point.Top, 0, -90 - row * 142).With([.. view._Days.Skip(row * Columns).Take(Columns)]));
        }

        // The view sits on the paper's own node, so that Show, which activates its Node, brings up
        // the whole sheet.
        return paper.Node.Add(view);
    }
}
