namespace Tomoshibi;

/// <summary>What the scenes of the small tools share: a dark page, and the way back to the test menu.</summary>
static class ToolTemplate
{
    /// <summary>Stands behind models. Dark clothes and shadows can't be seen before <see cref="Theme.Night"/>.</summary>
    public static readonly Color Backdrop = Color.FromHex("#405098");

    public static IEnumerable<Node> Around(Component tool, params Component[] parts)
    {
        Artwork.Open("Interface");
        Component[] all = [new UINode("Night").Add(new Image { Color = Theme.Night, RaycastTarget = false }).Filling(), .. parts, WayBack()];
        return [JsonRpcErrorPolicy.CreateNode(), SoundManager.Build(), .. SceneFrame.Around(tool, all)];
    }

    public static Component WayBack()
    {
        var way = new WayToTestMenu();
        var button = Theme.Button("テストメニュー", way.Go, ButtonLook.Night).Sized(190, 52).At(Point.TopLeft, 16, -16).OnBackKey(priority: 0);
        button.Node.Add(way);
        return button;
    }

    public static void GoBack() => ScreenFade.Instance!.SwitchScene(TestMenu.SceneName, userBar: false, useFadeMark: true);

    sealed class WayToTestMenu : Component
    {
        public void Go() => GoBack();
    }
}
