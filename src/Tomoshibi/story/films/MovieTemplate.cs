/*
 * Builds the film scene around one MovieController, which keeps references to the parts it will
 * drive. Build makes the loading screen and the controller first, because the tap area, the skip
 * button and Talk all need them or hook into them. Talk fills the controller's remaining window
 * fields as a side effect, and returns the same window for the scene to hold.
 */
namespace Tomoshibi;

/// <summary>The scene in which films play: the battle's camera, dark bars, and the talk window between them.</summary>
static class MovieTemplate
{
    const float BarHeight = 70;

    [Scene(BattleStartManager.MovieScene)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var loading = LoadingBackground.Build();
        var film = new MovieController
        {
            m_Loading = loading.Get<LoadingBackground>()!,
            m_ShadowLight = new Light { Enabled = false },
            m_UITalkPlace = Theme.Caption("", Theme.NormalText, Theme.Gold, Alignment.Left).Sized(500, 40).At(Point.TopLeft, 28, -14),
        };
        var tap = new UINode("Everywhere").Add(new ButtonInvisibleCollider()).Filling();
        tap.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(film.OnBaseClick);
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            Ceremony.CreateNode(),
            new Node("Units") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Light") { LocalEulerAngles = new(60, -25, 0), Components = { film.m_ShadowLight } },
            BattleView.Build(),
            .. SceneFrame.Around(
                film, Bar(Point.Top), Bar(Point.Bottom), film.m_UITalkPlace, Talk(film), tap,
                Theme.Button("スキップ", film.OnSkip, ButtonLook.Night).Sized(140, 50).At(Point.TopRight, -20, -10).OnBackKey(priority: 0), film.m_Loading),
        ];
    }

    static Image Bar(Vector2 side)
    {
        // Width 0 counts on top of the anchors' span, which runs from X = 0 to X = 1, so the bar
        // is as wide as its parent. Y stays that of the side: with Y = 1 the anchors are (0, 1)
        // and (1, 1).
        var bar = new UINode("Bar").Add(new Image { Color = Color.Black, RaycastTarget = false }).Sized(0, BarHeight).At(side);
        (bar.UINode.AnchorMin, bar.UINode.AnchorMax) = (side with { X = 0 }, side with { X = 1 });
        return bar;
    }

    static CanvasGroup Talk(MovieController film)
    {
        film.m_UITalkMessageIcon = IconTemplate.Picture(108, 108);
        film.m_UITalkCaption = Theme.Label("", Theme.NormalText, Theme.Gold).Filling(16, 4, 16, 4);
        // The inset of 150 clears the icon, which starts at 24 and is 108 wide, so ends at 132.
        film.m_UITalkMessage = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Filling(150, 20, 40, 20);
        var plate = Theme.Frame("TitlePlate").Sized(220, 46).At(Point.TopLeft, 140, 24).With(film.m_UITalkCaption);
        plate.RaycastTarget = false;
        var box = Theme.Frame("PanelNight").Filling().With(film.m_UITalkMessageIcon.At(Point.Left, 24), film.m_UITalkMessage, plate);
        box.RaycastTarget = false;
        film.m_UITalk = new UINode("Talk").Add(new CanvasGroup()).Sized(900, 140).At(Point.Bottom, 0, 24).With(box);
        // Hidden from the start, so no empty window shows before the first line.
        film.m_UITalk.Node.Active = false;
        return film.m_UITalk;
    }
}
