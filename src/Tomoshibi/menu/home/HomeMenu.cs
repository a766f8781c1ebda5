namespace Tomoshibi;

/// <summary>The camp: who the player is, and the way back to the title.</summary>
public sealed class HomeMenu : Component
{
    public const string SceneName = "HomeMenu";

    public void OnButton_Title() => ConfirmDialog.OpenReply("確認", "タイトルに戻りますか？", static yes =>
    {
        if (yes) ScreenFade.Instance?.SwitchScene(SplashController.SceneName, userBar: false, useFadeMark: true);
    });

    protected override void OnCreated()
    {
        ScreenFade.Instance?.FadeIn();
        SoundManager.PlayBGM((int)BGM.HOME);
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Home");
        var home = new HomeMenu();
        return
        [
            JsonRpcErrorPolicy.CreateNode(),
            // Returning to the title ends the session's cache; the home scene brings a new one.
            new Node(nameof(MenuGameData)) { Components = { new MenuGameData() } },
            new Node(nameof(PeriodicConnectionManager)) { Components = { new PeriodicConnectionManager() } },
            .. SceneFrame.Around(
                home,
                new UINode("Camp").Add(new CoverScreen()).Filling().With(Theme.Picture("HomeCamp"), Theme.Picture("HomeLights")),
                HeaderTemplate.Build(),
                Theme.Button("タイトルへ", home.OnButton_Title, ButtonLook.Night).At(Point.BottomRight, -24, 24).OnBackKey(priority: 0)),
        ];
    }
}
