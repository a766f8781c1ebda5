namespace Tomoshibi;

/// <summary>What every scene of the game has: its canvas, its event system, and the camera that covers scene changes.</summary>
public static class SceneFrame
{
    /// <summary>The scene's roots round its canvas, on which the given component and parts stand.</summary>
    public static IEnumerable<Node> Around(Component controller, params ReadOnlySpan<Component> parts)
    {
        var canvas = new UINode("Canvas") { Components = { new Canvas(), controller } };
        foreach (var part in parts) canvas.Children.Add(part);
        // ScreenFade comes before the canvas, so that a controller can call it in OnCreated.
        return [new Node("EventSystem") { Components = { new EventSystem(), new EventSystemController() } }, .. Fade(), canvas];
    }

    /// <summary>Asks for patience while something loads: a lantern that is being lit, and a word beside it.</summary>
    public static Component PatienceMark()
    {
        var lantern = Theme.Picture("SkyLantern").Sized(40, 55).At(Point.Right, -272, 4);
        lantern.Node.Add(new TweenAlpha { From = 0.45f, Duration = 0.9f, Ease = Ease.InOutSine, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        return new UINode("Patience").Add(new CanvasGroup()).Sized(320, 48).At(Point.BottomRight, -24, 14).With(
            lantern, Theme.Caption("旅のしたくをしています…", alignment: Alignment.Right).Filling());
    }

    static IEnumerable<Node> Fade()
    {
        var camera = new Camera { Depth = Camera.AboveInterface + 10, Clear = ClearMode.Nothing, LayerMask = 0 };
        var mark = PatienceMark();
        var back = Theme.Gauge(GaugeLook.Flame, 640, 20, out var bar).At(Point.Bottom, 0, 60);
        // Shown once the screen is dark. A quick change of scenes is over by then.
        mark.Node.Add(new TweenAlpha { From = 0, To = 1, Delay = 0.5f, PlaysWhenShown = true });
        mark.Node.Active = back.Node.Active = false;

        // The fade's own marks are drawn by a camera above the cover.
        var marksCamera = new Camera { Depth = camera.Depth + 1, Clear = ClearMode.Depth, LayerMask = 1 << MarksLayer, Orthographic = true };
        var marks = new UINode("FadeMarks") { Layer = MarksLayer, Components = { new Canvas { Camera = marksCamera } }, Children = { mark, back } };
        return
        [
            new Node("ScreenFade")
            {
                Components =
                {
                    camera,
                    new ScreenFadeBlur(),
                    new ScreenFade { _FadeMark = mark.Node, m_BarRoot = back.Node, m_BarBack = back, m_Bar = bar },
                },
                Children = { new Node("MarksCamera") { Components = { marksCamera } } },
            },
            marks,
        ];
    }

    const int MarksLayer = 30;
}
