namespace Tomoshibi;

/// <summary>Where a film ends that testers have started: it says so, and leads back.</summary>
public sealed class MovieResult : Component
{
    public const string SceneName = "test_result";

    protected override void OnStarted() => ScreenFade.Instance?.FadeIn();

    [Scene(SceneName)]
    static IEnumerable<Node> Build() => ToolTemplate.Around(new MovieResult(), Theme.Caption("ここまでです。", Theme.TitleText).Sized(700, 60).At(Point.Center));
}
