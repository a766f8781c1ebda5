namespace Tomoshibi;

/// <summary>The camp: who the player is, and the way back to the title.</summary>
public sealed class HomeMenu : Component
{
    public const string SceneName = "HomeMenu";

    public Text Greeting = null!;
    public Text Level = null!;

    public void OnButton_Title() => ConfirmDialog.OpenReply("確認", "タイトルに戻りますか？", static yes =>
    {
        if (yes) ScreenFade.Instance?.SwitchScene(SplashController.SceneName, userBar: false, useFadeMark: true);
    });

    protected override void OnCreated()
    {
        ScreenFade.Instance?.FadeIn();
        SoundManager.PlayBGM((int)BGM.HOME);
        if (Player.GetUser() is not { } user) return;

        Greeting.Value = user.name ?? "";
        Level.Value = $"Lv.{user.level}";
    }

    [Scene(SceneName)]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        Artwork.Open("Home");
        var home = new HomeMenu
        {
            Greeting = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(300, 40).At(Point.Left, 112, 12),
            Level = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(200, 30).At(Point.Left, 112, -20),
        };
        var plate = Theme.Frame("PanelNight").Sized(440, 96).At(Point.TopLeft, 24, -24).With(
            Theme.Picture("IconLantern", Theme.Gold).Sized(56, 56).At(Point.Left, 28),
            home.Greeting,
            home.Level);
        return SceneFrame.Around(
            home,
            new UINode("Camp").Add(new CoverScreen()).Filling().With(Theme.Picture("HomeCamp"), Theme.Picture("HomeLights")),
            plate,
            Theme.Button("タイトルへ", home.OnButton_Title, ButtonLook.Night).At(Point.BottomRight, -24, 24).OnBackKey(priority: 0));
    }
}
